/*
 * Raises the level and grade of equipment and gives pieces their camp marks, at the player's
 * request. Each handler looks up the piece in the player's role, refuses if a rule isn't met,
 * takes the price, then changes the item in place and sends the changed fields. Because payment
 * comes before the change, a request that can't be paid leaves the piece as it was. The steps
 * depend on each other: a grade may need the right camp mark, and a piece bound to a hero can't be
 * marked any more.
 */
import type { EquipRecord, ItemRecord } from '#game/base/data/bag/records'
import { MsgSrvHero } from '#game/base/msg/MsgDef'
import { equipWorth, feedEquip, levelRow } from '#game/base/rules/strengthen'
import { isSet } from '#game/base/tpl/cells'
import { TplType } from '#game/base/tpl/TplType'
import { ItemType } from '#game/base/util/def/Type'
import type {} from '#game/play/bag/equip/messages'
import type {} from '#game/play/hero/messages'
import { worldTables } from '../../../content/table'
import { refusals } from '../../../content/tables/texts'
import { freshDice } from '../../battle/dice'
import type { Feature, Player } from '../../feature'
import { recordsIn } from '../../given'
import { gold } from '../../goods/growth'
import { eat } from '../../goods/meals'
import { type Found, findItem, type OwnedHero, type OwnedItem, wornBy } from '../../goods/owned'
import { pay } from '../../goods/pay'
import { refuse } from '../../refuse'
import { findRow, rowOf } from '../../rows'
import { countDeed } from '../../tasks/groups'

/**
 * None of these may be 0, because a mark that is 0 or absent counts as unmarked.
 */
const CAMPS = [1, 2, 3, 4, 5, 6]
/** The grade that binds a piece to its wearer. */
const BINDING_GRADE = 3

const rowOfHero = ({ tid }: OwnedHero) => rowOf(TplType.Hero, tid)
const findEquip = ({ role }: Player, uid: string) => findItem(role, ItemType.Equip, uid)

/** Tells a piece's new state, and who wears it. */
function reply({ item, hero, pos }: Found, ...fields: (keyof EquipRecord)[]) {
  const { uid, tid } = item
  // Reads the item as it is now, so reply has to be called after the change.
  const changes = Object.fromEntries(fields.map(field => [field, item[field]]))
  // For a piece that nobody wears, both heroUid and pos are left out.
  return { ...(hero && { heroUid: hero.uid, pos }), equip: { uid, tid, ...changes } }
}

/** A piece that was made for a hero stays its own when the hero becomes a star stronger. Answers those pieces. */
export function bindToWearer(hero: OwnedHero): Record<string, OwnedItem> {
  // The hero must carry the new tid already: pieces bound to another tid of the same protoId are
  // the ones to move over.
  const { protoId } = rowOfHero(hero)
  const pieces = Object.entries(wornBy(hero, ItemType.Equip)).filter(([, { gradeHeroTid }]) => {
    return gradeHeroTid && gradeHeroTid !== hero.tid && findRow(TplType.Hero, gradeHeroTid)?.protoId === protoId
  })
  for (const [, piece] of pieces) piece.gradeHeroTid = hero.tid
  return Object.fromEntries(pieces)
}

function levelUp(player: Player, uid: string, uids: unknown, props: readonly ItemRecord[]): void {
  const found = findEquip(player, uid)
  if (!found) return void refuse(player)
  const { item } = found
  // A piece without a level counts as level 0, so its next row is that of level 1.
  if (!levelRow(worldTables, item.tid, (item.level ?? 0) + 1)) return void refuse(player, refusals.gearFinished)
  const diner = {
    type: ItemType.Equip,
    target: item,
    table: TplType.EquipLevelProp,
    worth: (piece: OwnedItem) => equipWorth(worldTables, piece),
    // A fraction of gold is rounded up: 10.2 costs 11.
    price: (exp: number) => gold(Math.ceil(feedEquip(worldTables, item, exp).gold)),
  }
  const meal = eat(player, diner, uids, props)
  if (!meal) return
  // Starts from the item's present level and exp, so it has to run before they are overwritten.
  const { level, exp } = feedEquip(worldTables, item, meal.exp)
  Object.assign(item, { level, exp })
  player.send(MsgSrvHero.EquipLevelUpRec, reply(found, 'level', 'exp'))
  // Counts once for each request, however many levels were gained.
  countDeed(player.role, 'equipLevelUp')
}

function gradeUp(player: Player, uid: string): void {
  const found = findEquip(player, uid)
  if (!found) return void refuse(player)
  const { item, hero } = found
  const grade = (item.grade ?? 0) + 1
  // The row id joins template and grade: tid 12 going to grade 3 reads row 1203.
  const step = findRow(TplType.EquipGrade, 100 * item.tid + grade)
  const rule = findRow(TplType.EquipGradeCondition, grade)
  if (!step || !rule) return void refuse(player, refusals.gearFinished)
  // False for a piece that nobody wears, so a grade with needCamp needs a wearer too.
  const atHome = !!hero && rowOfHero(hero).camp === item.campMark
  const ready = (item.level ?? 0) >= rule.needLevel && (!rule.needHero || hero) && (!rule.needCamp || atHome)
  if (!ready) return void refuse(player, refusals.gearNotReady)
  if (!pay(player, step.cost)) return
  item.grade = grade
  // A piece that reaches grade 3 in the bag stays unbound; reaching grade 4 on a hero then binds
  // it.
  if (grade >= BINDING_GRADE && hero) item.gradeHeroTid = hero.tid
  player.send(MsgSrvHero.EquipGradeUpRec, reply(found, 'grade', 'gradeHeroTid'))
}

/** The first mark may be any camp's; a new one differs from the old. */
function mark(player: Player, uid: string, again: boolean): void {
  const found = findEquip(player, uid)
  // The request must fit the piece: a first mark needs an unmarked one, a new mark a marked one.
  if (!found || !!found.item.campMark !== again || found.item.gradeHeroTid)
    return void refuse(player, refusals.gearNotReady)
  const { markCost, remarkCost } = rowOf(TplType.Equip, found.item.tid)
  if (!isSet(markCost)) return void refuse(player, refusals.gearNotReady)
  if (!pay(player, again ? remarkCost : markCost)) return
  // An unmarked piece keeps all six camps in the draw; one with mark 4 draws from the other five.
  const camps = CAMPS.filter(camp => camp !== found.item.campMark)
  found.item.campMark = freshDice().pick(camps, 1)[0]
  player.send(again ? MsgSrvHero.EquipRemarkRec : MsgSrvHero.EquipMarkRec, reply(found, 'campMark'))
}

/** How equipment grows. */
export const equipment: Feature = {
  handlers: {
    [MsgSrvHero.EquipLevelUpReq]: (player, { equipUid, equipCost, dogCost }) =>
      levelUp(player, equipUid, equipCost, recordsIn(dogCost?.items)),
    [MsgSrvHero.EquipGradeUpReq]: (player, { equipUid }) => gradeUp(player, equipUid),
    [MsgSrvHero.EquipMarkReq]: (player, { equipUid }) => mark(player, equipUid, false),
    [MsgSrvHero.EquipRemarkReq]: (player, { equipUid }) => mark(player, equipUid, true),
  },
}
