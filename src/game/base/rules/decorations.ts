import type { DecorationRow } from '#game/base/data/decorate/rows'
import { ActiveType } from '#game/base/util/def/Type'
import { type AttrDic, type AttrText, addText } from './attrs'

/** What a player has that unlocks decorations. */
export interface Wearer {
  vip: number
  /** Whether the player ever had the character. */
  met(protoId: number): boolean
  hasSkin(tid: number): boolean
  /** Whether an item has activated this very decoration. */
  owns(tid: number): boolean
}

/** Whether a player may wear a head or a figure. */
export function isUnlocked({ id, needType, needValue }: DecorationRow, wearer: Wearer): boolean {
  const value = needValue ?? 0
  if (needType === ActiveType.Hero) return wearer.met(value)
  if (needType === ActiveType.Vip) return wearer.vip >= value
  if (needType === ActiveType.Skin) return wearer.hasSkin(value)
  return needType !== ActiveType.Item || wearer.owns(id)
}

/** What decorations give to every hero, worn or not. */
export function attrsOfAll(rows: Iterable<{ attr?: AttrText } | null | undefined>): AttrDic {
  const sum: AttrDic = {}
  for (const row of rows) addText(sum, row?.attr)
  return sum
}
