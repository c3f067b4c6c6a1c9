import { StandInState } from '#game/base/data/StandInState'

export class WorldBossData extends StandInState {
  getBossID(): number {
    return 0
  }
}
