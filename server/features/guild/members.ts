/*
 * Carries out what members decide about one another: posts, removal, handing over, taking over,
 * leaving, disbanding, and answers to applicants. Each request first passes `guildWhere` or
 * `memberBelow`, which refuse by themselves and return null, so the code after them just stops.
 * Posts are compared as numbers, the greater standing higher. A change is made on the shared
 * guild, then logged, then told, since the messages are built from the guild as it stands and
 * carry its log.
 */
import { GuildPostion, postNames } from '#game/base/data/guild/records'
import { MsgSrvGuild } from '#game/base/msg/MsgDef'
import { TplType } from '#game/base/tpl/TplType'
import { guildLog, guildRefusals } from '../../../content/tables/guild'
import { DAY } from '../../calendar'
import type { Feature, Player, Role } from '../../feature'
import { isTownsfolk, lastSeen } from '../../neighbours'
import { refuse } from '../../refuse'
import { rowsOf } from '../../rows'
import type { World } from '../../world'
import { admit, considerApplicants, leave, settle, tellApplications, turnDown, welcomeNeighbour } from './joining'
import { type Guild, guildOf, guildWhere, isFull, membersOf, presidentOf, showMembers, writeLog } from './membership'
import { tellApplicants, tellBasic, tellMember, tellWhoIsIn } from './news'

const { Member, Elder, VicePresident, President } = GuildPostion

/**
 * How many may hold a post at once. `appoint` is called only with these two; any other post has no
 * entry to compare with.
 */
const places: Readonly<Record<number, number>> = { [Elder]: 4, [VicePresident]: 2 }
/** A president who stays away for so long loses the post to whoever asks for it. */
const AWAY = 7 * DAY

/** Another member of the player's guild, below whom the player may decide about. */
function memberBelow(player: Player, least: GuildPostion, uid: unknown): { guild: Guild; other: Role } | null {
  const guild = guildWhere(player, least)
  if (!guild) return null
  // The id comes from the client and is compared strictly, so whatever isn't the id of a member
  // finds nobody and ends in a refusal.
  const other = membersOf(player.world, guild).find(({ id }) => id === uid)
  // Strictly below: an elder can't decide about another elder, and nobody about themselves.
  if (other && guild.members[other.id]!.position < guild.members[player.role.id]!.position) return { guild, other }
  refuse(player)
  return null
}

function setPost(world: World, guild: Guild, role: Role, position: GuildPostion): void {
  guild.members[role.id]!.position = position
  // A new president has an event of its own with only the name; any other post, plain membership
  // included, is logged with the post's name as well.
  const [event, ...more] = position === President ? [guildLog.president] : [guildLog.post, postNames[position]]
  writeLog(guild, world.now(), event, role.name, ...more)
  tellWhoIsIn(world, guild)
  // The guild has its new list by now. The one concerned also needs the whole record, as the list
  // of applicants is filled only for those who decide about them.
  tellMember(world, role)
}

function appoint(player: Player, uid: string, position: GuildPostion): void {
  // The empty object lets null be taken apart; both parts are then undefined, and `memberBelow`
  // has already refused.
  const { guild, other } = memberBelow(player, President, uid) ?? {}
  if (!guild || !other) return
  // Counted before the change: with two vice presidents a third is refused. An elder who rises
  // frees the elder's place, for a member has just one position.
  const held = Object.values(guild.members).filter(member => member.position === position).length
  if (guild.members[other.id]!.position === position) refuse(player)
  else if (held >= places[position]!) refuse(player, guildRefusals.postsTaken)
  else setPost(player.world, guild, other, position)
}

function recall(player: Player, uid: string, position: GuildPostion): void {
  const { guild, other } = memberBelow(player, President, uid) ?? {}
  if (!guild || !other) return
  // The post must be exactly the one named, so recalling an elder doesn't touch a vice president.
  // Whoever is recalled becomes a plain member, not the next post down.
  if (guild.members[other.id]!.position === position) setPost(player.world, guild, other, Member)
  else refuse(player)
}

function succeed(world: World, guild: Guild, former: Role | undefined, next: Role): void {
  if (former) {
    // Lowered before the other rises, because `presidentOf` takes the first president it finds and
    // there must not be two. `setPost` then tells the whole guild, the former president included.
    guild.members[former.id]!.position = Member
    tellMember(world, former)
  }
  setPost(world, guild, next, President)
  // The post may have gone to somebody of the town, who then answers the applicants still waiting.
  considerApplicants(world, guild)
}

/** The player who stands highest after a president that is gone may take over. */
function impeach(player: Player): void {
  const { role, world } = player
  const guild = guildWhere(player)
  if (!guild) return
  // Undefined if there is no president to be found; the wait is then skipped and the post is open
  // at once.
  const president = world.people.find(presidentOf(guild) ?? '') ?? undefined
  if (president === role) return void refuse(player)
  // Exactly seven days are enough; anything less is refused.
  if (president && world.now() - lastSeen(world, president) < AWAY) return void refuse(player, guildRefusals.stillHere)
  const own = guild.members[role.id]!.position
  // Neither the president nor townsfolk stand in the way. Only a strictly higher post does, so of
  // two elders without a vice president above them, whoever asks first gets it.
  const players = membersOf(world, guild).filter(other => other !== president && !isTownsfolk(other))
  if (players.some(({ id }) => guild.members[id]!.position > own)) return void refuse(player, guildRefusals.notYourPost)
  succeed(world, guild, president, role)
}

function handle(player: Player, uid: string, agree: boolean): void {
  const { world } = player
  const guild = guildWhere(player, VicePresident)
  if (!guild) return
  // Only somebody on the list can be let in, so an id sent by the client can't bring in a role
  // that never asked.
  const applicant = guild.applicants.includes(uid) ? world.people.find(uid) : null
  if (!applicant) return void refuse(player)
  // Room matters only for a yes: a full guild can still turn people down, and an applicant refused
  // for lack of room stays on the list.
  if (agree && isFull(guild)) return void refuse(player, guildRefusals.full)
  if (agree) return void admit(world, guild, applicant)
  turnDown(world, guild, uid)
}

function quit(player: Player): void {
  const guild = guildWhere(player)
  if (!guild) return
  // Keeps the guild from being left without a president; alone with townsfolk, the way out is to
  // disband or hand over.
  if (guild.members[player.role.id]!.position === President) return void refuse(player, guildRefusals.handOver)
  // Written before leaving, so that those who stay get the entry with the message that `leave`
  // sends them.
  writeLog(guild, player.now(), guildLog.left, player.role.name)
  leave(player.world, guild, player.role)
}

/** Only whoever is alone with townsfolk may close the doors. */
function disband(player: Player): void {
  const { world, role } = player
  const guild = guildWhere(player, President)
  if (!guild) return
  const members = membersOf(world, guild)
  if (members.some(other => other !== role && !isTownsfolk(other))) return void refuse(player, guildRefusals.notAlone)
  // Emptied along with the guild's end, but remembered, so that the applicants can be told below.
  const asking = guild.applicants.splice(0).flatMap(uid => world.people.find(uid) ?? [])
  world.shared.guilds = world.shared.guilds.filter(other => other !== guild)
  // The memberships still stand in the guild object, but `guildOf` looks only in the shared list,
  // so each member is now found to have none.
  for (const member of members) settle(world, member)
  for (const applicant of asking) tellApplications(world, applicant)
}

/** Who belongs to a guild, and who decides about what in it. */
export const guildMembers: Feature = {
  /** Somebody of the town who is still free hears of a player's guild. */
  newDay: (role, { world }) => {
    // Only the president's new day counts, so the other members' days don't bring more neighbours.
    const guild = guildOf(world, role)
    if (guild && presidentOf(guild) === role.id) welcomeNeighbour(world, guild)
  },
  handlers: {
    [MsgSrvGuild.GuildMemberReq]: player => {
      const guild = guildWhere(player)
      if (guild) player.send(MsgSrvGuild.GuildMemberRes, { members: showMembers(player.world, guild) })
    },
    [MsgSrvGuild.SetJoinConditionReq]: (player, { join }) => {
      const guild = guildWhere(player, VicePresident)
      if (!guild) return
      // A missing `join` leaves both undefined, which the check below refuses.
      const { level, free } = join ?? {}
      // The number of rows serves as the highest level: with 100 rows, 0 to 100 pass and 101 is
      // refused.
      const top = rowsOf(TplType.MasterUpGrade).length
      if (!Number.isInteger(level) || level < 0 || level > top || typeof free !== 'boolean') return void refuse(player)
      guild.join = { level, free }
      tellBasic(player.world, guild)
    },
    [MsgSrvGuild.GuildClearApplyListReq]: player => {
      const guild = guildWhere(player, VicePresident)
      if (!guild) return
      // Taken off the list first, so that the applications sent to each applicant no longer name
      // this guild.
      const applicants = guild.applicants.splice(0)
      tellApplicants(player.world, guild)
      for (const uid of applicants) {
        const applicant = player.world.people.find(uid)
        if (applicant) tellApplications(player.world, applicant)
      }
    },
    // A missing `agree` counts as no.
    [MsgSrvGuild.HandleGuildApplyReq]: (player, { uid, agree }) => handle(player, uid, !!agree),
    [MsgSrvGuild.KickOutMemberReq]: (player, { uid }) => {
      // An elder's post is enough to ask, but `memberBelow` still limits it to those who stand
      // lower.
      const { guild, other } = memberBelow(player, Elder, uid) ?? {}
      if (!guild || !other) return
      writeLog(guild, player.now(), guildLog.removed, other.name, player.role.name)
      leave(player.world, guild, other)
    },
    [MsgSrvGuild.AppointVicePresidentReq]: (player, { uid }) => appoint(player, uid, VicePresident),
    [MsgSrvGuild.RecallVicePresidentReq]: (player, { uid }) => recall(player, uid, VicePresident),
    [MsgSrvGuild.AppointElderReq]: (player, { uid }) => appoint(player, uid, Elder),
    [MsgSrvGuild.RecallElderReq]: (player, { uid }) => recall(player, uid, Elder),
    [MsgSrvGuild.AbdicatePresidentReq]: (player, { uid }) => {
      // The president who hands over becomes a plain member, whatever post the successor held.
      const { guild, other } = memberBelow(player, President, uid) ?? {}
      if (guild && other) succeed(player.world, guild, player.role, other)
    },
    [MsgSrvGuild.ImpeachPresidentReq]: impeach,
    [MsgSrvGuild.QuitGuildReq]: quit,
    [MsgSrvGuild.DisbandGuildReq]: disband,
  },
}
