/*
 * Shows the vehicle, hallow and halo of the edited team in three slots. `show` keeps the team and
 * fills the slots; a touch on a slot opens the choice window at that kind, and a touch elsewhere
 * on the node opens it without one.
 */
import { Component, type TouchEvent, TouchType } from '#engine'
import { MasterFucEnum, type Team } from '#game/base/data/position/PositionData'
import { FuncId } from '#game/base/util/def/FuncId'
import { MusicTool, soundType } from '#game/base/util/MusicTool'
import { Game } from '#game/Game'
import type { PositionSetPlayerCell } from '../PositionSetPlayerCell'
import { PositionMasterMan } from './PositionMasterMan'

/** What the leader lends to the team that is edited; a touch leads to the choice. */
export class PositionItems extends Component {
  vehicle!: PositionSetPlayerCell
  hallow!: PositionSetPlayerCell
  halo!: PositionSetPlayerCell
  private team: Team | null = null

  onLoad(): void {
    const { Vehicle, Hallow, Halo } = MasterFucEnum
    const slot = (cell: PositionSetPlayerCell, type: number, funcId: number) =>
      cell.node.on(TouchType.End, (event: TouchEvent) => {
        // Otherwise the touch would also reach the handler of the whole node and open the window a
        // second time, without a type.
        event.stopPropagation()
        MusicTool.playSound(soundType.btn_base)
        if (Game.play.func.checkOpen(funcId)) this.choose(type)
      })
    slot(this.vehicle, Vehicle, FuncId.vehicle)
    slot(this.hallow, Hallow, FuncId.hallow)
    slot(this.halo, Halo, FuncId.halo)
    this.node.on(TouchType.End, () => {
      const { func } = Game.play
      // One open function of these two is enough; an open vehicle alone doesn't count here.
      if (func.checkOpen(FuncId.hallow, false) || func.checkOpen(FuncId.halo, false)) this.choose()
    })
  }

  show(team: Team): void {
    this.team = team
    this.vehicle.data = { type: MasterFucEnum.Vehicle, id: team.vehicleUid }
    this.hallow.data = { type: MasterFucEnum.Hallow, id: team.hallowType }
    this.halo.data = { type: MasterFucEnum.Halo, id: team.haloType }
  }

  private choose(type?: number): void {
    // Before the first `show` a touch does nothing. Without saving, the window gets this very team
    // object and no copy.
    if (this.team) PositionMasterMan.getIns().open({ type, data: this.team, save: false })
  }
}
