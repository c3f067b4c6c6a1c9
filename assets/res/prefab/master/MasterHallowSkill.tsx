/*
 * Lays out the popup for one hallow skill: its head, description and buffs, the attributes it
 * gives the leader, and the cost and button for unlocking it.
 */
import { prefab } from '#engine'
import { MasterHallowSkillView } from '#game/play/master/hallow/MasterHallowSkillView'
import {
  attrDuoCell,
  Button,
  Cell,
  CloseHint,
  Column,
  costGridCell,
  FullList,
  Heading,
  ListBox,
  Popup,
  Rich,
} from '#kit'
import { SKILL_TEXT, SKILL_WIDTH, SkillBuffs, SkillHead } from '../../hero/skillInfo'

/**
 * SkillHead and SkillBuffs get the whole view and bind to it themselves, so the view must carry
 * the members they expect. The cost has its own wrapper, so it can be hidden apart from the
 * button.
 */
export default prefab(MasterHallowSkillView, view => (
  <Popup width={936}>
    <SkillHead view={view} />
    <ListBox width={SKILL_WIDTH} pad={[24, 28, 28, 28]} gap={20} cross="start">
      <Rich ref={view.labDesc} width={SKILL_TEXT} />
      <SkillBuffs view={view} />
    </ListBox>
    <Heading>主角属性加成</Heading>
    <FullList ref={view.attrs} cell={attrDuoCell} flow="column" />
    <Column node={view.costNode}>
      <Cell of={costGridCell} ref={view.cost} />
    </Column>
    <Button ref={view.btnDo}>解锁</Button>
    <CloseHint />
  </Popup>
))
