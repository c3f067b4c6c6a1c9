/*
 * Lays out the popup that replaces the camp mark of equipment at random. Its reel has five camps
 * with images bound by the view, and a list names the heroes who need the mark.
 */
import { prefab } from '#engine'
import { EquipRemarkView } from '#game/play/bag/equip/EquipRemarkView'
import { Area, Button, Column, costCell, Empty, FullList, ItemSpot, itemCell, List, ListBox, Popup, Text } from '#kit'
import { CampReel } from '../../../bag/reel'

/**
 * Five columns of 152; with the list's gap of 8 and padding of 4, cells of 144 fill it: 720 + 32 +
 * 8 = 760.
 */
const WIDTH = 5 * 152

/**
 * List and empty text share an area of fixed height, so the popup keeps its size with or without
 * heroes.
 */
export default prefab(EquipRemarkView, view => (
  <Popup title="装备重铸" close={view.close} help={view.tip} width={880}>
    <Column gap={12}>
      <ItemSpot node={view.ctn} size={176} />
      <Text ref={view.labName} look="heading" />
    </Column>
    <Text look="note">加成阵营将被随机替换为以下阵营之一</Text>
    <CampReel view={view} count={5} images={view.images} />
    <Text look="note">以下英雄正需要这件阵营印记的装备</Text>
    <ListBox pad={8}>
      <Area width={WIDTH} height={320}>
        <List ref={view.list} cell={itemCell} width={WIDTH} height={320} gap={8} pad={4} />
        <Empty node={view.none}>什么都没有</Empty>
      </Area>
    </ListBox>
    <Column gap={12}>
      <FullList ref={view.cost} cell={costCell} />
      <Button ref={view.btnMark} size="large">
        重铸
      </Button>
    </Column>
  </Popup>
))
