/*
 * Draws the two kinds of rows of the VIP view: a level to choose and a line of text about what a
 * level allows. The level cell reports its selection through the callback in its entry, so it
 * needs no knowledge of the view around it.
 */
import type { Label, Node, RichText } from '#engine'
import { ListCell } from '#game/base/ui/comp/ListCell'
import { GridTool } from '#game/base/util/grid/GridTool'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'

export interface VipEntry {
  level: number
  locked: boolean
  picUrl: string
  name: string | number
  onSelect: (entry: VipEntry) => void
}

/** A VIP level in the row of all. */
export class STOVipCell extends ListCell<VipEntry> {
  labels!: Label[]
  labName!: Label
  ctn!: Node
  lock!: Node
  dot!: Node

  override updateData(): void {
    const { level, locked, picUrl, name } = this.data
    for (const label of this.labels) label.string = `V${level}`
    this.labName.string = LangTool.getStr(name)
    // The grid serves only as a picture, so its touch is turned off to keep it from taking the tap
    // meant for the cell, and its decorations are hidden.
    const grid = GridTool.addItemGrid(ItemTool.toData(picUrl), this.ctn)
    grid.touchEnabled = false
    grid.hideBg()
    grid.hideNum()
    grid.hideStar()
    this.lock.active = locked
    // Reminds of a daily reward that is unclaimed, but only for levels the player has reached.
    this.dot.active = !locked && !Game.data.store.vipData.isGotDailyReward[level]
  }

  override updateSelect(): void {
    super.updateSelect()
    // updateSelect can also run when the selection is lost, so only the cell that is now selected
    // reports.
    if (this.select) this.data.onSelect(this.data)
  }
}

/** One thing that a VIP level allows. */
export class STOVipPowerCell extends ListCell<{ string: string; isNew: boolean }> {
  text!: RichText
  fresh!: Node

  override updateData(): void {
    this.text.string = this.data.string
    this.fresh.active = this.data.isNew
  }
}
