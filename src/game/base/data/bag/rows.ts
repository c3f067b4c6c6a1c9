import type { TplType } from '#game/base/tpl/TplType'
import type { ItemsCell, TextCell } from '../rows/cells'

/** One stage of the pack that opens again as the leader rises. */
export interface SerialStageRow {
  id: number
  giftId: number
  /** The leader's level at which it opens. */
  value: number
  desc: TextCell
  items: ItemsCell
}

/** A box of gear. Lists of jobs and camps are joined by "#". */
export interface EquipBoxRow {
  id: number
  /** 1: a piece of the player's choice. 2: the four pieces of a job. 3: one piece of a job, by chance. */
  type: number
  /** Without any: all jobs. */
  race?: TextCell | null
  /** Camps of the mark: one by chance, or of the player's choice. */
  campxd?: TextCell | null
  campzx?: TextCell | null
  quality: number
  elite: number
  /** Only pieces of this slot. */
  pos?: number | null
  txt?: TextCell | null
}

declare module '#game/base/tpl/rows' {
  interface TplRows {
    [TplType.PropLianKaiLiBao]: SerialStageRow
    /** What a pack holds: each entry, one by weight ("kind:tid:count:weight"), or `num` of the player's choice. */
    [TplType.GiftPack]: { id: number; type: number; num: number; rwd: string }
    [TplType.PropGiftTimes]: { id: number; times: number }
    /** The halo whose emblem a prop is. */
    [TplType.PropHaloTip]: { id: number; type: number }
    [TplType.EquipBox]: EquipBoxRow
    /** A badge with skills of the player's choice, or of the server's. */
    [TplType.BadgeCustom]: { id: number; badgeid: number; group: number; number: number; random?: number | null }
    /** What settles a need on the spot: props that hold the item, and offers of the store. */
    [TplType.PropGetwayFast]: { showItem: string; bagItem?: ItemsCell; shopId?: TextCell | null }
    [TplType.GetWay]: { id: number; desc: TextCell; actId: number }
    [TplType.UseWay]: { id: number; actId: number }
    /** Every treasure that exists: `id` is the row that stands for it while nobody has it. */
    [TplType.TreasureList]: { id: number; proId: number; yid: TextCell }
  }
}
