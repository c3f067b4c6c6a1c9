/*
 * Plays through the bag as a player does: opens windows, taps their buttons, and checks what the
 * client then knows it owns. One client is connected for the whole run, so goods and gold carry
 * over from test to test and most checks compare with a count taken just before. Between tests
 * only the windows are closed. Goods come from the client's gm commands, and touch and use lead
 * from there to the window under test.
 */
import { afterAll, beforeAll, beforeEach, describe, expect, test, vi } from 'vitest'
import { MsgSrvBag } from '#game/base/msg/MsgDef'
import { UIMan } from '#game/base/ui/UIMan'
import { ItemType } from '#game/base/util/def/Type'
import { Game } from '#game/Game'
import type { BagPageView } from '#game/play/bag/BagPageView'
import { BagFragView } from '#game/play/bag/frag/BagFragView'
import { FragBatchUseMan } from '#game/play/bag/frag/FragBatchUseMan'
import { FragGiftZxMan } from '#game/play/bag/frag/FragGiftZxMan'
import { FragTipMan } from '#game/play/bag/frag/FragTipMan'
import type { GetWayFastCell } from '#game/play/bag/getWay/GetWayFastCell'
import { GetWayFastMan } from '#game/play/bag/getWay/GetWayFastMan'
import { BagPropView } from '#game/play/bag/prop/BagPropView'
import { PropBadgeZxMan } from '#game/play/bag/prop/PropBadgeZxMan'
import { PropBatchUseMan } from '#game/play/bag/prop/PropBatchUseMan'
import { PropEquiptZxMan } from '#game/play/bag/prop/PropEquiptZxMan'
import { PropGiftViewMan } from '#game/play/bag/prop/PropGiftViewMan'
import { PropGiftZxMan } from '#game/play/bag/prop/PropGiftZxMan'
import { PropTip103411Man } from '#game/play/bag/prop/PropTip103411Man'
import { PropTipMan } from '#game/play/bag/prop/PropTipMan'
import { PropOneSellMan } from '#game/play/bag/propsell/PropOneSellMan'
import { PropsellMan } from '#game/play/bag/propsell/PropsellMan'
import { MsgBoxMan } from '#game/play/notice/MsgBoxMan'
import { propIds } from '../../content/goods'
import { startClient, type TestClient } from '../client'

const { Wealth, Hero, Equip, Prop, Frag, Badge } = ItemType

let client: TestClient
beforeAll(async () => {
  vi.spyOn(console, 'log').mockImplementation(() => {})
  client = await startClient()
  await client.connect('坊主', 'level 25')
})
afterAll(() => client.stop())
beforeEach(() => {
  // Goes through a copy, since closing a window changes the list of open ones. The city stays, as
  // the other windows lie over it.
  for (const man of [...UIMan.doOpenList]) if (man !== Game.play.city) man.close()
})

const count = (type: number, tid: number) => Game.data.bag.getNum(type, tid)

/** Taps, and waits for whatever follows. */
async function tap(target: Parameters<TestClient['tap']>[0]): Promise<void> {
  // Answers and opening windows take time, so a check right after client.tap could come too early.
  // Plain client.tap is enough for a picker's buttons, which only change the window they are in.
  client.tap(target)
  await client.settle()
}

/** Finds a thing in the bag window and touches it. */
async function touch(type: number, tid: number): Promise<void> {
  const bag = await client.open(Game.play.bag, type)
  // Anything that isn't a prop is looked for on the page of fragments, so this serves only these
  // two kinds. The thing must already be in the bag, or there is no cell to tap.
  const { list } = bag.node.getComponentInChildren<BagPageView>(type === Prop ? BagPropView : BagFragView)!
  await tap(list.getCell(list.datas.findIndex(item => item.tid === tid))!)
}

/**
 * The pieces come on top of what is already there. Which window follows depends on the prop and on
 * how many there are.
 */
async function use(tid: number, num = 1): Promise<void> {
  await client.gm(`item 3 ${tid} ${num}`)
  await touch(Prop, tid)
  await tap(PropTipMan.getIns().ui!.btnUse)
}

describe('from the bag, a player', () => {
  test('opens one pack at once, and several by number', async () => {
    const gold = count(Wealth, 0)
    await use(propIds.goldJar)
    // A single jar is used at once, with no window to choose a number.
    expect([count(Wealth, 0) - gold, count(Prop, propIds.goldJar)]).toEqual([1000, 0])
    await use(propIds.goldJar, 5)
    const { picker, sure } = PropBatchUseMan.getIns().ui!
    // The picker starts at 1, so one tap on plus makes two: 2000 more gold, and three jars stay
    // for a later test.
    client.tap(picker.addbtn)
    await tap(sure)
    expect([count(Wealth, 0) - gold, count(Prop, propIds.goldJar)]).toEqual([3000, 3])
  })

  test('looks into a random pack, and opens it from there', async () => {
    await client.gm(`item 3 ${propIds.surpriseGift} 1`)
    await touch(Prop, propIds.surpriseGift)
    await tap(PropTipMan.getIns().ui!.btnPreview)
    const { list, btnOpen } = PropGiftViewMan.getIns().ui!
    expect(list.datas.map(({ power }) => power)).toEqual([40000, 40000, 15000, 5000])
    await tap(btnOpen)
    // Opening works from the preview itself, without going back to the tip.
    expect(count(Prop, propIds.surpriseGift)).toBe(0)
  })

  test('chooses from a pack', async () => {
    await use(propIds.chooseGift)
    const { list, btnSure, labNum } = PropGiftZxMan.getIns().ui!
    await tap(btnSure)
    expect(client.toasts().at(-1)).toBe('未选满')
    await tap(list.getCell(0)!)
    // Only one may be chosen, so the second tap replaces the first instead of adding to it; the
    // request below carries index 1 alone.
    await tap(list.getCell(1)!)
    expect(labNum.string).toBe('请从以上奖励选择一种（1/1）')
    await tap(btnSure)
    expect(client.sent(MsgSrvBag.ItemZXUseReq)).toEqual([{ tid: propIds.chooseGift, indexes: [1], num: 1 }])
    expect([count(Prop, propIds.essence), count(Prop, propIds.chooseGift)]).toEqual([50, 0])
  })

  test('orders gear; another job takes the chosen piece back', async () => {
    await use(propIds.equipCrate)
    const { jobs, camps, cells, btnGet } = PropEquiptZxMan.getIns().ui!
    await tap(cells[0]!)
    // A change of job drops the piece chosen before, so the order that follows must end in a toast
    // and not be sent.
    await tap(jobs.getCell(2)!)
    await tap(btnGet)
    expect(client.toasts().at(-1)).toBe('先挑一件，再喊老板')
    await tap(camps.getCell(3)!)
    await tap(cells[1]!)
    await tap(btnGet)
    await tap(MsgBoxMan.getIns().ui!.yes)
    // Cells count from 0 and the request from 1: the cells 2, 1 and 3 become job 3, position 2 and
    // mark 4. Only the order after the question was answered went out.
    expect(client.sent(MsgSrvBag.PropEquipZxReq)).toEqual([{ tid: propIds.equipCrate, job: 3, pos: 2, campMark: 4 }])
    expect(Game.data.bag.equip.list.map(({ tid, camp }) => [tid, camp])).toEqual([[532, 4]])
    expect(count(Equip, 532)).toBe(1)
  })

  test('orders a badge with two skills', async () => {
    await use(propIds.stewBadgeBox)
    const { list, slots, btnSure } = PropBadgeZxMan.getIns().ui!
    // Two skills are the limit, so the third tap is turned down and the first two stay.
    for (const i of [2, 0, 1]) await tap(list.getCell(i)!)
    expect(client.toasts().at(-1)).toBe('两个手艺够忙的了，先放下一个再挑')
    // The first slot holds what stands first in the list, not what was chosen first.
    expect(slots[0]!.data).toBe(list.datas[0]!.tpl.id)
    // Tapping a slot puts its skill back, which makes room for the one refused before. The skills
    // are then sent in the order of the list.
    await tap(slots[0]!)
    await tap(list.getCell(1)!)
    await tap(btnSure)
    await tap(MsgBoxMan.getIns().ui!.yes)
    const skills = [list.datas[1], list.datas[2]].map(option => option!.tpl.id)
    expect(Game.data.bag.badge.list.map(({ skillIds }) => skillIds)).toEqual([skills])
  })

  test('puts a title on, and is asked before a second one goes for something else', async () => {
    await use(propIds.titleCard, 2)
    expect(count(Prop, propIds.titleCard)).toBe(1)
    const shards = count(Wealth, 1)
    // Makes the client believe that the title is owned for good, which is what brings up the
    // question.
    vi.spyOn(Game.data.decorate, 'isGotTitleForever').mockReturnValue(true)
    await touch(Prop, propIds.titleCard)
    await tap(PropTipMan.getIns().ui!.btnUse)
    // The card is still there while the question is open, and goes only after the yes.
    expect([MsgBoxMan.getIns().opened, count(Prop, propIds.titleCard)]).toEqual([true, 1])
    await tap(MsgBoxMan.getIns().ui!.yes)
    expect([count(Wealth, 1) - shards, count(Prop, propIds.titleCard)]).toEqual([100, 0])
  })

  test('claims what the serial pack has for the leader’s level', async () => {
    await client.gm(`item 3 ${propIds.growthGift} 1`)
    await touch(Prop, propIds.growthGift)
    const { list, btnGet } = PropTip103411Man.getIns().ui!
    const states = () => list.datas.map(({ data, fold }) => (fold ? data.state : `${data.state} open`))
    // State 1 can be claimed, 2 has been and 0 is out of reach at this level. The unfolded stage
    // is the first one not yet claimed, so it moves from the first to the fourth.
    expect([states(), btnGet.disabled]).toEqual([['1 open', 1, 1, 0, 0], false])
    await tap(btnGet)
    expect([states(), btnGet.disabled]).toEqual([[2, 2, 2, '0 open', 0], true])
    // The pack stays in the bag for the stages still to come.
    expect(count(Prop, propIds.growthGift)).toBe(1)
  })

  test('uses what holds the missing thing, right where it is missing', async () => {
    const gold = Game.data.bag.wealth.list.find(({ tid }) => tid === 0)!
    // The random pack may have held some more.
    const [before, jars] = [count(Wealth, 0), count(Prop, propIds.goldJar)]
    const view = await client.open(GetWayFastMan.getIns(), gold)
    // Needs several jars, or the use would go through without the window for numbers; the three
    // left by the first test see to that.
    expect(view.fastList.datas.map(({ item }) => [item!.tid, item!.num])).toEqual([[propIds.goldJar, jars]])
    await tap((view.fastList.getCell(0) as GetWayFastCell).btnUse)
    client.tap(PropBatchUseMan.getIns().ui!.picker.maxbtn)
    await tap(PropBatchUseMan.getIns().ui!.sure)
    // With all jars used nothing is left that holds gold, so the list in the window behind empties
    // itself.
    expect([count(Wealth, 0) - before, view.fastList.datas]).toEqual([1000 * jars, []])
  })

  test('merges fragments', async () => {
    const heroes = Game.data.bag.hero.list.length
    await client.gm('item 4 340070 45')
    await touch(Frag, 340070)
    await tap(FragTipMan.getIns().ui!.btnMerge)
    // The picker's maximum is what the fragments allow: 45 at 20 each make two heroes, with 5 left
    // over.
    client.tap(FragBatchUseMan.getIns().ui!.picker.maxbtn)
    await tap(FragBatchUseMan.getIns().ui!.sure)
    expect([Game.data.bag.hero.list.length - heroes, count(Frag, 340070)]).toEqual([2, 5])
    await client.gm('item 4 300003 20')
    await touch(Frag, 300003)
    await tap(FragTipMan.getIns().ui!.btnMerge)
    const { list, btnSure } = FragGiftZxMan.getIns().ui!
    // Read before the merge, while the list still holds the choice. The cell tapped below must
    // have the same index.
    const wanted = list.datas[2]!.item.tid
    const before = count(Hero, wanted)
    await tap(list.getCell(2)!)
    await tap(btnSure)
    expect([count(Hero, wanted) - before, count(Frag, 300003)]).toEqual([1, 0])
  })

  test('sells some of one prop, or many at once', async () => {
    await client.gm(`item 3 ${propIds.whetstone} 10`)
    await client.gm(`item 3 ${propIds.badgePolish} 3`)
    const gold = count(Wealth, 0)
    await touch(Prop, propIds.whetstone)
    await tap(PropTipMan.getIns().ui!.btnSell)
    const one = PropOneSellMan.getIns().ui!
    client.tap(one.picker.addbtn)
    // The window tells the proceeds before the sale: two whetstones at 200 each.
    expect(one.list.datas).toEqual([{ type: Wealth, tid: 0, num: 400 }])
    await tap(one.sure)
    expect([count(Wealth, 0) - gold, count(Prop, propIds.whetstone)]).toEqual([400, 8])

    await tap((await client.open(Game.play.bag)).sell)
    const batch = PropsellMan.getIns().ui!
    await tap(batch.sellbtn)
    expect(client.toasts().at(-1)).toBe('没有选中可出售的道具')
    await tap(batch.allbtn)
    await tap(batch.sellbtn)
    // The eight whetstones left bring 1600 and the three polishes 900, on top of the 400 from
    // before.
    expect([count(Wealth, 0) - gold, count(Prop, propIds.whetstone)]).toEqual([400 + 1600 + 900, 0])
  })

  test('takes badges apart', async () => {
    await client.gm('item 5 1 3')
    await tap((await client.open(Game.play.bag, Badge)).fenjie)
    const { list, btns, allbtn, sellbtn, selectNum } = PropsellMan.getIns().ui!
    await tap(allbtn)
    expect(selectNum.string).toBe('已选中：3')
    // What the filter hides is picked no more.
    await tap(btns[0]!)
    // The first tap filters the badges out and the second brings them back. They return unpicked,
    // so a badge can't be taken apart unseen.
    await tap(btns[0]!)
    expect([list.datas.length, selectNum.string]).toEqual([3, '已选中：0'])
    await tap(list.getCell(1)!)
    await tap(sellbtn)
    // Only the badge picked by hand after the filter is gone; the two others stay.
    expect(count(Badge, 1)).toBe(2)
  })
})
