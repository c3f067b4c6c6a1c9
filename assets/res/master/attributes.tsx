import { prefab } from '#engine'
import { DotType } from '#game/play/dot/DotType'
import { MasterAttrView } from '#game/play/master/attr/MasterAttrView'
import { Area, attrCell, Button, Cell, Column, costCell, Dot, Frame, ListBox, RoundButton, Row, skin, Text } from '#kit'
import { Foot, Way } from './parts'

/** The leader's grade, level and attributes. */
export default prefab(MasterAttrView, view => (
  <Area left={0} right={0} top={0} bottom={0}>
    <Column left={28} top={16} gap={8} cross="start">
      <Text ref={view.labTitle} look="title" size={56} />
      <Row pad={[2, 28, 6, 28]} gap={12} add={[skin('currency')]}>
        <Text look="onDark">战力</Text>
        <Text ref={view.labCP} look="count" size={34} />
      </Row>
    </Column>
    <Column right={20} top={16} gap={16}>
      <RoundButton face="help" node={view.tipBtn} />
      <Way node={view.roleBtn} icon="img/icon/itemclothes_orange">
        形象
      </Way>
      <Area width={128} height={136}>
        <Way node={view.btnMasterLu} icon="img/icon/itempath-distance_gold">
          食神之路
        </Way>
        <Dot dots={[DotType.MasterLuEnter]} right={10} top={-4} />
      </Area>
    </Column>
    <Foot>
      <Row width={984} align="between">
        <Row gap={8}>
          <Text look="heading">等级</Text>
          <Text ref={view.labLevel} look="number" size={44} />
          <Text ref={view.labCap} look="note" />
        </Row>
        <Button node={view.showAttrBtn} kind="quiet" size="small">
          属性详情
        </Button>
      </Row>
      <ListBox width={984} flow="grid" pad={[16, 32]} gap={20}>
        {[0, 1, 2, 3].map(index => (
          <Cell of={attrCell} ref={view.attrs[index]} />
        ))}
      </ListBox>
      <Area width={984} height={168}>
        <Frame node={view.wheel} frame="glow" width={300} height={300} centerX={0} centerY={0} opacity={120} />
        <Column centerX={0} centerY={0} gap={8}>
          <Cell of={costCell} ref={view.cost} />
          <Button node={view.upgradeBtn}>进阶</Button>
        </Column>
      </Area>
    </Foot>
  </Area>
))
