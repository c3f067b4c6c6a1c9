/*
 * Follows goods on their way to the player: offers with a limit for a period, wares that are of
 * use only once, and letters whose contents can be taken a single time. Each test begins with a
 * new TestPlayer and an empty mailbox. A made-up offer goes directly to `buy`, whereas the shop,
 * the bag and the mail are reached by requests.
 */
import { beforeEach, expect, test } from 'vitest'
import { MsgSrvBag, MsgSrvMail, MsgSrvNotice, MsgSrvPlayer, MsgSrvShop } from '#game/base/msg/MsgDef'
import { TplType } from '#game/base/tpl/TplType'
import { propIds } from '../../content/goods'
import { passMidnight } from '../../server/calendar'
import { sendMail } from '../../server/features/mail/mail'
import { buy, takenOf } from '../../server/features/shop/limits'
import { activate } from '../../server/features/space/decorations'
import { give } from '../../server/goods/bag'
import { countOf } from '../../server/goods/owned'
import { rowsOf } from '../../server/rows'
import { TestPlayer } from './player'

const DAY = 86400000

let one: TestPlayer
beforeEach(() => {
  one = new TestPlayer()
  one.role.mails = []
})
const count = (type: number, tid: number) => countOf(one.role, type, tid)

test('an offer is sold up to its limit, at the price of all pieces, and comes back after its period', () => {
  const { player, role } = one
  // Goods and prices are written as type, tid and number.
  give(player, '0:1:100')
  const offer = { shop: 'stall', id: 7, goods: '3:100001:2', price: '0:1:10', limit: 3, period: 'week' as const }
  const shards = count(0, 1)
  // With 2 of 3 taken, another 2 are refused whole instead of being cut down to the one left. A
  // negative or broken number buys nothing. So 2 × 2 = 4 pieces have come and 2 × 10 = 20 were
  // paid.
  expect([buy(player, offer, 2), buy(player, offer, 2), buy(player, offer, -1), buy(player, offer, 0.5)]).toEqual([
    true,
    false,
    false,
    false,
  ])
  expect([count(3, 100001), shards - count(0, 1), takenOf(role, 'stall', 7)]).toEqual([4, 20, 2])
  expect(buy(player, { ...offer, price: '0:1:100000' })).toBe(false)
  // The refusals above told of no shortage, so the single notice belongs to the price that was too
  // high.
  expect(one.told(MsgSrvNotice.ShortageRec)).toHaveLength(1)
  one.now += DAY
  passMidnight(player)
  expect(takenOf(role, 'stall', 7)).toBe(2)
  // One day later it was still the same week; after five days the next one has begun and the count
  // starts anew.
  one.now += 4 * DAY
  passMidnight(player)
  expect(takenOf(role, 'stall', 7)).toBe(0)
})

test('what has a use only once is sold out for whoever has it, and can be bought again once it was sold', () => {
  const [emblem, card] = [100063, propIds.titleCard]
  const { player, role } = one
  role.stage = 30
  role.player.level = 30
  give(player, [{ type: 0, tid: 1, num: 5000 }])
  const wareOf = (tid: number) => String(rowsOf(TplType.ShopGoods).find(({ goods }) => goods === `3:${tid}:1`)!.id)
  // Returns the number in the bag and the number that the shop shows as purchased. A refused
  // purchase is answered with the list too, which is why a last message can be relied on.
  const buyOne = (tid: number, num = 1) => {
    one.ask(MsgSrvShop.ShopRwfPur, { mallId: 13, uid: wareOf(tid), count: num })
    const { itemList } = one.told(MsgSrvShop.ShopRefRec).at(-1)!.mallDetail
    return [count(3, tid), itemList.find(({ uid }) => uid === wareOf(tid))!.purchaseNum]
  }
  // Two at once are refused, one is sold, and the next finds the ware sold out.
  expect([buyOne(emblem, 2), buyOne(emblem), buyOne(emblem)]).toEqual([
    [0, 0],
    [1, 1],
    [1, 1],
  ])
  one.ask(MsgSrvBag.PropSellReq, { items: [{ tid: emblem, num: 1 }] })
  expect([count(3, emblem), buyOne(emblem)]).toEqual([0, [1, 1]])
  // Unlocking uses up the emblem, so the bag holds 0. The ware still counts as purchased, because
  // its halo is there.
  one.ask(MsgSrvPlayer.HaloUnlockReq, { type: 1 })
  expect([role.halos.length, buyOne(emblem)]).toEqual([1, [0, 1]])
  // The title came from elsewhere.
  activate(player, card)
  // The card was never bought: the active title alone makes it sold out.
  expect(buyOne(card)).toEqual([0, 1])
})

test('what a letter holds is taken once, and nothing unclaimed can be thrown away', () => {
  const { role, world } = one
  sendMail(world, role, { title: '空信', text: '你好' })
  sendMail(world, role, { contentId: 1, items: '3:100001:2' })
  const [plain, full] = role.mails.map(({ uid }) => uid) as [string, string]
  one.ask(MsgSrvMail.MailopoReq, { readList: [plain, full] })
  // Both letters have been read, but one still holds its items. Deleting what is read takes the
  // plain one, and naming the full one directly deletes nothing either.
  one.ask(MsgSrvMail.MailDelReq, { deleteRead: true, deleteGot: true })
  one.ask(MsgSrvMail.MailDelReq, { uidList: [full] })
  expect(one.told(MsgSrvMail.MailDelRec).map(({ deletedIdHexList }) => deletedIdHexList)).toEqual([[plain], []])
  // The same letter twice in one request, then once more in another, still pays a single time.
  one.ask(MsgSrvMail.MailopoReq, { gotList: [full, full] })
  one.ask(MsgSrvMail.MailopoReq, { gotList: [full] })
  expect(count(3, 100001)).toBe(2)
  one.ask(MsgSrvMail.MailDelReq, { uidList: [full] })
  expect(role.mails).toEqual([])
})
