import { StandInState } from '#game/base/data/StandInState'

export class ActivityData extends StandInState {
  /** The exchange of an event's materials. */
  timeLimit: { data: { materialsNum: number } | null } = { data: null }
}
