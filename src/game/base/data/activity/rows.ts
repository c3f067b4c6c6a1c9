import type { TplType } from '#game/base/tpl/TplType'
import type { ItemsCell } from '../rows/cells'

declare module '#game/base/tpl/rows' {
  interface TplRows {
    [TplType.ActivityBase]: { id: number; group: number }
    /** The ladders of tasks, each in the order of its rows. */
    [TplType.ActivityMission]: { id: number; group: number; mission: number }
    [TplType.NorShopActicityBase]: { id: number; group: number }
    [TplType.NorShopActicityItem]: {
      id: number
      group: number
      /** 0 free, 1 for items, 2 for real money. */
      type: number
      count: number
      reward: ItemsCell
      cost?: ItemsCell
      pay?: number | null
    }
    [TplType.NorRankActicityBase]: { id: number; group: number }
    /** From place `start` to `end`; 0 is for everybody else who took part. */
    [TplType.NorRankActicityReward]: { id: number; group: number; start: number; end: number; reward: ItemsCell }
  }
}
