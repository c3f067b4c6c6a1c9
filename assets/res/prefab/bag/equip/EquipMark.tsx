/*
 * Lays out the popup that prints a random camp mark on equipment: item, a reel of six camps,
 * explanation, cost and button.
 */
import { prefab } from '#engine'
import { EquipMarkView } from '#game/play/bag/equip/EquipMarkView'
import { Button, Column, costCell, FullList, ItemSpot, Popup, Rich, Text } from '#kit'
import { CampReel } from '../../../bag/reel'

/**
 * The explanation is one string with inline colour tags; its 25% is fixed text and won't follow a
 * change in the game data.
 */
export default prefab(EquipMarkView, view => (
  <Popup title="装备拓印" close={view.close} help={view.tip} width={880}>
    <Column gap={12}>
      <ItemSpot node={view.ctn} size={176} />
      <Text ref={view.labName} look="heading" />
    </Column>
    <CampReel view={view} count={6} />
    <Rich look="note" width={720} align="center">
      {'为装备添加随机<color=#A24F19>阵营印记</c>，可提升装备<color=#008074>25%</c>基础属性'}
    </Rich>
    <Column gap={12}>
      <FullList ref={view.cost} cell={costCell} />
      <Button ref={view.btnMark} size="large">
        拓印
      </Button>
    </Column>
  </Popup>
))
