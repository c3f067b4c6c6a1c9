/*
 * Builds one team's column of statistics: a header with the player and the result, six hero rows,
 * and a last row for the leader and two pieces of gear. A hero row uses Figure three times, giving
 * it a label, a share and a bar from the arrays of its cell. The finished column is exported as a
 * prefab to be placed once for each side.
 */
import { type Label, type LayoutNode, local, Mask, type Node, prefab, type Sink, use } from '#engine'
import { ProgressBar } from '#game/base/ui/comp/ProgressBar'
import { HeroStatCell, MasterStatCell, TeamStatCell } from '#game/play/battle/stat/cells'
import type { PositionSetPlayerCell } from '#game/play/position/PositionSetPlayerCell'
import { Area, Cell, Column, Image, Row, skin, Text } from '#kit'
import { playerHead } from '../../../player/head'
import { gearSlot } from '../../../position/gear'

/**
 * Exported so that the legend of the popup can use the very colours of the bars.
 */
export const colors = { damage: '#ff9a2b', heal: '#7cc94a', hurt: '#6aaee8' } as const

const WIDTH = 488
/**
 * The track, the bar's node and the coloured fill all take this size, so a full bar covers its
 * track exactly. Three of them with gaps of 3 need 108 of the hero row's 126.
 */
const BAR = { width: 356, height: 34 }

/**
 * The three sinks of one Figure belong together: they have to be taken from the same index of the
 * cell's arrays, or a bar would show another figure's share.
 */
interface FigureProps {
  figure: Sink<Label>
  share: Sink<Label>
  bar: Sink<ProgressBar>
  color: string
}

/** A number on a bar that shows its share. */
function Figure({ figure, share, bar, color }: FigureProps): LayoutNode {
  // The mask starts at the track's left edge, at -356 / 2 = -178, and both it and the fill are
  // anchored on the left. The fill keeps its full width and the mask cuts it from the right: a
  // mask 178 wide would show the left half, without squeezing the rounded end.
  const [mask, target] = [local<Node>(), local<Node>()]
  return (
    <Area {...BAR} color="#e9d0a8" add={[skin('whiteRound')]}>
      <Area {...BAR} node={target} add={[use(ProgressBar, { mask, target }, bar)]}>
        <Area node={mask} anchorX={0} x={-BAR.width / 2} height={BAR.height} add={[use(Mask)]}>
          <Area {...BAR} anchorX={0} color={color} add={[skin('whiteRound')]} />
        </Area>
      </Area>
      <Text ref={figure} size={24} left={12} centerY={0} />
      <Text ref={share} size={22} right={12} centerY={0} />
    </Area>
  )
}

/**
 * The order of the arrays is fixed here: index 0 is damage, 1 is healing and 2 is damage taken.
 * Filling them in another order would put figures under the wrong colour.
 */
const heroRow = prefab(HeroStatCell, view => (
  <Row width={WIDTH} height={126} gap={12} align="center" add={[skin('row')]}>
    <Area node={view.ctn} width={98} height={98} />
    <Column gap={3}>
      <Figure figure={view.figures[0]!} share={view.shares[0]!} bar={view.bars[0]!} color={colors.damage} />
      <Figure figure={view.figures[1]!} share={view.shares[1]!} bar={view.bars[1]!} color={colors.heal} />
      <Figure figure={view.figures[2]!} share={view.shares[2]!} bar={view.bars[2]!} color={colors.hurt} />
    </Column>
  </Row>
))

/**
 * The leader's figures are plain text without bars, in the same order as a hero's. The row around
 * it needs 32 + 246 + 76 + 76 and three gaps of 8, which is 454 of 488.
 */
const leaderRow = prefab(MasterStatCell, view => (
  <Column width={246} height={112} gap={2} align="center" cross="start">
    <Text ref={view.labDamage} size={24} />
    <Text ref={view.labHeal} size={24} />
    <Text ref={view.labHurt} size={24} />
  </Column>
))

/** A scaled element keeps its room. */
const Gear = ({ ref }: { ref: Sink<PositionSetPlayerCell> }): LayoutNode => (
  <Area width={76} height={76}>
    <Cell of={gearSlot} ref={ref} scale={0.8} />
  </Area>
)

/** One side of the fight, from the player down to the last hero. */
export const team = prefab(TeamStatCell, view => (
  <Column width={WIDTH} gap={4}>
    <Area width={WIDTH} height={124}>
      <Image ref={view.imgBg} left={4} right={4} top={8} bottom={8} />
      <Cell of={playerHead} ref={view.head} left={14} centerY={0} scale={0.78} />
      <Text ref={view.labName} look="title" size={30} width={228} fit x={14} />
      <Image ref={view.imgResult} right={16} centerY={2} width={92} height={92} />
      <Text ref={view.labResult} look="title" size={40} right={42} centerY={2} />
    </Area>
    {[0, 1, 2, 3, 4, 5].map(index => (
      <Cell of={heroRow} ref={view.heros[index]!} />
    ))}
    <Row width={WIDTH} height={128} gap={8} align="center" add={[skin('row')]}>
      <Area width={32} height={84} color="#b8723c" add={[skin('whiteRound')]}>
        <Text look="onDark" size={24} width={26} align="center">
          主角
        </Text>
      </Area>
      <Cell of={leaderRow} ref={view.master} />
      <Gear ref={view.hallow} />
      <Gear ref={view.halo} />
    </Row>
  </Column>
))
