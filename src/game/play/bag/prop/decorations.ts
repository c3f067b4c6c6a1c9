/*
 * Finds out what a decorating prop would activate and whether the player already has it for good.
 * The type in the prop's row picks an entry of kinds, which names the template table, the question
 * and the method of the decorate data that answers for ownership.
 */
import type { PropData } from '#game/base/data/bag/items'
import type { ItemRecord } from '#game/base/data/bag/records'
import { TplType } from '#game/base/tpl/TplType'
import { DecorateType } from '#game/base/util/def/Type'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'

const { Head, Frame, Avatar, Title, HeroSkin, Honor } = DecorateType

/**
 * A decoration type without an entry here makes decorationOf return null, and the prop is then not
 * used.
 */
const kinds = {
  [Head]: { table: TplType.Head, text: '头像[{s0}]已永久激活，继续使用将返还{s1}', has: 'isGotHeadForever' },
  [Frame]: { table: TplType.Frame, text: '头像框[{s0}]已永久激活，继续使用将返还{s1}', has: 'isGotFrameForever' },
  [Avatar]: { table: TplType.Avatar, text: '形象[{s0}]已永久激活，继续使用将返还{s1}', has: 'isGotAvartarForever' },
  [Title]: { table: TplType.Title, text: '称号[{s0}]已永久激活，继续使用将返还{s1}', has: 'isGotTitleForever' },
  [HeroSkin]: { table: TplType.HeroSkin, text: '皮肤[{s0}]已永久激活，继续使用将返还{s1}', has: 'isGotSkinForever' },
  [Honor]: { table: TplType.Honor, text: '形象[{s0}]已永久激活，继续使用将返还{s1}', has: 'isGotHonorForever' },
} as const

export interface Decoration {
  /** For good. */
  owned: boolean
  /** Asked before a second one is used up. */
  question: string
  /** What the player gets for a second one. */
  returned?: ItemRecord
}

/** What a prop decorates the player with; null for a kind that isn't known. */
export function decorationOf({ tid }: PropData): Decoration | null {
  const row = Game.tpl.getInfo(TplType.DecorateActiveItem, tid)
  const kind = kinds[row?.type as keyof typeof kinds]
  if (!row || !kind) return null
  const name = Game.tpl.getInfo(kind.table, row.itemId)?.name
  // The slot for the returned item gets the word param0, not a name; the item itself travels in
  // returned for the message box. It is the first of returnRwd, or undefined if that list is
  // empty.
  return {
    owned: Game.data.decorate[kind.has](row.itemId),
    question: LangTool.getStr(kind.text, [LangTool.getStr(name), 'param0']),
    returned: ItemTool.splitStr2Arr(row.returnRwd)[0],
  }
}
