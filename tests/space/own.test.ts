/*
 * Checks the player's own page and the windows reached from it: decorations, honours, renaming,
 * home area, bonds and gift codes. One client and one role live through all the tests in order, so
 * cards, names and currency left by one are still there for the next; that is why several checks
 * compare against a count taken just before. Most steps send a request or tap a button, settle the
 * client, and then compare the client's data, the open windows and sometimes the role on the
 * server.
 */
import { afterAll, beforeAll, expect, test } from 'vitest'
import type { PropData } from '#game/base/data/bag/items'
import { MsgCliDecorate, MsgSrvBag, MsgSrvCommon, MsgSrvDecorate, MsgSrvHero } from '#game/base/msg/MsgDef'
import type { MsgBody, MsgId } from '#game/base/msg/message'
import { membersOf } from '#game/base/rules/bonds'
import { TplType } from '#game/base/tpl/TplType'
import { DotType } from '#game/base/util/def/DotType'
import { DecorateType, ItemType } from '#game/base/util/def/Type'
import { DotTool } from '#game/base/util/tool/DotTool'
import { Game } from '#game/modules'
import { PropTipMan } from '#game/play/bag/prop/PropTipMan'
import { MsgBoxMan } from '#game/play/notice/MsgBoxMan'
import { DecorateMan } from '#game/play/space/decorate/DecorateMan'
import { DecorateHeadView, DecorateTitleView } from '#game/play/space/decorate/pages'
import { timeLeft } from '#game/play/space/decorate/unlock'
import { GiftCodeMan } from '#game/play/space/giftCode/GiftCodeMan'
import { HonourGetMan } from '#game/play/space/honour/HonourGetMan'
import { HonourMan } from '#game/play/space/honour/HonourMan'
import { HonourTipMan } from '#game/play/space/honour/HonourTipMan'
import { RenameMan } from '#game/play/space/rename/RenameMan'
import { AreaSettingMan } from '#game/play/space/seting/AreaSettingMan'
import { propIds } from '../../content/goods'
import { startClient, type TestClient } from '../client'

let client: TestClient
/**
 * The lookup goes by the name used to connect and still finds the role after the rename test, when
 * its own name field reads 汤圆.
 */
const server = () => client.server.world.roles.of('坊主')[0]!
const numberOf = (type: number, tid: number) => Game.data.bag.getNum(type, tid)

/**
 * Feeds a message straight to the client's handlers, with no request before it, and waits until
 * its effects are through.
 */
async function hear<K extends MsgId>(msg: K, body: MsgBody<K>): Promise<void> {
  Game.msg.exeMsg({ msg, body } as never)
  await client.settle()
}

/**
 * Adds one card by a GM line first, so that the use request has something to spend.
 */
async function use(card: number): Promise<void> {
  await client.gm(`item 3 ${card} 1`)
  Game.msg.sendSrv(MsgSrvBag.ItemUseReq, { type: ItemType.Prop, tid: card, num: 1 })
  await client.settle()
}

beforeAll(async () => {
  client = await startClient()
  await client.connect('坊主', 'level 20', 'item 0 1 5000')
})
afterAll(() => client.stop())

test('a title from a card lights the way to it, strengthens heroes, and is worn', async () => {
  const { player, decorate } = Game.data
  const power = player.cp
  await use(propIds.titleCard)
  expect(decorate.isGotTitleForever(1001)).toBe(true)
  expect(player.cp).toBeGreaterThan(power)
  const { SpaceEnter, DecorateEnter, TitleEnter, HeadEnter } = DotType
  const lit = () => [SpaceEnter, DecorateEnter, TitleEnter, HeadEnter].map(dot => DotTool.isShow(dot))
  // The way to the title is lit at each of its three stages, while the entrance for heads beside
  // it stays dark.
  expect(lit()).toEqual([true, true, true, false])

  const space = await client.open(Game.play.space)
  expect(space.title.node.active).toBe(false)
  // Opening the window at index 3 counts as having seen the title, which puts out all the dots on
  // the way.
  const window = await client.open(DecorateMan.getIns(), { index: 3 })
  expect(lit()).toEqual([false, false, false, false])
  client.tap(window.node.getComponentInChildren(DecorateTitleView)!.btnWear)
  await client.settle()
  expect([DecorateMan.getIns().opened, player.title?.tid, server().player.title.tid]).toEqual([false, 1001, 1001])
  // The space window was opened before the title was put on, so it has to show it without being
  // opened again.
  expect(space.title.node.active).toBe(true)

  // Whoever uses a second card is asked first, and gets something else.
  const shards = numberOf(ItemType.Wealth, 1)
  await client.gm(`item 3 ${propIds.titleCard} 1`)
  const card = Game.data.bag.getItemList(ItemType.Prop)!.find(({ tid }) => tid === propIds.titleCard)
  // Goes through the client's own check instead of sending the request, because the question is
  // asked there. The card is still in the bag until yes is tapped, and then 100 of wealth 1 come
  // in its place.
  PropTipMan.getIns().usePropCheck(card as PropData, 1)
  await client.settle()
  expect(numberOf(ItemType.Prop, propIds.titleCard)).toBe(1)
  client.tap(MsgBoxMan.getIns().ui!.yes)
  await client.settle()
  expect(numberOf(ItemType.Wealth, 1)).toBe(shards + 100)
})

test('heads stand in order: the worn one, those that can be worn, and the others with what they take', async () => {
  await client.open(Game.play.space)
  const window = await client.open(DecorateMan.getIns(), { index: 1 })
  const page = window.node.getComponentInChildren(DecorateHeadView)!
  const entries = page.list.datas
  expect(entries[0]).toMatchObject({ use: true, tpl: { id: Game.data.player.headIcon!.tid } })
  const got = entries.map(entry => entry.got)
  // Holds only if no entry that is got follows one that isn't. The list needs at least one entry
  // not got, since indexOf would otherwise give -1 and the comparison would fail.
  expect(got.lastIndexOf(true)).toBeLessThan(got.indexOf(false))
  // By that order the last entry is one the player doesn't have, so the tip tells how to get it
  // and there is no button to wear it.
  page.list.selectIndex = entries.length - 1
  expect([page.labTip.string, page.btnWear.active]).toEqual([expect.stringMatching(/^获得食灵:./), false])
  DecorateMan.getIns().close()
})

test('what the server takes away is gone at once, and what has run out is not there for good', async () => {
  const { decorate, server } = Game.data
  const gone: unknown[] = []
  Game.msg.regMsg(MsgCliDecorate.DelateAvartar, gone, ({ body }) => gone.push(body))
  // An expiry in the future makes the avatar owned, but not owned for good.
  const item = { tid: 1002, expireTime: server.nowTime + 90000 }
  await hear(MsgSrvDecorate.ActiveRec, { type: DecorateType.Avatar, item })
  expect([decorate.isGotAvartar(1002), decorate.isGotAvartarForever(1002)]).toEqual([true, false])
  // An expiry of -1 reads as permanent. An expiry of 1 is long past and still reads as less than a
  // minute, not as a negative time.
  expect([item.expireTime, 1, -1].map(timeLeft)).toEqual(['小于一分钟', '小于一分钟', '永久'])
  // The tid 5 was not added here. The listener still hears once, with the whole list as it came.
  await hear(MsgSrvDecorate.DeleteRec, { type: DecorateType.Avatar, tids: [1002, 5] })
  expect([decorate.isGotAvartar(1002), gone]).toEqual([false, [{ tids: [1002, 5] }]])
})

test('an honour is announced, put on, taken off, and counts for the collection, whose prize comes once', async () => {
  await use(propIds.medalCards)
  expect(HonourGetMan.getIns().opened).toBe(true)
  HonourGetMan.getIns().close()
  const window = await client.open(HonourMan.getIns())
  expect(window.box.state).toBe(1)
  // The same button puts the honour on and takes it off, so the first call returns place 1 and the
  // second returns 0.
  const wear = async () => {
    const tip = await client.open(HonourTipMan.getIns(), { honor: Game.data.decorate.getHonor(101)!, type: 2 })
    client.tap(tip.btnWear)
    await client.settle()
    return Game.data.player.getHonorPos(101)
  }
  expect([await wear(), window.worn[0]!.labName.string]).toEqual([1, '熟客'])
  expect(await wear()).toBe(0)

  const shards = numberOf(ItemType.Wealth, 1)
  // Both requests leave before the client settles, so the second can't be held back by a window
  // that already shows the prize as taken. The wealth must grow by 100, not 200, and the box goes
  // from state 1 to 0.
  for (let times = 0; times < 2; times++) Game.msg.sendSrv(MsgSrvDecorate.GetHonorRwdReq)
  await client.settle()
  expect([numberOf(ItemType.Wealth, 1) - shards, window.box.state]).toEqual([100, 0])
})

test('a worn honour that nobody knows any more leaves its place empty', async () => {
  const space = await client.open(Game.play.space)
  // No honour has the tid 9999, so the first place has to fall back to its add sign instead of
  // showing an icon.
  await hear(MsgSrvDecorate.ChangeHonorRec, { pendants: { 1: { tid: 9999 } } })
  expect([space.honours[0]!.icon.node.active, space.honours[0]!.add.active]).toEqual([false, true])
})

test('the first new name is free, the next one costs, and none is lost with its window', async () => {
  // Tells whether the change was offered free, judged by the hidden cost, and what the player is
  // called afterwards.
  const rename = async (name: string) => {
    const window = await client.open(RenameMan.getIns())
    const free = !window.cost.node.active
    window.input.string = name
    client.tap(window.btnYes)
    // The window is closed and destroyed before the answer can arrive, so the new name must not
    // depend on the window still being there.
    RenameMan.getIns().close()
    RenameMan.getIns().destroyUI()
    await client.settle()
    return [free, Game.data.player.name]
  }
  const signs = () => numberOf(ItemType.Prop, propIds.renameCard)
  await client.gm(`item 3 ${propIds.renameCard} 2`)
  // Two cards stay two after the free change. The refused name <b> takes none either, and 汤圆 takes
  // one, which leaves the single card counted at the end.
  expect([await rename('面条'), signs()]).toEqual([[true, '面条'], 2])
  expect(await rename('<b>')).toEqual([false, '面条'])
  expect(await rename('汤圆')).toEqual([false, '汤圆'])
  expect([signs(), server().name]).toEqual([1, '汤圆'])
})

test('another province comes with its first city, and the choice stays', async () => {
  const window = await client.open(AreaSettingMan.getIns())
  client.tap(window.headProvince)
  await client.settle()
  // Cells count from 0, so cell 2 is province 3. The city 301 comes along without being picked,
  // and both travel in a single request.
  client.tap(window.provinces.getCell(2)!)
  await client.settle()
  expect([window.boxProvince.active, window.labCity.string]).toEqual([false, '竹楼'])
  expect([server().player.province, server().player.city]).toEqual([3, 301])
  expect(client.sent(MsgSrvDecorate.ChangeAreaReq)).toEqual([{ province: 3, city: 301 }])
  AreaSettingMan.getIns().close()
})

test('the own page tells how many bonds the player has joined, as others read it', async () => {
  const bond = Game.tpl.getInfo(TplType.TujianYoke)[0]!
  const [hero] = membersOf(bond)
  // Written into the server's record directly, before the request to activate the bond that this
  // hero belongs to.
  server().met[Number(hero)] = false
  Game.msg.sendSrv(MsgSrvHero.TujianYokeActiveReq, { tid: bond.id, protoId: hero! })
  await client.settle()
  const space = await client.open(Game.play.space)
  // The first digit may not be 0, so a page that still shows 0% fails.
  expect(space.labAtlas.string).toMatch(/^[1-9]\d*%$/)
  Game.play.space.close()
})

test('a gift code works once', async () => {
  for (let times = 0; times < 2; times++) {
    const window = await client.open(GiftCodeMan.getIns())
    window.input.string = '流动厨房'
    client.tap(window.btnYes)
    await client.settle()
  }
  // Both requests did go out, so it is the server's answer and not the window that keeps the card
  // count at one.
  expect(client.sent(MsgSrvCommon.GiftCodeReq)).toHaveLength(2)
  expect(numberOf(ItemType.Prop, propIds.frameCard)).toBe(1)
})
