import type { ItemRecord } from '#game/base/data/bag/records'
import type { DrawPlan } from '#game/base/rules/workshop'
import { LangTool } from '#game/base/util/tool/LangTool'
import type { MsgBoxRequest } from '#game/play/notice/messages'
import type { Prices } from './draws'

/** By what is spent: free draws or none, and how many kinds of items. */
const texts = {
  free: [
    '本次将使用免费次数{s0}次,进行{s1}次研制，是否确定？',
    '本次将使用免费次数{s0}次，花费{s1}，进行{s2}次研制，是否确定？',
    '本次将使用免费次数{s0}次，花费{s1}，花费{s2}，进行{s3}次研制，是否确定？',
  ],
  paid: ['', '本次将花费{s0}，进行{s1}次研制，是否确定？', '本次将花费{s0},花费{s1}，进行{s2}次研制，是否确定？'],
}

/** Tells what filling the bag will take. The prices are of one draw. */
export function fillQuestion(
  { free, material, gold, draws }: DrawPlan,
  prices: Prices,
): Pick<MsgBoxRequest, 'text' | 'params'> {
  const spend = (price: ItemRecord, times: number) => (times ? [{ ...price, num: (price.num ?? 1) * times }] : [])
  const spent = [...spend(prices.material, material), ...spend(prices.gold, gold)]
  const marks = spent.map((_, index) => `param${index}`)
  return {
    text: LangTool.getStr(texts[free ? 'free' : 'paid'][spent.length], [...(free ? [free] : []), ...marks, draws]),
    params: spent.map(data => ({ type: 0, data })),
  }
}
