/*
 * Draws the division race from SportsData.SportStage and shows what each division brings. Opening
 * paints the stored record and asks for a new one, which SportStageMan stores and announces by
 * StageChange, and that leads back into draw(). A touched division cell doesn't reach the view
 * directly but sends SeeDivision, which the view answers with the prize window.
 */
import { type Label, type Node, TouchType } from '#engine'
import { MsgCliBag, MsgCliStage, MsgSrvPoint } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import { TplType } from '#game/base/tpl/TplType'
import type { FullList } from '#game/base/ui/comp/FullList'
import type { LabelCountDown } from '#game/base/ui/comp/LabelCountDown'
import { ListCell } from '#game/base/ui/comp/ListCell'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'
import type { SpineEffect } from '#game/base/ui/comp/SpineEffect'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import type { CostCell3 } from '#game/base/util/cell/CostCell3'
import { LangTool } from '#game/base/util/tool/LangTool'
import { StrTool } from '#game/base/util/tool/StrTool'
import { Game } from '#game/Game'
import { figureOf } from '../../player/figure'
import { shopId } from '../../shop/ShopMan'
import { SportsPrizeMan } from '../SportsPrizeMan'

const HELP = 170031

interface Division {
  id: number
  /** The player is there. */
  on: boolean
}

/** One of the steps up; a touch shows what it brings. */
export class DivisionCell extends ListCell<Division> {
  icon!: NativeImg
  labName!: Label
  here!: Node

  onLoad(): void {
    // The id is read at the touch, so a cell that has been given another division reports the
    // right one.
    this.node.on(TouchType.End, () => Game.msg.sendCli(MsgCliStage.SeeDivision, { division: this.data.id }))
  }

  override updateData(): void {
    const { id, on } = this.data
    // The id comes from the same table in draw(), so the row is there.
    const { name, icon } = Game.tpl.getInfo(TplType.SportStageBase, id)!
    this.icon.url = `img/enter/icon/${icon}`
    this.labName.string = name
    this.here.active = on
  }
}

/** The division race: where the player stands, and who stands in the way. */
export class SportStageView extends UIView {
  icon!: NativeImg
  labDivision!: Label
  stars!: Node[]
  labTime!: LabelCountDown
  me!: SpineEffect
  rival!: SpineEffect
  labRival!: Label
  labPower!: Label
  btnFight!: Node
  labFree!: Label
  coupons!: CostCell3
  divisions!: FullList<Division>
  btnShop!: Node
  btnHelp!: Node
  btnClose!: Node

  override getHandlers(): MsgHandlers {
    return {
      [MsgCliStage.StageChange]: () => this.draw(),
      [MsgCliStage.SeeDivision]: ({ division }) => this.showPrizes(division),
      // Coupons are items of the bag, so their display follows the bag without redrawing the rest.
      [MsgCliBag.ItemChangeNum]: () => this.showCoupons(),
    }
  }

  override getActions(): ClickActions {
    const { SportStage, shop, notice } = Game.play
    return [
      [this.btnFight, () => SportStage.challenge()],
      [this.btnShop, () => shop.open({ shopID: shopId.shop_sports })],
      [this.btnHelp, event => notice.showTip({ text: HELP, event })],
      [this.btnClose, () => this.emitClose()],
    ]
  }

  override onInit(): void {
    for (const figure of [this.me, this.rival]) figure.defaultAnimation = 'idle'
  }

  override onOpen(): void {
    // The player's own figure is set at opening and not in draw(), as the race's record has no say
    // in it.
    this.me.url = figureOf(Game.data.player)
    this.draw()
    Game.msg.sendSrv(MsgSrvPoint.GetpsReq)
  }

  private showCoupons(): void {
    this.coupons.data = Game.data.SportsData.SportStage.coupon
  }

  private draw(): void {
    const { division, stars, free, opponent, endTime } = Game.data.SportsData.SportStage.data
    // Needs a row for the stored division, also at the first drawing, which comes before the
    // server's answer.
    const { name, icon } = Game.tpl.getInfo(TplType.SportStageBase, division)!
    this.icon.url = `img/enter/icon/${icon}`
    this.labDivision.string = name
    // With 3 stars the nodes 0, 1 and 2 light up and the others go dark, so a lost star disappears
    // as well.
    for (const [index, star] of this.stars.entries()) star.active = index < stars
    this.labTime.updateLeftTime('[DD]天[hh]时[mm]分', endTime - Game.data.server.nowTime)
    // Without an opponent the figure is hidden, its url and the power are emptied, and the name
    // gives way to '虚位以待'. Each of them is set in both cases, or the last rival would linger.
    this.rival.node.active = !!opponent
    this.rival.url = opponent ? figureOf(opponent.base) : ''
    this.labRival.string = opponent?.base.name ?? '虚位以待'
    this.labPower.string = opponent ? LangTool.getStr('战力：{s0}', [StrTool.num2Str(opponent.base.power)]) : ''
    this.labFree.string = String(free)
    // The list is built anew at each drawing, so the mark moves along when the player changes
    // division.
    this.divisions.datas = Game.tpl.getInfo(TplType.SportStageBase).map(({ id }) => ({ id, on: id === division }))
    this.showCoupons()
  }

  private showPrizes(division: number): void {
    // Uses the touched division, which needn't be the player's.
    const { name, reward } = Game.tpl.getInfo(TplType.SportStageBase, division)!
    // The victory prizes lie in a table of their own, with possibly several rows for a division.
    const wins = Game.tpl.getInfo(TplType.SportStageReward, null, { division })
    // Joins the items with '#' into a single reward string: rows with items a and b give 'a#b',
    // and no rows give an empty string. The season's reward comes ready from the division's row.
    const prizes = [
      { name: '赛季奖励', reward },
      { name: '胜利可得', reward: wins.map(({ item }) => item).join('#') },
    ]
    SportsPrizeMan.getIns().open({ title: name, prizes })
  }
}
