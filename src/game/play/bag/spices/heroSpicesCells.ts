/*
 * Draws two kinds of cells about a hero's spices: the skill they wake, with icon, name and level,
 * and a single attribute as a name and a value. Each redraws from its data in updateData. A touch
 * on the skill's icon opens the tip of that skill.
 */
import { type Label, TouchType } from '#engine'
import type { HeroData } from '#game/base/data/bag/HeroData'
import { Cell } from '#game/base/ui/comp/Cell'
import { ListCell } from '#game/base/ui/comp/ListCell'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'
import { type Attr, AttrTool } from '#game/base/util/tool/AttrTool'
import { HeroTool } from '#game/base/util/tool/HeroTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { UITool } from '#game/base/util/tool/UITool'
import { SkillTipMan } from '#game/play/hero/skill/SkillTipMan'
import { skillIcon } from '#game/play/hero/skill/skillRef'

/** The skill that a suit of spices wakes, grey while it sleeps. */
export class HerpSpicesSkillCell extends Cell<{ skillId: number; heroData: HeroData }> {
  icon!: NativeImg
  labName!: Label

  onLoad(): void {
    this.icon.node.on(TouchType.End, () => {
      // Looked up at the touch and not in onLoad, because the cell may have been given another
      // hero since.
      const skill = HeroTool.getHeroXLSkillTpl(this.data.heroData)
      if (skill) SkillTipMan.getIns().open(skill)
    })
  }

  override updateData(): void {
    const skill = HeroTool.getHeroXLSkillTpl(this.data.heroData)
    // Without a skill nothing is redrawn, so the icon and the label keep what they showed before.
    if (!skill) return
    this.icon.url = skillIcon(skill.tpl)
    this.labName.string = `${LangTool.getStr(skill.tpl.name)}Lv.${skill.tpl.level}`
    for (const { node } of [this.icon, this.labName]) UITool.setNodeGray(node, !skill.active)
  }
}

/** What all worn spices give of one attribute. */
export class HeroSpicesAttCell extends ListCell<Attr> {
  attName!: Label
  num!: Label

  override updateData(): void {
    const { type, value } = this.data
    this.attName.string = `${AttrTool.getTypeStr(type)}:`
    this.num.string = AttrTool.getValueStr(type, value, 2)
  }
}
