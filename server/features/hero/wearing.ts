/*
 * Lets heroes put on and take off equipment. Putting on works piece by piece: those that don't fit
 * are passed over, and the request is refused only when none went on. Taking off goes by slot
 * number and is refused when no slot was emptied. Both answer with what really changed, not with
 * what was asked.
 */
import { MsgSrvHero } from '#game/base/msg/MsgDef'
import { shownLevel } from '#game/base/rules/hero'
import { TplType } from '#game/base/tpl/TplType'
import { ItemType } from '#game/base/util/def/Type'
import type {} from '#game/play/hero/messages'
import { refusals } from '../../../content/tables/texts'
import type { Feature, Player } from '../../feature'
import { numbersIn, uidsIn } from '../../given'
import { findHero, type OwnedHero, type OwnedItem } from '../../goods/owned'
import { putOn, takeOff } from '../../goods/wear'
import { refuse } from '../../refuse'
import { globalNumber, rowOf } from '../../rows'
import { bindToWearer } from '../bag/equipment'

/** The level from which heroes wear equipment. */
const EQUIP_FROM = 430

/** The slot for a piece of the bag; 0 when this hero can't wear it. */
function slotFor({ role }: Player, hero: OwnedHero, uid: string): number {
  // Looks only among the role's items of the equipment type; a uid that isn't found there ends as
  // slot 0.
  const piece = role.items.find(item => item.type === ItemType.Equip && item.uid === uid)
  if (!piece) return 0
  const row = rowOf(TplType.Equip, piece.tid)
  const shown = shownLevel(hero)
  // Both limits must be met: with the general one at 60 and onLevel at 80, a hero shown at 75 is
  // still too early.
  const early = shown < globalNumber(EQUIP_FROM) || shown < row.onLevel
  return row.job === rowOf(TplType.Hero, hero.tid).job && !early ? row.type : 0
}

function equipOn(player: Player, heroUid: string, given: readonly string[]): void {
  const hero = findHero(player.role, heroUid)
  const uids = uidsIn(given)
  if (!hero || !uids) return void refuse(player)
  const equipMap: Record<string, OwnedItem> = {}
  for (const uid of uids) {
    const slot = slotFor(player, hero, uid)
    // Slot 0 is falsy, so an unfit piece is skipped. When two pieces share a slot, the later one
    // takes over its entry in the answer.
    if (slot) equipMap[slot] = putOn(player, hero, ItemType.Equip, slot, uid)
  }
  bindToWearer(hero)
  if (!Object.keys(equipMap).length) return void refuse(player)
  player.send(MsgSrvHero.EquipOnRec, { heroUid, equipMap: structuredClone(equipMap) })
}

function equipOff(player: Player, heroUid: string, given: readonly number[]): void {
  const hero = findHero(player.role, heroUid)
  const slots = numbersIn(given)
  if (!hero || !slots) return void refuse(player)
  const posList = takeOff(player, hero, ItemType.Equip, slots)
  if (!posList.length) return void refuse(player, refusals.nothingWorn)
  player.send(MsgSrvHero.EquipOffRec, { heroUid, posList })
}

/** What heroes put on and take off. */
export const wearing: Feature = {
  handlers: {
    [MsgSrvHero.EquipOnReq]: (player, { heroUid, equipUidList }) => equipOn(player, heroUid, equipUidList),
    [MsgSrvHero.EquipOffReq]: (player, { heroUid, posList }) => equipOff(player, heroUid, posList),
  },
}
