import { StandInState } from '#game/base/data/StandInState'

export class DailyResourceData extends StandInState {}
