import { StandInState } from '#game/base/data/StandInState'

export class HeroCallData extends StandInState {}
