/*
 * Lays out the panel shown after the leader advances: old and new name, power and attributes, the
 * skill unlocked and any rewards. Values come in old and new pairs, which the shared Rise and Step
 * parts set side by side.
 */
import { Mask, prefab, ScrollView, use } from '#engine'
import { MasterAttrUpgradeView } from '#game/play/master/attr/MasterAttrUpgradeView'
import {
  Area,
  attrStepCell,
  CloseHint,
  Column,
  Effect,
  FullList,
  itemCell,
  ListBox,
  Panel,
  Row,
  SuccessTitle,
  Text,
} from '#kit'
import { Step } from '../../hero/grade'
import { Rise } from '../../master/parts'

/**
 * The attribute list can outgrow its window of 560 by 360, so a ScrollView moves it and a Mask
 * cuts off what hangs out. An anchorY of 1 fixes the list's top edge, so extra rows lengthen it
 * downwards. The rewards sit in a node of their own and can be hidden with their caption.
 */
export default prefab(MasterAttrUpgradeView, view => (
  <Panel width={800} pad={[96, 40, 48, 40]} gap={20}>
    <Effect url="ui/common/rays" top={-40} centerX={0} />
    <SuccessTitle title="进阶成功" top={-60} centerX={0} />
    <Rise from={view.labOldName} to={view.labNewName} />
    <ListBox width={720} pad={[20, 40]} gap={4}>
      <Step name="战力:" from={view.labOldCP} to={view.labNewCP} />
      <Text look="note">属性:</Text>
      <Area width={560} height={360} add={[use(ScrollView, { vertical: true }, view.scroll), use(Mask)]}>
        <FullList ref={view.list} cell={attrStepCell} name="content" flow="column" gap={4} anchorY={1} />
      </Area>
    </ListBox>
    <Column gap={8}>
      <Text look="heading">圣技解锁</Text>
      <Text ref={view.labSkill} look="note" />
    </Column>
    <Row node={view.rewardNode} gap={20}>
      <Text look="heading">进阶奖励</Text>
      <FullList ref={view.rewards} cell={itemCell} gap={16} />
    </Row>
    <CloseHint />
  </Panel>
))
