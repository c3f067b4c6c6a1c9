/*
 * Walks through the atlas as a player would: the card list, the detail window, its picture zoom
 * and the bonds, in a running client with a test server. The tests share one login, so cards met
 * and rewards taken carry over from one to the next, and the filter lives in Game.data.tujianData
 * beyond the view. Card lists fill up over frames, which is why opening the atlas or changing its
 * filter is followed by client.frames.
 */
import { afterAll, beforeAll, expect, it } from 'vitest'
import { input } from '#engine'
import { MsgSrvHero } from '#game/base/msg/MsgDef'
import { TplType } from '#game/base/tpl/TplType'
import { Game } from '#game/modules'
import { TujianArchivesMan } from '#game/play/hero/tujian/TujianArchivesMan'
import { TujianDetailMan } from '#game/play/hero/tujian/TujianDetailMan'
import { TujianView } from '#game/play/hero/tujian/TujianView'
import { TujianAttrShowMan } from '#game/play/hero/tujian/yoke/TujianAttrShowMan'
import { TujianYokeMan } from '#game/play/hero/tujian/yoke/TujianYokeMan'
import { YokeDetailMan } from '#game/play/hero/tujian/yoke/YokeDetailMan'
import { type YokeCell, YokeView } from '#game/play/hero/tujian/yoke/YokeView'
import { RewardMan } from '#game/play/notice/RewardMan'
import { startClient, type TestClient } from '../client'

let client: TestClient

beforeAll(async () => {
  client = await startClient()
  await client.connect('坊主', 'level 12')
  Game.play.guide.close()
})
afterAll(() => client.stop())

async function openAtlas(): Promise<TujianView> {
  const window = await client.open(Game.play.hero, { index: 1 })
  // Cards are made one a frame, so the list is complete only after enough frames have run.
  client.frames(2000)
  return window.node.getComponentInChildren(TujianView)!
}

const shownCards = (view: TujianView) => [...view.tujianList['itemDic'].values()]
const detail = () => TujianDetailMan.getIns()

it('makes one card a frame, leads to the present of whoever was met, and takes the dot away', async () => {
  const view = await openAtlas()
  expect(shownCards(view)).toHaveLength(30)
  expect(shownCards(view).filter(cell => !cell.grey.active)).toHaveLength(3)
  view.tujianList.show()
  client.frames(16)
  expect(view.tujianList.content.children).toHaveLength(1)
  client.frames(2000)

  const met = shownCards(view).find(cell => cell.data.hero.protoId === 40070)!
  // The card has to be in view to be tapped; the frames let the list catch up with the scrolling.
  view.tujianList.scrollView.scrollToOffset({ y: -met.node.y - 400 })
  client.frames(64)
  expect(met.dot.active).toBe(true)
  client.tap(met)
  await client.settle()
  const { roleView, tab } = detail().ui!
  expect([detail().card?.hero.protoId, tab.selectIndex, roleView.btnReward.active]).toEqual([40070, 1, true])
  client.tap(roleView.btnReward)
  await client.settle()
  expect([client.sent(MsgSrvHero.TujianRewardReq), RewardMan.getIns().opened]).toEqual([[{ protoId: 40070 }], true])
  RewardMan.getIns().close()
  expect([met.dot.active, roleView.btnReward.active]).toEqual([false, false])
  client.tap(roleView.btnArchives)
  await client.settle()
  expect(TujianArchivesMan.getIns().ui?.labDish.string).toBe('老面大馒头')
  TujianArchivesMan.getIns().close()
  detail().close()
})

it('stays where the player was when the filter changes', async () => {
  const { filter, tujianList } = await openAtlas()
  tujianList.scrollView.scrollToBottom()
  const { y } = tujianList.scrollView.offset
  tujianList.show()
  client.frames(2000)
  // Building the list anew must not move it: the offset from before still holds once the cards are
  // back.
  expect([y > 0, tujianList.scrollView.offset.y]).toEqual([true, y])
  filter.tabCamp.selectIndex = 2
  client.frames(2000)
  // Camp 2 has only five cards, so the old offset lies beyond the end and is cut to the new
  // maximum.
  expect(tujianList.scrollView.offset.y).toBe(tujianList.scrollView.maxOffset.y)
  filter.reset()
})

it('steps through the cards that the filter shows, and finds a character that it hides', async () => {
  const view = await openAtlas()
  view.filter.tabCamp.selectIndex = 2
  client.frames(1000)
  expect(shownCards(view)).toHaveLength(5)
  // Index 4 is the last of five, so there is no way further right.
  const window = await client.open(detail(), { type: 0, detailIdx: 4 })
  expect([window.leftBtn.active, window.rightBtn.active]).toEqual([true, false])
  client.tap(window.leftBtn)
  // The pattern wants the same number on both sides of the slash, such as 20/20.
  expect([detail().detailIdx, window.infoView.labLevel.string]).toEqual([3, expect.stringMatching(/^(\d+)\/\1$/)])
  // The filter still hides this character, so it has to be found by its protoId and not by a place
  // among the shown cards.
  detail().open({ protoId: 10100, type: 0, hideFuncBtn: true })
  await client.settle()
  expect([detail().card?.hero.protoId, window.leftBtn.active]).toEqual([10100, false])
  detail().close()
  Game.play.hero.close()
  // Closing the hero window clears the filter, so the next test sees all cards.
  expect(Game.data.tujianData.filterData.camp).toBe(0)
})

it('shows every character in its own clothes first', async () => {
  const cards = Game.data.tujianData.getDetailData()
  const [first, second] = Game.tpl.getInfo(TplType.HeroSkin).map(({ heroProtoId }) => heroProtoId)
  const window = await client.open(detail(), { type: 1, protoId: first })
  const { list } = window.roleView
  list.selectIndex = 1
  // Standing one before the second hero, a single step right lands on it. The choice of index 1
  // made for the first hero must not carry over.
  detail().detailIdx = cards.findIndex(({ hero }) => hero.protoId === second) - 1
  client.tap(window.rightBtn)
  expect([list.datas[1]?.protoId, list.selectIndex]).toEqual([second, 0])
  detail().close()
})

it('lets fingers size and move the picture', async () => {
  const window = await client.open(detail(), { protoId: 20100, type: 0 })
  const { zoom } = window
  for (let i = 0; i < 10; i++) client.tap(zoom.btnAdd)
  expect([zoom.roleImg.scale, zoom.slider.progress]).toEqual([1.2, 1])
  const { x, y, width, height } = zoom.roleClick.worldBox()
  const at = (dx: number) => ({ x: x + width / 2 + dx, y: y + height / 2 })
  input.down(0, at(-100))
  input.down(1, at(100))
  // The fingers start 200 apart and end 120 apart, a ratio of 0.6, so the scale goes from its
  // upper limit of 1.2 to 0.72.
  input.move(1, at(100))
  input.move(1, at(20))
  expect(zoom.roleImg.scale).toBeCloseTo(0.72)
  // Both fingers must be up, or the next press would still belong to the pinch.
  input.up(1, at(20))
  input.up(0, at(-100))
  const from = zoom.roleImg.x
  input.down(0, at(0))
  input.move(0, at(60))
  input.up(0, at(60))
  // The picture follows the finger one to one, even at scale 0.72.
  expect(zoom.roleImg.x - from).toBe(60)
  detail().close()
})

it('activates the members of a bond one by one, and pays for a complete one', async () => {
  const { role } = client.server.world.enrol('坊主')
  const page = (await client.open(TujianYokeMan.getIns())).node.getComponentInChildren(YokeView)!
  const cell = page.list.getCell(0)!
  client.tap(cell)
  await client.settle()
  const bond = YokeDetailMan.getIns().ui!
  expect([bond.labProgress.string, bond.btnAttr.active]).toEqual(['0/3', false])
  // The bond is not complete yet: this tap sends nothing, as the single request counted at the end
  // shows.
  client.tap(bond.btnReward)
  const stranger = await client.open(TujianAttrShowMan.getIns(), { tid: 1, protoId: '50200' })
  client.tap(stranger.btnActive)
  await client.settle()
  expect([client.toasts().at(-1), TujianAttrShowMan.getIns().opened]).toEqual(['还没见过这位食灵，先请来坐坐', true])
  // The meeting is written on both sides, since no message carries it from server to client here.
  // 40070 was met from the start.
  for (const protoId of [50200, 40200]) {
    role.met[protoId] = false
    Game.data.tujianData.tujianNewRec({ protoId })
  }
  for (const protoId of ['40070', '50200', '40200']) {
    const preview = await client.open(TujianAttrShowMan.getIns(), { tid: 1, protoId })
    const [attack] = preview.list.datas
    expect(attack!.value - attack!.old!).toBe(6)
    client.tap(preview.btnActive)
    await client.settle()
    expect(TujianAttrShowMan.getIns().opened).toBe(false)
  }
  expect([bond.labProgress.string, bond.dotReward.active, bond.btnAttr.active]).toEqual(['3/3', true, true])
  client.tap(bond.btnReward)
  await client.settle()
  RewardMan.getIns().close()
  // The reward is already taken, so this tap brings a toast and no second request.
  client.tap(bond.btnReward)
  expect(client.sent(MsgSrvHero.TujianYokeRewardReq)).toEqual([{ tid: 1 }])
  expect(client.toasts().slice(-1)).toEqual(['已领取过奖励'])
  YokeDetailMan.getIns().close()
  // The list underneath learned of it, and leads to the same bond.
  expect((page.list.getCell(0) as YokeCell).labProgress.string).toBe('100%')
})
