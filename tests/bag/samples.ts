import { ItemType } from '#game/base/util/def/Type'
import { FuncId } from '#game/play/func/FuncId'
import { item } from '../../tools/owned'

export default {
  'bag/GetWay': () => item(ItemType.Prop),
  'bag/GetWayFast': () => item(ItemType.Prop),
  'bag/PropTip': () => ({ propData: item(ItemType.Prop), from: 1 }),
  'bag/WealthTip': () => ({ wealthData: item(ItemType.Wealth) }),
  'buy/BuyNumToFunction': () => ({ funId: FuncId.DailyCopy, canBuyNum: 3, hasBuyNum: 0 }),
  'shop/goumai': () => ({ funId: FuncId.Integral, data: { prop: '3:100010:1', each: '0:1:50', shengyu: 5 } }),
}
