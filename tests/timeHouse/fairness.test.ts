import { expect, test } from 'vitest'
import { MsgSrvGuild, MsgSrvHero } from '#game/base/msg/MsgDef'
import { entriesOf } from '#game/base/rules/prices'
import { talentSlotPrice, talentSlots } from '#game/base/rules/talent'
import { TplType } from '#game/base/tpl/TplType'
import { ItemType } from '#game/base/util/def/Type'
import type { HeroPayment } from '#game/play/hero/upStar/messages'
import { heroes as cast } from '../../content/cast'
import { standInId } from '../../content/goods'
import { heroTid, topStar } from '../../content/stars'
import { worldTables } from '../../content/table'
import { Dice } from '../../server/battle/dice'
import { give } from '../../server/goods/bag'
import { findHero, type OwnedHero, wanted } from '../../server/goods/owned'
import { rowOf } from '../../server/rows'
import { TestPlayer } from '../server/player'

/**
 * The fixed seed makes each run draw the same heroes, stars and slots, so a failure can be
 * repeated. One more roll anywhere shifts those after it.
 */
const dice = new Dice(7)
/**
 * Whole numbers from 0 to most, both included.
 */
const upTo = (most: number) => Math.floor(dice.roll() * (most + 1))

/** Everything that the player has, by kind and number; worn gear too. What passes for a hero counts as one. */
function belongings({ role }: TestPlayer, except?: OwnedHero): Record<string, number> {
  const sums: Record<string, number> = {}
  const add = (key: string, num: number) => {
    sums[key] = (sums[key] ?? 0) + num
  }
  for (const { type, tid, num } of role.items) add(`${type}:${tid}`, num)
  // The hero under test is left out by identity, not by number, so another copy of it still
  // counts.
  for (const hero of role.heroes) if (hero !== except) add(`1:${hero.tid}`, 1)
  // Entries of 0 are dropped, because toEqual tells a missing key from a 0.
  return Object.fromEntries(Object.entries(sums).filter(([, num]) => num))
}

/**
 * Entries are kind, number and amount, joined by #. The amounts are large enough that level and
 * talent costs do not run out.
 */
const rich = '0:0:900000000000#0:1:10000000#0:4:900000000000#3:100001:90000000'

/** Pays for heroes with what passes for them, and for copies with copies. */
function payment(game: TestPlayer, price: readonly string[]): HeroPayment {
  const options: HeroPayment['cs']['options'] = []
  const items: HeroPayment['dogCost']['items'] = []
  for (const [type = 0, tid = 0, num = 0] of price.map(entry => entry.split(':').map(Number))) {
    const want = wanted(type, tid)
    if (want) {
      const rice = { type: ItemType.Prop, tid: standInId(want.camps.length > 1 ? 0 : want.camps[0]!, want.star), num }
      give(game.player, [rice])
      items.push(rice)
    } else {
      // Copies are handed over by their uids, so exactly the ones just given are eaten.
      const copies = give(game.player, [{ type, tid, num }])
      options.push({ type, tid, uidList: copies.map(({ uid }) => uid) })
    }
  }
  return { cs: { options }, dogCost: { items } }
}

/** A hero of five stars that grew by the player's own hand, and what the player had before. */
function grown(game: TestPlayer, most: number) {
  const [member] = dice.pick(cast, 1)
  const [born] = give(game.player, [{ type: ItemType.Hero, tid: heroTid(member!, 5), num: 1 }])
  const hero = findHero(game.role, born!.uid)!
  // With most at 15 and a member who can reach 10 stars, this is 5 plus 0 to 5.
  const star = 5 + upTo(Math.min(most, topStar(member!)) - 5)
  const spent: string[] = []
  // The row is read anew in each round, because a star changes the hero's tid.
  while (rowOf(TplType.Hero, hero.tid).star < star) {
    const { costHero, costHero1, camp } = rowOf(TplType.Hero, hero.tid)
    const price = [...entriesOf(costHero), ...entriesOf(costHero1)]
    give(game.player, `3:${100046 + camp}:1000`)
    spent.push(...price)
    game.ask(MsgSrvHero.StarUpReq, { list: [{ uid: hero.uid, ...payment(game, price) }] })
  }
  return { hero, spent }
}

test('whatever went into a hero comes back when it is rolled back, and not a crumb more', () => {
  const game = new TestPlayer()
  game.role.player.level = 60
  game.role.player.vip = 10
  for (let round = 0; round < 100; round++) {
    game.role.items = []
    game.role.heroes = []
    give(game.player, rich)
    const { hero } = grown(game, 15)
    // What was eaten so far was made for it; from here on everything is counted.
    const { star, camp, protoId } = rowOf(TplType.Hero, hero.tid)
    // A hero that stayed at five stars has no steps to roll back.
    if (star === 5) continue
    game.role.timeHouse.freeBackTime = 0
    const open = talentSlots.filter(slot => star >= rowOf(TplType.TalentGridOpen, slot).needStar && dice.chance(50))
    give(game.player, `3:${100046 + camp}:1000`)
    const prices = open.map(slot => ({ slot, ...talentSlotPrice(worldTables, hero.tid, slot) }))
    const payments = prices.map(({ slot, heroes }) => ({ slot, pay: payment(game, heroes) }))
    const before = belongings(game, hero)
    for (const { slot, pay } of payments)
      game.ask(MsgSrvGuild.TalentGridUnlockReq, { uid: hero.uid, pos: slot, ...pay })
    // Makes sure that the slots really opened; refused requests would cost nothing and let the
    // comparison pass for no reason.
    expect(Object.keys(hero.talentOn?.mapPos ?? {}).length).toBe(open.length)
    for (let step = upTo(12); step > 0; step--) {
      game.ask(MsgSrvHero.LevelUpReq, { uid: hero.uid })
      game.ask(MsgSrvHero.GradeUpReq, { uid: hero.uid })
    }
    // Worked out before the rollback, while the tid still tells how many stars were climbed.
    const copies = stepsOf(hero)
    game.ask(MsgSrvHero.HeroBackReq, { uid: hero.uid })
    expect([hero.tid, hero.level, hero.grade]).toEqual([heroTid(cast.find(one => one.protoId === protoId)!, 5), 1, 0])
    const gained = belongings(game, hero)
    for (const [key, num] of Object.entries(copies)) {
      gained[key] = (gained[key] ?? 0) - num
      if (!gained[key]) delete gained[key]
    }
    expect(gained).toEqual(before)
  }
})

/** The price of all stars above the fifth, those who pass for heroes in their place. */
function stepsOf({ tid }: OwnedHero): Record<string, number> {
  const sums: Record<string, number> = {}
  // A row holds the price of the step to the next star, so the walk starts one row below the
  // hero's own. For seven stars it adds rows 6 and 5.
  for (
    let row = rowOf(TplType.Hero, rowOf(TplType.Hero, tid).prevId!);
    row.star >= 5;
    row = rowOf(TplType.Hero, row.prevId!)
  ) {
    for (const entry of [row.costItem, row.costItem1, row.costHero, row.costHero1].flatMap(entriesOf)) {
      const [type = 0, id = 0, num = 0] = entry.split(':').map(Number)
      const want = wanted(type, id)
      const key = want ? `3:${standInId(want.camps.length > 1 ? 0 : want.camps[0]!, want.star)}` : `${type}:${id}`
      sums[key] = (sums[key] ?? 0) + num
    }
    // Without this, the step of the loop would look up a row for a missing prevId.
    if (!row.prevId) break
  }
  return sums
}

test('nobody is worth more souls than those who went into it', () => {
  // Takes the amount of 0:19 from what a hero of this star returns. A row without it throws here
  // instead of counting as 0.
  const souls = (star: number) => Number(String(rowOf(TplType.ExileStar, star).ret).match(/0:19:(\d+)/)![1])
  // An entry that names a star counts with that star, a certain hero with the star of its row.
  const starOf = (type: number, tid: number) => wanted(type, tid)?.star ?? rowOf(TplType.Hero, tid).star
  for (const member of cast)
    for (let star = member.bornStar; star < topStar(member); star++) {
      const { costHero, costHero1 } = rowOf(TplType.Hero, heroTid(member, star))
      const eaten = [...entriesOf(costHero), ...entriesOf(costHero1)].map(entry => entry.split(':').map(Number))
      // Starts with the hero itself and adds those it eats. If a five-star hero ate two of five
      // stars, the six-star one could return at most three times the souls of one.
      const worth = eaten.reduce(
        (sum, [type = 0, tid = 0, num = 0]) => sum + num * souls(starOf(type, tid)),
        souls(star),
      )
      expect(souls(star + 1), `${member.name} ${star + 1}`).toBeLessThanOrEqual(worth)
    }
})
