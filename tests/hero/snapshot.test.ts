/*
 * Covers the windows that show a hero's values: a hero of another player, the list of attributes
 * and the chart of abilities. The first is opened with a hand-made hero, so what it shows must
 * come from that data and not from the player's own bag. The tests share one connected client.
 */
import { afterAll, beforeAll, expect, it } from 'vitest'
import { TplType } from '#game/base/tpl/TplType'
import { GridTool } from '#game/base/util/grid/GridTool'
import { Game } from '#game/modules'
import { HeroAttrMan } from '#game/play/hero/attr/HeroAttrMan'
import { attrsOfGroup } from '#game/play/hero/attr/HeroAttrView'
import type { HeroOBView } from '#game/play/hero/ob/HeroOBView'
import type { HeroRadarChartView } from '#game/play/hero/radarChart/HeroRadarChartView'
import { startClient, type TestClient } from '../client'

let client: TestClient

beforeAll(async () => {
  client = await startClient()
  await client.connect()
})
afterAll(() => client.stop())

/**
 * Four different numbers, so a level shown in the wrong row would be noticed.
 */
const bg = { worldTreeLevel: 2, worldTreeJobLevel: 3, talentLevel: 4, guildLevel: 5 }

it('shows a hero that somebody else owns, as its server measured it', async () => {
  const view = (await client.open('hero/HeroOB', {
    hero: {
      tid: 20301,
      level: 12,
      grade: 0,
      power: 777,
      equipsOn: { equipMap: { 3: { uid: 'e', tid: 233 } } },
      talentOn: { map: { 2: 5, 4: 6 }, mapPos: {} },
    },
    bg,
  })) as HeroOBView
  // Power 777 is taken as sent. No attributes came with it, so all four read 0 instead of being
  // worked out here.
  expect([view.labCP.string, view.labLevel.string, view.labMaxLevel.string]).toEqual(['777', '12', '/20级'])
  expect(view.attrs.map(label => label.string)).toEqual(['0', '0', '0', '0'])
  // What is worn moves up to the first places.
  const icons = view.equips.node.children.map(cell => cell.children.some(ctn => GridTool.getChildGrid(ctn)))
  // The piece is worn at place 3 but shown first.
  expect(icons).toEqual([true, false, false, false])
  // Talents from places 2 and 4 close up in order, and tid 0 fills the rest up to four.
  expect(view.talents.datas).toEqual([{ tid: 5 }, { tid: 6 }, { tid: 0 }, { tid: 0 }])

  client.tap(view.btnAttr)
  await client.settle()
  const panel = HeroAttrMan.getIns().ui!
  // The rows follow the order tree, job's tree, guild, talents, which is why 5 stands before 4.
  expect(panel.addList.datas.map(({ level, openParam }) => [level, openParam])).toEqual([[2, undefined], [3, 3], [5, undefined], [4, undefined]]) // biome-ignore format: one glance
})

it('lists every attribute, with what everybody has from the start', () => {
  const special = Object.fromEntries(attrsOfGroup(2, { 10: 50 }).map(({ type, value }) => [type, value]))
  // Attribute 10 starts at 10000 and gains 50, 30 has 15000 without any gain, and 5 starts from
  // nothing. Group 1 below adds no start of its own.
  expect([special[10], special[30], special[5]]).toEqual([10050, 15000, 0])
  expect(attrsOfGroup(1, { 2: 7 }).map(({ value }) => value)).toEqual([0, 7, 0, 0])
})

it('draws abilities on six axes, the first one up', async () => {
  const row = Game.tpl.getInfo(TplType.HeroRadarChart, 20300)!
  const view = (await client.open('hero/HeroRadarChart', { protoId: 20300 })) as HeroRadarChartView
  // About 31.2, the height that an ability of 2 reaches on its axis.
  const unit = 54 / Math.sqrt(3)
  expect(view.dots[0]!.x).toBeCloseTo(0)
  expect(view.dots[0]!.y).toBeCloseTo((row.a1 / 2) * unit)
  // The fourth axis points straight down, so its value is negated.
  expect(view.dots[3]!.y).toBeCloseTo((-row.a4 / 2) * unit)
  expect(view.pen.shapes.filter(({ fill }) => fill)).toHaveLength(1)
  // A character without a row must also wipe the chart drawn before, since the view is the same.
  await client.open('hero/HeroRadarChart', { protoId: 1 })
  expect(view.pen.shapes).toEqual([])
})
