/*
 * Lays out the clear prizes popup: tabs, and a list of goals with an item, a text and a claim
 * state.
 */
import { prefab } from '#engine'
import { TrialRewardCell } from '#game/play/wild/trial/TrialRewardCell'
import { TrialRewardView } from '#game/play/wild/trial/TrialRewardView'
import { Area, Button, ItemSpot, List, ListRow, NamedTabs, Popup, Tag, Text } from '#kit'

const CELL = { width: 848, height: 168 }

/**
 * The button, no and yes share one box, so the cell has to show a single one of them. The item
 * spot ends at 28 + 120 = 148 and the text starts at 180, 32 further on.
 */
const reward = prefab(TrialRewardCell, view => (
  <ListRow {...CELL} frame="row">
    <ItemSpot node={view.ctn} size={120} left={28} centerY={4} />
    <Text ref={view.num} look="heading" size={32} left={180} centerY={4} />
    <Area width={184} height={84} right={32} centerY={4}>
      <Button node={view.btnreceive} size="small">
        领取
      </Button>
      <Text node={view.no} look="faint">
        未达成
      </Text>
      <Tag node={view.yes} color="#9a8468">
        已领取
      </Tag>
    </Area>
  </ListRow>
))

export default prefab(TrialRewardView, view => (
  <Popup title="通关奖励" close={view.close}>
    <NamedTabs ref={view.tab} tabWidth={206} gap={8} />
    <List ref={view.list} cell={reward} width={CELL.width} height={1000} gap={10} />
  </Popup>
))
