import type { TplType } from '#game/base/tpl/TplType'
import type { PlaceRow } from '../rows/places'

export interface WorldBossRow {
  id: number
  name: number
  /** Below "img/battle/bg/". */
  map: string
  /** Character of the boss. */
  proId: number
  /** The boss alone, as stages write their enemies. */
  enemy: string
  /** What it has beyond others of its kind. */
  att: string
  /** Of its rewards for damage. */
  group: number
  /** Pays for a fight when the free ones are used up. */
  ticket: string
}

declare module '#game/base/tpl/rows' {
  interface TplRows {
    [TplType.WorldBossID]: WorldBossRow
    /** What a fight brings that does at least so much damage; the highest row counts. */
    [TplType.WorldBossReward]: { id: number; group: number; damage: number; reward: string }
    /** The next encouragement, and what all of them together add to each hero. */
    [TplType.WorldBossBuff]: { id: number; cost: string; att: string }
    /** Rewards of a week by place. */
    [TplType.TopReward]: PlaceRow
  }
}
