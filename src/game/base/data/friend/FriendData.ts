import { StandInState } from '#game/base/data/StandInState'

export class FriendData extends StandInState {}
