import type { Formation, Team } from '#game/base/data/position/PositionData'
import { MsgSrvBattle } from '#game/base/msg/MsgDef'
import { emptyTeam } from '#game/base/rules/formation'
import { CommonTool } from '#game/base/util/tool/CommonTool'
import { Game } from '#game/Game'
import { PositionTool } from './PositionTool'
import { cellsOf } from './teams'

const SINGLE_LAYOUT = 4
const SINGLE_CELL = 1

/** The list's place `i` holds team `i + 1`, whatever teams were saved. */
function inPlaces(positions: readonly Team[]): Team[] {
  const most = Math.max(0, ...positions.map(({ posNum }) => posNum))
  return Array.from(
    { length: most },
    (_, index) => positions.find(({ posNum }) => posNum === index + 1) ?? emptyTeam(index + 1),
  )
}

/** Working copies of a mode's teams, and of those of its defence. `PositionTool.positionList` is the one that is shown. */
export class EditedTeams {
  private funcIds: number[] = []
  private lists: Team[][] = []
  private shown = 0

  load(funcIds: readonly number[]): void {
    this.funcIds = [...funcIds]
    this.lists = this.funcIds.map(funcId =>
      inPlaces(CommonTool.deepCopy(Game.data.position.getPositionData(funcId)?.positions ?? [])),
    )
    this.select(0)
  }

  select(index: number): void {
    this.shown = index
    PositionTool.positionList = this.lists[index]!
    PositionTool.initBindingDic()
  }

  /** Takes over the shown teams in another order. */
  replace(teams: readonly Team[]): void {
    this.lists[this.shown] = inPlaces(teams)
    this.select(this.shown)
  }

  /** The shown list's team at a place; a new one where there is none. */
  teamAt(index: number): Team {
    const list = PositionTool.positionList
    while (list.length <= index) list.push(emptyTeam(list.length + 1))
    const team = list[index]!
    team.tid ||= 1
    return team
  }

  /** Fights of one hero know a single place. */
  keepSingles(): void {
    for (const team of PositionTool.positionList) {
      team.tid = SINGLE_LAYOUT
      team.grids = team.grids.slice(0, 1).map(grid => ({ ...grid, pos: SINGLE_CELL }))
    }
  }

  /** What is to be saved: no heroes that left meanwhile, and no empty teams beyond those that are shown. */
  result(shownTeams: number): Formation[] {
    return this.funcIds.map((funcId, index) => {
      const positions = this.lists[index]!
      PositionTool.preCheckTeam(positions)
      for (const { grids } of positions) grids.sort((a, b) => a.pos - b.pos)
      return { funcId, positions: positions.filter(({ posNum, grids }) => posNum <= shownTeams || grids.length) }
    })
  }

  /** `notice`: the player is told, once for all. */
  save(shownTeams: number, notice: boolean): void {
    const last = this.funcIds.length - 1
    for (const [index, funcPosition] of this.result(shownTeams).entries())
      Game.msg.sendSrv(MsgSrvBattle.PositionUpdateReq, { funcPosition, notice: notice && index === last })
  }
}

/** Whoever stands on a layout's first, second … cell goes to that of the other layout, or out. */
export function changeLayout(team: Team, tid: number): void {
  const [from, to] = [cellsOf(team.tid), cellsOf(tid)]
  team.tid = tid
  team.grids = team.grids.flatMap(grid => {
    const pos = to[from.indexOf(grid.pos)]
    return pos ? [{ ...grid, pos }] : []
  })
}
