/*
 * Builds the screen for a successful grade rise, with the hero above a panel of old and new
 * values. It uses a plain area instead of a Popup, so the title, rays and hero are each placed by
 * hand.
 */
import { prefab } from '#engine'
import { HeroUpGradeSuccView } from '#game/play/hero/upGrade/HeroUpGradeSuccView'
import { Area, attrStepCell, Cell, CloseHint, Effect, ItemSpot, ListBox, Panel, SuccessTitle, Text } from '#kit'
import { Step } from '../../hero/grade'

/**
 * The rays come first to lie behind the rest. The title's top of -80 lifts it above the area's
 * upper edge.
 */
export default prefab(HeroUpGradeSuccView, view => (
  <Area width={1080} height={1020}>
    <Effect url="ui/common/rays" top={60} centerX={0} />
    <SuccessTitle title="进阶成功" top={-80} centerX={0} />
    <ItemSpot node={view.ctn} size={186} top={72} centerX={0} />
    <Panel width={800} bottom={0} centerX={0} cross="center">
      <Text ref={view.labGrade} look="heading" size={40} />
      <ListBox width={720} pad={[20, 40]} gap={4}>
        <Step name="等级上限:" from={view.labOldLevel} to={view.labNewLevel} />
        <Step name="战力:" from={view.labOldCP} to={view.labNewCP} />
        <Text look="note" width={528}>
          属性:
        </Text>
        {[0, 1, 2, 3].map(index => (
          <Cell of={attrStepCell} ref={view.attrs[index]} />
        ))}
      </ListBox>
    </Panel>
    <CloseHint />
  </Area>
))
