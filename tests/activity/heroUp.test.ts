/*
 * Plays three hero activities through their windows: a poster with its shop, gifts for a guest
 * hero's stars, and packs whose contents the player chooses. Buttons are pressed as a player
 * would, while commands and direct access to the server's role bring about what would take long to
 * play. One client serves all tests, and they move its clock by days, so each starts at the time
 * and with the belongings that the one before left.
 */
import { afterAll, beforeAll, expect, test } from 'vitest'
import { clock } from '#engine'
import { MsgSrvActivity } from '#game/base/msg/MsgDef'
import { TplType } from '#game/base/tpl/TplType'
import { DotType } from '#game/base/util/def/DotType'
import { FuncId } from '#game/base/util/def/FuncId'
import { DotTool } from '#game/base/util/tool/DotTool'
import { Game } from '#game/Game'
import { ActCCallUpGiftMan } from '#game/play/activity/callUpGift/ActCCallUpGiftMan'
import type { ActCCallUpGiftViewCell } from '#game/play/activity/callUpGift/ActCCallUpGiftViewCell'
import { ActCCallUpShopMan } from '#game/play/activity/callUpShop/ActCCallUpShopMan'
import type { ActCCallUpShopViewCell } from '#game/play/activity/callUpShop/ActCCallUpShopView'
import { type ActCView, CircleTab } from '#game/play/activity/circle/ActCView'
import { ActCUpCallPosterPanelType1 } from '#game/play/activity/upCallPoster/ActCUpCallPosterPanelType1'
import { ActCUpstarGiftChooseMan } from '#game/play/activity/upstarGift/ActCUpstarGiftChooseMan'
import type { ActCUpstarGiftView } from '#game/play/activity/upstarGift/ActCUpstarGiftView'
import { GameAction } from '#game/play/common/GameAction'
import { HeroRadarChartMan } from '#game/play/hero/radarChart/HeroRadarChartMan'
import { MsgBoxMan } from '#game/play/notice/MsgBoxMan'
import { RewardMan } from '#game/play/notice/RewardMan'
import { startClient, type TestClient } from '../client'

const DAY = 86400000
let client: TestClient

beforeAll(async () => {
  client = await startClient()
  await client.connect('坊主', 'level 40', 'stage 200', 'item 0 1 4000', 'item 0 88 2000')
})
afterAll(() => client.stop())

/**
 * The server's own record, not the client's copy: mails are counted here, and heroes can be taken
 * away without the client asking for it. It is looked up at each call.
 */
const role = () => client.server.world.roles.get(Game.data.login.roleId!)!
const mails = (title: string) => role().mails.filter(mail => mail.title === title)

test('a poster pays for shards that were spent, and leads to all that belongs to its hero', async () => {
  const view = await client.open<ActCView>('activity/activityCircle')
  view.select(CircleTab.herocallPoster)
  await client.settle()
  const page = view.node.getComponentInChildren(ActCUpCallPosterPanelType1)!
  expect([page.layAward.active, page.giftDot.active, page.shopDot.active]).toEqual([true, false, true])
  await client.press(page.btnState)
  expect(HeroRadarChartMan.getIns().opened).toBe(true)
  // Closed again, so that the poster is in front for the presses that follow.
  HeroRadarChartMan.getIns().close()
  const funcId = FuncId.HeroUpLimitShop
  const [, invitations, fragments] = Game.data.activity.callUpShop.getTplDatas(funcId)
  // Bought by message, without opening the shop. After both purchases a press on `ctn` makes
  // `layAward` go away.
  Game.msg.sendSrv(MsgSrvActivity.NorShopActivityBuyReq, { funcId, tid: invitations!.id, num: 10 })
  Game.msg.sendSrv(MsgSrvActivity.NorShopActivityBuyReq, { funcId, tid: fragments!.id, num: 4 })
  await client.settle()
  RewardMan.getIns().close()
  await client.press(page.ctn)
  expect(page.layAward.active).toBe(false)

  await client.press(page.btnShop)
  const shop = ActCCallUpShopMan.getIns().ui!
  const goods = (index: number) => shop.list.getCell(index) as ActCCallUpShopViewCell
  await client.press(goods(0).btnBuy)
  await client.press(goods(3).btnBuy)
  // The shop's dot goes out although goods(3) has 2 left, so it doesn't tell whether something can
  // still be bought.
  expect([goods(0).labLeft.string, goods(3).labLeft.string, page.shopDot.active]).toEqual(['剩余：0', '剩余：2', false])
  // The button of sold out goods still takes the press, and answers with a toast.
  await client.press(goods(0).btnBuy)
  expect(client.toasts().at(-1)).toBe('已售罄')
  await client.press(shop.btnBack)
  expect(DotTool.isShow(DotType.HeroUpPosterEnter)).toBe(false)
})

test("the guest's stars are rewarded, also when the guest has left, and the rest comes by mail", async () => {
  GameAction.do(4202)
  await client.settle()
  const view = ActCCallUpGiftMan.getIns().ui!
  const row = (index: number) => view.list.getCell(index) as ActCCallUpGiftViewCell
  // Tried before the hero is there, to see the purchase refused for want of stars.
  await client.press(row(0).btnBuy)
  expect(client.toasts().at(-1)).toBe('英雄星级未达到条件')
  const { configTid, endTime } = Game.data.activity.callUpGift.getActivity(FuncId.HeroUpStarGift)!.base
  const stars = Game.tpl.getInfo(TplType.heroUpStarGift, null, { cid: configTid })
  // A row's `id` is also the `tid` of a hero, as the filter below shows. Having the second row's
  // hero fulfils the first row too, but not the third, hence true, true, false.
  await client.gm(`item 1 ${stars[1]!.id} 1`)
  expect([row(0), row(1), row(2)].map(({ freeDot }) => freeDot.active)).toEqual([true, true, false])
  // Taken away on the server after the stars were reached: the gifts of the first two rows have to
  // stay available all the same.
  role().heroes = role().heroes.filter(({ tid }) => tid !== stars[1]!.id)
  await client.press(row(0).free)
  await client.press(row(0).btnBuy)
  // The first row is used up, with its free gift taken and 1 of 1 bought. The dot stays lit while
  // the free gift of the second row hasn't been taken.
  expect([row(0).gotted.active, row(0).labLimit.string, DotTool.isShow(DotType.HeroUpPosterEnter)]).toEqual([
    true,
    '限购:1/1',
    true,
  ])
  await client.press(row(1).btnBuy)
  // This purchase asks first, and counts after the yes: 1 of 2.
  await client.press(MsgBoxMan.getIns().ui!.yes)
  expect(row(1).labLimit.string).toBe('限购:1/2')

  // Stops 1000 ms before the end, so that the activity runs out while its window is open and
  // frames are being drawn.
  await client.pass(endTime - clock.now() - 1000)
  client.frames(1500)
  await client.gm('days 0')
  await client.press(MsgBoxMan.getIns().ui!.yes)
  // The end closes the window and sends what was left in a single mail.
  expect([ActCCallUpGiftMan.getIns().opened, mails('专属升星礼包').length]).toEqual([false, 1])
  await client.pass(DAY)
  // Another day must not send the same mail again.
  expect(mails('专属升星礼包')).toHaveLength(1)
  // Goes on day by day until the second star gift is over, however long it runs, so that its
  // action has nothing to open.
  while (Game.data.activity.callUpGift.getActivity(FuncId.HeroUpStarGiftEx)) await client.pass(DAY)
  GameAction.do(4302)
  expect(client.toasts().at(-1)).toBe('活动尚未开启')
})

test('heroes of several camps are rewarded for their stars, with packs that the player fills', async () => {
  const { upstarGift } = Game.data.activity
  // The days passed so far decide where the calendar stands, so this waits for the activity
  // instead of passing a fixed number of days.
  while (!upstarGift.getActivity()) await client.pass(DAY)
  const view = await client.open<ActCUpstarGiftView>('activity/upstarGift/upstarGift')
  const row = (index: number) => view.list.getCell(index) as ActCCallUpGiftViewCell
  // The hero selected when the window opens; the rows and gifts below are those of this hero.
  const protoId = view.heroes.selectData!
  const rows = upstarGift.getTplDatas(protoId)
  // The hero of the third row fulfils the first three, whose free gifts are then taken one by one
  // until none is left.
  await client.gm(`item 1 ${rows[2]!.id} 1`)
  expect(DotTool.isShow(DotType.UpstarGiftWaterEnter)).toBe(true)
  for (const index of [0, 1, 2]) await client.press(row(index).free)
  expect(upstarGift.isAnyThingToGetByHero(protoId)).toBe(false)
  // One fixed thing, and two to choose.
  expect(row(2).list.datas.map(({ item, choose }) => [!!item, !!choose])).toEqual([
    [true, false],
    [false, true],
    [false, true],
  ])
  await client.press(row(2).btnBuy)
  expect(client.toasts().at(-1)).toContain('空位')
  // The toast alone could hide a sale, so the count shows that a pack with empty places wasn't
  // bought.
  expect(upstarGift.getGiftBuyTime(rows[2]!.id)).toBe(0)
  for (const tab of [0, 1]) {
    // Both rounds open the choice from the same place in the row; the tab inside it picks which of
    // the two places is filled.
    await client.press(row(2).list.getCell(1)!)
    const choice = ActCUpstarGiftChooseMan.getIns().ui!
    await client.press(choice.tab.cells[tab]!)
    await client.press(choice.list.getCell(1)!)
    await client.press(choice.btnConfirm)
  }
  // Places count from 1 and the first holds the fixed thing, so the two choices go to 2 and 3.
  expect(client.sent(MsgSrvActivity.UpstarGiftSetChoosenReq).map(({ gridNo }) => gridNo)).toEqual([2, 3])
  expect(row(2).list.datas.every(({ item }) => item)).toBe(true)
  await client.press(row(2).btnBuy)
  expect(upstarGift.getGiftBuyTime(rows[2]!.id)).toBe(1)
  const { endTime } = upstarGift.getActivity()!.base
  // Mails with this title may have come in the days passed before, so the end is judged by the
  // difference.
  const earlier = mails('升星豪礼').length
  // Fulfils the fourth row and leaves its gift untaken, so that there is something to send when
  // the activity ends.
  await client.gm(`item 1 ${rows[3]!.id} 1`)
  await client.pass(endTime - clock.now())
  expect([upstarGift.getActivity(), mails('升星豪礼').length - earlier, Game.play.upstarGift.checkOpen()]).toEqual([
    null,
    1,
    false,
  ])
})
