/*
 * Builds one storey of the house, which can be a roof, a yard or a furnished room. The three lie
 * on each other in the same box and none is hidden here, so `RoomCell` has to show the right one;
 * the floor's number stands outside them and goes with each. A room has a spot for its tenant on
 * the left and nine places for furniture.
 */
import { prefab, use } from '#engine'
import { HoldDownClick } from '#game/base/ui/comp/HoldDownClick'
import { FurnitureCell } from '#game/play/heroRoom/FurnitureCell'
import { RoomCell } from '#game/play/heroRoom/RoomCell'
import { Area, Button, Cell, Frame, Image, ItemSpot, press, Row, skin, Text } from '#kit'

/**
 * Pictures, room and the frame of a chosen room share this size and so stay aligned.
 */
export const ROOM = { width: 1048, height: 480 }
/**
 * Rows are closer than this, 138 and 126 apart, so places overlap a little.
 */
const PLACE = 148
/**
 * The storey and the places in it use the same hold time.
 */
const HOLD_MS = 1000

/** Large pieces along the wall, those of middle size before them, small ones on the shelf. */
const rows = [
  { y: -30, x: [-120, 120, 360] },
  { y: -156, x: [-180, 50, 290] },
  { y: 108, x: [-100, 130, 360] },
]
/**
 * Row by row, so the index is row times 3 plus column: index 4 is the middle piece at x 50, y
 * -156. `view.places` is filled in this order, so reordering the rows moves furniture.
 */
const places = rows.flatMap(({ y, x }) => x.map(x => ({ x, y })))

/**
 * The icon covers both outlines, and the level comes last to stay readable.
 */
const placeCell = prefab(FurnitureCell, view => (
  <Area width={PLACE} height={PLACE} add={[use(HoldDownClick, { time: HOLD_MS })]}>
    <Area node={view.dashed} width={PLACE} height={PLACE} add={[skin('img/heroRoom/atlas/place')]} />
    <Area node={view.selected} width={PLACE} height={PLACE} add={[skin('img/heroRoom/atlas/place_on')]} />
    <Image ref={view.icon} width={PLACE} height={PLACE} />
    <Text ref={view.labLevel} look="count" size={24} right={8} bottom={2} />
  </Area>
))

/** A storey: a room with its tenant, the roof, or the yard. */
export const roomCell = prefab(RoomCell, view => (
  <Area {...ROOM} add={[use(HoldDownClick, { time: HOLD_MS })]}>
    <Image node={view.roof} url="img/heroRoom/roof" {...ROOM}>
      <Button node={view.extensionBtn} icon="img/kit/atlas/plus" y={-60}>
        扩建
      </Button>
    </Image>
    <Image node={view.yard} url="img/heroRoom/yard" {...ROOM} />
    <Area node={view.room} {...ROOM}>
      <Image url="img/heroRoom/room" {...ROOM} />
      <Area node={view.heroPos} width={220} height={260} x={-374} y={-70} add={[press()]}>
        <ItemSpot node={view.hero} y={-10} />
        <Frame node={view.plus} frame="plus" width={92} height={96} y={-10} />
      </Area>
      {places.map((place, index) => (
        <Cell of={placeCell} ref={view.places[index]} {...place} />
      ))}
      <Text ref={view.labName} look="title" size={32} top={6} centerX={0} />
      <Text ref={view.labSatisfaction} look="count" top={10} right={44} />
      <Area node={view.chosen} width={ROOM.width} height={ROOM.height} add={[skin('img/heroRoom/atlas/chosen')]} />
    </Area>
    <Row top={4} left={20} pad={[4, 24, 8, 24]} add={[skin('currency')]}>
      <Text ref={view.labFloor} look="count" />
    </Row>
  </Area>
))
