/*
 * Checks that the deeds which goals ask for really get counted. A player far enough on does a few
 * unusual things in `amble` and then lives two ordinary days. Afterwards each counter named by a
 * goal must have moved.
 */
import { expect, test } from 'vitest'
import { MsgSrvChat, MsgSrvHero, MsgSrvPay } from '#game/base/msg/MsgDef'
import { ItemType } from '#game/base/util/def/Type'
import { type Deed, goals } from '../../content/deeds'
import { propIds } from '../../content/goods'
import { features } from '../../server/features'
import { befriend } from '../../server/features/friend/friends'
import { give } from '../../server/goods/bag'
import { itemsOf } from '../../server/goods/owned'
import { spendDay } from './days'
import { Life } from './life'
import { sameLuck } from './story'

/** What wakes the first halo, and a badge that grows. */
const [EMBLEM, BADGE] = [100063, 10001]

/** What nobody does who only wants to get on. */
function amble(life: Life): void {
  const { player, role, world } = life.one
  befriend(world, role, world.people.townsfolk()[0]!)
  life.ask(MsgSrvChat.ChatSendPublicReq, { channel: 2, content: '饿了', params: [] })
  life.ask(MsgSrvPay.PayOrderReq, { itemTid: 1, num: 1, version: 0 })
  const props = [EMBLEM, propIds.wheelNut, propIds.badgePolish].map(tid => ({ type: ItemType.Prop, tid, num: 100 }))
  // The goods are handed over directly, so the upgrade below can't fail for want of a badge, gold
  // or polish.
  give(player, [{ type: ItemType.Badge, tid: BADGE, num: 1 }, { type: ItemType.Wealth, tid: 0, num: 1e6 }, ...props])
  const items = [{ type: ItemType.Prop, tid: propIds.badgePolish, num: 10 }]
  life.ask(MsgSrvHero.BadgeUpLvReq, {
    runeUid: itemsOf(role, ItemType.Badge)[0]!.uid,
    runeList: [],
    consume: { items },
  })
}

test('whatever a goal asks for is counted by doing it', { timeout: 300000 }, () => {
  sameLuck()
  const life = new Life()
  const { role } = life
  // Stage and level are set by hand, as two days alone would not lead this far.
  Object.assign(role, { stage: 200 })
  role.player.level = 50
  amble(life)
  for (const day of [1, 2]) spendDay(life, day)
  // These are left out because they are read from the state of the role and have no counter.
  const read = new Set<string>(['gift', 'stage', ...features.flatMap(({ standings = {} }) => Object.keys(standings))])
  const asked = [...new Set([...goals.values()].map(({ on }) => on))].filter(on => !read.has(on))
  // Guards the next check, which an empty list would pass unnoticed.
  expect(asked.length).toBeGreaterThan(15)
  // A missing counter and one at zero both count as not done.
  expect(asked.filter(on => !role.deeds[on as Deed])).toEqual([])
})
