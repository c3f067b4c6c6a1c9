/*
 * Lays out the formation board: ten ground cells and a figure for each, placed from one table of
 * positions. The index ties everything together, so entry 3 at (0, 240) places both
 * positionCircles[3] and models[3], which is cell 4. The grounds are made in a pass of their own
 * before the figures; in a single pass a later ground would be drawn over an earlier figure.
 */
import { prefab } from '#engine'
import { PositionSetCircle } from '#game/play/position/board/PositionSetCircle'
import { PositionSetGroup } from '#game/play/position/board/PositionSetGroup'
import { PositionSetRole } from '#game/play/position/board/PositionSetRole'
import { PositionSetRoleLevelCell } from '#game/play/position/board/PositionSetRoleLevelCell'
import { Area, Cell, Effect, Frame, Image, Text } from '#kit'

/** Where the cells 1 to 10 stand: three in front, four behind them, three at the back. */
const places = [
  [150, 160],
  [150, 0],
  [150, -160],
  [0, 240],
  [0, 80],
  [0, -80],
  [0, -240],
  [-150, 160],
  [-150, 0],
  [-150, -160],
] as const

/**
 * Offsets of 10 up and 14 down put the camp above the level.
 */
const levelCell = prefab(PositionSetRoleLevelCell, view => (
  <Area width={40} height={56}>
    <Image ref={view.imgCamp} width={36} height={36} y={10} />
    <Text ref={view.labLevel} look="count" size={24} y={-14} />
  </Area>
))

/**
 * Number and lock share the same spot, with the lock on top.
 */
const ground = prefab(PositionSetCircle, view => (
  <Area width={162} height={120}>
    <Image ref={view.img} width={144} height={93} />
    <Text ref={view.posNum} look="count" size={34} y={4} opacity={170} />
    <Frame node={view.lock} frame="lock" width={44} height={44} y={4} opacity={200} />
  </Area>
))

/**
 * The anchor at the bottom makes the figure rise from the middle of its cell. The body wraps the
 * effect, so it can be moved without the shadow or the level.
 */
const figure = prefab(PositionSetRole, view => (
  <Area width={132} height={210} anchorY={0}>
    <Image node={view.shadow} url="img/battle/atlas/yingzi" width={120} height={40} />
    <Frame node={view.circle} frame="glow" width={190} height={120} active={false} />
    <Area node={view.body}>
      <Effect ref={view.role} />
    </Area>
    <Cell of={levelCell} ref={view.level} />
  </Area>
))

/** Ten cells, and whoever stands on them. */
export const board = prefab(PositionSetGroup, view => (
  <Area width={470} height={560}>
    {places.map(([x, y], index) => (
      <Cell of={ground} ref={view.positionCircles[index]} x={x} y={y} />
    ))}
    {places.map(([x, y], index) => (
      <Cell of={figure} ref={view.models[index]} x={x} y={y} />
    ))}
  </Area>
))
