/*
 * Shows the skill that a spirit's row carries, grey with the level it needs while inactive, or a
 * placeholder when there is none. A tap on the icon opens the skill's tip.
 */
import { type Label, type Node, type RichText, TouchType } from '#engine'
import type { SpiritRow } from '#game/base/data/rows/items'
import { Cell } from '#game/base/ui/comp/Cell'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'
import { LangTool } from '#game/base/util/tool/LangTool'
import { UITool } from '#game/base/util/tool/UITool'
import { SkillTipMan } from '#game/play/hero/skill/SkillTipMan'
import { skillIcon } from '#game/play/hero/skill/skillRef'
import { skillOf } from './spirits'

/** A spirit's skill, now or to come. */
export class SpiritSkillCell extends Cell<{ row: SpiritRow | null; active: boolean }> {
  have!: Node
  /** Stands where there is no skill. */
  empty!: Node
  icon!: NativeImg
  labName!: Label
  desc!: RichText
  labActive!: Label

  onLoad(): void {
    // Listens once per cell and reads `data` at the tap, so a cell that was given another row
    // opens the right skill.
    this.icon.node.on(TouchType.End, () => {
      const { row, active } = this.data
      const tpl = row && skillOf(row)
      if (tpl) SkillTipMan.getIns().open({ tid: tpl.id, tpl, active })
    })
  }

  override updateData(): void {
    const { row, active } = this.data
    const tpl = row && skillOf(row)
    this.have.active = !!tpl
    this.empty.active = !tpl
    if (!row || !tpl) return
    this.icon.url = skillIcon(tpl)
    UITool.setNodeGray(this.icon.node, !active)
    this.labName.string = LangTool.getStr(tpl.name)
    this.desc.string = LangTool.getStr(tpl.desc)
    this.labActive.node.active = !active
    // `row` is the one that brings the skill, so its own `lv` is the level to reach.
    this.labActive.string = LangTool.getStr('灵器{s0}级可激活', [row.lv])
  }
}
