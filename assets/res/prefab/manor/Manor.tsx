/*
 * Lays out the manor map with its buildings, walkers and name plates, and a fixed overlay with the
 * name, level and rewards. Each building is drawn in two passes, first the picture and later the
 * plate, and both passes bind the same set of refs so that one ManorBuilding controls them. The
 * order of siblings decides what covers what: buildings, then walkers, then plates. The overlay
 * lies outside the map area.
 */
import { type LayoutNode, local, prefab, type Sink, Skeleton, use } from '#engine'
import { ManorBuildingId as Id } from '#game/base/data/manor/ManorEnum'
import { CoverScreen } from '#game/base/ui/comp/CoverScreen'
import { DotType } from '#game/base/util/def/DotType'
import { ManorView } from '#game/play/manor/ManorView'
import { ManorBuilding } from '#game/play/manor/map/ManorBuilding'
import { ManorWalker } from '#game/play/manor/map/ManorWalker'
import { WarehouseClock } from '#game/play/manor/map/WarehouseClock'
import { Area, Cell, type Children, Column, Dot, Frame, Image, Progress, press, Row, skin, Tag, Text } from '#kit'
import { rewardLine } from '../../manor/building'

/**
 * Used for the building's touch area and its picture alike, whatever the picture shows.
 */
const SIZE = { width: 372, height: 384 }

/** Where the buildings' feet are, in the order of their ids. */
const sites: Readonly<Record<number, readonly [x: number, y: number]>> = {
  [Id.Lounge]: [0, 70],
  [Id.Tower]: [-350, 400],
  [Id.Restaurant]: [-360, 50],
  [Id.Teahouse]: [360, 50],
  [Id.Farm]: [-360, -300],
  [Id.Ranch]: [360, -300],
  [Id.Institute]: [0, -280],
  [Id.BakingHouse]: [-180, 560],
  [Id.Caravan]: [-60, -640],
  [Id.Hall]: [0, 420],
  [Id.Ranking]: [350, 400],
  [Id.Apartment]: [190, 560],
  [Id.WareHouse]: [270, -660],
}
/**
 * Every value needs an entry in sites, because the lookups below assert that it exists and would
 * throw on a missing one. Id must yield plain ids here: a numeric TypeScript enum would add its
 * member names to Object.values.
 */
const ids = Object.values(Id)

/**
 * Only buildings listed here get a red dot on their plate; for the others, such as the Farm, the
 * lookup is undefined and nothing is drawn.
 */
const dots: Readonly<Record<number, readonly number[]>> = {
  [Id.Lounge]: [DotType.ManorLoungeEnter],
  [Id.Teahouse]: [DotType.ManorTeahouseEnter],
  [Id.Institute]: [DotType.ManorInstituteEnter],
  [Id.Hall]: [DotType.ManorHallEnter],
  [Id.WareHouse]: [DotType.ManorWarehouseEnter],
}

/** The parts of a building; its name hangs before whoever walks past. */
const partsOf = () => ({
  picture: local<ManorBuilding['picture']>(),
  label: local<ManorBuilding['label']>(),
  plate: local<ManorBuilding['plate']>(),
  up: local<ManorBuilding['up']>(),
  canLock: local<ManorBuilding['canLock']>(),
  lab: local<ManorBuilding['lab']>(),
})
type Parts = ReturnType<typeof partsOf>

/**
 * The caller makes the parts, not the building, because the plate is a separate element that needs
 * the same refs.
 */
interface BuildingProps {
  id: number
  parts: Parts
  building: Sink<ManorBuilding>
  children: Children
}

/**
 * The children come after the picture and so lie over it. The plate is no child, so it has to
 * reach ManorBuilding through parts.
 */
function Building({ id, parts, building, children }: BuildingProps): LayoutNode {
  const [x, y] = sites[id]!
  // The box is placed 384 / 2 - 40 = 152 above the site: the Lounge, with its feet at 70, gets y =
  // 222.
  return (
    <Area
      {...SIZE}
      x={x}
      y={y + SIZE.height / 2 - 40}
      add={[use(ManorBuilding, parts, building), press(undefined, 1.04)]}
    >
      <Image ref={parts.picture} {...SIZE} />
      {children}
    </Area>
  )
}

/**
 * Anchored at its lower edge 56 below the site, so it grows upwards when the tag or the lock row
 * is shown: for the Lounge that edge is at 70 - 56 = 14. It has its own press effect because it is
 * not inside the building's node.
 */
const Plate = ({ id, parts }: Omit<BuildingProps, 'building' | 'children'>): LayoutNode => (
  <Column
    node={parts.plate}
    anchorY={0}
    x={sites[id]![0]}
    y={sites[id]![1] - 56}
    gap={4}
    add={[press(undefined, 1.04)]}
  >
    <Tag node={parts.up} color="#4ea72e">
      可开放
    </Tag>
    <Row node={parts.canLock} pad={[4, 18, 6, 10]} gap={4} add={[skin('veil')]}>
      <Frame frame="lock" width={36} height={36} />
      <Text ref={parts.lab} look="onDark" size={24} />
    </Row>
    <Row pad={[2, 24, 6, 24]} add={[skin('currency')]}>
      <Text ref={parts.label} look="count" size={28} />
      {dots[id] && <Dot dots={dots[id]} right={-14} top={-16} />}
    </Row>
  </Column>
)

/** Heights of the ways between the buildings; whoever walks further down is nearer. */
const lanes = [318, 300, -40, -56, -384, -400, -560, -730]

/**
 * Walkers start inactive. The starting x is spread out by a remainder that keeps the sign of y:
 * lane 318 gives 2226 % 400 = 226, and lane -40 gives -280. The figure sits in an inner area, so
 * its scale of 0.62 leaves the node that carries ManorWalker unscaled.
 */
function Walker({ walker, y }: { walker: Sink<ManorWalker>; y: number }): LayoutNode {
  const icon = local<Skeleton>()
  return (
    <Area x={(y * 7) % 400} y={y} active={false} add={[use(ManorWalker, { icon }, walker)]}>
      <Area scale={0.62} add={[use(Skeleton, {}, icon)]} />
    </Area>
  )
}

export default prefab(ManorView, view => {
  // These refs tie the WarehouseClock component to the box, bar and time laid out inside the
  // warehouse below.
  const [box, pro, time] = [
    local<WarehouseClock['box']>(),
    local<WarehouseClock['pro']>(),
    local<WarehouseClock['time']>(),
  ]
  // Extra content for two buildings. Any other id finds undefined here, and its building shows the
  // picture alone.
  const inside: Readonly<Record<number, LayoutNode>> = {
    [Id.Teahouse]: (
      <Area centerX={0} top={100}>
        <Tag node={view.receive}>领取</Tag>
        <Column node={view.smelting} gap={0}>
          <Text ref={view.smeltingNum} look="count" size={22} />
          <Progress ref={view.jdt} width={200} height={24} />
        </Column>
      </Area>
    ),
    [Id.WareHouse]: (
      <Area width={220} height={150} centerX={0} top={0} add={[use(WarehouseClock, { box, pro, time }, view.clock)]}>
        <Area node={box} anchorY={0} y={-20}>
          <Frame frame="chestReady" />
        </Area>
        <Progress ref={pro} width={200} height={26} bottom={0} centerX={0} />
        <Text ref={time} look="count" size={24} bottom={-2} centerX={0} />
      </Area>
    ),
  }
  // One set per id, made before the layout so that the building pass and the plate pass find the
  // same refs. Object.fromEntries turns the ids into string keys, but looking them up by number
  // still works.
  const parts: Readonly<Record<number, Parts>> = Object.fromEntries(ids.map(id => [id, partsOf()]))
  // Buildings are drawn from the highest y to the lowest, so that nearer ones cover those behind:
  // those at 560 come first and the warehouse at -660 last. toSorted copies, leaving ids in order
  // for the plates. The index into view.buildings is id - Id.Lounge, which puts the Lounge at 0
  // and follows the id rather than the drawing order. Walkers are matched to view.walkers by their
  // place in lanes, so reordering lanes changes both the pairing and the overlap.
  return (
    <Area width={1080} height={1920} left={0} right={0} top={0} bottom={0}>
      <Area width={1080} height={2400} add={[use(CoverScreen)]}>
        <Image url="img/manor/map" width={1080} height={2400} />
        {ids
          .toSorted((a, b) => sites[b]![1] - sites[a]![1])
          .map(id => (
            <Building id={id} parts={parts[id]!} building={view.buildings[id - Id.Lounge]!}>
              {inside[id]}
            </Building>
          ))}
        {lanes.map((y, index) => (
          <Walker walker={view.walkers[index]!} y={y} />
        ))}
        {ids.map(id => (
          <Plate id={id} parts={parts[id]!} />
        ))}
      </Area>
      <Row top={148} centerX={0} gap={16} pad={[10, 48, 16, 48]} add={[skin('ribbon')]}>
        <Text ref={view.name} look="title" />
        <Text ref={view.lv} look="count" size={32} />
      </Row>
      <Column left={20} bottom={244} gap={6} cross="start">
        {[0, 1, 2].map(index => (
          <Cell of={rewardLine} ref={view.rewardList[index]} />
        ))}
      </Column>
    </Area>
  )
})
