/*
 * Sends 200 random requests to the time house and the world tree and, after each, compares what
 * the client believes with what the server's role holds. known() reads the client's data, real()
 * reads the role, and both build the same shape, so a field added to one has to be added to the
 * other. Senseless requests are wanted too: they must be answered and must leave both sides equal.
 * The loop also refills heroes, lets time pass and lifts the tree halfway through, so that later
 * stages are reached.
 */
import { afterAll, beforeAll, expect, test, vi } from 'vitest'
import type { HeroData } from '#game/base/data/bag/HeroData'
import { MsgSrvHero, MsgSrvResonateTree as Tree } from '#game/base/msg/MsgDef'
import { ItemType } from '#game/base/util/def/Type'
import { Game } from '#game/Game'
import { treasureTids } from '../../content/tables/relics'
import { Dice } from '../../server/battle/dice'
import type { Role } from '../../server/feature'
import { treeLevelOf } from '../../server/features/resonateTree/treeSeats'
import { itemsOf, type OwnedHero, wornBy } from '../../server/goods/owned'
import { furnish } from '../../tools/gm'
import { startClient, type TestClient } from '../client'

const STEPS = 200
const HOUR = 3600000

let client: TestClient
let role: Role
beforeAll(async () => {
  for (const kind of ['log', 'warn'] as const) vi.spyOn(console, kind).mockImplementation(() => {})
  client = await startClient()
  role = client.server.world.enrol('坊主').role
  furnish(client.server, role)
  await client.connect('坊主', 'item 0 0 900000000', 'item 0 1 900000', 'item 0 4 900000000')
})
afterAll(() => client.stop())

/**
 * The fixed seed repeats the same choices in each run. All helpers draw from this one dice, so an
 * added request or an extra draw shifts everything after it.
 */
const dice = new Dice(5)
/**
 * Both ends are included: for from(1, 10) a roll of 0.95 gives 1 + floor(9.5) = 10.
 */
const from = (first: number, last: number) => first + Math.floor(dice.roll() * (last - first + 1))
/**
 * Needs at least one hero. With none the index is still 0 and reading uid throws; the refill in
 * the loop prevents that.
 */
const anybody = () => role.heroes[from(0, role.heroes.length - 1)]!.uid
/**
 * Looks up Game.msg at the moment of the call and calls sendSrv as its method, so this stays
 * bound.
 */
const sendSrv: typeof Game.msg.sendSrv = (...request) => Game.msg.sendSrv(...request)

/** What players ask of the time house and the world tree, whether it makes sense or not. */
const requests = {
  sitDown: () => sendSrv(Tree.HeroPutReq, { heroUid: anybody(), pos: from(1, 10) }),
  standUp: () => sendSrv(Tree.HeroDelReq, { pos: from(1, 10) }),
  free: () => sendSrv(Tree.RemoveHeroByUid, { heroUid: anybody() }),
  // Aims at the edge of the present seats: with 8 of them it asks for position 8 or 9.
  unlock: () => sendSrv(Tree.HeroFieldReq, { type: from(1, 2), pos: role.treeSeats.seats.length + from(0, 1) }),
  endRest: () => sendSrv(Tree.DelCdReq, { type: from(1, 2), pos: from(7, 12) }),
  grow: () => sendSrv(Tree.SecondUpReq),
  bless: () => sendSrv(Tree.BlessingUpReq),
  blessJob: () => sendSrv(Tree.CareerUpReq, { job: from(1, 6) }),
  resetJob: () => sendSrv(Tree.CareerResetReq, { job: from(1, 6) }),
  // Position 9 lies beyond the eight boxes that real() reads, and note 0 is the value it gives an
  // empty box.
  pray: () => sendSrv(Tree.PrayReq, { noteId: from(0, 4), pos: from(1, 9) }),
  prayAll: () => sendSrv(Tree.QuickPrayReq, { noteId: from(1, 3) }),
  abandon: () => sendSrv(Tree.AbandonPrayReq, { pos: from(1, 8) }),
  receive: () => sendSrv(Tree.ReceivePrayReq, { pos: from(1, 8) }),
  gather: () => sendSrv(Tree.ReceiveRewardReq),
  exile: () => sendSrv(MsgSrvHero.ExileReq, { uids: [anybody()] }),
  reborn: () => sendSrv(MsgSrvHero.RebornReq, { uid: anybody() }),
  rollBack: () => sendSrv(MsgSrvHero.HeroBackReq, { uid: anybody() }),
  levelUp: () => sendSrv(MsgSrvHero.LevelUpReq, { uid: anybody() }),
  lock: () => sendSrv(MsgSrvHero.LockChangeReq, { uid: anybody() }),
  treasure: () => sendSrv(MsgSrvHero.TreasureOnReq, { treasureProtoId: treasureTids[from(0, 3)]!, heroUid: anybody() }),
}

/**
 * Brings both sides to one form: an absent shared level equals 0, and an absent lock equals false.
 */
const state = ({ tid, level, grade, shareLevel, shareGrade, lock }: HeroData | OwnedHero) => ({
  tid,
  grown: [level, grade, shareLevel || 0, shareGrade || 0],
  locks: [lock?.heroFight, lock?.heroShare, lock?.manual].map(Boolean),
})
const uids = (worn: object) => Object.values(worn).map(({ uid }: { uid: string }) => uid)
const { Equip, Spirit, Treasure, Badge, Spices, Wealth, Prop } = ItemType

function known() {
  const { bag, resonateTreeData: tree } = Game.data
  return {
    heroes: Object.fromEntries(
      bag.hero.list.map(hero => {
        const { equipDic, spiritDic, treasureDic, badgeDic, spicesDic } = hero
        // The order of the five kinds must match the list in real(), as the arrays are compared by
        // position.
        const worn = [equipDic, spiritDic, treasureDic, badgeDic, spicesDic].map(uids)
        return [hero.uid, { ...state(hero), worn }]
      }),
    ),
    holders: bag.treasure.list.map(({ herosOn }) => herosOn),
    piles: [Wealth, Prop].map(type => itemsOf(role, type).map(({ tid }) => bag.getNum(type, tid))),
    tree: tree.getTreeLv(),
    seats: Object.values(tree.data.heroShare!.heroShareBag).map(({ heroUid, leftTime }) => ({ heroUid, leftTime })),
    notes: Object.values(tree.ParyData.data!.boxes).map(({ noteId }) => noteId),
    blessings: [tree.getMainBlessingLv(), ...[1, 2, 3, 4, 5, 6].map(job => tree.getJobData(job).level)],
    counts: { ...Game.data.TimeHouseData },
  }
}

/**
 * The return type is tied to known(), so the compiler objects when the server side lacks one of
 * its fields.
 */
function real(): ReturnType<typeof known> {
  const { heroes, treeSeats, treePrayers, treeBlessings, timeHouse } = role
  // Adds up entries of the same tid, because the client's getNum gives one number: piles of 3 and
  // 4 count as 7.
  const numOf = (type: number, tid: number) =>
    itemsOf(role, type).reduce((sum, item) => sum + (item.tid === tid ? item.num : 0), 0)
  // Gaps in the role are filled to match the client: no holders become an empty list, an unused
  // box becomes note 0, an unlearned job level 0.
  return {
    heroes: Object.fromEntries(
      heroes.map(hero => {
        const worn = [Equip, Spirit, Treasure, Badge, Spices].map(type => uids(wornBy(hero, type)))
        return [hero.uid, { ...state(hero), worn }]
      }),
    ),
    holders: itemsOf(role, Treasure).map(({ herosOn }) => herosOn ?? []),
    piles: [Wealth, Prop].map(type => itemsOf(role, type).map(({ tid }) => numOf(type, tid))),
    tree: treeLevelOf(role),
    seats: treeSeats.seats,
    notes: [1, 2, 3, 4, 5, 6, 7, 8].map(pos => treePrayers.boxes[pos]?.noteId ?? 0),
    blessings: [treeBlessings.main, ...[1, 2, 3, 4, 5, 6].map(job => treeBlessings.jobs[job] ?? 0)],
    counts: timeHouse,
  }
}

test(`after each of ${STEPS} requests the client knows what the server has, and none stays without an answer`, async () => {
  for (let step = 0; step < STEPS; step++) {
    // Exiles shrink the crowd, so it is refilled below 12, before anybody() could run out of
    // heroes.
    if (role.heroes.length < 12) furnish(client.server, role)
    // Six grown heroes begin the tree's second stage.
    if (step === STEPS / 2) {
      for (const hero of role.heroes) if (!hero.shareLevel) hero.level = 200
      // The levels above were written straight into the role without any message, so the client
      // learns of them only by connecting again.
      await client.connect()
    }
    // Every tenth step moves the clock by 1 to 30 hours, enough for rests and prayers to progress
    // and for a day to end.
    if (step % 10 === 0) await client.pass(from(1, 30) * HOUR)
    const [name, ask] = dice.pick(Object.entries(requests), 1)[0]!
    // Copied after the reconnect and the passing of time, so that only messages caused by the
    // request itself raise the count.
    const { sent } = client.server.flow
    ask()
    await client.settle()
    expect(client.server.flow.sent, name).toBeGreaterThan(sent)
    expect(known(), `${step}: ${name}`).toEqual(real())
  }
})
