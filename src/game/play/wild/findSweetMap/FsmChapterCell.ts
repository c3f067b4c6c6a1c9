/*
 * Draws a chapter's card and answers taps on its picture and its chest. Whether `chapterMap` is
 * there decides everything: the grey look, the lock, and whether `locked` stops a tap with a
 * toast. On an open chapter the picture chooses it and turns the window to the map, while the
 * chest opens the reward window.
 */
import { type Label, type Node, TouchType } from '#engine'
import { CHAPTER_STARS, canOpenChest, type SweetChapter } from '#game/base/rules/sweetMap'
import { TplType } from '#game/base/tpl/TplType'
import { riseIn } from '#game/base/ui/comp/entrance'
import { ListCell } from '#game/base/ui/comp/ListCell'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'
import { UITool } from '#game/base/util/tool/UITool'
import { Game } from '#game/Game'
import { FsmRewardMan } from './FsmRewardMan'

export interface ChapterCard {
  /** From 0. */
  chapter: number
  /** Absent while the chapter is locked. */
  chapterMap?: SweetChapter
}

/** A chapter: how many stars it gave, or what opens it. */
export class FsmChapterCell extends ListCell<ChapterCard> {
  picture!: NativeImg
  labName!: Label
  lock!: Node
  opened!: Node
  labStar!: Label
  perfect!: Node
  chest!: Node
  dot!: Node
  labNeed!: Label

  onLoad(): void {
    this.picture.node.on(TouchType.End, this.onTouchCard, this)
    this.chest.on(TouchType.End, this.onTouchChest, this)
  }

  override updateData(): void {
    const { chapter, chapterMap } = this.data
    // Cards count from 0 and rows from 1: card 2 reads row 3 and is titled as chapter 3.
    const row = Game.tpl.getInfo(TplType.FindSweetMapChapter, chapter + 1)!
    this.labName.string = `第${chapter + 1}章`
    this.picture.url = `img/wild/findSweetMap/${row.bg}`
    this.lock.active = !chapterMap
    this.opened.active = !!chapterMap
    for (const node of [this.picture.node, this.chest]) UITool.setNodeGray(node, !chapterMap)
    const star = chapterMap?.star ?? 0
    this.labStar.string = `${star}/${CHAPTER_STARS}`
    this.perfect.active = star >= CHAPTER_STARS
    this.dot.active = !!chapterMap && canOpenChest(Game.tpl, chapterMap)
    // Without the `+ 1` this is the row of the chapter before. Card 2, which is chapter 3, thus
    // names chapter 2 and the `nextStar` of that row as its condition.
    const stars = Game.tpl.getInfo(TplType.FindSweetMapChapter, chapter)?.nextStar
    this.labNeed.string = `通关第${chapter}章，第${chapter}章收集${stars}个`
  }

  private locked(): boolean {
    if (this.data.chapterMap) return false
    Game.play.notice.showToast({ text: '暂未开启' })
    return true
  }

  private onTouchCard(): void {
    if (this.locked()) return
    // Stored as a number from 1, and before the page is turned, so that the choice already stands
    // when the map opens.
    Game.data.findSweetMapData.chapterOpen = this.data.chapter + 1
    Game.play.findSweetMap.ui?.setSelectIdex(0)
  }

  private onTouchChest(): void {
    if (!this.locked()) FsmRewardMan.getIns().open({ chapterMap: this.data.chapterMap!, goType: 2 })
  }

  override appear(delay: number): void {
    riseIn(this, delay)
  }
}
