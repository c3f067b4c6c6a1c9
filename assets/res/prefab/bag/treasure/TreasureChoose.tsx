/*
 * Lays out a list of heroes with their power, each row carrying its own replace button, so no
 * separate confirmation stands below the list.
 */
import { prefab } from '#engine'
import { TreasureChooseCell, TreasureChooseView } from '#game/play/bag/treasure/TreasureChooseView'
import { Button, CloseHint, Column, ItemSpot, List, ListBox, ListRow, Popup, Row, Text } from '#kit'

const WIDTH = 800
/**
 * With the gap of 8 a row takes 192, and the list shows four: 4 × 192 = 768. A new gap must be
 * changed in the height too.
 */
const HEIGHT = 184

const cell = prefab(TreasureChooseCell, view => (
  <ListRow width={WIDTH} height={HEIGHT} frame="row">
    <ItemSpot node={view.ctn} left={24} centerY={2} />
    <Column left={192} centerY={2} gap={12} cross="start">
      <Text ref={view.labName} look="heading" size={30} />
      <Row gap={4}>
        <Text look="note">战力：</Text>
        <Text ref={view.power} look="number" size={30} />
      </Row>
    </Column>
    <Button ref={view.ment} size="small" width={160} right={20} centerY={2}>
      替换
    </Button>
  </ListRow>
))

export default prefab(TreasureChooseView, view => (
  <Popup title="选择英雄" width={WIDTH + 112}>
    <ListBox>
      <List ref={view.list} cell={cell} width={WIDTH} height={4 * (HEIGHT + 8)} gap={8} />
    </ListBox>
    <CloseHint />
  </Popup>
))
