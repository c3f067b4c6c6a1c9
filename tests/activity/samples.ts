import { FuncId } from '#game/base/util/def/FuncId'

export default {
  'activity/callUpGift/callUpGift': () => ({ funcId: FuncId.HeroUpStarGift }),
  'activity/callUpShop/callUpShop': () => ({ funcId: FuncId.HeroUpLimitShop }),
  'activity/upstarGift/upstarGiftChoose': () => ({ heroId: 10204 }),
  'activity/rankReward': () => ({ funcId: FuncId.PointGoldRank }),
}
