import { StandInState } from '#game/base/data/StandInState'

export class TimeHouseData extends StandInState {}
