import { prefab } from '#engine'
import { HelpView } from '#game/play/friend/help/HelpView'
import { Area, Empty, Text } from '#kit'

/** A part of the page of borrowed heroes. Nobody lends any yet. */
export default prefab(HelpView, () => (
  <Area left={0} right={0} top={0} bottom={0}>
    <Text look="note" top={16} centerX={0}>
      点击头像，选择想要借用的食灵
    </Text>
    <Empty>朋友们还没有借出食灵</Empty>
  </Area>
))
