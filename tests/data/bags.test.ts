/*
 * Feeds server messages straight into the client's bags and checks what they then hold, which
 * events they raise and which errors they log. Each test gets a fresh state with small tables.
 * Raised events pile up in `state.raised` until `heard` takes them out, so the order of its calls
 * decides which step an expectation covers. The hero tests also cover the links between bags, as
 * heroes and treasures each keep a record of the other.
 */
import { beforeEach, describe, expect, it } from 'vitest'
import type { BagData } from '#game/base/data/bag/BagData'
import { MsgCliBag, MsgCliHero, MsgCliPlayer } from '#game/base/msg/MsgDef'
import { TplType } from '#game/base/tpl/TplType'
import { startState } from './state'

let bag: BagData
let state: ReturnType<typeof startState>

beforeEach(() => {
  // Character 1 has rows for stars 1, 3 and 4, character 2 only for star 3. The test of going back
  // to the first star depends on that gap.
  const vehicle = (id: number, protoId: number, star: number) => ({ id, name: 'v', quality: 1, protoId, star })
  state = startState({
    [TplType.Vehicle]: [vehicle(11, 1, 1), vehicle(13, 1, 3), vehicle(14, 1, 4), vehicle(23, 2, 3)],
    [TplType.Equip]: [
      { id: 1, type: 1, job: 2 },
      { id: 2, type: 2, job: 2 },
    ],
    [TplType.Hero]: [
      { id: 1, name: '一星' },
      { id: 2, name: '二星' },
    ],
  })
  bag = state.data.bag
})

/**
 * Empties the log while reading it, so each call returns only what was raised since the one
 * before.
 */
const heard = () => state.raised.splice(0)
const prop = (uid: string, tid: number, num: number) => ({ uid, tid, num })

describe('a bag', () => {
  it('holds what the server lists, adds, changes and deletes, and says so', () => {
    bag.prop.init({ capacity: 50, expandTimes: 1, list: [prop('a', 7, 3), prop('b', 7, 4), prop('c', 8, 1)] })
    expect(heard()).toEqual([
      [MsgCliBag.ItemInit, { type: 3 }],
      [MsgCliBag.ItemChangeNum, { type: 3 }],
    ])
    expect([bag.getNum(3, 7), bag.getNum(3, '7'), bag.getNum(3, 9), bag.prop.capacity]).toEqual([7, 7, 0, 50])

    bag.prop.addNew({ list: [prop('d', 7, 10), prop('e', 7, 1)] })
    // The list names the template once for each added item, so two stacks of 7 give [7, 7].
    expect(heard()).toEqual([
      [MsgCliBag.ItemAddNew, { type: 3, list: [7, 7] }],
      [MsgCliBag.ItemChangeNum, { type: 3, list: [7, 7] }],
    ])
    expect(bag.getNum(3, 7)).toBe(18)

    // `num` is the new amount, not a difference: 'a' falls from 3 to 0 and the total from 18 to
    // 15. The unknown 'x' is logged and left out of the event.
    const changes = [
      { uid: 'a', num: 0 },
      { uid: 'x', num: 5 },
    ]
    bag.changeNum({ type: 3, changes })
    expect(heard()).toEqual([[MsgCliBag.ItemChangeNum, { type: 3, list: [7] }]])
    // An item at 0 stays in the bag until it is deleted.
    expect([bag.getNum(3, 7), bag.getItem('a', 3)?.num]).toEqual([15, 0])

    bag.delete({ type: 3, uidList: ['d', 'x'] })
    expect(heard()).toEqual([
      [MsgCliBag.ItemDel, { type: 3, list: [7] }],
      [MsgCliBag.ItemChangeNum, { type: 3, list: [7] }],
    ])
    expect(bag.prop.list.map(({ uid }) => uid)).toEqual(['a', 'b', 'c', 'e'])
    expect(state.errors).toEqual([
      '试图改变一个不存在的物品的数量,type:3,uid:x,num:5',
      '试图删除一个不存在的物品,type:3,uid:x',
    ])
  })

  // The second record of 'a' replaces the first in its place, so the total is 5 and not 8.
  it('counts an item once that comes again', () => {
    bag.prop.init({ list: [prop('a', 7, 3), prop('b', 8, 1)] })
    bag.prop.addNew({ list: [prop('a', 7, 5)] })
    expect([bag.getNum(3, 7), bag.prop.list.map(({ uid }) => uid)]).toEqual([5, ['a', 'b']])
  })

  it('answers nothing for kinds that have none', () => {
    expect([bag.getNum(8, 1), bag.getItemList(8), bag.getItem('a', 8)]).toEqual([0, null, undefined])
    // Kind 8 has no bag: its entry is passed over without an event, while 3 and 4 each raise their
    // own.
    bag.kuoRong({ capacity: { 3: 60, 4: 70, 8: 1 }, expandTimes: { 3: 2, 4: 3, 8: 1 } })
    expect([bag.prop.capacity, bag.frag.expandTimes]).toEqual([60, 3])
    expect(heard()).toEqual([
      [MsgCliBag.KuoRong, { type: 3 }],
      [MsgCliBag.KuoRong, { type: 4 }],
    ])
    expect(state.errors[0]).toBe('bag.getNum,不存在的ItemType:8')
  })

  it('finds equipment by slot and job', () => {
    bag.equip.init({ list: [prop('a', 1, 1), prop('b', 2, 1), prop('c', 1, 1)] })
    expect(bag.equip.getEquipByTypeAndJob(1, 2).map(({ uid }) => uid)).toEqual(['a', 'c'])
    // The search by slot and job must follow deletions, so it is asked again after one.
    bag.delete({ type: 2, uidList: ['a'] })
    expect(bag.equip.getEquipByTypeAndJob(1, 2).map(({ uid }) => uid)).toEqual(['c'])
  })
})

describe('vehicles', () => {
  const vehicle = (uid: string, tid: number, level: number) => ({ uid, tid, level, num: 1 })

  it('name the best of each character', () => {
    // Star counts before level: 'c' with star 4 and level 7 beats 'a' with star 3 and level 10.
    // Between equal stars the level decides, so 'c' also beats 'b'.
    bag.vehicle.init({ list: [vehicle('a', 13, 10), vehicle('b', 14, 5), vehicle('c', 14, 7), vehicle('d', 23, 1)] })
    const top = Object.entries(bag.vehicle.getTopVehicles()).map(([protoId, { uid }]) => [protoId, uid])
    expect(top).toEqual([
      ['1', 'c'],
      ['2', 'd'],
    ])
  })

  it('offer the lowest as material', () => {
    bag.vehicle.init({ list: [vehicle('a', 13, 9), vehicle('u', 13, 1), vehicle('c', 13, 5)] })
    // 'u' is the vehicle to leave out, although its level is the lowest. The others come in rising
    // order of level, and as only 2 remain, asking for 3 fails.
    const [enough, list, total] = bag.vehicle.getItemsByTid(13, 2, 'u')
    expect([enough, list.map(({ uid }) => uid), total]).toEqual([true, ['c', 'a'], 2])
    expect(bag.vehicle.getItemsByTid(13, 3, 'u')[0]).toBe(false)
  })

  it('go back to their first star, if there is one', () => {
    bag.vehicle.init({ list: [vehicle('a', 14, 9), vehicle('b', 23, 9)] })
    // Character 2 has no row with star 1, so 'b' alone gives false and stays as it is. One vehicle
    // that can go back is enough for true: 'a' turns from 14 into 11 at level 0.
    expect([bag.vehicle.back({ uids: ['b'] }), bag.vehicle.back({ uids: ['a', 'b'] })]).toEqual([false, true])
    expect(bag.vehicle.list.map(({ tid, level }) => [tid, level])).toEqual([
      [11, 0],
      [23, 9],
    ])
    heard()
    bag.delete({ type: 16, uidList: ['a'] })
    expect(heard().at(-1)).toEqual([MsgCliPlayer.VehicleDelete])
  })
})

describe('heroes', () => {
  const hero = (uid: string) => bag.hero.getItem(uid)!

  // 't1' already names 'h1' as its wearer, while the hero's record carries no treasure. The
  // closing `heard` drops the events of this setup.
  beforeEach(() => {
    const worn = { equipsOn: { equipMap: { 2: { uid: 'e2', tid: 1, level: 1 } } } }
    bag.hero.init({ list: [{ uid: 'h1', tid: 1, num: 1, level: 50, ...worn } as never, prop('h2', 1, 1)] })
    bag.treasure.init({ list: [{ ...prop('t1', 1, 1), herosOn: ['h1'] } as never, prop('t2', 1, 1)] })
    heard()
  })

  it('put gear on and change only the piece that the server names', () => {
    // New pieces are merged with those worn: slot 2 isn't named and keeps 'e2'.
    bag.hero.equipOn({ heroUid: 'h1', equipMap: { 1: { uid: 'e1', tid: 1 }, 3: { uid: 'e3', tid: 1 } } })
    expect(Object.values(hero('h1').equipDic).map(({ uid }) => uid)).toEqual(['e1', 'e2', 'e3'])
    expect(heard()).toEqual([[MsgCliHero.EquipOn, { heroUid: 'h1', typeList: [1, 3] }]])

    // The piece in slot 2 is 'e2', so a level for 'other' must change nothing. Neither this nor an
    // unknown hero may raise an event.
    bag.hero.equipLevelUp({ heroUid: 'h1', pos: 2, equip: { uid: 'other', tid: 1, level: 9 } })
    bag.hero.equipOn({ heroUid: 'nobody', equipMap: {} })
    expect([hero('h1').equipDic[2].level, heard()]).toEqual([1, []])
    bag.hero.equipLevelUp({ heroUid: 'h1', pos: 2, equip: { uid: 'e2', tid: 1, level: 9 } })
    expect([hero('h1').equipDic[2].level, heard()]).toEqual([
      9,
      [[MsgCliHero.EquipLevelUp, { heroUid: 'h1', pos: 2, equipUid: 'e2' }]],
    ])
  })

  it('share treasures, whose bag knows the wearers', () => {
    const wearers = () => bag.treasure.list.map(({ herosOn }) => herosOn)
    bag.hero.treasureOn({ heroUid: 'h1', treasure: { uid: 't1', tid: 1 } })
    expect(wearers()).toEqual([['h1'], []])
    // Putting on 't2' pushes 't1' out, and 't1' must lose its wearer in the treasure bag too.
    bag.hero.treasureOn({ heroUid: 'h1', treasure: { uid: 't2', tid: 1 } })
    expect([hero('h1').treasureDic[1].uid, wearers()]).toEqual(['t2', [[], ['h1']]])

    bag.hero.treasureLevelUp({ data: { uid: 't2', tid: 2, herosOn: ['h1', 'h2', 'nobody'] } })
    // `toBe` asks for the very same object: wearers share one treasure, so a change reaches both.
    // The unknown wearer is passed over.
    expect(hero('h1').treasureDic[1]).toBe(hero('h2').treasureDic[1])
    expect([bag.treasure.getItem('t2')!.tid, hero('h1').treasureDic[1].tid]).toEqual([2, 2])

    bag.hero.treasureOff({ heroUid: 'h1', treasure: { uid: 't2', tid: 2 } })
    expect([hero('h1').treasureDic, wearers()]).toEqual([{}, [[], []]])

    bag.hero.treasureOn({ heroUid: 'h1', treasure: { uid: 't1', tid: 1 } })
    // Deleting a hero must also clear the wearer from the treasure, which stays in its bag.
    bag.delete({ type: 1, uidList: ['h1'] })
    expect(wearers()).toEqual([[], []])
  })

  it('take a new template, from a change or from a whole record', () => {
    const base = { uid: 'h1', level: 60, grade: 1 }
    bag.hero.updateBase({ ...base, tid: 1 })
    expect([heard(), hero('h1').name]).toEqual([[[MsgCliHero.BaseChange, { uid: 'h1' }]], '一星'])
    // A changed template raises `TidChange` before `BaseChange`, and the hero is now counted under
    // template 2. The same template raised only the latter.
    bag.hero.updateBase({ ...base, tid: 2 })
    expect(heard()).toEqual([
      [MsgCliHero.TidChange, { uid: 'h1' }],
      [MsgCliHero.BaseChange, { uid: 'h1' }],
    ])
    expect([hero('h1').name, bag.hero.getNum(2)]).toEqual(['二星', 1])

    // The new record of 'h1' carries no gear, so the piece worn before is gone. The event is
    // raised even though 'x' isn't in the bag.
    bag.hero.transfer({ source: { type: 1, uid: 'h1', tid: 1, level: 1 }, target: { type: 1, uid: 'x', tid: 2 } })
    expect([hero('h1').name, hero('h1').equipDic]).toEqual(['一星', {}])
    expect(heard()).toEqual([[MsgCliHero.Transfer, { sourceUid: 'h1', targetUid: 'x' }]])
  })

  it('show the level that the world tree lends', () => {
    expect(hero('h1').showLevel).toBe(50)
    // A lent level of 120 is shown over the hero's own 50, while a lent grade of 0 leaves the own
    // grade 3 in view.
    bag.hero.updateBase({ uid: 'h1', tid: 1, level: 50, grade: 3, shareLevel: 120, shareGrade: 0 })
    expect([hero('h1').showLevel, hero('h1').showGrade]).toEqual([120, 3])
    // An unknown hero at the front of the list must not keep the next one from being reset.
    bag.hero.shareLevelReset({ heroUids: ['nobody', 'h1'] })
    expect(hero('h1').level).toBe(1)
  })

  it('keep talents in their slots', () => {
    bag.hero.talentGridUnlock({ uid: 'h1', pos: 2 })
    bag.hero.talentUpdate({ uid: 'h1', pos: 2, tid: 5 })
    expect(hero('h1').talent).toEqual({ map: { 2: 5 }, mapPos: { 2: true } })
    // Template 0 empties the slot, which stays unlocked.
    bag.hero.talentUpdate({ uid: 'h1', pos: 2, tid: 0 })
    expect(hero('h1').talent).toEqual({ map: {}, mapPos: { 2: true } })
  })
})
