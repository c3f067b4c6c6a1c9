/*
 * Handles what members give to their guild and the chests that its activity opens. A donation
 * costs the player something, adds to their own activity and, through work, to the guild's;
 * openChest then checks that activity. The role keeps the day's count and opened chests, so
 * changing guild doesn't reset them. Townsfolk add their share in sharedDay.
 */
import type { GuildDonations } from '#game/base/data/guild/records'
import { MsgSrvGuild } from '#game/base/msg/MsgDef'
import { TplType } from '#game/base/tpl/TplType'
import { guildLog, guildRefusals } from '../../../content/tables/guild'
import { refusals } from '../../../content/tables/texts'
import { Dice } from '../../battle/dice'
import type { Feature, Player } from '../../feature'
import { reward } from '../../goods/bag'
import { pay } from '../../goods/pay'
import { isTownsfolk } from '../../neighbours'
import { refuse } from '../../refuse'
import { findRow, globalNumber, rowsOf } from '../../rows'
import { countDeed } from '../../tasks/groups'
import { guildWhere, membersOf, writeLog } from './membership'
import { tellWhoIsIn, work } from './news'

declare module '../../feature' {
  interface Role {
    /** Today's, in whichever guild. */
    guildDonations: GuildDonations
  }
}

/** A global parameter. */
const A_DAY = 10002

function donate(player: Player, tid: number): void {
  const { role, world } = player
  const guild = guildWhere(player)
  if (!guild) return
  const row = findRow(TplType.GuildDonate, tid)
  if (!row) return void refuse(player)
  // The limit is checked before pay, so a refused donation costs nothing.
  if (role.guildDonations.donateTimes >= globalNumber(A_DAY)) return void refuse(player, guildRefusals.donated)
  if (!pay(player, row.cost)) return
  role.guildDonations.donateTimes++
  guild.members[role.id]!.active += row.active
  countDeed(role, 'guildDonation')
  // The log's text id is the base plus the row's id, so each row needs a text at that offset.
  writeLog(guild, world.now(), guildLog.donated + row.id, role.name)
  work(world, guild, row.exp, row.active)
  tellWhoIsIn(world, guild)
  player.send(MsgSrvGuild.MyDonateRes, { donate: role.guildDonations })
  player.send(MsgSrvGuild.MyPerformance, { performance: guild.members[role.id]! })
  reward(player, row.rwd)
}

function openChest(player: Player, boxId: number): void {
  const guild = guildWhere(player)
  if (!guild) return
  const chest = findRow(TplType.GuildDonateActiveRwd, boxId)
  const { boxRecord } = player.role.guildDonations
  if (!chest) return void refuse(player)
  if (boxRecord[chest.id]) return void refuse(player, refusals.alreadyDone)
  // A chest that asks for 80 opens at exactly 80, not at 79.
  if (guild.active[0]! < chest.active) return void refuse(player, refusals.notYet)
  // Marked before the reward, so asking again the same day is refused.
  boxRecord[chest.id] = true
  player.send(MsgSrvGuild.MyDonateRes, { donate: player.role.guildDonations })
  reward(player, chest.rwd)
}

/** What members give, and what it brings all of them. */
export const guildDonations: Feature = {
  newRole: role => {
    role.guildDonations = { donateTimes: 0, boxRecord: {} }
  },
  newDay: role => {
    role.guildDonations = { donateTimes: 0, boxRecord: {} }
  },
  /** Townsfolk bring something each morning; what, is up to the day. */
  sharedDay: ({ guilds, day }, { world, now }) => {
    const rows = rowsOf(TplType.GuildDonate)
    for (const guild of guilds)
      for (const [index, role] of membersOf(world, guild).entries()) {
        if (!isTownsfolk(role)) continue
        // The seed makes the roll repeatable: day 3 and index 4 give 304 each time. Seeds of
        // different days don't meet while a guild has at most 100 members. The chance of 80 picks
        // the first row, otherwise the second, so the table needs both.
        const row = new Dice(day * 100 + index).chance(80) ? rows[0]! : rows[1]!
        // Nothing is paid here, and the role's own donation count doesn't move.
        guild.members[role.id]!.active += row.active
        writeLog(guild, now, guildLog.donated + row.id, role.name)
        work(world, guild, row.exp, row.active)
      }
  },
  guildRecord: ({ role }) => ({ donate: role.guildDonations }),
  handlers: {
    [MsgSrvGuild.DoDonateReq]: (player, { tid }) => donate(player, tid),
    [MsgSrvGuild.GetBuildChestReq]: (player, { boxId }) => openChest(player, boxId),
  },
}
