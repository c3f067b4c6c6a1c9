import { TplType } from './TplType'

export type TplCell = string | number | null

/** A row of a table whose columns nobody has declared yet. */
export type TplRecord = Record<string, TplCell>

/**
 * The row type that belongs to a table name. Each feature adds its own in a `rows.ts`, in `base/data/<feature>/`,
 * or in `play/<feature>/` if nothing in `base/` reads the table; `base/data/rows/` has what many share:
 *
 *     declare module '#game/base/tpl/rows' {
 *       interface TplRows {
 *         [TplType.HeroLevel]: { lv: number; cost: string }
 *       }
 *     }
 */
export interface TplRows {
  [TplType.LangText]: { id: number; text: string }
  [TplType.Global]: { id: number; param: TplCell }
}

export type TplRow<T extends string> = T extends keyof TplRows ? TplRows[T] : TplRecord

/** The columns to match, each with its value; a number matches its decimal text. */
export type TplFilter<T extends string> = Partial<Record<keyof TplRow<T>, TplCell>>
