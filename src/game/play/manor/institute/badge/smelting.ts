import type { BadgeData } from '#game/base/data/bag/BadgeData'
import { ItemType } from '#game/base/util/def/Type'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { Game } from '#game/Game'
import { BadgeTipMan } from '../../../bag/badge/BadgeTipMan'

const REWARD = 701
const NEEDED = 702
/** A badge that isn't there yet. */
const TEMPLATE = 3

/** How a badge of that template looks before it is made. */
export const previewOf = (tid: number) => ItemTool.getData({ type: ItemType.Badge, tid, num: 1 }) as BadgeData

export const lookAt = (badgeData: BadgeData): void => BadgeTipMan.getIns().open({ badgeData, from: TEMPLATE })

/** What is left of badges that were merged, and the badge that it makes in the end. */
export function smelting() {
  const [reward, needed] = [REWARD, NEEDED].map(id => Number(Game.tpl.getGlobal(id))) as [number, number]
  const value = Game.data.bag.badge.meltingNum
  return { reward, needed, value, ready: value >= needed }
}
