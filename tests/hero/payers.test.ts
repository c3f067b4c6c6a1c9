/*
 * Plays the windows where heroes are paid with other heroes or items, by touch, with a real client
 * against a server in the same process. Goods are given on the server and reach the client through
 * messages, which is why nearly every step waits for the client to settle. The client and its role
 * are shared by all tests and the bag keeps growing, so they run in order and find newly given
 * heroes at the end of the list. The last test compares both sides after everything the earlier
 * ones did.
 */
import { afterAll, beforeAll, expect, it } from 'vitest'
import { MsgSrvFamilyCrest, MsgSrvGuild, MsgSrvHero } from '#game/base/msg/MsgDef'
import { HeroTool } from '#game/base/util/tool/HeroTool'
import { Game } from '#game/modules'
import { GetWayMan } from '#game/play/bag/getWay/GetWayMan'
import { GameAction } from '#game/play/common/GameAction'
import { FamilyCrestChooseMan } from '#game/play/hero/familyCrest/FamilyCrestChooseMan'
import { FamilyCrestUpLvMan } from '#game/play/hero/familyCrest/FamilyCrestUpLvMan'
import { HeroDevelopMan } from '#game/play/hero/HeroDevelopMan'
import { HeroTalentOnMan } from '#game/play/hero/talent/HeroTalentOnMan'
import { HeroTalentTipMan } from '#game/play/hero/talent/HeroTalentTipMan'
import { HeroTalentUnlockMan } from '#game/play/hero/talent/HeroTalentUnlockMan'
import { HeroUpStarCostMan } from '#game/play/hero/upStar/HeroUpStarCostMan'
import { HeroUpStarSuccMan } from '#game/play/hero/upStar/HeroUpStarSuccMan'
import { RewardMan } from '#game/play/notice/RewardMan'
import type { Role } from '../../server/feature'
import { give } from '../../server/goods/bag'
import { findHero } from '../../server/goods/owned'
import { powerOfHero } from '../../server/strength'
import { startClient, type TestClient } from '../client'

let client: TestClient
let role: Role

beforeAll(async () => {
  client = await startClient()
  await client.connect('坊主')
  role = client.server.world.enrol('坊主').role
  // The guide is closed before the first tap, so the tests drive the windows themselves.
  Game.play.guide.close()
})
afterAll(() => client.stop())

/**
 * Given on the server's side; settling lets the client's bag catch up before anything reads it.
 */
const gift = async (items: string) => {
  give(client.server.world.playerOf(role)!, items)
  await client.settle()
}
const tap = async (target: Parameters<TestClient['tap']>[0]) => {
  client.tap(target)
  await client.settle()
}
/**
 * uids holds the whole bag at the moment of opening, so gifts have to arrive first. Tab 1 shows
 * the stars and tab 2 the talents.
 */
const develop = (openUid: string, openTab: number) =>
  client.open(HeroDevelopMan.getIns(), { openUid, uids: Game.data.bag.hero.list.map(({ uid }) => uid!), openTab })

it('a new player stars a hero by touch with the two rice balls of the main line, and sees its power rise', async () => {
  const uid = role.heroes[0]!.uid
  await gift('0:0:2000#3:101330:3')
  const screen = await develop(uid, 1)
  // These objects are read again after each tap: the window stays open and updates its labels in
  // place.
  const { starView, labCP } = screen
  const before = Number(labCP.string)
  await tap(starView.starUp)
  expect([labCP.string, starView.dotUpStar.active]).toEqual([String(before), true])
  // Nothing is missing: it was not chosen.
  expect([client.toasts().at(-1), GetWayMan.getIns().opened]).toEqual(['先点“+”，选好谁来帮忙', false])

  await tap(starView.heroCostCells[0]!)
  const chooser = HeroUpStarCostMan.getIns()
  const { list, labNum, yes } = chooser.ui!
  // Three rice balls lie in the bag as one stack but fill three cells. The third tap is refused,
  // since two are enough.
  for (const index of [0, 1, 2]) client.tap(list.getCell(index)!)
  expect([labNum.string, client.toasts().at(-1)]).toEqual(['(2/2)', '选择数量已满'])
  await tap(yes)
  expect([chooser.opened, starView.heroCostCells[0]!.labNum.string]).toEqual([false, '2/2'])
  await tap(starView.starUp)
  const riceBall = { type: 3, tid: 101330, num: 1 }
  // Every chosen piece travels as an entry of its own with num 1, not as one entry with num 2. The
  // option for heroes is sent too, with an empty list, because rice balls cover the whole price.
  expect(client.sent(MsgSrvHero.StarUpReq).at(-1)?.list[0]).toEqual({
    uid,
    cs: { options: [{ type: 12, tid: 34, uidList: [] }] },
    dogCost: { items: [riceBall, riceBall] },
  })
  const result = HeroUpStarSuccMan.getIns()
  expect([result.opened, result.ui?.labOldCP.string]).toEqual([true, String(before)])
  expect(Number(labCP.string)).toBeGreaterThan(before)
  result.close()
  // The choice is cleared after a rise, so the next star starts from none chosen.
  expect(starView.heroCostCells[0]!.labNum.string).toBe('0/2')
})

it('picks the weakest copies by itself, never the hero nor those that are held, and shares them out', async () => {
  await gift('1:20104:1#1:20101:4')
  const bag = Game.data.bag.hero.list
  // The gift adds one hero and then four copies, so the last five entries are exactly these.
  const [hero, ...copies] = bag.slice(-5)
  copies.forEach((copy, index) => {
    // Levels run 9, 8, 7, 6 and are set on the client's and the server's record alike, or the
    // comparison of powers in the last test would fail.
    for (const known of [copy, findHero(role, copy.uid!)!]) known.level = 9 - index
  })
  // The weakest copy, at level 6, is held and must be passed over.
  copies[3]!.lock = { ownerUid: copies[3]!.uid!, manual: true }
  Object.assign(hero!.tpl, { costHero: '1:20101:1#1:20101:1', costHero1: '1:20101:2#11:9:1' })
  const { starView } = await develop(hero!.uid!, 1)
  // Four copies are asked for in three places and three are free, so the last place stays at 1 of
  // 2. No copy is counted in two places.
  expect(starView.heroCostCells.map(cell => cell.labNum.string)).toEqual(['1/1', '1/1', '1/2'])
  await tap(starView.starUp)
  const [{ cs } = { cs: null }] = client.sent(MsgSrvHero.StarUpReq).at(-1)!.list
  // Weakest first: levels 7, 8 and 9.
  expect(cs?.options.flatMap(({ uidList }) => uidList)).toEqual(
    [copies[2], copies[1], copies[0]].map(copy => copy!.uid),
  )
  HeroDevelopMan.getIns().close()
})

it('a jump leads to the crest of wood, which charges fill and a hero lifts', async () => {
  GameAction.do(5004)
  await client.settle()
  // The jump is refused for a new player and works once the level is 35.
  expect(Game.play.familyCrest.opened).toBe(false)
  await client.gm('level 35')
  await gift('0:0:900000#3:100049:90#3:101343:2')
  GameAction.do(5004)
  await client.settle()
  const view = Game.play.familyCrest.ui!
  expect([view.currentID, view.num.string]).toEqual([3, '0/100'])
  // Ten charges fill the crest. Then the button for charging gives way to the one for rising,
  // which wants a hero.
  for (let i = 0; i < 10; i++) await tap(view.btnNoteTo)
  expect([view.noteTo.active, view.upLV.active, view.attList.datas[0]?.value]).toEqual([false, true, 25 + 35])

  await tap(view.cost0)
  const chooser = FamilyCrestChooseMan.getIns()
  await tap(chooser.ui!.all)
  expect(chooser.ui!.labNum.string).toBe('1/1')
  chooser.close()
  expect(view.cost0.labNum.string).toBe('1/1')
  await tap(view.btnUpLV)
  const result = FamilyCrestUpLvMan.getIns()
  // The rise to level 4 announces 60 as the present value, the sum seen above, and 69 as the next.
  expect([result.ui?.newLevel.string, result.ui?.attrs.datas[0]]).toEqual(['4', { type: 1, value: 60, next: 69 }])
  result.close()
  expect(client.sent(MsgSrvFamilyCrest.FamilyCrestUpLvReq)).toHaveLength(1)
  await tap(view.close)
})

it('a hero pays for a talent slot with a copy of itself, and wears what the guild taught', async () => {
  await gift('0:0:900000#3:100048:90#1:20103:1#1:20102:2')
  // The gift ends with this hero and two of its copies, so it is third from the end.
  const hero = Game.data.bag.hero.list.at(-3)!
  // What the guild taught is set on both sides by hand: the server checks the wearing, the client
  // offers the choice.
  role.learnedTalents = { 2100: 2102 }
  role.guildLevel = 1
  Game.data.guild.myGuildData.talent.talentDic = { 2100: 2102, 2110: -1 }
  const { talentView } = await develop(hero.uid!, 2)
  await tap(talentView.cells[3]!)
  expect(client.toasts().at(-1)).toBe('食灵达到10星开启')
  await tap(talentView.cells[0]!)
  await tap(HeroTalentUnlockMan.getIns().ui!.btnUnlock)
  // The first cell is position 1 in mapPos, so cells count from 0 and positions from 1.
  expect([HeroTalentUnlockMan.getIns().opened, hero.talent?.mapPos]).toEqual([false, { 1: true }])
  RewardMan.getIns().close()

  await tap(talentView.cells[0]!)
  await tap(HeroTalentOnMan.getIns().ui!.sure)
  expect([talentView.cells[0]!.labName.string, HeroTalentOnMan.getIns().opened]).toEqual(['手起刀落Lv.2', false])
  await tap(talentView.cells[0]!)
  expect(HeroTalentTipMan.getIns().ui!.labLevel.string).toBe('2级')
  await tap(HeroTalentTipMan.getIns().ui!.btnOff)
  expect([client.sent(MsgSrvGuild.TalentOffReq).length, talentView.cells[0]!.plus.active]).toEqual([1, true])
})

it('crests, talents and stars count alike on both sides', () => {
  // Compared hero by hero, so both lists must also be in the same order.
  const powers = Game.data.bag.hero.list.map(hero => HeroTool.getAttrCP(hero).cp)
  expect(powers).toEqual(role.heroes.map(hero => powerOfHero(role, hero).cp))
})
