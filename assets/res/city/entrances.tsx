/*
 * Lays out a group of feature icons that shows `length` slots at a time, with an arrow for turning
 * the page. The slots and the arrow are built here, then handed to `EtEnterComp` through two
 * locals, together with the group's mode and page length. Rows and columns share the code and
 * differ in size, in the slots' positions and in where the arrow sits.
 */
import { type LayoutNode, local, type Node, prefab, use } from '#engine'
import { scaleSoundType } from '#game/base/ui/comp/buttonLook'
import { ScaleBtn } from '#game/base/ui/comp/ScaleBtn'
import { EtEnterComp } from '#game/play/enter/EtEnterComp'
import { EtEnterListCell } from '#game/play/enter/EtEnterListCell'
import { Area, Cell, Image, type Place, press, RedDot, RoundButton, Text } from '#kit'
import { growIn } from './parts'

const SIZE = 124
const HEIGHT = 128

/** One icon that a feature brings with it. */
const slot = prefab(EtEnterListCell, view => {
  // The group moves and fades the slot itself.
  const target = local<Node>()
  // The press scales the inner node only. Aimed at the outer one, it would collide with what the
  // group does to the slot.
  const felt = use(ScaleBtn, { target, scaleRate: 1.12, scaleSoundType: scaleSoundType.btn_coin })
  return (
    <Area width={SIZE} height={HEIGHT} add={[felt]}>
      <Area node={target} width={SIZE} height={HEIGHT}>
        <Area node={view.effect} width={SIZE} height={HEIGHT} />
        <Area node={view.ctn} width={SIZE} height={SIZE} />
        <Image ref={view.base} width={103} height={100} top={0} centerX={0}>
          <Text ref={view.labName} look="count" size={25} bottom={-28} centerX={0} />
        </Image>
        <RedDot node={view.dot} active={false} right={2} top={-4} />
      </Area>
    </Area>
  )
})

interface EntranceGroupProps extends Omit<Place, 'children'> {
  /** Its number in the table of entrances. */
  mode: number
  /** Icons shown at a time. */
  length: number
  /**
   * A row fills from the right with the arrow at its left end; a column fills from the top with
   * the arrow at its bottom.
   */
  flow: 'row' | 'column'
}

/** Icons of offers and events, page by page; a small arrow turns the page. */
export function EntranceGroup({ mode, length, flow, ...place }: EntranceGroupProps): LayoutNode {
  const [content, btnTransition] = [local<Node>(), local<Node>()]
  const row = flow === 'row'
  // The extra 60 or 56 is the arrow's room. Five icons in a row give 5 * 124 + 60 = 680: the first
  // sits at x 340 - 62 = 278, the last at -218, and its left edge at -280 leaves 60 free.
  const [wide, high] = row ? [length * SIZE + 60, HEIGHT] : [SIZE, length * (HEIGHT + 8) + 56]
  const group = use(EtEnterComp, { modeID: mode, pageLength: length, content, btnTransition })
  return (
    <Area {...place} width={wide} height={high} add={[group, growIn(0.1)]}>
      <Area node={content} width={wide} height={high}>
        {Array.from({ length }, (_, i) => (
          <Cell of={slot} x={row ? wide / 2 - SIZE * (i + 0.5) : 0} y={row ? 0 : high / 2 - (HEIGHT + 8) * (i + 0.5)} />
        ))}
      </Area>
      <Area
        node={btnTransition}
        width={56}
        height={60}
        {...(row ? { left: 0, centerY: 8 } : { bottom: 0, centerX: 0 })}
        add={[press(undefined, 1.12)]}
      >
        <RoundButton face="arrow" scale={0.56} angle={row ? 180 : -90} />
        <RedDot name="dot" active={false} scale={0.8} right={-8} top={-8} />
      </Area>
    </Area>
  )
}
