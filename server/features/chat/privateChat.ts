import type { ChatParams, PrivateHistory } from '#game/base/data/chat/records'
import { MsgSrvChat } from '#game/base/msg/MsgDef'
import type {} from '#game/play/chat/messages'
import { refusals } from '../../../content/tables/texts'
import { noLater } from '../../clock'
import type { Feature, Player, Role } from '../../feature'
import { isTownsfolk, later, say } from '../../neighbours'
import { refuse } from '../../refuse'
import type { World } from '../../world'
import { wordsOf } from './words'

declare module '../../feature' {
  interface Role {
    /** What was said between friends, by the friend; the client marks its own words. */
    talks: Record<string, PrivateHistory[]>
  }
}

/** The words that are remembered of each conversation. */
const KEPT = 50
/** A client's clock may be behind by as much: what was read as it came must not be newer than the client's note of that. */
const BEHIND = 500

function note(role: Role, partner: string, line: PrivateHistory): void {
  role.talks[partner] = [...(role.talks[partner] ?? []), line].slice(-KEPT)
}

/** Somebody says something to a friend, who may be away. */
export function tell(world: World, from: Role, to: Role, content: string, params?: ChatParams): void {
  const t = world.now()
  note(from, to.id, { c: content, p: params, i: true, t })
  note(to, from.id, { c: content, p: params, t: t - BEHIND })
  world.changed(to)
  const news = { fromId: from.id, fromZoneCode: `S${from.srvId}`, content, params }
  world.playerOf(to)?.send(MsgSrvChat.ChatPrivateItemResp, news)
}

function talk(player: Player, toId: string, content: string, params?: ChatParams): void {
  const { role, world } = player
  const partner = world.people.find(toId)
  const words = wordsOf(content, params)
  if (!partner || !words) return void refuse(player, refusals.unsayable)
  if (!role.friends.includes(partner.id)) return void refuse(player, refusals.notFriends)
  tell(world, role, partner, words, params)
  if (isTownsfolk(partner)) later(() => role.friends.includes(toId) && tell(world, partner, role, say('answer')))
}

/** Friends talk. */
export const privateChat: Feature = {
  newRole: role => {
    role.talks = {}
  },
  clockBack: ({ talks }, now) => noLater(now, 't', Object.values(talks).flat()),
  handlers: {
    [MsgSrvChat.ChatSendPrivateReq]: (player, { toId, content, params }) => talk(player, toId, content, params),
    [MsgSrvChat.ChatPrivateDeleteReq]: ({ role }, { uid }) => void delete role.talks[uid],
  },
}
