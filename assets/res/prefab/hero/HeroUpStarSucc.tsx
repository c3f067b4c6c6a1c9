/*
 * Builds the screen for a successful star rise: the hero before and after with an arrow between,
 * above a panel of old and new values. Like a plain stage, it has no Popup around it, and its
 * parts are placed by hand.
 */
import { prefab } from '#engine'
import { HeroUpStarSuccView } from '#game/play/hero/upStar/HeroUpStarSuccView'
import {
  Area, attrStepCell, Cell, CloseHint, Effect, Frame, ItemSpot, ListBox, Panel, Row, SuccessTitle, Text,
} from '#kit' // biome-ignore format: a list
import { Step } from '../../hero/grade'

/**
 * The skill row has its own node and can be hidden without the others; its caption comes from
 * view.skillIndex. The title stands 80 above the area's upper edge.
 */
export default prefab(HeroUpStarSuccView, view => (
  <Area width={1080} height={1020}>
    <Effect url="ui/common/rays" top={60} centerX={0} />
    <SuccessTitle title="升星成功" top={-80} centerX={0} />
    <Row top={92} centerX={0} gap={40}>
      <ItemSpot node={view.oldCtn} size={186} />
      <Frame frame="arrow" />
      <ItemSpot node={view.newCtn} size={186} />
    </Row>
    <Panel width={800} bottom={0} centerX={0} cross="center">
      <Text look="heading" size={40}>
        星级
      </Text>
      <ListBox width={720} pad={[20, 40]} gap={4}>
        <Step name="战力:" from={view.labOldCP} to={view.labNewCP} />
        <Step node={view.skillNode} label={view.skillIndex} from={view.oldSkillLevel} to={view.newSkillLevel} />
        <Text look="note" width={528}>
          属性：
        </Text>
        {[0, 1, 2, 3].map(index => (
          <Cell of={attrStepCell} ref={view.attrs[index]} />
        ))}
      </ListBox>
    </Panel>
    <CloseHint />
  </Area>
))
