/*
 * Lays out the collection level popup, current level above and next level below. Divider, heading
 * and text of the next level share view.nextBox, so one node hides them together.
 */
import { prefab } from '#engine'
import { HonourLevelView } from '#game/play/space/honour/HonourLevelView'
import { CloseHint, Column, Divider, Heading, Popup, Text } from '#kit'

export default prefab(HonourLevelView, view => (
  <Popup title="收集等级" width={720} gap={16}>
    <Heading>当前等级</Heading>
    <Text ref={view.labName} look="heading" />
    <Text ref={view.labCount} />
    <Text ref={view.labExp} />
    <Column node={view.nextBox} gap={16}>
      <Divider width={560} />
      <Heading>下一级</Heading>
      <Text ref={view.labNext} />
    </Column>
    <CloseHint />
  </Popup>
))
