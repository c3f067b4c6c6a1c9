/*
 * Builds the popup for raising a hero's grade, setting present values against the next ones. The
 * grades stand on either side of the hero; level cap, power and four attributes follow as steps.
 * Below them come the skill to be unlocked, the costs and the button.
 */
import { type Label, type LayoutNode, prefab, type Sink } from '#engine'
import { HeroUpGradeView } from '#game/play/hero/upGrade/HeroUpGradeView'
import {
  attrStepCell, Button, Cell, CloseHint, Column, costCell, FullList, ItemSpot, ListBox, Popup, Row, Text,
} from '#kit' // biome-ignore format: a list
import { Step } from '../../hero/grade'
import { skillCell } from '../../hero/skill'

/**
 * Takes the label as a sink, so one layout can fill both view.labCurGrade and view.labNextGrade.
 * The fixed width makes the two sides equal, whatever the length of the grades.
 */
const GradeOf = ({ name, label }: { name: string; label: Sink<Label> }): LayoutNode => (
  <Column width={180} gap={8}>
    <Text look="note">{name}</Text>
    <Text ref={label} look="heading" size={40} />
  </Column>
)

/**
 * The caption, cell and description of the skill share view.skillNode, so the row can be hidden as
 * a whole.
 */
export default prefab(HeroUpGradeView, view => (
  <Popup title="英雄进阶" width={840}>
    <Row gap={48}>
      <GradeOf name="当前阶数" label={view.labCurGrade} />
      <ItemSpot node={view.ctn} size={186} />
      <GradeOf name="下一阶数" label={view.labNextGrade} />
    </Row>
    <ListBox width={720} pad={[20, 40]} gap={4}>
      <Step name="等级上限:" from={view.labCurLevel} to={view.labNextLevel} />
      <Step name="战力:" from={view.labCurCP} to={view.labNextCP} />
      {[0, 1, 2, 3].map(index => (
        <Cell of={attrStepCell} ref={view.attrs[index]} />
      ))}
    </ListBox>
    <Row node={view.skillNode} gap={24}>
      <Text look="note">解锁技能：</Text>
      <Cell of={skillCell} ref={view.skillCell} />
      <Text ref={view.skillDesc} look="heading" />
    </Row>
    <Column gap={12}>
      <FullList ref={view.cost} cell={costCell} gap={48} />
      <Button node={view.btnUp} size="large">
        进阶
      </Button>
    </Column>
    <CloseHint />
  </Popup>
))
