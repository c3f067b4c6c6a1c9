/*
 * Lays out the prize preview popup: tabs on top and, below them, a list of tiers with their floor,
 * prizes and claim state.
 */
import { prefab } from '#engine'
import { LarderRewardCell } from '#game/play/wild/larder/LarderRewardCell'
import { LarderRewardView } from '#game/play/wild/larder/LarderRewardView'
import { Area, Button, FullList, List, ListRow, NamedTabs, Popup, propCell, Rich, Tag, Text } from '#kit'

const CELL = { width: 920, height: 208 }

/**
 * The button and the two labels share one 184 by 84 box, so the cell should leave a single one of
 * them visible.
 */
const tier = prefab(LarderRewardCell, view => (
  <ListRow {...CELL} frame="row">
    <Rich ref={view.labFloor} left={28} top={18} />
    <FullList ref={view.rewards} cell={propCell} gap={12} left={28} bottom={20} />
    <Area width={184} height={84} right={32} bottom={56}>
      <Button node={view.btnGet} size="small">
        领取
      </Button>
      <Tag node={view.got} color="#9a8468">
        已领取
      </Tag>
      <Text node={view.notYet} look="faint">
        未达成
      </Text>
    </Area>
  </ListRow>
))

/**
 * Five tiers with their gaps match the list height exactly: 5 * 208 + 4 * 10 = 1080.
 */
export default prefab(LarderRewardView, view => (
  <Popup title="奖励预览" width={1040} close={view.btnClose}>
    <NamedTabs ref={view.tab} tabWidth={132} gap={2} />
    <List ref={view.list} cell={tier} width={CELL.width} height={1080} gap={10} />
  </Popup>
))
