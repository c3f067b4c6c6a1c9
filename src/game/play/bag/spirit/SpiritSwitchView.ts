/*
 * Lists the spirits in the bag data that belong to one hero and lets the player put one on. The
 * view pairs each spirit with that hero, so a cell can send the request by itself and then close
 * the window through its manager.
 */
import { type Label, type Node, TouchType } from '#engine'
import type { HeroData } from '#game/base/data/bag/HeroData'
import type { SpiritData } from '#game/base/data/bag/items'
import { MsgSrvHero } from '#game/base/msg/MsgDef'
import { riseIn } from '#game/base/ui/comp/entrance'
import type { List } from '#game/base/ui/comp/List'
import { ListCell } from '#game/base/ui/comp/ListCell'
import type { ScaleBtn } from '#game/base/ui/comp/ScaleBtn'
import { UIView } from '#game/base/ui/UIView'
import { GridTool } from '#game/base/util/grid/GridTool'
import { AttrTool } from '#game/base/util/tool/AttrTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'
import { writeLines } from '../writeLines'
import { SpiritSwitchMan } from './SpiritSwitchMan'
import { bestFirst, SLOT } from './spirits'

interface Choice {
  spiritData: SpiritData
  heroData: HeroData
}

export class SpiritSwitchCell extends ListCell<Choice> {
  ctn!: Node
  labName!: Label
  labScore!: Label
  attrs!: Label[]
  btnOn!: ScaleBtn

  onLoad(): void {
    // Passing `this` keeps `putOn` bound to the cell, whose `data` it reads at the tap.
    this.btnOn.node.on(TouchType.End, this.putOn, this)
  }

  override updateData(): void {
    const { spiritData } = this.data
    const { yid, valuation, att } = spiritData.tpl
    GridTool.addItemGrid(spiritData, this.ctn)
    this.labName.string = LangTool.getStr(yid)
    // A spirit without a valuation reads as 0; 1234.5 is shown as 1235.
    this.labScore.string = `评分:${Math.round(valuation ?? 0)}`
    writeLines(
      this.attrs,
      AttrTool.splitStr2Arr(att).map(attr => AttrTool.toNameValueStr(attr)),
    )
  }

  override appear(delay: number): void {
    riseIn(this, delay)
  }

  private putOn(): void {
    const { heroData, spiritData } = this.data
    Game.msg.sendSrv(MsgSrvHero.SpiritOnReq, { heroUid: heroData.uid!, pos: SLOT, fairyUid: spiritData.uid! })
    SpiritSwitchMan.getIns().close()
  }
}

export class SpiritSwitchView extends UIView<{ heroData: HeroData }> {
  list!: List<Choice>
  none!: Node

  override onOpen({ heroData }: { heroData: HeroData }): void {
    // `filter` gives a new array, so sorting it leaves the bag's own list in its order. The
    // highest template id comes first.
    const fitting = Game.data.bag.spirit.list.filter(({ tpl }) => tpl.hero === heroData.tpl.protoId).sort(bestFirst)
    this.list.datas = fitting.map(spiritData => ({ spiritData, heroData }))
    this.list.scrollTo(0)
    this.list.appearCell()
    // The notice for an empty list shows exactly when no spirit fits.
    this.none.active = !fitting.length
  }
}
