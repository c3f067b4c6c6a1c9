/*
 * Drives the hero bag in a running client against a test server: what it lists and in which order,
 * how the filter narrows it, which hero a tap opens and how room is bought. The player's heroes
 * are set up before the client connects, and the teams are written into the client's own data
 * before the window opens. One client and one window serve the tests in turn, so a filter or
 * handler left by one can still be there for the next.
 */
import { randomUUID } from 'node:crypto'
import { afterAll, beforeAll, expect, it, vi } from 'vitest'
import { MsgSrvBag } from '#game/base/msg/MsgDef'
import { Handler } from '#game/base/util/Handler'
import { Game } from '#game/modules'
import type { HeroFilter } from '#game/play/hero/filter/HeroFilter'
import { HeroBagView } from '#game/play/hero/HeroBagView'
import { HeroDevelopMan } from '#game/play/hero/HeroDevelopMan'
import type { HeroView } from '#game/play/hero/HeroView'
import { MsgBoxMan } from '#game/play/notice/MsgBoxMan'
import { heroes as cast } from '../../content/cast'
import { heroTid } from '../../content/stars'
import { startClient, type TestClient } from '../client'
import { find } from './find'

let client: TestClient
let window: HeroView
let bag: HeroBagView

beforeAll(async () => {
  client = await startClient()
  const { role } = client.server.world.enrol('坊主')
  // By uid, protoId, star and level. Weak a and d come first because they stand in teams 1 and 2;
  // then c with 6 stars, b with level 30, and e.
  role.heroes = [
    ['a', 10100, 3, 1],
    ['b', 10100, 3, 30],
    ['c', 20300, 6, 1],
    ['d', 20300, 3, 1],
    ['e', 40070, 3, 1],
  ].map(([uid, protoId, star, level]) => {
    const member = cast.find(hero => hero.protoId === protoId)!
    return { type: 1, uid: uid as string, tid: heroTid(member, star as number), level: level as number, grade: 0 }
  })
  role.items.push({ type: 0, tid: 1, num: 100, uid: randomUUID() })
  await client.connect()
  const team = (posNum: number, uid: string) => ({
    posNum,
    tid: 1,
    grids: [{ uid, pos: 1 }],
    haloType: 0,
    hallowType: 0,
    vehicleUid: '',
  })
  const positions = [team(1, 'a'), team(2, 'd')]
  Game.data.position.data = { 1000: { funcId: 1000, positions } }
  window = (await client.open('hero/Hero')) as HeroView
  bag = find(window.node, HeroBagView)
})
afterAll(() => client.stop())

const order = () => bag.list.datas.map(({ hero }) => hero.uid).join('')

it('lists the teams first, then the best, and filters', async () => {
  expect([order(), bag.labCount.string, bag.empty.active]).toEqual(['adcbe', '5/200', false])
  const { filter } = bag
  client.tap(filter.tabCamp.cells[2]!)
  expect(order()).toBe('dc')
  client.tap(filter.up!)
  expect(filter.tabJob.node.active).toBe(true)
  // Both filters apply together, and neither c nor d passes this one.
  client.tap(filter.tabJob.cells[6]!)
  expect([order(), bag.empty.active]).toEqual(['', true])
  // Leaving the tab and coming back clears the filter and folds the job row.
  window.tab.selectIndex = 1
  window.tab.selectIndex = 0
  await client.settle()
  expect([order(), filter.showAll]).toEqual(['adcbe', false])
})

it('leads to the hero that was touched, among those that are listed', async () => {
  const open = vi.spyOn(HeroDevelopMan.getIns(), 'open').mockImplementation(() => {})
  client.tap(bag.filter.tabCamp.cells[1]!)
  await client.settle()
  // Camp 1 leaves a and b, so cell 1 is b, and the filtered uids are handed on with it.
  client.tap(bag.list.getCell(1)!)
  expect(open).toHaveBeenCalledWith({ openUid: 'b', uids: ['a', 'b'] })
})

it('sells more room after a moment of thought', async () => {
  client.tap(bag.btnExpand)
  await client.settle()
  expect(client.sent(MsgSrvBag.KuoRongReq)).toEqual([])
  // Time has to pass before yes is tapped; until then nothing is sent.
  client.frames(10000)
  client.tap(MsgBoxMan.getIns().ui!.yes)
  await client.settle()
  expect([client.sent(MsgSrvBag.KuoRongReq), bag.labCount.string]).toEqual([[{ type: 1 }], '5/210'])
})

it('tells its owner of each choice, and of folding', () => {
  const filter: HeroFilter = bag.filter
  const heard: unknown[] = []
  // Both handlers are replaced, so whoever listened through the old ones hears nothing from here
  // on.
  filter.selectHandler = new Handler((...choice) => heard.push(choice))
  filter.foldHandler = new Handler(() => heard.push('fold'))
  filter.reset()
  filter.reset()
  filter.showAll = false
  client.tap(filter.tabCamp.cells[0]!)
  expect(heard).toEqual(['fold', [0, 0, 0], 'fold', [0, 0, 0]])
  // Cell 0 stays beside the given camps, and a filter of 0 brings back all seven cells.
  filter.setCampFilter([2, 5])
  const shown = () => filter.tabCamp.cells.flatMap(({ node }, camp) => (node.active ? camp : []))
  expect(shown()).toEqual([0, 2, 5])
  filter.setCampFilter([0])
  expect(shown()).toHaveLength(7)
})
