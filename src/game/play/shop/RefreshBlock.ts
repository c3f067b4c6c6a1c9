import { Component, type Label, type Node } from '#engine'
import { TplType } from '#game/base/tpl/TplType'
import type { CostCell1 } from '#game/base/util/cell/CostCell1'
import { ownedOf } from '#game/base/util/cell/costs'
import { TimerTool } from '#game/base/util/TimerTool'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { TimeTool } from '#game/base/util/tool/TimeTool'
import { UITool } from '#game/base/util/tool/UITool'
import { Game } from '#game/Game'
import type { MallDetail } from './messages'
import type { ShopRow } from './rows'

/** How a shop's goods can be changed for others: when it is free again, how often it can be paid for. */
export class RefreshBlock extends Component {
  freeRefNode!: Node
  timeText!: Label
  PaidRefNode!: Node
  numText!: Label
  refreshBtn!: Node
  resText!: Label
  cost1!: CostCell1

  onLoad(): void {
    this.cost1.clickEnabled = false
  }

  /** `renew` asks for the shop once more, when a free refresh has come. */
  show(row: ShopRow, mall: MallDetail, renew: () => void): void {
    TimerTool.clearAll(this)
    const { freeRefreshPeriod, payRefreshPeriod, freeRefreshLimit } = row
    const most = freeRefreshLimit ?? 0
    this.node.active = !!freeRefreshPeriod || !!payRefreshPeriod
    if (!this.node.active) return
    this.PaidRefNode.active = !!payRefreshPeriod
    const paid = Game.tpl.getInfo(TplType.VipPrivilege, Game.data.player.vip)?.cbgRefresh ?? 0
    this.numText.string = LangTool.getStr('{s0}/{s1}', [paid - mall.payTimes, paid])

    this.freeRefNode.active = !!freeRefreshPeriod
    if (mall.freeTimes >= most) this.timeText.string = '已攒满'
    else if (freeRefreshPeriod)
      this.countDown(TimeTool.getRefreshTimeStamp(freeRefreshPeriod, mall.lastFreeRefreshTime), renew)

    const free = mall.freeTimes > 0
    const priced = !free && mall.payTimes < paid
    this.resText.node.active = !priced
    this.resText.string = LangTool.getStr('刷新({s0}/{s1})', [mall.freeTimes, most])
    this.cost1.node.active = priced
    if (priced) this.cost1.data = priceOf(row)
    UITool.setNodeGray(this.refreshBtn, !free && !priced)
  }

  private countDown(next: number, renew: () => void): void {
    const show = () => {
      const left = next - Game.data.server.nowTime
      this.timeText.string = TimeTool.getCdTimeStrByMs(Math.max(0, left))
      return left
    }
    show()
    // Only after a while: the server's clock may be a little behind.
    TimerTool.loop(1000, this, () => {
      if (show() > 0) return
      TimerTool.clearAll(this)
      renew()
    })
  }
}

/** Whoever has the prop for it pays with that. */
function priceOf({ refreshItem, refreshCost }: ShopRow): string {
  const prop = refreshItem ? ItemTool.parseItemStr(String(refreshItem)) : null
  return String(prop && ownedOf(prop) >= 1 ? refreshItem : refreshCost)
}
