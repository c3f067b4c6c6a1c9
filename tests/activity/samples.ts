/*
 * Maps view paths to functions that build the argument for each view, so that game data is read
 * only when such a function is called.
 */
import { FuncId } from '#game/base/util/def/FuncId'
import { Game } from '#game/Game'

/** One whose stars are rewarded just now. */
const risingHero = () => Number(Object.keys(Game.data.activity.upstarGift.getActivity()?.giftPackMap ?? {})[0] ?? 10204)

export default {
  'activity/callUpGift/callUpGift': () => ({ funcId: FuncId.HeroUpStarGift }),
  'activity/callUpShop/callUpShop': () => ({ funcId: FuncId.HeroUpLimitShop }),
  'activity/upstarGift/upstarGiftChoose': () => ({ heroId: risingHero() }),
  'activity/rankReward': () => ({ funcId: FuncId.PointGoldRank }),
}
