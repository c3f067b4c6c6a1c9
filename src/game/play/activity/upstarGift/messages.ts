import type { ItemRecord } from '#game/base/data/bag/records'
import type { ItemsCell } from '#game/base/data/rows/cells'
import type { MsgSrvActivity } from '#game/base/msg/MsgDef'
import type { TplType } from '#game/base/tpl/TplType'
import type { ActivityRecord } from '#game/play/activity/messages'

/** What a player has of the gifts for one star of one hero. */
export interface StarPack {
  available: boolean
  got: boolean
  buyTimes?: number
  /** What was chosen, by slot from 1 on. */
  rewardMap?: Record<string, { items: ItemRecord[] }>
}

export interface UpstarGiftRecord extends ActivityRecord {
  /** The characters that it is about. */
  enabledProtoIds: number[]
  /** By the hero's row. */
  giftPackMap: Record<string, StarPack>
}

/** Slots are numbered from 0 here: a fixed item, one of a pool, or none. */
export interface UpstarRow {
  /** The hero at that star. */
  id: number
  /** Its character. */
  heroId: number
  page: string
  /** "scale:x:y" of the hero's picture. */
  position: string
  free: ItemsCell
  choosen0: number
  choosen1: number
  choosen2: number
  gift0?: ItemsCell
  gift1?: ItemsCell
  gift2?: ItemsCell
  pool0?: number | null
  pool1?: number | null
  pool2?: number | null
  /** 0: without a limit. */
  count?: number | null
  /** 0 free, 1 for items, 2 for real money. */
  type: number
  pay?: number | null
  cost?: ItemsCell
}

declare module '#game/base/msg/message' {
  interface MsgBodies {
    [MsgSrvActivity.UpstarGiftBaseRec]: { commonStarUpGiftActivity: UpstarGiftRecord }
    [MsgSrvActivity.UpstarGiftBuyReq]: { funcId: number; tid: number; num: number }
    [MsgSrvActivity.UpstarGiftGetFreeReq]: { funcId: number; tid: number }
    /** `gridNo` from 1 on; `reward` as "kind:row:count". */
    [MsgSrvActivity.UpstarGiftSetChoosenReq]: { funcId: number; tid: number; gridNo: number; reward: string }
  }
}
declare module '#game/base/tpl/rows' {
  interface TplRows {
    [TplType.upstarBase]: UpstarRow
    [TplType.upstarPool]: { id: number; pool: ItemsCell }
  }
}
