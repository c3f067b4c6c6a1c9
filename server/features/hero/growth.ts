/*
 * Lets heroes gain levels and grades, hand them over to another hero, and be locked. Levels and
 * grades hang together: a grade sets the cap for levels, and the next grade asks for that cap to
 * be reached. Each change is checked, then paid for where it costs something, and only then
 * written to the hero and sent to the client. Heroes with a shareLevel are shut out of all growth
 * here, though their lock can still be turned.
 */
import type { HeroBaseRecord } from '#game/base/data/bag/records'
import { MsgSrvHero } from '#game/base/msg/MsgDef'
import { levelCap, mayLevel, payableLevels } from '#game/base/rules/growth'
import { gradeRow } from '#game/base/rules/hero'
import { TplType } from '#game/base/tpl/TplType'
import { ItemType, WealthType } from '#game/base/util/def/Type'
import type {} from '#game/play/hero/messages'
import { worldTables } from '../../../content/table'
import { refusals } from '../../../content/tables/texts'
import type { Feature, Player } from '../../feature'
import { reward } from '../../goods/bag'
import { flame, gold, heroExp, priceOfLevels } from '../../goods/growth'
import { countOf, findHero, type OwnedHero } from '../../goods/owned'
import { pay } from '../../goods/pay'
import { refuse } from '../../refuse'
import { globalNumber, rowOf } from '../../rows'
import { countDeed } from '../../tasks/groups'
import { treeLevelOf } from '../resonateTree/treeSeats'

/** The level from which a hero may hand its level over. */
const TRANSFER_FROM = 200

export function tellBase({ send }: Player, hero: OwnedHero): void {
  // The share values may be missing on a hero, but the message carries numbers, so they go out as
  // 0.
  const { uid, tid, level, grade, shareLevel = 0, shareGrade = 0 } = hero
  send(MsgSrvHero.UpdateBaseRec, { uid, tid, level, grade, shareLevel, shareGrade } satisfies HeroBaseRecord)
}

/** As many levels as the player can pay for, up to five. */
function levelUp(player: Player, uid: string): void {
  const { role } = player
  const hero = findHero(role, uid)
  if (!hero || hero.shareLevel) return void refuse(player)
  const cap = levelCap(worldTables, hero.tid, hero.grade)
  const tree = treeLevelOf(role)
  // Two limits can stop a hero: the cap of its own grade and the level of the tree. The refusal
  // names the tree if the hero is still below its cap.
  if (!mayLevel(worldTables, hero.level, cap, tree))
    return void refuse(player, hero.level < cap ? refusals.treeTooLow : refusals.levelCapped)
  const purse = {
    money: countOf(role, ItemType.Wealth, WealthType.W0),
    heroExp: countOf(role, ItemType.Wealth, WealthType.W4),
  }
  // Works out both how many levels the purse covers and their joint price, so the levels added
  // below match what is paid.
  const price = payableLevels(worldTables, { level: hero.level, cap }, purse, tree)
  const next = rowOf(TplType.HeroLevel, hero.level + 1)
  // Who can't pay for one is told what is missing.
  const cost = price.levels ? [heroExp(price.heroExp), gold(price.money)] : [heroExp(next.heroExp), gold(next.m0)]
  if (!pay(player, cost)) return
  hero.level += price.levels
  tellBase(player, hero)
  countDeed(role, 'heroLevelUp', price.levels)
}

function gradeUp(player: Player, uid: string): void {
  const hero = findHero(player.role, uid)
  if (!hero || hero.shareLevel) return void refuse(player)
  const { protoId, maxGrade } = rowOf(TplType.Hero, hero.tid)
  const next = gradeRow(worldTables, protoId, hero.grade + 1)
  // A grade is open only at the level cap of the present one: with a cap of 40, a hero at 39 is
  // refused and one at 40 may go on.
  if (!next || hero.grade >= maxGrade || hero.level < levelCap(worldTables, hero.tid, hero.grade))
    return void refuse(player, refusals.notYet)
  if (!pay(player, [flame(next.costItem), gold(next.costM0)])) return
  hero.grade++
  tellBase(player, hero)
  countDeed(player.role, 'heroGradeUp')
}

/** The target takes level and grade over; what its own levels cost comes back. */
function transfer(player: Player, sourceUid: string, targetUid: string): void {
  const { role, send } = player
  const [source, target] = [findHero(role, sourceUid), findHero(role, targetUid)]
  // The target must still be at grade 0, since only the cost of its levels is given back.
  if (!source || !target || source.shareLevel || target.shareLevel || target.grade) return void refuse(player)
  const star = ({ tid }: OwnedHero) => rowOf(TplType.Hero, tid).star
  // TRANSFER_FROM is the key of a global parameter; the level itself comes from globalNumber.
  const early = source.level < globalNumber(TRANSFER_FROM)
  if (early || target.level >= source.level || star(target) < star(source)) return void refuse(player, refusals.notYet)
  // Priced before the target's level is overwritten. A target at level 1 has cost nothing, so
  // nothing comes back.
  const spare = target.level > 1 ? priceOfLevels(target.level) : []
  // The target has to copy before the source is reset. A source at level 120, grade 3 and a target
  // at level 15 end as 1 and 0 for the source, 120 and 3 for the target, with the price of level
  // 15 returned.
  Object.assign(target, { level: source.level, grade: source.grade })
  Object.assign(source, { level: 1, grade: 0 })
  // The copies detach the message from the live heroes, so later growth can't alter what was sent.
  send(MsgSrvHero.TransferRec, { source: structuredClone(source), target: structuredClone(target) })
  reward(player, spare)
}

function turnLock(player: Player, uid: string): void {
  const { role, send } = player
  const hero = findHero(role, uid)
  if (!hero) return void refuse(player)
  // A hero without a lock has no manual flag, so the first turn locks it and the next one unlocks
  // it. Other fields of the lock are kept.
  hero.lock = { ...hero.lock, ownerUid: uid, manual: !hero.lock?.manual }
  send(MsgSrvHero.LockChangeRec, { lock: { ...hero.lock } })
}

/** How heroes grow by levels and grades. */
export const growth: Feature = {
  handlers: {
    [MsgSrvHero.LevelUpReq]: (player, { uid }) => levelUp(player, uid),
    [MsgSrvHero.GradeUpReq]: (player, { uid }) => gradeUp(player, uid),
    [MsgSrvHero.TransferReq]: (player, { sourceUid, targetUid }) => transfer(player, sourceUid, targetUid),
    [MsgSrvHero.LockChangeReq]: (player, { uid }) => turnLock(player, uid),
  },
}
