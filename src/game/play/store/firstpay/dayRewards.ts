/*
 * Turns a reward row into items and adds a camp to those whose position is named in rewardCamp.
 */
import type { ItemRecord } from '#game/base/data/bag/records'
import type { FirstPayRewardRow } from '#game/base/data/store/rows'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { StrTool } from '#game/base/util/tool/StrTool'

/** The items of a day; some are shown with a camp. */
export function dayRewards({ reward, rewardCamp }: FirstPayRewardRow): (ItemRecord & { camp?: number })[] {
  // Positions are strings counting from 1: the pair '2', '3' gives the second item camp 3.
  const camps = new Map(StrTool.parseStringArr(rewardCamp) as [string, string][])
  return ItemTool.splitStr2Arr(reward).map((item, index) => {
    const camp = camps.get(String(index + 1))
    return camp ? { ...item, camp: Number(camp) } : item
  })
}
