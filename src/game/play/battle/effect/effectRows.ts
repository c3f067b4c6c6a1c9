import { TplType } from '#game/base/tpl/TplType'
import { Game } from '#game/Game'
import type { SkillEffectRow } from '../rows'

/** The effects that a cell names: one id, or several joined by "#". Ids that no table knows are left out. */
export function effectRows(ids: string | number | null | undefined): SkillEffectRow[] {
  if (!ids) return []
  return String(ids)
    .split('#')
    .flatMap(id => (id && Game.tpl.getInfo(TplType.SkillEffect, id)) || [])
}
