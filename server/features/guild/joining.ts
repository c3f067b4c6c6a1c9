/*
 * Moves roles into guilds and out of them, and keeps the lists of applicants. Entry goes through
 * `admit` and departure through `leave`: both change the shared guild first, then tell the guild,
 * then `settle` the role. An application waits in `applicants` until a member with the right post
 * decides, or until `considerApplicants` answers for a president from the town. What is put off by
 * `later` looks at the state again when it runs, as the guild may have changed or gone meanwhile.
 */
import { randomUUID } from 'node:crypto'
import { GuildPostion } from '#game/base/data/guild/records'
import { MsgSrvGuild } from '#game/base/msg/MsgDef'
import { guildLog, guildRefusals } from '../../../content/tables/guild'
import { refusals } from '../../../content/tables/texts'
import type { Player, Role } from '../../feature'
import { isTownsfolk, later } from '../../neighbours'
import { refuse } from '../../refuse'
import type { World } from '../../world'
import { tellGuildTalk } from '../chat/chat'
import { tellPackets } from './givenPackets'
import { type Guild, guildOf, isFull, presidentOf, writeLog } from './membership'
import { applicationsOf, tellApplicants, tellMember, tellWhoIsIn } from './news'
import { findNeighbour } from './town'

/**
 * Asked at once, over all guilds: with five waiting, a sixth is refused.
 */
const MOST_APPLICATIONS = 5

/** A new guild, with its founder as president. */
export function openGuild(world: World, look: Pick<Guild, 'name' | 'declaration' | 'banner'>, founder: Role): Guild {
  const guild: Guild = {
    ...look,
    uid: randomUUID(),
    exp: 0,
    active: [0, 0, 0, 0, 0, 0, 0],
    join: { level: 0, free: false },
    members: {},
    applicants: [],
    log: [],
  }
  // The guild must be in the shared list before `admit`, since `guildOf` searches there when the
  // founder's level and record are worked out.
  world.shared.guilds.push(guild)
  writeLog(guild, world.now(), guildLog.founded, founder.name)
  admit(world, guild, founder, GuildPostion.President)
  return guild
}

/** Takes somebody in who has no guild yet; what was asked of others is forgotten. */
export function admit(world: World, guild: Guild, role: Role, position: GuildPostion = GuildPostion.Member): void {
  // Neither room nor an earlier guild is checked here; callers do that. The membership is written
  // first, so that `settle` finds the new guild.
  guild.members[role.id] = { position, active: 0, joinTime: world.now() }
  // This guild is among them if the role had applied to it, which is how an accepted applicant
  // gets off its list.
  const asked = world.shared.guilds.filter(({ applicants }) => applicants.includes(role.id))
  for (const other of asked) forget(world, other, role.id)
  if (position !== GuildPostion.President) writeLog(guild, world.now(), guildLog.joined, role.name)
  tellWhoIsIn(world, guild)
  settle(world, role)
}

/** The player is in another guild now, or in none. */
export function settle(world: World, role: Role): void {
  // Done even for a role without a player, because the copied guild level has to follow; only the
  // messages below need somebody to receive them.
  tellMember(world, role)
  const player = world.playerOf(role)
  if (!player) return
  tellGuildTalk(player)
  tellPackets(player)
}

/** The guild goes on without that member; without any it is gone. */
export function leave(world: World, guild: Guild, role: Role): void {
  // Struck out before anybody is told, so that `settle` finds no guild and sets the level to 0.
  // Callers write the log beforehand.
  delete guild.members[role.id]
  if (!Object.keys(guild.members).length) world.shared.guilds = world.shared.guilds.filter(other => other !== guild)
  tellWhoIsIn(world, guild)
  settle(world, role)
}

/** Strikes an applicant off the list. */
export function forget(world: World, guild: Guild, uid: string): void {
  // A new array, not a change in place: `considerApplicants` is still walking through the old one
  // while names are struck, and would otherwise skip every other applicant.
  guild.applicants = guild.applicants.filter(applicant => applicant !== uid)
  tellApplicants(world, guild)
}

export function tellApplications(world: World, role: Role): void {
  world.playerOf(role)?.send(MsgSrvGuild.MyApplyRes, { apply: applicationsOf(world, role) })
}

/** Asks to be let in; some guilds need no asking. */
export function apply(player: Player, guild: Guild): void {
  const { role, world } = player
  if (guildOf(world, role)) return void refuse(player, guildRefusals.inGuild)
  if (guild.applicants.includes(role.id)) return void refuse(player, refusals.alreadyDone)
  if (role.player.level < guild.join.level) return void refuse(player, guildRefusals.notWanted)
  if (isFull(guild)) return void refuse(player, guildRefusals.full)
  // Comes before the limit on applications, so five open ones don't keep a player out of a guild
  // that takes anybody.
  if (guild.join.free) return void admit(world, guild, role)
  if (applicationsOf(world, role).list.length >= MOST_APPLICATIONS)
    return void refuse(player, guildRefusals.tooManyApplications)
  ask(world, guild, role)
  considerApplicants(world, guild)
}

/** Townsfolk who lead a guild answer everybody after a thought: they say yes while there is room. */
export function considerApplicants(world: World, guild: Guild): void {
  // Asked now and again after the wait: by then the president may be another, the guild disbanded
  // or the list empty. If two waits overlap, the first answers everybody and the second finds
  // nothing to do.
  const isWaiting = () => {
    const president = world.people.find(presidentOf(guild) ?? '')
    return !!president && isTownsfolk(president) && world.shared.guilds.includes(guild) && guild.applicants.length > 0
  }
  if (!isWaiting()) return
  later(() => {
    if (!isWaiting()) return
    for (const uid of guild.applicants) {
      // Room is looked at anew for each: with two places and three applicants, the first two get
      // in and the third is turned down.
      const applicant = world.people.find(uid)
      if (applicant && !isFull(guild)) admit(world, guild, applicant)
      else turnDown(world, guild, uid)
    }
  })
}

export function turnDown(world: World, guild: Guild, uid: string): void {
  // Struck off even if nobody is found by that id, so no dead entry stays behind.
  forget(world, guild, uid)
  const applicant = world.people.find(uid)
  if (applicant) tellApplications(world, applicant)
}

function ask(world: World, guild: Guild, role: Role): void {
  guild.applicants.push(role.id)
  tellApplications(world, role)
  tellApplicants(world, guild)
}

/** Somebody of the town would like to join a player's guild. */
export function welcomeNeighbour(world: World, guild: Guild): void {
  later(() => {
    // A guild disbanded during the wait gives false here and ends it like finding nobody.
    const neighbour = world.shared.guilds.includes(guild) && findNeighbour(world, guild)
    if (!neighbour) return
    if (guild.join.free) admit(world, guild, neighbour)
    else ask(world, guild, neighbour)
  })
}
