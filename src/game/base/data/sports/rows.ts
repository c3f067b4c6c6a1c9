import type { TplType } from '#game/base/tpl/TplType'
import type { PlaceRow } from '../rows/places'

declare module '#game/base/tpl/rows' {
  interface TplRows {
    [TplType.PointDayReward]: PlaceRow
    [TplType.PointSeasonReward]: PlaceRow
    /** A box for so many fights of a season. */
    [TplType.PointWeekBox]: { id: number; times: number; reward: string }
    /** What supporters do each day. */
    [TplType.SportClassicHelpTaskID]: { id: number; taskId: number }
    /** What support makes of a player; the task of a level tells how much it takes. */
    [TplType.SportClassicHelpLv]: { id: number; name: string; icon: string; taskId: number }
    [TplType.SportClassicReward]: PlaceRow
    /** The divisions from the lowest on, and what each brings at the end of the season. */
    [TplType.SportStageBase]: { id: number; name: string; icon: string; reward: string }
    /** What a victory may bring. */
    [TplType.SportStageReward]: { id: number; division: number; item: string; weight: number }
  }
}
