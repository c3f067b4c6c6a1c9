import { StandInState } from '#game/base/data/StandInState'

export class ChatData extends StandInState {}
