import type {
  GuildBanner,
  GuildBasic,
  GuildLogEntry,
  GuildMember,
  GuildRankEntry,
  JoinCondition,
} from '#game/base/data/guild/records'
import { GuildPostion, type GuildRoom } from '#game/base/data/guild/records'
import { TplType } from '#game/base/tpl/TplType'
import { guildRefusals } from '../../../content/tables/guild'
import { refusals } from '../../../content/tables/texts'
import type { Player, Role } from '../../feature'
import { refuse } from '../../refuse'
import { rowOf, rowsOf } from '../../rows'
import type { World } from '../../world'
import { briefOf } from '../friend/brief'

export interface Membership {
  position: GuildPostion
  /** What the member gave since it joined. */
  active: number
  joinTime: number
}

/** Who belongs to which guild stands only here. Features keep more in it by augmenting it with optional fields. */
export interface Guild {
  uid: string
  name: string
  banner: GuildBanner
  declaration: string
  exp: number
  /** Activity of today, yesterday and so on, for seven days. */
  active: number[]
  join: JoinCondition
  /** By the ids of roles, townsfolk among them. */
  members: Record<string, Membership>
  applicants: string[]
  /** The latest comes last. */
  log: GuildLogEntry[]
}

declare module '../../shared' {
  interface Shared {
    guilds: Guild[]
  }
}

declare module '../../feature' {
  interface Role {
    /** 0 without a guild. A copy, for all that strengthens heroes; `noteLevel` keeps it. */
    guildLevel: number
  }
}

const LOG_LENGTH = 50

export const findGuild = ({ shared }: World, uid: unknown): Guild | null =>
  shared.guilds.find(guild => guild.uid === uid) ?? null

export const guildOf = ({ shared }: World, { id }: Pick<Role, 'id'>): Guild | null =>
  shared.guilds.find(({ members }) => Object.hasOwn(members, id)) ?? null

export const levelOf = ({ exp }: Guild): number => rowsOf(TplType.GuildLevel).findLast(row => row.exp <= exp)!.id

export const limitOf = (guild: Guild): number => rowOf(TplType.GuildLevel, levelOf(guild)).members

export const isFull = (guild: Guild): boolean => Object.keys(guild.members).length >= limitOf(guild)

export function membersOf({ people }: World, { members }: Guild): Role[] {
  return Object.keys(members).flatMap(uid => people.find(uid) ?? [])
}

export const presidentOf = ({ members }: Guild): string | undefined =>
  Object.keys(members).find(uid => members[uid]!.position === GuildPostion.President)

export const activityOf = ({ active }: Guild): number => active.reduce((sum, day) => sum + day, 0)

/** From the first place on. */
export const rankedGuilds = ({ shared }: World): Guild[] =>
  shared.guilds.toSorted((a, b) => activityOf(b) - activityOf(a))

export const rankEntryOf = (world: World, guild: Guild): GuildRankEntry => ({
  uid: guild.uid,
  active: activityOf(guild),
  basic: basicOf(world, guild),
})

export function writeLog(guild: Guild, time: number, tipsId: number, ...paramList: (string | number)[]): void {
  guild.log.push({ tipsId, paramList, time })
  if (guild.log.length > LOG_LENGTH) guild.log.shift()
}

export function basicOf(world: World, guild: Guild): GuildBasic {
  const { uid, name, banner, exp, declaration, join, members } = guild
  return {
    uid,
    guildName: name,
    guildBanner: banner,
    level: levelOf(guild),
    exp,
    active: activityOf(guild),
    boxActive: guild.active[0]!,
    memberNum: Object.keys(members).length,
    memberLimit: limitOf(guild),
    declaration,
    president: world.people.find(presidentOf(guild) ?? '')?.name ?? '',
    join,
  }
}

export const showMembers = (world: World, guild: Guild): GuildMember[] =>
  membersOf(world, guild).map(role => {
    const { position, active } = guild.members[role.id]!
    return { ...briefOf(world, role), position, active }
  })

/** The guild of a player who may do that in it, or null after saying no. */
export function guildWhere(player: Player, least: GuildPostion = GuildPostion.Member): Guild | null {
  const guild = guildOf(player.world, player.role)
  if (!guild) refuse(player, guildRefusals.noGuild)
  else if (guild.members[player.role.id]!.position < least) refuse(player, guildRefusals.notYourPost)
  else return guild
  return null
}

/** The guild of a player, if it has that room already; null after saying no. */
export function guildWith(player: Player, room: GuildRoom): Guild | null {
  const guild = guildWhere(player)
  if (!guild || levelOf(guild) >= rowOf(TplType.GuildFunc, room).level) return guild
  refuse(player, refusals.notYet)
  return null
}
