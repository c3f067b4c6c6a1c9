/*
 * Fills the part that mission rows have in common: quality badge, title, text and reward.
 * Subclasses call showMission from their updateData with the table row; the plain one here has
 * that row as its data, while the teahouse's own cell takes it from a richer entry.
 */
import type { Label, Node } from '#engine'
import type { ManorIntelligenceTaskRow } from '#game/base/data/manor/rows'
import { riseIn } from '#game/base/ui/comp/entrance'
import { ListCell } from '#game/base/ui/comp/ListCell'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'
import { GridTool } from '#game/base/util/grid/GridTool'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { LangTool } from '#game/base/util/tool/LangTool'

/** What a mission is about, and what it brings. */
export abstract class MissionCell<Item> extends ListCell<Item> {
  lv!: NativeImg
  title!: Label
  subtitle!: Label
  reward!: Node

  protected showMission({ quality, name, des, reward }: ManorIntelligenceTaskRow): void {
    this.lv.url = `img/manor/base/lv${quality}`
    this.title.string = LangTool.getStr(name)
    this.subtitle.string = LangTool.getStr(des)
    // Only the first item of the reward string gets a grid.
    GridTool.addItemGrid(ItemTool.splitStr2Arr(reward)[0]!, this.reward)
  }

  override appear(delay: number): void {
    riseIn(this, delay)
  }
}

export class ManorTeahouseLookCell extends MissionCell<ManorIntelligenceTaskRow> {
  override updateData(): void {
    this.showMission(this.data)
  }
}
