/*
 * Lists what the score can buy, beside the score itself and a filter by camp. The filter's handler
 * and the server's data message both end in draw, which rebuilds the list from the table and the
 * purchase records in Game.data.dailyResource. The view keeps no records of its own.
 */
import type { Node } from '#engine'
import { MsgSrvDailyResource } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import { TplType } from '#game/base/tpl/TplType'
import type { List } from '#game/base/ui/comp/List'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import type { CostCell3 } from '#game/base/util/cell/CostCell3'
import { Handler } from '#game/base/util/Handler'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { Game } from '#game/Game'
import type { HeroCampFilter } from '#game/play/hero/filter/HeroCampFilter'
import type { ExchangeEntry } from './DailyResourceShopCell'

/** The global parameter that shows the row of camps. */
const CAMPS = 120014

export class DailyResourceShopView extends UIView {
  goodsList!: List<ExchangeEntry>
  filter!: HeroCampFilter
  scoreNum!: CostCell3
  btnClose!: Node

  override getHandlers(): MsgHandlers {
    return { [MsgSrvDailyResource.DailyResourceDataResp]: () => this.draw() }
  }

  override getActions(): ClickActions {
    return [[this.btnClose, () => this.emitClose()]]
  }

  override onOpen(): void {
    // Number comes first because the text "0" would count as true by itself; zero or nothing hides
    // the row of camps.
    this.filter.node.active = !!Number(Game.tpl.getGlobal(CAMPS))
    this.filter.selectHandler = new Handler(() => this.draw())
    this.filter.superCamp(0)
    this.draw()
    this.goodsList.appearCell(0.05)
  }

  private draw(): void {
    const { exchangeData, scoreItem } = Game.data.dailyResource
    // Camp 0 lets everything through. With camp 2, rewards of camp 2 stay, while a reward without
    // a camp counts as 0 and is left out.
    const { camp } = this.filter
    this.scoreNum.data = { ...scoreItem }
    this.goodsList.datas = Game.tpl
      .getInfo(TplType.DailyResourceShop)
      // What belongs to a camp hides when another one is asked for.
      .filter(({ reward }) => !camp || campOf(String(reward)) === camp)
      .map(tpl => ({ tpl, buyNum: exchangeData[tpl.id]?.buyNum ?? 0 }))
  }
}

const campOf = (reward: string): number => (ItemTool.toData(reward).tpl as { camp?: number }).camp ?? 0
