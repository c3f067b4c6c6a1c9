/*
 * Lays out the popup for raising a halo's level: the step from this level to the next, the
 * attribute changes, the skill, and the costs above the upgrade button.
 */
import { prefab } from '#engine'
import { MasterHaloUpgradeView } from '#game/play/master/halo/MasterHaloUpgradeView'
import { attrStepCell, Button, Cell, Column, costCell, FullList, ListBox, Popup, Rich, Row, Text } from '#kit'
import { skillCell } from '../../hero/skill'
import { Rise } from '../../master/parts'

/**
 * The skill's heading, icon and text share skillNode, so they vanish together. In the row of 736
 * the text takes 580 and the gap 24, which leaves 132 for the icon.
 */
export default prefab(MasterHaloUpgradeView, view => (
  <Popup title="光环升级" close={view.btnClose} width={848}>
    <Rise from={view.labLevel} to={view.labNextLevel} />
    <Text look="note">全体食灵属性加成</Text>
    <ListBox width={736} pad={[20, 40]}>
      <FullList ref={view.attrs} cell={attrStepCell} flow="column" gap={4} />
    </ListBox>
    <Column node={view.skillNode} gap={12}>
      <Text ref={view.labSkill} look="heading" size={30} />
      <Row width={736} gap={24}>
        <Cell of={skillCell} ref={view.skillCell} />
        <Rich ref={view.labSkillDesc} look="note" width={580} />
      </Row>
    </Column>
    <FullList ref={view.costs} cell={costCell} gap={24} />
    <Button node={view.btnUpgrade}>升级</Button>
  </Popup>
))
