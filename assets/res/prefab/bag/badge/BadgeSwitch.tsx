/*
 * Lays out the popup for swapping a badge: a single-column list of candidates with a placeholder
 * for an empty list. A row gives the badge's name, score, attributes and skills, followed by an
 * equip or unequip button.
 */
import { prefab } from '#engine'
import { BadgeSwitchCell, BadgeSwitchView } from '#game/play/bag/badge/BadgeSwitchView'
import { Area, Button, Column, Empty, ItemSpot, List, ListBox, ListRow, Popup, Row, Text } from '#kit'

const WIDTH = 848
/**
 * The 16 is the list box padding, 8 on either side; the list and its area reuse this width.
 */
const CELL = { width: WIDTH - 16, height: 204 }

/**
 * The two buttons have the same width and no offsets inside one area, so they occupy the same spot
 * and the cell view must show one at a time. The skill row has its own handle, which lets its
 * caption disappear together with the skill names.
 */
const badge = prefab(BadgeSwitchCell, view => (
  <ListRow {...CELL} frame="row">
    <ItemSpot node={view.icon} left={20} centerY={2} />
    <Column left={184} centerY={4} gap={8} cross="start">
      <Row gap={20}>
        <Text ref={view.labName} look="heading" size={30} />
        <Text ref={view.score} look="note" />
      </Row>
      <Row gap={20}>
        {[0, 1].map(index => (
          <Text ref={view.attrs[index]} look="good" size={26} />
        ))}
      </Row>
      <Row node={view.skill} gap={8}>
        <Text look="note">技能</Text>
        {[0, 1].map(index => (
          <Text node={view.skills[index]} size={26} />
        ))}
      </Row>
    </Column>
    <Area right={20} centerY={2} width={160} height={84}>
      <Button node={view.btnOn} size="small" width={160}>
        装备
      </Button>
      <Button node={view.btnOff} kind="quiet" size="small" width={160}>
        卸下
      </Button>
    </Area>
  </ListRow>
))

export default prefab(BadgeSwitchView, view => (
  <Popup title="徽章更换" close={view.close} width={WIDTH + 112}>
    <ListBox pad={8}>
      <Area width={CELL.width} height={1200}>
        <List ref={view.list} cell={badge} width={CELL.width} height={1200} gap={8} />
        <Empty node={view.no}>什么都没有</Empty>
      </Area>
    </ListBox>
  </Popup>
))
