import { ChatLinkType, type ChatParam, type ChatParams, type ChatSender } from '#game/base/data/chat/records'
import { CommonTool } from '#game/base/util/tool/CommonTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { indexOf, parseItem, type ShownItem } from './showText'

/** The links that stand in the chat's input, in the order in which they were put there. */
export const linkData: ChatParam[] = []
/** The words that stand for each of them in the input. */
export const linkStrDic: string[] = []

const { TYPE_EQUIP_ID, TYPE_PROP_ID, TYPE_HERO_PART_ID, TYPE_SPICE_ID, TYPE_ROLE_ID } = ChatLinkType
const items: readonly number[] = [TYPE_EQUIP_ID, TYPE_PROP_ID, TYPE_HERO_PART_ID, TYPE_SPICE_ID]

export function clearLinks(): void {
  linkData.length = linkStrDic.length = 0
}

/** A text of the input with its links. */
export interface Words {
  text: string
  links: readonly ChatParam[]
  linkWords: readonly string[]
}

export const takeWords = (text: string): Words => ({ text, links: [...linkData], linkWords: [...linkStrDic] })

/** Answers the text that the input shall hold again. */
export function putBack({ text, links, linkWords }: Words): string {
  clearLinks()
  linkData.push(...links)
  linkStrDic.push(...linkWords)
  return text
}

export function dropLastLink(): void {
  linkData.pop()
  linkStrDic.length = linkData.length
}

export function addLinkData(value: unknown, type: number): void {
  linkData.push({ type, value })
}

function wordsFor({ type, value }: ChatParam): string {
  if (type === TYPE_ROLE_ID) return `[${(value as ChatSender).name}]`
  if (type !== TYPE_EQUIP_ID && type !== TYPE_PROP_ID) return ''
  return `[${LangTool.getStr(parseItem(value as ShownItem).tpl?.name)}]`
}

/** Puts the words of the links in place of their placeholders. */
export function getSendShowStr(text: string): string {
  return text.replace(/\{([^{}]+)\}/g, (mark, inner: string) => {
    const index = indexOf(inner)
    const link = linkData[index]
    return link ? (linkStrDic[index] = wordsFor(link)) : mark
  })
}

/** The input's text with another link behind it. */
export function insertLink(text: string, value: unknown, type: number): string {
  addLinkData(value, type)
  return getSendShowStr(`${text}{S${linkData.length - 1}}`)
}

interface Place {
  start: number
  end: number
  index: number
}

/** Where links stand in a text. Of several with the same words, the first words are those of the first link. */
function findLinks(text: string): Place[] {
  const seen = new Map<string, number>()
  const places: Place[] = []
  for (let start = text.indexOf('['); start >= 0; start = text.indexOf('[', start + 1)) {
    const words = linkStrDic.find(entry => entry && text.startsWith(entry, start))
    if (!words) continue
    const equal = [...linkStrDic.keys()].filter(index => linkStrDic[index] === words)
    const nth = seen.get(words) ?? 0
    seen.set(words, nth + 1)
    places.push({ start, end: start + words.length, index: equal[nth] ?? equal.at(-1)! })
    start += words.length - 1
  }
  return places
}

/** Puts something else in each place. */
function replacePlaces(text: string, places: readonly Place[], put: (place: Place) => string): string {
  let result = ''
  let at = 0
  for (const place of places) {
    result += text.slice(at, place.start) + put(place)
    at = place.end
  }
  return result + text.slice(at)
}

/** The part of the earlier text that an edit took away or wrote into. */
function changedPart(before: string, after: string, places: readonly Place[]): [from: number, to: number] {
  let from = 0
  while (from < before.length && before[from] === after[from]) from++
  let kept = 0
  const most = Math.min(before.length, after.length) - from
  while (kept < most && before.at(-1 - kept) === after.at(-1 - kept)) kept++
  const to = before.length - kept
  // "[a]" taken out of "[a][b]" may as well be "a][": whatever leaves the links whole is meant.
  for (let back = 0; from + kept === after.length && back <= from; back++) {
    const cut = places.some(place => !within(place, from - back, to - back) && touched(place, from - back, to - back))
    if (!cut) return [from - back, to - back]
    if (before[from - back - 1] !== before[to - back - 1]) break
  }
  return [from, to]
}

const touched = ({ start, end }: Place, from: number, to: number) => start < to && end > from
const within = ({ start, end }: Place, from: number, to: number) => start >= from && end <= to

/**
 * Keeps links whole while the player edits: whoever damages one loses it, and nothing else. Answers the text that the
 * input shall hold.
 */
export function keepLinksWhole(before: string, after: string): string {
  const places = findLinks(before)
  const [from, to] = changedPart(before, after, places)
  const hit = places.filter(place => touched(place, from, to))
  if (!hit.length) return after
  const gone = new Set(hit.map(({ index }) => index))
  for (const place of places) if (!hit.includes(place)) gone.delete(place.index)
  for (const index of [...gone].sort((a, b) => b - a)) {
    linkData.splice(index, 1)
    linkStrDic.splice(index, 1)
  }
  return hit.every(place => within(place, from, to)) ? after : replacePlaces(before, hit, () => '')
}

/** The content to send; fills the params with what its placeholders stand for. */
export function getSendStr(text: string, params: ChatParams): string {
  return replacePlaces(text, findLinks(text), ({ index }) => {
    const { type, value } = linkData[index]!
    params[index] = { type, value: items.includes(type) ? CommonTool.deepCopyBase(value as object) : value }
    return `{S${index}}`
  })
}
