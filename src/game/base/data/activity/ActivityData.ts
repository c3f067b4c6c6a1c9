import { ACTLOData } from './ACTLOData'
import { ACTMiData } from './ACTMiData'
import { ACTTaskData } from './ACTTaskData'
import { ACTValueStorageData } from './ACTValueStorageData'
import { ActCCallUpGiftData } from './ActCCallUpGiftData'
import { ActCCallUpShopData } from './ActCCallUpShopData'
import { ActCMonthSignData } from './ActCMonthSignData'
import { ActCNorShopData } from './ActCNorShopData'
import { ActCRankData } from './ActCRankData'
import { ActCTimeLimitData } from './ActCTimeLimitData'
import { ActCUpstarGiftData } from './ActCUpstarGiftData'
import { ACTHeroCallData, ActCAccRechargeData, ActCPointGoldData } from './ladders'

/**
 * Everything that runs for a while. Nothing ends by itself here: a record stays until the server closes its activity
 * or sends another one.
 */
export class ActivityData {
  readonly herocall = new ACTHeroCallData()
  readonly login = new ACTLOData()
  readonly mission = new ACTMiData()
  readonly monthSign = new ActCMonthSignData()
  readonly accRecharge = new ActCAccRechargeData()
  readonly timeLimit = new ActCTimeLimitData()
  readonly callUpGift = new ActCCallUpGiftData()
  readonly callUpShop = new ActCCallUpShopData()
  readonly valueStorageData = new ACTValueStorageData()
  readonly upstarGift = new ActCUpstarGiftData()
  readonly pointGold = new ActCPointGoldData()
  /** Those whose goals are tasks. */
  readonly norTask = new ACTTaskData()
  /** Those that sell something. */
  readonly norShop = new ActCNorShopData()
  /** Those that rank players. */
  readonly norRank = new ActCRankData()
}
