/*
 * Checks the windows that tell the player something: toasts, tips, the message box, rewards, news
 * and gains. Requests reach them either directly or as a server message handed to the message
 * handler, and the tests read the result from the views, often after moving the time on by
 * milliseconds. Each window manager is a single instance that keeps its view between openings, so
 * several tests open a window twice to see that nothing of the first request is left.
 */
import { afterAll, beforeAll, beforeEach, describe, expect, test, vi } from 'vitest'
import { input, type Node, type TouchEvent } from '#engine'
import { MsgCliNotice, MsgSrvNotice } from '#game/base/msg/MsgDef'
import type { MsgBody, MsgId } from '#game/base/msg/message'
import { UILayer } from '#game/base/ui/UILayer'
import { UIMan } from '#game/base/ui/UIMan'
import { ItemType } from '#game/base/util/def/Type'
import { Game } from '#game/Game'
import { AttrAddMan } from '#game/play/attr/AttrAddMan'
import { GetWayMan } from '#game/play/bag/getWay/GetWayMan'
import { CPAddMan } from '#game/play/cp/CPAddMan'
import { BulletinMan } from '#game/play/notice/BulletinMan'
import { LevelUpMan } from '#game/play/notice/LevelUpMan'
import { MsgBoxMan } from '#game/play/notice/MsgBoxMan'
import { MsgBoxTool } from '#game/play/notice/MsgBoxTool'
import type { MsgBoxRequest } from '#game/play/notice/messages'
import type { RewardCell } from '#game/play/notice/RewardCell'
import { RewardMan } from '#game/play/notice/RewardMan'
import { TipPanelMan } from '#game/play/notice/TipPanelMan'
import { ToastMan } from '#game/play/notice/ToastMan'
import { money, propIds } from '../../content/goods'
import { startClient, type TestClient } from '../client'

let client: TestClient
beforeAll(async () => {
  vi.spyOn(console, 'log').mockImplementation(() => {})
  client = await startClient()
})
afterAll(async () => {
  await client.stop()
})
beforeEach(() => {
  // Closing a window can change the list, so the loop walks over a copy.
  for (const man of [...UIMan.doOpenList]) man.close()
})

/**
 * Hands a message to the game as though the server had sent it, without a connection.
 */
const server = <K extends MsgId>(msg: K, body: MsgBody<K>) => Game.msg.exeMsg({ msg, body } as never)
const toast = () => ToastMan.getIns()

describe('toasts', () => {
  test('stand on one line while they can, and stay for their own time', async () => {
    const { lab, bg } = await client.open(toast(), { text: '材料不足' })
    // The background follows the label, with 100 more in width and 20 in height.
    expect([lab.lines.length, bg.width, bg.height]).toEqual([1, lab.node.width + 100, lab.node.height + 20])
    client.frames(1000)
    // Sixty characters do not fit on one line, so the label stops at a width of 800 and wraps.
    Game.play.notice.showToast({ text: '长'.repeat(60) })
    client.frames(32)
    expect([lab.node.width, lab.lines.length > 1, bg.height]).toEqual([800, true, lab.node.height + 20])
    // The second toast came after 1000 ms and is still fully visible 1932 ms later. It is gone at
    // 2532, counted from its own start and not from the first toast's.
    client.frames(1900)
    expect(toast().ui!.node.opacity).toBe(255)
    client.frames(600)
    expect(toast().opened).toBe(false)
  })

  // Each case holds the message body, the expected text and the number of characters in the
  // LevelUp window, 0 if it stays closed. A parameter of type 0 is put in as it is, while type 1
  // names another text: 904057 becomes 等阵容. Without a contentId the parameter itself is the toast,
  // and an unknown id still shows something.
  test.each([
    [
      {
        contentId: 904058,
        paramList: [
          { type: 0, param: '竞技场' },
          { type: 1, param: 904057 },
        ],
      },
      '该食灵正在【竞技场】等阵容中，不能选择',
      0,
    ],
    [{ contentId: 700443, paramList: [] }, '战力又香了一点！', 8],
    [{ paramList: [{ type: 1, param: '904057' }] }, '904057', 0],
    [{ contentId: 1 }, 'missing lang', 0],
  ])('the server’s toast %j', async (body, text, framed) => {
    server(MsgSrvNotice.ToastRec, body)
    await client.settle()
    expect(client.toasts().at(-1)).toBe(text)
    const light = LevelUpMan.getIns()
    expect(light.opened).toBe(framed > 0)
    if (!framed) return
    // The width grows with the text: eight characters give (288 + 100) / 552 + 0.2, about 0.903.
    expect(light.ui!.node.children[0]!.scaleX).toBeCloseTo((36 * framed + 100) / 552 + 0.2)
    client.frames(2000)
    expect(light.opened).toBe(false)
  })

  test('tell of what is short, unless there is a way to get it', () => {
    server(MsgSrvNotice.ShortageRec, { item: { type: 0, tid: money.savings, num: 1 } })
    expect(client.toasts().at(-1)).toBe('材料不足')
    // Asked of doOpen, which is already set when the window has been requested but has not loaded
    // yet.
    expect(GetWayMan.getIns().doOpen).toBe(false)
    server(MsgSrvNotice.ShortageRec, { item: { type: ItemType.Prop, tid: propIds.invitation, num: 1 } })
    expect(GetWayMan.getIns().doOpen).toBe(true)
  })
})

describe('tips', () => {
  const { width, height } = { width: 1080, height: 1920 }
  // The y axis points up, so the box's own y is its bottom edge.
  const edges = (node: Node) => {
    const { x, y, width, height } = node.worldBox()
    return { left: x, right: x + width, bottom: y, top: y + height }
  }

  // The points near the top leave no room above the finger, so the tip goes below. An x of 10 or
  // 1070 would push it over the side unless it is moved inwards.
  test.each([
    ['above', { x: 300, y: 200 }],
    ['below', { x: 300, y: 1800 }],
    ['above', { x: 10, y: 200 }],
    ['below', { x: 1070, y: 1700 }],
  ])('stand %s the finger at %j, within the screen', async (side, location) => {
    // The tip reads only the place from the touch that opened it, so an object with a location is
    // enough.
    TipPanelMan.getIns().pos = { location } as TouchEvent
    const tip = await client.open(TipPanelMan.getIns(), { text: 904057 })
    expect(tip.richText.string).toBe('等阵容')
    const { left, right, bottom, top } = edges(tip.bg)
    // The edge nearest the finger lies at the finger's height: the bottom edge of a tip above it,
    // the top edge of one below.
    expect(side === 'above' ? bottom : top).toBeCloseTo(location.y)
    expect(left >= 0 && right <= width).toBe(true)
    client.tap(UILayer.getIns().layer)
    expect(TipPanelMan.getIns().opened).toBe(false)
  })

  test('stand in the middle when no button opened them', async () => {
    const { bg } = await client.open(TipPanelMan.getIns(), { text: '说明' })
    // The bottom edge, not the centre, lies at half the height, 960.
    expect(edges(bg).bottom).toBeCloseTo(height / 2)
  })
})

describe('the message box', () => {
  const man = () => MsgBoxMan.getIns()
  const ask = (request: MsgBoxRequest) => client.open(man(), request)

  test('answers its asker once it is gone', async () => {
    const caller = { heard: [] as unknown[] }
    // Returns a plain function and not an arrow, because the box calls it with the request's
    // caller as this.
    const note = (word: string) =>
      function (this: typeof caller, args: number) {
        // Also records whether the box is still open: false shows that it closes before it calls
        // back, so a callback can open it again.
        this.heard.push(word, args, man().opened)
      }
    const request = { text: '去吗？', caller, args: 7, yesCallback: note('yes'), noCallback: note('no') }
    client.tap((await ask(request)).yes)
    client.tap((await ask(request)).no)
    expect(caller.heard).toEqual(['yes', 7, false, 'no', 7, false])
  })

  test('does not ask again what the player ticked and answered with yes', async () => {
    const yesCallback = vi.fn()
    const request = { text: '删除吗？', notAgain: '删除好友', yesCallback }
    const view = await ask(request)
    client.tap(view.check)
    // A tick followed by no is not remembered: the box opens the next time, and with the tick
    // cleared.
    client.tap(view.no)
    await ask(request)
    expect(view.check.isChecked).toBe(false)
    client.tap(view.check)
    client.tap(view.yes)
    expect(yesCallback).toHaveBeenCalledTimes(1)
    // Now the request is answered with yes straight away, which makes the second call, and no box
    // opens. That is why this uses open and does not wait for a view.
    man().open(request)
    expect([yesCallback.mock.calls.length, man().opened]).toEqual([2, false])
  })

  test('makes the player wait for yes', async () => {
    const yesCallback = vi.fn()
    // During the wait the button shows the default word with the seconds left; the request's own
    // yesText appears only when the wait is over.
    man().open({ text: '想好了？', yesDelay: 3, yesText: '放生', yesCallback })
    client.frames(32)
    const { yes, labYes } = man().ui!
    const seen: string[] = []
    for (let second = 0; second < 4; second++) {
      seen.push(labYes.string)
      // Taps in every round, but only the last one, after the countdown, may reach the callback.
      client.tap(yes)
      client.frames(968)
    }
    expect(seen).toEqual(['确定(3)', '确定(2)', '确定(1)', '放生'])
    expect(yesCallback).toHaveBeenCalledTimes(1)
  })

  test('shows the price once the player has waited for yes', async () => {
    const yesCallback = vi.fn()
    const view = await ask({
      text: '要刷新吗？',
      yesCost: { type: 0, tid: 0, num: 50 },
      yesText: '刷新',
      yesDelay: 3,
      yesCallback,
    })
    // The label and the price share the button, and just one of them shows: the label while
    // counting down, the price afterwards.
    const shown = () => [view.labYes.node.active, view.yesCostCell.node.active]
    expect(shown()).toEqual([true, false])
    client.frames(3000)
    expect([...shown(), view.yesCostCell.labNum.string]).toEqual([false, true, '50刷新'])
    client.tap(view.yes)
    expect(yesCallback).toHaveBeenCalledTimes(1)
  })

  test('shows the price, the rewards and the ways out that the request has', async () => {
    const view = await ask({
      text: '要刷新吗？',
      yesCost: { type: 0, tid: 0, num: 50 },
      yesText: '刷新',
      rewards: '0:0:5#0:1:6',
      bgClose: true,
    })
    // In this order: no button, yes label, price, reward list, hint for closing by the background.
    const shown = () =>
      [view.no, view.labYes, view.yesCostCell, view.fullList]
        .map(part => part.node.active)
        .concat(view.bgCloseNode.active)
    // The price is followed by yesText, and the reward string splits at "#" into two items.
    expect([view.yesCostCell.labNum.string, view.fullList.datas.length]).toEqual(['50刷新', 2])
    expect(shown()).toEqual([true, false, true, true, true])
    // The same view is used again, so each part that the earlier request switched on has to be
    // switched off.
    await ask({ text: '知道了', type: 2 })
    expect(shown()).toEqual([false, true, false, false, false])
    expect([view.title.string, view.labYes.string, view.panel.height]).toEqual(['提示', '确定', 268])
    // A point near the lower edge of the screen, outside the panel.
    const beside = { x: 540, y: 60 }
    input.down(0, beside)
    input.up(0, beside)
    // Without bgClose a tap beside the panel does nothing.
    expect(man().opened).toBe(true)
    await ask({ text: `${'很长的话，'.repeat(80)}`, bgClose: true })
    // A long text stretches the panel to the text's height plus 60, where the short one above left
    // it at 268.
    expect(view.panel.height).toBe(view.text.node.height + 60)
    input.down(0, beside)
    input.up(0, beside)
    expect(man().opened).toBe(false)
  })

  test('names items by their picture, else by name and count', async () => {
    // Opened only to get the atlas that holds the item pictures.
    const { text } = await ask({ text: '-' })
    const params = [0, 3].map(type => ({ type, data: { type: 0, tid: 88, num: 5 } }))
    // Type 0 becomes the picture and the count, type 3 leaves nothing in its place, and param2 has
    // no entry and stays as written.
    expect(MsgBoxTool.parseText('花param0买param1，param2', params, text.atlas)).toBe("花<img src='0-88' />5买，param2")
    // With no atlas there is no picture to show, so the name and the count take its place.
    expect(MsgBoxTool.parseText('花param0', params, null)).toBe('花[钻石]*5')
  })
})

describe('rewards', () => {
  // Reads the names from the cells on screen, so it also covers the order in which the list draws
  // them.
  const names = () => {
    const list = RewardMan.getIns().ui!.list
    return list.datas!.map((_, i) => (list.getCell(i) as RewardCell).name1!.string)
  }

  test('come in their order, and say when the player has seen them', async () => {
    const closed = vi.fn()
    Game.msg.regMsg(MsgCliNotice.RwdClose, closed, closed)

    // Uses the first hero of the table, so the test does not depend on a particular hero id.
    Game.data.bag.hero.addNew({
      list: [{ uid: 'h1', tid: Number(Object.values(Game.tpl.getInfo('英雄.基础'))[0]!.id), level: 1 }],
    } as never)
    const row = Game.data.bag.getItem('h1', 1)!.tpl as unknown as { name1: number }
    // The uids in instanceMap point at things in the bag. "gone" is not there and is left out, so
    // four entries give three names: the hero first, then res, then reward.
    server(MsgSrvNotice.RwdRec, {
      instanceMap: { 1: ['gone', 'h1'] },
      res: { items: [{ type: 0, tid: 1, num: 2 }] },
      reward: { items: [{ type: 0, tid: 0, num: 5 }] },
    })
    await client.settle()
    expect(names()).toEqual([Game.tpl.getInfo('lang.文本', row.name1)!.text, '金币', '碎钻'])
    expect(RewardMan.getIns().ui!.title.string).toBe('恭喜获得')
    // The message is sent on closing, not on opening.
    expect(closed).not.toHaveBeenCalled()
    RewardMan.getIns().bgCloseClick()
    expect(closed).toHaveBeenCalledTimes(1)
  })

  test('close with a tap beside the presents, which still answer themselves', async () => {
    Game.play.notice.showReward({ res: { items: [{ type: 0, tid: 1, num: 2 }] } })
    await client.settle()
    const { node, list } = RewardMan.getIns().ui!
    // A tap on a present belongs to that present and must not close the window.
    client.tap((list.getCell(0) as RewardCell).ctn)
    expect(RewardMan.getIns().opened).toBe(true)
    const { x, y, height } = node.worldBox()
    // 20 units in from the left edge at half the height, which is beside the list. Down and up at
    // one point make a tap.
    input.down(0, { x: x + 20, y: y + height / 2 })
    input.up(0, { x: x + 20, y: y + height / 2 })
    expect(RewardMan.getIns().opened).toBe(false)
  })

  test('an empty gift still opens', async () => {
    Game.play.notice.showReward({})
    await client.settle()
    expect(names()).toEqual([])
  })
})

describe('news', () => {
  // Takes the bare words out of the outline tag that the window puts around them.
  const words = () => /<outline.*?>(.*)<\/outline>/.exec(BulletinMan.getIns().ui!.text.string)![1]
  const send = (content: string) => server(MsgSrvNotice.BulletinRec, { content, contentId: 0 })
  // Moves on frame by frame until the words change or the window closes. Two equal texts in a row
  // would look like one, so the tests send different ones.
  const untilNext = () => {
    const before = words()
    while (BulletinMan.getIns().opened && words() === before) client.frames(16)
  }

  test('run one after the other, the latest first, at most ten waiting', async () => {
    send('first')
    await client.settle()
    // While "first" is running, eleven more arrive for ten places. The oldest, n1, falls out, and
    // the rest run from n11 down to n2.
    for (let i = 1; i <= 11; i++) send(`n${i}`)
    const seen = [words()]
    for (untilNext(); BulletinMan.getIns().opened; untilNext()) seen.push(words())
    expect(seen).toEqual(['first', ...Array.from({ length: 10 }, (_, i) => `n${11 - i}`)])
  })

  test('are dropped when they are old', async () => {
    send('long')
    await client.settle()
    send('stale')
    // One millisecond more than five minutes, so the waiting text is dropped and the window closes
    // after "long".
    client.now += 300001
    untilNext()
    expect(BulletinMan.getIns().opened).toBe(false)
  })
})

describe('gains', () => {
  test('the power runs up to what it is now, and a second gain has its own time', async () => {
    const view = await client.open(CPAddMan.getIns(), { cur: 1200, add: 200 })
    client.frames(600)
    expect([view.labCur.string, view.labAdd.string]).toEqual(['1200', '+200'])
    // The second gain arrives while the first is still showing.
    CPAddMan.getIns().open({ cur: 1500, add: 300 })
    // 2300 ms after the first gain but only 1700 after the second: still open, so the first one's
    // end no longer counts. It closes by 2100 ms of the second.
    client.frames(1700)
    expect([view.labCur.string, CPAddMan.getIns().opened]).toEqual(['1500', true])
    client.frames(400)
    expect(CPAddMan.getIns().opened).toBe(false)
  })

  test('attributes are named with what they gained', async () => {
    const { list } = await client.open(AttrAddMan.getIns(), {
      attrs: [
        { type: 1, value: 12 },
        { type: 16, value: 250 },
      ],
    })
    const texts = list.cells.map(cell => cell as unknown as Record<'labType' | 'labValue', { string: string }>)
    // Attribute 16 is a percentage kept in hundredths, so 250 reads 2.5%, while attribute 1 is
    // shown as it is.
    expect(texts.map(({ labType, labValue }) => labType.string + labValue.string)).toEqual(['攻击+12', '攻击加成+2.5%'])
    client.frames(2000)
    expect(AttrAddMan.getIns().opened).toBe(false)
  })
})
