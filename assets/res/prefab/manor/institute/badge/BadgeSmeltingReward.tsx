/*
 * Lays out the smelting reward popup: an item, a text and a claim button with a dot.
 */
import { prefab } from '#engine'
import { BadgeSmeltingRewardView } from '#game/play/manor/institute/badge/BadgeSmeltingRewardView'
import { Area, Button, ItemSpot, Popup, press, Rich, Text } from '#kit'

/**
 * The closing hint has a negative bottom, which puts it below the popup's own edge.
 */
export default prefab(BadgeSmeltingRewardView, view => (
  <Popup title="熔炼奖励" width={800}>
    <Area width={144} height={144}>
      <ItemSpot node={view.icon} add={[press()]} />
    </Area>
    <Rich ref={view.text} size={28} />
    <Button ref={view.btnGet} dot={view.dot}>
      领取
    </Button>
    <Text look="onDark" bottom={-72} centerX={0}>
      点击空白处关闭
    </Text>
  </Popup>
))
