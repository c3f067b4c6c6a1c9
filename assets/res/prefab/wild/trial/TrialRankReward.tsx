/*
 * Lays out the ranking prizes popup: a heading line, a list of rank bands with their items, and
 * notes below.
 */
import { prefab } from '#engine'
import { TrialRankRewardCell } from '#game/play/wild/trial/TrialRankRewardCell'
import { TrialRankRewardView } from '#game/play/wild/trial/TrialRankRewardView'
import { Area, Column, FullList, Image, itemCell, List, ListRow, Popup, Row, Text } from '#kit'

const CELL = { width: 848, height: 180 }
/** Where the columns stand, from the middle. */
const COLUMNS = [-320, 90] as const

/**
 * The number comes after the picture at the same spot, so where both are shown it lies over the
 * picture.
 */
const band = prefab(TrialRankRewardCell, view => (
  <ListRow {...CELL} frame="row">
    <Image ref={view.rank} width={112} height={112} x={COLUMNS[0]} y={4} />
    <Text ref={view.num} look="heading" x={COLUMNS[0]} y={4} />
    <FullList ref={view.rewards} cell={itemCell} gap={12} x={COLUMNS[1]} y={4} />
  </ListRow>
))

/**
 * The heading line is as wide as a row, so the same offsets put its two words over the columns:
 * -320 is 104 from the left edge in both. The day count is a text of its own inside the tip row,
 * so the number can change alone, and the whole sentence can be hidden through one node.
 */
export default prefab(TrialRankRewardView, view => (
  <Popup title="排行奖励" close={view.close} gap={12}>
    <Area width={CELL.width} height={44}>
      <Text look="note" x={COLUMNS[0]}>
        排名
      </Text>
      <Text look="note" x={COLUMNS[1]}>
        奖励
      </Text>
    </Area>
    <List ref={view.list} cell={band} width={CELL.width} height={960} gap={10} />
    <Column gap={6}>
      <Row node={view.tip}>
        <Text look="note" size={26}>
          1.开服天数不同,奖励也会不一样,距离下一期奖励变更还有
        </Text>
        <Text ref={view.day} look="good" size={26} />
        <Text look="note" size={26}>
          天
        </Text>
      </Row>
      <Text ref={view.tip1} look="note" size={26} />
    </Column>
  </Popup>
))
