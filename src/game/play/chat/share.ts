/*
 * Packs heroes, battle results and summons into params and sends them as public chat messages. The
 * place of a param matters, because placeholders refer to it by index. Videos and summons go
 * through tryPost, which asks first whether the channel is open to the player and answers whether
 * the message went out; the hero and war result shares post directly and answer nothing.
 */
import { ChatLinkType } from '#game/base/data/chat/records'
import type { HeroRow } from '#game/base/data/rows/heroes'
import { MsgSrvChat } from '#game/base/msg/MsgDef'
import type { MsgBody } from '#game/base/msg/message'
import { ItemType } from '#game/base/util/def/Type'
import { Game } from '#game/Game'
import type { BattleStory } from '../battle/record'
import type { Summoned } from '../heroCall/messages'

type Message = Omit<MsgBody<typeof MsgSrvChat.ChatSendPublicReq>, 'channel'>

/** Rows of the system notices. */
const notices = { replay: 20025, oneSummon: 20031, summons: 20032, hero: 20033, twins: 20034 } as const

/**
 * Message leaves the channel out, so the spread brings no second one.
 */
const post = (channel: number, message: Message) =>
  Game.msg.sendSrv(MsgSrvChat.ChatSendPublicReq, { channel, ...message })

/** Posts only where the player may speak, and says otherwise why not. */
function tryPost(channel: number, message: Message): boolean {
  if (!Game.data.chat.checkChannelCanSend(channel, true)) return false
  post(channel, message)
  return true
}

/**
 * A function, so that the name is read anew for each share.
 */
const sharedBy = () => ({ shareUserName: Game.data.player.name })

/** What other features post into the chat. */
export const share = {
  /** `displayUid`: what the server calls the picture of the hero as it is now. */
  shareHeroChat(heroUid: string, displayUid: string, channel: number): void {
    // The hero must be in the bag, or this throws. Name and quality travel along because
    // showText.ts draws the link from them alone.
    const { name1, quality } = Game.data.bag.getItem(heroUid, ItemType.Hero)!.tpl as HeroRow
    const value = { uid: displayUid, name: name1, quality }
    post(channel, { content: '{S0}', params: [{ type: ChatLinkType.TYPE_HERO_SHARE_ID, value }] })
  },

  shareWarResult(summary: unknown, channel: number): void {
    // The small letter in {s0} does no harm: indexOf in showText.ts skips the first character and
    // reads 0.
    post(channel, {
      content: '我分享了资格赛中的傲人战绩{s0}',
      params: [{ type: ChatLinkType.TYPE_SHARE_WAR_RESULT_ID, value: summary }],
    })
  },

  shareVideo(
    channel: number,
    { story, name1, name2, replayUid }: { replayUid: string; story: BattleStory; name1: string; name2: string },
  ): boolean {
    // Keep the order: the story is param 0, the names are 1 and 2, the replay is 3. The last
    // becomes a link, and its value holds only the id of the replay.
    return tryPost(channel, {
      contentId: notices.replay,
      params: [
        { type: ChatLinkType.TYPE_SHARE_VIDEO_SRC, value: story },
        { type: ChatLinkType.TYPE_STRING, value: name1 },
        { type: ChatLinkType.TYPE_STRING, value: name2 },
        { type: ChatLinkType.TYPE_SHARE_VIDEO_PLAY, value: { replayUid } },
      ],
    })
  },

  shareHeroCallTen(channel: number, results: readonly Summoned[]): boolean {
    // One result takes row 20031; any other count, such as ten, takes 20032.
    return tryPost(channel, {
      contentId: results.length === 1 ? notices.oneSummon : notices.summons,
      params: [{ type: ChatLinkType.TYPE_HEROCALL_SHARE_RESULT, value: { ...sharedBy(), data: results } }],
    })
  },

  shareHeroCallGold(channel: number, result: Summoned): boolean {
    // The second param is only the hero's tid, from which the reader's side looks up the name.
    return tryPost(channel, {
      contentId: result.dup ? notices.twins : notices.hero,
      params: [
        { type: ChatLinkType.TYPE_HEROCALL_SHARE_GOLD, value: { ...sharedBy(), data: result } },
        { type: ChatLinkType.TYPE_HEROCALL_SHARE_HERO_NAME, value: result.tid },
      ],
    })
  },
}
