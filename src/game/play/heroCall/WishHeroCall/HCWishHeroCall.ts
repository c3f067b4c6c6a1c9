/*
 * Shows a wished hero or an empty place. The grid inside `ctn` is the only record of whether the
 * place is taken, so it must be added and removed here together with the two marks.
 */
import { Component, type Node } from '#engine'
import { ItemType } from '#game/base/util/def/Type'
import { GridTool } from '#game/base/util/grid/GridTool'

/** A place for the hero that the player wishes for. */
export class HCWishHeroCall extends Component {
  ctn!: Node
  unHave!: Node
  isRealize!: Node

  init(tid: number, owned: boolean, realized: boolean): void {
    GridTool.addItemGrid({ type: ItemType.Hero, tid }, this.ctn).touchEnabled = false
    this.unHave.active = !owned
    this.isRealize.active = realized
  }

  clear(): void {
    GridTool.removeGrid(this.ctn)?.destroy()
    this.unHave.active = this.isRealize.active = false
  }

  isEmpty(): boolean {
    return !GridTool.getChildGrid(this.ctn)
  }
}
