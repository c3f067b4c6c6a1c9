import type { TplType } from '#game/base/tpl/TplType'
import type { ItemsCell, TextCell } from '../rows/cells'

/** What each manor level adds to the output of the buildings, in 1/10000. */
export interface ManorBasisRow {
  /** The manor's level. */
  id: number
  exp: number
  heroExp: number
  manorMoney: number
  igValue: number
  gold: number
  wing: number
  stepstone: number
  /** Of the next level. */
  money: ItemsCell
  /** What the warehouse gets in a minute. */
  hangRwd: ItemsCell
}

export interface ManorBuildingRow {
  id: number
  name: TextCell
  /** What it makes. */
  resources: ItemsCell
  /** 1: its output lies in the warehouse; else it comes with what the main story earns. */
  isAcc?: number | null
  /** Has to be opened by the player, from the manor level `lv` on and for `cost`. */
  manualOpen?: number | null
  lv?: number | null
  cost?: ItemsCell
}

/** What heroes on duty add. Two rows a building: its own housekeepers, and everybody whom it takes. */
export interface ManorHousekeeperAdditionRow {
  id: number
  buildingId: number
  /** 1 its own housekeepers, 2 everybody. */
  type: number
  /** Characters, joined by "#". */
  hero: string | number
  /** The star from which heroes are taken. */
  star: number
  /** A housekeeper's bonus at that star, in 1/10000. */
  ypos: number
  /** What each further star adds; also what a member brings at that star. */
  npos: number
}

/** A step of a condition that raises a building's output. */
export interface ManorOtherAdditionRow {
  id: number
  buildingId: number
  /** The condition. */
  bonusId: number
  conditionsOk: number
  /** In 1/10000. */
  conditionsNum: number
  lv: number
}

/** Seats, and the manor levels that open them. */
export interface ManorGridOpenRow {
  id: number
  buildingId: number
  /** From 1, the housekeeper's. */
  grid: number
  lv: number
}

export interface ValueQueryRow {
  id: number
  /** "{s0}" is how far the player is. */
  text: TextCell
  name: TextCell
}

/** A mission of the teahouse. */
export interface ManorIntelligenceTaskRow {
  id: number
  name: TextCell
  des: TextCell
  /** 0 to 5. */
  quality: number
  reward: ItemsCell
  /** What sending heroes costs. */
  ins: ItemsCell
  /** Seconds. */
  time: number
  /** Camps of which somebody must come, joined by "#". */
  camp: string | number
  /** A star that one of the heroes must have. */
  star: number
  /** Heroes at most. */
  max: number
  /** 1: listed among all missions. */
  look?: number | null
}

declare module '#game/base/tpl/rows' {
  interface TplRows {
    [TplType.ManorBasis]: ManorBasisRow
    [TplType.ManorBuilding]: ManorBuildingRow
    [TplType.ManorHousekeeperAddition]: ManorHousekeeperAdditionRow
    [TplType.ManorOtherAddition]: ManorOtherAdditionRow
    [TplType.ManorGridOpen]: ManorGridOpenRow
    /** From and to how many minutes of waiting a step lasts, joined by ":". */
    [TplType.ManorHangUp]: { id: number; time: string }
    [TplType.ManorIntelligenceTask]: ManorIntelligenceTaskRow
    /** By level: how much news the teahouse holds, above which it evaporates, and what more is lost; the next level's conditions. */
    [TplType.ManorIntelligenceLevel]: { id: number; has: number; max: number; task?: string | null }
    /** How often a group of missions is offered at a level. */
    [TplType.ManorIntelligenceWeight]: { id: number; lv: number; list: number; wig: number }
    /** Which mission belongs to a group. */
    [TplType.ManorIntelligenceRefWeight]: { key: number; list: number; id: number }
    [TplType.ValueQuery]: ValueQueryRow
    /** Amounts that a drop may have: "kind:tid:1=3&1=5", joined by "#". */
    [TplType.DropCof]: { id: number; cof: string }
  }
}
