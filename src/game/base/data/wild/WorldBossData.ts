import { StandInState } from '#game/base/data/StandInState'

export class WorldBossData extends StandInState {}
