import type { Player, Role } from '../server/feature'
import { runCommand } from '../server/features/gm'
import { features } from '../server/registry'
import type { GameServer } from '../server/server'

/** Gives a role something by the server's test commands, as in "item 3 100010 50" or "stage 30"; it needn't be playing. */
export function runGM({ world }: GameServer, role: Role, line: string): void {
  const { account, srvId } = role
  const away = { role, account, srvId, world, playing: false, now: world.now, send: () => {}, close: () => {} }
  const player: Player = world.playerOf(role) ?? away
  const [cmd = '', ...params] = line.trim().split(/\s+/)
  if (!runCommand(player, cmd, params)) throw new Error(`the server knows no test command '${line}'`)
  for (const { settled } of features) settled?.(player)
}
