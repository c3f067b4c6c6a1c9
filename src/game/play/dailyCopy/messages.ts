import type { ItemRecord } from '#game/base/data/bag/records'
import type { MsgSrvDailyCopy } from '#game/base/msg/MsgDef'
import type { Attempts } from '../buyNumToFunction/messages'

/** How far a player is in one dungeon. */
export interface DungeonRecord {
  /** From 1. */
  type: number
  /** The highest stage that was won; 0 for none. */
  combatNumPass: number
  /** The highest stage that level and power allow. */
  combatNumOpen: number
  /** Sweeps of the day. */
  playTimes: Attempts
  /** Sweeping all at once takes those that cost something, too. */
  spendMark: boolean
}

declare module '#game/base/msg/message' {
  interface MsgBodies {
    /** `mop` sweeps the stage instead of fighting for it. */
    [MsgSrvDailyCopy.DailyCopyChallengeReq]: { type: number; combatNum: number; mop: boolean }
    [MsgSrvDailyCopy.DailyCopyAllSweepingReq]: { type: number; pay: boolean }
    [MsgSrvDailyCopy.DailyCopyChallengeRec]: { win: boolean; reward: { items: ItemRecord[] } }
    [MsgSrvDailyCopy.DailyCopyDataRec]: { data: { fbList: DungeonRecord[] } }
    [MsgSrvDailyCopy.DailyCopyOneDataRec]: { fb: DungeonRecord }
    [MsgSrvDailyCopy.DailyCopySpendMarkReq]: { type: number; spendMark: boolean }
  }
}
