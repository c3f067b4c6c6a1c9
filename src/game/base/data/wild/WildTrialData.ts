import { StandInState } from '#game/base/data/StandInState'

export class WildTrialData extends StandInState {
  allGlobalData: { camp: number } | null = null
}
