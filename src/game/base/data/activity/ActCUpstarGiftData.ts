/*
 * Joins the server's single record of this activity with the gift tables. The record tells which
 * heroes take part and, by gift `tid`, what was reached, claimed, bought and chosen; the tables
 * supply the rows. Questions about a camp are answered through its heroes, those about a hero
 * through the gifts listed for it. Without a running activity the states read as locked and the
 * lists of heroes are empty.
 */
import type { ItemData } from '#game/base/data/bag/ItemData'
import { TplType } from '#game/base/tpl/TplType'
import { FuncId } from '#game/base/util/def/FuncId'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { Game } from '#game/Game'
import type { UpstarGiftRecord } from '#game/play/activity/upstarGift/messages'
import { buyState, FreeState, type HeroLook, lookAt } from './heroGifts'
import { SingleActivity } from './records'

/** In the columns `choosen0` to `choosen2`. */
const CHOOSEABLE = 1

/** A slot of a gift that the player fills. */
export interface ChosenSlot {
  /** From 1. */
  inx: number
  pool: number
  choosen: ItemData | null
}

/** Gifts for raising the stars of many heroes. */
export class ActCUpstarGiftData extends SingleActivity<UpstarGiftRecord> {
  protected readonly funcId = FuncId.UpstarGift

  init({ commonStarUpGiftActivity }: { commonStarUpGiftActivity: UpstarGiftRecord }): void {
    this.data = commonStarUpGiftActivity
  }

  private packOf(tid: number) {
    return this.getActivity()?.giftPackMap[tid]
  }

  getTplDatas(protoId: number) {
    return Game.tpl.getInfo(TplType.upstarBase, null, { heroId: protoId })
  }

  isComplete(tid: number): boolean {
    return !!this.packOf(tid)?.available
  }

  /** A member of `FreeState`. */
  getFreeState(tid: number): number {
    if (!this.isComplete(tid)) return FreeState.Locked
    // The pack is sure to exist here, because `isComplete` is false without one.
    return this.packOf(tid)!.got ? FreeState.Claimed : FreeState.Ready
  }

  getGiftBuyTime(tid: number): number {
    return this.packOf(tid)?.buyTimes ?? 0
  }

  /** A member of `BuyState`. */
  getGiftBuyState(tid: number): number {
    // The limit comes from the table and the purchases from the record. With a `count` of 2, one
    // purchase leaves the gift open and the second sells it out.
    return buyState(this.isComplete(tid), Game.tpl.getInfo(TplType.upstarBase, tid), this.getGiftBuyTime(tid))
  }

  isAnyThingToGetByHero(protoId: number): boolean {
    // Asks for the activity first, which spares the table search when nothing is running.
    return !!this.getActivity() && this.getTplDatas(protoId).some(({ id }) => this.getFreeState(id) === FreeState.Ready)
  }

  isAnyThingToGetByCamp(camp: number): boolean {
    return this.getCampHeros(camp).some(protoId => this.isAnyThingToGetByHero(protoId))
  }

  getOpenCamps(): Set<number> {
    // The set keeps one entry per camp, however many heroes share it.
    return new Set(this.heroes().map(({ camp }) => camp))
  }

  getCampHeros(camp: number): number[] {
    return this.heroes()
      .filter(hero => hero.camp === camp)
      .map(({ protoId }) => protoId)
  }

  private heroes() {
    // Turns the enabled ids into hero rows. An id without a row is reported and left out, so the
    // remaining heroes still show.
    return (this.getActivity()?.enabledProtoIds ?? []).flatMap(protoId => {
      const [hero] = Game.tpl.getInfo(TplType.Hero, null, { protoId })
      if (!hero) Game.reportError('上星豪礼', `服务器提供不存在的原型id:${protoId}`)
      return hero ? [hero] : []
    })
  }

  /** The slots that the player fills. */
  getHeroData(tid: number): ChosenSlot[] | null {
    const row = Game.tpl.getInfo(TplType.upstarBase, tid)
    // Null means no activity or no such gift; an empty list means a gift without slots to fill.
    if (!this.getActivity() || !row) return null
    const slots = [
      [row.choosen0, row.pool0],
      [row.choosen1, row.pool1],
      [row.choosen2, row.pool2],
    ] as const
    // Skipped slots keep their place in the numbering: if just `choosen1` is 1, the single result
    // has `inx` 2.
    return slots.flatMap(([kind, pool], index) => {
      if (kind !== CHOOSEABLE) return []
      // `rewardMap` counts from 1 and `index` from 0, hence the added 1. A slot without a choice
      // yet ends up as null.
      const chosen = this.packOf(tid)?.rewardMap?.[index + 1]?.items[0]
      return [{ inx: index + 1, pool: pool ?? 0, choosen: chosen ? ItemTool.getData(chosen) : null }]
    })
  }

  getPool(id: number) {
    return Game.tpl.getInfo(TplType.upstarPool, id)
  }

  /** How the window looks while that character is selected. */
  getUsePageData(protoId: number): HeroLook | null {
    // A hero can have several gift rows; the first one decides the page and the position.
    const [first] = this.getTplDatas(protoId)
    if (first) return lookAt('升星豪礼', first, first.page)
    Game.error('升星豪礼', '没有找到版面配置')
    return null
  }
}
