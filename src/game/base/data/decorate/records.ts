import type { TplType } from '#game/base/tpl/TplType'
import type { TextCell } from '../rows/cells'

/** A decoration that the player owns; it runs out at a time, or never if that is negative. */
export interface OwnedDecoration {
  tid: number
  expireTime: number
  /** When an honour was gained. */
  activeTime?: number
}

/** What collecting honours brought so far. */
export interface HonorProgress {
  exp: number
  /** Every honour that was ever gained. */
  collectTids: number[]
  /** The last collection level whose prize was claimed. */
  rwdGotLevel: number
}

type Owned = { list: OwnedDecoration[] }

export interface DecorateRecord {
  headIcon: Owned
  headFrame: Owned
  avartar: Owned
  title: Owned
  heroSkin: Owned
  pendant: Owned & HonorProgress
}

export interface HonorRow {
  id: number
  icon: TextCell
  name: TextCell
  /** Of the group in which it is listed. */
  typeName: TextCell
  attr?: string | null
  desc: TextCell
  /** How it is earned. */
  tip: TextCell
  exp: number
}

declare module '#game/base/tpl/rows' {
  interface TplRows {
    [TplType.Honor]: HonorRow
    [TplType.HonorLv]: { id: number; name: TextCell; exp: number; reward: string }
    [TplType.Province]: { id: number; name: TextCell }
    [TplType.City]: { id: number; name: TextCell; father: number }
  }
}
