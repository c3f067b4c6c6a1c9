import type { FuncOpenRow } from '#game/base/data/rows/functions'
import { TplType } from '#game/base/tpl/TplType'
import '../content/tables/functions'
import { refusals } from '../content/tables/texts'
import { dayOf } from './calendar'
import type { Player } from './feature'
import type {} from './features/zhuXian/story'
import { refuse } from './refuse'
import { findRow } from './rows'
import type { World } from './world'

/** Days since the game servers opened; the first is 1. */
export const dayOfServer = (world: World, at = world.now()): number => dayOf(at) - dayOf(world.openTime) + 1

/** Whether the player may use a feature yet, by its function id. */
export function isOpen({ role, world }: Pick<Player, 'role' | 'world'>, funcId: number): boolean {
  const { serverDay, level, vip, zhuXianId }: Partial<FuncOpenRow> = findRow(TplType.FuncOpen, funcId) ?? {}
  const day = dayOfServer(world)
  const { player, stage } = role
  return (
    day >= (serverDay ?? 0) && player.level >= (level ?? 0) && player.vip >= (vip ?? 0) && stage >= (zhuXianId ?? 0)
  )
}

/** A handler that answers only those who may use its feature yet. */
export const whenOpen =
  <Body>(funcId: number, act: (player: Player, body: Body) => void) =>
  (player: Player, body: Body): void => {
    if (isOpen(player, funcId)) act(player, body)
    else refuse(player, refusals.notYet)
  }
