/*
 * Explains one skill in a window and draws the cells for the effects it mentions. `onOpen`
 * completes the reference, lets the base class fill the common part, then adds the frame, the
 * coloured description, the next level and the note on how to activate it. Sizes and layout are
 * updated last, when all texts are set.
 */
import type { Label, Node, RichText } from '#engine'
import type { SkillRow } from '#game/base/data/rows/skills'
import { TplType } from '#game/base/tpl/TplType'
import { ListCell } from '#game/base/ui/comp/ListCell'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'
import { HeroTool } from '#game/base/util/tool/HeroTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { UITool } from '#game/base/util/tool/UITool'
import { Game } from '#game/Game'
import { SkillInfoView } from './SkillInfoView'
import { completeSkill, type SkillRef } from './skillRef'

/** The `srcType` of skills with a frame of their own. */
const FRAMED = 2

/**
 * Starts with a line break, so it is meant to be appended to other text.
 */
const red = (text: SkillRow['activeDesc']) => `<br/><color=#A23948>${LangTool.getStr(text)}</color>`

/** Explains one skill: what it does, what its next level brings, and the effects that it speaks of. */
export class SkillTipView extends SkillInfoView<SkillRef> {
  frame!: NativeImg
  nextNode!: Node
  labNextLevel!: Label
  labNext!: RichText
  noteNode!: Node
  labNote!: Label

  override onOpen(ref: SkillRef): void {
    const { tpl, active, activeDesc } = completeSkill(ref)
    this.showSkill(tpl)
    this.frame.url = `img/base/atlas/grid/skill_grid${tpl.srcType === FRAMED ? 1 : 0}`
    const desc = LangTool.getStr(tpl.desc)
    // Replaces the plain description that `showSkill` has just set. A skill that isn't in force is
    // greyed and followed by its activation text in red.
    this.labDesc.string = active
      ? `<color=#62646E>${desc}</color>`
      : `<color=#9A9A9A>${desc}</color>${red(tpl.activeDesc)}`
    this.showNext(tpl)
    // The note needs both a text and an inactive skill; an active one hides it even if the caller
    // passed `activeDesc`.
    this.noteNode.active = !!activeDesc && !active
    this.labNote.string = activeDesc ?? ''
    UITool.updateLabelSize(this.node)
    UITool.updateLayout(this.node)
  }

  private showNext({ protoId, level, descUp }: SkillRow): void {
    // Without `descUp` no lookup is made. The block is hidden then, and also when the table has no
    // row for the level above, as at the highest level.
    const next = descUp ? HeroTool.getSkillTplByLevel(protoId, level + 1) : null
    this.nextNode.active = !!next
    if (!next) return
    this.labNextLevel.string = LangTool.getStr('{s0}级：', [level + 1])
    this.labNext.string = LangTool.getStr(descUp) + red(next.activeDesc)
  }
}

/** An effect that a skill speaks of. */
export class SkillBuffCell extends ListCell<number> {
  icon!: NativeImg
  labName!: Label
  labDesc!: RichText

  override updateData(): void {
    const buff = Game.tpl.getInfo(TplType.Buff, this.data)
    // An unknown effect leaves the cell as it was.
    if (!buff) return
    this.icon.url = `img/icon/buff${buff.icon}`
    this.labName.string = `【${buff.name}】`
    this.labDesc.string = LangTool.getStr(buff.desc)
  }
}
