import { GuildPostion, type MyGuildRecord } from '#game/base/data/guild/records'
import { MsgSrvGuild } from '#game/base/msg/MsgDef'
import type { MsgBody, MsgId } from '#game/base/msg/message'
import type {} from '#game/play/guild/messages'
import { guildLog } from '../../../content/tables/guild'
import type { Player, Role } from '../../feature'
import { isTownsfolk } from '../../neighbours'
import { features } from '../../registry'
import { powerOfTeam } from '../../strength'
import type { World } from '../../world'
import { briefOf } from '../friend/brief'
import { teamOf } from '../position/formations'
import { basicOf, type Guild, guildOf, levelOf, membersOf, showMembers, writeLog } from './membership'
import { noteTalents } from './sleepingTalents'

export const decidesWhoJoins = ({ members }: Guild, { id }: Role): boolean =>
  members[id]!.position >= GuildPostion.VicePresident

const applicantsOf = (world: World, { applicants }: Guild) =>
  applicants.flatMap(uid => world.people.find(uid) ?? []).map(role => briefOf(world, role))

export const applicationsOf = ({ shared }: World, { id }: Role) => ({
  list: shared.guilds.filter(({ applicants }) => applicants.includes(id)).map(({ uid }) => ({ guildIdHex: uid })),
})

/** The player's own side of its guild; features add their parts by `guildRecord`. */
function myRecord(player: Player, guild: Guild | null): MyGuildRecord {
  const { role, world } = player
  const apply = applicationsOf(world, role)
  if (!guild) return { apply }
  const own: MyGuildRecord = { uid: guild.uid, guildName: guild.name, performance: guild.members[role.id], apply }
  return Object.assign(own, ...features.map(({ guildRecord }) => guildRecord?.(player, guild)))
}

/** Heroes are as strong as their player's guild makes them. */
export function noteLevel(world: World, role: Role, guild = guildOf(world, role)): void {
  const level = guild ? levelOf(guild) : 0
  if (role.guildLevel !== level) {
    role.guildLevel = level
    world.changed(role)
    // Players hear of their power with the next answer.
    if (isTownsfolk(role)) role.player.power = powerOfTeam(role, teamOf(role))
  }
  noteTalents(world, role)
}

/** Townsfolk are made anew with each server, their guilds are not. */
export function noteTown(world: World): void {
  for (const guild of world.shared.guilds)
    for (const role of membersOf(world, guild)) if (isTownsfolk(role)) noteLevel(world, role, guild)
}

/** All that a player knows of its guild, or that it has none. */
export function tellGuild(player: Player): void {
  const { role, world, send } = player
  const guild = guildOf(world, role)
  if (guild)
    send(MsgSrvGuild.GuildDataRes, {
      data: {
        basic: basicOf(world, guild),
        members: showMembers(world, guild),
        log: guild.log,
        applyList: decidesWhoJoins(guild, role) ? applicantsOf(world, guild) : [],
      },
    })
  send(MsgSrvGuild.MyGuildDataRes, { data: myRecord(player, guild) })
}

/** Somebody joined, left, or got another post: the one concerned hears it from here, wherever it is. */
export function tellMember(world: World, role: Role): void {
  noteLevel(world, role)
  const player = world.playerOf(role)
  if (player) tellGuild(player)
}

export function tellMembers<K extends MsgId>(world: World, guild: Guild, msg: K, body: MsgBody<K>): void {
  for (const role of membersOf(world, guild)) world.playerOf(role)?.send(msg, body)
}

export const tellBasic = (world: World, guild: Guild): void =>
  tellMembers(world, guild, MsgSrvGuild.GuildBasicRes, { basic: basicOf(world, guild), log: guild.log })

/** Who is in it, and how many. */
export function tellWhoIsIn(world: World, guild: Guild): void {
  tellMembers(world, guild, MsgSrvGuild.GuildMemberRes, { members: showMembers(world, guild) })
  tellBasic(world, guild)
}

/** To those who decide about them. */
export function tellApplicants(world: World, guild: Guild): void {
  const applyList = applicantsOf(world, guild)
  for (const role of membersOf(world, guild))
    if (decidesWhoJoins(guild, role)) world.playerOf(role)?.send(MsgSrvGuild.GuildApplyRes, { applyList })
}

/** What members do for their guild: towards its level, and towards its activity of the day. */
export function work(world: World, guild: Guild, exp: number, active: number): void {
  const before = levelOf(guild)
  guild.exp += exp
  guild.active[0]! += active
  const level = levelOf(guild)
  if (level > before) {
    writeLog(guild, world.now(), guildLog.grown, level)
    for (const role of membersOf(world, guild)) noteLevel(world, role, guild)
  }
  tellBasic(world, guild)
}
