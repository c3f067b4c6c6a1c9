/*
 * Lays out the choice of another spirit: a list of rows with item, name, score, attributes and an
 * equip button, and a message for an empty list.
 */
import { prefab } from '#engine'
import { SpiritSwitchCell, SpiritSwitchView } from '#game/play/bag/spirit/SpiritSwitchView'
import { Button, CloseHint, Column, Empty, Grid, ItemSpot, List, ListBox, ListRow, Popup, Row, Text } from '#kit'

const WIDTH = 848
/**
 * The list adds the gap of 8 to each row: 5 × 208 = 1040, room for five rows.
 */
const HEIGHT = 200

/**
 * Two attributes fit in a line of the grid, 212 + 6 + 212 = 430 of 440, so the four make two
 * lines. Longer texts are fitted into their 212.
 */
const choice = prefab(SpiritSwitchCell, view => (
  <ListRow width={WIDTH} height={HEIGHT} frame="row">
    <ItemSpot node={view.ctn} left={24} centerY={2} />
    <Column left={192} centerY={2} gap={8} cross="start">
      <Row gap={20}>
        <Text ref={view.labName} look="heading" size={30} />
        <Text ref={view.labScore} look="note" />
      </Row>
      <Grid width={440} gap={6}>
        {[0, 1, 2, 3].map(index => (
          <Text ref={view.attrs[index]} look="good" size={26} width={212} fit />
        ))}
      </Grid>
    </Column>
    <Button ref={view.btnOn} size="small" width={160} right={20} centerY={2}>
      装备
    </Button>
  </ListRow>
))

export default prefab(SpiritSwitchView, view => (
  <Popup title="灵器更换" width={WIDTH + 112}>
    <ListBox>
      <List ref={view.list} cell={choice} width={WIDTH} height={5 * (HEIGHT + 8)} gap={8} />
      <Empty node={view.none} centerX={0} centerY={0}>
        它的宝贝还没找到，去藏宝阁碰碰运气
      </Empty>
    </ListBox>
    <CloseHint />
  </Popup>
))
