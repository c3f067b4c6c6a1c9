/*
 * Lists the random attributes that a spice's kind can get, with the lowest and highest value of
 * each. The view cuts the kind's range into rows, and the cells work out the values from the
 * spice's quality.
 */
import type { Label, Node } from '#engine'
import type { SpicesData } from '#game/base/data/bag/SpicesData'
import { TplType } from '#game/base/tpl/TplType'
import type { List } from '#game/base/ui/comp/List'
import { ListCell } from '#game/base/ui/comp/ListCell'
import { UIView } from '#game/base/ui/UIView'
import { AttrTool } from '#game/base/util/tool/AttrTool'
import { Game } from '#game/Game'
import { randomAttr } from './attributes'

interface Range {
  spicesData: SpicesData
  /** "attribute:weight". */
  att: string
  /** From 1. */
  num: number
}

export class SpicesAttrTypePreviewCell extends ListCell<Range> {
  bg!: Node
  st!: Label
  st1!: Label

  override updateData(): void {
    const { spicesData, att, num } = this.data
    const { goodLv } = Game.tpl.getInfo(TplType.SpicesQuality, spicesData.tpl.quality)!
    // Parsing stops at the colon, so "12:300" gives attribute 12 and the weight is left out.
    const type = Number.parseInt(att, 10)
    // The ends of the range are the values at level 1 and at the quality's goodLv.
    const [low, high] = [1, goodLv].map(level => randomAttr({ type, level }))
    // Odd rows get a ground, which stripes the list.
    this.bg.active = num % 2 === 1
    this.st.string = `${AttrTool.getTypeStr(low!.type)}:`
    this.st1.string = [low!, high!].map(({ type, value }) => AttrTool.getValueStr(type, value, 2)).join(' - ')
  }
}

export class SpicesAttrTypePreviewView extends UIView<SpicesData> {
  list!: List<Range>

  override onOpen(spicesData: SpicesData): void {
    const range = Game.tpl.getInfo(TplType.SpicesRandomAttRange, spicesData.tpl.proID!)
    // "12:300#15:200" becomes two rows, numbered 1 and 2.
    this.list.datas = range?.attRand.split('#').map((att, index) => ({ spicesData, att, num: index + 1 }))
    this.list.scrollTo(0)
  }
}
