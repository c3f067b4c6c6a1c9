/*
 * Runs the hero calls of the best pool, the friendship pool and the camp pools, and with them
 * wishes, blessings and a shop that sells heroes. The state lives in role.summon. A call first
 * uses up a free call or a payment, then counts itself, then draws. In the best pool each draw
 * moves the guarantee and the blessing along, so the draws depend on those before them. After a
 * call or a purchase the whole state is sent again.
 */
import { randomUUID } from 'node:crypto'
import { MsgSrvHeroCall } from '#game/base/msg/MsgDef'
import { TplType } from '#game/base/tpl/TplType'
import { HeroCallMode, HeroCallType } from '#game/base/util/def/HeroCallDef'
import { ItemType } from '#game/base/util/def/Type'
import type { SummonState } from '#game/play/heroCall/messages'
import { fragment, gain, propIds } from '../../../content/goods'
import {
  CAMP_FRAGMENTS,
  CAMP_SOULS,
  FIRST_GUARANTEE,
  SUPER_GUARANTEE,
  summonRefusals,
  WISH_MALL,
} from '../../../content/tables/summon'
import { type Dice, luck } from '../../battle/dice'
import type { Feature, Player, Role } from '../../feature'
import { numbersIn } from '../../given'
import { give } from '../../goods/bag'
import { parseItems } from '../../goods/items'
import { pay } from '../../goods/pay'
import { refuse } from '../../refuse'
import { findRow, globalNumber, globalOf, rowOf, rowsOf } from '../../rows'
import { countDeed } from '../../tasks/groups'
import { treeLevelOf } from '../resonateTree/treeSeats'
import { goodsOf } from '../shop/malls'
import { exileSummoned } from '../timeHouse/timeHouse'
import { bringing, hasRoom, payCall, summonHeroes } from './calls'
import { drawHero, drawRare, drawStar, RARE, sharesOf } from './draws'

declare module '../../feature' {
  interface Role {
    summon: {
      /** Heroes called and free calls left, by call type. */
      called: Record<number, number>
      free: Record<number, number>
      /** Calls until a rare hero is sure. */
      left: number
      wishes: number[]
      /** Wishes that came true today. */
      granted: number[]
      hasWished: boolean
      /**
       * The hero that a full blessing brings; 0 until one is chosen.
       */
      blessed: number
      /**
       * Calls counted towards the next blessing; back to 0 when it is granted.
       */
      blessing: number
      /** Blessings received this month. */
      blessings: number
    }
  }
}

const { Super1, Super10, Friendship1, Friendship10 } = HeroCallType
const SLOTS = 3
/** A free call of each pool that has some, every day. */
const freeCalls = () => ({ [Super1]: 1, [Friendship1]: 1 })

/**
 * Opens in either of two ways: enough calls of the best pool, single and tenfold added up, or a
 * VIP row that grants it.
 */
const wishesOpen = ({ summon, player }: Role) =>
  (summon.called[Super1] ?? 0) + (summon.called[Super10] ?? 0) >= globalNumber(90001) ||
  !!rowOf(TplType.VipPrivilege, player.vip).wishCall

/** What the next blessing takes; 0 when none is left. The last one waits for a tall world tree. */
function blessingAim(role: Role): number {
  // The setting is a list separated by #, indexed by the blessings received. If it read 30#60#90,
  // then after two blessings the aim would be 90 with a tall tree; without one the list is cut to
  // 30 and 60, and the missing entry becomes 0.
  const aims = globalOf(90002).split('#').map(Number)
  const open = treeLevelOf(role) >= globalNumber(90003) ? aims : aims.slice(0, -1)
  return open[role.summon.blessings] ?? 0
}

function stateOf(role: Role): SummonState {
  const { called, free, left, wishes, granted, hasWished, blessed, blessing, blessings } = role.summon
  const status = (type: number) => ({
    lastRefreshTime: role.createTime,
    freeTimes: free[type] ?? 0,
    callTimes: called[type] ?? 0,
  })
  return {
    callTypeStatus: Object.fromEntries(rowsOf(TplType.HeroCall).map(({ id }) => [id, status(id)])),
    score: 0,
    adMode: {
      heros: wishes,
      heroMap: Object.fromEntries(granted.map(tid => [tid, 1])),
      certainId: blessed,
      times: blessing,
      aim: blessingAim(role),
      gotTimes: blessings,
      wishMark: hasWished,
    },
    remainTimes: { [HeroCallMode.Super]: left, [HeroCallMode.Up]: 0 },
  }
}

const tellState = ({ role, send }: Player) => send(MsgSrvHeroCall.BaseDataRec, { data: stateOf(role) })

/** One hero of the best pool; counts towards guarantee and blessing. */
export function callSuper(role: Role, dice: Dice): number {
  const { summon } = role
  const aim = blessingAim(role)
  // Needs a chosen hero, an aim above 0 and enough counted calls. It skips the draw yet still
  // restarts the guarantee below, since its star is RARE.
  const sure = summon.blessed && aim && summon.blessing >= aim
  const star = sure ? RARE : drawStar(dice, sharesOf(Super1), { every: SUPER_GUARANTEE, left: summon.left })
  const full = summon.wishes.length === SLOTS
  summon.left = star === RARE ? SUPER_GUARANTEE : summon.left - 1
  if (sure) {
    summon.blessing = 0
    summon.blessings++
    return summon.blessed
  }
  // Counts only while all wish slots are filled, and stops at the aim, so a player who hasn't
  // chosen a blessed hero yet keeps the full count waiting.
  if (full && aim) summon.blessing = Math.min(aim, summon.blessing + 1)
  if (star !== RARE) return drawHero(dice, star)
  // A wish raises the odds only until it has come true today. After that the hero can still come,
  // but by its ordinary weight in drawRare.
  const open = summon.wishes.filter(tid => !summon.granted.includes(tid))
  const tid = drawRare(dice, open)
  if (open.includes(tid)) summon.granted.push(tid)
  return tid
}

function call(player: Player, type: number): void {
  const { role } = player
  const row = findRow(TplType.HeroCall, type)
  if (!row) return void refuse(player)
  if (!hasRoom(player, row)) return
  // 0 and a missing entry both mean that this call must be paid.
  const free = role.summon.free[type]
  const paid = free ? 'free' : payCall(player, row)
  if (!paid) return
  if (free) role.summon.free[type] = free - 1
  role.summon.called[type] = (role.summon.called[type] ?? 0) + row.count
  countDeed(role, 'summon', row.count)
  // Camp calls have the higher type numbers, and callCamp sends its own reply.
  if (type > Friendship10) callCamp(player, type)
  else {
    const best = type === Super1 || type === Super10
    const result = summonHeroes(luck, row.count, () => (best ? callSuper(role, luck) : callFriend(luck)))
    // The row is passed on only when diamonds paid, because bringing adds the row's experience
    // whenever it gets one.
    const items = bringing(result, paid === 'diamonds' ? row : undefined)
    exileSummoned(player, give(player, items))
    const mode = best ? HeroCallMode.Super : HeroCallMode.Friendship
    player.send(MsgSrvHeroCall.CallRec, { type: mode, result, reward: { items } })
  }
  tellState(player)
}

export const callFriend = (dice: Dice): number => drawHero(dice, drawStar(dice, sharesOf(Friendship1)))

/** 201 and 202 are of the first camp, 211 and 212 of the second. */
export const campOfCall = (type: number): number => Math.floor((type - 200) / 10) + 1

export const callOfCamp = (type: number, dice: Dice): number =>
  drawHero(dice, drawStar(dice, sharesOf(type)), { camp: campOfCall(type) })

function callCamp(player: Player, type: number): void {
  const { count } = rowOf(TplType.HeroCall, type)
  countDeed(player.role, 'campSummon', count)
  const result = Array.from({ length: count }, () => ({ tid: callOfCamp(type, luck) }))
  const items = [...bringing(result), ...parseItems(gain({ soul: CAMP_SOULS * count }))]
  const fragments = result.map(() => {
    // A second, separate draw for each hero: the fragments belong to a hero of the same camp, not
    // necessarily to the one that came.
    const { protoId } = rowOf(TplType.Hero, callOfCamp(type, luck))
    return { items: parseItems(fragment(protoId, CAMP_FRAGMENTS)) }
  })
  exileSummoned(player, give(player, [...items, ...fragments.flatMap(({ items }) => items)]))
  player.send(MsgSrvHeroCall.CallRec, { type: HeroCallMode.EliteWater, result, reward: { items }, fragments })
}

const mayWish = (tid: number, kind: 'wish' | 'superwish') =>
  rowsOf(TplType.HeroCallWish).some(row => row.tid === tid && row[kind])

function saveWishes(player: Player, heros: readonly unknown[]): void {
  const { summon } = player.role
  // Nulls are left out before the check, so an unfilled slot doesn't spoil the list.
  const wishes = numbersIn(Array.isArray(heros) ? heros.filter(tid => tid !== null) : heros)
  const camps = new Set(wishes?.map(tid => findRow(TplType.Hero, tid)?.camp))
  // Each wish must be of another camp: two heroes of one camp make the set smaller than the list.
  // Heroes granted today must stay among the wishes, so a wish that came true keeps its slot until
  // the next day.
  const fits =
    wishes &&
    wishes.length <= SLOTS &&
    camps.size === wishes.length &&
    wishes.every(tid => mayWish(tid, 'wish')) &&
    summon.granted.every(tid => wishes.includes(tid))
  if (!wishesOpen(player.role) || !fits) return void refuse(player, summonRefusals.wrongWish)
  summon.wishes = wishes
  summon.hasWished = true
}

/** A hero for souls: the shop lists the fragments that make it. */
function buyHero(player: Player, uid: string | null): void {
  const goods = goodsOf(WISH_MALL).find(({ id }) => String(id) === uid)
  if (!goods) return void refuse(player, summonRefusals.closed)
  const { tid } = parseItems(goods.goods)[0]!
  // Room is checked before paying, so a player without room keeps the souls.
  if (!hasRoom(player, { count: 1 }) || !pay(player, goods.cost)) return
  const items = [{ type: ItemType.Hero, tid: rowOf(TplType.Fragment, tid).mergeHeroId!, num: 1 }]
  give(player, items)
  player.send(MsgSrvHeroCall.EtliteBuyRec, { reward: { items } })
  // The page counts the souls anew.
  tellState(player)
}

/** Calls heroes, and keeps what the player wishes for. */
export const summon: Feature = {
  newRole: role => {
    // As many invitations as the first guarantee has calls; both come from the same constant.
    role.items.push({ type: ItemType.Prop, tid: propIds.invitation, num: FIRST_GUARANTEE, uid: randomUUID() })
    role.summon = {
      called: {},
      free: freeCalls(),
      left: FIRST_GUARANTEE,
      wishes: [],
      granted: [],
      hasWished: false,
      blessed: 0,
      blessing: 0,
      blessings: 0,
    }
  },
  // The guarantee, the wishes and the progress of the blessing carry over. Clearing granted lets
  // the wishes raise the odds again.
  newDay: ({ summon }, { month }) => {
    summon.free = freeCalls()
    summon.granted = []
    if (month) summon.blessings = 0
  },
  enter: tellState,
  handlers: {
    [MsgSrvHeroCall.BaseDataReq]: tellState,
    [MsgSrvHeroCall.CallReq]: (player, { type }) => call(player, type),
    [MsgSrvHeroCall.SuperCallDesiredHeros]: (player, { heros }) => saveWishes(player, heros),
    [MsgSrvHeroCall.SuperCallBlessedHero]: (player, { heroId }) => {
      const { role } = player
      // Refused when no blessing is left this month, since the aim is then 0.
      if (wishesOpen(role) && blessingAim(role) && mayWish(heroId, 'superwish')) role.summon.blessed = heroId
      else refuse(player, summonRefusals.wrongWish)
    },
    [MsgSrvHeroCall.EtliteBuyReq]: (player, { uid }) => buyHero(player, uid),
  },
}
