/*
 * Sends one role through the numbered jumps of the game and compares the window in front, and its
 * tab, with a table of expected targets. The order of the tests matters: refusals need the role as
 * it was created, then the test of the padlocks raises level and stage for good, and the full tour
 * of the jumps depends on that. Before most jumps the city is brought back to the front, so that
 * one target cannot pass for the next.
 */
import { afterAll, beforeAll, expect, test } from 'vitest'
import { MsgSrvManor } from '#game/base/msg/MsgDef'
import type { Tab } from '#game/base/ui/comp/Tab'
import { UIZindex } from '#game/base/ui/UIDef'
import { UIMan } from '#game/base/ui/UIMan'
import { ManorBuildingId } from '#game/base/util/def/ManorBuildingId'
import { ItemType } from '#game/base/util/def/Type'
import { Game } from '#game/modules'
import { GameAction } from '#game/play/common/GameAction'
import { LockedLook } from '#game/play/func/LockedLook'
import { loadTables } from '../../content/write-tables'
import { startClient, type TestClient } from '../client'

let client: TestClient

beforeAll(async () => {
  client = await startClient()
  await client.connect('路人')
})
afterAll(() => client.stop())

/** Where each action leads: the window and its tab; what a new player is told instead. */
const jumps: [actions: number[], window: string, tabs?: number[], refusal?: string][] = [
  [[200], 'zhuxian/ZhuXian'],
  [[201], 'zhuxian/ZhuXianPassReward'],
  [[300], 'friends/Friends', undefined, '主角等级5级开启'],
  [[400, 401, 402], 'heroCall/HeroCall', [1, 0, 0]],
  [[403], 'heroCall/HeroCall', [2], '活动尚未开启'],
  [[900, 903, 905], 'dailyCopy/DailyCopy', [0, 3, 5], '主角等级8级开启'],
  [[1300, 1301], 'astrology/Astrology', [0, 1], '主角等级18级开启'],
  [[1400, 3300, 3301, 3302, 3303, 3306, 3304, 3305, 3310], 'shop/Shop', [3, 0, 0, 0, 0, 0, 1, 1, 2], '完成主线1-4开启'],
  [[1601, 1602], 'master/Master', [0, 2]],
  [[1603], 'master/MasterLu', undefined, '完成主线1-5开启'],
  [[1700, 1701, 1702, 1703, 1704], 'bag/Bag', [3, 4, 1, 2, 0]],
  [[1900], 'bag/spices/spicesMaking/SpicesMaking', undefined, '主角等级40级开启'],
  [
    [2200, 3201, 3202, 2900, 3203, 3204, 3700, 3708, 4304, 4305, 4307],
    'store/Store',
    [3, 3, 1, 4, 2, 5, 0, 3, 6, 7, 8],
  ],
  [[2600, 2602], 'hero/Hero', [0, 2]],
  [[2601], 'position/PositionSet'],
  [[3100, 3101, 3102], 'task/Task', [0, 1, 2], '完成主线1-6开启'],
  [[3200], 'store/FirstPay'],
  [[3400], 'chat/Chat'],
  [[3500], 'video/Video'],
  [[4306], 'dailyRecharge/dailyRecharge'],
  [[4309], 'battleRoyale/BattleRoyale', undefined, ''],
  [[5002, 5004, 5007], 'hero/familyCrest/familyCrest', undefined, '主角等级26级开启'],
  [[6002], 'dailyResource/DailyResourceShop'],
  [[501], 'guild/GuildList'],
  [[507], 'rank/RankGuild'],
  [[600, 601], 'wild/trial/Trial'],
  [[700, 704], 'manor/Manor'],
  [[701], 'manor/teahouse/ManorTeahouse'],
  [[702, 703], 'manor/institute/badge/BadgesSynthesis'],
  [[705], 'manor/hall/ManorHall', undefined, '主角等级18级开启'],
  [[706], 'manor/teahouse/ManorTeahouseLook'],
  [[1000, 1802], 'wild/larder/WildLarder'],
  [[1100], 'sports/Sports'],
  [[1200], 'sports/Point'],
  [[1201], 'sports/Classic'],
  [[1600], 'master/Master'],
  [[1800], 'wild/Wild'],
  [[1801], 'wild/findSweetMap/FindSweetMap'],
  [[1803, 2800], 'wild/worldBoss/WorldBoss'],
  [[2100, 4100, 4101, 4102], 'activity/activityCircle'],
  [[2400, 2401, 2402, 2403], 'timeHouse/TimeHouse'],
  [[2700, 2701, 2702], 'resonateTree/ResonateTree'],
  [[3311], 'activity/timeLimitGift'],
  [[3707], 'space/honour/Honour'],
  [[3800], 'warorder/Warorder'],
  [[3900, 3902], 'activity/activity'],
  [[3901, 4308], 'activity/loginWelfarePop'],
  [[5000], 'rank/RankElementTemple'],
  [[5001], 'wild/elementTemple/ElementTemple'],
  [[6001], 'activity/upstarGift/upstarGift'],
]

/** These lead somewhere only while their event runs, or only members of a guild. */
const sometimes = [500, 4303]

test('whatever the world leads to is known here', async () => {
  // Collects the actions of all tables: two columns and the links inside texts. Empty values and
  // zeros drop out, and numbers and strings are made alike before duplicates go. A number that
  // neither list above knows shows up in the failure.
  const named = [...(await loadTables()).values()].flatMap(({ rows }) =>
    rows.flatMap(row => [row.actId, row.actionId, ...linksIn(row.text)]),
  )
  const known = new Set([...jumps.flatMap(([actions]) => actions), ...sometimes])
  expect([...new Set(named.filter(Boolean).map(Number))].filter(action => !known.has(action))).toEqual([])
})

/** The jumps of a text that can be touched. */
const linksIn = (text: unknown) => [...String(text).matchAll(/param="0:(\d+)"/g)].map(([, action]) => action)

/** The window that the player looks at, and its tab. */
function inFront(): [string, number | undefined] {
  // Windows at the level of the bottom bar or above, such as overlays, do not count. Of the rest
  // the last one opened is taken as the front.
  const man = UIMan.doOpenList.filter(({ uiInfo }) => uiInfo.zIndex < UIZindex.BottomBar).at(-1)!
  return [man.prefabName, (man.ui as unknown as { tab?: Tab }).tab?.selectIndex]
}

async function inCity(): Promise<void> {
  // A negative destroyDelay marks windows that are left open here. The list is copied because
  // closing may change it.
  for (const man of [...UIMan.doOpenList]) if (man.uiInfo.destroyDelay >= 0) man.close()
  await client.open(Game.play.city)
}

async function jump(action: number): Promise<void> {
  GameAction.do(action)
  await client.settle()
}

// Compares with undefined and not by truth, because an empty text is a case too: the jump is
// refused without a word. Only the first action of each row is tried.
test.each(jumps.filter(([, , , refusal]) => refusal !== undefined))(
  'a new player learns why %j does not lead to %s yet, and stays in the city',
  async ([first], _window, _tabs, refusal) => {
    await inCity()
    // The client keeps the toasts of its whole run, so only those after this count belong to the
    // jump.
    const before = client.toasts().length
    await jump(first!)
    expect([...new Set(client.toasts().slice(before))]).toEqual(refusal ? [refusal] : [])
    expect(inFront()[0]).toBe('city/City')
    // The bottom bar must not have moved to the tab of the refused window either.
    const { mainType, tab0 } = Game.play.bottomBar.ui!
    expect([mainType, tab0.selectIndex]).toEqual([0, 0])
  },
)

/** How many of the city's doors wear a padlock, among those that open at some time. */
function padlocks(): number {
  let count = 0
  for (const { ui } of [Game.play.city, Game.play.bottomBar])
    ui!.node.walk(node => {
      const look = node.getComponent(LockedLook)
      // Doors whose look says closed are skipped, so they cannot keep the count above zero later.
      if (look?.padlock.active && !look.closed) count++
    })
  return count
}

test('doors that are locked look locked until they open', async () => {
  await inCity()
  expect(padlocks()).toBeGreaterThan(5)
  // These gains stay with the role. The refusals above would fail after them, and the tour below
  // would fail without them.
  for (const line of ['level 100', 'stage 300']) await client.gm(line)
  expect(padlocks()).toBe(0)
})

test('every jump leads to its window and tab: from the city, from another window, and when the window is open', async () => {
  for (const line of ['item 0 9 200000', 'item 0 0 500000']) await client.gm(line)
  // The manor is levelled and two of its buildings are opened first, since some of the jumps lead
  // into them. The currency for it comes from the commands above.
  for (const _ of [1, 2, 3]) Game.msg.sendSrv(MsgSrvManor.ManorLvUpReq)
  for (const buildingId of [ManorBuildingId.Teahouse, ManorBuildingId.Institute])
    Game.msg.sendSrv(MsgSrvManor.ManorOpenReq, { buildingId })
  // Misses are collected, so one run reports all of them and not just the first.
  const wrong: string[] = []
  for (const [actions, window, tabs] of jumps) {
    const look = (action: number, from: string) => {
      const [seen, tab] = inFront()
      // Tabs stand in the same order as the actions. For 401 in [400, 401, 402] with tabs [1, 0,
      // 0] the index is 1 and the wanted tab 0. Rows without tabs are checked for the window
      // alone.
      const wanted = tabs?.[actions.indexOf(action)]
      if (seen !== window || (tabs && tab !== wanted)) wrong.push(`${action} from ${from}: ${seen} ${tab}`)
    }
    for (const action of actions) {
      await inCity()
      await jump(action)
      look(action, 'the city')
      await inCity()
      // The second start has the bag lying over the city, which the target must get past.
      await client.open(Game.play.bag, ItemType.Prop)
      await jump(action)
      look(action, 'the bag')
    }
    // Nothing is closed in this round, so the window from the last action is still open. Going
    // backwards repeats that action first and then has to switch tabs within the open window: 402,
    // 401, 400 want the tabs 0, 0, 1.
    for (const action of [...actions].reverse()) {
      await jump(action)
      look(action, 'the same window')
    }
  }
  expect(wrong).toEqual([])
}, 240_000)

test('back from the window of a tab, the city is marked, so that the tab opens again', async () => {
  const { hero, master, zhuXian, dailyCopy, bottomBar } = Game.play
  for (const man of [hero, master, zhuXian, dailyCopy] as UIMan[]) {
    await inCity()
    await client.open(man)
    man.back()
    await client.settle()
    // Going back has to reset the bar as well. If it still pointed at the window just left,
    // touching that tab would change nothing.
    const { mainType, tab0 } = bottomBar.ui!
    expect([inFront()[0], mainType, tab0.selectIndex]).toEqual(['city/City', 0, 0])
  }
})
