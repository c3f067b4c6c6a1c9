/*
 * Lets heroes carry spirits, and upgrades spirits, sets them back or takes them apart. The level
 * of a spirit isn't stored on the item: each level is a row of its own in the Spirit table, so
 * levelling and resetting change only item.tid, while the uid and the wearer stay. Whatever
 * depends on the old level, such as the goods that come back, must therefore be read from the row
 * before the tid changes.
 */
import { MsgSrvBag, MsgSrvHero } from '#game/base/msg/MsgDef'
import { TplType } from '#game/base/tpl/TplType'
import { ItemType } from '#game/base/util/def/Type'
import type {} from '#game/play/bag/spirit/messages'
import type {} from '#game/play/hero/messages'
import { refusals } from '../../../content/tables/texts'
import type { Feature, Player } from '../../feature'
import { uidsIn } from '../../given'
import { remove, reward } from '../../goods/bag'
import { parseItems } from '../../goods/items'
import { findHero, findItem, itemsOf, type OwnedItem, wornBy } from '../../goods/owned'
import { pay } from '../../goods/pay'
import { putOn, takeOff } from '../../goods/wear'
import { refuse } from '../../refuse'
import { globalNumber, rowOf, rowsOf } from '../../rows'

/** The star from which heroes carry spirits, and the slot. */
const FROM_STAR = 431
/**
 * Wearing, taking off and looking up all use this one place, so a hero carries one spirit at a
 * time.
 */
const SLOT = 1

const rowOfSpirit = ({ tid }: OwnedItem) => rowOf(TplType.Spirit, tid)
const findSpirit = ({ role }: Player, uid: string) => findItem(role, ItemType.Spirit, uid)

function wear(player: Player, heroUid: string, uid: string): void {
  const hero = findHero(player.role, heroUid)
  const found = findSpirit(player, uid)
  // A spirit that a hero carries must be taken off before it can go to another.
  if (!hero || !found || found.hero) return void refuse(player)
  const { star, protoId } = rowOf(TplType.Hero, hero.tid)
  // The spirit's row names its hero by protoId, not by tid, so it still fits after the hero
  // changes to another template with the same protoId.
  if (star < globalNumber(FROM_STAR) || rowOfSpirit(found.item).hero !== protoId) return void refuse(player)
  const fairy = putOn(player, hero, ItemType.Spirit, SLOT, uid)
  player.send(MsgSrvHero.SpiritOnRec, { heroUid, fairy: structuredClone(fairy) })
}

function unload(player: Player, heroUid: string): void {
  const hero = findHero(player.role, heroUid)
  // Fetched before takeOff, since the reply still needs the spirit when the slot is empty.
  const fairy = hero && wornBy(hero, ItemType.Spirit)[SLOT]
  if (!fairy) return void refuse(player)
  takeOff(player, hero, ItemType.Spirit, [SLOT])
  player.send(MsgSrvHero.SpiritOffRec, { heroUid, fairy: structuredClone(fairy) })
}

/** The chosen copies; a spirit is no copy for its own upgrade. */
function copiesFor({ role }: Player, spirit: OwnedItem, uids: readonly string[]): string[] | null {
  // Only the first entry of upCp counts. Without one the answer is an empty list, which lets the
  // upgrade go on, while null means too few copies.
  const [need] = parseItems(rowOfSpirit(spirit).upCp)
  if (!need) return []
  // Copies beyond the need are spared: if 2 are needed and 3 were chosen, the first 2 in the order
  // of itemsOf go.
  const copies = itemsOf(role, ItemType.Spirit)
    .filter(item => item !== spirit && item.tid === need.tid && uids.includes(item.uid))
    .slice(0, need.num)
  return copies.length === need.num ? copies.map(({ uid }) => uid) : null
}

function levelUp(player: Player, uid: string, given: unknown): void {
  const found = findSpirit(player, uid)
  const chosen = uidsIn(given)
  if (!found || !chosen) return void refuse(player)
  const { item, hero, pos } = found
  const { nextID, cp } = rowOfSpirit(item)
  // The last level has no nextID.
  if (!nextID) return void refuse(player, refusals.gearFinished)
  const copies = copiesFor(player, item, chosen)
  if (!copies) return void refuse(player, refusals.gearNotReady)
  // The copies are known to suffice by now but are removed only after payment, so a player who
  // can't pay keeps them.
  if (!pay(player, cp)) return
  remove(player, copies)
  item.tid = nextID
  const fairy = { uid, tid: nextID }
  player.send(MsgSrvHero.SpiritLevelUpRec, { ...(hero && { heroUid: hero.uid }), pos, fairy })
}

/** Back to the beginning; all that its levels took comes back. */
function reset(player: Player, uid: string): void {
  const found = findSpirit(player, uid)
  // The empty object leaves lv undefined for a spirit that isn't found; one at the beginning has
  // no lv either, and both are refused below.
  const { lv, proId, cost, recycled } = found ? rowOfSpirit(found.item) : {}
  if (!found || !lv) return void refuse(player, refusals.nothingBack)
  if (!pay(player, cost)) return
  const { item, hero } = found
  // The beginning is the row with the same proId and no lv.
  item.tid = rowsOf(TplType.Spirit).find(row => row.proId === proId && !row.lv)!.id
  const fairy = structuredClone(item)
  // The new state goes out as worn by its hero, or else as a spirit in the bag.
  if (hero) player.send(MsgSrvHero.SpiritOnRec, { heroUid: hero.uid, fairy })
  else player.send(MsgSrvBag.SpiritNewRec, { list: [fairy] })
  // Still the recycled cell of the level that the spirit had before the reset.
  reward(player, parseItems(recycled))
}

function decompose(player: Player, uid: string): void {
  const found = findSpirit(player, uid)
  if (!found || found.hero) return void refuse(player)
  remove(player, [uid])
  // The found item keeps its tid after the removal, so its row can still be read.
  reward(player, parseItems(rowOfSpirit(found.item).rec))
}

/** The small things that heroes carry with them. */
export const spirits: Feature = {
  handlers: {
    [MsgSrvHero.SpiritOnReq]: (player, { heroUid, fairyUid }) => wear(player, heroUid, fairyUid),
    [MsgSrvHero.SpiritOffReq]: (player, { heroUid }) => unload(player, heroUid),
    // Only the first option's list of uids is used; if it is absent, levelUp gets undefined and
    // leaves the check to uidsIn.
    [MsgSrvHero.SpiritLevelUpReq]: (player, { fairyUid, cs }) => levelUp(player, fairyUid, cs?.options?.[0]?.uidList),
    [MsgSrvHero.SpiritBackReq]: (player, { fairyUid }) => reset(player, fairyUid),
    [MsgSrvHero.SpiritDecomposeReq]: (player, { fairyUid }) => decompose(player, fairyUid),
  },
}
