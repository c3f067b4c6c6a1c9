import type { TplType } from '#game/base/tpl/TplType'
import type { AttrsCell, ItemsCell } from '../rows/cells'

export interface TreeReUpRow {
  /** The slot, 1 to 30. */
  id: number
  // Two ways to pay for the slot, and two to end its cooldown.
  unlock1: ItemsCell
  unlock2: ItemsCell
  re1: ItemsCell
  re2: ItemsCell
}

export type TreeCampBlRow = { [Job in `job${number}`]: AttrsCell } & {
  id: number
  /** The level of the main blessing that opens this one. */
  lvMax: number
  upgradecon: ItemsCell
  resetcon: ItemsCell
  resetre: ItemsCell
}

export interface TreePrayRow {
  id: number
  /** The note. */
  prop: ItemsCell
  /** What a prayer costs without it. */
  consume: ItemsCell
  /** Items, each followed by "%" and its chance in thousandths. */
  reward: string
}

declare module '#game/base/tpl/rows' {
  interface TplRows {
    /** What leads on from a level, in the second stage. */
    [TplType.TreeUp]: { id: number; consume: ItemsCell }
    [TplType.TreeReUp]: TreeReUpRow
    /** `lvMax`: how far the blessings of jobs may rise. */
    [TplType.TreeBlessing]: { id: number; Addition: AttrsCell; consume: ItemsCell; lvMax: number }
    [TplType.TreeCampBl]: TreeCampBlRow
    /** The id is job, position and level in one number. */
    [TplType.TreeSkill]: { id: number; skillID: number }
    [TplType.TreeSkillLock]: { id: number; vocation: number; lv: number; skillPos: number }
    [TplType.TreePray]: TreePrayRow
    /** The tree level that opens a field. */
    [TplType.TreePrayBasics]: { id: number; openLv: number }
    /** What an hour brings, where it changes; `timeMax`: seconds. */
    [TplType.TreeHangUp]: { id: number; rewardID?: ItemsCell; timeMax: number }
  }
}
