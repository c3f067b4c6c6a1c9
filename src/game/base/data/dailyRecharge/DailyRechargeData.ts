import { StandInState } from '#game/base/data/StandInState'

export class DailyRechargeData extends StandInState {}
