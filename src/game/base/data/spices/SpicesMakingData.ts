import { StandInState } from '#game/base/data/StandInState'

export class SpicesMakingData extends StandInState {
  getFreeUpdateNum(): number {
    return 0
  }
}
