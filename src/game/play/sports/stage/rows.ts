import type { TplType } from '#game/base/tpl/TplType'

declare module '#game/base/tpl/rows' {
  interface TplRows {
    /** The divisions from the lowest on, and what each brings at the end of the season. */
    [TplType.SportStageBase]: { id: number; name: string; icon: string; reward: string }
    /** What a victory may bring. */
    [TplType.SportStageReward]: { id: number; division: number; item: string; weight: number }
  }
}
