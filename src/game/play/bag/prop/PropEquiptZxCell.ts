import { type Label, type Node, TouchType } from '#engine'
import { EquipData } from '#game/base/data/bag/items'
import type { EquipRow } from '#game/base/data/rows/items'
import { BoxType } from '#game/base/rules/boxes'
import { ListCell } from '#game/base/ui/comp/ListCell'
import { UIEventType } from '#game/base/ui/UIDef'
import { GridTool } from '#game/base/util/grid/GridTool'
import { MusicTool } from '#game/base/util/MusicTool'
import { LangTool } from '#game/base/util/tool/LangTool'

export interface BoxSlot {
  tpl: EquipRow
  /** A member of `BoxType`. */
  type: number
  /** Of the mark; 0 for none. */
  camp: number
  /** Nothing can be chosen. */
  isLook: boolean
  selectDown(cell: PropEquiptZxCell): void
}

/** A piece that a box holds. Where it can be chosen, a long press tells about it; elsewhere every touch does. */
export class PropEquiptZxCell extends ListCell<BoxSlot> {
  ctn!: Node
  labName!: Label
  /** Which one it will be is left to chance. */
  tagRandom!: Node

  onLoad(): void {
    this.node.on(UIEventType.UIHoldDown, () => this.canChoose && this.tell())
    this.node.on(UIEventType.UIHoldDownClick, this.tap, this)
    this.node.on(TouchType.End, () => !this.canChoose && this.tell())
  }

  private get canChoose(): boolean {
    return this.data.type === BoxType.OnePiece && !this.data.isLook
  }

  private tell(): void {
    MusicTool.playSound('btn_box')
    GridTool.getChildGrid(this.ctn)?.clickHandle()
  }

  private tap(): void {
    if (!this.canChoose) return
    MusicTool.playSound('btn_base')
    this.data.selectDown(this)
  }

  override updateData(): void {
    const { tpl, type, camp, isLook } = this.data
    const grid = GridTool.addItemGrid(new EquipData({ tid: tpl.id, campMark: camp || undefined }), this.ctn)
    grid.touchEnabled = false
    this.labName.string = LangTool.getStr(tpl.name)
    this.tagRandom.active = type === BoxType.Random && !isLook
  }
}
