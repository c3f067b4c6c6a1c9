/*
 * Common behaviour of a gear slot. Subclasses say what is worn, whether the place is open and
 * which windows to show; drawing and tapping then tell the same cases apart: worn, empty and open,
 * empty and closed.
 */
import { type Node, TouchType } from '#engine'
import type { HeroData } from '#game/base/data/bag/HeroData'
import type { ItemData } from '#game/base/data/bag/ItemData'
import { Cell } from '#game/base/ui/comp/Cell'
import { GridTool } from '#game/base/util/grid/GridTool'
import type { ItemGrid } from '#game/base/util/grid/ItemGrid'
import { MusicTool, soundType } from '#game/base/util/MusicTool'
import { Game } from '#game/Game'

/** One place for something that a hero wears. Its data is the hero. */
export abstract class GearSlot extends Cell<HeroData> {
  /** Its number among the places of its kind. */
  type = 1
  /** Receives the icon. */
  ctn!: Node
  lock!: Node
  /** The plus of an empty place. */
  jia!: Node
  dot: Node | null = null

  protected abstract get worn(): ItemData | undefined
  protected abstract get isOpen(): boolean
  protected abstract get closedText(): string
  protected abstract openTip(): void
  protected abstract openChooser(): void

  protected canBetter(): boolean {
    return false
  }

  onLoad(): void {
    this.node.on(TouchType.End, this.tap, this)
  }

  override updateData(): void {
    const { worn, isOpen } = this
    // A worn item outranks the lock: even in a closed place it shows neither lock nor plus.
    this.lock.active = !worn && !isOpen
    this.jia.active = !worn && isOpen
    if (this.dot) this.dot.active = isOpen && this.canBetter()
    // An empty place must drop the icon left from an earlier item or hero.
    if (worn) this.dress(GridTool.addItemGrid(worn, this.ctn))
    else GridTool.removeGrid(this.ctn)?.destroy()
  }

  protected dress(grid: ItemGrid): void {
    // The icon must not take the touch, because the slot's own node handles the tap.
    grid.touchEnabled = false
  }

  private tap(): void {
    if (!this.data) return
    MusicTool.playSound(this.worn ? soundType.btn_box : soundType.btn_base)
    if (this.worn) this.openTip()
    else if (this.isOpen) this.openChooser()
    else Game.play.notice.showToast({ text: this.closedText })
  }
}
