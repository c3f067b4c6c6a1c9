/*
 * Takes heroes out of the player's hands or sets them back, and pays out what was invested in
 * them. Exile removes heroes, rebirth resets level and grade, and a roll-back also returns a hero
 * to its five-star form. Each path first checks, then works out the refund from the hero as it
 * stands, changes the hero and gives the goods last. The counters in `role.timeHouse` decide the
 * price of a rebirth and whether a roll-back is free.
 */
import type { RebornCounts } from '#game/base/data/timeHouse/TimeHouseData'
import { MsgSrvHero } from '#game/base/msg/MsgDef'
import { exileYield, fiveStarForm, ROLLED_BACK_STAR, rebirthRefund, rollBackRefund } from '#game/base/rules/recycle'
import { TplType } from '#game/base/tpl/TplType'
import { FuncId } from '#game/base/util/def/FuncId'
import { ItemType, WealthType } from '#game/base/util/def/Type'
import type {} from '#game/play/timeHouse/messages'
import { worldTables } from '../../../content/table'
import '../../../content/tables/kinship'
import { refusals } from '../../../content/tables/texts'
import { timeHouseRefusals } from '../../../content/tables/timeHouse'
import type { Feature, Player } from '../../feature'
import { uidsIn } from '../../given'
import { remove, reward, strip } from '../../goods/bag'
import { isHero, type Owned } from '../../goods/changes'
import { isLocked, LOCKED } from '../../goods/chosen'
import { invested } from '../../goods/growth'
import { heroRoom } from '../../goods/leader'
import { findHero, type OwnedHero } from '../../goods/owned'
import { pay } from '../../goods/pay'
import { dayOfServer, whenOpen } from '../../opened'
import { refuse } from '../../refuse'
import { globalNumber, globalOf, rowOf } from '../../rows'
import { countDeed } from '../../tasks/groups'
import { leaveFormations } from '../position/formations'
import { standUp } from '../resonateTree/treeSeats'

declare module '../../feature' {
  interface Role {
    timeHouse: RebornCounts
  }
}

/**
 * Ids of the rows in the global table that hold prices and limits.
 */
const Param = {
  rebirthPrices: 1000,
  freeRebirthDays: 1001,
  rebirthFrom: 1002,
  mostExiled: 1003,
  freeBackDays: 1004,
  freeBacks: 1005,
} as const

const starOf = ({ tid }: OwnedHero) => rowOf(TplType.Hero, tid).star
/**
 * Sends a copy, so the message doesn't share the object whose counters go on changing.
 */
const tell = ({ role, send }: Player) => send(MsgSrvHero.RebornDataRec, { reborn: { ...role.timeHouse } })

/** Nothing holds the hero any more, and it wears nothing. */
function release(player: Player, hero: OwnedHero): void {
  // Used before a hero is reset, which stays with the player under the same uid. Formations, tree
  // seat and gear are dealt with first, then the lock is set to name the hero itself as owner.
  leaveFormations(player, hero.uid)
  standUp(player, hero)
  strip(player, hero)
  hero.lock = { ownerUid: hero.uid }
}

// ---- exile ---------------------------------------------------------------------------------------

/** Sends heroes away for good and answers what they leave behind. */
function sendAway(player: Player, heroes: readonly OwnedHero[]) {
  // The yield depends on what was invested, so it is worked out while the heroes are still in the
  // player's possession.
  const left = heroes.map(hero => exileYield(worldTables, invested(hero)))
  remove(
    player,
    heroes.map(({ uid }) => uid),
  )
  // Counts heroes, not requests: five sent away at once add five to the deed.
  countDeed(player.role, 'heroExile', heroes.length)
  return left.flatMap(({ talents, yields }) => [...talents, ...yields])
}

function exile(player: Player, uids: readonly string[]): void {
  // Uids that `uidsIn` turns down give an empty list, and uids of heroes that the player doesn't
  // own drop out. The limit below therefore applies to the heroes that were found.
  const heroes = (uidsIn(uids) ?? []).flatMap(uid => findHero(player.role, uid) ?? [])
  if (!heroes.length) return void refuse(player)
  if (heroes.length > globalNumber(Param.mostExiled)) return void refuse(player, timeHouseRefusals.tooMany)
  // A single locked hero stops the whole request, so nobody is sent away in part.
  if (heroes.some(isLocked)) return void refuse(player, LOCKED)
  reward(player, sendAway(player, heroes))
}

/** Summoned heroes that aren't even worth a bed, if the player wants it so. */
export function exileSummoned(player: Player, things: readonly Owned[]): void {
  // Runs without a request of its own, so it ends silently instead of refusing when the setting is
  // off or no summoned hero has three stars or fewer.
  if (!player.role.timeHouse.autoResolve) return
  const plain = things.filter(isHero).filter(hero => starOf(hero) <= 3)
  if (plain.length) reward(player, sendAway(player, plain))
}

// ---- rebirth and roll-back -----------------------------------------------------------------------

function reborn(player: Player, uid: string): void {
  const { role, send, world } = player
  const hero = findHero(role, uid)
  if (!hero) return void refuse(player)
  if (hero.level < globalNumber(Param.rebirthFrom)) return void refuse(player, timeHouseRefusals.tooYoung)
  // Up to and including the last free day no price is asked, and the counter of paid rebirths
  // stays as it is.
  if (dayOfServer(world) > globalNumber(Param.freeRebirthDays)) {
    const prices = globalOf(Param.rebirthPrices).split('#').map(Number)
    // The price rises with each paid rebirth and then stays at the last one. With "100#200#300"
    // the first costs 100, the third 300, and the fourth finds no entry and costs 300 again.
    const num = prices[role.timeHouse.payRebornTime] ?? prices.at(-1)!
    // Without payment the hero and the counter stay as they were.
    if (!pay(player, [{ type: ItemType.Wealth, tid: WealthType.W1, num }])) return
    role.timeHouse.payRebornTime++
    tell(player)
  }
  // Must come before the reset below: at level 1 and grade 0 there would be nothing left to see of
  // what was invested.
  const items = rebirthRefund(worldTables, invested(hero))
  release(player, hero)
  Object.assign(hero, { level: 1, grade: 0 })
  // The message carries a deep copy, so later changes to the hero can't reach into it.
  send(MsgSrvHero.RebornRec, { uid, hero: structuredClone(hero) })
  reward(player, items)
}

function rollBack(player: Player, uid: string): void {
  const { role, send, world } = player
  const hero = findHero(role, uid)
  if (!hero) return void refuse(player)
  const { star, protoId } = rowOf(TplType.Hero, hero.tid)
  // Only heroes above the star that a roll-back leads to can go back.
  if (star <= ROLLED_BACK_STAR) return void refuse(player, timeHouseRefusals.tooYoung)
  const { copies, materials } = rollBackRefund(worldTables, invested(hero))
  const items = [...copies, ...materials]
  // Copies come back as heroes and need beds, materials don't. Refunds of 2 and 1 heroes beside
  // 500 of a material make 3 guests.
  const guests = items.reduce((sum, { type, num }) => sum + (type === ItemType.Hero ? num : 0), 0)
  // Checked before paying, so a player without enough room loses neither the price nor a free
  // roll-back.
  if (guests > heroRoom(role)) return void refuse(player, refusals.bagFull)
  // Free only while both hold: the server is young enough and the player has free roll-backs left.
  const free =
    dayOfServer(world) <= globalNumber(Param.freeBackDays) &&
    role.timeHouse.freeBackTime < globalNumber(Param.freeBacks)
  if (!free && !pay(player, rowOf(TplType.BackConsume, star).consume)) return
  if (free) role.timeHouse.freeBackTime++
  tell(player)
  release(player, hero)
  // The hero keeps its uid but changes its `tid` to the five-star row of the same `protoId`. The
  // chosen talent is cleared along with level and grade.
  Object.assign(hero, { tid: fiveStarForm(worldTables, protoId)!.id, level: 1, grade: 0, talentOn: undefined })
  send(MsgSrvHero.HeroBackResp, { uid, hero: structuredClone(hero) })
  reward(player, items)
}

/** Where heroes begin anew or leave, and all that went into them comes back. */
export const timeHouse: Feature = {
  newRole: role => {
    role.timeHouse = { payRebornTime: 0, freeBackTime: 0, autoResolve: false }
  },
  newDay: ({ timeHouse }) => {
    // Only the price of rebirths starts over each day. Used free roll-backs stay counted.
    timeHouse.payRebornTime = 0
  },
  enter: tell,
  handlers: {
    [MsgSrvHero.ExileReq]: whenOpen(FuncId.TimeHous, (player, { uids }) => exile(player, uids)),
    [MsgSrvHero.RebornReq]: whenOpen(FuncId.TimeHous, (player, { uid }) => reborn(player, uid)),
    [MsgSrvHero.HeroBackReq]: whenOpen(FuncId.TimeHous, (player, { uid }) => rollBack(player, uid)),
    [MsgSrvHero.Decompose]: whenOpen(FuncId.TimeHous, (player, { autoResolve }) => {
      // Makes a plain boolean of whatever the client sent, also when the field is absent.
      player.role.timeHouse.autoResolve = !!autoResolve
      tell(player)
    }),
  },
}
