import { Game } from '#game/Game'
import type { BuildingRecord } from './records'

/** A building of the manor. It lives as long as the manor record that it came with. */
export class ManorBuildingData<R extends BuildingRecord = BuildingRecord> {
  constructor(readonly id: number) {}

  /** False while the building has no record. */
  get data(): R | false {
    return Game.data.manorData.getDataById(this.id) as R | false
  }
}
