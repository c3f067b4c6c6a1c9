/*
 * Keeps red packets on the guild they were given in and sends members their own view of them.
 * Giving one appends it and then tells the members for whom the world has a player, each through
 * the same filter by time of joining. A role without a guild is sent an empty list.
 */
import { randomUUID } from 'node:crypto'
import type { GuildPacket } from '#game/base/data/guild/records'
import { MsgSrvGuild } from '#game/base/msg/MsgDef'
import type { Player, Role } from '../../feature'
import type { World } from '../../world'
import { senderOf } from '../chat/chat'
import { type Guild, guildOf, membersOf } from './membership'

declare module './membership' {
  interface Guild {
    /** Red packets of the day. */
    packets?: (GuildPacket & { time: number })[]
  }
}

const SHARES = 10

/** What was given before somebody joined isn't meant for them: nobody goes from guild to guild for it. */
export function packetsFor({ packets = [], members }: Guild, { id }: Role) {
  // The role must be a member, for its record is read unchecked. A packet of the very moment of
  // joining still counts: with `joinTime` 500, one of 500 stays and one of 499 goes.
  const { joinTime } = members[id]!
  return packets.filter(({ time }) => time >= joinTime)
}

export function tellPackets({ role, world, send }: Player): void {
  const guild = guildOf(world, role)
  const list = guild ? packetsFor(guild, role).map(({ time: _time, ...packet }) => packet) : []
  send(MsgSrvGuild.EnvelopeDataRes, { list })
}

export function tellAllPackets(world: World, guild: Guild): void {
  for (const role of membersOf(world, guild)) {
    const player = world.playerOf(role)
    if (player) tellPackets(player)
  }
}

export function givePacket(world: World, guild: Guild, sender: Role, tid: number): GuildPacket {
  const packet = { uid: randomUUID(), tid, sender: senderOf(sender), total: SHARES, takers: [], time: world.now() }
  guild.packets = [...(guild.packets ?? []), packet]
  tellAllPackets(world, guild)
  return packet
}
