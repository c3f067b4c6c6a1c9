import type { TplType } from '#game/base/tpl/TplType'
import type { AttrsCell, ItemsCell, TextCell } from '../rows/cells'

/** A character that can be collected. */
export interface TujianRow {
  /** The character. */
  id: number
  /** The atlas grade: its cards stand together. */
  type: number
  /** The hero whose picture, star, camp and job the card shows. */
  cardId: number
  /** The hero whose best values the detail shows. */
  infoId: number
  /** Place of the full picture: "x:y". */
  offset?: string | null
  fullImg?: TextCell | null
  reward?: ItemsCell
  desc?: TextCell | null
}

/** Characters that belong together. Columns in the plural hold a value for each of them, joined by "#". */
export interface TujianYokeRow {
  id: number
  /** Where it stands in the list; of two rows with one place the later one is shown. */
  sort: number
  heroIds: string
  /** Granted once for each member that was activated. */
  attrUp: AttrsCell
  name: TextCell
  icon?: TextCell | null
  offsetX?: TextCell | null
  roleOffset?: string | null
  btnOffset?: string | null
  nameOffset?: string | null
  scale?: TextCell | null
}

/** Other clothes of a character. */
export interface HeroSkinRow {
  id: number
  heroProtoId: number
  name: TextCell
  desc?: TextCell | null
  /** Pictures: the head below img/hero/, the whole figure below img/hero/fullimg/. */
  portrait: TextCell
  model: TextCell
  /** Place of the whole figure: "x:y". */
  offset?: string | null
}

declare module '#game/base/tpl/rows' {
  interface TplRows {
    [TplType.Tujian]: TujianRow
    [TplType.TujianYoke]: TujianYokeRow
    [TplType.HeroSkin]: HeroSkinRow
  }
}
