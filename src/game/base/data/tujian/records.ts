import type { HeroRow } from '../rows/heroes'
import type { TujianRow, TujianYokeRow } from './rows'

export interface TujianRecord {
  protoId: number
  active: boolean
}

/** A character that the player has had. */
export class TujianRecItem implements TujianRecord {
  protoId = 0
  /** Its collection reward was claimed. */
  active = false

  init({ protoId, active }: TujianRecord): this {
    this.protoId = protoId
    this.active = active
    return this
  }
}

export interface YokeRecord {
  tid: number
  active: boolean
  got: boolean
  actives?: number[]
}

/** A bond of which the player activated something. */
export class YokeRecItem implements YokeRecord {
  tid = 0
  /** Every member is activated. */
  active = false
  /** The reward was claimed. */
  got = false
  /** The characters activated, in that order. */
  actives: number[] = []

  init({ tid, active, got, actives }: YokeRecord): this {
    this.tid = tid
    this.active = active
    this.got = got
    this.actives = [...(actives ?? [])]
    return this
  }
}

export interface TujianCard {
  tujian: TujianRow
  hero: HeroRow
  /** None for a character that the player never had. */
  srv?: TujianRecItem
  /** Its place in the list, headers counted. */
  idx: number
  /** Its place among all cards shown. */
  heroIdx: number
  /** The list found a reward to claim. */
  canActive?: boolean
}

export interface YokeEntry extends TujianYokeRow {
  srv?: YokeRecItem
}
