/*
 * Lays out the leader's attribute page: title and combat power at the top left, side buttons at
 * the top right, and a foot panel with the level, the attributes and the upgrade controls. Each
 * ref or node hands an element to a field of MasterAttrView, so the view writes the changing texts
 * while the layout holds only fixed captions. The attribute cells are bound by index to
 * view.attrs. The wheel and the column with cost and button are both centred in the same 984 by
 * 168 area, and the later one lies on top.
 */
import { prefab } from '#engine'
import { AttrCell } from '#game/base/util/cell/AttrCell'
import { DotType } from '#game/base/util/def/DotType'
import { MasterAttrView } from '#game/play/master/attr/MasterAttrView'
import { Area, Button, Cell, Column, costCell, Frame, Image, ListBox, RoundButton, Row, skin, Text } from '#kit'
import { Foot, Way } from './parts'

/**
 * The label starts at 68, which leaves 8 after the icon (16 + 44 = 60). The value hangs on the
 * right edge, so longer numbers grow leftwards towards the label, and nothing here shrinks them.
 * Mind the list when changing the width: three cells, two gaps of 16 and 24 of padding on both
 * sides come to 980 of its 984.
 */
const leaderAttr = prefab(AttrCell, view => (
  <Area width={300} height={64} add={[skin('row')]}>
    <Image ref={view.imgType} width={44} height={44} left={16} centerY={2} />
    <Text ref={view.labType} look="note" left={68} centerY={2} />
    <Text ref={view.labValue} look="number" size={32} right={20} centerY={2} />
  </Area>
))

/** The leader's grade, level and attributes. */
export default prefab(MasterAttrView, view => (
  <Area left={0} right={0} top={0} bottom={0}>
    <Column left={48} top={16} gap={8} cross="start">
      <Text ref={view.labTitle} look="title" size={56} />
      <Row pad={[2, 28, 6, 28]} gap={12} add={[skin('currency')]}>
        <Text look="onDark">战力</Text>
        <Text ref={view.labCP} look="count" size={34} />
      </Row>
    </Column>
    <Column right={36} top={16} gap={16}>
      <RoundButton face="help" node={view.tipBtn} />
      <Way node={view.roleBtn} icon="img/icon/itemclothes_orange">
        形象
      </Way>
      <Way
        node={view.btnMasterLu}
        icon="img/icon/itempath-distance_gold"
        dotTypes={[DotType.MasterLuEnter]}
        guide="zj_shishenzhilu"
      >
        食神之路
      </Way>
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
      <ListBox width={984} flow="row" pad={[24, 24]} gap={16} align="center">
        {[0, 1, 2, 3].map(index => (
          <Cell of={leaderAttr} ref={view.attrs[index]} />
        ))}
      </ListBox>
      <Area width={984} height={168}>
        <Frame node={view.wheel} frame="glow" width={300} height={300} centerX={0} centerY={0} opacity={120} />
        <Text ref={view.labWait} look="note" size={30} />
        <Column centerX={0} centerY={0} gap={8}>
          <Cell of={costCell} ref={view.cost} />
          <Button node={view.upgradeBtn}>进阶</Button>
        </Column>
      </Area>
    </Foot>
  </Area>
))
