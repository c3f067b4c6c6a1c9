/*
 * Shows a filter as two rows of toggles and, on confirming, sends the checked values in a
 * VehicleFilter message and closes. Toggles and values are tied by position in both directions.
 * Reset only clears the toggles; nothing is sent until the player confirms.
 */
import type { Node, Toggle } from '#engine'
import { MsgCliPlayer } from '#game/base/msg/MsgDef'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import { Game } from '#game/Game'

/** Which vehicles a player wants to see; an empty list allows all. */
export interface VehicleFilter {
  qualities: number[]
  stars: number[]
}

/** The qualities in which vehicles are made. */
export const filterQualities = [3, 4, 5, 6]
/**
 * Stars 1 to 10: index 0 gives 1, index 9 gives 10.
 */
export const filterStars = Array.from({ length: 10 }, (_, index) => index + 1)

export class MasterVehicleFilterView extends UIView<VehicleFilter> {
  qualities!: Toggle[]
  stars!: Toggle[]
  btnReset!: Node
  btnSure!: Node
  btnClose!: Node

  override getActions(): ClickActions {
    return [
      [this.btnClose, () => this.emitClose()],
      [this.btnReset, () => this.show({ qualities: [], stars: [] })],
      [this.btnSure, () => this.choose()],
    ]
  }

  override onOpen(filter: VehicleFilter): void {
    this.show(filter)
  }

  private show({ qualities, stars }: VehicleFilter): void {
    this.qualities.forEach((toggle, i) => void (toggle.isChecked = qualities.includes(filterQualities[i]!)))
    this.stars.forEach((toggle, i) => void (toggle.isChecked = stars.includes(filterStars[i]!)))
  }

  private choose(): void {
    // Each value reads the toggle at its own index, so a missing toggle would throw here.
    Game.msg.sendCli(MsgCliPlayer.VehicleFilter, {
      qualities: filterQualities.filter((_, i) => this.qualities[i]!.isChecked),
      stars: filterStars.filter((_, i) => this.stars[i]!.isChecked),
    })
    this.emitClose()
  }
}
