/*
 * Maps the path of a window to a function that builds the data it is opened with. The functions
 * put off ItemTool.getData and item until a sample is asked for. Their results differ in shape
 * from window to window: some are the bare item, others wrap it under a key such as propData or
 * fragData.
 */
import { FuncId } from '#game/base/util/def/FuncId'
import { ItemType } from '#game/base/util/def/Type'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { item } from '../../tools/owned'
import gearSamples from './gearSamples'

const prop = (tid: number, num = 1) => ItemTool.getData({ type: ItemType.Prop, tid, num, uid: 'sample' })
/**
 * Sixty pieces, enough to merge three times at the 20 that one hero costs.
 */
const universal = () => ItemTool.getData({ type: ItemType.Frag, tid: 300003, num: 60, uid: 'sample' })

/**
 * The gear samples are spread first, so an entry below would replace one with the same path.
 */
export default {
  ...gearSamples,
  'bag/GetWay': () => item(ItemType.Prop),
  'bag/GetWayFast': () => item(ItemType.Wealth),
  'bag/PropBadgeZx': () => ({ propData: prop(103440) }),
  'bag/PropBatchUse': () => ({ propData: prop(100021, 12) }),
  'bag/PropEquiptZx': () => ({ propData: prop(103420) }),
  'bag/PropGiftView': () => prop(103402),
  'bag/PropGiftZx': () => ({ propData: prop(103403) }),
  'bag/PropOneSell': () => ({ propData: prop(100031, 12) }),
  'bag/Propsell': () => ({ type: ItemType.Badge }),
  'bag/badge/BedgeSkillTip': () => 20000401,
  'bag/frag/FragBatchUse': () => ({ fragData: universal() }),
  'bag/frag/FragGiftView': universal,
  'bag/frag/FragGiftZx': () => ({ fragData: universal() }),
  'bag/frag/FragTip': () => ({ propData: universal() }),
  'bag/prop/PropTip100063': () => ({ propData: prop(100063) }),
  'bag/prop/PropTip103411': () => ({ propData: prop(103411) }),
  'bag/PropTip': () => ({ propData: item(ItemType.Prop), from: 1 }),
  'bag/WealthTip': () => ({ wealthData: item(ItemType.Wealth) }),
  'buy/BuyNumToFunction': () => ({ funId: FuncId.ElementTemple, canBuyNum: 3, hasBuyNum: 0 }),
  'shop/goumai': () => ({ funId: FuncId.Integral, data: { prop: '3:100010:1', each: '0:1:50', shengyu: 5 } }),
}
