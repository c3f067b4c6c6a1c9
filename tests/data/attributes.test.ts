/*
 * Pins down how `AttrTool` reads attribute strings, shows values and names, applies percentages
 * and weighs attributes. The tool looks types up in the tables, so each test starts from the same
 * small set given to `startState`.
 */
import { beforeEach, describe, expect, it } from 'vitest'
import { TplType } from '#game/base/tpl/TplType'
import { AttrTool } from '#game/base/util/tool/AttrTool'
import { startState } from './state'

beforeEach(() => {
  startState({
    [TplType.Attr]: [
      { id: 1, name: '攻击', percent: 0, cp: 2, additionTarget: 0 },
      { id: 2, name: 700, cp: 0.5 },
      { id: 5, name: '暴击', percent: 1, cp: 1 },
      { id: 16, name: '攻击加成', percent: 1, additionTarget: 1 },
      { id: 17, name: '战吼', percent: 1, additionTarget: 1 },
    ],
    [TplType.LangText]: [{ id: 700, text: '生命' }],
  })
})

describe('attribute strings', () => {
  it('become lists as they stand and records summed by type', () => {
    expect(AttrTool.splitStr2Arr('1:100#1:50#2:300.5')).toEqual([
      { type: 1, value: 100 },
      { type: 1, value: 50 },
      { type: 2, value: 300.5 },
    ])
    expect(AttrTool.splitStr2Dic('1:100#1:50#2:300')).toEqual({ 1: 150, 2: 300 })
    expect(AttrTool.splitStr2Dic('')).toEqual({})
    expect(AttrTool.splitStr2Arr(null)).toEqual([])
  })

  // Results must be fresh for each call. If the changed 7 were handed out again, the merge would
  // give 21 instead of 3 times 100.
  it('can be changed by one caller without the next one seeing it', () => {
    AttrTool.splitStr2Arr('1:100')[0].value = 7
    AttrTool.splitStr2Dic('1:100')[1] = 7
    const sum = {}
    AttrTool.mergeStr2Dic(sum, '1:100', 3)
    expect(sum).toEqual({ 1: 300 })
  })
})

// Percentages are kept in hundredths of a percent, so 1550 shows as 15.5% even with 0 decimals
// asked for. Plain values are rounded to the decimals: 12.6 becomes 13.
it.each([
  [1, 12, 0, '12'],
  [1, 12.6, 0, '13'],
  [1, 12.64, 1, '12.6'],
  [5, 1500, 0, '15%'],
  [5, 1550, 0, '15.5%'],
  [5, 1555, 0, '15.55%'],
  [5, 5, 0, '0.05%'],
  [5, 30, 0, '0.3%'],
  [5, 0, 0, '0%'],
])('shows type %i with %f and %i decimals as %s', (type, value, digits, text) => {
  expect(AttrTool.getValueStr(type, value, digits)).toBe(text)
})

it('names attributes, also those whose name is a language text', () => {
  // `map` calls the bare function, so `getTypeStr` has to work without `this`.
  expect([1, 2, 99].map(AttrTool.getTypeStr)).toEqual(['攻击', '生命', '未知'])
  expect(AttrTool.toNameValueStrsArr(AttrTool.splitStr2Arr('2:30#5:150'), ', ', '+')).toBe('生命+30, 暴击+1.5%')
})

// 2000 is 20%, so 1000 becomes 1200. The percentages themselves drop out of the result, and one
// with nothing to raise leaves it empty.
it.each([
  [{ 1: 1000, 16: 2000 }, { 1: 1200 }],
  [{ 16: 2000 }, {}],
  // Of two percentages for one type the one with the higher number counts.
  [
    { 1: 1000, 16: 2000, 17: 1000, 2: 5 },
    { 1: 1100, 2: 5 },
  ],
])('raises attributes by the percentages beside them: %o', (record, raised) => {
  expect(AttrTool.calcAdditionAttr(record)).toEqual(raised)
})

it('weighs attributes, with and without hit points', () => {
  // 10 times 2 and 1000 times 0.5 make 520. Type 16 has no `cp` and adds nothing. Without type 2
  // only the 20 remain.
  expect(AttrTool.attrDic2CP({ 1: 10, 2: 1000, 16: 500 })).toBe(520)
  expect(AttrTool.attrDic2CPNoHp({ 1: 10, 2: 1000 })).toBe(20)
})
