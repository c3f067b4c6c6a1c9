/*
 * Wraps every chapter of the player's record in a bar and lists those with something missing, or
 * shows `none` when no bar is left.
 */
import type { Node } from '#engine'
import type { FoldList } from '#game/base/ui/comp/FoldList'
import { TabPanelView } from '#game/base/ui/comp/TabPanel'
import { Game } from '#game/Game'
import { ChapterBar } from './FsmFillStarCell'

/** The checkpoints that still miss stars, by chapter. */
export class FsmFillStarView extends TabPanelView {
  list!: FoldList<ChapterBar>
  none!: Node

  override onOpen(): void {
    // New bars are made at each opening, so nothing is carried over from the last one.
    const bars = Object.values(Game.data.findSweetMapData.data.chapterMap).map(chapter => new ChapterBar(chapter))
    this.list.datas = bars.filter(({ missing }) => missing.length)
    this.list.scrollTo(0)
    this.none.active = !this.list.datas.length
  }
}
