import { Component, type Point, screen, type TouchEvent, TouchType } from '#engine'
import type { Team } from '#game/base/data/position/PositionData'
import { MsgCliPosition } from '#game/base/msg/MsgDef'
import { UILayer } from '#game/base/ui/UILayer'
import type { LineUp } from '#game/base/util/tool/hero/lineups'
import { Game } from '#game/Game'
import { drawOrder } from '../../battle/field/grid'
import type { PositionHeroEntry } from '../oneKey'
import { PositionTool } from '../PositionTool'
import { cellsOf } from '../teams'
import type { PositionSetCircle } from './PositionSetCircle'
import type { PositionSetRole } from './PositionSetRole'

const [OWN, ENEMY] = [1, 2]
const CELLS = [1, 2, 3, 4, 5, 6, 7, 8, 9, 10] as const
const NOWHERE = -1

/** How far a dragged figure stays from the edges of the screen; below it lies the hero list. */
const EDGES = { side: 81, bottom: 400 } as const

/** On higher screens than this the rows lie further apart: a screen higher by `all` would double their distance. */
const ROOM = { from: 1920, all: 1100 } as const
const spread = () => 1 + Math.max(0, screen.height - ROOM.from) / ROOM.all

/** The opponent sees the columns the other way round. */
const mirrored = (cell: number) => (cell > 7 ? cell - 7 : cell < 4 ? cell + 7 : cell)

/** Who places a hero from a list hears where it went. */
export interface PlacedHeroes {
  /** This hero stands in that team now, and no other of its character does; or none of them does. */
  mark(entry: PositionHeroEntry, team: number): void
}

/** Ten cells in three columns, 1 to 3 nearest to the opponent, with a team on them. */
export class PositionSetGroup extends Component {
  /** The reach of a cell, and the way that makes a drag of a touch. */
  static readonly offsetX = 162
  static readonly offsetY = 120
  static readonly MoveDis = 30

  /** By cell, from 0. */
  positionCircles!: PositionSetCircle[]
  models!: PositionSetRole[]
  type = OWN
  groupInfo: Team | null = null
  enermyCfg: LineUp | null = null
  isSingle = false
  /** The finger that moves a figure; others wait. */
  private finger: number | null = null
  private clickBegin = false
  private dragging = false
  /** Shows what letting go would do: it stands where the dragged figure came from. */
  private changedRole: PositionSetRole | null = null
  private firstPlace: Point | null = null

  onLoad(): void {
    const apart = spread()
    for (const { node } of [...this.positionCircles, ...this.models]) node.y *= apart
    for (const [index, model] of this.models.entries()) {
      model.settle(index + 1, model.node)
      model.node.zIndex = drawOrder(index + 1)
      const hear = (type: TouchType, act: (role: PositionSetRole, event: TouchEvent) => void) =>
        model.node.on(type, (event: TouchEvent) => {
          if (this.canDrag && (this.finger ?? event.id) === event.id) act(model, event)
        })
      hear(TouchType.Start, (role, event) => this.touchStart(role, event))
      hear(TouchType.Move, (role, event) => this.touchMove(role, event))
      hear(TouchType.End, (role, event) => this.touchEnd(role, event))
      hear(TouchType.Cancel, () => this.touchCancel())
    }
  }

  /** A window that closes under the finger. */
  onDisable(): void {
    this.touchCancel()
  }

  get canDrag(): boolean {
    return this.type === OWN
  }

  // ---- who stands there ----------------------------------------------------------------------------

  setSelfGroup(team: Team): void {
    this.type = OWN
    this.groupInfo = team
    this.freshSelfGroup()
  }

  setEnemyGroup(lineUp: LineUp): void {
    this.type = ENEMY
    this.enermyCfg = lineUp
    this.freshEnemyGroup()
  }

  private freshSelfGroup(): void {
    const team = this.groupInfo!
    const open = cellsOf(team.tid || 1).sort((a, b) => a - b)
    PositionTool.preCheckTeam([team])
    for (const cell of CELLS) {
      const grid = team.grids.find(({ pos }) => pos === cell)
      this.positionCircles[cell - 1]!.posIndex = open.indexOf(cell) + 1
      this.models[cell - 1]!.data = grid ? (Game.data.bag.hero.getItem(grid.uid) ?? null) : null
    }
  }

  private freshEnemyGroup(): void {
    for (const cell of CELLS) {
      const { role, circle } = this.getPositionNodes(cell, true)
      const hero = this.enermyCfg?.grids.find(({ pos }) => pos === cell)?.hero
      if (hero?.tpl) role.showEnemy(hero)
      else role.clear()
      circle.showEnemy(!!hero?.tpl)
    }
  }

  getPositionNodes(cell: number, mirror = false): { role: PositionSetRole; circle: PositionSetCircle } {
    const index = (mirror ? mirrored(cell) : cell) - 1
    return { role: this.models[index]!, circle: this.positionCircles[index]! }
  }

  clearHero(cell: number): void {
    this.models[cell - 1]?.clear()
  }

  /** A single cell in the middle, for fights of one hero. */
  showSingle(on: boolean): void {
    this.isSingle = on
    for (const { node } of [...this.models.slice(1), ...this.positionCircles.slice(1)]) node.active = !on
    const [first] = this.positionCircles
    this.firstPlace ??= { x: first!.node.x, y: first!.node.y }
    const place = on ? { x: 0, y: 0 } : this.firstPlace
    first!.node.setPosition(place.x, place.y)
    this.models[0]!.settle(1, place)
    this.models[0]!.goHome(false)
  }

  /** A tap on a hero in the list: it joins the team, or leaves it. */
  heroClick(entry: PositionHeroEntry, heroes: PlacedHeroes): void {
    const { grids, tid, posNum } = this.groupInfo!
    const uid = entry.hero.uid!
    if (entry.inPosition) {
      const index = grids.findLastIndex(grid => grid.uid === uid)
      if (index < 0) return
      this.clearHero(grids[index]!.pos)
      grids.splice(index, 1)
      heroes.mark(entry, NOWHERE)
      Game.msg.sendCli(MsgCliPosition.SettingChanged, true)
      return
    }
    const free = cellsOf(tid || 1).find(cell => !grids.some(({ pos }) => pos === cell))
    if (grids.length >= PositionTool.maxNum || !free) {
      Game.play.notice.showToast({ text: '上阵食灵已满' })
      return
    }
    grids.push({ pos: free, uid, origin: 0 })
    this.models[free - 1]!.data = entry.hero
    heroes.mark(entry, posNum)
    Game.msg.sendCli(MsgCliPosition.SettingChanged, false)
  }

  // ---- lights --------------------------------------------------------------------------------------

  showBindingEffect(name: string): void {
    for (const { data, pos } of this.models) if (data) this.positionCircles[pos - 1]!.showBindingEffect(name)
  }

  /** 0: none. */
  highLightPos(cell: number): void {
    for (const [index, circle] of this.positionCircles.entries()) circle.highLight(index + 1 === cell)
  }

  // ---- a finger ------------------------------------------------------------------------------------

  private touchStart(role: PositionSetRole, { id }: TouchEvent): void {
    this.clickBegin = !!role.data
    if (!role.data) return
    this.finger = id
    if (!this.isSingle) role.shadow.active = false
  }

  private touchMove(role: PositionSetRole, { location, startLocation }: TouchEvent): void {
    const way = Math.hypot(location.x - startLocation.x, location.y - startLocation.y)
    if (!this.dragging && way >= PositionSetGroup.MoveDis) {
      this.clickBegin = false
      if (this.isSingle || !role.data) return
      this.dragging = true
      role.dragging = true
    }
    if (!this.dragging) return
    const [from, to] = [this.node.toLocal(startLocation), this.node.toLocal(location)]
    const place = { x: role.rawX + to.x - from.x, y: role.rawY + to.y - from.y }
    const within = this.keepInside(role, place)
    role.node.setPosition(within.x, within.y)
    this.preview(role, this.checkInCircles(place))
  }

  private keepInside(role: PositionSetRole, place: Point): Point {
    const { x: left, y: bottom, width, height } = UILayer.getIns().layer.worldBox()
    const { x, y } = this.node.toWorld(place)
    const clamp = (value: number, from: number, to: number) => Math.min(Math.max(value, from), to)
    return this.node.toLocal({
      x: clamp(x, left + EDGES.side, left + width - EDGES.side),
      y: clamp(y, bottom + EDGES.bottom, bottom + height - role.node.height),
    })
  }

  /** Whoever stands where the figure would go takes a step to where it came from. */
  private preview(role: PositionSetRole, cell: number): void {
    const aim = cell === NOWHERE ? role.pos : cell
    const partner = aim !== role.pos && this.models[aim - 1]!.data ? this.models[aim - 1]! : null
    if (partner !== this.changedRole) {
      const back = this.changedRole
      back?.goHome()
      if (back) back.node.zIndex = drawOrder(back.pos)
      partner?.visit({ x: role.rawX, y: role.rawY })
      if (partner) partner.node.zIndex = drawOrder(role.pos)
      this.changedRole = partner
    }
    this.highLightPos(aim)
  }

  private touchEnd(role: PositionSetRole, { delta }: TouchEvent): void {
    const { clickBegin, dragging, groupInfo } = this
    this.finger = null
    if (clickBegin) {
      this.clickBegin = false
      role.shadow.active = !!role.data
      Game.msg.sendCli(MsgCliPosition.OffHero, { role, group: groupInfo! })
    }
    if (!dragging) return
    const { x, y } = role.node
    const cell = this.checkInCircles({ x: x + delta.x, y: y + delta.y })
    if (cell !== NOWHERE && cell !== role.pos) this.changePos(role.pos, cell)
    this.endDrag()
  }

  private touchCancel(): void {
    this.finger = null
    this.clickBegin = false
    this.endDrag()
  }

  private endDrag(): void {
    if (this.type !== OWN || this.isSingle) return
    this.dragging = false
    this.changedRole = null
    this.highLightPos(0)
    for (const model of this.models) {
      if (model.circle.active) model.dragging = false
      model.node.zIndex = drawOrder(model.pos)
      model.goHome()
    }
  }

  /** The open cell that a point of the board lies in. */
  private checkInCircles({ x, y }: Point): number {
    const { offsetX, offsetY } = PositionSetGroup
    const index = this.positionCircles.findIndex(
      ({ posIndex, node }) =>
        posIndex > 0 && node.active && Math.abs(x - node.x) <= offsetX / 2 && Math.abs(y - node.y) <= offsetY / 2,
    )
    return index < 0 ? NOWHERE : index + 1
  }

  /** The hero of one cell moves to another one, whose hero comes over in exchange. */
  private changePos(from: number, to: number): void {
    for (const grid of this.groupInfo!.grids) grid.pos = grid.pos === from ? to : grid.pos === to ? from : grid.pos
    const { models } = this
    const [one, other] = [models[from - 1]!, models[to - 1]!]
    models[from - 1] = other
    models[to - 1] = one
    const place = { x: one.rawX, y: one.rawY }
    one.settle(to, { x: other.rawX, y: other.rawY })
    other.settle(from, place)
  }
}
