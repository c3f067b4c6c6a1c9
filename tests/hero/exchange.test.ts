/*
 * Feeds server answers straight into the client's message dispatcher and checks what the hero code
 * makes of them: which windows open, what lands in the bag or on the hero, and when the dots
 * light. Before each test, small tables and a bag holding the single hero 'a' are laid out afresh.
 * The windows that announce gains are replaced by recorders writing to the shared list opened, so
 * a test reads both order and arguments there and empties it between two steps.
 */
import { beforeEach, expect, it, vi } from 'vitest'
import { MsgCliBattle, MsgCliHero, MsgSrvBag, MsgSrvHero } from '#game/base/msg/MsgDef'
import type { MsgBody, MsgId } from '#game/base/msg/message'
import { TplType } from '#game/base/tpl/TplType'
import { DotType } from '#game/base/util/def/DotType'
import { TimerTool } from '#game/base/util/TimerTool'
import { DotTool } from '#game/base/util/tool/DotTool'
import { Game } from '#game/modules'
import { AttrAddMan } from '#game/play/attr/AttrAddMan'
import { CPAddMan } from '#game/play/cp/CPAddMan'
import { HeroMan } from '#game/play/hero/HeroMan'
import { HeroUpGradeSuccMan } from '#game/play/hero/upGrade/HeroUpGradeSuccMan'
import { startState } from '../data/state'

const attr = (id: number) => ({ id, name: `${id}`, cp: 1 })
const hero = (id: number, baseAttr: string) => {
  return {
    id,
    name: 'h',
    protoId: 10,
    camp: 1,
    job: 1,
    star: 1,
    maxGrade: 2,
    maxLevel: 50,
    baseAttr,
    growAttr: '1:10#3:2',
  }
}

let state: ReturnType<typeof startState>
let opened: [string, unknown][]

beforeEach(() => {
  state = startState({
    [TplType.Attr]: [1, 2, 3, 4].map(attr),
    [TplType.Hero]: [hero(1, '1:100'), hero(2, '1:1')],
    [TplType.HeroGrade]: [0, 1, 2].map(grade => ({
      id: grade,
      protoId: 10,
      skillNum: 1,
      maxLevel: 20,
      costM0: 9,
      costItem: 9,
    })),
    [TplType.Global]: [430, 1400, 1401, 110007].map(id => ({ id, param: 99 })),
    [TplType.HeroLevel]: [{ id: 2, m0: 5, heroExp: 5 }],
  })
  opened = []
  const watched = { cp: CPAddMan.getIns(), attrs: AttrAddMan.getIns(), grade: HeroUpGradeSuccMan.getIns() }
  // open is swapped on the shared instance, so no window is built and each call leaves its name
  // and argument in order of arrival.
  for (const [name, man] of Object.entries(watched))
    vi.spyOn(man, 'open').mockImplementation((param: unknown) => void opened.push([name, param]))
  // Built before the first message goes out. The instance is not kept, since the tests reach it
  // through messages.
  new HeroMan()
  hear(MsgSrvBag.HeroInitRec, {
    data: { capacity: 9, expandTimes: 0, list: [{ type: 1, uid: 'a', tid: 1, level: 1, grade: 0 }] },
  })
  // Drops the events that filling the bag raised, so a test finds its own alone.
  state.raised.length = 0
})

function hear<K extends MsgId>(msg: K, body: MsgBody<K>): void {
  Game.msg.exeMsg({ msg, body })
}

const base = { uid: 'a', tid: 1, level: 1, grade: 0 }

it('celebrates what a base change brought: power, then attributes, then grade', () => {
  hear(MsgSrvHero.UpdateBaseRec, { ...base, level: 4 })
  // Three levels at 1:10#3:2 make 30 and 6, and attributes that did not grow stay in the list with
  // 0. At cp 1 apiece, power goes from 100 to 136.
  const gains = [30, 0, 6, 0].map((value, index) => ({ type: index + 1, value }))
  expect(opened).toEqual([
    ['cp', { cur: 136, add: 36 }],
    ['attrs', { attrs: gains }],
  ])

  opened.length = 0
  // Weaker in spite of a new grade, and another row: nothing to say about power.
  hear(MsgSrvHero.UpdateBaseRec, { ...base, tid: 2, level: 4, grade: 1 })
  // The row of hero 2 starts from 1 instead of 100, so power falls from 136 to 1 + 30 + 6 = 37 and
  // the grade window comes alone.
  expect(opened).toEqual([['grade', { heroData: Game.data.bag.hero.getItem('a'), oldGrade: 0, newGrade: 1 }]])
  expect(state.raised.filter(([id]) => id.startsWith('Hero.')).slice(-2)).toEqual([
    [MsgCliHero.TidChange, { uid: 'a' }],
    [MsgCliHero.BaseChange, { uid: 'a' }],
  ])

  // An answer about a hero that is not in the bag is passed over without opening a window.
  hear(MsgSrvHero.UpdateBaseRec, { ...base, uid: 'gone', level: 9 })
  expect(opened).toHaveLength(1)
})

it('takes answers about gear to whoever holds the piece', () => {
  const { bag } = Game.data
  bag.equip.init({ list: [{ uid: 'kept', tid: 5, type: 2 }] })
  hear(MsgSrvHero.EquipOnRec, { heroUid: 'a', equipMap: { 1: { uid: 'worn', tid: 5 } } })

  // Without heroUid the answer goes to the piece in the bag, with heroUid and pos to the one worn.
  // The third names a uid that is no longer at that place, so the worn piece keeps level 4 instead
  // of 9, yet the success toast still comes.
  hear(MsgSrvHero.EquipLevelUpRec, { equip: { uid: 'kept', tid: 5, level: 3 } })
  hear(MsgSrvHero.EquipLevelUpRec, { heroUid: 'a', pos: 1, equip: { uid: 'worn', tid: 5, level: 4 } })
  hear(MsgSrvHero.EquipLevelUpRec, { heroUid: 'a', pos: 1, equip: { uid: 'taken off', tid: 5, level: 9 } })
  expect([bag.equip.getItem('kept')?.level, bag.hero.getItem('a')?.equipDic[1]?.level]).toEqual([3, 4])
  expect(state.toasts).toEqual(['强化成功', '强化成功', '强化成功'])

  bag.treasure.init({ list: [{ uid: 't', tid: 1, type: 14 }] })
  hear(MsgSrvHero.TreasureLevelUpRec, { data: { uid: 't', tid: 2, herosOn: [] } })
  // The bag's treasure is updated either way; herosOn names the heroes whose worn entry has to
  // follow it.
  hear(MsgSrvHero.TreasureLevelUpRec, { data: { uid: 't', tid: 3, herosOn: ['a'] } })
  expect([bag.treasure.getItem('t')?.tid, bag.hero.getItem('a')?.treasureDic[1]?.tid]).toEqual([3, 3])
})

it('lights the dot while a hero of the main team can improve', () => {
  const lit = () => {
    // Changes may wait for the timer, so it runs once before the dots are read.
    TimerTool.update()
    return [DotType.HeroBagTab, DotType.HeroEnter].map(DotTool.isShow)
  }
  const team = { posNum: 1, tid: 1, grids: [{ uid: 'a', pos: 1 }], haloType: 0, hallowType: 0, vehicleUid: '' }
  Game.data.position.data = { 1000: { funcId: 1000, positions: [team] } }
  hear(MsgCliBattle.PositionSetChange, { funcId: 1001 })
  expect(lit()).toEqual([false, false])
  hear(MsgCliBattle.PositionSetChange, { funcId: 1000 })
  expect(lit()).toEqual([false, false])

  // Level 2 costs 5 of each currency, so 5 and 5 are just enough. The later change carries the new
  // amount, not a difference: with 4 the second purse is one short and both dots go out.
  const wealth = (tid: number) => ({ type: 0, tid, num: 5, uid: `w${tid}` })
  Game.data.bag.wealth.init({ list: [wealth(0), wealth(4)] })
  expect(lit()).toEqual([true, true])
  Game.data.bag.wealth.changeNum({ type: 0, changes: [{ uid: 'w4', num: 4 }] })
  expect(lit()).toEqual([false, false])
})
