import type { ChatItem, ChatSender } from '#game/base/data/chat/records'
import { MsgSrvChat } from '#game/base/msg/MsgDef'
import { TplType } from '#game/base/tpl/TplType'
import type {} from '#game/play/chat/messages'
import '../../../content/tables/chat'
import { guildRefusals } from '../../../content/tables/guild'
import { refusals } from '../../../content/tables/texts'
import type { Feature, Player, Role } from '../../feature'
import { isHere, later, say } from '../../neighbours'
import { refuse } from '../../refuse'
import { globalNumber, rowsOf } from '../../rows'
import { countDeed } from '../../tasks/groups'
import type { World } from '../../world'
import { guildOf } from '../guild/membership'
import { areShown, wordsOf } from './words'

declare module '../../feature' {
  interface Role {
    /** When the player last spoke in a channel. */
    spoke: number
  }
}

/** Where a player is in a channel: whoever is in the same room hears the others; null is nowhere. */
const rooms: Readonly<Record<number, (world: World, role: Role) => string | null>> = {
  1: (world, role) => guildOf(world, role)?.uid ?? null,
  // This server, the tournament, all servers, and across servers.
  2: (_world, { srvId }) => String(srvId),
  5: () => '',
  12: () => '',
  20: () => '',
}
export const GUILD = 1
const STREET = 2
/** Notices that players post: a replay, and what they summoned. */
const shared = [20025, 20031, 20032, 20033, 20034]
/** Seconds between two messages. */
const PAUSE = 1206
const KEPT = 50

/** What was said lately, by channel and room. It is forgotten with the server. */
const said = new WeakMap<World, Map<string, ChatItem[]>>()

function itemsOf(world: World, channel: number, room: string): ChatItem[] {
  let talks = said.get(world)
  if (!talks) said.set(world, (talks = new Map()))
  const key = `${channel} ${room}`
  let items = talks.get(key)
  if (!items) talks.set(key, (items = channel === STREET ? smallTalk(world) : []))
  return items
}

/** What was said where the player is now: nothing, if it is nowhere. */
function talkAround({ role, world }: Player, channel: number): ChatItem[] {
  const room = rooms[channel]!(world, role)
  return room === null ? [] : itemsOf(world, channel, room)
}

/** For players who came to another guild. */
export const tellGuildTalk = (player: Player): void =>
  player.send(MsgSrvChat.ChatPublicHistoryResp, { channel: GUILD, itemList: talkAround(player, GUILD) })

/** Somebody, as the chat shows who speaks. */
export const senderOf = ({ id, name, srvId, sex, player }: Role): ChatSender => ({
  id,
  uid: id,
  name,
  srvId,
  sex,
  level: player.level,
  headIcon: player.headIcon,
  headFrame: player.headFrame,
})

/** Whoever comes first finds the street talking. */
function smallTalk(world: World): ChatItem[] {
  const lines = new Set(Array.from({ length: 5 }, () => say('street')))
  const neighbours = neighboursUp(world)
  return [...lines].map((content, index) => ({
    channel: STREET,
    sender: senderOf(neighbours[(index * 7) % neighbours.length]!),
    content,
  }))
}

const neighboursUp = (world: World) => world.people.townsfolk().filter(role => isHere(world, role))

/** Says something in a channel, as if that role had written it. */
export function post(world: World, speaker: Role, message: Omit<ChatItem, 'sender'>): void {
  const { channel } = message
  const room = rooms[channel]!(world, speaker)
  if (room === null) return
  const item = { ...message, sender: senderOf(speaker) }
  const items = itemsOf(world, channel, room)
  items.push(item)
  if (items.length > KEPT) items.shift()
  for (const other of world.roles.all())
    if (rooms[channel]!(world, other) === room) world.playerOf(other)?.send(MsgSrvChat.ChatPublicItemResp, { item })
}

function mayNotSpeak({ role, now }: Player, channel: number): number | null {
  const { openLevel = 0 } = rowsOf(TplType.ChatChannelLevel).find(row => row.channel === channel) ?? {}
  if (role.player.level < openLevel) return refusals.tooYoungToSpeak
  const pause = globalNumber(PAUSE) * 1000
  // The clock may have been ahead when the player last spoke.
  return Math.abs(now() - role.spoke) < pause ? refusals.speaksTooFast : null
}

/** Players talk in the channels, and now and then somebody of the town has something to say to it. */
export const chat: Feature = {
  newRole: role => {
    role.spoke = 0
  },
  enter: player => {
    for (const channel of Object.keys(rooms).map(Number)) {
      const itemList = talkAround(player, channel)
      if (itemList.length) player.send(MsgSrvChat.ChatPublicHistoryResp, { channel, itemList })
    }
  },
  handlers: {
    [MsgSrvChat.ChatSendPublicReq]: (player, { channel, content, contentId = 0, params }) => {
      const { role, world } = player
      if (!Number.isInteger(channel) || !Object.hasOwn(rooms, channel)) return void refuse(player)
      if (rooms[channel]!(world, role) === null) return void refuse(player, guildRefusals.noGuild)
      const words = contentId ? null : wordsOf(content, params)
      if (contentId ? !shared.includes(contentId) || !areShown(params) : !words)
        return void refuse(player, refusals.unsayable)
      const refusal = mayNotSpeak(player, channel)
      if (refusal) return void refuse(player, refusal)
      role.spoke = player.now()
      countDeed(role, 'chat')
      player.send(MsgSrvChat.MyLastChatTimeResp, { lastChatTime: role.spoke })
      post(world, role, { channel, params, ...(words ? { content: words } : { contentId }) })
      if (channel === STREET && Math.random() < 0.6)
        later(() => {
          const neighbours = neighboursUp(world)
          const listener = neighbours[Math.floor(Math.random() * neighbours.length)]
          if (listener) post(world, listener, { channel, content: say('reply', role.name) })
        })
    },
  },
}
