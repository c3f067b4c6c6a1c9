/*
 * Prices one talent place on a hero and sends the payment for it. Opening asks talentSlotPrice for
 * the cost of that place for the hero's tid: the items are only listed, while the heroes go to
 * HeroCosts, which works on the hero cells and later hands back the payment. The click only sends
 * a request; the window stays open until TalentGridUnlock arrives.
 */
import type { Label, Node } from '#engine'
import { MsgCliHero, MsgSrvGuild } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import { talentSlotPrice } from '#game/base/rules/talent'
import type { FullList } from '#game/base/ui/comp/FullList'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import type { Cost } from '#game/base/util/cell/costs'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'
import type { HeroCostCell } from '../upStar/HeroCostCell'
import { HeroCosts } from '../upStar/HeroCosts'
import type { TalentArgs } from './talentName'

export class HeroTalentUnlockView extends UIView<TalentArgs> {
  labDesc!: Label
  cost!: FullList<Cost>
  heroCostCells!: HeroCostCell[]
  btnUnlock!: Node
  private args!: TalentArgs
  private costs!: HeroCosts

  override getHandlers(): MsgHandlers {
    return { [MsgCliHero.TalentGridUnlock]: () => this.emitClose() }
  }

  override getActions(): ClickActions {
    return [[this.btnUnlock, () => this.unLockClick()]]
  }

  override onInit(): void {
    // The arrow function looks up this.costs when it is called, so it can name the field that this
    // statement is still assigning.
    this.costs = new HeroCosts(this.heroCostCells, () => this.costs.draw(), false)
  }

  override onOpen(args: TalentArgs): void {
    this.args = args
    const { heroData, pos } = args
    const { heroes, items } = talentSlotPrice(Game.tpl, heroData.tid, pos)
    this.labDesc.string = LangTool.getStr('解锁{s0}天赋格子', [LangTool.getStr(heroData.tpl.name)])
    this.cost.datas = items
    this.costs.setDefaultUpStarHero(heroData, heroes)
    this.costs.draw()
  }

  private unLockClick(): void {
    const { heroData, pos } = this.args
    // The spread puts the HeroPayment fields beside uid and pos, the shape that MsgBodies declares
    // for this request.
    Game.msg.sendSrv(MsgSrvGuild.TalentGridUnlockReq, { uid: heroData.uid!, pos, ...this.costs.payment() })
  }
}
