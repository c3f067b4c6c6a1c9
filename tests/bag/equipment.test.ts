/*
 * Takes equipment through its windows, with client and server in one process: raising grades,
 * drawing camp marks, and the buttons of the tip. A single Fitting supplies the hero and hands out
 * the pieces, and after a change the power the client counts is held against the server's. The
 * hero is shared, so stars and worn pieces carry over from test to test; gains are therefore
 * measured against a value read earlier in the same test.
 */
import { afterAll, beforeAll, describe, expect, it, vi } from 'vitest'
import { MsgSrvHero } from '#game/base/msg/MsgDef'
import { ItemType } from '#game/base/util/def/Type'
import { Game } from '#game/modules'
import { BagEquipView } from '#game/play/bag/equip/BagEquipView'
import { EquipGradeMan } from '#game/play/bag/equip/EquipGradeMan'
import { EquipMarkMan } from '#game/play/bag/equip/EquipMarkMan'
import { EquipMarkResultMan } from '#game/play/bag/equip/EquipMarkResultMan'
import { EquipRemarkMan } from '#game/play/bag/equip/EquipRemarkMan'
import { EquipTipMan } from '#game/play/bag/equip/EquipTipMan'
import type { EquipTipView } from '#game/play/bag/equip/EquipTipView'
import { HeroUpStarSuccMan } from '#game/play/hero/upStar/HeroUpStarSuccMan'
import { Fitting } from './fitting'

/** Passes for any hero of three stars. */
const RICE_BALL = 101330
let fitting: Fitting
beforeAll(async () => {
  // Two rice balls are exactly what the star-up in the first test uses up.
  fitting = await Fitting.start('item 3 100023 1000', `item 3 ${RICE_BALL} 2`)
})
afterAll(() => fitting.client.stop())

describe('grades', () => {
  it('ask for level, wearer and camp, and the last one binds the piece to its hero, through all its stars', async () => {
    const equipData = fitting.wornEquip(fitting.tid(5), { level: 8 })
    const view = await fitting.client.open(EquipGradeMan.getIns(), { equipData, heroData: fitting.hero })
    // Hidden conditions are dropped, so the length of the result tells how many the next grade
    // asks for: one at first, then two, then three.
    const met = () => [view.level, view.worn, view.camp].filter(({ node }) => node.active).map(({ data }) => data.met)
    const shown = (column: 'value' | 'next') =>
      view.attrs.filter(({ node }) => node.active).map(({ data }) => data[column])
    // Presses the confirm button through its registered action and reports the grade reached and
    // whether the server's power grew. Power, grade and promised values are read first, because
    // the press changes equipData on the spot.
    const up = () => {
      const { power } = fitting
      const promised = shown('next')
      const { grade } = equipData
      view
        .getActions()
        .find(([button]) => button === view.sure)![1](null as never)
      // Holds after a refused press too: both sides must agree whether or not anything changed.
      expect(fitting.seen).toBe(fitting.power)
      // What stood in the next column must now be the current value. A press that changed nothing
      // is left out, and so is the last grade.
      if (equipData.grade !== grade && equipData.grade! < 3) expect(shown('value')).toEqual(promised)
      return { grade: equipData.grade, grew: fitting.power > power }
    }
    expect(met()).toEqual([true])
    expect(up()).toMatchObject({ grade: 1, grew: true })
    expect(met()).toEqual([true, false])
    // The unmet condition is the camp, so the press leaves the grade at 1.
    expect(up()).toMatchObject({ grade: 1, grew: false })
    // Written on both sides by hand, since no request goes out here. The server's record calls the
    // mark campMark, the client's data calls it camp.
    Object.assign(fitting.onServer(equipData)!, { campMark: fitting.hero.tpl.camp })
    equipData.camp = fitting.hero.tpl.camp
    expect(up()).toMatchObject({ grade: 2, grew: true })
    expect([met(), view.bonus.active]).toEqual([[false, true, true], true])
    // Level 8 was enough for the first two grades but not for the last, so it is raised to 10 on
    // both sides.
    Object.assign(fitting.onServer(equipData)!, { level: 10 })
    equipData.level = 10
    expect(up()).toMatchObject({ grade: 3, grew: true })
    await fitting.client.settle()
    expect([equipData.gradeHeroTid, view.opened]).toEqual([fitting.hero.tid, false])

    // The old template is kept here, because after the star-up the hero's tid should be the nextId
    // of this one.
    const { uid, tpl } = fitting.hero
    const items = [1, 2].map(() => ({ type: ItemType.Prop, tid: RICE_BALL, num: 1 }))
    Game.msg.sendSrv(MsgSrvHero.StarUpReq, { list: [{ uid: uid!, cs: { options: [] }, dogCost: { items } }] })
    expect(fitting.hero.tid).toBe(tpl.nextId)
    // The binding moves along with the hero's new tid; if it stayed on the old one, the client's
    // power and the server's could drift apart.
    expect([fitting.hero.equipDic[1]!.gradeHeroTid, fitting.seen]).toEqual([tpl.nextId, fitting.power])
    await fitting.client.settle()
    HeroUpStarSuccMan.getIns().close()
  })
})

describe('marks', () => {
  // Runs frames until the condition holds, at most 600 steps. If it never does, the expectation
  // fails the test instead of letting it hang.
  const framesUntil = (done: () => boolean) => {
    for (let frame = 0; frame < 600 && !done(); frame++) fitting.client.frames(16)
    expect(done()).toBe(true)
  }

  it('spin to the camp that was drawn, help its heroes, and can be drawn again', async () => {
    const equipData = fitting.wornEquip(fitting.tid(4))
    // Measured with the piece already worn but unmarked, so a later gain can come only from the
    // mark.
    const plain = fitting.power
    const mark = await fitting.client.open(EquipMarkMan.getIns(), { equipData, heroData: fitting.hero })
    expect(mark.campArr).toEqual([1, 2, 3, 4, 5, 6])
    fitting.client.tap(mark.btnMark)
    expect([mark.doing, mark.btnMark.disabled]).toEqual([true, true])
    framesUntil(() => mark.loopX === mark.tarCampX)
    // Camps count from 1 and the array from 0, so camp 4 is camps[3]. The drawn one must have
    // stopped in the middle, at x = 0.
    expect(Math.round(mark.camps[equipData.camp! - 1]!.x)).toBe(0)
    framesUntil(() => EquipMarkResultMan.getIns().doOpen)
    await fitting.client.settle()
    expect(mark.opened).toBe(false)
    EquipMarkResultMan.getIns().close()

    const { camp } = fitting.hero.tpl
    const again = await fitting.client.open(EquipRemarkMan.getIns(), { equipData, heroData: fitting.hero })
    // Draws until the hero's own camp comes up, and not at all if the first draw hit it. Were the
    // five choices equally likely, missing 60 times would happen about 1.5 times in a million.
    for (let i = 0; i < 60 && equipData.camp !== camp; i++) {
      const before = equipData.camp
      // The present camp is left out of the wheel, so a new draw cannot end where it began.
      expect(again.campArr).toEqual([1, 2, 3, 4, 5, 6].filter(other => other !== before))
      fitting.client.tap(again.btnMark)
      // The new camp is in the data right after the tap; the spinning only shows it.
      expect(equipData.camp).not.toBe(before)
      framesUntil(() => !again.doing)
      await fitting.client.settle()
      EquipMarkResultMan.getIns().close()
    }
    expect([equipData.camp, fitting.power > plain, fitting.seen]).toEqual([camp, true, fitting.power])
    again.emitClose()
  })

  it('show their result once when the window closes while they spin', async () => {
    const equipData = fitting.equip(fitting.tid(4, 2))
    const mark = await fitting.client.open(EquipMarkMan.getIns(), { equipData })
    const opened = vi.spyOn(EquipMarkResultMan.getIns(), 'open')
    fitting.client.tap(mark.btnMark)
    // Far enough for the wheel to be turning, but not to have finished.
    fitting.client.frames(200)
    mark.emitClose()
    await fitting.client.settle()
    // Long enough for a spin that went on after closing to end and open the result a second time,
    // which the single expected call rules out.
    fitting.client.frames(5000)
    expect(opened.mock.calls).toEqual([[{ equipData }]])
  })
})

describe('the tip', () => {
  // Visibility is judged through the parents as well, so a button inside a hidden group counts as
  // missing.
  const buttons = (view: EquipTipView) =>
    Object.entries({
      on: view.btnOn,
      change: view.btnChange,
      off: view.btnOff,
      level: view.btnLevel,
      grade: view.btnGrade,
      mark: view.btnMark,
      remark: view.btnRemark,
    })
      .filter(([, { node }]) => node.activeInHierarchy)
      .map(([name]) => name)

  // The columns are title, from, quality, details and the buttons expected. From 2 means worn by a
  // hero, 1 lying in the bag, 0 merely shown.
  it.each([
    ['a plain piece of the bag', 1, 2, {}, ['on']],
    ['an unmarked one', 1, 5, {}, ['on', 'level', 'grade', 'mark']],
    ['a marked one on its hero', 2, 5, { campMark: 2 }, ['change', 'off', 'level', 'grade', 'remark']],
    ['a finished one', 2, 5, { level: 10, grade: 3, gradeHeroTid: 40071, campMark: 2 }, ['change', 'off']],
    ['one to look at', 0, 5, {}, []],
  ])('of %s offers what can be done', async (_name, from, quality, details, expected) => {
    const equipData =
      from === 2 ? fitting.wornEquip(fitting.tid(quality), details) : fitting.equip(fitting.tid(quality), details)
    const view = await fitting.client.open(EquipTipMan.getIns(), {
      equipData,
      heroData: from === 2 ? fitting.hero : null,
      from,
    })
    expect(buttons(view)).toEqual(expected)
  })

  it('takes a piece off, and its hero fights without it', async () => {
    const equipData = fitting.wornEquip(fitting.tid(6))
    // Both are read while the piece is worn: the client's power, and attribute 1 with which the
    // server starts the hero's fights.
    const [before, strong] = [fitting.seen, fitting.fights(1)]
    const view = await fitting.client.open(EquipTipMan.getIns(), { equipData, heroData: fitting.hero, from: 2 })
    fitting.client.tap(view.btnOff)
    await fitting.client.settle()
    expect([fitting.hero.equipDic[1], view.opened, fitting.seen]).toEqual([undefined, false, fitting.power])
    expect([fitting.seen < before, fitting.fights(1) < strong]).toEqual([true, true])
    // Taking off does not use the piece up; the bag still has it under the same uid.
    expect(Game.data.bag.equip.getItem(equipData.uid!)?.tid).toBe(equipData.tid)
  })

  it('leads from the bag to the heroes, whose window closes both', async () => {
    const { client } = fitting
    fitting.equip(fitting.tid(2))
    const bag = await client.open(Game.play.bag, ItemType.Equip)
    // The bag may hold several pages with such a view, so the one on screen is picked.
    const page = bag.node.getComponentsInChildren(BagEquipView).find(({ node }) => node.activeInHierarchy)!
    client.tap(page.list.getCell(0)!)
    await client.settle()
    client.tap(EquipTipMan.getIns().ui!.btnOn)
    await client.settle()
    expect([Game.play.hero, Game.play.bag, EquipTipMan.getIns()].map(({ opened }) => opened)).toEqual([
      true,
      false,
      false,
    ])
  })
})
