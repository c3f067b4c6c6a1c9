/*
 * Lays out the grid in which a player picks a hero to borrow.
 */
import { prefab } from '#engine'
import { HelpCell, HelpView } from '#game/play/friend/help/HelpView'
import { Area, Image, List, skin, Text } from '#kit'

/**
 * Takes no view, so no node here is bound to HelpCell. Four cells of 180, three gaps of 24 and 16
 * at both sides make exactly the list's 824.
 */
const sample = prefab(HelpCell, () => (
  <Area width={180} height={180} add={[skin('slot')]}>
    <Image url="img/icon/itembowl-of-rice_orange" width={120} height={120} opacity={140} />
  </Area>
))

/** A part of the page of borrowed heroes. */
export default prefab(HelpView, view => (
  <Area left={0} right={0} top={0} bottom={0}>
    <Text look="note" top={16} centerX={0}>
      点击头像，选择想要借用的食灵
    </Text>
    <List ref={view.list} cell={sample} gap={24} pad={[8, 16]} width={824} centerX={0} top={72} bottom={16} />
  </Area>
))
