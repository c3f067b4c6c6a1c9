import { StandInState } from '#game/base/data/StandInState'

export class FgData extends StandInState {}
