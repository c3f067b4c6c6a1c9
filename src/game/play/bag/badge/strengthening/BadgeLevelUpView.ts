/*
 * Lays out pairs of skill ids in prepared rows, the old skill on the left and the new one on the
 * right, with an icon and a name for both.
 */
import type { Label, Node } from '#engine'
import { TplType } from '#game/base/tpl/TplType'
import { UIView } from '#game/base/ui/UIView'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'
import { BadgeSkillGridTool } from '../skillTip/BadgeSkillGridTool'

/** Skills before and after. */
export type SkillPairs = readonly (readonly [old: number, now: number])[]

export class BadgeLevelUpView extends UIView<SkillPairs> {
  rows!: Node[]
  l!: Node[]
  r!: Node[]
  llab!: Label[]
  rlab!: Label[]

  override onOpen(pairs: SkillPairs): void {
    this.rows.forEach((row, index) => {
      const pair = pairs[index]
      // With 2 pairs and 3 rows the third row is hidden; pairs beyond the last row are not shown.
      row.active = !!pair
      if (!pair) return
      show(pair[0], this.l[index]!, this.llab[index]!)
      show(pair[1], this.r[index]!, this.rlab[index]!)
    })
  }
}

function show(skillId: number, icon: Node, label: Label): void {
  BadgeSkillGridTool.initGrid(skillId, icon)
  label.string = LangTool.getStr(Game.tpl.getInfo(TplType.Skill, skillId)?.name)
}
