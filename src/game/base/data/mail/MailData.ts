import { StandInState } from '#game/base/data/StandInState'

export class MailData extends StandInState {}
