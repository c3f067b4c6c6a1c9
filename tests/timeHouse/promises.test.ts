/*
 * Checks the refunds that the client previews against those that the server pays. Each round makes
 * one random hero, lets a refund function foretell the result from a copy, sends the matching
 * request and compares the sums of items. The dice are seeded, so the test's own choices repeat.
 * The server side is a TestPlayer apart from the started client, which sends none of these
 * requests.
 */
import { afterAll, beforeAll, expect, test } from 'vitest'
import { HeroData } from '#game/base/data/bag/HeroData'
import { MsgSrvHero } from '#game/base/msg/MsgDef'
import { TplType } from '#game/base/tpl/TplType'
import { ItemType } from '#game/base/util/def/Type'
import type { Shown } from '#game/base/util/grid/GridTool'
import { exileRefund, refundOfRebirth, refundOfRollBack } from '#game/play/timeHouse/refunds'
import { heroes as cast } from '../../content/cast'
import { heroTid, starsOf } from '../../content/stars'
import { Dice } from '../../server/battle/dice'
import { give } from '../../server/goods/bag'
import { findHero, type OwnedHero, wornBy } from '../../server/goods/owned'
import { rowsOf } from '../../server/rows'
import { startClient, type TestClient } from '../client'
import { TestPlayer } from '../server/player'

let client: TestClient
beforeAll(async () => {
  client = await startClient()
})
afterAll(() => client.stop())

const dice = new Dice(11)
const one = <T>(list: readonly T[]): T => dice.pick(list, 1)[0]!
/**
 * The upper end is included: upTo(5) gives 0 to 5.
 */
const upTo = (most: number) => Math.floor(dice.roll() * (most + 1))

/**
 * Adds up by type and tid, so neither order nor splitting matters: 3 and 4 of one item equal 7. An
 * entry without num counts as one.
 */
function sum(items: readonly Shown[]): Record<string, number> {
  const sums: Record<string, number> = {}
  for (const { type, tid, num = 1 } of items) sums[`${type}:${tid}`] = (sums[`${type}:${tid}`] ?? 0) + num
  return sums
}

const gear = {
  [ItemType.Equip]: TplType.Equip,
  [ItemType.Badge]: TplType.Badge,
  [ItemType.Spirit]: TplType.Spirit,
  [ItemType.Spices]: TplType.Spices,
}

/** Any hero that there can be, however it came to be so. */
function anybody(game: TestPlayer): OwnedHero {
  const member = one(cast)
  const tid = heroTid(member, one(starsOf(member)))
  const hero = findHero(game.role, give(game.player, [{ type: ItemType.Hero, tid, num: 1 }])[0]!.uid)!
  // Levels run from 2 to 252 and grades from 0 to 5, whatever the stars of the hero are.
  Object.assign(hero, { level: 2 + upTo(250), grade: upTo(5) })
  hero.talentOn = {
    map: {},
    mapPos: Object.fromEntries([1, 2, 3, 4].filter(() => dice.chance(30)).map(pos => [pos, true])),
  }
  // Object.entries turns the numeric types into strings, hence the Number() calls below.
  for (const [type, table] of Object.entries(gear))
    if (dice.chance(50))
      wornBy(hero, Number(type))[1] = {
        type: Number(type),
        tid: one(rowsOf(table)).id,
        num: 1,
        uid: `${hero.uid}${type}`,
      } as never
  return hero
}

/**
 * Each pair holds the client's promise and the server's act. Exile takes a whole list, the others
 * only its first hero.
 */
const ways = {
  exile: [exileRefund, (game: TestPlayer, { uid }: OwnedHero) => game.ask(MsgSrvHero.ExileReq, { uids: [uid] })],
  rebirth: [
    ([hero]: HeroData[]) => refundOfRebirth(hero!),
    (game: TestPlayer, { uid }: OwnedHero) => game.ask(MsgSrvHero.RebornReq, { uid }),
  ],
  rollBack: [
    ([hero]: HeroData[]) => refundOfRollBack(hero!),
    (game: TestPlayer, { uid }: OwnedHero) => game.ask(MsgSrvHero.HeroBackReq, { uid }),
  ],
} as const

test('what the previews promise of 1,000 heroes is what the server gives, to the piece', () => {
  const game = new TestPlayer()
  game.role.player.level = 60
  game.role.player.vip = 10
  game.role.selfArranged = true
  game.role.formations = {}
  const counts = { exile: 0, rebirth: 0, rollBack: 0 }
  for (let round = 0; round < 1000; round++) {
    game.role.heroes = []
    // Reset in each round, so that earlier roll-backs do not influence this one.
    game.role.timeHouse.freeBackTime = 0
    const hero = anybody(game)
    // What legends breathe out falls once, and not from here.
    game.settle()
    // Emptied after settling, so whatever lies here at the end came from the request.
    game.role.items = []
    // A copy, because the request is about to change the server's hero.
    const shown = new HeroData(structuredClone(hero))
    // Only heroes above five stars can roll back; for the rest exile takes that third of the
    // choices.
    const way = one(['exile', 'rebirth', shown.tpl.star > 5 ? 'rollBack' : 'exile'] as const)
    counts[way]++
    const [promise, act] = ways[way]
    const promised = sum(promise([shown]))
    act(game, hero)
    // Whoever is reborn stays as it is.
    const stays = way === 'rebirth' ? [hero.uid] : []
    // A rolled-back hero does count as given, so its promise has to include the hero itself.
    const given = [...game.role.items, ...game.role.heroes.filter(({ uid }) => !stays.includes(uid))]
    expect(sum(given as Shown[]), `${way} of ${shown.tid}`).toEqual(promised)
  }
  // Guards against a way that is hardly ever drawn and would pass almost untested.
  expect(Math.min(...Object.values(counts))).toBeGreaterThan(100)
})
