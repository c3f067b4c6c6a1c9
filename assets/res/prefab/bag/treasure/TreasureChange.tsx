/*
 * Lays out the choice of a hero for a treasure: a grid of heroes, a message for an empty one, and
 * buttons to cancel or confirm.
 */
import { prefab } from '#engine'
import { TreasureChangeCell, TreasureChangeView } from '#game/play/bag/treasure/TreasureChangeView'
import { Area, Button, Empty, Frame, Image, ItemSpot, List, ListBox, Popup, Row } from '#kit'

/**
 * Five cells across and five down fill the list, 880 × 880; renderMax of 10 equals two rows.
 */
const CELL = 176

/**
 * The treasure's icon comes after the first veil, so it stays bright on a dimmed hero; the second
 * veil and its tick cover both.
 */
const cell = prefab(TreasureChangeCell, view => (
  <Area width={CELL} height={CELL}>
    <ItemSpot node={view.bornPos} size={152} />
    <Frame node={view.mask} frame="veil" width={146} height={146} opacity={130} />
    <Image ref={view.treasureIcon} width={84} height={84} right={8} bottom={8} />
    <Area node={view.yesmask}>
      <Frame frame="veil" width={146} height={146} opacity={130} />
      <Frame frame="tick" scale={1.4} />
    </Area>
  </Area>
))

export default prefab(TreasureChangeView, view => (
  <Popup title="选择英雄" width={5 * CELL + 128}>
    <ListBox>
      <List ref={view.list} cell={cell} width={5 * CELL} height={5 * CELL} renderMax={10} />
      <Empty node={view.none} centerX={0} centerY={0}>
        还没有食灵拿得动它
      </Empty>
    </ListBox>
    <Row gap={40}>
      <Button node={view.cancel} kind="quiet">
        取消
      </Button>
      <Button node={view.determine}>确定</Button>
    </Row>
  </Popup>
))
