import { escapeRichText } from '#engine'
import type { ItemRecord } from '#game/base/data/bag/records'
import { ChatLinkType, type ChatParam, type ChatParams } from '#game/base/data/chat/records'
import type { ItemRow } from '#game/base/data/rows/items'
import { TplType } from '#game/base/tpl/TplType'
import { ColorType, ItemType, QualityType } from '#game/base/util/def/Type'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'
import type { BattleStory } from '../battle/record'
import { VideoTool } from '../video/VideoTool'

/** An item that somebody shows, with its table row once that is found. */
export type ShownItem = ItemRecord & { tpl?: Pick<ItemRow, 'name' | 'quality'> | null }

const itemTables = {
  [ItemType.Wealth]: TplType.Wealth,
  [ItemType.Equip]: TplType.Equip,
  [ItemType.Prop]: TplType.Prop,
  [ItemType.Frag]: TplType.Fragment,
  [ItemType.Spices]: TplType.Spices,
  [ItemType.Badge]: TplType.Badge,
} as const satisfies Record<number, string>

export function parseItem(value: ShownItem): ShownItem {
  const table = itemTables[value.type as keyof typeof itemTables]
  if (!table || value.tpl) return value
  return { ...value, tpl: Game.tpl.getInfo(table, value.tid) }
}

/** Whatever came from a player: it shows as it stands. */
const plain = (text: unknown) => escapeRichText(String(text))
/** Names hold no markup, and a modified client may send any. */
const nameOf = (name: unknown) => plain(LangTool.getStr(name as string | number | null))
const coloured = (text: string, color: string) => `<color=${color}>${text}</color>`
const qualityColor = (quality: unknown) => (ColorType as Record<string, string>)[`TextQ${quality}`] ?? ColorType.TextQ1

/** What a placeholder shows; `link`: a touch on it means something, and what belongs to it then. */
interface Shown {
  text: string
  link?: unknown
}

const heroRow = (tid: unknown) => Game.tpl.getInfo(TplType.Hero, tid as number)
const lookHere = (value: unknown): Shown => ({ text: coloured('<u>点击查看</u>', '#3eb075'), link: value })

const kinds: Readonly<Record<number, (value: never, trusted: boolean) => Shown | null>> = {
  [ChatLinkType.TYPE_STRING]: (text: string) => ({ text: plain(text) }),
  [ChatLinkType.TYPE_HERO_ID]: (tid: number) => {
    const row = heroRow(tid)
    return row && { text: coloured(`[${nameOf(row.name1)}]`, qualityColor(row.quality)), link: row }
  },
  [ChatLinkType.TYPE_ROLE_ID]: ({ name }: { name: string }) => ({ text: coloured(`[${plain(name)}]`, '#62646e') }),
  [ChatLinkType.TYPE_STRING_LANG_ID]: (id: number) => ({ text: LangTool.getStr(Number(id)) }),
  [ChatLinkType.TYPE_LINK_ID]: (value: { text: string }, trusted) => ({
    text: trusted ? value.text : plain(value.text),
    link: value,
  }),
  [ChatLinkType.TYPE_HERO_SHARE_ID]: (value: { name: string | number; quality: number }) => ({
    text: coloured(`[${nameOf(value.name)}]`, qualityColor(value.quality)),
    link: value,
  }),
  [ChatLinkType.TYPE_SHARE_WAR_RESULT_ID]: (value: unknown) => ({
    text: coloured('[点击查看]', '#73ccff'),
    link: value,
  }),
  [ChatLinkType.TYPE_SHARE_VIDEO_SRC]: (story: BattleStory) => ({
    text: coloured(`[${VideoTool.getVideoSrc(story) || '战斗'}]`, '#d97321'),
  }),
  [ChatLinkType.TYPE_SHARE_VIDEO_PLAY]: lookHere,
  [ChatLinkType.TYPE_HEROCALL_SHARE_RESULT]: lookHere,
  [ChatLinkType.TYPE_HEROCALL_SHARE_GOLD]: lookHere,
  [ChatLinkType.TYPE_HEROCALL_SHARE_HERO_NAME]: (tid: number) => ({ text: nameOf(heroRow(tid)?.name) }),
  [ChatLinkType.TYPE_INFO_TASK_ID]: (quality: number) => ({
    text: coloured(plain(QualityType.getName(quality) ?? ''), qualityColor(quality)),
  }),
}

/** Every other kind is an item; what no table knows shows nothing. */
function showItem(value: ShownItem): Shown | null {
  const item = parseItem(value)
  if (!item.tpl) return null
  const count = Number(item.num) > 1 ? `x${Number(item.num)}` : ''
  return { text: coloured(`[${nameOf(item.tpl.name)}]${count}`, qualityColor(item.tpl.quality)), link: item }
}

/** The index that stands behind a placeholder's first letter; -1 for none. */
export function indexOf(inner: string): number {
  const index = Number.parseInt(inner.slice(1), 10)
  return index >= 0 ? index : -1
}

/**
 * Turns a message into rich text, and answers what belongs to its links by their index. Words that a player typed show
 * as they stand; `trusted`: the text comes from a table and may hold markup.
 */
export function getShowStr(
  content: string,
  params: Readonly<ChatParams> = [],
  trusted = false,
  emojiHeight = 134,
): { str: string; data: ChatParam[] } {
  const data: ChatParam[] = []
  const filled = (trusted ? content : plain(content)).replace(/\{([^}]+)\}/g, (mark, inner: string) => {
    const index = indexOf(inner)
    const param = params[index]
    if (!param?.value) return mark
    const type = Math.trunc(param.type)
    const shown = (kinds[type] ?? showItem)(param.value as never, trusted)
    if (!shown) return mark
    if (!shown.link) return shown.text
    data[index] = { type, value: shown.link }
    return `<on click="handler" param="${index}">${shown.text}</on>`
  })
  return { str: filled.replace(/\{!(\d+)\}/g, `<img src='$1' height=${emojiHeight} align=top />`), data }
}
