/*
 * Tests how the client's bag follows messages from the server, seen through its red dots and the
 * order it shows things in. Before each test the tables are filled, a BagMan is built and empty
 * lists arrive, in this order. The tests then feed messages straight into Game.msg, so no
 * connection is involved, and read the dots or sort the stored lists.
 */
import { beforeEach, describe, expect, test, vi } from 'vitest'
import type { ItemRecord } from '#game/base/data/bag/records'
import { MsgSrvBag } from '#game/base/msg/MsgDef'
import type { MsgBody, MsgId } from '#game/base/msg/message'
import { SERIAL_PACK } from '#game/base/rules/packs'
import { TplType } from '#game/base/tpl/TplType'
import { DotType } from '#game/base/util/def/DotType'
import { DotTool } from '#game/base/util/tool/DotTool'
import { Game } from '#game/Game'
import { BagMan } from '#game/play/bag/BagMan'
import { sortFrags, sortProps } from '#game/play/bag/sorting'
import { MasterLevelUpMan } from '#game/play/master/MasterLevelUpMan'
import { startState } from '../data/state'

const { BagEnter, BagPropTab, BagFragTab } = DotType
/**
 * Small rows for the tables: canUse decides whether a prop lights the dot, and expiryTime is an
 * end date that belongs to the kind, not to one piece.
 */
const prop = (id: number, canUse: number, quality = 1, expiryTime: string | null = null) => ({
  id,
  name: '道具',
  type: 1,
  quality,
  canUse,
  expiryTime,
})
const frag = (id: number, costNum: number, quality: number) => ({ id, name: '碎片', type: 0, quality, costNum })
const stage = (id: number, value: number) => ({ id, giftId: SERIAL_PACK, value, desc: '', items: '0:0:1' })

const server = <K extends MsgId>(msg: K, body: MsgBody<K>) => Game.msg.exeMsg({ msg, body } as never)
/**
 * The order is the bag's entrance, the tab of props, the tab of fragments. The entrance is lit
 * when either tab is.
 */
const lit = () => [BagEnter, BagPropTab, BagFragTab].map(dot => DotTool.isShow(dot))
const records = (...entries: [tid: number, num: number, uid: string][]): ItemRecord[] =>
  entries.map(([tid, num, uid]) => ({ tid, num, uid }) as ItemRecord)

beforeEach(() => {
  startState({
    [TplType.Prop]: [
      prop(1, 0),
      prop(2, 1),
      prop(3, 1),
      prop(4, 0, 4),
      prop(5, 0, 1, '2030-01-01'),
      prop(SERIAL_PACK, 1),
    ],
    [TplType.Fragment]: [frag(1, 30, 2), frag(2, 30, 5), frag(3, 30, 5)],
    [TplType.PropLianKaiLiBao]: [stage(1, 10), stage(2, 20)],
    [TplType.MasterUpGrade]: [{ id: 1, exp: 1 }],
  })
  new BagMan()
  server(MsgSrvBag.PropInitRec, { data: { list: [] } })
  server(MsgSrvBag.FragInitRec, { data: { list: [] } })
  server(MsgSrvBag.LianKaiLiBaoDataRec, { data: { packs: {} } })
})

describe('the red dots of the bag', () => {
  test('tell of props that can be used, but of the serial pack only when it has something', () => {
    const packs = (tid: number) => server(MsgSrvBag.LianKaiLiBaoDataRec, { data: { packs: { pack: { tid } } } })
    server(MsgSrvBag.PropNewRec, { list: records([1, 5, 'a'], [SERIAL_PACK, 1, 'pack']) })
    expect(lit()).toEqual([false, false, false])
    // Has to come before the level changes, so that a level-up window asked for along the way
    // doesn't open.
    vi.spyOn(MasterLevelUpMan.getIns(), 'open').mockImplementation(() => {})
    Game.data.player.level = 12
    // With level 12 the first stage, at 10, can be claimed. Once stage 1 is taken the next needs
    // 20, so the dot goes out although the pack is marked as usable.
    packs(0)
    expect(lit()).toEqual([true, true, false])
    packs(1)
    expect(lit()).toEqual([false, false, false])
    server(MsgSrvBag.PropNewRec, { list: records([2, 1, 'b']) })
    expect(lit()).toEqual([true, true, false])
    server(MsgSrvBag.DeleteRec, { type: 3, uidList: ['b'] })
    expect(lit()).toEqual([false, false, false])
  })

  test('tell of fragments as soon as they suffice', () => {
    const count = (num: number) => server(MsgSrvBag.ChangeNumRec, { type: 4, changes: [{ uid: 'f', num }] })
    server(MsgSrvBag.FragNewRec, { list: records([1, 29, 'f']) })
    expect(lit()).toEqual([false, false, false])
    // A merge costs 30, so the dot must turn on at exactly 30 and off again at 29.
    count(30)
    expect(lit()).toEqual([true, false, true])
    count(29)
    expect(lit()).toEqual([false, false, false])
  })
})

test('the bag shows first what can be used, then what ends, then the best and the most', () => {
  const list = records([1, 5, 'few'], [4, 1, 'best'], [1, 9, 'many'], [5, 1, 'dated'], [2, 1, 'low'], [3, 1, 'high'])
  const timed = [
    { ...records([1, 1, 'later'])[0]!, expireTime: 2000 },
    { ...records([1, 1, 'soon'])[0]!, expireTime: 1000 },
  ]
  server(MsgSrvBag.PropInitRec, { data: { list: [...list, ...timed] } })
  const order = sortProps(Game.data.bag.prop.list).map(({ uid }) => uid)
  // 'high' and 'low' are alike in quality and number, so the higher tid goes first. Ends are
  // sorted by time, a piece's own and its kind's alike. Then quality 4 beats quality 1, and nine
  // pieces beat five.
  expect(order).toEqual(['high', 'low', 'soon', 'later', 'dated', 'best', 'many', 'few'])
  // The sorting works on a copy: the stored list still begins with what arrived first.
  expect(Game.data.bag.prop.list[0]!.uid).toBe('few')
})

test('the bag shows first the fragments that can be merged', () => {
  server(MsgSrvBag.FragInitRec, { data: { list: records([3, 29, 'c'], [2, 29, 'b'], [1, 30, 'a']) } })
  // 'a' has the lowest quality but reaches its 30 pieces, and that counts before quality does.
  expect(sortFrags(Game.data.bag.frag.list).map(({ uid }) => uid)).toEqual(['a', 'c', 'b'])
})
