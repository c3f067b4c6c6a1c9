import { type Children, type Fields, type LayoutNode, type Node, type PrefabLayout, prefab, type Sink } from '#engine'
import type { List } from '#game/base/ui/comp/List'
import { RankListCell, type RankRow as Row } from '#game/play/rank/RankListCell'
import type { RankListView } from '#game/play/rank/RankListView'
import {
  Area,
  Button,
  type Caption,
  Cell,
  Empty,
  ListBox,
  List as ListOf,
  ListRow,
  type Place,
  RedDot,
  Screen,
  skin,
  Text,
} from '#kit'
import { playerHead } from '../player/head'
import { LikeButton, Podium } from './podium'

const ROW = { width: 1008, height: 136 }
/** Where the columns stand, from the middle: place, name, value, likes. */
export const COLUMNS = [-430, -160, 190, 400] as const

interface RowProps {
  view: Fields<RankListCell>
  /** Nobody can be liked. */
  plain?: boolean
  children?: Children
}

/** One of those behind the first three. */
export const RankRow = ({ view, plain, children }: RowProps): LayoutNode => (
  <ListRow {...ROW} frame="row">
    <Text ref={view.labNum} look="heading" size={36} x={COLUMNS[0]} />
    <Cell of={playerHead} ref={view.playerHead} scale={0.74} x={-300} y={4} />
    <Text ref={view.labName} look="body" width={260} fit x={-96} />
    <Text ref={view.labContent} look="number" size={32} x={COLUMNS[2]} />
    {!plain && (
      <LikeButton node={view.btnZan} x={COLUMNS[3]}>
        <Text ref={view.labAdmireNum} look="count" size={26} x={24} />
      </LikeButton>
    )}
    {children}
  </ListRow>
)

/** The names of the columns; `value` is what players are ranked by. */
export const Heads = ({ value, plain, ...place }: Place & { value: string; plain?: boolean }): LayoutNode => (
  <Area left={0} right={0} top={0} height={60} {...place}>
    {['排名', '玩家名称', value, ...(plain ? [] : ['点赞数'])].map((head, index) => (
      <Text look="note" x={COLUMNS[index]!} top={18}>
        {head}
      </Text>
    ))}
  </Area>
)

export const Rows = <C extends RankListCell>({
  list,
  cell,
}: {
  list: Sink<List<Row>>
  cell: PrefabLayout<C>
}): LayoutNode => (
  <ListOf
    ref={list}
    cell={cell as unknown as PrefabLayout<RankListCell>}
    left={12}
    right={12}
    top={64}
    bottom={12}
    gap={10}
    pad={[4, 0, 10, 12]}
  />
)

interface RankScreenProps<C extends RankListCell> {
  view: Omit<Fields<RankListView>, 'openParam' | 'onOpen'>
  title: Caption
  /** What the reward button says. */
  reward?: string
  /** Written over the heads and rows of the list. */
  inList?: Children
  /** In the player's own line. */
  inOwn?: Children
  /** The name of the column of power, when there is another one. */
  heads?: Sink<Node>
  /** What the value is called. */
  value: string
  cell: PrefabLayout<C>
  /** Nobody is liked here. */
  plain?: boolean
  children?: Children
}

/** A rank list that fills the screen. */
export const RankScreen = <C extends RankListCell>({
  view,
  title,
  value,
  cell,
  reward = '进度奖励',
  heads,
  inList,
  inOwn,
  plain,
  children,
}: RankScreenProps<C>): LayoutNode => (
  <Screen title={title} back={view.btnClose} topBar>
    <Podium ref={view.top} top={-136} centerX={0} />
    <Area node={view.btnRwd} width={220} height={92} right={20} top={8}>
      <Button size="small" kind="quiet">
        {reward}
      </Button>
      <RedDot node={view.hongdian} right={-4} top={-4} />
    </Area>
    {children}
    <ListBox flow="free" left={12} right={12} top={576} bottom={150}>
      <Heads node={heads} value={value} plain={plain} />
      <Rows list={view.list} cell={cell} />
      <Empty node={view.noneImg}>什么都没有</Empty>
      {inList}
    </ListBox>
    <Area left={12} right={12} height={132} bottom={10} add={[skin('rowOn')]}>
      <Text ref={view.labMyNum} look="heading" size={36} x={COLUMNS[0]} />
      <Text ref={view.labNoRank} look="note" x={COLUMNS[0]} />
      <Cell of={playerHead} ref={view.myHead} scale={0.74} x={-300} y={4} />
      <Text ref={view.labMyName} look="body" width={260} fit x={-96} />
      <Text ref={view.labValue} look="number" size={32} x={COLUMNS[2]} />
      <Text ref={view.labMyAdmireNum} look="note" x={COLUMNS[3]} active={!plain} />
      {inOwn}
    </Area>
  </Screen>
)

/** A row of lists that show nothing beside the value. */
export const rankRow = prefab(RankListCell, view => <RankRow view={view} />)
