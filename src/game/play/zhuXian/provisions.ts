import type { ItemRecord } from '#game/base/data/bag/records'
import { TplType } from '#game/base/tpl/TplType'
import { FuncId } from '#game/base/util/def/FuncId'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { Game } from '#game/Game'

const PRIVILEGE = 3
/** Global parameters: what the privilege adds, and the minutes that one provision is worth. */
const MORE_FREE = 120009
const MORE_TO_BUY = 120005
const MINUTES = 1603

const global = (id: number) => Number(Game.tpl.getGlobal(id))

export const provisionMinutes = () => global(MINUTES)

/** Fast provisions of a day: the free ones and all, with the privilege or as the player has it. */
export function provisionLimits(privileged = Game.data.store.privilegeData.getState(PRIVILEGE) > 0) {
  const row = Game.tpl.getInfo(TplType.BuyNumToFinction, null, { funId: FuncId.ZhuXianFast })[0]
  const free = (row?.freeNum ?? 0) + (privileged ? global(MORE_FREE) : 0)
  const buy = (row?.buyNum ?? 0) + (privileged ? global(MORE_TO_BUY) : 0)
  return { free, buy }
}

/** The price of each purchase, and the place in the list after which the price stays. */
function prices(): { list: ItemRecord[]; last: number } {
  const list: ItemRecord[] = []
  let last = 0
  for (const { begin, end, cost, add } of Game.tpl.getInfo(TplType.BuyCostToFinction, null, {
    funId: FuncId.ZhuXianFast,
  })) {
    const [first] = ItemTool.splitStr2Arr(cost)
    const [more] = ItemTool.splitStr2Arr(add)
    if (!more) list.push(first!)
    else {
      for (let i = begin; i <= end; i++) list.push({ ...first!, num: first!.num! + more.num! * (i - begin) })
      last = end
    }
  }
  return { list, last }
}

/** What the next fast provision costs; nothing while free ones are left. */
export function provisionPrice(): ItemRecord {
  const { zhuXian } = Game.data
  const { list, last } = prices()
  const price = list[Math.min(zhuXian.getTotalPayTimes(), last)] ?? list.at(-1)!
  return zhuXian.getTotalFreeTimes() < provisionLimits().free ? { ...price, num: 0 } : price
}

/** How often the player can still be provided for today. */
export function provisionsLeft(): number {
  const { free, buy } = provisionLimits()
  return free + buy - Game.data.zhuXian.getTotalTimes()
}
