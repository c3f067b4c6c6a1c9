import { beforeEach, expect, test } from 'vitest'
import { MsgSrvMail, MsgSrvNotice } from '#game/base/msg/MsgDef'
import { passMidnight } from '../../server/calendar'
import { sendMail } from '../../server/features/mail/mail'
import { buy, takenOf } from '../../server/features/shop/limits'
import { give } from '../../server/goods/bag'
import { countOf } from '../../server/goods/owned'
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
  give(player, '0:1:100')
  const offer = { shop: 'stall', id: 7, goods: '3:100001:2', price: '0:1:10', limit: 3, period: 'week' as const }
  const shards = count(0, 1)
  expect([buy(player, offer, 2), buy(player, offer, 2), buy(player, offer, -1), buy(player, offer, 0.5)]).toEqual([
    true,
    false,
    false,
    false,
  ])
  expect([count(3, 100001), shards - count(0, 1), takenOf(role, 'stall', 7)]).toEqual([4, 20, 2])
  expect(buy(player, { ...offer, price: '0:1:100000' })).toBe(false)
  expect(one.told(MsgSrvNotice.ShortageRec)).toHaveLength(1)
  one.now += DAY
  passMidnight(player)
  expect(takenOf(role, 'stall', 7)).toBe(2)
  one.now += 4 * DAY
  passMidnight(player)
  expect(takenOf(role, 'stall', 7)).toBe(0)
})

test('what a letter holds is taken once, and nothing unclaimed can be thrown away', () => {
  const { role, world } = one
  sendMail(world, role, { title: '空信', text: '你好' })
  sendMail(world, role, { contentId: 1, items: '3:100001:2' })
  const [plain, full] = role.mails.map(({ uid }) => uid) as [string, string]
  one.ask(MsgSrvMail.MailopoReq, { readList: [plain, full] })
  one.ask(MsgSrvMail.MailDelReq, { deleteRead: true, deleteGot: true })
  one.ask(MsgSrvMail.MailDelReq, { uidList: [full] })
  expect(one.told(MsgSrvMail.MailDelRec).map(({ deletedIdHexList }) => deletedIdHexList)).toEqual([[plain], []])
  one.ask(MsgSrvMail.MailopoReq, { gotList: [full, full] })
  one.ask(MsgSrvMail.MailopoReq, { gotList: [full] })
  expect(count(3, 100001)).toBe(2)
  one.ask(MsgSrvMail.MailDelReq, { uidList: [full] })
  expect(role.mails).toEqual([])
})
