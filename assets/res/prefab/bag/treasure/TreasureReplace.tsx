/*
 * Asks for confirmation before the treasure a hero wears is replaced. It shows the hero, then two
 * treasures with an arrow from left to right, and hands the cancel and confirm buttons to the view
 * as nodes.
 */
import { prefab } from '#engine'
import { TreasureReplaceView } from '#game/play/bag/treasure/TreasureReplaceView'
import { Button, Column, Frame, ItemSpot, ListBox, Popup, Row, Text } from '#kit'

export default prefab(TreasureReplaceView, view => (
  <Popup title="替换宝物" width={808}>
    <Column gap={20}>
      <ItemSpot node={view.hero} size={152} />
      <Text>将替换该英雄装备的宝物</Text>
      <ListBox width={680} flow="row" align="center" gap={48} pad={24}>
        <ItemSpot node={view.treaLeft} />
        <Frame frame="arrow" width={56} height={58} />
        <ItemSpot node={view.treaRight} />
      </ListBox>
    </Column>
    <Row gap={40}>
      <Button node={view.cancel} kind="quiet">
        取消
      </Button>
      <Button node={view.determine}>确定</Button>
    </Row>
  </Popup>
))
