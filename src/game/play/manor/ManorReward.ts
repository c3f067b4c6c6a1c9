import { Component, type RichText } from '#engine'
import type { CostCell2 } from '#game/base/util/cell/CostCell2'
import { Game } from '#game/Game'
import { getRichText } from './texts'

/** What a building makes, and how much of it in a minute. */
export class ManorReward extends Component {
  cost!: CostCell2
  num!: RichText

  show(buildingId: number, cap = true): void {
    this.cost.data = Game.data.manorData.getResourcesById(buildingId)
    this.cost.hideLabName()
    this.num.string = getRichText(buildingId, cap)
  }
}
