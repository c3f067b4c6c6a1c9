/*
 * Draws the entries that DecoratePage builds, one cell class for pictures and one for titles. Both
 * work from the same flags: got decides about grey, use about the mark of the worn one, and dot
 * about the red dot. DecoratePage hands a cell its entry again after clearing dot.
 */
import type { Label, Node } from '#engine'
import type { DecorationRow } from '#game/base/data/decorate/rows'
import { riseIn } from '#game/base/ui/comp/entrance'
import { ListCell } from '#game/base/ui/comp/ListCell'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'
import type { TitleImg } from '#game/base/ui/comp/TitleImg'
import { AttrTool } from '#game/base/util/tool/AttrTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { UITool } from '#game/base/util/tool/UITool'
import { Game } from '#game/Game'
import { timeLeft } from './unlock'

export interface DecorateEntry<Row extends DecorationRow = DecorationRow> {
  tpl: Row
  /** The player may wear it. */
  got: boolean
  /**
   * Its id equals the worn one; got is worked out separately.
   */
  use: boolean
  /** Gained, and not looked at yet. */
  dot: boolean
}

/** A head, a frame or a figure. */
export class DecorateCell extends ListCell<DecorateEntry> {
  icon!: NativeImg
  labName!: Label
  inUse!: Node
  hongdian!: Node

  override updateData(): void {
    const { tpl, got, use, dot } = this.data
    this.icon.url = `img/icon/${tpl.icon}`
    UITool.setNodeGray(this.icon.node, !got)
    this.labName.string = LangTool.getStr(tpl.name)
    this.inUse.active = use
    this.hongdian.active = dot
  }

  override appear(delay: number): void {
    riseIn(this, delay)
  }
}

/**
 * A title as a wide row that carries its description, attributes and remaining time, so they can
 * be read without selecting it.
 */
export class DecorateTitleCell extends ListCell<DecorateEntry> {
  title!: TitleImg
  /** Grey while the title isn't owned. */
  grayGroup!: Node
  labDesc!: Label
  labAttr!: Label
  labTime!: Label
  inUse!: Node
  hongdian!: Node

  override updateData(): void {
    const { tpl, got, use, dot } = this.data
    this.title.tid = tpl.id
    // Greys the group rather than the whole cell, so what lies outside the group keeps its
    // colours.
    UITool.setNodeGray(this.grayGroup, !got)
    this.labDesc.string = LangTool.getStr(tpl.desc)
    this.labAttr.string = tpl.attr ? AttrTool.toNameValueStrsArr(AttrTool.splitStr2Arr(tpl.attr)) : '无'
    this.labTime.node.active = got
    // An unowned title has no time to tell: the label is hidden and emptied. For an owned one, an
    // expiry of 0 reads as '永久'.
    this.labTime.string = got ? timeLeft(Game.data.decorate.getTitleExpireTime(tpl.id)) : ''
    this.inUse.active = use
    this.hongdian.active = dot
  }
}
