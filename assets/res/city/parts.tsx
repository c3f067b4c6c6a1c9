import { type Label, type LayoutNode, local, type Node, type Sink, Skeleton, use } from '#engine'
import { HCUIAniScaleBig } from '#game/base/ui/comp/HCUIAniScaleBig'
import { SpineEffect } from '#game/base/ui/comp/SpineEffect'
import { LockedLook } from '#game/play/func/LockedLook'
import { Area, Dot, Frame, guideKey, Image, type ImageProps, type Place, press, Text } from '#kit'

/** Comes in each time the city is seen: from the nearest edge, or growing. */
export const slideIn = (delay = 0) => use(HCUIAniScaleBig, { isOpenMove: true, duration: 0.45, delay })
export const growIn = (delay = 0) =>
  use(HCUIAniScaleBig, { isOpenScale: true, isOpenScaleBack: true, scaleStartBack: 1.12, isOpenOpacity: true, delay })

/** A skeleton that stays loaded while its window is covered, so that it is there at once afterwards. */
export const still = (ref: Sink<SpineEffect>) => [use(Skeleton), use(SpineEffect, { clearType: 1 }, ref)]

/** Where a character stands on the carving of the square, from the middle of the screen. */
export const feet = -390

interface ArtProps extends ImageProps {
  funcId?: number
  /** Nobody comes in yet. */
  closed?: boolean
}

/** The picture of an entrance. With a feature it shows whether that one is open yet. */
export function Art({ funcId, closed, ...image }: ArtProps): LayoutNode {
  if (!funcId && !closed) return <Image {...image} />
  const [art, padlock] = [local<Node>(), local<Node>()]
  const { width, height, ...place } = image
  return (
    <Area {...place} width={width} height={height} add={[use(LockedLook, { funcId, closed, art, padlock })]}>
      <Image node={art} url={image.url} width={width} height={height} />
      <Frame node={padlock} active={false} frame="lock" width={52} height={52} centerX={0} centerY={0} />
    </Area>
  )
}

interface EntranceProps extends Omit<Place, 'children'> {
  node: Sink<Node>
  /** Its picture: img/city/atlas/… */
  art: string
  /** The feature that must be open. */
  funcId?: number
  dots?: readonly number[]
  guide?: string
  label?: Sink<Label>
  children: string
}

/** A market stall: one of the city's large entrances. */
export const Stall = ({
  art,
  funcId,
  dots,
  guide,
  english,
  label,
  children,
  add = [],
  ...place
}: EntranceProps & { english: string }): LayoutNode => (
  <Area width={188} height={208} {...place} add={[press(undefined, 1.08), guideKey(guide), ...add]}>
    <Art url={art} funcId={funcId} width={188} height={208} />
    <Text look="count" size={34} ref={label} x={0} y={-42}>
      {children}
    </Text>
    <Text look="onDark" size={21} x={0} y={-74} color="#ffd98a">
      {english}
    </Text>
    {dots && <Dot dots={dots} right={2} top={0} />}
  </Area>
)

/** Something on a small dish: every other way into a feature. `count` writes how many things wait, on the red dot. */
export const Dish = ({
  art,
  funcId,
  dots,
  count,
  guide,
  label,
  children,
  add = [],
  ...place
}: EntranceProps & { count?: Sink<Label> }): LayoutNode => (
  <Area width={112} height={128} {...place} add={[press(undefined, 1.12, 'btn_coin'), guideKey(guide), ...add]}>
    <Art url={art} funcId={funcId} width={103} height={100} top={0} centerX={0} />
    <Text look="count" size={25} ref={label} bottom={0} centerX={0}>
      {children}
    </Text>
    {dots && !count && <Dot dots={dots} right={0} top={-4} />}
    {dots && count && (
      <Dot dots={dots} right={-4} top={-8} width={48} height={50}>
        <Text ref={count} look="onDark" size={24} width={36} fit align="center" y={3} />
      </Dot>
    )}
  </Area>
)
