/*
 * Builds the dialog for rearranging teams: a column of team rows, each with its title, power, two
 * gear slots, a swap button and a list of hero slots. Three views nest here, since
 * PositionAjustView's list repeats team and the team's list repeats heroSlot. Cancel, confirm and
 * close are separate nodes, so the view can treat each differently.
 */
import { prefab } from '#engine'
import { PositionAjustCell, PositionAjustHeroCell } from '#game/play/position/overview/PositionAjustCell'
import { PositionAjustView } from '#game/play/position/overview/PositionAjustView'
import { Area, Button, Cell, Frame, FullList, ItemSpot, Popup, Row, skin, Text } from '#kit'
import { gearSlot } from '../../position/gear'

const heroSlot = prefab(PositionAjustHeroCell, view => (
  <Area width={124} height={124} add={[skin('slot')]}>
    <ItemSpot node={view.ctn} size={124} />
    <Frame node={view.lock} frame="lock" width={48} height={48} />
  </Area>
))

/**
 * The hero row is centred: six slots with five gaps take 6 × 124 + 5 × 9 = 789 of the 848 width,
 * while a seventh would need 922. Changing the slot size or the gap means checking this sum again.
 */
const team = prefab(PositionAjustCell, view => (
  <Area width={848} height={296} add={[skin('row')]}>
    <Row left={32} top={28} gap={24}>
      <Text ref={view.title} look="heading" />
      <Text ref={view.battleCp} look="note" />
    </Row>
    <Row right={28} top={14} gap={8}>
      <Cell of={gearSlot} ref={view.hallow} scale={0.8} />
      <Cell of={gearSlot} ref={view.halo} scale={0.8} />
      <Button node={view.btnChange} size="small">
        换到下队
      </Button>
    </Row>
    <FullList ref={view.heroes} cell={heroSlot} gap={9} bottom={28} centerX={0} />
  </Area>
))

export default prefab(PositionAjustView, view => (
  <Popup title="阵容调整" close={view.btnClose}>
    <FullList ref={view.list} cell={team} flow="column" gap={16} />
    <Row gap={32}>
      <Button node={view.btnCancel} kind="quiet">
        取消
      </Button>
      <Button node={view.btnConfirm}>确定</Button>
    </Row>
  </Popup>
))
