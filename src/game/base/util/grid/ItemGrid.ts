/*
 * Draws an item as layers under one container: frame, icon and count, with optional effects on
 * top. The update method refreshes the first three from the current data and leaves the effects to
 * subclasses and callers. Parts are made when first needed and kept in fields, so updating again
 * does not pile up nodes. New parts are appended to the container, so the frame has to be made
 * before the icon, and the icon before the count.
 */
import type { Label } from '#engine'
import type { ItemData } from '#game/base/data/bag/ItemData'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'
import type { SpineEffect } from '#game/base/ui/comp/SpineEffect'
import { StrTool } from '#game/base/util/tool/StrTool'
import { UITool } from '#game/base/util/tool/UITool'
import { addEffect, showImage } from './gridParts'
import { IconGrid } from './IconGrid'

const qualityEffects: Readonly<Record<number, string>> = {
  4: 'ui/grid/chengse',
  5: 'ui/grid/hongse',
  6: 'ui/astrology/tx/changtailizi',
}

/** An item in the frame of its quality, with its count. */
export class ItemGrid<Item extends ItemData = ItemData> extends IconGrid<Item> {
  declare bg?: NativeImg
  declare labNum?: Label
  declare effectQuality?: SpineEffect
  declare rwdEffect0?: SpineEffect
  declare rwdEffect1?: SpineEffect

  override update(): void {
    this.updateBg()
    this.updateIcon()
    this.updateNum()
  }

  updateBg(): void {
    this.showBg('item_grid')
  }

  protected showBg(frame: 'item_grid' | 'hero_grid'): void {
    this.bg = showImage(this.bg, `img/base/atlas/grid/${frame}${this.data.tpl.quality}`, this.ctn)
  }

  hideBg(): void {
    if (this.bg) this.bg.node.active = false
  }

  override updateIcon(): void {
    this.showIcon(`img/icon/item${this.data.tpl.icon}`)
  }

  protected showIcon(url: string): void {
    // The field holds null when there is no icon, while showImage takes and returns undefined, so
    // the value is converted both ways.
    this.icon = showImage(this.icon ?? undefined, url, this.ctn) ?? null
  }

  /** Shows a count above 1. */
  updateNum(count = this.data.num): void {
    if (!count || count <= 1) {
      this.hideNum()
      return
    }
    // For a grid 186 wide and high this gives x 79 and y -86.
    this.labNum ??= this.addNum(this.gridWidth / 2 - 14, -this.gridHeight / 2 + 7)
    this.labNum.node.active = true
    this.labNum.string = StrTool.num2Str(count)
  }

  /** A number whose lower right corner stays where it is, however long it gets. */
  protected addNum(x: number, y: number): Label {
    const label = UITool.getLabel({ color: '#FFFFFF', lineColor: '#000000', fontSize: 30 })
    label.align = 'right'
    label.node.setAnchor(1, 0)
    label.node.setPosition(x, y)
    this.ctn.addChild(label.node)
    return label
  }

  changeNum(text: string): void {
    if (this.labNum) this.labNum.string = text
  }

  hideNum(): void {
    if (this.labNum) this.labNum.node.active = false
  }

  /**
   * A quality outside the table switches an existing effect off but keeps it, so that a later
   * update can use it again with another path.
   */
  updateQualityEffect(): void {
    const url = qualityEffects[this.data.tpl.quality]
    if (url) this.effectQuality ??= addEffect(this.ctn, url)
    if (!this.effectQuality) return
    this.effectQuality.node.active = !!url
    if (url) this.effectQuality.url = url
  }

  /** The light on a reward that can be claimed now. */
  set showRwdEffect(on: boolean) {
    if (on) {
      this.rwdEffect0 ??= addEffect(this.ctn, 'ui/grid/chengsezhuangquan')
      this.rwdEffect1 ??= addEffect(this.ctn, 'ui/grid/saoguang')
      return
    }
    this.rwdEffect0?.node.destroy()
    this.rwdEffect1?.node.destroy()
    // Without this, ??= would keep the destroyed effects and the light could not come back.
    this.rwdEffect0 = this.rwdEffect1 = undefined
  }

  hideStar(): void {}
}
