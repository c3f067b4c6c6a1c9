/*
 * Draws the skills of the lucky choice, both in the list on offer and in the places for the chosen
 * ones. Both cells work on shared skill objects and answer the same two events, one to look at a
 * skill and one to change the choice. Neither keeps the choice itself: the list cell calls
 * `toggle` on its skill, a place reports through `removed`, and the owner updates the state.
 */
import type { Label, Node } from '#engine'
import type { TplRow } from '#game/base/tpl/rows'
import { TplType } from '#game/base/tpl/TplType'
import { Cell } from '#game/base/ui/comp/Cell'
import { riseIn } from '#game/base/ui/comp/entrance'
import { ListCell } from '#game/base/ui/comp/ListCell'
import { UIEventType } from '#game/base/ui/UIDef'
import { MusicTool } from '#game/base/util/MusicTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'
import { BadgeSkillGridTool } from '../skillTip/BadgeSkillGridTool'

/** A skill that a lucky recast may bring. */
export interface LuckySkill {
  tpl: TplRow<typeof TplType.BadgeSkill>
  /** Rare skills come first. */
  sort: number
  /**
   * Has to agree with the owner's list of chosen skills; the mask of the list cell follows it.
   */
  select: boolean
  toggle(skill: LuckySkill): void
}

function drawSkill({ tpl }: LuckySkill, icon: Node, label: Label): void {
  BadgeSkillGridTool.initGrid(tpl.skillid, icon)
  // Comes after initGrid, so that a click set up there is taken off again; the cell handles
  // presses itself.
  BadgeSkillGridTool.offClick(icon)
  label.string = LangTool.getStr(Game.tpl.getInfo(TplType.Skill, tpl.skillid)?.name)
}

export class BadgeLuckyRecastingCell extends ListCell<LuckySkill> {
  icon!: Node
  labName!: Label
  mask!: Node

  onLoad(): void {
    // Reads `this.data` when the event fires, so a cell that is given another skill needs no new
    // listener.
    this.node.on(UIEventType.UIHoldDown, () => BadgeSkillGridTool.clickHandle(this.data.tpl.skillid))
    this.node.on(UIEventType.UIHoldDownClick, () => {
      MusicTool.playSound('btn_base')
      this.data.toggle(this.data)
    })
  }

  override updateData(): void {
    drawSkill(this.data, this.icon, this.labName)
    this.updateMark()
  }

  /**
   * Separate from updateData, so that a change of choice can refresh the mask without drawing icon
   * and name again.
   */
  updateMark(): void {
    this.mask.active = this.data.select
  }

  override appear(delay: number): void {
    riseIn(this, delay)
  }
}

/** One of the three that are chosen. */
export class BadgeLuckeChooseCell extends Cell<LuckySkill | null> {
  icon!: Node
  labName!: Label
  none!: Node
  /**
   * Null until the owner sets it, hence the optional call in putBack.
   */
  removed: ((skill: LuckySkill) => void) | null = null

  onLoad(): void {
    this.node.on(UIEventType.UIHoldDown, () => {
      if (this.data) BadgeSkillGridTool.clickHandle(this.data.tpl.skillid)
    })
    this.node.on(UIEventType.UIHoldDownClick, this.putBack, this)
  }

  /** The other places stay as they are until something new is chosen. */
  private putBack(): void {
    // Kept in a local, because the place is emptied before the skill is reported.
    const { data } = this
    if (!data) return
    MusicTool.playSound('btn_base')
    this.data = null
    this.removed?.(data)
  }

  override updateData(): void {
    const { data } = this
    this.none.active = !data
    this.icon.active = this.labName.node.active = !!data
    if (data) drawSkill(data, this.icon, this.labName)
  }
}
