/*
 * Turns the enemy codes in a window's arguments into line-ups and puts the one at a given index on
 * the board and in the top bar. `load` also sends the codes out in `CalcEnemyCpReq`; powers come
 * in through `weigh`, which draws again. Until then `show` leaves the power label alone.
 */
import { MsgSrvBattle } from '#game/base/msg/MsgDef'
import { HeroTool } from '#game/base/util/tool/HeroTool'
import type { LineUp } from '#game/base/util/tool/hero/lineups'
import { Game } from '#game/Game'
import type { PositionSetArgs } from './args'
import type { PositionSetGroup } from './board/PositionSetGroup'
import { type PositionSetTop, TopShow } from './PositionSetTop'

/** What an unknown line-up shows. */
const nobody: LineUp = { grids: [], master: {}, positionId: 1 }

/** The other side of the formation window: a line-up for each team, and what it is worth. */
export class Enemies {
  private lineUps: LineUp[] = []
  private powers: readonly number[] = []

  constructor(
    private readonly board: PositionSetGroup,
    private readonly top: PositionSetTop,
  ) {}

  get count(): number {
    return this.lineUps.length
  }

  load({ enemy, enemyConfig: config }: PositionSetArgs): void {
    const codes = enemy ? [enemy].flat() : []
    this.powers = []
    // A code that parses to nothing becomes `nobody` and keeps its place, because `show` uses one
    // index for both `lineUps` and `powers`. Dropping it would shift the later line-ups.
    this.lineUps = codes.map(code => HeroTool.parseEnemyInstanceStr(code) ?? nobody)
    const [first] = this.lineUps
    this.board.node.active = !!first
    this.top.setTop(first ? TopShow.Both : TopShow.Own, { enemy: first, config })
    if (first) Game.msg.sendSrv(MsgSrvBattle.CalcEnemyCpReq, { codes })
  }

  /** Who waits for a team. */
  show(index: number): void {
    const lineUp = this.lineUps[index]
    if (!lineUp) return
    this.board.setEnemyGroup(lineUp)
    this.top.updateBind(lineUp, false)
    const power = this.powers[index]
    if (power !== undefined) this.top.updateEnemyCp(power)
  }

  weigh(powers: readonly number[], shown: number): void {
    this.powers = powers
    this.show(shown)
  }
}
