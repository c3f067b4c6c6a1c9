/*
 * Lays reward boxes along a progress bar and shows the content of a touched one in a tip. `init`
 * comes first: it stores the bar and fills and places the boxes. A touch then runs through `tap`
 * to `setBoxSelect`, which fills and moves the tip, and a ready box is reported to `onClickBox` as
 * well. Boxes of the layout and entries of the data are numbered differently; `first` converts
 * between the two.
 */
import { Component, type Label, type Node, type TouchEvent, TouchType } from '#engine'
import type { ItemData } from '#game/base/data/bag/ItemData'
import type { BoxPrize } from '#game/base/ui/comp/BoxPrize'
import type { List } from '#game/base/ui/comp/List'
import { ListAutoCenter } from '#game/base/ui/comp/ListAutoCenter'
import type { ProgressBar } from '#game/base/ui/comp/ProgressBar'
import type { Shown } from '#game/base/util/grid/GridTool'
import { MusicTool, soundType } from '#game/base/util/MusicTool'
import { STOFixBoxPosition } from './STOFixBoxPosition'

/** Which of its coordinates the tip keeps. */
export const emMarginType = { x: 0, y: 1 } as const

export interface PrizeBoxData {
  tip: string
  /** 0 closed, 1 ready, 2 opened. */
  state: number
  /** Its place along the bar, and how far the bar is: 0 to 1. */
  progress: number
  award: ItemData[]
}

export interface PrizeBar {
  boxDatas: PrizeBoxData[]
  progress: number
  onClickBox: (index: number) => void
}

const READY = 1

/** A bar with reward boxes along it; a touched box shows what it holds. */
export class STOPrizeCtrl extends Component {
  boxs!: Node[]
  boxprizes!: BoxPrize[]
  labels!: Label[]
  ndTip!: Node
  tipList!: List<Shown>
  progressBar!: ProgressBar
  marginType: number = emMarginType.x
  private bar: PrizeBar | null = null

  onLoad(): void {
    for (const [index, box] of this.boxs.entries()) box.on(TouchType.End, event => this.tap(index, event), this)
    this.ndTip.active = false
  }

  /** Fewer boxes than the layout has take the last ones. */
  private get first(): number {
    // With 5 boxes and 3 entries this is 2: box 2 shows entry 0 and box 4 entry 2, while boxes 0
    // and 1 reach negative indexes, find no data and are hidden.
    return this.boxs.length - (this.bar?.boxDatas.length ?? 0)
  }

  init(bar: PrizeBar): void {
    this.ndTip.active = false
    // More entries than boxes would make `first` negative. The new bar is refused before anything
    // is stored, so the earlier one stays in force.
    if (bar.boxDatas.length > this.boxs.length) {
      console.error('宝箱不足')
      return
    }
    this.bar = bar
    const { node } = this.progressBar
    for (const [index, box] of this.boxs.entries()) {
      const data = bar.boxDatas[index - this.first]
      box.active = !!data
      if (!data) continue
      this.labels[index]!.string = data.tip
      this.boxprizes[index]!.state = data.state
      // Counts from the bar's left end, taking its x as the middle: at x 0 and width 400, a
      // progress of 0.25 gives -100.
      box.x = node.x - node.width / 2 + data.progress * node.width
    }
    this.progressBar.progress = bar.progress
    this.setBoxSelect(null)
  }

  private tap(index: number, event: TouchEvent): void {
    event.stopPropagation()
    MusicTool.playSound(soundType.btn_base)
    const chosen = this.setBoxSelect(index)
    // The callback gets the place among the data, not among the boxes.
    if (chosen !== null && this.bar!.boxDatas[chosen]?.state === READY) this.bar!.onClickBox(chosen)
  }

  /** Marks a box and shows its rewards; answers its place among the data. */
  setBoxSelect(index: number | null): number | null {
    for (const [i, prize] of this.boxprizes.entries()) prize.selected = i === index
    const data = index === null ? undefined : this.bar?.boxDatas[index - this.first]
    this.ndTip.active = !!data
    if (index === null || !data) return null
    this.tipList.getComponent(ListAutoCenter)?.updateLength(data.award.length)
    this.tipList.datas = data.award
    const { x, y } = this.boxs[index]!
    const tip = this.ndTip
    const along = this.marginType === emMarginType.x
    // The box's own coordinates are passed on as a point in the tip's parent space, so both
    // parents have to measure alike.
    this.ndTip.getComponent(STOFixBoxPosition)!.setPosition(along ? { x, y: tip.y } : { x: tip.x, y })
    return index - this.first
  }
}
