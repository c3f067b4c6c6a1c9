/*
 * Drives the institute's badge page in a client joined to a test server and checks both ends. The
 * tests run in order on one client and one bag. The first raises the manor to level 4 and opens
 * the building, which the second needs to get at the page; the third counts on the badge of kind 5
 * that the second puts into the bag.
 */
import { afterAll, beforeAll, beforeEach, expect, test } from 'vitest'
import { MsgSrvHero, MsgSrvManor } from '#game/base/msg/MsgDef'
import { Game } from '#game/modules'
import { BadgeSmeltingRewardMan } from '#game/play/manor/institute/badge/BadgeSmeltingRewardMan'
import { BadgeSynthesisMan } from '#game/play/manor/institute/badge/BadgeSynthesisMan'
import type { BadgeSynthesisView } from '#game/play/manor/institute/badge/BadgeSynthesisView'
import { RewardMan } from '#game/play/notice/RewardMan'
import { startClient, type TestClient } from '../client'

const INSTITUTE = 107

let client: TestClient
/**
 * Looked up at each call, since the role id is known only after the client has connected.
 */
const role = () => client.server.world.roles.get(Game.data.login.roleId!)!
const badges = () => Game.data.bag.badge.list.map(({ tid }) => tid).sort((a, b) => a - b)

beforeAll(async () => {
  client = await startClient()
  await client.connect('坊主', 'level 60', 'stage 30', 'item 0 0 500000', 'item 0 9 50000')
})
afterAll(() => client.stop())
beforeEach(() => {
  RewardMan.getIns().close()
  Game.play.manorInstituteMan.close()
})

async function openPage(): Promise<BadgeSynthesisView> {
  await client.open(Game.play.manorInstituteMan)
  return BadgeSynthesisMan.getIns().ui!
}

test('the institute opens once it was opened on the map; its page comes and goes with it', async () => {
  const { manorInstituteMan } = Game.play
  manorInstituteMan.open()
  // The level is written into the server's role and the client's data alike, as no message carries
  // it here. The first attempt stops at the level, the second at the building that is not yet
  // activated.
  role().manor.level = 4
  Game.data.manorData.updateLvUp({ level: 4 })
  manorInstituteMan.open()
  expect(client.toasts()).toEqual(['庄园4级开放', '庄园中研究院还未激活，前往激活后可合成徽章'])
  Game.msg.sendSrv(MsgSrvManor.ManorOpenReq, { buildingId: INSTITUTE })
  await client.settle()
  const page = await openPage()
  expect([page.opened, page.no.active]).toEqual([true, true])
  manorInstituteMan.close()
  expect(BadgeSynthesisMan.getIns().opened).toBe(false)
})

test('badges of one kind are chosen by hand or by one key, and merged as they were chosen', async () => {
  await client.gm('item 5 1 2')
  await client.gm('item 5 2 6')
  await client.gm('item 5 5 1')
  Game.data.bag.badge.list.find(({ tid }) => tid === 2)!.lock = true
  const page = await openPage()
  const kinds = () => page.slots.map((_, index) => page['plan'].slots[index]?.tid ?? 0)
  const choose = (index: number) => page.list.datas[index]!.choose()
  // Two of kind 1 and five of the six of kind 2: the locked one is left out, and so is the badge
  // of kind 5.
  expect(page.list.datas.map(({ badgeData }) => badgeData.tid)).toEqual([1, 1, 2, 2, 2, 2, 2])

  choose(0)
  choose(2)
  expect(client.toasts()).toContain('只能选择同一种徽章')
  choose(1)
  client.tap(page.btnMerge)
  expect(client.toasts()).toContain('没有添加足够的材料')
  // Emptying slot 0 leaves the other badge in slot 1; nothing moves up.
  client.tap(page.slots[0]!)
  expect(kinds()).toEqual([0, 1, 0, 0, 0])

  // There are not enough of the plainest.
  client.tap(page.btnAdd)
  expect([kinds(), page.labAdd.string, page.labRate.string]).toEqual([[2, 2, 2, 2, 2], '一键卸下', '成功率100%'])
  // The second round of taps comes before the server has answered, and must not lead to another
  // request.
  client.tap(page.btnMerge)
  client.tap(page.btnAdd)
  client.tap(page.btnMerge)
  await client.settle()
  client.frames(1000)
  await client.settle()
  expect(client.sent(MsgSrvHero.BadgeSyntheticReq).map(({ uids }) => uids.length)).toEqual([5])
  // Six of kind 2 less five leaves the locked one, and the five have become one of kind 3.
  expect(badges()).toEqual([1, 1, 2, 3, 5])
  expect([kinds(), page.gaugeNum.string]).toEqual([[0, 0, 0, 0, 0], '10/100'])
  expect(Game.data.manorData.data.conditions!.conditionMap[4]).toBe(1)
})

test('what merging leaves makes a badge in the end, and no more than that', async () => {
  const claim = async () => {
    const view = await client.open(BadgeSmeltingRewardMan.getIns())
    client.tap(view.btnGet)
    await client.settle()
  }
  const before = badges().length
  await claim()
  expect(badges()).toHaveLength(before)
  // A badge takes 100 of the 130, so 30 stay. The new one of kind 5 joins the one given in the
  // test before.
  role().badgeCounts.meltingNum = 130
  await claim()
  expect(badges().filter(tid => tid === 5)).toHaveLength(2)
  expect(Game.data.bag.badge.meltingNum).toBe(30)
})
