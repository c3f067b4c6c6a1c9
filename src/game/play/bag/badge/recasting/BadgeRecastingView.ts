/*
 * Recasts the attributes and skills of a badge together, under the single type `Recast.All`. Each
 * draw reads the badge again and shares it out among the attribute, skill, luck and button parts,
 * so a pending result stands next to the old values. Requests go out through the base class.
 */
import type { Node } from '#engine'
import { Recast } from '#game/base/rules/badge'
import type { FullList } from '#game/base/ui/comp/FullList'
import type { ScaleBtn } from '#game/base/ui/comp/ScaleBtn'
import type { ClickActions } from '#game/base/ui/UIView'
import type { Cost } from '#game/base/util/cell/costs'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { BadgeSkillPreviewMan } from '../preView/BadgeSkillPreviewMan'
import type { LuckyPanel } from './LuckyPanel'
import { RecastWindow } from './RecastWindow'
import type { RecastAttrs, RecastButtons, RecastSkills } from './sections'

export class BadgeRecastingView extends RecastWindow {
  readonly help = 750019
  attrs!: RecastAttrs
  skills!: RecastSkills
  /** With the way to all skills; not every badge can be lucky. */
  luck!: Node
  lucky!: LuckyPanel
  look!: ScaleBtn
  cost!: FullList<Cost>
  buttons!: RecastButtons

  override getActions(): ClickActions {
    return [
      ...super.getActions(),
      [this.buttons.btnReset, () => this.recastAll()],
      [this.buttons.btnSave, () => this.save(Recast.All, this.lucky)],
      [this.lucky.selected, () => this.lucky.tick()],
      [this.look, () => BadgeSkillPreviewMan.getIns().open()],
    ]
  }

  private recastAll(): void {
    const { luckResetTimes, resetCost } = this.args.badgeData.tpl
    // Without `luckResetTimes` the luck check has to be skipped: the lucky panel takes a missing
    // threshold as 0, which a count of 0 already reaches, so it would report luck.
    if (luckResetTimes) this.recastLuckily(Recast.All, this.lucky, resetCost)
    else this.recast(Recast.All)
  }

  protected override draw(): void {
    super.draw()
    const { badgeData } = this.args
    const { attrIds, reCast, tpl } = badgeData
    this.attrs.data = { now: attrIds, next: reCast?.attrIds }
    // The new attributes stand for the whole result here; once there are some, saving is offered.
    this.buttons.data = reCast?.attrIds
    this.skills.data = badgeData
    this.lucky.data = badgeData
    this.luck.active = !!tpl.luckResetTimes
    this.cost.datas = ItemTool.splitStr2Arr(tpl.resetCost)
  }
}
