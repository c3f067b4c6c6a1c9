import { StandInState } from '#game/base/data/StandInState'

export class DailyCopyData extends StandInState {}
