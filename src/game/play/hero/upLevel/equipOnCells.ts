/*
 * Draws the two kinds of cell used for changing a hero's equipment: a slot with what the hero
 * wears in it, and a row that offers one piece. Both redraw from `data` in `updateData`. Touching
 * a button of a row only sends a request to the server; the cell looks the same until it is given
 * new data.
 */
import { type Label, type Node, TouchType } from '#engine'
import type { HeroData } from '#game/base/data/bag/HeroData'
import type { EquipData } from '#game/base/data/bag/items'
import { MsgSrvHero } from '#game/base/msg/MsgDef'
import { Cell } from '#game/base/ui/comp/Cell'
import { ListCell } from '#game/base/ui/comp/ListCell'
import { EquipType } from '#game/base/util/def/Type'
import { GridTool } from '#game/base/util/grid/GridTool'
import { AttrTool } from '#game/base/util/tool/AttrTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { StrTool } from '#game/base/util/tool/StrTool'
import { Game } from '#game/Game'
import { baseAttrs } from '#game/play/bag/equip/attributes'

/** One of a hero's four slots, with what it holds. */
export class HeroEquipOnCell extends Cell<HeroData> {
  type = 1
  ctn!: Node
  labName!: Label
  select!: Node

  override updateData(): void {
    // `type` has to be set before this runs, or the slot shows what belongs to type 1.
    const worn = this.data.equipDic[this.type]
    if (worn) GridTool.addItemGrid(worn, this.ctn).touchEnabled = false
    else GridTool.removeGrid(this.ctn)?.destroy()
    this.labName.string = worn ? LangTool.getStr(worn.tpl.name) : (EquipType.getName(this.type) ?? '')
  }

  updateSelect(on: boolean): void {
    this.select.active = on
  }
}

export interface EquipChoice {
  equipData: EquipData
  heroData: HeroData
  /** What the piece is worth to this hero. */
  cp: number
  on: boolean
}

/** A piece to wear, or the one that is worn. */
export class HeroEquipOnCell1 extends ListCell<EquipChoice> {
  ctn!: Node
  labName!: Label
  labScore!: Label
  labAttrs!: Label[]
  btnOn!: Node
  btnOff!: Node
  /** The level that the piece asks for. */
  labLevel!: Label

  /**
   * The data are read at the touch, so handlers registered once send the piece that the cell holds
   * by then. Wearing names the piece by its uid, taking off names the slot by its type.
   */
  onLoad(): void {
    this.btnOn.on(TouchType.End, () => {
      const { heroData, equipData } = this.data
      Game.msg.sendSrv(MsgSrvHero.EquipOnReq, { heroUid: heroData.uid!, equipUidList: [equipData.uid!] })
    })
    this.btnOff.on(TouchType.End, () => {
      const { heroData, equipData } = this.data
      Game.msg.sendSrv(MsgSrvHero.EquipOffReq, { heroUid: heroData.uid!, posList: [equipData.tpl.type] })
    })
  }

  override updateData(): void {
    const { equipData, heroData, cp, on } = this.data
    const { name, onLevel } = equipData.tpl
    GridTool.addItemGrid(equipData, this.ctn).clickEnabled = false
    this.labName.string = LangTool.getStr(name)
    this.labScore.string = LangTool.getStr('评分:{s0}', [StrTool.num2Str(Math.floor(cp))])
    // With a shown level of 30 and `onLevel` 40, an unworn piece shows the level label; from 40 on
    // it shows the wear button. A worn piece shows the take-off button alone, whatever the level.
    const early = heroData.showLevel < onLevel
    this.btnOff.active = on
    this.btnOn.active = !on && !early
    this.labLevel.node.active = !on && early
    this.labLevel.string = LangTool.getStr('{s0}级穿戴', [onLevel])
    this.showAttrs(equipData)
  }

  private showAttrs(equip: EquipData): void {
    const attrs = baseAttrs(equip)
    // Labels without an attribute are hidden, and attributes beyond the last label are not shown.
    this.labAttrs.forEach((label, index) => {
      const attr = attrs[index]
      label.node.active = !!attr
      if (attr) label.string = AttrTool.toNameValueStr(attr, '+')
    })
  }
}
