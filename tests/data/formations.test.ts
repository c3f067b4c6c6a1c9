/*
 * Exercises reading, repairing and emptying stored formations, and turning compact template text
 * into enemy line-ups and gear. The set-up builds fresh tables and a bag of three heroes before
 * each test, and tests then assign position.data directly, as if the server had sent it. What a
 * read returns depends on three things together: the stored teams, the rows of PositionSet and the
 * story progress in zhuXian.id.
 */
import { beforeEach, expect, it } from 'vitest'
import type { PositionData, Team } from '#game/base/data/position/PositionData'
import { MsgCliBattle } from '#game/base/msg/MsgDef'
import { TplType } from '#game/base/tpl/TplType'
import { HeroTool } from '#game/base/util/tool/HeroTool'
import { startState } from './state'

let state: ReturnType<typeof startState>
let position: PositionData

const story = 1000
const arena = 2000
const locked = 3000
const circle = 4000

const team = (posNum: number, ...uids: string[]): Team => ({
  posNum,
  tid: 2,
  grids: uids.map((uid, i) => ({ uid, pos: i + 1 })),
  haloType: 5,
  hallowType: 0,
  vehicleUid: '',
})

beforeEach(() => {
  const row = (id: number, funcId: number, groupId: number, more = {}) => ({
    id,
    funcId,
    groupId,
    type: 1,
    preset: 1,
    battlePreset: 0,
    default: 0,
    unlock: 1,
    name: 'f',
    ...more,
  })
  // A row's default names the row to copy from: arena points at 1001, the first story team, while
  // circle points at itself and so has nothing to copy.
  state = startState({
    [TplType.PositionSet]: [
      row(1001, story, 1),
      row(1002, story, 2, { unlock: 2 }),
      row(2001, arena, 1, { type: 2, default: 1001 }),
      row(3001, locked, 1, { unlock: 9 }),
      row(4001, circle, 1, { default: 4001 }),
    ],
    [TplType.PositionUnlock]: [
      { id: 1, task: 0 },
      { id: 2, task: 50 },
      { id: 9, task: 999 },
    ],
    [TplType.PositionBinding]: [2, 1, 2].map((group, i) => ({ id: i + 1, group })),
    [TplType.Hero]: [{ id: 1 }],
    [TplType.StaticInstance]: [{ id: 7, positions: '1:5#2:9', masterId: 3, positionId: 4 }],
    [TplType.HeroInstance]: [
      { id: 1, heroId: 15, level: 9 },
      { id: 2, heroId: 25, level: 8 },
    ],
    [TplType.MasterSnap]: [{ id: 3, name: '店长' }],
    [TplType.DynamicHeroLevelStar]: [
      { id: 1, startLevel: 1, endLevel: 19, offset: 3 },
      { id: 2, startLevel: 20, endLevel: 40, offset: 5 },
    ],
    [TplType.Spices]: [{ id: 8, pos: 2, protoId: 3, quality: 4, type: 1 }],
    [TplType.Equip]: [{ id: 6, job: 1, type: 2, quality: 3, elite: 0 }],
  })
  const { bag, zhuXian } = state.data
  position = state.data.position
  // One short of the 50 that unlock 2 asks for, so story team 2 stays closed until a test raises
  // the id.
  zhuXian.id = 49
  bag.hero.init({ list: ['a', 'b', 'c'].map(uid => ({ uid, tid: 1 })) })
})

it('reads nothing before the server told, then an empty team for a function without rows', () => {
  expect(position.getPositionData(story)).toBeUndefined()
  position.data = {}
  expect(position.getPositionData(77)).toEqual({ funcId: 77, positions: [{ posNum: 1, tid: 1, grids: [] }] })
  expect(position.data).toEqual({})
  // Functions come in row order without repeats, and the second list splits them by row type. The
  // binding groups 2, 1, 2 shrink to their first appearances.
  expect([position.funcIds, position.preFuncIds, position.getBaseBindings()]).toEqual([
    [story, arena, locked, circle],
    [[story, locked, circle], [arena]],
    [2, 1],
  ])
})

it('starts a formation as a copy of another', () => {
  position.data = { [story]: { funcId: story, positions: [team(1, 'a', 'b')] } }
  const copy = position.getPositionData(arena)!.positions[0]
  expect(copy).toMatchObject({ posNum: 1, tid: 2, haloType: 5, grids: [{ uid: 'a' }, { uid: 'b' }] })
  // Shortening the copy must leave the story team whole; a shared grids array would lose b there
  // too.
  copy.grids.pop()
  expect(position.getHeroPosNum('b', story)).toBe(1)
  expect(position.getPositionData(circle)!.positions).toEqual([
    { posNum: 1, tid: 1, grids: [], haloType: 0, hallowType: 0 },
  ])
})

it('builds a function anew until the story opens it', () => {
  position.data = {}
  expect(position.getPositionData(locked)!.positions).toEqual([])
  state.data.zhuXian.id = 999
  expect(position.getPositionData(locked)!.positions).toHaveLength(1)
})

it('repairs what it reads', () => {
  const first = { ...team(1, 'a', 'sold', 'b'), vehicleUid: 'gone' }
  // Team 3 is stored twice and has no row; one survives, the one holding c.
  position.data = { [story]: { funcId: story, positions: [first, team(3), team(3, 'c')] } }
  const shape = () => position.getPositionData(story)!.positions.map(({ posNum, grids }) => [posNum, grids.length])
  expect(shape()).toEqual([
    [1, 2],
    [3, 1],
  ])
  // The repair writes into the stored team itself, not into a returned copy.
  expect(first.vehicleUid).toBe('')
  // Reaching 50 opens group 2, whose empty team is slotted in by number between 1 and 3.
  state.data.zhuXian.id = 50
  expect(shape()).toEqual([
    [1, 2],
    [2, 0],
    [3, 1],
  ])
})

it('finds and removes heroes', () => {
  position.data = { [story]: { funcId: story, positions: [team(1, 'a', 'b'), team(2, 'a', 'sold')] } }
  expect(position.getHerosInPosition(story).map(({ uid }) => uid)).toEqual(['a', 'b', 'a'])
  expect(position.getHerosInPosition(story, 1)).toHaveLength(2)
  expect([position.getHeroInPositionIds('a'), position.getHeroInPositionIds('c')]).toEqual([[1001], []])
  state.raised.length = 0
  position.offHeroUpdate({ heroUid: 'a', funcIds: [story, arena] })
  // Only story is announced, since arena has no stored teams to change.
  expect(state.raised).toEqual([[MsgCliBattle.PositionSetChange, { funcId: story }]])
  // One call takes a out of the first team that holds it; its place in team 2 remains.
  expect([position.getHeroPosNum('a', story), position.getHeroPosNum('c', story)]).toEqual([2, -1])
  const { positions } = position.data[story]
  expect([position.getGroupData(positions, 4), positions.length]).toEqual([undefined, 2])
})

it('reads enemy line-ups', () => {
  const shape = (text: string) => {
    const lineUp = HeroTool.parseEnemyInstanceStr(text)
    return lineUp && { ...lineUp, grids: lineUp.grids.map(({ pos, hero }) => [pos, hero.tid, hero.level]) }
  }
  // The level picks the offset added to the hero number: level 20 lies in 20 to 40, so 100 + 5 =
  // 105, and 19 gives 200 + 3 = 203. Level 99 fits no range and leaves no tid.
  expect(shape('阵法=3&阵容=1:100:20:0#5:200:19:0#6:300:99:0')).toEqual({
    grids: [
      [1, 105, 20],
      [5, 203, 19],
      [6, undefined, 99],
    ],
    master: {},
    positionId: 3,
  })
  expect(shape('主角实例=3')).toEqual({ grids: [], master: { id: 3, name: '店长' }, positionId: 1 })
  // Each pair is a HeroInstance id and a place, so 1:5 puts hero 15 at place 5. The row's
  // positionId 4 wins over the 1 in the text.
  expect(shape('静态实例=7&阵法=1')).toMatchObject({
    grids: [
      [5, 15, 9],
      [9, 25, 8],
    ],
    master: { id: 3 },
    positionId: 4,
  })
  expect(shape('静态实例=8')).toBeUndefined()
})

it('reads compact gear', () => {
  expect(HeroTool.parseEquips('2:3:10:1:0#3:3:10:1:0', 1)).toMatchObject({
    2: { tid: 6, level: 10, grade: 1, type: 2 },
  })
  const target = {}
  // The parts are place, protoId and quality, so 2:3:4 finds row 8. The resulting type 6 is the
  // item kind, not the row's own type 1.
  HeroTool.parseExtra({ spice: '2:3:4#1:1:1' }, target)
  expect(target).toMatchObject({ spicesOn: { spiceMap: { 2: { tid: 8, type: 6 } } } })
})
