/*
 * Joins the promotion's record, kept by `norShop`, with its table rows and holds no state itself;
 * without a record there are no rows and nothing to get.
 */
import { TplType } from '#game/base/tpl/TplType'
import { Game } from '#game/Game'
import type { ShopActivityRecord } from '#game/play/activity/messages'

/** What is sold while a hero is promoted. */
export class ActCCallUpShopData {
  getActivity(funcId: number): ShopActivityRecord | null {
    return Game.data.activity.norShop.getStopActivity(funcId)
  }

  getTplDatas(funcId: number) {
    const record = this.getActivity(funcId)
    return record ? Game.tpl.getInfo(TplType.heroUpShop, null, { cid: record.base.configTid }) : []
  }

  getBuyCount(funcId: number, id: number): number {
    return Game.data.activity.norShop.getButRecords(funcId, id)
  }

  /** Something free is left. */
  isAnyThingToGet(funcId: number): boolean {
    // With `count` 2 and one taken, a free row still counts; at two it no longer does.
    return this.getTplDatas(funcId).some(({ id, type, count }) => type === 0 && this.getBuyCount(funcId, id) < count)
  }
}
