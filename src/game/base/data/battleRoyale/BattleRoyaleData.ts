import { StandInState } from '#game/base/data/StandInState'

export class BattleRoyaleData extends StandInState {
  curBattle: { base: { configTid: number } } | null = null
}
