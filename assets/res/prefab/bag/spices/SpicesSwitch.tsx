/*
 * Lists the spices that can be put on, each with its item, name, basic and random attributes and a
 * button to wear it or take it off.
 */
import { prefab } from '#engine'
import { SpicesSwitchCell, SpicesSwitchView } from '#game/play/bag/spices/SpicesSwitchView'
import { Area, Button, Column, Empty, ItemSpot, List, ListBox, ListRow, Popup, Row, Text } from '#kit'

const WIDTH = 848
const HEIGHT = 208

/**
 * Both buttons fill the same area at the right, so the view should show only one per row. The
 * caption of the random column is a node and can be hidden when a spice has no random attributes.
 * Each column has two lines, bound to indexes 0 and 1.
 */
const choice = prefab(SpicesSwitchCell, view => (
  <ListRow width={WIDTH} height={HEIGHT} frame="row">
    <ItemSpot node={view.ctn} left={24} centerY={2} />
    <Column left={192} top={24} gap={8} cross="start">
      <Text ref={view.labName} look="heading" size={30} />
      <Row gap={24} cross="start">
        <Column gap={2} cross="start" width={210}>
          <Text look="note">[基础]</Text>
          <Text ref={view.attr[0]} size={26} />
          <Text ref={view.attr[1]} size={26} />
        </Column>
        <Column gap={2} cross="start">
          <Text node={view.random} look="note">
            [随机]
          </Text>
          <Text ref={view.skill[0]} look="good" size={26} />
          <Text ref={view.skill[1]} look="good" size={26} />
        </Column>
      </Row>
    </Column>
    <Area width={160} height={84} right={20} centerY={2}>
      <Button ref={view.btnOn} size="small" width={160}>
        装备
      </Button>
      <Button ref={view.btnOff} kind="quiet" size="small" width={160}>
        卸下
      </Button>
    </Area>
  </ListRow>
))

/**
 * Five rows of 208 with a gap of 8 each give a height of 1080. The empty text is centred over the
 * list.
 */
export default prefab(SpicesSwitchView, view => (
  <Popup title="香料穿戴" close={view.close} width={WIDTH + 112}>
    <ListBox>
      <List ref={view.list} cell={choice} width={WIDTH} height={5 * (HEIGHT + 8)} gap={8} />
      <Empty node={view.no} centerX={0} centerY={0}>
        什么都没有
      </Empty>
    </ListBox>
  </Popup>
))
