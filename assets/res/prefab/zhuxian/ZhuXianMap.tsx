/*
 * Builds the scrolling world map from picture tiles, continent names, clouded lands, chapter
 * titles and the player's head, drawn in that order so that later layers lie on top. All of these
 * are children of view.map, which the scroll view moves sideways inside a mask; the heading and
 * back button are outside it and stay put. Lands and titles share the index of areas, so the
 * view's arrays must keep that order.
 */
import { type LayoutNode, Mask, PolygonCollider, prefab, ScrollView, type Sink, use } from '#engine'
import { areas, MAP, outline, TILES } from '#game/base/rules/worldMap'
import { ZhuXianMapTitle } from '#game/play/zhuXian/map/ZhuXianMapTitle'
import { ZhuXianMapView } from '#game/play/zhuXian/map/ZhuXianMapView'
import { Area, Avatar, Cell, Frame, Image, press, RoundButton, Row, skin, Text, Title } from '#kit'

const { columns, rows, rim } = TILES
const tile = { width: MAP.width / columns, height: MAP.height / rows }

/**
 * Tiles run row by row from the top left, with x and y measured from the map's middle. With 4
 * columns, index 5 would be column 1 of row 1 and use picture world6. The rim is added on both
 * sides without moving the centre, so neighbours overlap by twice the rim.
 */
const Tile = ({ index }: { index: number }): LayoutNode => (
  <Image
    url={`img/zhuxian/map/world${index + 1}`}
    width={tile.width + 2 * rim}
    height={tile.height + 2 * rim}
    x={((index % columns) + 0.5) * tile.width - MAP.width / 2}
    y={MAP.height / 2 - (Math.floor(index / columns) + 0.5) * tile.height}
  />
)

/** Clouds reach over the coast. */
const CLOUD_RIM = 70

/** The land of a chapter, under clouds until somebody gets there. */
function Land({ index, collider }: { index: number; collider: Sink<PolygonCollider> }): LayoutNode {
  const { camp, chapter, title } = areas[index]!
  // The node stands at the title, so the outline is made relative to it: with the title at (100,
  // 50), the point (130, 20) becomes (30, -30).
  const points = outline(areas[index]!).map(({ x, y }) => ({ x: x - title.x, y: y - title.y }))
  const [xs, ys] = [points.map(({ x }) => x), points.map(({ y }) => y)]
  // The outline's bounding box; it needs at least one point, or the limits turn infinite.
  const [left, right, low, high] = [Math.min(...xs), Math.max(...xs), Math.min(...ys), Math.max(...ys)]
  // The cloud is centred on the box, not on the title. From -200 to 100 it is 300 + 70 = 370 wide
  // at x -50. Four pictures take turns.
  return (
    <Area name={`${camp}_${chapter}`} x={title.x} y={title.y} add={[use(PolygonCollider, { points }, collider)]}>
      <Image
        url={`img/zhuxian/map/cloud${(index % 4) + 1}`}
        width={right - left + CLOUD_RIM}
        height={high - low + CLOUD_RIM}
        x={(left + right) / 2}
        y={(low + high) / 2}
        opacity={212}
      />
    </Area>
  )
}

/**
 * Both signs cover the whole plate and come first, so they lie behind lock and name.
 */
const title = prefab(ZhuXianMapTitle, view => (
  <Row height={56} pad={[0, 24]} gap={6}>
    <Area node={view.sign} left={0} right={0} top={0} bottom={0} add={[skin('currency')]} />
    <Area node={view.lockedSign} left={0} right={0} top={0} bottom={0} add={[skin('input')]} />
    <Frame frame="lock" node={view.lock} width={38} height={38} />
    <Text ref={view.labName} size={27} />
  </Row>
))

/** Names of the continents stand in the sea. */
const names = [[-680, 1080], [1150, -660], [1290, 180], [-1310, 290], [1300, 590], [-350, -1200]] as const // biome-ignore format: one a continent

export default prefab(ZhuXianMapView, view => (
  <Area width={1080} height={1920} left={0} right={0} top={0} bottom={0}>
    <Area
      left={0}
      right={0}
      top={0}
      bottom={0}
      add={[use(Mask), use(ScrollView, { horizontal: true, elastic: false, content: view.map }, view.scroll)]}
    >
      <Area node={view.map} width={MAP.width} height={MAP.height}>
        {Array.from({ length: columns * rows }, (_, index) => (
          <Tile index={index} />
        ))}
        {names.map(([x, y], index) => (
          <Text ref={view.continents[index]} look="title" size={54} x={x} y={y} />
        ))}
        {areas.map((_, index) => (
          <Land index={index} collider={view.areas[index]!} />
        ))}
        {areas.map((area, index) => (
          <Cell of={title} ref={view.titles[index]} x={area.title.x} y={area.title.y} />
        ))}
        <Area node={view.btnHead} width={132} height={160} anchorY={0} add={[press()]}>
          <Frame frame="bubbleTip" width={52} height={36} bottom={4} centerX={0} />
          <Avatar ref={view.head} width={132} top={0} centerX={0} />
        </Area>
      </Area>
    </Area>
    <Title title="世界" width={420} top={40} centerX={0} />
    <RoundButton face="back" node={view.btnClose} left={24} top={40} />
  </Area>
))
