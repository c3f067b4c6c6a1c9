import type { TplType } from '#game/base/tpl/TplType'
import type { PlaceRow } from '../point/rows'

declare module '#game/base/tpl/rows' {
  interface TplRows {
    /** What supporters do each day. */
    [TplType.SportClassicHelpTaskID]: { id: number; taskId: number }
    /** What support makes of a player; the task of a level tells how much it takes. */
    [TplType.SportClassicHelpLv]: { id: number; name: string; icon: string; taskId: number }
    [TplType.SportClassicReward]: PlaceRow
  }
}
