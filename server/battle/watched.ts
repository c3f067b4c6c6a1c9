import { randomUUID } from 'node:crypto'
import { MsgSrvBattle } from '#game/base/msg/MsgDef'
import type { BattleRecord } from '#game/play/battle/record'
import { refusals } from '../../content/tables/texts'
import type { Player, Role } from '../feature'
import { shelfOf } from '../features/video/shelf'
import { refuse } from '../refuse'
import type { FightSetup } from './fight'

type Settle = (player: Player, record: BattleRecord) => void

type Seen = (player: Player) => void

/** Fights that wait for their player to have seen them, by the mode's function id. */
const watched = new WeakMap<Role, Map<number, { record: BattleRecord; seen: Seen }>>()

type Fight = Omit<FightSetup, 'uid' | 'seed' | 'now'>

/** Fights without showing it, and puts the fight on the shelf of replays; nobody fights without heroes. */
export function fightUnseen(player: Player, setup: Fight): BattleRecord | null {
  const { role, world } = player
  if (!setup.sides[0].fighters.length) {
    refuse(player, refusals.emptyFormation)
    return null
  }
  const seed = Math.floor(Math.random() * 2 ** 31)
  return shelfOf(world).add(role, { ...setup, uid: randomUUID(), seed, now: player.now() })
}

function show({ role, send }: Player, record: BattleRecord, seen?: Seen): void {
  const { funcId } = record.story
  if (seen) {
    if (!watched.has(role)) watched.set(role, new Map())
    watched.get(role)!.set(funcId, { record, seen })
  }
  send(MsgSrvBattle.PlayRec, { funcId, play: record })
}

/** Shows a fight. `settle` runs once the player saw it or skipped it: who leaves before has not fought. */
export function showFight(player: Player, setup: Fight, settle?: Settle): void {
  const record = fightUnseen(player, setup)
  if (record) show(player, record, settle && (present => settle(present, record)))
}

/**
 * Shows a fight that counts from the moment it was fought, so that nobody dodges a loss by leaving. `count` changes what
 * follows from it at once, and answers what to tell the player who saw it.
 */
export function countFight(player: Player, setup: Fight, count: (record: BattleRecord) => Seen): void {
  const record = fightUnseen(player, setup)
  if (record) show(player, record, count(record))
}

/** Shows a fight once more to a player who lost the connection before its end. */
export function showAgain({ role, send }: Player, funcId: number): void {
  const fight = watched.get(role)?.get(funcId)
  if (fight) send(MsgSrvBattle.PlayRec, { funcId, play: fight.record })
}

/** Whether somebody stands in the team of each wave; who forgot one is told. */
export const hasTeams = (player: Player, fights: readonly Fight[]): boolean =>
  (fights.length > 0 && fights.every(({ sides }) => sides[0].fighters.length)) ||
  refuse(player, fights.length > 1 ? refusals.emptyTeam : refusals.emptyFormation)

export interface WaveResult {
  reports: BattleRecord[]
  win: boolean
  /** One was lost, or all are won. */
  over: boolean
}

/**
 * Shows several fights in a row, each after the one before was seen, until one is lost. All teams fight as they stood at
 * the beginning; one without anybody would leave the others waiting. `ended` hears of each fight.
 */
export function showWaves(
  player: Player,
  fights: readonly Fight[],
  ended: (player: Player, result: WaveResult) => void,
): void {
  if (!hasTeams(player, fights)) return
  const next = (present: Player, fought: readonly BattleRecord[]) => {
    showFight(present, fights[fought.length]!, (watcher, record) => {
      const reports = [...fought, record]
      const win = record.winner === 1
      const over = !win || reports.length === fights.length
      ended(watcher, { reports, win, over })
      if (!over) next(watcher, reports)
    })
  }
  next(player, [])
}

/** The player may have come back on another connection since the fight began. */
export function fightSeen(player: Player, funcId: number): void {
  const { role } = player
  const fight = watched.get(role)?.get(funcId)
  watched.get(role)?.delete(funcId)
  fight?.seen(player)
}
