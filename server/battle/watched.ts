import { randomUUID } from 'node:crypto'
import { MsgSrvBattle } from '#game/base/msg/MsgDef'
import type { BattleRecord } from '#game/play/battle/record'
import { refusals } from '../../content/tables/texts'
import type { Player, Role } from '../feature'
import { refuse } from '../refuse'
import { shelfOf } from '../replays/shelf'
import type { FightSetup } from './fight'

type Settle = (player: Player, record: BattleRecord) => void

/** What waits for a player to have seen a fight, by the mode's function id. Who leaves before the end fights again. */
const watched = new WeakMap<Role, Map<number, (player: Player) => void>>()

/** Fights, puts the fight on the shelf of replays, and shows it; nobody fights without heroes. `settle` runs once the player saw it or skipped it. */
export function showFight(player: Player, setup: Omit<FightSetup, 'uid' | 'seed' | 'now'>, settle?: Settle): void {
  const { role, world } = player
  if (!setup.sides[0].fighters.length) return void refuse(player, refusals.emptyFormation)
  const { funcId } = setup.story
  const seed = Math.floor(Math.random() * 2 ** 31)
  const play = shelfOf(world).add(role, { ...setup, uid: randomUUID(), seed, now: player.now() })
  if (settle) {
    if (!watched.has(role)) watched.set(role, new Map())
    watched.get(role)!.set(funcId, present => settle(present, play))
  }
  player.send(MsgSrvBattle.PlayRec, { funcId, play })
}

/** The player may have come back on another connection since the fight began. */
export function fightSeen(player: Player, funcId: number): void {
  const { role } = player
  const settle = watched.get(role)?.get(funcId)
  watched.get(role)?.delete(funcId)
  settle?.(player)
}
