/*
 * Shows one exchange offer, lets the player choose the props to pay with and sends the request.
 * The choice is kept in the list entry, not in the cell, and updateData derives the counter, the
 * button and the effects from it. The two touch handlers read the same entry.
 */
import { type Label, type Node, TouchType } from '#engine'
import { MsgSrvAstrology } from '#game/base/msg/MsgDef'
import { TplType } from '#game/base/tpl/TplType'
import { ListCell } from '#game/base/ui/comp/ListCell'
import { GridTool } from '#game/base/util/grid/GridTool'
import { Handler } from '#game/base/util/Handler'
import { MusicTool, soundType } from '#game/base/util/MusicTool'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { UITool } from '#game/base/util/tool/UITool'
import { Game } from '#game/Game'
import type { Payer } from '../../hero/upStar/candidates'
import { HeroUpStarCostMan } from '../../hero/upStar/HeroUpStarCostMan'
import { type ExchangeRow, exchangeable, priceOf } from '../AstrologyMan'

export interface Exchange {
  /** The props that the player gives, one entry for each piece. */
  selectedList: Payer[]
  tpl: ExchangeRow
}

/** An offer: so many star-up props for one of the next star. */
export class HunJingHeChengCell extends ListCell<Exchange> {
  grid0!: Node
  grid1!: Node
  labStar!: Label
  labNum!: Label
  btnGet!: Node
  jiantou!: Node
  frame!: Node

  onLoad(): void {
    this.grid0.on(TouchType.End, this.choose, this)
    this.btnGet.on(TouchType.End, this.exchange, this)
  }

  override updateData(): void {
    const { selectedList, tpl } = this.data
    const price = priceOf(tpl)
    const prize = ItemTool.parseItemStr(String(tpl.rwd))
    // With a price of 3 and two props chosen, the counter reads 2/3, the button is gray and both
    // effects are off. A third prop turns all of that round. A price without a number needs one
    // piece.
    const ready = selectedList.length >= (price.num ?? 1)
    this.labStar.string = LangTool.getStr('{s0}星', [Game.tpl.getInfo(TplType.UpStarProp, prize.tid)?.star])
    this.labNum.string = `${selectedList.length}/${price.num}`
    UITool.setNodeGray(this.btnGet, !ready)
    UITool.showSpineEffect(this.jiantou, ready ? 'ui/astrology/hunjing/jiantou' : null)
    UITool.showSpineEffect(this.frame, ready ? 'ui/astrology/hunjing/kuang' : null)
    // The grid shows a single piece, as labNum already tells the amount. Its own touch is off so
    // that a touch on grid0 reaches choose.
    GridTool.addItemGrid({ ...price, num: 1 }, this.grid0).touchEnabled = false
    GridTool.addItemGrid(prize, this.grid1)
  }

  private choose(): void {
    // Holds on to the entry, since this.data may be another one by the time the handler runs.
    const { data } = this
    MusicTool.playSound(soundType.btn_base)
    HeroUpStarCostMan.getIns().open({
      canSelectList: exchangeable(data.tpl),
      selectedList: data.selectedList,
      costItem: priceOf(data.tpl),
      oneKey: true,
      selectHandler: new Handler((items: Payer[]) => {
        data.selectedList = items
        // The choice is stored in any case, but redrawn only if the cell still shows the same
        // entry.
        if (this.data === data) this.updateData()
      }),
    })
  }

  private exchange(): void {
    const { tpl, selectedList } = this.data
    // One entry for each piece: two props of the same tid go out as two items with num 1, not as
    // one with num 2.
    const items = selectedList.map(({ tid, type }) => ({ tid, num: 1, type }))
    // Here tid carries the id of the exchange row.
    Game.msg.sendSrv(MsgSrvAstrology.HunJingHeChengReq, { tid: tpl.id, dogCost: { items } })
  }

  override appear(delay: number): void {
    this.appearHeng(delay)
  }

  override doAppear(): void {
    this.doAppearHeng()
  }
}
