/*
 * Lets heroes put on and take off badges, and lets players lock, level up and break through them.
 * Each request finds the badge by its uid, checks the conditions, changes the stored item in place
 * and sends the result back. Levelling feeds other badges and props to a badge; breaking through
 * consumes two more badges of the last basic kind and turns the target into the great one. Both
 * also carry along the recast attributes that are still waiting to be taken over.
 */
import type { ItemRecord } from '#game/base/data/bag/records'
import { MsgSrvHero } from '#game/base/msg/MsgDef'
import { attrIn, feedBadge, grownBadge, LAST_BASIC } from '#game/base/rules/badge'
import { shownLevel } from '#game/base/rules/hero'
import { TplType } from '#game/base/tpl/TplType'
import { ItemType } from '#game/base/util/def/Type'
import type {} from '#game/play/bag/badge/messages'
import type {} from '#game/play/hero/messages'
import { worldTables } from '../../../content/table'
import { refusals } from '../../../content/tables/texts'
import { freshDice } from '../../battle/dice'
import type { Feature, Player } from '../../feature'
import { recordsIn } from '../../given'
import { giftsOf, newBadge } from '../../goods/badges'
import { remove } from '../../goods/bag'
import { eat, spareItems } from '../../goods/meals'
import { type Found, findHero, findItem, type OwnedItem } from '../../goods/owned'
import { pay } from '../../goods/pay'
import { putOn, takeOff } from '../../goods/wear'
import { refuse } from '../../refuse'
import { findRow, globalOf, rowOf } from '../../rows'
import { countDeed } from '../../tasks/groups'

/** What every badge becomes when it breaks through, the price, and how many others it takes. */
const GREAT = 10001
const BREAK_PRICE = 706
const BREAK_WITH = 2

/**
 * The result also names the hero and position if the badge is worn, which put and badgeReply rely
 * on.
 */
export const findBadge = ({ role }: Player, uid: string) => findItem(role, ItemType.Badge, uid)

/** The whole badge, and who wears it. */
export const badgeReply = ({ item, hero, pos }: Found) => ({
  ...(hero && { heroUid: hero.uid, pos }),
  rune: structuredClone(item),
})

/**
 * A badge that some hero wears is refused, so it has to be taken off before it can move to another
 * place.
 */
function put(player: Player, heroUid: string, uid: string, pos: number): void {
  const hero = findHero(player.role, heroUid)
  const open = findRow(TplType.BadgeOpen, pos)
  const badge = findBadge(player, uid)
  if (!hero || !open || !badge || badge.hero) return void refuse(player)
  // The position asks for both a level and a star; missing either one is enough to be refused.
  const early = shownLevel(hero) < open.level || rowOf(TplType.Hero, hero.tid).star < open.star
  if (early) return void refuse(player, refusals.notYet)
  // The reply carries a deep copy, so it shows the badge as it was at this moment.
  const rune = structuredClone(putOn(player, hero, ItemType.Badge, pos, uid))
  player.send(MsgSrvHero.BadgeOnRec, { heroUid, pos, rune })
}

function takeBack(player: Player, heroUid: string, pos: number): void {
  const hero = findHero(player.role, heroUid)
  // An empty result means that nothing was taken off, and the request is refused.
  if (!hero || !takeOff(player, hero, ItemType.Badge, [pos]).length) return void refuse(player)
  player.send(MsgSrvHero.BadgeOffRec, { heroUid, pos })
}

function turnLock(player: Player, uid: string, lock: boolean): void {
  const found = findBadge(player, uid)
  if (!found) return void refuse(player)
  // The client's value is turned into a plain boolean before it is stored.
  found.item.lock = !!lock
  player.send(MsgSrvHero.BadgeLockRec, { heroUid: found.hero?.uid, pos: found.pos, uid, lock: !!lock })
}

function levelUp(player: Player, uid: string, uids: readonly string[], props: readonly ItemRecord[]): void {
  const found = findBadge(player, uid)
  if (!found) return void refuse(player)
  const { item } = found
  // A badge without a next id is at the end of its line, and this is checked before anything is
  // eaten.
  if (!rowOf(TplType.Badge, item.tid).nextid) return void refuse(player, refusals.gearFinished)
  // What a badge is worth as food comes from its own row, and is 0 where the row names nothing.
  const worth = ({ tid }: OwnedItem) => rowOf(TplType.Badge, tid).swallow ?? 0
  const diner = { type: ItemType.Badge, target: item, table: TplType.BadgeLevelProp, worth }
  const meal = eat(player, diner, uids, props)
  // Without a meal the badge stays as it is.
  if (!meal) return
  // Experience left from earlier meals counts along: 30 kept and 100 eaten are fed as 130. The exp
  // that comes back replaces the old value.
  const { levels, exp } = feedBadge(worldTables, item.tid, (item.exp ?? 0) + meal.exp)
  // Growth is worked out from the old tid, so this has to happen before the tid changes below.
  const grown = grownBadge(worldTables, item.tid, levels, item)
  // What was recast and not taken over yet grows along.
  const reCast = { ...item.reCast, ...grownBadge(worldTables, item.tid, levels, item.reCast ?? {}) }
  // Levels lie on consecutive tids, so three levels gained add 3 to the tid.
  Object.assign(item, grown, { tid: item.tid + levels, exp, reCast })
  // This needs the new tid, and hands in the level attributes the badge already has.
  item.levelAttrIds = giftsOf(item.tid, item.levelAttrIds ?? [], freshDice())
  player.send(MsgSrvHero.BadgeUpLvRec, badgeReply(found))
  countDeed(player.role, 'badgeLevelUp')
}

function breakThrough(player: Player, uid: string, uids: readonly string[]): void {
  const found = findBadge(player, uid)
  // The target is passed along with the list of badges to be eaten. Without a usable list, eaten
  // is empty and the request is refused.
  const eaten = found && spareItems(player, ItemType.Badge, uids, found.item)
  if (!eaten || found.item.lock || found.item.tid !== LAST_BASIC) return void refuse(player, refusals.gearNotReady)
  // The two others must be at the last basic kind as well, not just the target.
  if (eaten.length !== BREAK_WITH || eaten.some(({ tid }) => tid !== LAST_BASIC))
    return void refuse(player, refusals.gearNotReady)
  // Payment comes after all the checks and before the badges are removed, so a failed payment
  // costs no badges.
  if (!pay(player, globalOf(BREAK_PRICE))) return
  remove(player, uids)
  const { item } = found
  // Each attribute is looked up for the great badge by its id and its place in the list, so the
  // order must be kept. A missing list becomes an empty one.
  const great = (ids: readonly number[] = []) => ids.map((id, place) => attrIn(worldTables, id, place, GREAT))
  item.attrIds = great(item.attrIds)
  item.reCast = { ...item.reCast, attrIds: great(item.reCast?.attrIds) }
  // The new kind starts without experience.
  Object.assign(item, { tid: GREAT, exp: 0 })
  player.send(MsgSrvHero.BadgeBreakthroughRec, badgeReply(found))
}

/** What heroes wear on their chests. */
export const badges: Feature = {
  born: { [ItemType.Badge]: newBadge },
  handlers: {
    [MsgSrvHero.BadgeOnReq]: (player, { heroUid, runeUid, pos }) => put(player, heroUid, runeUid, pos),
    [MsgSrvHero.BadgeOffReq]: (player, { heroUid, pos }) => takeBack(player, heroUid, pos),
    [MsgSrvHero.BadgeLockReq]: (player, { uid, lock }) => turnLock(player, uid, lock),
    // The props arrive from the client and pass through recordsIn before levelUp sees them.
    [MsgSrvHero.BadgeUpLvReq]: (player, { runeUid, runeList, consume }) =>
      levelUp(player, runeUid, runeList, recordsIn(consume?.items)),
    [MsgSrvHero.BadgeBreakthroughReq]: (player, { runeUid, runeList }) => breakThrough(player, runeUid, runeList),
  },
}
