/*
 * Lays out the success notice after a crest levels up: rays and a title above a panel with the
 * name, the level before and after, and the changed attributes. The level is a fixed Step, while
 * FamilyCrestUpLvView fills the list of attributes.
 */
import { prefab } from '#engine'
import { FamilyCrestUpLvView } from '#game/play/hero/familyCrest/FamilyCrestUpLvView'
import { Area, attrStepCell, CloseHint, Effect, FullList, ListBox, Panel, SuccessTitle, Text } from '#kit'
import { Step } from '../../../hero/grade'

export default prefab(FamilyCrestUpLvView, view => (
  <Area width={1080} height={620}>
    <Effect url="ui/common/rays" top={-60} centerX={0} />
    <SuccessTitle title="升级成功" top={-80} centerX={0} />
    <Panel width={800} top={136} centerX={0} cross="center">
      <Text ref={view.labName} look="title" />
      <ListBox width={720} pad={[20, 40]} gap={4}>
        <Step name="等级:" from={view.oldLevel} to={view.newLevel} />
        <FullList ref={view.attrs} cell={attrStepCell} flow="column" gap={4} />
      </ListBox>
    </Panel>
    <CloseHint />
  </Area>
))
