/*
 * Shows the refund, price and locks of a roll-back, and sends the request when the button is
 * tapped. The hero given at opening is kept for the price and the request. The price is drawn
 * apart from the rest because the base class redraws it when the day changes.
 */
import type { Node, RichText } from '#engine'
import type { HeroData } from '#game/base/data/bag/HeroData'
import { MsgSrvHero } from '#game/base/msg/MsgDef'
import { TplType } from '#game/base/tpl/TplType'
import type { ClickActions } from '#game/base/ui/UIView'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'
import { refundOfRollBack } from '../refunds'
import { RefundView } from './RefundView'

const [FREE_DAYS, FREE_TIMES] = [1004, 1005]
const FREE = 750042

export class GetBoxView extends RefundView<HeroData> {
  txt!: RichText
  backBtn!: Node
  private hero!: HeroData

  override getActions(): ClickActions {
    return [[this.backBtn, () => this.rollBack()]]
  }

  override onOpen(hero: HeroData): void {
    // Must be kept before showPrice runs, which looks up the price by this hero's star.
    this.hero = hero
    this.txt.string = LangTool.getStr(
      '<color=#98521B>{s0}</c><color=#615F59>回退为<color=#98521B>5</c>星<color=#98521B>1</c>级,</c><color=#98521B>100%</c><color=#615F59>返还，</c><color=#98521B>升级、进阶、升星</c><color=#615F59>的相关材料</c>',
      [LangTool.getStr(hero.tpl.name)],
    )
    this.showPrice()
    this.showLocks(hero, '回退')
    this.showItems(refundOfRollBack(hero))
  }

  protected override showPrice(): void {
    const [days, times] = [FREE_DAYS, FREE_TIMES].map(id => Number(Game.tpl.getGlobal(id))) as [number, number]
    // A count that is not there yet is taken as no free roll-back used.
    const used = Game.data.TimeHouseData.freeBackTime ?? 0
    // Both limits must hold. With 7 days and 2 times, day 7 with one used is free, while day 8 or
    // a second use already spent is not.
    const free = Game.data.server.openDay <= days && used < times
    this.showFree(free)
    this.frequency.node.active = free
    // The paid price comes from the row for the hero's current star, and just its first entry is
    // shown.
    if (free) this.frequency.string = LangTool.getStr(FREE, [days, used, times])
    else this.cost.data = ItemTool.splitStr2Arr(Game.tpl.getInfo(TplType.BackConsume, this.hero.tpl.star)?.consume)[0]!
  }

  private rollBack(): void {
    Game.msg.sendSrv(MsgSrvHero.HeroBackReq, { uid: this.hero.uid! })
    this.emitClose()
  }
}
