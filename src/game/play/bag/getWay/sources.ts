import type { TextCell } from '#game/base/data/rows/cells'
import { isSet } from '#game/base/tpl/cells'
import type { TplRow } from '#game/base/tpl/rows'
import { TplType } from '#game/base/tpl/TplType'
import { Game } from '#game/Game'

export interface Source {
  tpl: TplRow<typeof TplType.GetWay>
  /** Recommended. */
  rec: boolean
}

/** Reads "3:1#5": the ids of sources, each with a second field if it is recommended. */
export function sourcesOf(getWay: TextCell | null | undefined): Source[] {
  if (!isSet(getWay)) return []
  return String(getWay)
    .split('#')
    .flatMap(entry => {
      const [id, rec] = entry.split(':')
      const tpl = Game.tpl.getInfo(TplType.GetWay, id)
      return tpl ? [{ tpl, rec: !!rec }] : []
    })
}
