/*
 * Fills a fixed set of cells with a chapter's chests and marks those already in its `boxMap` as
 * claimed. `updateAll` does the whole work, on opening and for anyone who calls it with fresh
 * data.
 */
import type { Node } from '#engine'
import { chestsOf, type SweetChapter } from '#game/base/rules/sweetMap'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import { Game } from '#game/Game'
import type { FsmRewardCell } from './FsmRewardCell'

export interface ChestArgs {
  chapterMap: SweetChapter
  /** 1 from the map, 2 from the list of chapters. */
  goType: number
}

export class FsmRewardView extends UIView<ChestArgs> {
  btnClose!: Node
  cells!: FsmRewardCell[]

  override onOpen(args: ChestArgs): void {
    this.updateAll(args)
  }

  updateAll({ chapterMap, goType }: ChestArgs): void {
    // Kept in the shared data as well, beside the copy that each cell gets.
    Game.data.findSweetMapData.goType = goType
    const rows = chestsOf(Game.tpl, chapterMap.chapter)
    for (const [index, cell] of this.cells.entries()) {
      const tpl = rows[index]
      // Cells beyond the last row are hidden and keep their old data.
      cell.node.active = !!tpl
      if (tpl) cell.data = { chapterMap, isYes: !!chapterMap.boxMap[tpl.id], goType, tpl }
    }
  }

  override getActions(): ClickActions {
    return [[this.btnClose, () => this.emitClose()]]
  }
}
