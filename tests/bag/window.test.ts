/*
 * Drives the bag window through a running test client. The whole suite shares one client, and
 * before each test the windows left open are closed. Tests put server messages straight on the
 * message bus, open the bag, and then read the tab, the buttons and the list of the page on show.
 * The last test fills the bag with 5,000 stacks and measures how long opening and scrolling take.
 */
import { afterAll, beforeAll, beforeEach, describe, expect, test, vi } from 'vitest'
import type { ItemRecord } from '#game/base/data/bag/records'
import { MsgSrvBag } from '#game/base/msg/MsgDef'
import type { MsgBody, MsgId } from '#game/base/msg/message'
import { UIMan } from '#game/base/ui/UIMan'
import { ItemType } from '#game/base/util/def/Type'
import { Game } from '#game/Game'
import type { BagParam, BagView } from '#game/play/bag/BagView'
import { BagPropView } from '#game/play/bag/prop/BagPropView'
import { PropTipMan } from '#game/play/bag/prop/PropTipMan'
import { startClient, type TestClient } from '../client'

let client: TestClient
beforeAll(async () => {
  vi.spyOn(console, 'log').mockImplementation(() => {})
  client = await startClient()
  await client.connect()
})
// Errors the client gathered in any of the tests show up here, so a failure at this point may
// belong to a test that itself passed.
afterAll(async () => {
  expect(client.errors).toEqual([])
  await client.stop()
})
// The loop runs over a copy, so a close that changes doOpenList cannot make it skip a window. The
// city stays open.
beforeEach(() => {
  for (const man of [...UIMan.doOpenList]) if (man !== Game.play.city) man.close()
})

/**
 * Runs the handlers as if the server had sent the message, without using the socket.
 */
const server = <K extends MsgId>(msg: K, body: MsgBody<K>) => Game.msg.exeMsg({ msg, body } as never)
const open = (param: BagParam = null) => client.open(Game.play.bag, param)
const pageOf = (view: BagView) =>
  view.node.getComponentsInChildren(BagPropView).find(page => page.node.activeInHierarchy)!
/**
 * The uid comes from the position: the first entry is p0, the second p1. The deletion further down
 * relies on that.
 */
const props = (...entries: [tid: number, num: number][]) =>
  entries.map(([tid, num], i) => ({ tid, num, uid: `p${i}` })) as ItemRecord[]

describe('the bag', () => {
  // Each row holds the opening parameter, the expected tab, and whether the sell and fenjie
  // buttons are active. The parameter may be a bare item type or an object with itemType.
  test.each([
    [null, 0, [true, false]],
    [ItemType.Hero, 0, [true, false]],
    [ItemType.Frag, 1, [false, true]],
    [{ itemType: ItemType.Badge }, 3, [false, true]],
    [ItemType.Equip, 2, [false, false]],
    [ItemType.Furniture, 8, [false, false]],
  ])('opened with %j shows tab %i', async (param, index, batch) => {
    // The client is shared, so earlier openings have already sent this request. Only the
    // difference counts: one per opening.
    const asked = client.sent(MsgSrvBag.FurInitReq).length
    const view = await open(param)
    expect(view.tab.selectIndex).toBe(index)
    expect([view.sell.node.active, view.fenjie.node.active]).toEqual(batch)
    expect(client.sent(MsgSrvBag.FurInitReq).length).toBe(asked + 1)
  })

  test('follows what comes and goes, and tells about a touched prop', async () => {
    server(MsgSrvBag.PropInitRec, { data: { list: props([100001, 5], [100021, 2]) } })
    const page = pageOf(await open())
    const shown = () => page.list.datas.map(({ tid, num }) => [tid, num])
    // The page does not keep the order of arrival: 100021 came second but stands first. Cell 1,
    // tapped below, is therefore 100001.
    expect(shown()).toEqual([
      [100021, 2],
      [100001, 5],
    ])
    client.tap(page.list.getCell(1)!)
    await client.settle()
    expect(PropTipMan.getIns().ui!.labName.string).toBe('灶心火种')
    server(MsgSrvBag.DeleteRec, { type: ItemType.Prop, uidList: ['p0', 'p1'] })
    client.frames(32)
    expect([shown(), page.empty!.active]).toEqual([[], true])
  })
})

test('a bag of 5,000 stacks opens and scrolls without a stall', async () => {
  const kinds = Game.tpl.getInfo('物品.基础物品').map(({ id }) => id as number)
  const list = Array.from({ length: 5000 }, (_, i) => ({ tid: kinds[i % kinds.length], num: i, uid: `s${i}` }))
  server(MsgSrvBag.PropInitRec, { data: { list: list as ItemRecord[] } })
  const { list: shown } = pageOf(await open())
  expect(shown.datas.length).toBe(5000)
  const times: number[] = []
  const timed = (action: () => void) => {
    const start = performance.now()
    action()
    client.frames(16)
    times.push(performance.now() - start)
  }
  timed(() => Game.play.bag.open())
  // Each of the 20 rows from 0 to 4750 gives eight samples. Only the first of them scrolls,
  // because i is 0 there; the other seven time the frames that follow. With the opening that makes
  // 161 samples, and index 144 of the sorted times lets 16 slower ones pass.
  for (let row = 0; row < 5000; row += 250) for (let i = 0; i < 8; i++) timed(() => i || shown.scrollTo(row))
  expect(shown.getCell(4750)!.data).toBe(shown.datas[4750])
  // A frame has 16 ms. A busy machine holds up some of them.
  const most = times.sort((a, b) => a - b)[Math.floor(times.length * 0.9)]
  expect(most).toBeLessThan(50)
})
