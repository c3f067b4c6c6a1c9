/*
 * Draws the skills that a job's blessing teaches, each looked up by job, place and the job's
 * current level. `skillHandle` spreads one job over its row of cells.
 */
import { Component } from '#engine'
import { jobSkill, openPlaces } from '#game/base/rules/tree'
import { ListCell } from '#game/base/ui/comp/ListCell'
import { Game } from '#game/Game'
import type { SkillCell } from '#game/play/hero/skill/SkillCell'

export interface VocationSkill {
  vocation: number
  /** 1 to 4. */
  pos: number
}

/** A skill that a job's blessing teaches. */
export class VocationSkillCell extends ListCell<VocationSkill> {
  skill!: SkillCell

  override updateData(): void {
    const { vocation, pos } = this.data
    const { level } = Game.data.resonateTreeData.getJobData(vocation)
    const tid = jobSkill(Game.tpl, vocation, pos, level)
    this.skill.node.active = !!tid
    // With two open places, skills 1 and 2 are active, while 3 and 4 are still shown but inactive.
    // A place without a skill id hides the cell.
    if (tid) this.skill.data = { tid, active: pos <= openPlaces(Game.tpl, vocation, level) }
  }
}

/** All four of a job. */
export class skillHandle extends Component {
  cells!: VocationSkillCell[]

  set data(vocation: number) {
    // Places count from 1, so the cell at index 0 gets place 1.
    for (const [index, cell] of this.cells.entries()) cell.data = { vocation, pos: index + 1 }
  }
}
