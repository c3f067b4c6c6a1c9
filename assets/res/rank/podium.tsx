import { type LayoutNode, type Node, prefab, type Sink, Sprite, use } from '#engine'
import { TitleImg } from '#game/base/ui/comp/TitleImg'
import { RankTop, RankTopPlace } from '#game/play/rank/RankTop'
import { Area, Cell, Effect, Image, type Place, press, Row, skin, Text } from '#kit'

/** Where the players' feet stand, from the middle of the picture. */
export const STEPS = [
  { x: 0, y: -48 },
  { x: -350, y: -84 },
  { x: 350, y: -100 },
] as const

interface LikeProps extends Omit<Place, 'children' | 'node'> {
  node: Sink<Node>
  children: LayoutNode
}

/** Gives a player a like, and counts those that came so far. */
export const LikeButton = ({ children, ...place }: LikeProps): LayoutNode => (
  <Area width={132} height={56} {...place} add={[skin('veil'), press(undefined, 1.08, 'btn_coin')]}>
    <Image url="img/video/atlas/dianzan1" width={42} height={42} left={12} centerY={2} />
    {children}
  </Area>
)

/** Stands with the feet on the node's middle. */
const place = prefab(RankTopPlace, view => (
  <Area width={320} height={520}>
    <Effect url="ui/rank/paimingbang" />
    <Area scale={0.98}>
      <Effect ref={view.model} />
    </Area>
    <Area add={[use(Sprite), use(TitleImg, {}, view.title)]} y={-44} scale={0.8} />
    <Row gap={6} y={-104}>
      <Image ref={view.sex} width={34} height={34} />
      <Text ref={view.labName} look="count" size={30} />
    </Row>
    <Text ref={view.labValue} look="count" size={26} y={-146} />
    <LikeButton node={view.btnLike} y={-200}>
      <Text ref={view.labAdmireNum} look="count" size={26} x={24} />
    </LikeButton>
  </Area>
))

const podium = prefab(RankTop, view => (
  <Area width={1080} height={740}>
    <Image url="img/rank/podium" left={0} right={0} top={0} bottom={0} />
    {STEPS.map(({ x, y }, index) => (
      <Cell of={place} ref={view.places[index]!} x={x} y={y} />
    ))}
  </Area>
))

/** The first three of any list of players: `<Podium ref={view.top} top={0} />` */
export const Podium = ({ ref, ...at }: Omit<Place, 'children'> & { ref: Sink<RankTop> }): LayoutNode => (
  <Cell of={podium} ref={ref} {...at} />
)
