/*
 * Handles what players ask about guilds as wholes: founding, listing, ranking, joining, renaming
 * and declaring, besides the daily and clock upkeep of the shared list. Requests are checked
 * first, and each failed check refuses the player and stops before anything has changed. What
 * passes goes on to `joining`, which changes the guild and tells those concerned, or is written
 * here and sent through `news`. The guilds live in `world.shared.guilds`, while `guildLevel` on
 * the role is a copy from which support is reckoned without searching them.
 */
import { GuildPostion } from '#game/base/data/guild/records'
import { MsgSrvGuild } from '#game/base/msg/MsgDef'
import { addText } from '#game/base/rules/attrs'
import { TplType } from '#game/base/tpl/TplType'
import { FuncId } from '#game/base/util/def/FuncId'
import { guildLog, guildRefusals } from '../../../content/tables/guild'
import { refusals } from '../../../content/tables/texts'
import '../../../content/tables/vip'
import { noLater } from '../../clock'
import type { Feature, Player } from '../../feature'
import { isWord } from '../../given'
import { pay } from '../../goods/pay'
import { isOpen } from '../../opened'
import { snapshotOf } from '../../people'
import { refuse } from '../../refuse'
import { findRow, globalOf, rowOf } from '../../rows'
import { wordsOf } from '../chat/words'
import { admit, apply, considerApplicants, openGuild, welcomeNeighbour } from './joining'
import {
  activityOf,
  basicOf,
  findGuild,
  guildOf,
  guildWhere,
  isFull,
  presidentOf,
  rankEntryOf,
  rankedGuilds,
  showMembers,
  writeLog,
} from './membership'
import { noteLevel, noteTown, tellBasic, tellGuild, tellMember } from './news'
import { foundTownGuilds } from './town'

/** A global parameter. */
const FOUNDING_PRICE = 10001
/**
 * Both lengths are counted by spreading the string, so by code points: a character that takes two
 * UTF-16 units counts once.
 */
const LONGEST_NAME = 6
const LONGEST_DECLARATION = 40
const LISTED = 30
const RANKED = 100

/** A name that a guild can have; null after saying why not. */
function nameFor(player: Player, given: unknown): string | null {
  // Anything that is not a string becomes an empty name and goes through the same check as the
  // rest. Names are compared after trimming and with regard to case, against all guilds.
  const name = typeof given === 'string' ? given.trim() : ''
  if (!isWord(name) || [...name].length > LONGEST_NAME) refuse(player, refusals.unfitName)
  else if (player.world.shared.guilds.some(guild => guild.name === name)) refuse(player, guildRefusals.nameTaken)
  else return name
  return null
}

const declarationFrom = (given: unknown) => {
  // Text that is too long is turned down whole, not cut. Callers test the result for truth, so an
  // empty text is refused like null.
  const words = wordsOf(given, undefined)
  return words && [...words].length <= LONGEST_DECLARATION ? words : null
}

/**
 * The body comes from the client, hence the `unknown` fields. The checks run from the right to
 * found at all, over the banner, to the name and the declaration, and the player hears only of the
 * first that fails.
 */
function found(player: Player, { name: given, declaration: words, backgroundId, patternId }: Banner): void {
  const { role, world } = player
  if (!isOpen(player, FuncId.Guild)) return void refuse(player, refusals.notYet)
  if (guildOf(world, role)) return void refuse(player, guildRefusals.inGuild)
  if (!findRow(TplType.StoreVip, role.player.vip)?.associationCreate)
    return void refuse(player, guildRefusals.mayNotFound)
  if (!findRow(TplType.GuildFlagBack, backgroundId) || !findRow(TplType.GuildFlagIcon, patternId))
    return void refuse(player)
  const name = nameFor(player, given)
  if (!name) return
  const declaration = declarationFrom(words)
  if (!declaration) return void refuse(player, refusals.unsayable)
  // Paying comes after all the checks, because nothing behind it can refuse any more: a player
  // with an unfit name keeps the price.
  if (!pay(player, globalOf(FOUNDING_PRICE))) return
  const guild = openGuild(world, { name, declaration, banner: { backgroundId, patternId } }, role)
  welcomeNeighbour(world, guild)
}

type Banner = { name: unknown; declaration: unknown; backgroundId: number; patternId: number }

/** Those with room, the busiest first; or all whose name has that in it. */
function list({ world, send }: Player, given: unknown): void {
  const name = typeof given === 'string' ? given.trim() : ''
  // `filter` makes a new array, so sorting in place leaves the order of the shared list alone. A
  // search by name also shows full guilds; without a name they are left out.
  const found = world.shared.guilds
    .filter(guild => (name ? guild.name.includes(name) : !isFull(guild)))
    .sort((a, b) => activityOf(b) - activityOf(a))
    .slice(0, LISTED)
  send(MsgSrvGuild.GuildListRes, { list: found.map(guild => basicOf(world, guild)) })
}

/** The first that takes the player without asking. */
function joinAny(player: Player): void {
  const { role, world } = player
  if (!isOpen(player, FuncId.Guild)) return void refuse(player, refusals.notYet)
  if (guildOf(world, role)) return void refuse(player, guildRefusals.inGuild)
  // The filter makes the same demands on level and room as `apply` does, which is why `admit` can
  // be called directly below.
  const open = world.shared.guilds
    .filter(guild => guild.join.free && guild.join.level <= role.player.level && !isFull(guild))
    .sort((a, b) => activityOf(b) - activityOf(a))
  if (open[0]) admit(world, open[0], role)
  else refuse(player, guildRefusals.noneFree)
}

function rank({ role, world, send }: Player): void {
  // The whole order is kept beside the best hundred, so a guild in place 140 still learns its own:
  // `myRank` counts from 0 and would be 139, and -1 means no guild.
  const sorted = rankedGuilds(world)
  const own = guildOf(world, role)
  const best = sorted.slice(0, RANKED)
  send(MsgSrvGuild.GuildRankRes, {
    rank: best.map(guild => rankEntryOf(world, guild)),
    roleBase: best.map(guild => {
      // Without a president the slot stays, only without a value, so that `roleBase[i]` goes on
      // belonging to `rank[i]`.
      const president = world.people.find(presidentOf(guild) ?? '')
      return president && snapshotOf(president).base
    }),
    myRank: own ? sorted.indexOf(own) : -1,
    ...(own && { myGuildData: rankEntryOf(world, own) }),
  })
}

/** Guilds as such: founded, found, joined, named. */
export const guilds: Feature = {
  newRole: role => {
    role.guildLevel = 0
  },
  // The members' parts in their guild begin anew; all of them are sent from here.
  sentAtMidnight: true,
  newShared: (shared, world) => {
    shared.guilds = foundTownGuilds(world)
  },
  // `packetsFor` compares join times with the times of packets, so both are brought in line with
  // the same `now`.
  sharedClockBack: ({ guilds: all }, now) => {
    for (const { members, log, packets = [] } of all) {
      noLater(now, 'joinTime', Object.values(members))
      noLater(now, 'time', [...log, ...packets])
    }
  },
  // Index 0 is today, where `work` adds. The oldest day falls out: [5, 3, 2, 0, 0, 0, 1] becomes
  // [0, 5, 3, 2, 0, 0, 0], and the length stays seven.
  sharedDay: ({ guilds: all }) => {
    for (const guild of all) guild.active = [0, ...guild.active.slice(0, 6)]
  },
  standings: { guild: ({ guildLevel }) => Math.min(guildLevel, 1) },
  // Level 0 means no guild and gets no row looked up; the attributes then stay empty.
  support: ({ guildLevel }) => {
    const attrs = {}
    if (guildLevel) addText(attrs, rowOf(TplType.GuildLevel, guildLevel).attr as string)
    return { attrs: [attrs] }
  },
  background: ({ guildLevel }) => ({ guildLevel }),
  // The levels of the townsfolk and of the player are brought up to date before anything about the
  // guild is sent.
  enter: player => {
    noteTown(player.world)
    noteLevel(player.world, player.role)
    tellGuild(player)
    // Those who were thinking about the player when the server stopped.
    for (const guild of player.world.shared.guilds)
      if (guild.applicants.includes(player.role.id)) considerApplicants(player.world, guild)
  },
  handlers: {
    [MsgSrvGuild.CreateGuildReq]: (player, body) => found(player, body),
    [MsgSrvGuild.GuildListReq]: (player, { name }) => list(player, name),
    [MsgSrvGuild.OneGuildDetailReq]: (player, { guildId }) => {
      const { world, send } = player
      const guild = findGuild(world, guildId)
      if (!guild) return void refuse(player)
      send(MsgSrvGuild.OneGuildDetailRes, { basic: basicOf(world, guild), members: showMembers(world, guild) })
    },
    [MsgSrvGuild.MyJoinApplyReq]: (player, { guildId }) => {
      const guild = findGuild(player.world, guildId)
      if (!isOpen(player, FuncId.Guild)) refuse(player, refusals.notYet)
      else if (guild) apply(player, guild)
      else refuse(player)
    },
    [MsgSrvGuild.QuickJoinReq]: joinAny,
    [MsgSrvGuild.GuildRankReq]: rank,
    [MsgSrvGuild.SetGuildNameReq]: (player, { name: given }) => {
      const guild = guildWhere(player, GuildPostion.President)
      // Somebody who isn't president is refused by `guildWhere`, and the name isn't looked at. A
      // name is only there if a guild is, so the one test below covers both.
      const name = guild && nameFor(player, given)
      if (!name) return
      guild.name = name
      // Logged before the members are told, since `tellMember` sends the log along.
      writeLog(guild, player.now(), guildLog.renamed, name)
      // Everybody's own record names it.
      for (const uid of Object.keys(guild.members)) {
        const role = player.world.people.find(uid)
        if (role) tellMember(player.world, role)
      }
    },
    [MsgSrvGuild.SetDeclarationReq]: (player, { declaration }) => {
      const guild = guildWhere(player, GuildPostion.President)
      if (!guild) return
      const words = declarationFrom(declaration)
      if (!words) return void refuse(player, refusals.unsayable)
      // The declaration stands only in the basic data, so the short message does; a new name needs
      // the full one.
      guild.declaration = words
      tellBasic(player.world, guild)
    },
  },
}
