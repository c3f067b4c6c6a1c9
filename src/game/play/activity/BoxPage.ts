import { type Node, type TouchEvent, TouchType } from '#engine'
import type { ItemsCell } from '#game/base/data/rows/cells'
import type { BoxPrize } from '#game/base/ui/comp/BoxPrize'
import type { FullList } from '#game/base/ui/comp/FullList'
import { TabPanelView } from '#game/base/ui/comp/TabPanel'
import type { CellItem } from '#game/base/util/grid/ItemGridCell'
import { MusicTool, soundType } from '#game/base/util/MusicTool'
import { ItemTool } from '#game/base/util/tool/ItemTool'

/** How far from the middle a list of rewards still lies within the page. */
const REACH = 310

/** A page with boxes on a bar: a touch shows what is in one, and claims it if it can. */
export abstract class BoxPage extends TabPanelView {
  boxes!: BoxPrize[]
  prizeTip!: Node
  prizes!: FullList<CellItem | null>

  /** 0 not yet, 1 ready, 2 claimed. */
  protected abstract boxState(index: number): number
  protected abstract boxRow(index: number): { id: number; reward: ItemsCell } | null | undefined
  protected abstract claimBox(tid: number): void

  override onInit(): void {
    this.node.on(TouchType.End, this.hideTip, this)
    for (const [index, { node }] of this.boxes.entries())
      node.on(TouchType.End, (event: TouchEvent) => {
        // Any other touch puts the list of rewards away.
        event.stopPropagation()
        this.touchBox(index)
      })
  }

  protected drawBoxes(): void {
    for (const [index, box] of this.boxes.entries()) box.state = this.boxState(index)
  }

  private touchBox(index: number): void {
    MusicTool.playSound(soundType.btn_base)
    const row = this.boxRow(index)
    if (!row) return
    for (const [i, box] of this.boxes.entries()) box.selected = i === index
    this.prizes.datas = ItemTool.splitStr2Arr(row.reward)
    const { x } = this.boxes[index]!.node.parent!
    this.prizeTip.x = Math.max(-REACH, Math.min(REACH, x))
    this.prizeTip.active = true
    if (this.boxState(index) === 1) this.claimBox(row.id)
  }

  protected hideTip(): void {
    this.prizeTip.active = false
    for (const box of this.boxes) box.selected = false
  }
}
