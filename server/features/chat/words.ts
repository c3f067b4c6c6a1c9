import { ChatLinkType, type ChatParams } from '#game/base/data/chat/records'

const LONGEST = 200
const MOST_PARAMS = 20
/** A whole summon result is the largest thing that players share. */
const LARGEST = 8000

/** What only the server writes: links lead into the client. */
const ownKinds: readonly number[] = [ChatLinkType.TYPE_LINK_ID, ChatLinkType.TYPE_STRING_LANG_ID]

/** What a player says, in one line, so that nobody fills the chat alone; null for what may not be sent. */
export function wordsOf(content: unknown, params: ChatParams | undefined): string | null {
  if (typeof content !== 'string' || content.length > LONGEST || !areShown(params)) return null
  return content.replace(/[\n\v\f\r\u0085\u2028\u2029]+/g, ' ').trim() || null
}

export function areShown(params: ChatParams | undefined): boolean {
  if (params === undefined || params === null) return true
  if (!Array.isArray(params) || params.length > MOST_PARAMS || JSON.stringify(params).length > LARGEST) return false
  return params.every(param => !param || (Number.isInteger(param.type) && !ownKinds.includes(param.type)))
}
