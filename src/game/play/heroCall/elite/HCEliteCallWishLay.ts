/*
 * Keeps one chosen hero and buys it for the price that comes with the choice. The chooser's
 * callback stores the hero and redraws the layer, and confirming sends the purchase. Hiding only
 * switches the node off, so the choice is still there when the layer is shown again.
 */
import type { Label, Node } from '#engine'
import { WISH_MALL } from '#game/base/data/heroCall/HeroCallData'
import { MsgSrvHeroCall } from '#game/base/msg/MsgDef'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import { tapCost } from '#game/base/util/cell/costs'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'
import { HCHeroCallChoosenMan } from '../HeroCallChoosen/HCHeroCallChoosenMan'
import type { WishChoice } from '../HeroCallChoosen/HCHeroCallChoosenView'
import type { HCWishHeroCall } from '../WishHeroCall/HCWishHeroCall'

/** Calls one hero by name, for souls. */
export class HCEliteCallWishLay extends UIView {
  btnDesire!: Node
  cell!: HCWishHeroCall
  btnCancel!: Node
  btnConfirm!: Node
  cost!: Node
  costIcon!: NativeImg
  labCost!: Label
  private choosenHero: WishChoice | null = null

  override getActions(): ClickActions {
    return [
      [this.btnDesire, () => this.choose()],
      [this.btnCancel, () => this.hide()],
      [this.btnConfirm, () => this.buy()],
      [this.costIcon, () => tapCost(this.costItem)],
    ]
  }

  /**
   * No hero is chosen yet, so this first drawing hides the cell and the cost.
   */
  override onInit(): void {
    this.draw()
  }

  hide(): void {
    this.node.active = false
  }

  /**
   * Needs a chosen hero: the price is read from the choice itself. draw() therefore asks for it
   * only after its own check.
   */
  private get costItem() {
    const { itemType: type, itemID: tid } = this.choosenHero!.cost
    return ItemTool.getData({ type, tid })
  }

  private choose(): void {
    HCHeroCallChoosenMan.getIns().open({
      onConfirmChoosenCb: choice => {
        // A chooser closed without a hero keeps the former choice instead of clearing it.
        this.choosenHero = choice ?? this.choosenHero
        this.draw()
      },
    })
  }

  private draw(): void {
    const { choosenHero, cell, cost } = this
    cell.node.active = cost.active = !!choosenHero
    if (!choosenHero) return
    const { tid } = choosenHero.itemData
    const { tpl } = this.costItem
    this.costIcon.url = `img/icon/item${tpl.icon}`
    this.labCost.string = `${LangTool.getStr(tpl.name)}*${choosenHero.cost.itemCount}`
    cell.init(tid, Game.data.heroCallData.getBagOwnedState(tid), false)
  }

  private buy(): void {
    if (!this.choosenHero) return
    // The request takes the uid found by this lookup, not the one in the choice; the message type
    // lets it be null.
    const uid = Game.data.heroCallData.getEliteTidToUid(this.choosenHero.uid)
    Game.msg.sendSrv(MsgSrvHeroCall.EtliteBuyReq, { mallId: WISH_MALL, uid, count: 1 })
  }
}
