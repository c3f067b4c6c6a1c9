/*
 * Opens the skill tip with different references and reads its labels and nodes. The row used is a
 * copy of a real skill of the player's first hero, with a cooldown and an unlock round set so that
 * those labels have something to say. Opening again refreshes the window already there, so a view
 * taken from the first call is still read after the second.
 */
import { afterAll, beforeAll, expect, it } from 'vitest'
import type { SkillRow } from '#game/base/data/rows/skills'
import { TplType } from '#game/base/tpl/TplType'
import { Game } from '#game/modules'
import type { SkillTipView } from '#game/play/hero/skill/SkillTipView'
import { completeSkill, type SkillRef } from '#game/play/hero/skill/skillRef'
import { startClient, type TestClient } from '../client'

let client: TestClient
let tpl: SkillRow

beforeAll(async () => {
  client = await startClient()
  await client.connect()
  const hero = Game.data.bag.hero.list[0]!
  // The hero's skills are written as ids joined by '#', and the second is taken. The spread keeps
  // the table's own row unchanged.
  const [, dish] = String(hero.tpl.skill).split('#').map(Number)
  tpl = { ...Game.tpl.getInfo(TplType.Skill, dish!)!, cd: 3, unlockRound: 2 }
})
afterAll(() => client.stop())

const open = (ref: SkillRef) => client.open('hero/SkillTip', ref) as Promise<SkillTipView>
const buffIds = () => Game.tpl.getInfo(TplType.Buff).map(({ id }) => id)

it('looks a skill up once, and takes it for one in force', () => {
  const ref: SkillRef = { tid: tpl.id }
  // Fills in the object it is given: the row is found by tid, and a missing active becomes true.
  completeSkill(ref)
  expect([ref.tpl?.id, ref.active]).toEqual([tpl.id, true])
})

it('says when a skill is used and what its next level brings', async () => {
  // With tpl given, tid 0 does not matter, as no row has to be looked up.
  const view = await open({ tid: 0, tpl: { ...tpl, type: 1 } })
  expect([view.labType.string, view.nextNode.active, view.labUnlock.node.active]).toEqual(['主动技能', true, true])
  expect([view.labCD.string, view.labNextLevel.string]).toEqual(['冷却<color=#138A7F>3</c>回合', '2级：'])
  // Level 3 has nothing after it, so the part about the next level goes away.
  await open({ tid: 0, tpl: { ...tpl, level: 3 } })
  expect(view.nextNode.active).toBe(false)
  // What lies on a whole team has no turn of its own.
  await open({ tid: 0, tpl: { ...tpl, srcType: 101 } })
  expect([view.labLevel.node.active, view.labType.string, view.labCD.string]).toEqual([false, '被动技能', '无冷却'])
  expect(view.labUnlock.node.active).toBe(false)
})

it('tells how to wake a skill only while it sleeps', async () => {
  // active has to be false outright, since a missing value counts as in force. The note then
  // appears and the description turns grey.
  const view = await open({ tid: 0, tpl, active: false, activeDesc: '升星' })
  expect([view.noteNode.active, view.labNote.string]).toEqual([true, '升星'])
  expect(view.labDesc.string).toContain('#9A9A9A')
  await open({ tid: 0, tpl, active: true, activeDesc: '升星' })
  expect(view.noteNode.active).toBe(false)
})

it('explains as many effects as the skill names, also after one with more', async () => {
  // Cells left from an earlier skill may stay as hidden children, so only active ones count.
  const shown = (view: SkillTipView) => view.buffs.node.children.filter(({ active }) => active).length
  const view = await open({ tid: 0, tpl: { ...tpl, showBuff: buffIds().slice(0, 5).join('#') } })
  expect(shown(view)).toBe(5)
  // Going from five to three shows that the two left over are hidden; null hides the whole part.
  await open({ tid: 0, tpl: { ...tpl, showBuff: buffIds().slice(0, 3).join('#') } })
  expect(shown(view)).toBe(3)
  await open({ tid: 0, tpl: { ...tpl, showBuff: null } })
  expect(view.buffNode.active).toBe(false)
})
