/*
 * Merges fragments into heroes: both requests end in one function, which checks the row, the
 * number and the room for heroes before it takes the fragments.
 */
import { MsgSrvBag } from '#game/base/msg/MsgDef'
import { TplType } from '#game/base/tpl/TplType'
import { ItemType } from '#game/base/util/def/Type'
import type {} from '#game/play/bag/messages'
import '../../../content/tables/props'
import { refusals } from '../../../content/tables/texts'
import type { Feature, Player } from '../../feature'
import { reward } from '../../goods/bag'
import { isCount, parseItems } from '../../goods/items'
import { heroRoom } from '../../goods/leader'
import { pay } from '../../goods/pay'
import { refuse } from '../../refuse'
import { findRow } from '../../rows'

const UNIVERSAL = 1

/** Turns fragments into heroes: into the one that they are of, or for universal ones into the `wanted` one. */
function merge(player: Player, id: number, num: number, wanted?: number): void {
  const row = findRow(TplType.Fragment, id)
  // Universal fragments need a wanted hero, and others must come without one.
  if (!row?.costNum || !isCount(num) || (row.type === UNIVERSAL) !== (wanted !== undefined)) return void refuse(player)
  // The wanted hero counts only if the row's showItem lists it.
  const hero = wanted === undefined ? row.mergeHeroId : parseItems(row.showItem).find(({ tid }) => tid === wanted)?.tid
  if (!hero) return void refuse(player)
  if (num > heroRoom(player.role)) return void refuse(player, refusals.bagFull)
  // With a costNum of 30 and a num of 2, 60 fragments become 2 heroes.
  if (pay(player, [{ type: ItemType.Frag, tid: id, num: row.costNum * num }]))
    reward(player, [{ type: ItemType.Hero, tid: hero, num }])
}

/** Pieces of heroes. */
export const fragments: Feature = {
  handlers: {
    [MsgSrvBag.FragMergeReq]: (player, { id, num }) => merge(player, id, num),
    [MsgSrvBag.FragZXMergeReq]: (player, { id, tid, num }) => merge(player, id, num, tid),
  },
}
