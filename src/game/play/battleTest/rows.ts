/*
 * Types a row of the BattleTest table as id and name.
 */
import type { TplType } from '#game/base/tpl/TplType'

declare module '#game/base/tpl/rows' {
  interface TplRows {
    [TplType.BattleTest]: { id: number; name: string }
  }
}
