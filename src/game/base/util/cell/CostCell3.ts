/*
 * Shows the amount of one item that the player holds, formatted through a text template. An update
 * settles the amount first, from the record itself or from the bag, and keeps it together with the
 * item. Colouring and taps then work from these kept values, so both follow the latest update.
 */
import { type Label, type Node, TouchType } from '#engine'
import type { ItemData } from '#game/base/data/bag/ItemData'
import type { ItemRecord } from '#game/base/data/bag/records'
import { Cell } from '#game/base/ui/comp/Cell'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { StrTool } from '#game/base/util/tool/StrTool'
import { colorBy, costIcon, costRecord, fitIcon, ownedOf, tapCost } from './costs'

/** `haveNum` stands in for what the bag holds. */
export type Holding = string | (ItemRecord & { haveNum?: number })

/** How much of something the player owns. */
export class CostCell3 extends Cell<Holding> {
  icon!: NativeImg
  labNum!: Label
  /** Takes the tap; null: the own node. */
  target: Node | null = null
  typeStr = '{s0}'
  private item: ItemData | null = null
  private owned = 0

  onLoad(): void {
    fitIcon(this.icon)
    const target = this.target ?? this.node
    target.on(TouchType.End, this.tap, this)
  }

  private tap(): void {
    tapCost(this.item)
  }

  override updateData(): void {
    const record: Exclude<Holding, string> = costRecord(this.data)
    // A given `haveNum` of 0 still counts as given, since `??` falls through to the bag only for
    // null or undefined.
    this.owned = record.haveNum ?? ownedOf(record)
    this.item = ItemTool.getData(record)
    this.icon.url = costIcon(this.item)
    this.labNum.string = LangTool.getStr(this.typeStr, [StrTool.num2Str(this.owned)])
  }

  /**
   * Not part of an update: the colour reflects the amount at the time of the call, so call it
   * again after new data. Owning 1 is enough for the first colour, 0 gives the other.
   */
  showColor(): void {
    colorBy(this.labNum, this.owned > 0)
  }
}
