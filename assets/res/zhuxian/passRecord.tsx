import type { Fields, LayoutNode } from '#engine'
import type { ZhuXianPassRecordCell } from '#game/play/zhuXian/ZhuXianPassRecordCell'
import { Area, Button, Cell, Column, palette, Row, skin, Text } from '#kit'
import { playerHead } from '../player/head'

const SIZE = { width: 848, height: 200 }

interface PassRecordProps {
  view: Pick<Fields<ZhuXianPassRecordCell>, 'head' | 'labName' | 'labType' | 'labDetail' | 'btnStatistics'>
  /** The button that leads to the figures. */
  statistics?: string
}

/** Who passed a stage in some special way, and the ways to the fight. */
export const PassRecordRow = ({ view, statistics = '数据统计' }: PassRecordProps): LayoutNode => (
  <Area {...SIZE} add={[skin('row')]}>
    {/* The seat of whoever has not come yet. */}
    <Area width={112} height={112} left={40} centerY={6} color={palette.creamDeep} add={[skin('whiteRound')]} />
    <Text look="faint" size={56} left={40} width={112} align="center" centerY={6}>
      ?
    </Text>
    <Cell of={playerHead} ref={view.head} left={32} centerY={6} />
    <Column left={192} centerY={2} gap={10} cross="start">
      <Row gap={4}>
        <Text ref={view.labName} look="heading" size={32} />
        <Text ref={view.labType} look="note" />
      </Row>
      <Text ref={view.labDetail} size={26} />
    </Column>
    <Button node={view.btnStatistics} kind="quiet" size="small" width={152} right={28} centerY={2}>
      {statistics}
    </Button>
  </Area>
)
