import type { TplType } from '#game/base/tpl/TplType'
import type { AttrsCell, ItemsCell, TextCell } from '../rows/cells'

export interface TempleRoomRow {
  /** The camp of the room. */
  id: number
  name: TextCell
  /** Weekdays joined by "#", Monday is 1. */
  openTime: string
  /** Texts joined by "#". */
  restraint: TextCell
}

export interface TempleStageRow {
  id: number
  /** The room. */
  type: number
  /** From 1 within the room. */
  layer: number
  /** So many heroes of that camp have to fight. */
  num: number
  camp: number
  firstReward: ItemsCell
  reward: ItemsCell
  bg: string
  /** Whom the server sends. */
  enemy: string
}

export interface TempleBossRow {
  id: number
  /** The character. */
  proId: number
  posx: number
  posy: number
  scalex: number
  scaley: number
  /** What it has beyond others of its kind. */
  att: AttrsCell
}

declare module '#game/base/tpl/rows' {
  interface TplRows {
    [TplType.ElementTemple]: TempleRoomRow
    [TplType.ElementTempleLayer]: TempleStageRow
    [TplType.ElementTempleBoss]: TempleBossRow
  }
}
