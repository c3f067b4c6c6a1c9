/*
 * Lets heroes wear spices, levels the spices and rerolls their random attributes. A wash leaves
 * its result in randomAttrsTemp beside the attributes in force, and only keepWash puts it in their
 * place. The washes are counted in randomNum, whether kept or not, and a reset needs that count to
 * be above 0. Washing and resetting take their price before they touch the spice, and goods that
 * come back are given after the reply.
 */
import type { ItemRecord } from '#game/base/data/bag/records'
import { MsgSrvHero } from '#game/base/msg/MsgDef'
import { entriesOf } from '#game/base/rules/prices'
import { feedSpice, spiceWorth, surplusReturns, washReturns } from '#game/base/rules/spices'
import { TplType } from '#game/base/tpl/TplType'
import { FuncId } from '#game/base/util/def/FuncId'
import { ItemType } from '#game/base/util/def/Type'
import type {} from '#game/play/bag/spices/messages'
import type {} from '#game/play/hero/messages'
import { worldTables } from '../../../content/table'
import { spiceRefusals } from '../../../content/tables/spices'
import { refusals } from '../../../content/tables/texts'
import { freshDice } from '../../battle/dice'
import type { Feature, Player } from '../../feature'
import { numbersIn, recordsIn } from '../../given'
import { reward } from '../../goods/bag'
import { parseItems } from '../../goods/items'
import { eat } from '../../goods/meals'
import { type Found, findHero, findItem, type OwnedHero, type OwnedItem, wornBy } from '../../goods/owned'
import { pay } from '../../goods/pay'
import { bornAttrs, washAttrs } from '../../goods/randomAttrs'
import { putOn, takeOff } from '../../goods/wear'
import { isOpen } from '../../opened'
import { refuse } from '../../refuse'
import { globalOf, rowOf, rowsOf } from '../../rows'
import { countDeed } from '../../tasks/groups'

/** The star from which heroes wear spices; what a wash costs more with one row locked, and with two. */
const Param = { fromStar: 110007, locks: 801 } as const

const findSpice = ({ role }: Player, uid: string) => findItem(role, ItemType.Spices, uid)

/** A spice as it is now, and who wears it. */
const reply = ({ item, hero, pos }: Found) => ({
  ...(hero && { heroUid: hero.uid }),
  pos,
  spice: structuredClone(item),
})

/** How many spices a hero may wear. */
function wearLimit({ tid }: OwnedHero): number {
  const { star, xlSkill } = rowOf(TplType.Hero, tid)
  // Zero means none at all, for heroes below the star as well as for those without an xlSkill.
  if (star < Number(globalOf(Param.fromStar)) || !xlSkill) return 0
  const limits = rowsOf(TplType.SpicesLimit)
  // A star without a row of its own gets the last row: with rows for 10 and 11 only, star 13 has
  // the limit of 11. This needs the last row to be the one for the highest star.
  return (limits.find(row => row.star === star) ?? limits.at(-1)!).num
}

function wear(player: Player, heroUid: string, uid: string, pos: number): void {
  const { role, send } = player
  const hero = findHero(role, heroUid)
  const found = findSpice(player, uid)
  // A spice that a hero wears must come off before another can wear it.
  if (!isOpen(player, FuncId.HeroSpices) || !hero || !found || found.hero) return void refuse(player)
  const { pos: place, type } = rowOf(TplType.Spices, found.item.tid)
  // Each spice fits one place only, and one without a type can't be worn.
  if (!type || place !== pos) return void refuse(player)
  const worn = wornBy(hero, ItemType.Spices)
  // Replacing the spice in a filled place doesn't raise their number, so the limit matters only
  // for an empty place.
  if (!worn[pos] && Object.keys(worn).length >= wearLimit(hero)) return void refuse(player, spiceRefusals.rackFull)
  const spice = putOn(player, hero, ItemType.Spices, pos, uid)
  send(MsgSrvHero.SpicesOnRec, { heroUid, pos, spice: structuredClone(spice) })
}

function unload(player: Player, heroUid: string, given: readonly (number | string)[]): void {
  const hero = findHero(player.role, heroUid)
  const places = numbersIn(given)
  if (!hero || !places) return void refuse(player)
  // Answers the places that were emptied; if there are none, the request is refused.
  const posList = takeOff(player, hero, ItemType.Spices, places)
  if (!posList.length) return void refuse(player, refusals.nothingWorn)
  player.send(MsgSrvHero.SpicesOffRec, { heroUid, posList })
}

function levelUp(player: Player, uid: string, uids: unknown, props: readonly ItemRecord[]): void {
  const found = findSpice(player, uid)
  if (!found || !rowOf(TplType.Spices, found.item.tid).type) return void refuse(player)
  const { item } = found
  // Feeding nothing changes nothing and just tells whether the spice is at the top already.
  if (feedSpice(worldTables, item, 0).top) return void refuse(player, refusals.gearFinished)
  const worth = (piece: OwnedItem) => spiceWorth(worldTables, piece)
  const diner = { type: ItemType.Spices, target: item, table: TplType.SpicesLevelProp, worth }
  const meal = eat(player, diner, uids, props)
  if (!meal) return
  const { level, rest, top } = feedSpice(worldTables, item, meal.exp)
  // Experience beyond the top isn't kept on the spice: a rest of 40 is stored below the top, but
  // at the top exp becomes 0 and the 40 goes into surplusReturns.
  Object.assign(item, { level, exp: top ? 0 : rest })
  player.send(MsgSrvHero.SpicesLevelUpRec, reply(found))
  // The washes of the spices that were eaten are made good too.
  reward(player, [...washReturns(worldTables, meal.pieces), ...surplusReturns(worldTables, top ? rest : 0)])
}

/** A spice that has random attributes. */
function washable(player: Player, uid: string): Found | null {
  const found = findSpice(player, uid)
  // Null stands both for a spice that isn't found and for one without random attributes, so
  // callers refuse both alike.
  return found && Object.keys(found.item.randomAttrs ?? {}).length ? found : null
}

/**
 * The row that prices a wash (cost) and a reset (attCost).
 */
const qualityOf = ({ item }: Found) => rowOf(TplType.SpicesQuality, rowOf(TplType.Spices, item.tid).quality)

/** The result waits beside what the spice has. */
function wash(player: Player, uid: string, lockPos: readonly number[]): void {
  const found = washable(player, uid)
  const rows = numbersIn(lockPos)
  if (!found || !rows) return void refuse(player)
  const { item } = found
  const attrs = item.randomAttrs!
  // Locks on rows that the spice doesn't have are dropped and cost nothing.
  const locked = rows.filter(row => Object.hasOwn(attrs, row))
  // The entries hold the price by number of locks: one lock reads entry 0, two read entry 1.
  const lockPrice = locked.length ? parseItems(entriesOf(globalOf(Param.locks))[locked.length - 1]) : []
  if (!pay(player, [...parseItems(qualityOf(found).cost), ...lockPrice])) return
  // An earlier result that wasn't kept is lost here.
  item.randomAttrsTemp = washAttrs(freshDice(), item.tid, attrs, locked)
  item.randomNum = (item.randomNum ?? 0) + 1
  player.send(MsgSrvHero.SpicesWashRec, reply(found))
  countDeed(player.role, 'spiceWash')
}

function keepWash(player: Player, uid: string): void {
  const found = washable(player, uid)
  if (!found) return void refuse(player)
  const { item } = found
  if (!Object.keys(item.randomAttrsTemp ?? {}).length) return void refuse(player, spiceRefusals.notWashed)
  item.randomAttrs = item.randomAttrsTemp
  // A new object, because randomAttrs now holds the old one; clearing that would wipe the
  // attributes just kept.
  item.randomAttrsTemp = {}
  player.send(MsgSrvHero.SpicesWashSaveRec, reply(found))
}

/** Makes the attributes anew, as those of a new spice; what the washes cost comes back, but not the locks. */
function reset(player: Player, uid: string): void {
  const found = washable(player, uid)
  if (!found) return void refuse(player)
  const { item } = found
  if (!item.randomNum) return void refuse(player, spiceRefusals.notWashed)
  if (!pay(player, qualityOf(found).attCost)) return
  // Worked out before randomNum and the attributes are overwritten, while the spice still shows
  // its washes.
  const back = washReturns(worldTables, [item])
  Object.assign(item, { randomAttrs: bornAttrs(freshDice(), item.tid), randomAttrsTemp: {}, randomNum: 0 })
  player.send(MsgSrvHero.SpicesAttResetRec, reply(found))
  reward(player, back)
}

/** What heroes season themselves with. */
export const spices: Feature = {
  born: { [ItemType.Spices]: tid => ({ level: 0, exp: 0, randomAttrs: bornAttrs(freshDice(), tid), randomNum: 0 }) },
  handlers: {
    [MsgSrvHero.SpicesOnReq]: (player, { heroUid, spiceUid, pos }) => wear(player, heroUid, spiceUid, pos),
    [MsgSrvHero.SpicesOffReq]: (player, { heroUid, posList }) => unload(player, heroUid, posList),
    [MsgSrvHero.SpicesLevelUpReq]: (player, { spiceUid, costUids, consume }) =>
      levelUp(player, spiceUid, costUids, recordsIn(consume?.items)),
    [MsgSrvHero.SpicesWashReq]: (player, { spiceUid, lockPos }) => wash(player, spiceUid, lockPos),
    [MsgSrvHero.SpicesWashSaveReq]: (player, { spiceUid }) => keepWash(player, spiceUid),
    [MsgSrvHero.SpicesAttResetReq]: (player, { spiceUid }) => reset(player, spiceUid),
  },
}
