/*
 * Checks the world map in a running client: where titles lie, which touches reach them, which
 * chapters are clouded and where the view opens. Touches go in as raw points, so the map itself
 * has to find what lies below them. The tests share one client, and the newcomer's test has to run
 * before the one that raises the stage. The last test looks only at the tables.
 */
import { afterAll, beforeAll, expect, test, vi } from 'vitest'
import { input, type Point } from '#engine'
import type { ZhuXianRow } from '#game/base/data/zhuXian/rows'
import { areas, MAP } from '#game/base/rules/worldMap'
import { TplType } from '#game/base/tpl/TplType'
import { Game } from '#game/Game'
import { ZhuXianChapterMan } from '#game/play/zhuXian/map/ZhuXianChapterMan'
import type { ZhuXianMapView } from '#game/play/zhuXian/map/ZhuXianMapView'
import { ZhuXianMapMan } from '#game/play/zhuXian/ZhuXianMapMan'
import { startClient, type TestClient } from '../client'

let client: TestClient
beforeAll(async () => {
  vi.spyOn(console, 'log').mockImplementation(() => {})
  client = await startClient()
  await client.connect()
  Game.play.guide.close()
})
afterAll(() => client.stop())

const open = () => client.open(ZhuXianMapMan.getIns())
/**
 * An active area node is a cloud, so this counts the chapters still covered.
 */
const clouds = (map: ZhuXianMapView) => map.areas.filter(({ node }) => node.active).length
/**
 * Title, words of the button and last part of the picture's path. The words are empty when the
 * button is hidden.
 */
const chapter = () => {
  const { labTitle, btnGo, labGo, picture } = ZhuXianChapterMan.getIns().ui!
  return [labTitle.string, btnGo.active ? labGo.string : '', picture.url.split('/').at(-1)]
}
/**
 * Sends a press and a release with a frame between them, instead of tapping a known node, so that
 * overlapping nodes compete for the touch as they would on a screen.
 */
async function touch(point: Point): Promise<void> {
  input.down(0, point)
  client.frames(16)
  input.up(0, point)
  await client.settle()
}

test('each title stands on its own land', async () => {
  const map = await open()
  // Counts the areas that contain the title's point: 0 would mean open ground, 2 an overlap.
  const found = areas.map(({ title }) => map.areas.filter(area => area.containsWorld(map.map.toWorld(title))).length)
  expect(found).toEqual(areas.map(() => 1))
})

test('a touch at either end of a title opens its chapter, also where the name reaches over other land', async () => {
  const map = await open()
  const opened: unknown[] = []
  // Replaced so that no chapter window opens and covers the map between touches; only the
  // parameters are kept.
  const asked = vi.spyOn(ZhuXianChapterMan.getIns(), 'open').mockImplementation(param => void opened.push(param))
  // Hidden for the time of the touches, so that it can't catch one meant for a title beneath it.
  map.btnHead.active = false
  for (const { node } of map.titles) {
    // Title positions count from the middle of the map with y upwards, the scroll offset from its
    // top left with y downwards, hence the opposite signs.
    map.scroll.scrollToOffset({ x: MAP.width / 2 + node.x - 540, y: MAP.height / 2 - node.y - 960 })
    // Must be read after scrolling, which moves the title in the world.
    const { x, y, width, height } = node.worldBox()
    // A title 200 wide is touched 6 and 194 from its left edge, at half its height.
    for (const share of [0.03, 0.97]) await touch({ x: x + width * share, y: y + height / 2 })
  }
  map.btnHead.active = true
  // The following tests open the real chapter window and need the mock gone.
  asked.mockRestore()
  // Two touches on each title give two equal entries, in the order of the titles.
  expect(opened).toEqual(map.titles.flatMap(({ data: { chapterId } }) => [{ chapterId }, { chapterId }]))
})

test('a newcomer sees the first chapter, and clouds over all others', async () => {
  const map = await open()
  expect([clouds(map), map.titles[0]!.lock.active, map.titles[1]!.lock.active]).toEqual([35, false, true])
  expect(map.titles[1]!.labName.string).toBe('第2章 醋溜湖畔')
  expect(map.continents.map(({ string }) => string)).toContain('冰镇群岛')
  client.tap(map.btnHead)
  await client.settle()
  expect(chapter()).toEqual(['第1章:灶火初燃', '前往', 'kitchen'])
  ZhuXianChapterMan.getIns().close()
  // A touch on clouded land still opens its chapter, but the button there only says that it is
  // closed.
  await touch(map.map.toWorld(areas[1]!.title))
  expect(chapter()).toEqual(['第2章:醋溜湖畔', '未开启', 'lake'])
  client.tap(ZhuXianChapterMan.getIns().ui!.btnGo)
  await client.settle()
  expect([client.toasts().at(-1), ZhuXianMapMan.getIns().opened]).toEqual(['未开启', true])
})

test('the map opens where the player is, also at its edge, and leads back to the story', async () => {
  // The end of the second chapter: nobody is in the third before its first victory.
  await client.gm('stage 80')
  await client.open(Game.play.zhuXian)
  let map = await open()
  // Two chapters are clear at stage 80, one cloud fewer than the 35 at the start.
  expect(clouds(map)).toBe(34)
  await client.open(ZhuXianChapterMan.getIns(), { chapterId: 1 })
  expect(chapter()[1]).toBe('')
  await client.open(ZhuXianChapterMan.getIns(), { chapterId: 2 })
  client.tap(ZhuXianChapterMan.getIns().ui!.btnGo)
  await client.settle()
  expect([ZhuXianMapMan.getIns().opened, Game.play.zhuXian.opened]).toEqual([false, true])
  await client.gm('stage 540')
  map = await open()
  // The map has to reach past the view on all four sides, or empty space would show at its edge.
  const { x, y, width, height } = map.map.worldBox()
  const view = map.scroll.view.worldBox()
  expect([clouds(map), x <= view.x, y <= view.y]).toEqual([0, true, true])
  expect([x + width >= view.x + view.width, y + height >= view.y + view.height]).toEqual([true, true])
})

test('each chapter promises what every stage of it drops', () => {
  // Joins both fields into one list in their order and skips empty ones: 'a#b' and nothing give a
  // and b.
  const dropsOf = ({ newdropRwd, dropRwd }: Pick<ZhuXianRow, 'newdropRwd' | 'dropRwd'>) =>
    [newdropRwd, dropRwd].flatMap(text => (text ? String(text).split('#') : []))
  for (const chapter of Game.tpl.getInfo(TplType.ZhuXianMap)) {
    const stages = Game.tpl.getInfo(TplType.ZhuXian, null, { chapterId: chapter.chapterId })
    // Equal stages collapse into one entry of the set. A stage with other drops would add a
    // second, and a chapter without stages would leave none, so both fail.
    expect([...new Set(stages.map(stage => String(dropsOf(stage))))]).toEqual([String(dropsOf(chapter))])
  }
})
