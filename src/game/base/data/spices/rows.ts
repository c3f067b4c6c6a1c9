import type { TplType } from '#game/base/tpl/TplType'
import type { AttrsCell, ItemsCell, TextCell } from '../rows/cells'

declare module '#game/base/tpl/rows' {
  interface TplRows {
    [TplType.SpicesLimit]: { id: number; star: number; num: number }
    [TplType.SpicesSuit]: {
      id: number
      name?: TextCell | null
      /** Below 0: any level will do. */
      lv: number
      quality: number
      num: number
      skillLv: number
    }
    /** The places of a hero's spices, each with the kinds that fit, joined by "#". */
    [TplType.SpicesField]: { id: number; pos: TextCell; proId: TextCell }
    [TplType.SpicesQuality]: {
      id: number
      qualityName: TextCell
      /** How many random attributes a spice has. */
      randomNum: number
      /** The top level of each. */
      goodLv: number
      /** Of a wash: two items. */
      cost: ItemsCell
      /** Of a reset: one item. */
      attCost: ItemsCell
    }
    /** By the spice's kind: "attribute:weight" joined by "#". */
    [TplType.SpicesRandomAttRange]: { id: number; attRand: string }
    [TplType.SpicesRandomAttInt]: { id: number; type: number; add: number }
    /** What it takes from the level before. */
    [TplType.SpicesUpgradeExp]: { id: number; quality: number; lv: number; exp: number }
    /** `proID` holds the tid of a spice. */
    [TplType.SpicesUpgradeAtt]: { id: number; proID: number; lv: number; att: AttrsCell; additiona?: AttrsCell }
    [TplType.SpicesLevelProp]: { id: number; exp: number }
    /** The grades of the workshop: what a draw costs there, in material or gold, and what it may bring. */
    [TplType.SpicesMaking]: { id: number; name: TextCell; group: number; cost1: string; cost2: string }
    /** How likely the next draw is made a grade higher, in percent; else the workshop begins anew. */
    [TplType.SpicesMakingQuaChange]: { id: number; up: number }
    [TplType.SpicesMakingReward]: { id: number; reward: string; group: number; showweight: number; sort: number }
  }
}
