import { StandInState } from '#game/base/data/StandInState'

export class HeroRoomData extends StandInState {}
