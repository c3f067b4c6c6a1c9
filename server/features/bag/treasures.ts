/*
 * Puts treasures on heroes, takes them off and levels them up, each request naming a treasure by
 * its proId. A holding is kept twice: the treasure in the bag lists its heroes in herosOn, and
 * each hero's slot has a cloned record. Both sides have to change together, so putOn and takeOff
 * go through letGo, and levelUp writes the slots of all listed heroes anew.
 */
import { MsgSrvHero } from '#game/base/msg/MsgDef'
import { isSet } from '#game/base/tpl/cells'
import { TplType } from '#game/base/tpl/TplType'
import { ItemType } from '#game/base/util/def/Type'
import type {} from '#game/play/bag/treasure/messages'
import type {} from '#game/play/hero/messages'
import { refusals } from '../../../content/tables/texts'
import type { Feature, Player, Role } from '../../feature'
import { findHero, itemsOf, type OwnedHero, type OwnedItem, wornBy } from '../../goods/owned'
import { pay } from '../../goods/pay'
import { refuse } from '../../refuse'
import { globalNumber, rowOf } from '../../rows'

/** The star from which heroes hold treasures, and the slot. */
const FROM_STAR = 432
const SLOT = 1

const rowOfTreasure = ({ tid }: OwnedItem) => rowOf(TplType.Treasure, tid)
const findTreasure = (role: Role, proto: number) =>
  itemsOf(role, ItemType.Treasure).find(item => rowOfTreasure(item).proId === proto)

/** The hero's slot has a record of its own; the treasure stays in the bag. */
export function hold(hero: OwnedHero, treasure: OwnedItem): void {
  wornBy(hero, ItemType.Treasure)[SLOT] = structuredClone(treasure)
}

/** Takes the hero off the list of whatever treasure it holds. */
function letGo(role: Role, hero: OwnedHero): OwnedItem | undefined {
  // The slot has a clone, not the bag's own object, so the treasure is looked up again by uid. The
  // slot is emptied even when the bag no longer has that treasure.
  const held = wornBy(hero, ItemType.Treasure)[SLOT]
  const treasure = held && itemsOf(role, ItemType.Treasure).find(({ uid }) => uid === held.uid)
  delete wornBy(hero, ItemType.Treasure)[SLOT]
  if (treasure) treasure.herosOn = treasure.herosOn?.filter(uid => uid !== hero.uid)
  return treasure
}

function putOn(player: Player, heroUid: string, proto: number): void {
  const { role, send } = player
  const [hero, treasure] = [findHero(role, heroUid), findTreasure(role, proto)]
  if (!hero || !treasure || treasure.herosOn?.includes(heroUid)) return void refuse(player)
  const { star, job } = rowOf(TplType.Hero, hero.tid)
  const { prof, playNum } = rowOfTreasure(treasure)
  // A falsy prof suits heroes of any job.
  if (star < globalNumber(FROM_STAR) || (prof && prof !== job)) return void refuse(player)
  // With playNum 2 and two heroes listed, a third is refused.
  if ((treasure.herosOn?.length ?? 0) >= playNum!) return void refuse(player, refusals.gearNotReady)
  // This comes after the last refusal, so a refused request leaves the old treasure in place. It
  // also keeps a hero from standing on the lists of two treasures.
  letGo(role, hero)
  // The list has to grow before hold clones the treasure, or the hero's record would lack the hero
  // itself.
  treasure.herosOn = [...(treasure.herosOn ?? []), heroUid]
  hold(hero, treasure)
  send(MsgSrvHero.TreasureOnRec, { heroUid, treasure: structuredClone(treasure) })
}

function takeOff(player: Player, heroUid: string, proto: number): void {
  const { role, send } = player
  const [hero, treasure] = [findHero(role, heroUid), findTreasure(role, proto)]
  if (!hero || !treasure?.herosOn?.includes(heroUid)) return void refuse(player)
  letGo(role, hero)
  send(MsgSrvHero.TreasureOffRec, { heroUid, treasure: structuredClone(treasure) })
}

function levelUp(player: Player, proto: number): void {
  const { role, send } = player
  const treasure = findTreasure(role, proto)
  if (!treasure) return void refuse(player)
  const { cost, id } = rowOfTreasure(treasure)
  // A row without a cost has no further level to pay for.
  if (!isSet(cost)) return void refuse(player, refusals.gearFinished)
  if (!pay(player, cost)) return
  // Levels are consecutive row ids: a treasure on row 7 moves to row 8. The clones below are taken
  // after this, so they carry the new tid.
  treasure.tid = id + 1
  for (const uid of treasure.herosOn ?? []) hold(findHero(role, uid)!, treasure)
  send(MsgSrvHero.TreasureLevelUpRec, { data: structuredClone(treasure) })
}

/** Treasures bless several heroes at once. */
export const treasures: Feature = {
  handlers: {
    [MsgSrvHero.TreasureOnReq]: (player, { heroUid, treasureProtoId }) => putOn(player, heroUid, treasureProtoId),
    [MsgSrvHero.TreasureOffReq]: (player, { heroUid, treasureProtoId }) => takeOff(player, heroUid, treasureProtoId),
    [MsgSrvHero.TreasureLevelUpReq]: (player, { treasureProtoId }) => levelUp(player, treasureProtoId),
  },
}
