import { SERIAL_PACK } from '#game/base/rules/packs'
import { DotType } from '#game/base/util/def/DotType'
import { DotTool } from '#game/base/util/tool/DotTool'
import { Game } from '#game/Game'
import { mergesOf } from './frag/merges'
import { isPackReady } from './serialPack'

/** The bag's entrance lights up together with a tab inside, for the same reason. */
function light(tab: number, reason: string, on: boolean): void {
  DotTool.setDot(tab, reason, on)
  DotTool.setDot(DotType.BagEnter, reason, on)
}

/** Something in the bag can be used; the serial pack has a reason of its own. */
export function updatePropDot(): void {
  const on = Game.data.bag.prop.list.some(({ tid, tpl }) => !!tpl.canUse && tid !== SERIAL_PACK)
  light(DotType.BagPropTab, String(DotType.BagPropTab), on)
}

export function updateFragDot(): void {
  const on = Game.data.bag.frag.list.some(frag => mergesOf(frag) > 0)
  light(DotType.BagFragTab, String(DotType.BagFragTab), on)
}

/** Nothing changes until the server has told of the packs. */
export function updateSerialPackDot(): void {
  const { lianKaiLiBao } = Game.data.bag
  if (!lianKaiLiBao) return
  light(
    DotType.BagPropTab,
    '连开礼包',
    Object.keys(lianKaiLiBao.packs).some(uid => isPackReady(uid)),
  )
}
