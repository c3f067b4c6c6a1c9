/*
 * Provides the parts of a recasting window: the head, attribute and skill comparisons, the luck
 * panel and the buttons. Both comparisons share the same caption row and put the present values on
 * the left and the new ones on the right. Each prefab binds to its own section class, while the
 * head takes its fields straight from the window.
 */
import { type Fields, type LayoutNode, prefab } from '#engine'
import { LuckyPanel } from '#game/play/bag/badge/recasting/LuckyPanel'
import type { RecastWindow } from '#game/play/bag/badge/recasting/RecastWindow'
import { RecastAttrs, RecastButtons, RecastLine, RecastSkills } from '#game/play/bag/badge/recasting/sections'
import {
  Area, Button, Cell, Column, costCell, Frame, Image, ItemSpot, Progress, press, Rich, Row, Text,
} from '#kit' // biome-ignore format: a list
import { skillRow } from './badge'

/**
 * Rows inside are 56 narrower, 848, and the width of each side is derived from this too.
 */
export const RECAST_WIDTH = 904
/**
 * Width of one half: (904 - 72) / 2 = 416. Two halves take 832 of the 848 in a row and leave 16
 * between the skills. Where an arrow stands between them, the right half is cut by 40: 416 + 44 +
 * 376 = 836 still fits.
 */
const SIDE = (RECAST_WIDTH - 72) / 2

interface HeadProps {
  view: Pick<Fields<RecastWindow>, 'icon' | 'labName'>
}

/** Whose parts are recast. */
export const RecastHead = ({ view }: HeadProps): LayoutNode => (
  <Row gap={24}>
    <ItemSpot node={view.icon} size={128} />
    <Text ref={view.labName} look="heading" />
  </Row>
)

/**
 * Captions over a comparison: before on the left, after on the right, and the title between them.
 * It is as wide as the rows below, so the outer captions line up with their edges.
 */
const Sides = ({ children }: { children: string }): LayoutNode => (
  <Row width={RECAST_WIDTH - 56} align="between">
    <Text look="note">重铸前</Text>
    <Text look="heading" size={28}>
      {children}
    </Text>
    <Text look="note">重铸后</Text>
  </Row>
)

/**
 * One attribute, picture and text, used on both sides of the comparison.
 */
const line = prefab(RecastLine, view => (
  <Row gap={8}>
    <Image ref={view.image} width={40} height={40} />
    <Text ref={view.label} size={28} />
  </Row>
))

/** As many attributes as the badge may have of that kind. */
export const recastAttrs = (title: string, count: number) =>
  prefab(RecastAttrs, view => {
    // The same indexes fill both sides, so `now` and `next` are matched by position. The number of
    // lines is fixed when the prefab is made: a count of 3 gives three cells on each side and a
    // right-hand area 3 × 48 = 144 high. The question marks share that area with the new values,
    // and the section's code decides which of them shows.
    const lines = Array.from({ length: count }, (_, index) => index)
    return (
      <Column gap={8}>
        <Sides>{title}</Sides>
        <Row width={RECAST_WIDTH - 56} align="between">
          <Column width={SIDE} gap={6} cross="start">
            {lines.map(index => (
              <Cell of={line} ref={view.now[index]} />
            ))}
          </Column>
          <Frame frame="arrow" width={44} height={46} />
          <Area width={SIDE - 40} height={count * 48}>
            <Column right={0} centerY={0} gap={6} cross="start">
              {lines.map(index => (
                <Cell of={line} ref={view.next[index]} />
              ))}
            </Column>
            <Text node={view.unknown} look="faint" right={24} centerY={0}>
              ？？？？
            </Text>
          </Area>
        </Row>
      </Column>
    )
  })

/** The words of some skills need three lines here. */
const skill = skillRow(SIDE, 88, 156)

/**
 * Two skills on each side, at indexes 0 and 1 of `now` and `next`. All four use the taller row of
 * 156, so a side is 156 + 4 + 156 = 316 high.
 */
export const recastSkills = prefab(RecastSkills, view => (
  <Column gap={8}>
    <Sides>【徽章技能】</Sides>
    <Row width={RECAST_WIDTH - 56} align="between">
      {([view.now, view.next] as const).map(side => (
        <Column width={SIDE} gap={4}>
          <Cell of={skill} ref={side[0]!} />
          <Cell of={skill} ref={side[1]!} />
        </Column>
      ))}
    </Row>
  </Column>
))

/**
 * The tick is a child of the empty box and has the same size, so showing it covers the box. The
 * press belongs to the box, not to the tick, and so taps still count while the tick is hidden.
 */
export const luckyPanel = prefab(LuckyPanel, view => (
  <Column gap={10}>
    <Row gap={20}>
      <Text ref={view.labText} look="note" />
      <Progress ref={view.bar} label={view.labCount} width={300} />
    </Row>
    <Row gap={16}>
      <Frame frame="checkOff" width={60} height={62} add={[press(view.selected, 1.1)]}>
        <Frame frame="checkOn" node={view.checkmark} width={60} height={62} />
      </Frame>
      <Text look="note">使用幸运道具</Text>
      <Cell of={costCell} ref={view.item} />
    </Row>
  </Column>
))

/** The way to all skills. */
export const SkillsLink = ({ node }: { node: Parameters<typeof press>[0] }): LayoutNode => (
  <Area width={132} height={48} add={[press(node)]}>
    <Rich size={26}>{'<color=#2f86c9><u>查看技能</u></color>'}</Rich>
  </Area>
)

/** Without anything to save the first stands alone in the middle. */
export const recastButtons = prefab(RecastButtons, view => (
  <Row gap={40}>
    <Area node={view.btnReset} width={264} height={104}>
      <Button node={view.main}>重铸</Button>
      <Button node={view.quiet} kind="quiet">
        重铸
      </Button>
    </Area>
    <Button node={view.btnSave}>保存</Button>
  </Row>
))
