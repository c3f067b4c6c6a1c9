import type { FuncOpenRow } from '#game/base/data/rows/functions'
import { TplType } from '#game/base/tpl/TplType'
import type { Icon } from './looks'
import { defineTable, text } from './table'

/** What a player needs before a feature opens, all of it. */
type Needs = Pick<FuncOpenRow, 'serverDay' | 'level' | 'vip' | 'zhuXianId'>

export const stage = (zhuXianId: number): Needs => ({ zhuXianId })
export const level = (value: number): Needs => ({ level: value })

/**
 * A feature that isn't open from the start. Its row stands in the feature's own file. With an action a tap on its
 * announcement leads there.
 */
export function opens(id: number, name: string, needs: Needs, icon: Icon, actionId?: number): void {
  /** Those that a level opens are announced when it is reached. */
  const isShow = needs.level ? 1 : null
  const row = { id, name: text(name), ...needs, isShow, icon, actionId: actionId ?? null }
  defineTable(TplType.FuncOpen, [row], { name: 'text' })
}
