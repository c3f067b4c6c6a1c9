/*
 * Measures how long frames take while the hero list and the atlas are swiped, with a bag of 300
 * heroes. One client serves both tests, and the second switches the tab of the same window. Each
 * list is swiped once unmeasured, so that building its cells does not count. Times are real
 * milliseconds, and longest filters out delays that come from the machine.
 */
import { randomUUID } from 'node:crypto'
import { afterAll, beforeAll, expect, it } from 'vitest'
import { input, live, type Node } from '#engine'
import { HeroBagView } from '#game/play/hero/HeroBagView'
import type { HeroView } from '#game/play/hero/HeroView'
import { TujianView } from '#game/play/hero/tujian/TujianView'
import { heroes as cast } from '../../content/cast'
import { heroTid, starsOf } from '../../content/stars'
import { startClient, type TestClient } from '../client'
import { find } from './find'

const FRAME_LIMIT_MS = 16
let client: TestClient
let window: HeroView
let bag: HeroBagView

beforeAll(async () => {
  client = await startClient()
  const { role } = client.server.world.enrol('坊主')
  // Replaced before the client connects, so it receives all 300 at once. The remainders spread
  // characters, seven star steps and levels 1 to 50 over the list; each character must have at
  // least seven steps.
  role.heroes = Array.from({ length: 300 }, (_, index) => {
    const member = cast[index % cast.length]!
    const star = starsOf(member)[index % 7]!
    return { type: 1, uid: randomUUID(), tid: heroTid(member, star), level: 1 + (index % 50), grade: 0 }
  })
  await client.connect()
  window = (await client.open('hero/Hero')) as HeroView
  bag = find(window.node, HeroBagView)
})
afterAll(() => client.stop())

function frame(): number {
  const start = performance.now()
  client.frames(16)
  return performance.now() - start
}

/** Milliseconds of each frame of a few swipes down a list and back up. */
function swipe({ worldPosition: { x, y } }: Node): number[] {
  const times: number[] = []
  // Each swipe travels 600 around the middle of the list in six moves, then gets 40 frames to run
  // out. Eight swipes make 8 * (6 + 40) = 368 times, and going back as far as it went lets the
  // next round start from the same place.
  for (const way of [1, 1, 1, 1, -1, -1, -1, -1]) {
    input.down(0, { x, y: y - 300 * way })
    for (let step = 1; step <= 6; step++) {
      input.move(0, { x, y: y + (step - 3) * 100 * way })
      times.push(frame())
    }
    input.up(0, { x, y: y + 300 * way })
    for (let i = 0; i < 40; i++) times.push(frame())
  }
  return times
}

/** The longest frame. Each round does the same: what holds a frame up in one of them alone is the machine. */
function longest(list: Node): number {
  const rounds = [1, 2, 3, 4, 5].map(() => swipe(list))
  // Takes the quickest of five rounds for each frame, then the slowest of those. A frame of 30 ms
  // in one round and 4 in the others counts as 4. This needs rounds of equal length, so that an
  // index means the same moment.
  return Math.max(...rounds[0]!.map((_, index) => Math.min(...rounds.map(times => times[index]!))))
}

it('300 heroes scroll without a slow frame, in the cells that are there', () => {
  const { node } = bag.list
  swipe(node)
  // Copies the number, which is then compared with the live count: scrolling must reuse cells and
  // not build one for each hero.
  const { nodes } = live
  expect(longest(node)).toBeLessThan(FRAME_LIMIT_MS)
  expect(live.nodes - nodes).toBeLessThan(60)
})

it('the atlas scrolls through all characters without a slow frame', async () => {
  window.tab.selectIndex = 1
  await client.settle()
  // Gives the atlas time to fill, so that more children than characters are there before anything
  // is measured.
  client.frames(3000)
  const { tujianList } = find(window.node, TujianView)
  expect(tujianList.content.children.length).toBeGreaterThan(cast.length)
  swipe(tujianList.node)
  expect(longest(tujianList.node)).toBeLessThan(FRAME_LIMIT_MS)
})
