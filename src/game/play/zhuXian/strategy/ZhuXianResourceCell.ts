/*
 * Shows one resource as a foldable cell: the item with its description and, unfolded, the ways to
 * get it. The data computes the height from the fold state and the number of ways, and the cell
 * sizes its inner part from that same height, so the two agree.
 */
import { type Label, type Node, TouchType } from '#engine'
import { TplType } from '#game/base/tpl/TplType'
import { FoldListCell } from '#game/base/ui/comp/FoldListCell'
import { FoldListData } from '#game/base/ui/comp/FoldListData'
import type { FullList } from '#game/base/ui/comp/FullList'
import { GridTool } from '#game/base/util/grid/GridTool'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'
import type { ResourceRow } from './rows'
import type { ZhuXianResourceGetCell } from './ZhuXianResourceGetCell'

const FOLDED = 216
const UNFOLDED = 266
const WAY = 144

/**
 * '3#7' gives two ways, '3' and '7'.
 */
const waysOf = ({ getWay }: ResourceRow) => String(getWay).split('#')

export class ZhuXianResourceData extends FoldListData<{ tpl: ResourceRow }> {
  override getSize(): number {
    // Two ways make 266 + 144 * 2 = 554.
    return this.fold ? FOLDED : UNFOLDED + WAY * waysOf(this.data.tpl).length
  }
}

/** Something that growth needs. */
export class ZhuXianResourceCell extends FoldListCell<ZhuXianResourceData> {
  ctn!: Node
  labName!: Label
  labDesc!: Label
  btnFold!: Node
  arrow!: Node
  /** What is seen unfolded. */
  inner!: Node
  ways!: FullList<ZhuXianResourceGetCell['data']>

  onLoad(): void {
    this.btnFold.on(TouchType.End, this.onClickFold, this)
  }

  override updateData(): void {
    const { tpl } = this.data.data
    const item = ItemTool.toData(String(tpl.item))
    this.labName.string = LangTool.getStr(item.name)
    this.labDesc.string = LangTool.getStr(tpl.desc)
    const grid = GridTool.addItemGrid(item, this.ctn)
    grid.touchEnabled = false
    grid.hideNum()
    // An id without a table row adds no entry.
    this.ways.datas = waysOf(tpl).flatMap(id => {
      const way = Game.tpl.getInfo(TplType.GetWay, id)
      return way ? { tpl: way } : []
    })
    // Comes after the ways are set, because unfolding starts their entrance.
    this.updateFold()
  }

  override updateFold(): void {
    const { fold } = this.data
    this.inner.active = !fold
    // Only what exceeds the folded cell: 554 - 216 = 338 for two ways, and 0 when folded.
    this.inner.height = this.data.getSize() - FOLDED
    this.arrow.scaleY = fold ? 1 : -1
    if (!fold) this.ways.appearCell(0.03)
  }

  override appear(delay: number): void {
    this.appearHeng(delay)
  }

  override doAppear(): void {
    this.doAppearHeng()
  }
}
