import type { Label, Node, RichText } from '#engine'
import { TplType } from '#game/base/tpl/TplType'
import { Cell } from '#game/base/ui/comp/Cell'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'
import { BadgeSkillGridTool } from './skillTip/BadgeSkillGridTool'

/** Stands for a skill that nobody knows yet. */
export const UNKNOWN = 0

/** A badge's skill with its words, by its id; the place is hidden without one. */
export class BadgeSkillCell extends Cell<number | undefined> {
  icon!: Node
  labName!: Label
  labDesc!: RichText
  known!: Node
  /** The question mark. */
  wenhao!: Node

  override updateData(): void {
    const { data } = this
    this.node.active = data !== undefined
    const skill = data ? Game.tpl.getInfo(TplType.Skill, data) : null
    this.wenhao.active = !skill
    this.known.active = !!skill
    if (!skill) return
    BadgeSkillGridTool.initGrid(skill.id, this.icon)
    this.labName.string = LangTool.getStr(skill.name)
    this.labDesc.string = LangTool.getStr(skill.desc)
  }
}
