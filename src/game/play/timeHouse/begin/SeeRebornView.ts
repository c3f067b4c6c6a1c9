/*
 * Shows the refund, price and locks of a rebirth, and sends the request when the button is tapped.
 * In the first days of the server it is free; later the price depends on how many paid rebirths
 * were already made. The base class calls showPrice again when the day changes, so the price
 * depends on nothing but current data.
 */
import type { Node, RichText } from '#engine'
import type { HeroData } from '#game/base/data/bag/HeroData'
import { MsgSrvHero } from '#game/base/msg/MsgDef'
import type { ClickActions } from '#game/base/ui/UIView'
import { ItemType, WealthType } from '#game/base/util/def/Type'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'
import { refundOfRebirth } from '../refunds'
import { RefundView } from './RefundView'

const [PRICES, FREE_DAYS] = [1000, 1001]

export class SeeRebornView extends RefundView<{ it: HeroData }> {
  explain!: RichText
  RebornBtn!: Node
  private hero!: HeroData

  override getActions(): ClickActions {
    return [[this.RebornBtn, () => this.reborn()]]
  }

  override onOpen({ it }: { it: HeroData }): void {
    this.hero = it
    this.explain.string = LangTool.getStr(
      '<color=#98521B>{s0}</c><color=#615F59>重生为<color=#98521B>1</c>级，</c><color=#98521B>100%</c><color=#615F59>返还，</c><color=#98521B>升级、进阶</c><color=#615F59>耗材</c>',
      [LangTool.getStr(it.tpl.name)],
    )
    this.showPrice()
    this.showLocks(it, '重生')
    this.showItems(refundOfRebirth(it))
  }

  protected override showPrice(): void {
    const freeDays = Number(Game.tpl.getGlobal(FREE_DAYS))
    // The last free day is included: with 7 free days, day 7 costs nothing and day 8 is paid.
    const paid = Game.data.server.openDay > freeDays
    this.showFree(!paid)
    if (!paid) {
      this.frequency.string = LangTool.getStr(
        '<color=#615F59>开服前</c><color=#1A8B25>{s0}</c><color=#615F59>天免费重生</c>',
        [freeDays],
      )
      return
    }
    const times = Game.data.TimeHouseData.payRebornTime ?? 0
    // The prices are one text parted by #. From 50#100#200, no earlier paid rebirth gives 50 and
    // one gives 100.
    const prices = String(Game.tpl.getGlobal(PRICES)).split('#').map(Number)
    // Past the end of the list the last price stays in force, so a fifth rebirth in that example
    // costs 200.
    this.cost.data = { type: ItemType.Wealth, tid: WealthType.W1, num: prices[times] ?? prices.at(-1) }
    this.frequency.string = LangTool.getStr(
      '<color=#615F59>今日重生次数：</c><color=#1A8B25>{s0}</c><color=#615F59>次</c>',
      [times],
    )
  }

  private reborn(): void {
    Game.msg.sendSrv(MsgSrvHero.RebornReq, { uid: this.hero.uid! })
    // The window closes at once, without waiting for the server's answer.
    this.emitClose()
  }
}
