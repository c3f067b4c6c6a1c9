/*
 * Pins down by tables how `PositionTool` judges camp bindings. The first table hands `checkBind` a
 * rule and the number of heroes per camp; the second loads binding and skill rows with
 * `startState`, which has to come first, and then asks which bindings a team earns and what name
 * they go by.
 */
import { expect, test } from 'vitest'
import type { TplCell } from '#game/base/tpl/rows'
import { TplType } from '#game/base/tpl/TplType'
import { type CampCounts, PositionTool } from '#game/play/position/PositionTool'
import { startState } from '../data/state'

test.each<[string, number, string, boolean, CampCounts, boolean, CampCounts?]>([
  ['light and dark fill up a camp', 2, '4', true, { 1: 3, 5: 1 }, true, { 1: 3 }],
  ['a small group must be exactly as large', 2, '3', true, { 1: 3, 5: 1 }, false],
  ['only where the row allows it', 2, '3', false, { 1: 3, 5: 1 }, true],
  ['five and more', 2, '5', false, { 1: 6 }, true],
  ['six of one camp never pass', 2, '6', true, { 1: 6 }, false],
  ['dark ones alone', 2, '3', false, { 6: 4 }, true],
  ['a combination with a wild one', 1, '1:2#2:2', true, { 1: 2, 2: 1, 5: 1 }, true, { 1: 2, 2: 2 }],
  ['nobody stands in for an absent camp', 1, '1:2#3:1', true, { 1: 2, 2: 1, 5: 1 }, false],
  ['three pairs', 3, '', false, { 1: 2, 2: 2, 3: 2 }, true],
  ['light is no pair', 3, '', false, { 1: 2, 2: 2, 5: 2 }, false],
  ['an unknown rule', 9, '', false, { 1: 6 }, false],
])('%s', (_what, rule, parameter, isMix, counts, passes, after = { ...counts }) => {
  // A passing rule may change the counts it is given: with `{ 1: 3, 5: 1 }` and '4', camp 5 is
  // used up and `{ 1: 3 }` stays. Without a last column, `after` is a copy made before this call,
  // so the case also proves that nothing was changed.
  expect(PositionTool.checkBind(rule, parameter, isMix, counts)).toBe(passes)
  expect(counts).toEqual(after)
})

const binding = (id: number, group: number, parameter: string, skill: number | null = null) =>
  ({ id, group, rule: 1, parameter, isMix: 0, skill }) as Record<string, TplCell>

// In the first case both rows fit the team, but they share group 1 and have no skill, so only id 1
// counts. In the last case the second row of the group has a skill and is earned too, yet gives no
// name.
test.each<[string, ReturnType<typeof binding>[], number[], string]>([
  ['one of two bonuses', [binding(1, 1, '1:1'), binding(2, 1, '2:1')], [1], ''],
  ['a bonus, then a skill', [binding(1, 1, '1:1'), binding(2, 2, '2:1', 7)], [1, 2], '团圆'],
  ['a skill, then a bonus', [binding(1, 1, '1:1', 7), binding(2, 2, '2:1')], [1, 2], '团圆'],
  ['two skills', [binding(1, 1, '1:1', 7), binding(2, 2, '2:1', 8)], [1, 2], '团圆'],
  ['a skill behind a bonus of its group has no banner', [binding(1, 1, '1:1'), binding(2, 1, '2:1', 7)], [1, 2], ''],
])('a team earns %s', (_what, rows, ids, name) => {
  const skills = [
    { id: 7, name: '团圆' },
    { id: 8, name: '散伙' },
  ]
  startState({ [TplType.PositionBinding]: rows, [TplType.Skill]: skills })
  expect(PositionTool.checkBindingsActivated({ 1: 1, 2: 1 })).toEqual(ids)
  // The ids go in backwards on purpose of the check: with two skills the name is still that of
  // binding 1.
  expect(PositionTool.getBindingSkillName([2, 1])).toBe(name)
})
