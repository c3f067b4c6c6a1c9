/*
 * Draws one privilege in the list and leads to its detail view, where the purchase is made.
 * updateData() may run many times with different rows on the same cell, so it sets every part both
 * ways and moves the cell's tutorial key along with the row.
 */
import { type Label, type Node, type RichText, stopTweens, TouchType, tween } from '#engine'
import type { PrivilegeRow } from '#game/base/data/store/rows'
import { PrivilegeState } from '#game/base/data/store/StorePrivilegeData'
import { bodyOf } from '#game/base/ui/comp/entrance'
import type { List } from '#game/base/ui/comp/List'
import type { ListAutoCenter } from '#game/base/ui/comp/ListAutoCenter'
import { ListCell } from '#game/base/ui/comp/ListCell'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'
import type { ScaleBtn } from '#game/base/ui/comp/ScaleBtn'
import type { CostCell1 } from '#game/base/util/cell/CostCell1'
import { LangTool } from '#game/base/util/tool/LangTool'
import { UITool } from '#game/base/util/tool/UITool'
import { Game } from '#game/Game'
import { GuideTool } from '#game/play/guide/GuideTool'
import type { OfferItem } from '../OfferItemCell'
import { privilegeItems, showPrice, stateOf } from './privilegeOffer'
import { STOPrivilegeDetailMan } from './STOPrivilegeDetailMan'

/** A privilege, with what it is good for and how long it lasts. */
export class STOPrivilegeListCell extends ListCell<PrivilegeRow> {
  title!: Label
  desc!: RichText
  icon!: NativeImg
  /** Shines over the picture of an active one. */
  light!: Node
  rewards!: List<OfferItem>
  center!: ListAutoCenter
  btn!: ScaleBtn
  cost!: CostCell1
  labBtn!: Label
  lastTime!: Label
  recommend!: Node
  /** The key under which tutorials find the cell; it goes with its row. */
  private key: string | null = null

  onLoad(): void {
    this.cost.clickEnabled = false
    // Button and picture do the same: neither buys anything here, even though the button shows the
    // price.
    this.btn.node.on(TouchType.End, this.toDetailPage, this)
    this.icon.node.on(TouchType.End, this.toDetailPage, this)
  }

  toDetailPage(): void {
    STOPrivilegeDetailMan.getIns().open(this.data)
  }

  override updateData(): void {
    const { id, title, desc, icon, guide, recommend } = this.data
    this.title.string = LangTool.getStr(title)
    this.desc.string = LangTool.getStr(desc)
    this.icon.url = `img/store/icon/${icon}`
    const items = privilegeItems(this.data)
    this.center.updateLength(items.length)
    this.rewards.datas = items
    showPrice(this.data, this.btn, this.cost, this.labBtn)
    // Any state but None counts as owned here, which is wider than the Active that the detail view
    // checks before it refuses a purchase.
    const owned = stateOf(this.data) !== PrivilegeState.None
    this.lastTime.string = owned
      ? LangTool.getStr('剩余时间：{s0}', [Game.data.store.privilegeData.getLastDay(id)])
      : ''
    UITool.setNodeGray(this.icon.node, !owned)
    this.light.active = owned
    // Another cell may have registered the key by now: if cell A held it and cell B took over the
    // row first, the key leads to B's node, and A must not remove it. The old key goes before the
    // new one is registered, so a cell that keeps its row is simply registered again.
    if (this.key && GuideTool.getItem(this.key) === this.node) GuideTool.unRegItem(this.key)
    this.key = guide ?? null
    if (guide) GuideTool.regItem(guide, this.node)
    this.recommend.active = !!recommend
  }

  override appear(delay: number): void {
    const body = bodyOf(this)
    if (!body) return
    // Ends an entrance that is still running, so two of them don't pull at the same body.
    stopTweens(body)
    body.opacity = 0
    // The body stays invisible during the delay, then rises from -300 past its place to 50 and
    // settles at 0. The movement takes 0.2, so with a delay of 0.1 it ends at 0.3.
    tween(body).delay(delay).set({ y: -300 }).to(0.15, { y: 50, opacity: 255 }).to(0.05, { y: 0 }).start()
  }
}
