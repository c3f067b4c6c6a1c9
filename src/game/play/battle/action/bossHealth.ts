/*
 * Reports the boss's health to the client as messages, once when the fighters are placed and again
 * on health results. Both paths end in one sender, which picks the message by `funcId` and stays
 * silent for other fights.
 */
import { MsgCliBattle } from '#game/base/msg/MsgDef'
import { FuncId } from '#game/base/util/def/FuncId'
import { Game } from '#game/Game'
import { BattleTeam } from '../BattleDef'
import type { Hero } from '../fighters'
import type { BattleRecord } from '../record'
import { HPChangeResult, type Result } from '../results'

function tell(funcId: number, record: BattleRecord, nowHP: number, hpc: number): void {
  // Read from the record, not from the live hero, so it stays at the starting value; 0 if side 2
  // has no fighter there.
  const beginHP = record.teamBegin[BattleTeam.Right]?.heros[0]?.hp ?? 0
  if (funcId === FuncId.WorldBoss) Game.msg.sendCli(MsgCliBattle.WorldBossHPChange, { beginHP, nowHP, hpc })
  else if (funcId === FuncId.GuildBoss) Game.msg.sendCli(MsgCliBattle.GuildBossHPChange, { beginHP, nowHP, funcId })
}

/** Tells the overlays of boss fights how the boss stands: it is the first fighter of side 2. */
export function bossPlaced(funcId: number, record: BattleRecord, heroes: Iterable<Hero>): void {
  const [boss] = [...heroes].filter(({ team }) => team === BattleTeam.Right).sort((a, b) => a.pid - b.pid)
  if (boss) tell(funcId, record, boss.hp, boss.hpc)
}

export function bossChanged(funcId: number, record: BattleRecord, hero: Hero, result: Result): void {
  // A result of -300 goes out as 300, since the message carries the loss without a sign.
  if (hero.team !== BattleTeam.Right || !(result instanceof HPChangeResult)) return
  // Only the guild's boss shows that it heals.
  if (result.hpc <= 0 || funcId !== FuncId.WorldBoss) tell(funcId, record, hero.hp, Math.abs(result.hpc))
}
