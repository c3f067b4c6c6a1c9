/*
 * Tests the strengthening of gear through the real window against a server, both held by one
 * Fitting. The long test compares what the window promised with what the server did, over a
 * thousand random rounds; the others check the cost rule by itself and the window's taps, toasts
 * and questions. All tests share the fitting and its stock of whetstones, and some go on with gear
 * or settings that an earlier one left, so their order matters.
 */
import { afterAll, beforeAll, describe, expect, it, vi } from 'vitest'
import type { ItemRecord } from '#game/base/data/bag/records'
import { MsgSrvHero } from '#game/base/msg/MsgDef'
import { feedEquip } from '#game/base/rules/strengthen'
import { touchGate } from '#game/base/ui/touchGate'
import { ItemType } from '#game/base/util/def/Type'
import { Game } from '#game/modules'
import { EquipLevelMan } from '#game/play/bag/equip/EquipLevelMan'
import type { EquipLevelView } from '#game/play/bag/equip/EquipLevelView'
import { MsgBoxMan } from '#game/play/notice/MsgBoxMan'
import { Dice } from '../../server/battle/dice'
import { countOf } from '../../server/goods/owned'
import { Fitting } from './fitting'

const WHETSTONE = 100023
const MYTH = '装备强化-[神话]材料提醒'
let fitting: Fitting

beforeAll(async () => {
  fitting = await Fitting.start(`item 3 ${WHETSTONE} 100000`)
})
afterAll(() => fitting.client.stop())

describe('strengthening', () => {
  /** Picks and puts back as fingers do, without a cell on the screen. */
  const pick = (view: EquipLevelView, index: number, times = 1) => {
    // Calls the cell's handler directly. Its updateNum does nothing, as there is no cell to
    // redraw.
    const data = view.list.datas[index]!
    for (let i = 0; i < times; i++) data.plusHandler({ data, updateNum: () => {} } as never)
  }
  const values = (view: EquipLevelView, column: 'value' | 'next') =>
    view.attrs.filter(({ node }) => node.active).map(({ data }) => data[column])
  const promise = (view: EquipLevelView) => [view.tempLevel, view.tempExp, ...values(view, 'next')]

  it('does what the window promised, for a thousand pieces and meals', async () => {
    // Without this the question about myths would hold up confirm and nothing would be sent. A
    // later test takes it back.
    MsgBoxMan.getIns().notAgainDic[MYTH] = true
    const dice = new Dice(12)
    // Whole numbers from 0 up to and including most: for roll(9), a throw of 0.95 gives 9.
    const roll = (most: number) => Math.floor(dice.roll() * (most + 1))
    const view = await fitting.client.open(EquipLevelMan.getIns(), { equipData: fitting.equip(fitting.tid(3)) })
    const broken: unknown[] = []
    let levels = 0
    for (let i = 0; i < 1000; i++) {
      fitting.empty(ItemType.Equip)
      const details = { level: roll(9), exp: roll(90), campMark: roll(6) }
      const worn = dice.chance(50)
      const tid = fitting.tid(3 + roll(3))
      const equipData = worn ? fitting.wornEquip(tid, details) : fitting.equip(tid, details)
      for (let n = roll(8); n > 0; n--)
        fitting.equip(fitting.tid(roll(6), 2 + roll(2)), { level: roll(10), exp: roll(500) })
      // The one window is opened anew with each piece, which also clears what was picked for the
      // last.
      view.onOpen({ equipData, heroData: worn ? fitting.hero : null })
      view.check.isChecked = dice.chance(50)
      pick(view, 0, roll(40))
      for (let n = roll(5); n > 0; n--) pick(view, roll(view.list.datas.length - 1))
      if (dice.chance(30)) view['selectLevel']()
      const picked = view.list.datas.filter(({ selectNum }) => selectNum > 0)
      // With nothing picked, confirm would send nothing, and there is nothing to compare.
      if (!picked.length) continue
      // All of this must be read before confirm, which spends the gold and moves the window on to
      // the new level.
      const [promised, price, money, before] = [
        promise(view),
        (view.cost.data as ItemRecord).num!,
        countOf(fitting.role, 0, 0),
        fitting.seen,
      ]
      view['confirm']()
      const { level, exp } = fitting.onServer(equipData)!
      const got = [
        level,
        exp,
        ...values(view, 'value'),
        money - countOf(fitting.role, 0, 0),
        view.tempLevel,
        view.tempExp,
      ]
      // Lines up with got: the promised level, exp and attributes against the real ones, the price
      // against the gold that went, and the window's new state against the server's.
      const asked = [...promised, price, level, exp]
      const grew = level! > details.level
      levels += level! - details.level
      // The power the client shows must match the server's, and must rise when a worn piece gained
      // a level.
      if (`${got}` !== `${asked}` || fitting.seen !== fitting.power || (worn && grew && fitting.seen <= before))
        broken.push({ i, details, got, asked, power: [before, fitting.seen, fitting.power] })
      if (picked.some(({ itemData }) => itemData.type === ItemType.Equip && fitting.onServer(itemData)))
        broken.push('a piece was eaten and is still there')
      if (!worn) continue
      const heroUid = fitting.hero.uid!
      // Without the piece the hero must be weaker than before the meal, which shows that taking it
      // off removes its share.
      Game.msg.sendSrv(MsgSrvHero.EquipOffReq, { heroUid, posList: [1] })
      if (fitting.seen !== fitting.power || fitting.seen >= before)
        broken.push({ i, off: [fitting.seen, fitting.power] })
    }
    expect(broken).toEqual([])
    // Guards against a run that passes because hardly anything was strengthened.
    expect(levels).toBeGreaterThan(1000)
    view.emitClose()
  })

  it('pays each point at the rate of its step, and nothing for what is left at the top', () => {
    // The key is tid × 100 plus the level to be reached, so 704 is the step from level 3 to 4.
    const rows = { 704: { exp: 100, costRate: 2 }, 705: { exp: 200, costRate: 3 }, 706: { exp: 500, costRate: 4 } }
    const tables = (last: number) =>
      ({ getInfo: (_: string, key: number) => (key <= last ? rows[key as 704] : null) }) as never
    const piece = { tid: 7, level: 3, exp: 40 }
    // 60 points finish level 4 at rate 2, for 120, and 200 finish level 5 at rate 3, for 600: 720
    // gold. The 40 left over are kept but cost nothing, as there is no row after 705.
    expect(feedEquip(tables(705), piece, 300)).toEqual({ level: 5, exp: 40, gold: 720 })
    // Now there is a next step, so the same 40 points cost 4 each: 720 + 160 = 880.
    expect(feedEquip(tables(706), piece, 300)).toEqual({ level: 5, exp: 40, gold: 880 })
    expect(feedEquip(tables(706), piece, 60)).toEqual({ level: 4, exp: 0, gold: 120 })
  })

  it('picks what one level takes, spares the eternal ones, and asks before a myth is eaten', async () => {
    fitting.empty(ItemType.Equip)
    const equipData = fitting.equip(fitting.tid(3))
    fitting.equip(fitting.tid(6, 2))
    fitting.equip(fitting.tid(5, 3))
    fitting.equip(fitting.tid(3))
    delete MsgBoxMan.getIns().notAgainDic[MYTH]
    const view = await fitting.client.open(EquipLevelMan.getIns(), { equipData })
    // The stones come first. The second piece with the tid of the one being strengthened isn't
    // offered.
    expect(view.list.datas.map(({ itemData }) => itemData.tid)).toEqual([
      WHETSTONE,
      fitting.tid(5, 3),
      fitting.tid(6, 2),
    ])
    // Each tap picks for one more level: two stones make the first 100, then three make 150, which
    // is 10 more than the 140 needed.
    fitting.client.tap(view.quickSelect)
    fitting.client.tap(view.quickSelect)
    // 100 for the first level, 140 for the second, 50 for each stone.
    expect([view.tempLevel, view.tempExp, view.list.datas[0]!.selectNum]).toEqual([2, 10, 5])
    fitting.client.tap(view.quickCancel)
    fitting.client.tap(view.sure)
    fitting.client.tap(view.list.getCell(2)!.node.getChildByName('appear')!.children[0]!)
    expect(fitting.client.toasts().slice(-2)).toEqual(['请先选择强化材料', '[永恒]装备无法被选中消耗'])
    fitting.client.tap(view.list.getCell(1)!.node.getChildByName('appear')!.children[0]!)
    fitting.client.tap(view.sure)
    await fitting.client.settle()
    // Until the question is answered nothing is sent, so the piece still has no level at all.
    expect([MsgBoxMan.getIns().opened, equipData.level]).toEqual([true, undefined])
    fitting.client.tap(MsgBoxMan.getIns().ui!.yes)
    await fitting.client.settle()
    expect([equipData.level! > 2, fitting.client.toasts().at(-1), view.list.datas.length]).toEqual([
      true,
      '强化成功',
      2,
    ])
    view.emitClose()
  })

  it('says so when quick selection finds nothing to spare', async () => {
    const view = await fitting.client.open(EquipLevelMan.getIns(), { equipData: fitting.equip(fitting.tid(3)) })
    // Leaves only the eternal piece, which the test before put into the bag and couldn't feed.
    view.list.datas = view.list.datas.filter(({ itemData }) => itemData.type === 2 && itemData.tpl.quality === 6)
    fitting.client.tap(view.quickSelect)
    expect([view.list.datas.length > 0, fitting.client.toasts().at(-1)]).toEqual([true, '没有可放入的材料'])
    view.emitClose()
  })

  it('feeds once for a double tap, and again when an answer got lost', async () => {
    const view = await fitting.client.open(EquipLevelMan.getIns(), { equipData: fitting.equip(fitting.tid(3)) })
    // Swallows the request, so no answer comes and the window stays in its waiting state.
    const send = vi.spyOn(Game.net, 'sendMsg').mockImplementation(() => {})
    touchGate.install()
    fitting.client.tap(view.quickSelect)
    fitting.client.tap(view.sure)
    fitting.client.tap(view.sure)
    expect(send).toHaveBeenCalledTimes(1)
    // Lets enough time pass for the window to take another tap, so a lost answer doesn't block it
    // for good.
    fitting.client.frames(1000)
    fitting.client.tap(view.sure)
    expect(send).toHaveBeenCalledTimes(2)
    send.mockRestore()
    view.emitClose()
  })
})
