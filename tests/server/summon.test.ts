/*
 * Draws heroes a hundred thousand times and holds the counts against the chances, then checks what
 * surrounds a call: its cost, the free one, wishes, blessings and the gifts of a guest. The tests
 * of chance call the drawing functions directly with dice made from a fixed number. The others
 * send requests through a new TestPlayer and read what it was told; where days pass, they move
 * `now` and then call passMidnight.
 */
import { beforeEach, expect, test } from 'vitest'
import { MsgSrvHeroCall, MsgSrvNotice } from '#game/base/msg/MsgDef'
import { heroChances, starShares } from '#game/base/rules/summon'
import { TplType } from '#game/base/tpl/TplType'
import { FuncId } from '#game/base/util/def/FuncId'
import { HeroCallType } from '#game/base/util/def/HeroCallDef'
import { ItemType } from '#game/base/util/def/Type'
import { propIds } from '../../content/goods'
import { worldTables } from '../../content/table'
import { SUPER_GUARANTEE, UP_STARS } from '../../content/tables/summon'
import { Dice } from '../../server/battle/dice'
import { DAY, passMidnight } from '../../server/calendar'
import { runOf } from '../../server/features/activity/activities'
import { drawGuest, RARE } from '../../server/features/heroCall/draws'
import { callFriend, callOfCamp, callSuper, campOfCall } from '../../server/features/heroCall/summon'
import { give } from '../../server/goods/bag'
import { parseItems, sumItems } from '../../server/goods/items'
import { countOf } from '../../server/goods/owned'
import { rowOf, rowsOf } from '../../server/rows'
import { TestPlayer } from './player'

const DRAWS = 100000

let one: TestPlayer
beforeEach(() => {
  one = new TestPlayer()
})

/** How far counts lie from what the chances promise, at most, in deviations. */
function surprise(drawn: readonly number[], chances: Map<number, number>): number {
  const counts = new Map<number, number>()
  for (const tid of drawn) counts.set(tid, (counts.get(tid) ?? 0) + 1)
  // The comparison below goes through the promised heroes alone, so one that was drawn without a
  // chance has to be caught here.
  expect([...counts.keys()].filter(tid => !chances.get(tid))).toEqual([])
  return Math.max(
    ...[...chances].map(([tid, chance]) => {
      // The standard deviation of a count: 100000 draws at a chance of 0.01 promise 1000 hits with
      // a deviation of about 31, so a limit of 5 tolerates roughly 157 hits more or less. Chances
      // must lie strictly between 0 and 1, as 0 / 0 would give NaN, which fails the check.
      const spread = Math.sqrt(drawn.length * chance * (1 - chance))
      return Math.abs((counts.get(tid) ?? 0) - drawn.length * chance) / spread
    }),
  )
}

const starOf = (tid: number) => rowOf(TplType.Hero, tid).star
/** The most draws in a row without a hit. */
function longestWait(drawn: readonly number[], hit: (tid: number) => boolean): number {
  let [wait, longest] = [0, 0]
  for (const tid of drawn) {
    // Miss, miss, hit, miss gives waits of 1, 2, 0, 1 and so a longest of 2.
    wait = hit(tid) ? 0 : wait + 1
    longest = Math.max(longest, wait)
  }
  return longest
}

const published = (starGroup: string) =>
  new Map(heroChances(worldTables, starGroup).map(({ tid, probability }) => [tid, probability]))

test('both pools that are always open draw as they publish, and the best one keeps its promise', () => {
  const { role } = one
  const [best, friends] = [HeroCallType.Super1, HeroCallType.Friendship1].map(type =>
    published(rowOf(TplType.HeroCall, type).starGroup!),
  )
  const dice = new Dice(7)
  const drawn = Array.from({ length: DRAWS }, () => callSuper(role, dice))
  expect(surprise(drawn, best!)).toBeLessThan(5)
  // Strictly less, because the draw on which the guarantee falls due is itself a hit: with a
  // guarantee of 10, at most 9 misses come in a row.
  expect(longestWait(drawn, tid => starOf(tid) === RARE)).toBeLessThan(SUPER_GUARANTEE)
  expect(
    surprise(
      Array.from({ length: DRAWS }, () => callFriend(dice)),
      friends!,
    ),
  ).toBeLessThan(5)
})

test('each camp draws only its own heroes, by the chances that its page tells', () => {
  const dice = new Dice(3)
  for (const type of [201, 211, 221, 231]) {
    const shares = starShares(rowOf(TplType.HeroCall, type).starGroup!)
    const own = rowsOf(TplType.HeroCallProbability).filter(
      ({ tid }) => rowOf(TplType.Hero, tid).camp === campOfCall(type),
    )
    // A star's share is split evenly among the camp's heroes of that star: 0.1 over four heroes
    // makes 0.025 for each. Heroes of other camps are missing from the map, so drawing one fails
    // inside `surprise`.
    const chances = new Map(
      own.map(({ tid, star }) => [
        tid,
        shares.find(share => share.star === star)!.share / own.filter(row => row.star === star).length,
      ]),
    )
    expect(
      surprise(
        Array.from({ length: DRAWS }, () => callOfCamp(type, dice)),
        chances,
      ),
    ).toBeLessThan(5)
  }
})

test('a guest of honour is two of three rare heroes, and comes within its guarantee', () => {
  const dice = new Dice(11)
  // One object goes into all the draws, since a guarantee can hold only if its counts last from
  // one draw to the next.
  const counts = { callUpTimes: 0, callFiveTimes: 0, owed: false }
  const shares = starShares(UP_STARS)
  const drawn = Array.from({ length: DRAWS }, () => drawGuest(dice, shares, 1, counts))
  const { up, star } = rowOf(TplType.heroUpGuarantee, 1)
  const guest = rowsOf(TplType.heroUpHeroCall)[0]!.heroId
  expect(longestWait(drawn, tid => tid === guest)).toBeLessThan(up)
  expect(longestWait(drawn, tid => starOf(tid) === RARE)).toBeLessThan(star)
  const rare = drawn.filter(tid => starOf(tid) === RARE)
  expect(rare.length / DRAWS).toBeCloseTo(shares[0]!.share, 2)
  // One digit of closeness allows a difference below 0.05, so anything from about 0.617 to 0.717
  // passes for two thirds; the two digits above allow less than 0.005.
  expect(rare.filter(tid => tid === guest).length / rare.length).toBeCloseTo(2 / 3, 1)
})

test("a new player's invitations are enough for ten heroes, one of them rare, and each stands in the bag once", () => {
  const { role } = one
  const before = role.heroes.length
  one.ask(MsgSrvHeroCall.CallReq, { type: HeroCallType.Super10 })
  const { result, reward } = one.told(MsgSrvHeroCall.CallRec)[0]!
  expect(result).toHaveLength(10)
  // The best comes last.
  const stars = result.map(({ tid }) => starOf(tid))
  // The default sort compares as text, which is the order of numbers only while stars have a
  // single digit.
  expect(stars).toEqual([...stars].sort())
  expect(stars.at(-1)).toBe(RARE)
  // An item without `num` counts as one. The sum would differ from the growth of the bag if a hero
  // were added twice.
  expect(role.heroes.length - before).toBe(reward.items.reduce((sum, { num = 1 }) => sum + num, 0))
  expect(countOf(role, ItemType.Prop, propIds.invitation)).toBe(0)
  expect(role.deeds.summon).toBe(10)

  one.ask(MsgSrvHeroCall.CallReq, { type: HeroCallType.Super10 })
  // `told` gives what arrived since it was last asked for that message, so the answer to the first
  // call no longer counts. Without invitations there is a notice of shortage and no result.
  expect([one.told(MsgSrvHeroCall.CallRec).length, one.told(MsgSrvNotice.ShortageRec).length]).toEqual([0, 1])
  // One call a day is free.
  one.ask(MsgSrvHeroCall.CallReq, { type: HeroCallType.Super1 })
  one.ask(MsgSrvHeroCall.CallReq, { type: HeroCallType.Super1 })
  expect(one.told(MsgSrvHeroCall.CallRec)).toHaveLength(1)
})

test('wishes are for rare heroes of different camps once they are open; a full blessing brings the chosen one', () => {
  const { role } = one
  const [water, fire, fire2, wood] = [10401, 20201, 20401, 30401] as const
  // Returns the list that the role has afterwards. A refused request leaves the former one, which
  // is why the refusals below still show an empty list.
  const save = (...heros: (number | null)[]) => {
    one.ask(MsgSrvHeroCall.SuperCallDesiredHeros, { heros })
    return role.summon.wishes
  }
  expect(save(water)).toEqual([])
  role.summon.called[HeroCallType.Super1] = 20
  // Two heroes of one camp spoil the whole list; the valid one among them isn't saved alone.
  expect(save(fire, fire2, null)).toEqual([])
  expect(save(water, fire, 40071)).toEqual([])
  expect(save(water, fire, wood)).toEqual([water, fire, wood])
  one.ask(MsgSrvHeroCall.SuperCallBlessedHero, { heroId: 50501 })
  const dice = new Dice(5)
  for (let i = 0; i < 150; i++) callSuper(role, dice)
  expect(role.summon.blessing).toBe(150)
  // The array is evaluated from left to right, so the draw happens before the two counters are
  // read. The blessing stood at 150, so this draw brings the chosen hero, empties the blessing and
  // counts one.
  expect([callSuper(role, dice), role.summon.blessing, role.summon.blessings]).toEqual([50501, 0, 1])
  expect(role.summon.left).toBe(SUPER_GUARANTEE)
  // What came true today stays on the list, and can come true again tomorrow. Blessings are counted by the month.
  role.summon.granted = [water]
  expect(save(fire, wood)).toEqual([water, fire, wood])
  one.now += DAY
  passMidnight(one.player)
  expect([role.summon.granted, role.summon.blessings]).toEqual([[], 1])
  // With the day before, 31 days have passed, which always ends in another month. After the first
  // day it was still the same one, so the count of 1 had to stay.
  one.now += 30 * DAY
  passMidnight(one.player)
  expect(role.summon.blessings).toBe(0)
})

test('a guest takes diamonds only so often a day, and forgets nobody at the end', () => {
  const { player, role } = one
  role.stage = 40
  role.player.vip = 12
  give(player, [{ type: ItemType.Wealth, tid: 1, num: 100000 }])
  const funcId = FuncId.HeroUpHeroCall
  // Six requests get five answers, as the sixth is beyond the day's limit.
  for (let i = 0; i < 6; i++) one.ask(MsgSrvHeroCall.HeroUpHeroCallReq, { funcId, type: 2 })
  expect(one.told(MsgSrvHeroCall.HeroUpHeroCallRec)).toHaveLength(5)
  const claim = (times: number) => one.ask(MsgSrvHeroCall.HeroUpProgressGiftReq, { funcId, round: 0, times })
  // One reward for three claims: the second 20 was taken already, and 80 isn't reached yet.
  for (const times of [20, 20, 80]) claim(times)
  expect(one.told(MsgSrvNotice.RwdRec)).toHaveLength(1)
  one.now += 7 * DAY
  role.mails = []
  passMidnight(one.player)
  expect(role.mails.filter(({ title }) => title === '贵客的回礼')).toHaveLength(1)

  // Whoever never looked at the boxes gets those of every round that was reached.
  const { base, state } = runOf(role, funcId, one.now, () => ({}))!
  // As if 250 draws were made and nothing but the box at 20 of the first round was opened.
  Object.assign(state, { total: 250, round: 0, claimed: [20], diamonds: 0, free: 0 })
  one.now = base.endTime
  role.mails = []
  passMidnight(one.player)
  const boxes = rowsOf(TplType.heroUpProgressGift)
  // A round spans 100 draws. Round 0 owes its boxes above 20, round 1 all up to its 100, and round
  // 2 those up to 50: its box at 80 would need 280.
  const due = [0, 1, 2].flatMap(round =>
    boxes.filter(({ count }) => round * 100 + count <= 250 && (round || count > 20)),
  )
  // Equal items of several boxes are added up, because one letter must hold them all. Other
  // letters may arrive the same night, so it is enough that one of them matches.
  const items = sumItems(due.flatMap(({ reward }) => parseItems(reward)))
  expect(role.mails.map(({ reward }) => reward!.items)).toContainEqual(items)
})
