import type { Node, RichText } from '#engine'
import type { HeroData } from '#game/base/data/bag/HeroData'
import { MsgCliCommon } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import type { List } from '#game/base/ui/comp/List'
import type { ListAutoCenter } from '#game/base/ui/comp/ListAutoCenter'
import { UIView } from '#game/base/ui/UIView'
import type { CostCell1 } from '#game/base/util/cell/CostCell1'
import type { Shown } from '#game/base/util/grid/GridTool'
import { HeroTool } from '#game/base/util/tool/HeroTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { locksOf } from '../refunds'

/** What comes back when a hero begins anew, what that costs, and which locks it lifts. */
export abstract class RefundView<Param> extends UIView<Param> {
  cost!: CostCell1
  /** On the button: that it is free, or what it does for the price above it. */
  textNode!: Node
  paidNode!: Node
  frequency!: RichText
  lockText!: RichText
  list!: List<Shown>
  center!: ListAutoCenter

  /** Prices change at midnight. */
  override getHandlers(): MsgHandlers {
    return {
      [MsgCliCommon.CrossDay]: () => {
        if (this.opened) this.showPrice()
      },
    }
  }

  protected abstract showPrice(): void

  protected showFree(free: boolean): void {
    this.textNode.active = free
    this.cost.node.active = this.paidNode.active = !free
  }

  protected showItems(items: Shown[]): void {
    this.center.updateLength(items.length)
    this.list.datas = items
    this.list.scrollTo(0)
    this.list.appearCell(0.02)
  }

  protected showLocks(hero: HeroData, what: string): void {
    this.lockText.node.active = HeroTool.checkLock(hero)
    this.lockText.string = LangTool.getStr(
      `<color=#615F59>此食灵正在</c><color=#98521B>{s0}中</c><color=#615F59>,${what}将一键解除所有锁定</c>`,
      [locksOf(hero)],
    )
  }
}
