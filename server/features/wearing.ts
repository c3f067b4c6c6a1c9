/*
 * Moves pieces of equipment between the bag and the heroes who wear them. Both requests look up
 * the hero first and do nothing when it isn't found or the list isn't an array. Putting on tests
 * each piece on its own and skips those that don't fit; what changed goes back to the player in
 * one message.
 */
import { MsgSrvHero } from '#game/base/msg/MsgDef'
import { TplType } from '#game/base/tpl/TplType'
import { ItemType } from '#game/base/util/def/Type'
import type {} from '#game/play/hero/messages'
import type { Feature, Player } from '../feature'
import { put, remove } from '../goods/bag'
import { findHero, type OwnedHero, type OwnedItem, wornBy } from '../goods/owned'
import { rowOf } from '../rows'

/** The level from which heroes wear equipment. */
const EQUIP_FROM = 430

/** The slot for a piece of the bag; 0 when this hero can't wear it. */
function slotFor({ role }: Player, { tid, level, shareLevel }: OwnedHero, uid: string): number {
  const piece = role.items.find(item => item.type === ItemType.Equip && item.uid === uid)
  if (!piece) return 0
  const row = rowOf(TplType.Equip, piece.tid)
  // A shared level, when there is one, counts instead of the hero's own.
  const shown = shareLevel || level
  const early = shown < Number(rowOf(TplType.Global, EQUIP_FROM).param) || shown < row.onLevel
  return row.job === rowOf(TplType.Hero, tid).job && !early ? row.type : 0
}

function equipOn(player: Player, heroUid: string, uids: readonly string[]): void {
  const hero = findHero(player.role, heroUid)
  if (!hero || !Array.isArray(uids)) return
  const worn = wornBy(hero, ItemType.Equip)
  const equipMap: Record<string, OwnedItem> = {}
  for (const uid of uids) {
    const slot = slotFor(player, hero, uid)
    if (!slot) continue
    // A uid listed twice is skipped the second time, because its piece has left the bag by then.
    const [piece] = remove(player, [uid]) as OwnedItem[]
    // The old piece returns to the bag before its slot is overwritten, or it would be lost.
    if (worn[slot]) put(player, [worn[slot]])
    worn[slot] = equipMap[slot] = piece!
  }
  if (Object.keys(equipMap).length) player.send(MsgSrvHero.EquipOnRec, { heroUid, equipMap: structuredClone(equipMap) })
}

function equipOff(player: Player, heroUid: string, slots: readonly number[]): void {
  const hero = findHero(player.role, heroUid)
  if (!hero || !Array.isArray(slots)) return
  const worn = wornBy(hero, ItemType.Equip)
  // Without the set, a slot named twice would put its piece into the bag twice.
  const posList = [...new Set(slots)].filter(slot => Object.hasOwn(worn, slot))
  if (!posList.length) return
  put(
    player,
    posList.map(slot => worn[slot]!),
  )
  for (const slot of posList) delete worn[slot]
  player.send(MsgSrvHero.EquipOffRec, { heroUid, posList })
}

/** What heroes put on and take off. */
export const wearing: Feature = {
  handlers: {
    [MsgSrvHero.EquipOnReq]: (player, { heroUid, equipUidList }) => equipOn(player, heroUid, equipUidList),
    [MsgSrvHero.EquipOffReq]: (player, { heroUid, posList }) => equipOff(player, heroUid, posList),
  },
}
