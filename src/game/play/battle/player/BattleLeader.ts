/*
 * Shows the player of a side as a cart, a figure and, if the data name one, a hallow figure,
 * stacked in that order in one container. An attack plays the skill's motion on all of them.
 */
import type { SkillRow } from '#game/base/data/rows/skills'
import type { Leader } from '../fighters'
import { BattleModel } from './BattleModel'
import { PidPlayer } from './PidPlayer'

const VEHICLE = '40000/battle'

/** The player behind a side, on the cart. */
export class BattleLeader extends PidPlayer<Leader> {
  readonly model = new BattleModel('idle1')
  readonly vehicleModel = new BattleModel()
  hallowModel: BattleModel | null = null

  protected initModel(): void {
    const { tpl, hallowTpl } = this.data
    this.add(this.vehicleModel, VEHICLE)
    this.add(this.model, tpl && `${tpl.model}/battle`)
    if (hallowTpl) this.add((this.hallowModel = new BattleModel()), `${hallowTpl.model}/battle`)
    this.modelScaleX = 0
  }

  private add(model: BattleModel, path: string | null): void {
    // Added even without a path, since addEffect uses the main figure's place among its siblings
    // for effects beneath it.
    this.modelCtn.addChild(model)
    if (path) model.init(path)
  }

  override attack(skill: SkillRow): void {
    super.attack(skill)
    this.vehicleModel.play(skill.motion)
    this.hallowModel?.play(skill.motion)
  }
}
