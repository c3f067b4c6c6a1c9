import { type Label, type Node, TouchType } from '#engine'
import { ListCell } from '#game/base/ui/comp/ListCell'
import { AttrCell } from '#game/base/util/cell/AttrCell'
import { AttrTool } from '#game/base/util/tool/AttrTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { GameAction } from '../../common/GameAction'

/** A source of strength outside of the hero. */
export interface HeroBonus {
  /** Filled with `value`. */
  name: number
  level: number
  value?: string | number | null
  /** Where it is raised. */
  actionId: number
  /** The job whose blessing it is. */
  openParam?: number
}

export class HeroAttrAddCell extends ListCell<HeroBonus> {
  labName!: Label
  labLevel!: Label
  btnGo!: Node

  onLoad(): void {
    this.btnGo.on(TouchType.End, () => GameAction.do(this.data.actionId, { job: this.data.openParam }))
  }

  override updateData(): void {
    const { name, value, level } = this.data
    this.labName.string = LangTool.getStr(name, [LangTool.getStr(value)])
    this.labLevel.string = LangTool.getStr('Lv.{s0}', [level])
  }
}

/** An attribute with its explanation. */
export class HeroSpecialAttrCell extends AttrCell {
  labDesc!: Label

  override updateData(): void {
    super.updateData()
    this.labDesc.string = LangTool.getStr(AttrTool.getSpecialAttrDesc(this.data.type))
  }
}
