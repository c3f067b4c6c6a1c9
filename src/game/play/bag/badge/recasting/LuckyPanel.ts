/*
 * Shows how near a badge is to a lucky recast and holds the box that spends an item on it. The
 * count comes from the bag's badge map and the threshold from the badge's row, both read anew at
 * each use. The tick has no field of its own: it is the visibility of the checkmark.
 */
import type { Label, Node } from '#engine'
import type { BadgeData } from '#game/base/data/bag/BadgeData'
import { Cell } from '#game/base/ui/comp/Cell'
import type { ProgressBar } from '#game/base/ui/comp/ProgressBar'
import type { ScaleBtn } from '#game/base/ui/comp/ScaleBtn'
import type { CostCell } from '#game/base/util/cell/CostCell'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'

/** How far the next lucky recast is, and the item that brings it at once. */
export class LuckyPanel extends Cell<BadgeData> {
  labText!: Label
  labCount!: Label
  bar!: ProgressBar
  item!: CostCell
  /** The box that uses the item. */
  selected!: ScaleBtn
  checkmark!: Node

  private get threshold(): number {
    return Number(this.data.tpl.luckResetTimes ?? 0)
  }

  private get count(): number {
    // Badges with the same `resetid` share one count; a missing entry is 0.
    return Game.data.bag.badge.map[String(this.data.tpl.resetid)] ?? 0
  }

  get isTicked(): boolean {
    return this.checkmark.active
  }

  /** The next recast is a lucky one. */
  get isLucky(): boolean {
    return this.isTicked || this.count >= this.threshold
  }

  override updateData(): void {
    const { count, threshold } = this
    const { luckyItem } = this.data.tpl
    // With a threshold of 10 and a count of 7, the text says 3 more recasts; from 10 on, it says
    // that this one is lucky.
    this.labText.string = count < threshold ? `再重铸${threshold - count}次可触发幸运重铸` : '本次重铸可触发幸运重铸'
    this.labCount.string = `${count}/${threshold}`
    // A threshold of 0 shows a full bar and avoids dividing by zero.
    this.bar.progress = threshold ? count / threshold : 1
    // A refresh clears the tick, so the item has to be chosen again for the next recast.
    this.checkmark.active = false
    this.item.node.active = !!luckyItem
    if (luckyItem) this.item.data = String(luckyItem)
  }

  tick(): void {
    const item = ItemTool.parseItemStr(String(this.data.tpl.luckyItem))
    const toast = (text: string) => Game.play.notice.showToast({ text })
    // Unticking comes first, so it needs no item in stock. Ticking is refused once the count is
    // reached, as luck is due without the item then.
    if (this.isTicked) this.checkmark.active = false
    else if (!ItemTool.getNumByType(item.type, item.tid))
      toast(`暂时没有${LangTool.getStr(ItemTool.getItemName(item))}`)
    else if (this.count >= this.threshold) toast('当前可直接进行幸运重铸')
    else this.checkmark.active = true
  }
}
