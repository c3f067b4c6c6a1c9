/*
 * Lays out the panel shown after a hallow advances, with its old and new grade and the attribute
 * changes.
 */
import { prefab } from '#engine'
import { MasterHallowUpgradeView } from '#game/play/master/hallow/MasterHallowUpgradeView'
import { attrStepCell, CloseHint, Effect, FullList, ListBox, Panel, SuccessTitle } from '#kit'
import { Rise } from '../../master/parts'

/**
 * The title's top of -60 lifts it over the panel's edge, and the top pad of 96 keeps the grades
 * clear of it.
 */
export default prefab(MasterHallowUpgradeView, view => (
  <Panel width={760} pad={[96, 40, 48, 40]} gap={24}>
    <Effect url="ui/common/rays" top={-40} centerX={0} />
    <SuccessTitle title="进阶成功" top={-60} centerX={0} />
    <Rise from={view.labOldGrade} to={view.labNewGrade} />
    <ListBox width={640} pad={[20, 40]}>
      <FullList ref={view.attrs} cell={attrStepCell} flow="column" gap={4} />
    </ListBox>
    <CloseHint />
  </Panel>
))
