/*
 * Recasts only the skills of a badge, with luck taken into account. Type and price are not stored
 * but worked out from the badge at each use, so a press and a redraw go by its current state. Both
 * buttons hand the lucky panel to the base class, which needs its tick and its count.
 */
import { skillPrice, skillRecast } from '#game/base/rules/badge'
import type { FullList } from '#game/base/ui/comp/FullList'
import type { ScaleBtn } from '#game/base/ui/comp/ScaleBtn'
import type { ClickActions } from '#game/base/ui/UIView'
import type { Cost } from '#game/base/util/cell/costs'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { Game } from '#game/Game'
import { BadgeSkillPreviewMan } from '../preView/BadgeSkillPreviewMan'
import type { LuckyPanel } from './LuckyPanel'
import { RecastWindow } from './RecastWindow'
import type { RecastButtons, RecastSkills } from './sections'

export class BadgeSkillRecastingView extends RecastWindow {
  readonly help = 750018
  skills!: RecastSkills
  lucky!: LuckyPanel
  look!: ScaleBtn
  cost!: FullList<Cost>
  buttons!: RecastButtons

  override getActions(): ClickActions {
    return [
      ...super.getActions(),
      [this.buttons.btnReset, () => this.recastLuckily(this.type, this.lucky, this.price)],
      [this.buttons.btnSave, () => this.save(this.type, this.lucky)],
      [this.lucky.selected, () => this.lucky.tick()],
      [this.look, () => BadgeSkillPreviewMan.getIns().open()],
    ]
  }

  private get type() {
    return skillRecast(Game.tpl, this.args.badgeData.tid)
  }

  /**
   * Serves both the cost on show and the check before a lucky recast, so the two follow one rule.
   */
  private get price() {
    return skillPrice(Game.tpl, this.args.badgeData)
  }

  protected override draw(): void {
    super.draw()
    const { badgeData } = this.args
    this.skills.data = badgeData
    // Only new skills bring up saving; a pending result for attributes does not matter here.
    this.buttons.data = badgeData.reCast?.skillIds
    this.lucky.data = badgeData
    this.cost.datas = ItemTool.splitStr2Arr(this.price)
  }
}
