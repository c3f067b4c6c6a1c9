/*
 * Plays the summoning windows through a test client: calls and their results, camps, wishes,
 * shared results and calls paid with diamonds. One client is started and connected once for all
 * the tests, so the bag, the game data and the sent messages carry over from test to test; only
 * the open windows are closed in between. A test usually opens a window, taps its nodes, lets the
 * client settle, and then compares what is shown with the game data and with the requests that
 * were sent. Where a test changes shared data by hand, later tests may depend on what it leaves
 * behind.
 */
import { afterAll, beforeAll, beforeEach, expect, test } from 'vitest'
import type { Component } from '#engine'
import { MsgSrvHeroCall } from '#game/base/msg/MsgDef'
import { UIMan } from '#game/base/ui/UIMan'
import { HeroCallType } from '#game/base/util/def/HeroCallDef'
import { ItemType } from '#game/base/util/def/Type'
import { Game } from '#game/modules'
import { SkillTipMan } from '#game/play/hero/skill/SkillTipMan'
import { HCCallResultMan } from '#game/play/heroCall/CallResult/HCCallResultMan'
import { HCCallResultPreviewMan } from '#game/play/heroCall/CallResult/share/HCCallResultPreviewMan'
import { HCDesireHeroMan } from '#game/play/heroCall/DesireHero/HCDesireHeroMan'
import { HCEliteCallView } from '#game/play/heroCall/elite/HCEliteCallView'
import { HCSuperCallView } from '#game/play/heroCall/HCSuperCallView'
import { HCRewardMan } from '#game/play/heroCall/reward/HCRewardMan'
import { HCUpCallPanelType1 } from '#game/play/heroCall/upCall/HCUpCallPanelType1'
import { MsgBoxMan } from '#game/play/notice/MsgBoxMan'
import { RewardMan } from '#game/play/notice/RewardMan'
import { startClient, type TestClient } from '../client'

let client: TestClient

beforeAll(async () => {
  client = await startClient()
  await client.connect('坊主', 'level 60', 'stage 30', 'item 3 100010 60', 'item 3 100025 20')
})
afterAll(() => client.stop())
beforeEach(async () => {
  // Runs over a copy of the list, so that windows leaving it while they close cannot disturb the
  // loop.
  for (const man of [...UIMan.doOpenList]) man.close()
  await client.settle()
})

/** A page or a part of the summoning window. */
function part<T extends Component>(type: new () => T): T {
  let found: T | null = null
  Game.play.heroCall.ui!.node.walk(node => {
    // The walk goes on to the end, but ??= keeps the first match. The summoning window must be
    // open; a part that is not in it comes back as null in spite of the type, and the caller fails
    // on it.
    found ??= node.getComponent(type)
  })
  return found!
}

/**
 * Asked anew at every use instead of being kept, so it follows the window when its ui changes.
 */
const result = () => HCCallResultMan.getIns().ui!

/** Looks at everybody, until the buttons come. */
async function watch(): Promise<void> {
  // The limit of 80 rounds makes a display that gets stuck fail at the check below instead of
  // looping for ever.
  for (let i = 0; i < 80 && !result().btnConfirm.active; i++) {
    client.frames(500)
    // A hero shown large may hold up the others until it is touched, so each round taps that layer
    // if it is up.
    const { layerHero } = result().layAni
    if (layerHero.node.active) client.tap(layerHero)
  }
  await client.settle()
  expect(result().btnConfirm.active).toBe(true)
}

const heroes = () => Game.data.bag.hero.list.map(({ tid }) => tid)

test('wishes open as soon as the VIP level allows them', () => {
  const { heroCallData, player } = Game.data
  expect(heroCallData.isOpenWishList).toBe(false)
  player.vip = 4
  expect(heroCallData.isOpenWishList).toBe(true)
  // Both values go back because the client is shared: the wishes test further down starts from a
  // closed list and opens it by setting the flag itself.
  player.vip = 0
  heroCallData.isOpenWishList = false
})

test('ten calls, ten more, and one display of all that came, each hero once in the bag', async () => {
  const before = heroes().length
  await client.open(Game.play.heroCall)
  const { btnInfo10 } = part(HCSuperCallView)
  // Only diamonds buy ten for less: these are paid with tickets.
  expect(btnInfo10.sale!.active).toBe(false)
  client.tap(btnInfo10.heroCallBtn)
  await client.settle()
  // Going back this early must not end the display: watch() reads the window's ui right
  // afterwards.
  HCCallResultMan.getIns().back()
  await watch()
  // The film was left alone; a second press within two seconds is one too many.
  client.tap(result().btnAgain.heroCallBtn)
  client.tap(result().btnAgain.heroCallBtn)
  expect(client.toasts()).toContain('您的手速太快啦')
  await client.settle()
  await watch()
  // Three presses make two requests: one from the page and one from the result window, whose
  // second press was refused.
  expect(client.sent(MsgSrvHeroCall.CallReq)).toEqual(Array(2).fill({ type: HeroCallType.Super10 }))
  HCCallResultMan.getIns().back()
  await client.settle()
  // An entry without a number stands for one piece, so it counts as 1 in the sum.
  const shown = RewardMan.getIns().ui!.list.datas.reduce((sum, { num }) => sum + (num ?? 1), 0)
  // Both tens must be in this one window: the bag has grown by exactly as many heroes as the
  // window lists. Had the second call replaced the first, or a hero been added twice, the two
  // numbers would differ.
  expect([heroes().length - before, shown]).toEqual([shown, shown])
  expect(shown).toBeGreaterThanOrEqual(20)
  // Once shown, the collected rewards are gone, so the next display starts from nothing.
  expect(Game.data.heroCallData.rewardItems).toEqual([])
})

test('a camp is chosen before it is called; its heroes, fragments and souls come in a window of their own', async () => {
  await client.open(Game.play.heroCall, { toTab: 2 })
  const page = part(HCEliteCallView)
  // Pressed with no camp chosen, the button only gives the hint.
  client.tap(page.btnInfo5.heroCallBtn)
  expect(client.toasts()).toContain('请先选择食灵的种族卡哦')
  client.tap(page.campBtns[2]!)
  // Lets time pass between two presses of the same button; the result window in the test above
  // turns down a second press that follows too quickly.
  client.frames(2000)
  client.tap(page.btnInfo5.heroCallBtn)
  await client.settle()
  client.frames(3000)
  await client.settle()
  const { datas } = HCRewardMan.getIns().ui!.list
  const kinds = datas.map(({ type }) => type)
  // Higher types come first. The copy matters because sort() works in place, and would otherwise
  // reorder the very list it is compared with.
  expect(kinds).toEqual([...kinds].sort((a, b) => b - a))
  expect(new Set(kinds)).toEqual(new Set([ItemType.Frag, ItemType.Hero, ItemType.Wealth]))
  // Again without the animation.
  client.tap(HCRewardMan.getIns().ui!.btnAgain.heroCallBtn)
  await client.settle()
  // toBe compares identity, so this proves that the second answer brought a new list, even if the
  // same things were drawn again.
  expect(HCRewardMan.getIns().ui!.list.datas).not.toBe(datas)
  // Only the last two requests count, as the same client has already called in an earlier test.
  expect(client.sent(MsgSrvHeroCall.CallReq).slice(-2)).toEqual(Array(2).fill({ type: HeroCallType.EliteWood5 }))
  // The page begins anew before the answer comes.
  HCRewardMan.getIns().close()
  // The request goes out directly and page.open() runs before settle() lets the answer in. The
  // rewards must appear all the same.
  Game.msg.sendSrv(MsgSrvHeroCall.CallReq, { type: HeroCallType.EliteFire1 })
  page.open()
  await client.settle()
  expect(HCRewardMan.getIns().opened).toBe(true)
})

test('wishes: one hero of each camp, saved when they are confirmed', async () => {
  const { heroCallData } = Game.data
  const view = await client.open(HCDesireHeroMan.getIns())
  // Touches a hero in the list as a finger would. The result is the reason for a refusal, or null
  // if the touch was accepted.
  const touch = (tid: number) => view.list.datas.find(({ itemData }) => itemData.tid === tid)!.onClick({} as never)
  const [water, fire, otherFire, wood, soil] = [10401, 20201, 20401, 30401, 40401] as const
  const all = view.list.datas.length
  // The third tab narrows the list to some heroes but not to none; the first one brings everybody
  // back, which touch() needs to find all five.
  client.tap(view.filter.tabCamp.cells[2]!)
  expect([view.list.datas.length > 0, view.list.datas.length < all]).toEqual([true, true])
  client.tap(view.filter.tabCamp.cells[0]!)
  heroCallData.isOpenWishList = true
  view.open()
  // Water and fire are accepted, the other fire hero is refused because its camp is taken, wood
  // fills the third place, and soil finds no place left.
  expect([water, fire, otherFire, wood, soil].map(touch)).toEqual([
    null,
    null,
    '同一系的食灵只可选择1名哦~',
    null,
    '心愿食灵位置已满，请移除后再添加',
  ])
  // A second touch takes the hero out again. Its place stays empty and the others do not move up,
  // hence the null between water and wood.
  touch(fire)
  client.tap(view.btnConfirm)
  expect(client.sent(MsgSrvHeroCall.SuperCallDesiredHeros)).toEqual([{ heros: [water, null, wood] }])
})

test('what others share is shown as far as it can be true, and their names as they stand', async () => {
  // Fifteen entries, among them a null and twelve of the same hero; ten cards at most may come of
  // them.
  const result = [{ tid: 10101 }, { tid: 7 }, null, ...Array(12).fill({ tid: 20201 })]
  const view = await client.open(HCCallResultPreviewMan.getIns(), {
    type: 0,
    result,
    shareUserName: '<size=99>{s0}</size>',
  })
  const shown = view.layAni.layer.children.filter(({ active }) => active)
  expect(shown).toHaveLength(10)
  // The brackets are escaped, so a name cannot act as rich text, and the {s0} in it is not filled
  // in as a placeholder.
  expect(view.layShare.rh01.string).toContain('&lt;size=99&gt;{s0}&lt;/size&gt;')
  HCCallResultPreviewMan.getIns().close()
  // A result that is not even a list must leave the window closed.
  HCCallResultPreviewMan.getIns().open({ type: 1, result: 'nobody', shareUserName: null })
  await client.settle()
  expect(HCCallResultPreviewMan.getIns().opened).toBe(false)
})

test('a result of one or of a few heroes shows no other cards', async () => {
  // Each case gives a result and the number of cards expected in the two layers: a single hero
  // stands in layer1, three stand in layer.
  for (const [result, cards] of [
    [[{ tid: 10101 }], [0, 1]],
    [
      [{ tid: 10101 }, { tid: 20101 }, { tid: 30101 }],
      [3, 0],
    ],
  ] as const) {
    const view = await client.open(HCCallResultMan.getIns(), { result })
    await watch()
    const { layer, layer1 } = view.layAni
    // Cards in a hidden layer count as none, whatever their own active flags say.
    expect(
      [layer, layer1].map(({ active, children }) => (active ? children.filter(card => card.active).length : 0)),
    ).toEqual(cards)
  }
})

test('a great hero explains its skills without leaving, and lets the others go on when it is dismissed', async () => {
  const { layAni, btnConfirm } = await client.open(HCCallResultMan.getIns(), { result: [{ tid: 20201, focus: true }] })
  const { layerHero } = layAni
  // Waits until the hint for closing is visible, for at most 20 rounds, since the layer is
  // dismissed by touch only later on.
  for (let i = 0; i < 20 && !layerHero.closeHint.activeInHierarchy; i++) client.frames(500)
  client.tap(layerHero.skills[0]!)
  await client.settle()
  // The touch on a skill opens its tip and must not count as a touch on the layer behind it, which
  // would dismiss the hero.
  expect([SkillTipMan.getIns().opened, layerHero.node.active]).toEqual([true, true])
  SkillTipMan.getIns().close()
  client.tap(layerHero)
  await client.settle()
  client.frames(1500)
  expect([layerHero.node.active, btnConfirm.active]).toEqual([false, true])
})

test('diamonds stand in for invitations after a question; a guest of honour takes only so many a day', async () => {
  const { heroCallData } = Game.data
  await client.open(Game.play.heroCall, { toTab: 3 })
  const { btnCallInfo_1: one, btnCallInfo_10: ten } = part(HCUpCallPanelType1)
  await client.gm('item 0 1 100000')
  const record = heroCallData.heroUp.getActivity(100600)!
  // No free call is left and 45 diamond calls are already counted. Ten more are refused, while one
  // more still gets as far as the question, so both sides of the daily limit are tried.
  record.baseMap[1]!.status.freeTimesHave = 0
  record.status.diamondTimes = 45
  client.frames(2000)
  client.tap(ten.heroCallBtn)
  expect(client.toasts()).toContain('剩余钻石抽奖次数不足')
  client.tap(one.heroCallBtn)
  await client.settle()
  expect(MsgBoxMan.getIns().opened).toBe(true)
  // Nothing may be sent before the player says yes; the request follows only after the tap below.
  expect(client.sent(MsgSrvHeroCall.HeroUpHeroCallReq)).toEqual([])
  client.tap(MsgBoxMan.getIns().ui!.yes)
  await client.settle()
  expect(client.sent(MsgSrvHeroCall.HeroUpHeroCallReq)).toEqual([{ funcId: 100600, type: 1 }])
})
