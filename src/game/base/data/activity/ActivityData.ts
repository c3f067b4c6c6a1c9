import { StandInState } from '#game/base/data/StandInState'

export class ActivityData extends StandInState {}
