/*
 * Walks through the strategy guide in a client: where resources come from, how the heroes compare,
 * and the recommended teams. The tests share `guide` and run in order. The first leaves the window
 * by following a link, the second opens it anew, and the third goes on in that same window. Cells
 * are found by their class in the view's tree, and each tap settles before anything is checked.
 */
import { afterAll, beforeAll, expect, test, vi } from 'vitest'
import type { Component, Node } from '#engine'
import { MsgSrvZhuXian } from '#game/base/msg/MsgDef'
import { Game } from '#game/Game'
import { TujianDetailMan } from '#game/play/hero/tujian/TujianDetailMan'
import { PositionBindingMan } from '#game/play/position/PositionBindingMan'
import { ZhuXianHeroStrategyMan } from '#game/play/zhuXian/strategy/ZhuXianHeroStrategyMan'
import type { ZhuXianHeroStrategyView } from '#game/play/zhuXian/strategy/ZhuXianHeroStrategyView'
import { ZhuXianHeroStronger } from '#game/play/zhuXian/strategy/ZhuXianHeroStronger'
import { ZhuXianRecLineupCell } from '#game/play/zhuXian/strategy/ZhuXianRecLineupCell'
import { ZhuXianResourceCell } from '#game/play/zhuXian/strategy/ZhuXianResourceCell'
import type { ZhuXianResourceGetCell } from '#game/play/zhuXian/strategy/ZhuXianResourceGetCell'
import { startClient, type TestClient } from '../client'

let client: TestClient
let guide: ZhuXianHeroStrategyView
beforeAll(async () => {
  vi.spyOn(console, 'log').mockImplementation(() => {})
  client = await startClient()
  await client.connect('坊主', 'level 30', 'stage 30')
  Game.play.guide.close()
  guide = await client.open(ZhuXianHeroStrategyMan.getIns())
})
afterAll(() => client.stop())

/**
 * Hidden cells are left out, so the result covers what the player can see at the moment, in the
 * order of the tree.
 */
const all = <C extends Component>(type: new () => C): C[] =>
  guide.node.getComponentsInChildren(type).filter(({ node }) => node.activeInHierarchy)
async function tap(node: Node): Promise<void> {
  client.tap(node)
  await client.settle()
}

test('it begins with what growth needs; one entry unfolds at a time and leads to where things come from', async () => {
  expect(guide.labTitle.string).toBe('资源获取')
  const [first, second] = all(ZhuXianResourceCell)
  await tap(first!.btnFold)
  // Unfolded, the entry reports a size of 266 + 3 * 144 = 698, and its inner part becomes visible.
  expect([first!.data.getSize(), first!.inner.active]).toEqual([266 + 3 * 144, true])
  await tap(second!.btnFold)
  // Unfolding the second entry has folded the first one again.
  expect([first!, second!].map(({ data }) => data.fold)).toEqual([true, false])
  // Following a link closes the guide and opens the daily copy window in its place.
  await tap((second!.ways.getCell(1) as ZhuXianResourceGetCell).btnGo)
  expect([ZhuXianHeroStrategyMan.getIns().opened, Game.play.dailyCopy.opened]).toEqual([false, true])
})

test('each hero of the team is compared once with the same hero of others', async () => {
  guide = await client.open(ZhuXianHeroStrategyMan.getIns())
  guide.tab.selectIndex = 0
  await client.settle()
  const [page] = all(ZhuXianHeroStronger)
  const [level] = page!.areas.datas
  expect(page!.heroes.datas.length).toBe(3)
  expect([level!.score, level!.maxScore > 10000, level!.totalCount > 5]).toEqual([0, true, true])
  // Going to the second hero and back again would show up as a third request if the first answer
  // were not kept.
  page!.heroes.selectIndex = 1
  await client.settle()
  page!.heroes.selectIndex = 0
  await client.settle()
  const asked = client.sent(MsgSrvZhuXian.HeroScoreStrategyReq).map(({ heroUid }) => heroUid)
  // Two requests are expected, in the order in which the heroes were shown. The `in` check narrows
  // the type; a hero without `uid` would give false and fail the comparison.
  expect(asked).toEqual(page!.heroes.datas.slice(0, 2).map(({ hero }) => 'uid' in hero && hero.uid))
})

test('a recommended team shows its camps, what it carries, and its heroes in full', async () => {
  guide.tab.selectIndex = 2
  await client.settle()
  const [first] = all(ZhuXianRecLineupCell)
  await tap(first!.clickNode)
  // The middle name is left open, while the two around it are fixed.
  expect([first!.subNode.active, first!.extras.datas.map(({ name }) => name)]).toEqual([
    true,
    ['千滚锅', expect.any(String), '家常便饭'],
  ])
  await tap(first!.leaves.node)
  expect(PositionBindingMan.getIns().opened).toBe(true)
  // Closed again so that it does not lie over the guide when the hero is tapped next.
  PositionBindingMan.getIns().close()
  await tap(first!.heroes.getCell(0)!.node)
  expect(TujianDetailMan.getIns().opened).toBe(true)
})
