/*
 * Draws one skill that can be chosen for a badge and reports taps on it. The cell keeps no state
 * of its own: the option carries both the chosen flag and the callback that changes it, and the
 * owner of the list redraws the cell afterwards.
 */
import type { Label, Node } from '#engine'
import type { SkillRow } from '#game/base/data/rows/skills'
import { riseIn } from '#game/base/ui/comp/entrance'
import { ListCell } from '#game/base/ui/comp/ListCell'
import { UIEventType } from '#game/base/ui/UIDef'
import { MusicTool } from '#game/base/util/MusicTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { BadgeSkillGridTool } from '../badge/skillTip/BadgeSkillGridTool'

export interface SkillOption {
  tpl: SkillRow
  /** Rare skills come first. */
  sortId: number
  /** Chosen. */
  isMask: boolean
  selectDown(option: SkillOption): void
}

/** A skill to choose; a long press explains it. */
export class PropBadgeZxCell extends ListCell<SkillOption> {
  icon!: Node
  labName!: Label
  mask!: Node

  onLoad(): void {
    // Reads the data when the press happens, so a cell that was given another option explains the
    // current one.
    this.node.on(UIEventType.UIHoldDown, () => BadgeSkillGridTool.clickHandle(this.data.tpl.id))
    this.node.on(UIEventType.UIHoldDownClick, this.tap, this)
  }

  private tap(): void {
    MusicTool.playSound('btn_page')
    // Leaves isMask alone, since the callback may refuse the choice.
    this.data.selectDown(this.data)
  }

  override updateData(): void {
    const { tpl, isMask } = this.data
    BadgeSkillGridTool.initGrid(tpl.id, this.icon)
    BadgeSkillGridTool.offClick(this.icon)
    this.labName.string = LangTool.getStr(tpl.name)
    this.mask.active = isMask
  }

  override appear(delay: number): void {
    riseIn(this, delay)
  }
}
