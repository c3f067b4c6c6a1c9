import { StandInState } from '#game/base/data/StandInState'

export class ElementTempleData extends StandInState {}
