/*
 * Lists buffs in a popup, one card for each, with an icon, a name, a countdown and a description.
 * A note for the empty case stands beside the list and starts hidden.
 */
import { prefab } from '#engine'
import { BattleBuffOneView } from '#game/play/battle/buff/BattleBuffOneView'
import { BattleBuffCell2 } from '#game/play/battle/buff/cells'
import { Card, CloseHint, Column, FullList, Image, Popup, Row, Text } from '#kit'

/**
 * The name and the countdown carry sample wording, while the description starts empty; all three
 * are bound to the cell. The name row is as wide as the description, so the countdown ends at its
 * right edge.
 */
const BuffLine = prefab(BattleBuffCell2, view => (
  <Card width={760} cross="center">
    <Image ref={view.icon} width={80} height={80} />
    <Column cross="start" gap={4}>
      <Row width={610} align="between">
        <Text ref={view.labName}>【攻击提升】*1</Text>
        <Text ref={view.labCD} look="note" size={24}>
          3回合后失效
        </Text>
      </Row>
      <Text ref={view.labDesc} look="note" width={610} />
    </Column>
  </Card>
))

/**
 * Nothing in the layout ties the note to the list's length: it stays inactive until code switches
 * `none` on.
 */
export default prefab(BattleBuffOneView, view => (
  <Popup title="BUFF信息" width={880}>
    <FullList ref={view.list} cell={BuffLine} flow="column" gap={8} width={760} />
    <Text node={view.none} active={false} look="note">
      身上什么都没有
    </Text>
    <CloseHint />
  </Popup>
))
