/*
 * Gives each guest of the summons a poster goal for spent shards, gifts for its first stars, a
 * shop and two pages. The position in `guests` ties these together: position plus one is the `cid`
 * in all three tables, and the poster, shop, page and payment ids are built from it. Reordering
 * `guests` therefore moves ids from one hero to another, while adding at the end leaves the old
 * ones alone.
 */
import { TplType } from '#game/base/tpl/TplType'
import { FuncId } from '#game/base/util/def/FuncId'
import type {} from '#game/play/activity/upCallPoster/messages'
import { heroes } from '../../cast'
import { fragment, gain, heroItem, prop } from '../../goods'
import { ladder } from '../../ladders'
import { payment } from '../../payments'
import { heroTid, starsOf } from '../../stars'
import { defineTable, text } from '../../table'
import { tasks } from '../story/tasks'
import { guests } from '../summon'

/**
 * In shards. The poster's text and its target both read this number, so they stay equal.
 */
const SPENT = 3000
/** What is behind a hero of each camp. */
export const grounds = ['', 'lan', 'hong', 'lv', 'huang', 'huang', 'zi'] as const
/**
 * At most the number of entries in `steps`: a seventh star would find none, and taking it apart
 * would throw.
 */
const STARS = 6

/** A poster has one goal; by the guest's configuration. */
export const posterLadders = guests.map((protoId, index) =>
  ladder(
    1006010 + index,
    tasks(10060100 + index, 1, [
      ['限时召唤', `消费${SPENT}碎钻`, { on: 'spendShards' }, SPENT, fragment(protoId, 20), 403],
    ]),
  ),
)

/**
 * An id that is not among `heroes` gives undefined in spite of the `!`, and reading its camp or
 * stars then throws.
 */
const member = (protoId: number) => heroes.find(hero => hero.protoId === protoId)!

export { member as heroOf }

/** The rows of a hero's first stars. */
export const starTids = (protoId: number, count: number): number[] =>
  starsOf(member(protoId))
    .slice(0, count)
    .map(star => heroTid(member(protoId), star))

/**
 * FREE has no price, ITEMS goes with a `cost`, MONEY with `yuan`, from which a payment is made.
 */
const [FREE, ITEMS, MONEY] = [0, 1, 2]
/** What each star brings, from the one on that the hero is born with. */
const steps = (protoId: number) => [
  { free: prop.grandInvitation(2), gift: gain({ shards: 100 }, prop.flame(30)), type: FREE, count: 1 },
  { free: prop.flame(100), gift: prop.grandInvitation(5), type: ITEMS, count: 2, cost: gain({ shards: 500 }) },
  {
    free: fragment(protoId, 20),
    gift: gain({ diamonds: 120 }, fragment(protoId, 30)),
    type: MONEY,
    count: 2,
    yuan: 12,
  },
  { free: prop.starCandy(3), gift: prop.starCandy(5), type: ITEMS, count: 2, cost: gain({ diamonds: 200 }) },
  { free: prop.chooseGift(1), gift: gain({ diamonds: 300 }, fragment(protoId, 50)), type: MONEY, count: 2, yuan: 30 },
  {
    free: prop.grandInvitation(20),
    gift: gain({ diamonds: 680 }, heroItem(protoId + 1)),
    type: MONEY,
    count: 1,
    yuan: 68,
  },
]

defineTable(
  TplType.heroUpStarGift,
  guests.flatMap((protoId, index) =>
    starTids(protoId, STARS).map((id, star) => {
      // `star` is a position counted from 0 here, not the hero's star. `yuan` is split off so that
      // it stays out of the row.
      const { yuan, ...step } = steps(protoId)[star]!
      // The first guest's third step costs 12 yuan and gets payment 720000 + 10 + 2 = 720012.
      // Steps without yuan get null, which points nowhere.
      const pay = yuan ? payment(720000 + (index + 1) * 10 + star, yuan) : null
      return { id, cid: index + 1, ...step, pay, position: '0.72:0:0' }
    }),
  ),
  { id: TplType.Hero, free: 'items', gift: 'items', cost: 'items', pay: TplType.StorePay },
)

defineTable(
  TplType.heroUpShop,
  guests.flatMap((protoId, index) => {
    const cid = index + 1
    // Row ids count places from 1, payment ids from 0: the fourth offer of guest 1 is row 14 with
    // payment 730013. Ten offers fit before the ids run into the next guest's.
    return [
      { type: FREE, count: 1, item: prop.grandInvitation(1) },
      { type: ITEMS, count: 10, item: prop.grandInvitation(1), cost: gain({ shards: 180 }) },
      { type: ITEMS, count: 5, item: fragment(protoId, 5), cost: gain({ shards: 300 }) },
      { type: MONEY, count: 3, item: gain({ diamonds: 60 }, prop.grandInvitation(3)), yuan: 6 },
      {
        type: MONEY,
        count: 3,
        item: gain({ diamonds: 300 }, prop.grandInvitation(12), fragment(protoId, 10)),
        yuan: 30,
      },
      {
        type: MONEY,
        count: 2,
        item: gain({ diamonds: 680 }, prop.grandInvitation(25), fragment(protoId, 30)),
        yuan: 68,
      },
    ].map(({ yuan, ...goods }, place) => ({
      id: cid * 10 + place + 1,
      cid,
      ...goods,
      pay: yuan ? payment(730000 + cid * 10 + place, yuan) : null,
    }))
  }),
  { item: 'items', cost: 'items', pay: TplType.StorePay },
)

// Both functions list every guest, so the function is part of the id. Camps 4 and 5 share a
// background; a camp outside `grounds` would put "undefined" into the page name.
defineTable(
  TplType.heroUpPage,
  [FuncId.HeroUpStarGift, FuncId.HeroUpStarGiftEx].flatMap(funcId =>
    guests.map((protoId, index) => ({
      id: funcId * 100 + index + 1,
      funcId,
      cid: index + 1,
      page: `callUpGift:${grounds[member(protoId).camp]}`,
    })),
  ),
)

// The id is fixed, so it stays when the wording changes; a hashed one would move with the text.
text(
  '请到本期的贵客，再给TA升星，每到一颗星就能领一份奖励，还能买一份专属礼包。<br/>没领的奖励，结束时由信差送到邮箱。',
  750154,
)
