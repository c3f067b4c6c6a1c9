/*
 * Runs the daily red packets of guilds: a player sends one by kind or opens one by uid, and
 * townsfolk join in through callbacks handed to later. The packets belong to the guild and are
 * shared by its members, while each role keeps its own draws and the kinds it has sent. A changed
 * role record is told to its player with tellOwn, and new takers go out through tellAllPackets.
 * Both sides start afresh separately: sharedDay empties the guilds, newDay resets the role.
 */
import type { GuildPacket } from '#game/base/data/guild/records'
import { MsgSrvGuild } from '#game/base/msg/MsgDef'
import { TplType } from '#game/base/tpl/TplType'
import { guildRefusals } from '../../../content/tables/guild'
import { refusals } from '../../../content/tables/texts'
import { freshDice } from '../../battle/dice'
import type { Feature, Player, Role } from '../../feature'
import { reward } from '../../goods/bag'
import { isTownsfolk, later } from '../../neighbours'
import { refuse } from '../../refuse'
import { findRow, globalNumber, rowOf, rowsOf } from '../../rows'
import type { World } from '../../world'
import { givePacket, packetsFor, tellAllPackets, tellPackets } from './givenPackets'
import { type Guild, guildOf, guildWhere, membersOf } from './membership'

declare module '../../feature' {
  interface Role {
    /** Today's, in whichever guild. */
    packets: {
      drawn: number
      /** By kind. */
      sent: Record<string, boolean>
    }
  }
}

/** A global parameter. */
const A_DAY = 10030
/** Townsfolk who give one in a day, and who take a share of each. */
const TOWN_GIVES = 3
const TOWN_TAKES = 2

/**
 * benefitMap is sent turned round: every kind in the table gets an entry, true until the role has
 * sent it, whereas sent holds only kinds already used.
 */
const ownState = ({ packets: { drawn, sent } }: Role) => ({
  drawTime: drawn,
  benefitMap: Object.fromEntries(rowsOf(TplType.GuildEnevelope).map(({ id }) => [id, !sent[id]])),
  sendMap: sent,
})

const tellOwn = ({ role, send }: Player) => send(MsgSrvGuild.EnvelopeMyDataRes, { envelope: ownState(role) })

const townsfolkIn = (world: World, guild: Guild) => membersOf(world, guild).filter(isTownsfolk)

function openPacket(player: Player, uid: string): void {
  const { role, world } = player
  const guild = guildWhere(player)
  if (!guild) return
  // The search covers what packetsFor yields for this role, so a uid outside that list is refused
  // like an unknown one.
  const packet = packetsFor(guild, role).find(packet => packet.uid === uid)
  if (!packet) return void refuse(player)
  if (packet.takers.some(taker => taker.uid === role.id)) return void refuse(player, refusals.alreadyDone)
  if (packet.takers.length >= packet.total) return void refuse(player, guildRefusals.emptied)
  // A_DAY is the key of the parameter, not the limit itself; globalNumber looks the limit up.
  if (role.packets.drawn >= globalNumber(A_DAY)) return void refuse(player, guildRefusals.enoughPackets)
  // Taker and draw are recorded before the reward is handed out, so a repeated request for this
  // uid ends at the alreadyDone check.
  packet.takers.push({ uid: role.id, name: role.name })
  role.packets.drawn++
  tellOwn(player)
  tellAllPackets(world, guild)
  player.send(MsgSrvGuild.EnvelopeGetRes, { uid })
  reward(player, rowOf(TplType.GuildEnevelope, packet.tid).share)
}

/** The guild fills it: a player only says when. */
function give(player: Player, tid: number): void {
  const { role, world } = player
  const guild = guildWhere(player)
  if (!guild) return
  const row = findRow(TplType.GuildEnevelope, tid)
  if (!row) return void refuse(player)
  if (role.packets.sent[row.id]) return void refuse(player, refusals.alreadyDone)
  role.packets.sent[row.id] = true
  tellOwn(player)
  const packet = givePacket(world, guild, role, row.id)
  reward(player, row.rwd)
  later(() => letTownTake(world, guild, packet))
}

function letTownTake(world: World, guild: Guild, packet: GuildPacket): void {
  // The first two townsfolk in member order are considered; one who has already taken is skipped,
  // and nobody further down the list steps in.
  for (const { id, name } of townsfolkIn(world, guild).slice(0, TOWN_TAKES))
    if (!packet.takers.some(({ uid }) => uid === id)) packet.takers.push({ uid: id, name })
  tellAllPackets(world, guild)
}

/** Somebody is glad that a player came. */
function welcome(world: World, role: Role): void {
  const guild = world.isOnline(role) && guildOf(world, role)
  if (!guild) return
  const given = (guild.packets ?? []).map(({ sender }) => sender.id)
  const glad = townsfolkIn(world, guild).filter(({ id }) => !given.includes(id))
  const giver = glad[0]
  // The difference is the number of townsfolk who gave today. With 10 in the guild and 7 still
  // glad, 3 have given, which reaches TOWN_GIVES, so no further packet appears.
  if (!giver || townsfolkIn(world, guild).length - glad.length >= TOWN_GIVES) return
  const [kind] = freshDice().pick(rowsOf(TplType.GuildEnevelope), 1)
  givePacket(world, guild, giver, kind!.id)
}

/** Red packets: each member takes one share of each. */
export const guildPackets: Feature = {
  newRole: role => {
    role.packets = { drawn: 0, sent: {} }
  },
  newDay: role => {
    role.packets = { drawn: 0, sent: {} }
  },
  sharedDay: ({ guilds }) => {
    for (const guild of guilds) guild.packets = []
  },
  guildRecord: ({ role }) => ({ envelope: ownState(role) }),
  enter: player => {
    tellPackets(player)
    const { role, world } = player
    later(() => welcome(world, role))
  },
  handlers: {
    [MsgSrvGuild.EnvelopeGetReq]: (player, { uid }) => openPacket(player, uid),
    [MsgSrvGuild.EnvelopeFuliReq]: (player, { tid }) => give(player, tid),
  },
}
