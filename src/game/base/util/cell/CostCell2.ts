/*
 * Shows one cost entry as a small picture with the item's name and, unlike its sibling cells, no
 * amount. Each data update resolves the entry to an item, which stays in the cell so that a later
 * tap can hand it to the shared tap handler. Owners can switch off name, picture or tap
 * separately.
 */
import { type Label, type Node, type TouchEvent, TouchType } from '#engine'
import type { ItemData } from '#game/base/data/bag/ItemData'
import { Cell } from '#game/base/ui/comp/Cell'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { type Cost, costIcon, costRecord, fitIcon, tapCost } from './costs'

/** An item by its small icon and its name. */
export class CostCell2 extends Cell<Cost> {
  icon!: NativeImg
  labName!: Label
  /** Takes the tap; null: the own node. */
  target: Node | null = null
  private item: ItemData | null = null

  onLoad(): void {
    fitIcon(this.icon)
    this.tapped.on(TouchType.End, this.tap, this)
  }

  private get tapped(): Node {
    return this.target ?? this.node
  }

  private tap(event: TouchEvent): void {
    // Ends the event here, so a node further up that also listens for taps does not react to this
    // one.
    event.stopPropagation()
    tapCost(this.item)
  }

  override updateData(): void {
    this.item = ItemTool.getData(costRecord(this.data))
    const url = costIcon(this.item)
    if (url) this.icon.url = url
    this.labName.string = LangTool.getStr(this.item.name)
  }

  hideLabName(): void {
    this.labName.node.active = false
  }

  hideIcon(): void {
    this.icon.node.active = false
  }

  /**
   * Removal needs the same node, callback and context as in `onLoad`, so `target` must not change
   * in between, and a call before `onLoad` removes nothing.
   */
  hideClick(): void {
    this.tapped.off(TouchType.End, this.tap, this)
  }
}
