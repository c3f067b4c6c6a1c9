/*
 * Looks up notes and their rows in the prayer table and tells a branch's state from its box and
 * the server's clock.
 */
import type { ItemData } from '#game/base/data/bag/ItemData'
import type { PrayBox } from '#game/base/data/resonateTree/ResonateTreeData'
import { TplType } from '#game/base/tpl/TplType'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { serverNow } from '#game/base/util/tool/refreshRule'
import { Game } from '#game/Game'

/**
 * The number must have a row: the result is asserted, and callers read its fields unchecked.
 */
export const prayRow = (noteId: number) => Game.tpl.getInfo(TplType.TreePray, noteId)!

/** The note of a prayer, as the bag would hold it. */
export const noteOf = (noteId: number): ItemData =>
  ItemTool.getData(ItemTool.parseItemStr(String(prayRow(noteId).prop)))

export const PrayState = { Locked: '未解锁', Empty: '未添加', Praying: '正在祈愿', Done: '祈愿完成' } as const
export type PrayState = (typeof PrayState)[keyof typeof PrayState]

/**
 * The order matters: a locked box is never empty or done. A box with a prize but no end time
 * counts as done, as does one whose end time is exactly now.
 */
export function stateOf({ open, prizeId, endTime }: PrayBox): PrayState {
  if (!open) return PrayState.Locked
  if (!prizeId) return PrayState.Empty
  return endTime && serverNow() < endTime ? PrayState.Praying : PrayState.Done
}
