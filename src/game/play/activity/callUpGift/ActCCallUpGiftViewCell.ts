import { type Label, type Node, stopTweens, TouchType, tween } from '#engine'
import { FreeState } from '#game/base/data/activity/heroGifts'
import { riseIn } from '#game/base/ui/comp/entrance'
import type { FullList } from '#game/base/ui/comp/FullList'
import { ListCell } from '#game/base/ui/comp/ListCell'
import { GridTool } from '#game/base/util/grid/GridTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import type { STOPayBtn } from '#game/play/store/STOPayBtn'
import type { PackItem, StarStep } from './stars'

/** Seconds until a row is in its place; only then the line joins it to the others. */
const RISE = 0.2

/** A star: its free reward, and the pack that can be bought from then on. */
export class ActCCallUpGiftViewCell extends ListCell<StarStep> {
  /** The star's plate, still ahead and reached. */
  plates!: Node[]
  labStars!: Label[]
  /** The line between the stars, to the one above and to the one below, each with its light. */
  up!: Node
  upLight!: Node
  down!: Node
  downLight!: Node
  /** Receives the free reward's icon. */
  free!: Node
  freeDot!: Node
  gotted!: Node
  labLimit!: Label
  list!: FullList<PackItem>
  btnBuy!: STOPayBtn

  onLoad(): void {
    this.free.on(TouchType.End, () => {
      if (this.data.freeItemState === FreeState.Ready) this.data.claim()
      else GridTool.getChildGrid(this.free)?.clickHandle()
    })
  }

  override updateData(): void {
    const { star, isTop, isBottom, isSelfComplete, isNextComplete, freeItem, freeItemState } = this.data
    const { giftItem, giftItemBuyTime, giftItemBuyTimeMax, giftItemBuyCost } = this.data
    for (const [reached, plate] of this.plates.entries()) plate.active = !!reached === isSelfComplete
    for (const label of this.labStars) label.string = LangTool.getStr('{s0}星', [star])
    this.up.active = !isTop
    this.upLight.active = isSelfComplete
    this.down.active = !isBottom
    this.downLight.active = isNextComplete
    const grid = GridTool.addItemGrid(freeItem, this.free)
    grid.touchEnabled = false
    grid.showRwdEffect = this.freeDot.active = freeItemState === FreeState.Ready
    this.gotted.active = freeItemState === FreeState.Claimed
    this.labLimit.node.active = giftItemBuyTimeMax > 0
    this.labLimit.string = LangTool.getStr('限购:{s0}/{s1}', [giftItemBuyTime, giftItemBuyTimeMax])
    this.list.datas = giftItem
    this.btnBuy.init(giftItemBuyCost)
  }

  override appear(delay: number): void {
    riseIn(this, delay, -300, 50)
    for (const way of [this.up, this.down]) {
      stopTweens(way)
      way.opacity = 0
      tween(way)
        .delay(delay + RISE)
        .set({ opacity: 255 })
        .start()
    }
  }
}
