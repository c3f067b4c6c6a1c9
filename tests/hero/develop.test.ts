/*
 * Plays through raising heroes in a running client with a test server: level, grade, equipment and
 * stepping between heroes. The tests run in order on one player and build on each other: the first
 * brings the heroes to level 20, which the grade test needs. Gifts go in on the server's side
 * through gift, and toHeroes takes the player's way to the screen. Where offered and the tutorial
 * test write to heroes directly, they put the old values back.
 */
import { afterAll, beforeAll, expect, it } from 'vitest'
import { Label } from '#engine'
import type { HeroData } from '#game/base/data/bag/HeroData'
import { MsgSrvBattle, MsgSrvHero } from '#game/base/msg/MsgDef'
import type { TplRow } from '#game/base/tpl/rows'
import { TplType } from '#game/base/tpl/TplType'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/modules'
import { BattleLoseMan } from '#game/play/battle/lose/BattleLoseMan'
import { BattleWinMan } from '#game/play/battle/win/BattleWinMan'
import { CPAddMan } from '#game/play/cp/CPAddMan'
import { HeroBagView } from '#game/play/hero/HeroBagView'
import { HeroDevelopMan } from '#game/play/hero/HeroDevelopMan'
import { HeroNewSkillMan } from '#game/play/hero/skill/HeroNewSkillMan'
import { HeroUpGradeMan } from '#game/play/hero/upGrade/HeroUpGradeMan'
import { HeroUpGradeSuccMan } from '#game/play/hero/upGrade/HeroUpGradeSuccMan'
import type { HeroUpLevelView } from '#game/play/hero/upLevel/HeroUpLevelView'
import { RewardMan } from '#game/play/notice/RewardMan'
import type { Role } from '../../server/feature'
import { give } from '../../server/goods/bag'
import { startClient, type TestClient } from '../client'
import { depart } from '../position/depart'
import { find } from './find'

type LevelRow = TplRow<typeof TplType.HeroLevel>

let client: TestClient
let role: Role

beforeAll(async () => {
  client = await startClient()
  role = client.server.world.enrol('坊主').role
  role.stage = 5
  await client.connect()
  Game.play.guide.close()
})
afterAll(() => client.stop())

/**
 * Items are written type:tid:num and joined by #. The role must be online, since playerOf has to
 * find its player.
 */
const gift = async (items: string) => {
  give(client.server.world.playerOf(role)!, items)
  await client.settle()
}

async function fight(): Promise<'won' | 'lost'> {
  const home = await client.open(Game.play.zhuXian)
  await depart(client, home.btnBattle)
  Game.msg.sendSrv(MsgSrvBattle.ResultReq, { funcId: 1000, skip: true })
  await client.settle()
  // Whatever is not an open win window counts as lost, even a fight that never started.
  const result = BattleWinMan.getIns().opened ? 'won' : 'lost'
  // Both are closed because either may be open, and a window left behind could get in the way of
  // the next steps.
  BattleWinMan.getIns().close()
  BattleLoseMan.getIns().close()
  await client.settle()
  return result
}

/** The way that a player takes: the heroes' tab, and the first card. */
async function toHeroes() {
  Game.play.city.open()
  await client.settle()
  client.tap(Game.play.bottomBar.ui!.tab0.cells[1]!)
  await client.settle()
  client.tap(find(Game.play.hero.ui!.node, HeroBagView).list.getCell(0)!)
  await client.settle()
  return HeroDevelopMan.getIns().ui!
}

it('a new player feeds the heroes by touch, sees them grow stronger, and wins what was lost before', async () => {
  // The baseline: the same fight is repeated at the end, and feeding the heroes is all that
  // happens in between.
  expect(await fight()).toBe('lost')
  await gift('0:0:200000#0:4:200000')
  const screen = await toHeroes()
  const [power, button] = [Number(screen.labCP.string), screen.levelView.lvUp]
  client.tap(button)
  await client.settle()
  expect([screen.levelView.labLevel.string, CPAddMan.getIns().opened]).toEqual(['Lv.6', true])
  expect(Number(screen.labCP.string)).toBeGreaterThan(power * 1.2)
  for (const _ of role.heroes) {
    // The button goes away at level 20, where a higher grade is needed. It stays when money runs
    // out, so the gift must cover all the levels or this loop would not end.
    while (screen.levelView.lvUp.node.active) {
      client.tap(button)
      await client.settle()
    }
    // The last hero has no right arrow, so the final round stays on it.
    if (screen.btnRight.active) client.tap(screen.btnRight)
    await client.settle()
  }
  expect(role.heroes.map(({ level }) => level)).toEqual([20, 20, 20])
  expect(await fight()).toBe('won')
})

it('a tutorial leads from the city to the first spoonful', async () => {
  const { guide, city, bottomBar, hero } = Game.play
  city.open()
  guide.open({ group: 5 })
  await client.settle()
  // A reward window comes up while the guide runs; the guide must carry on once it is closed.
  Game.play.notice.showReward({ res: { items: [{ type: 0, tid: 1, num: 2 }] } })
  await client.settle()
  RewardMan.getIns().close()
  await client.settle()
  const asked = () => client.sent(MsgSrvHero.LevelUpReq).length
  const before = asked()
  const level = role.heroes.map(({ level }) => level)
  // Both the client's and the server's heroes go down to 1, since at level 20 there is no level
  // button for the guide to lead to.
  for (const owned of Game.data.bag.hero.list) owned.level = 1
  for (const owned of role.heroes) owned.level = 1
  client.tap(bottomBar.ui!.tab0.cells[1]!)
  await client.settle()
  // Only what the hand points at can be touched.
  client.tap(find(hero.ui!.node, HeroBagView).list.getCell(1)!)
  await client.settle()
  expect(HeroDevelopMan.getIns().opened).toBe(false)
  client.tap(find(hero.ui!.node, HeroBagView).list.getCell(0)!)
  await client.settle()
  client.tap(HeroDevelopMan.getIns().ui!.levelView.lvUp)
  await client.settle()
  expect([asked() - before, guide.opened]).toEqual([1, false])
  // Later tests need the old levels. They were all 20, so one array by index fits both lists.
  role.heroes.forEach((owned, index) => void (owned.level = level[index]!))
  Game.data.bag.hero.list.forEach((owned, index) => void (owned.level = level[index]!))
})

it('a hero that ate its fill rises to the next grade, and shows what it learnt', async () => {
  await gift('3:100001:100')
  const { levelView } = await toHeroes()
  expect([levelView.gradeUp.active, levelView.dotGrade.active]).toEqual([true, true])
  client.tap(levelView.gradeUp)
  await client.settle()
  const window = HeroUpGradeMan.getIns().ui!
  // The labels show level limits: 20 for this grade, 40 for the next.
  expect([window.labCurLevel.string, window.labNextLevel.string, window.skillNode.active]).toEqual(['20', '40', true])
  client.tap(window.btnUp)
  await client.settle()
  const result = HeroUpGradeSuccMan.getIns()
  expect([HeroUpGradeMan.getIns().opened, result.opened, result.ui?.labNewLevel.string]).toEqual([false, true, '40'])
  // The window for the new skill comes only after the success window is closed.
  result.close()
  await client.settle()
  expect(HeroNewSkillMan.getIns().opened).toBe(true)
  HeroNewSkillMan.getIns().close()
})

/** What the level page offers a hero with these values and that much money and experience. */
async function offered(values: Partial<HeroData>, [money, heroExp]: number[]) {
  const hero = Game.data.bag.hero.list[0]!
  // hero is the live object in the client's bag, so the values about to be overwritten are kept
  // and put back below.
  const { level, grade, shareLevel } = hero
  // Wealth, unlike the hero's values, is not put back; each call sets both amounts anew.
  for (const [tid, num] of [[0, money], [4, heroExp]] as const) // biome-ignore format: one glance
    Game.data.bag.wealth.list.find(item => item.tid === tid)!.num = num
  Object.assign(hero, values)
  const view: HeroUpLevelView = HeroDevelopMan.getIns().ui!.levelView
  view.setData(hero)
  const { lvUp, gradeUp, dotLv, cost } = view
  // A hidden cost row is read as no prices, whatever its data still holds.
  const prices = cost.node.active ? cost.datas.map(item => (item as { num: number }).num) : []
  const answer = {
    button: lvUp.node.active && find(lvUp.node, Label).string,
    grade: gradeUp.active,
    dot: dotLv.active,
    prices,
  }
  Object.assign(hero, { level, grade, shareLevel })
  return answer
}

it('the level button says what a press brings', async () => {
  await toHeroes()
  const fresh = { level: 1, grade: 0 }
  const offer = (button: string | false, dot = false, prices: number[] = []) => ({
    button,
    dot,
    prices,
    grade: !button,
  })
  // A row holds the price of reaching its level, so rows 2 and 3 are what a level 1 hero pays
  // next.
  const [two, three] = [2, 3].map(level => Game.tpl.getInfo(TplType.HeroLevel, level)!) as [LevelRow, LevelRow]
  const both = [two.heroExp + three.heroExp, two.m0 + three.m0]
  // The money covers exactly both rows, so one press brings two levels for the sum of their
  // prices.
  expect(await offered(fresh, [both[1]!, 1e6])).toEqual(offer('升2级', true, both))
  expect(await offered(fresh, [two.m0, 1e6])).toEqual(offer('升级', true, [two.heroExp, two.m0]))
  // Without money the price of one level still shows, but the dot does not.
  expect(await offered(fresh, [0, 0])).toEqual(offer('升级', false, [two.heroExp, two.m0]))
  expect(await offered({ level: 20, grade: 0 }, [1e6, 1e6])).toEqual(offer(false))
  const { maxGrade, maxLevel } = Game.data.bag.hero.list[0]!.tpl
  expect(await offered({ level: maxLevel, grade: maxGrade }, [1e6, 1e6])).toEqual(offer('前往升星'))
  // A shared level turns the button into a way to another place, however much money there is.
  expect(await offered({ shareLevel: 50 }, [1e6, 1e6])).toEqual(offer('前往世界之树'))
})

it('one touch puts on the best that fits, another takes it off', async () => {
  const screen = await toHeroes()
  const { levelView } = screen
  const { uid, tpl } = Game.data.bag.hero.list.find(({ tpl }) => LangTool.getStr(tpl.name) === screen.labName.string)!
  // One item in each of two qualities for the hero's job: with job 3 these are tids 131 and 231,
  // and 231 is the one to be worn.
  await gift([1, 2].map(quality => `2:${quality}${tpl.job}1:1`).join('#'))
  const power = () => Number(screen.labCP.string)
  const bare = power()
  client.tap(levelView.onAll)
  await client.settle()
  expect(power()).toBeGreaterThan(bare)
  const worn = () => Object.values(role.heroes.find(hero => hero.uid === uid)!.equipsOn?.equipMap ?? {})
  expect(worn().map(({ tid }) => tid)).toEqual([Number(`2${tpl.job}1`)])
  // Nothing better is left to put on, so this tap sends no second request.
  client.tap(levelView.onAll)
  expect(client.sent(MsgSrvHero.EquipOnReq)).toHaveLength(1)
  client.tap(levelView.offAll)
  await client.settle()
  expect([worn(), power()]).toEqual([[], bare])
})

it('steps through the heroes that are still there, and hides tabs that one cannot have', async () => {
  const [first, second] = Game.data.bag.hero.list.map(({ uid }) => uid!)
  const open = (openUid: string, uids: string[]) => client.open(HeroDevelopMan.getIns(), { openUid, uids, openTab: 1 })
  // A uid that is not in the bag is dropped, so the first hero gets no left arrow although 'gone'
  // stands before it.
  const screen = await open(second!, ['gone', first!, second!])
  expect([screen.btnLeft.active, screen.btnRight.active, screen.tab.selectIndex]).toEqual([true, false, 1])
  client.tap(screen.btnLeft)
  await client.settle()
  expect([screen.btnLeft.active, screen.btnRight.active]).toEqual([false, true])
  const { tpl } = Game.data.bag.hero.getItem(second!)!
  const { nextId } = tpl
  // nextId sits on the template row, not on the hero, and has to be put back below. Without it
  // tabs 1 and 2 vanish, and the selection falls back from 1 to 0.
  tpl.nextId = null
  client.tap(screen.btnRight)
  await client.settle()
  expect([screen.tab.selectIndex, screen.tab.cells[1]!.node.active, screen.tab.cells[2]!.node.active]).toEqual([
    0,
    false,
    false,
  ])
  tpl.nextId = nextId
  // With no listed hero left to show, the player gets a toast.
  await open('gone', ['gone'])
  expect(client.toasts().at(-1)).toBe('没有可供查看的英雄')
})
