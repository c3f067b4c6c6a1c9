import { ChatLinkType, type ChatParams } from '#game/base/data/chat/records'
import { TplType } from '#game/base/tpl/TplType'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'
import * as links from './inputLinks'
import { share } from './share'
import { getShowStr, parseItem } from './showText'

const tagColors = ['#829c60', '#829c60', '#ce964f', '#9661ba', '#c96883']

/**
 * The format of chat texts. A content holds placeholders, "{S0}" for the first param, and emoji, "{!3}" for the third;
 * with a content id it is the text of a system notice instead.
 */
export const ChatContentTool = {
  ...links,
  ...share,
  getShowStr,
  parseItem,

  /** The text of a system notice, empty for one that no table knows. Its link, if it has one, goes into the params. */
  parseSystemContent(id: number, params: ChatParams): string {
    const row = Game.tpl.getInfo(TplType.SystemNotice, id)
    if (!row) return ''
    if (row.link) {
      const [index = 0, actionId, lang] = row.link.split(':').map(Number)
      const old = params[index]
      if (old?.type !== ChatLinkType.TYPE_LINK_ID) {
        const value = { actionId, text: LangTool.getStr(lang), ...(old ? { params: old } : {}) }
        params[index] = { type: ChatLinkType.TYPE_LINK_ID, value }
      }
    }
    return LangTool.getStr(row.content)
  },

  /** What a message or a piece of news shows, whoever wrote it. */
  showMessage(
    { content = '', contentId, params }: { content?: string; contentId?: number; params: ChatParams },
    emojiHeight?: number,
  ) {
    const text = contentId ? ChatContentTool.parseSystemContent(contentId, params) : content
    return getShowStr(text, params, !!contentId, emojiHeight)
  },

  /** Of a notice's kind. */
  getSysTagColor: (prefixType: number | null | undefined): string | undefined => tagColors[prefixType ?? 0],
}
