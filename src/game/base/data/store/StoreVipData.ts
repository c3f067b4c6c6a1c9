import { TplType } from '#game/base/tpl/TplType'
import { Game } from '#game/Game'
import type { Flags } from '#game/play/store/messages'
import type { VipRow } from '../player/rows'

/** What the player took of the offers of each VIP level, and what the own level allows. */
export class StoreVipData {
  /** Daily welfare that was claimed today, by level. */
  isGotDailyReward: Flags = {}
  /** Gifts that were bought, by level. */
  vipGiftMap: Record<string, unknown> = {}

  init({ dailyRewardGots, giftMap }: { dailyRewardGots: Flags; giftMap: Record<string, unknown> }): void {
    this.isGotDailyReward = dailyRewardGots ?? {}
    this.vipGiftMap = giftMap ?? {}
  }

  isGotGift(level: number): boolean {
    return this.vipGiftMap[level] !== undefined && this.vipGiftMap[level] !== null
  }

  get vipLevel(): number {
    return Game.data.player.vip
  }
  get vipExp(): number {
    return Game.data.player.vipExp
  }

  private get row(): VipRow {
    return Game.tpl.getInfo(TplType.StoreVip, this.vipLevel)!
  }

  isOpenAssociationCreate = () => !!this.row.associationCreate
  isOpenFightHeightSpeed = () => !!this.row.battlePlayRate3
  isOpenWishCall = () => !!this.row.wishCall
  isMatchJump = () => !!this.row.matchJump
  getProtagonistExpUp = () => this.row.protagonistExpUp
  getCoinUp = () => this.row.coinUp
  getBackpackCapacity = () => this.row.backpackCapacity
  getCbgRefresh = () => this.row.cbgRefresh
  getOfflineTime = () => this.row.offlineTime
  getDungeonNum = () => this.row.dungeonNum
  getPVPTicketNum = () => this.row.PVPTicketNum
  getAssoBossNum = () => this.row.assoBossNum
  getWordScoreNum = () => this.row.wordScore
}
