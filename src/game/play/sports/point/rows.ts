import type { TplType } from '#game/base/tpl/TplType'

/** What a place brings; `end` is null for all that follow. */
export interface PlaceRow {
  id: number
  begin: number
  end?: number | null
  reward: string
}

declare module '#game/base/tpl/rows' {
  interface TplRows {
    [TplType.PointDayReward]: PlaceRow
    [TplType.PointSeasonReward]: PlaceRow
    /** A box for so many fights of a season. */
    [TplType.PointWeekBox]: { id: number; times: number; reward: string }
  }
}
