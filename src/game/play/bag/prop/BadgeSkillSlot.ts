import type { Label, Node, RichText } from '#engine'
import type { SkillRow } from '#game/base/data/rows/heroes'
import { Cell } from '#game/base/ui/comp/Cell'
import { LangTool } from '#game/base/util/tool/LangTool'
import { BadgeSkillGridTool } from '../badge/skillTip/BadgeSkillGridTool'

/** One of the two skills of the badge to come; null while it isn't chosen. */
export class BadgeSkillSlot extends Cell<SkillRow | null> {
  icon!: Node
  labName!: Label
  labDesc!: RichText
  /** The question mark. */
  open!: Node
  chosen!: Node

  override updateData(): void {
    const { data } = this
    this.open.active = !data
    this.chosen.active = !!data
    if (!data) return
    BadgeSkillGridTool.initGrid(data.id, this.icon)
    BadgeSkillGridTool.offClick(this.icon)
    this.labName.string = LangTool.getStr(data.name)
    this.labDesc.string = LangTool.getStr(data.desc)
  }
}
