import type { Children, Fields, LayoutNode, PrefabLayout } from '#engine'
import type { RankListCell } from '#game/play/rank/RankListCell'
import type { RankListView } from '#game/play/rank/RankListView'
import { Area, Button, Cell, Empty, List, ListBox, RedDot, Screen, skin, Text } from '#kit'
import { playerHead } from '../player/head'
import { LikeButton, Podium } from './podium'

const ROW = { width: 1008, height: 136 }
/** Where the columns stand, from the middle: place, name, value, likes. */
const COLUMNS = [-430, -160, 190, 400] as const

/** One of those behind the first three. */
export const RankRow = ({ view, children }: { view: Fields<RankListCell>; children?: Children }): LayoutNode => (
  <Area {...ROW}>
    <Area name="appear" {...ROW}>
      <Area left={0} right={0} top={0} bottom={0} add={[skin('row')]} />
      <Text ref={view.labNum} look="heading" size={36} x={COLUMNS[0]} />
      <Cell of={playerHead} ref={view.playerHead} scale={0.74} x={-300} y={4} />
      <Text ref={view.labName} look="body" width={260} fit x={-96} />
      <Text ref={view.labContent} look="number" size={32} x={COLUMNS[2]} />
      <LikeButton node={view.btnZan} x={COLUMNS[3]}>
        <Text ref={view.labAdmireNum} look="count" size={26} x={24} />
      </LikeButton>
      {children}
    </Area>
  </Area>
)

interface RankScreenProps<Row extends RankListCell> {
  view: Fields<RankListView>
  title: string
  /** What the value is called. */
  value: string
  cell: PrefabLayout<Row>
  children?: Children
}

/** A rank list that fills the screen. */
export const RankScreen = <Row extends RankListCell>({
  view,
  title,
  value,
  cell,
  children,
}: RankScreenProps<Row>): LayoutNode => (
  <Screen title={title} back={view.btnClose} topBar>
    <Podium ref={view.top} top={-136} centerX={0} />
    <Area node={view.btnRwd} width={220} height={92} right={20} top={20}>
      <Button size="small" kind="quiet">
        进度奖励
      </Button>
      <RedDot node={view.hongdian} right={-4} top={-4} />
    </Area>
    {children}
    <ListBox flow="free" left={12} right={12} top={576} bottom={150}>
      {['排名', '玩家名称', value, '点赞数'].map((head, index) => (
        <Text look="note" x={COLUMNS[index]!} top={18}>
          {head}
        </Text>
      ))}
      <List
        ref={view.list}
        cell={cell as unknown as PrefabLayout<RankListCell>}
        left={12}
        right={12}
        top={64}
        bottom={12}
        gap={10}
        pad={[4, 0, 10, 12]}
      />
      <Empty node={view.noneImg}>什么都没有</Empty>
    </ListBox>
    <Area left={12} right={12} height={132} bottom={10} add={[skin('rowOn')]}>
      <Text ref={view.labMyNum} look="heading" size={36} x={COLUMNS[0]} />
      <Text ref={view.labNoRank} look="note" x={COLUMNS[0]} />
      <Cell of={playerHead} ref={view.myHead} scale={0.74} x={-300} y={4} />
      <Text ref={view.labMyName} look="body" width={260} fit x={-96} />
      <Text ref={view.labValue} look="number" size={32} x={COLUMNS[2]} />
      <Text ref={view.labMyAdmireNum} look="note" x={COLUMNS[3]} />
    </Area>
  </Screen>
)
