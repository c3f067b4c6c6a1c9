/*
 * Draws a chapter as a bar that unfolds into a list of its checkpoints with fewer than three
 * conditions met. The bar's data works out both that list and the height the bar needs, and the
 * cell fills its inner list from the same source, so the two agree.
 */
import { type Label, type Node, TouchType } from '#engine'
import { CHAPTER_STARS, type SweetChapter, type SweetCheckpoint } from '#game/base/rules/sweetMap'
import { FoldListCell } from '#game/base/ui/comp/FoldListCell'
import { FoldListData } from '#game/base/ui/comp/FoldListData'
import type { FullList } from '#game/base/ui/comp/FullList'
import { StrTool } from '#game/base/util/tool/StrTool'
import type { MissingStars } from './FsmFillStarLayerCell'

const FOLDED = 104
const ROW = 112
const STARS = 3

export class ChapterBar extends FoldListData<SweetChapter> {
  get missing(): SweetCheckpoint[] {
    return Object.values(this.data.levelMap).filter(({ challenge }) => challenge.length < STARS)
  }

  /**
   * Three missing checkpoints make an open bar 104 + 16 + 3 * 112 = 456 high.
   */
  override getSize(): number {
    return this.fold ? FOLDED : FOLDED + 16 + ROW * this.missing.length
  }
}

/** A chapter that could give more stars. */
export class FsmFillStarCell extends FoldListCell<ChapterBar> {
  labName!: Label
  btnFold!: Node
  arrow!: Node
  list!: FullList<MissingStars>

  onLoad(): void {
    this.btnFold.on(TouchType.End, this.onClickFold, this)
  }

  override updateData(): void {
    const { chapter, star } = this.data.data
    this.labName.string = `第${StrTool.getChineseNum(chapter)}章  ${star}/${CHAPTER_STARS}`
    this.updateFold()
  }

  override updateFold(): void {
    const { fold, missing, data } = this.data
    this.arrow.scaleY = fold ? 1 : -1
    this.list.node.active = !fold
    // A folded bar gives its list no data, so rows are only asked for while it is open.
    this.list.datas = fold ? [] : missing.map(map => ({ chapter: data.chapter, map }))
  }
}
