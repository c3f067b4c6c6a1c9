/*
 * Walks through the lobby after login: the city with its stalls and buttons, the character in its
 * middle, and the bars above and below. One client and one city view serve the whole run, so each
 * test leaves the scene usable for the next, and spies are restored where later taps need the real
 * windows. Server messages are pushed straight into the dispatcher, and time moves only when
 * client.frames or client.settle lets it.
 */
import { afterAll, beforeAll, beforeEach, describe, expect, test, vi } from 'vitest'
import { input, type Node } from '#engine'
import { touchGate } from '#game/base/ui/touchGate'
import { UIExclude } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import { Game } from '#game/Game'
import type { CityView } from '#game/play/city/CityView'
import { SwitchCoverMan } from '#game/play/city/SwitchCoverMan'
import { SpacePlayerMan } from '#game/play/space/SpacePlayerMan'
import { playerHead } from '../../assets/res/player/head'
import { startClient, type TestClient } from '../client'

let client: TestClient
let city: CityView
beforeAll(async () => {
  vi.spyOn(console, 'log').mockImplementation(() => {})
  client = await startClient()
  await client.connect()
  city = Game.play.city.ui!
})
afterAll(async () => {
  await client.settle()
  await client.stop()
})
beforeEach(() => {
  // A tutorial takes the screen of a new player.
  Game.play.guide.close()
  // Long enough for the stalls to come to rest and for the character's three-second timer to run
  // out, so nothing started by one test is still moving in the next.
  client.frames(4000)
})

const push = (msg: string, body: unknown) => Game.msg.exeMsg({ msg, body })
/**
 * activeInHierarchy also turns false when a parent is hidden, so it tells whether a bar can be
 * seen at all.
 */
const bars = () => [Game.play.topBar, Game.play.bottomBar].map(({ ui }) => ui!.node.activeInHierarchy)

describe('the city', () => {
  test('opens with the end of the role data, between its bars, and is never left by the back button', () => {
    expect(Game.play.city.opened && Game.play.city.isFirstOpened).toBe(true)
    expect(bars()).toEqual([true, true])
    // back() answers false, and the city stays the ground that other windows return to.
    expect(Game.play.city.back()).toBe(false)
  })

  test('its four stalls swing in from a quarter turn away, and rest at once when something covers them', async () => {
    const stalls = [city.timeHouse, city.shop, city.astrology, city.tree]
    const places = () => stalls.map(({ x, y }) => ({ x, y }))
    Game.play.city.open()
    client.frames(200)
    const rest = city.rightDownPos[0]!
    // The start is the resting place turned a quarter about the point (121, 0). A stall resting at
    // (321, 100) would start at (21, 200). After 200 milliseconds the first stall still waits
    // there, unseen.
    expect(city.timeHouse.x).toBeCloseTo(121 - rest.y)
    expect(city.timeHouse.y).toBeCloseTo(rest.x - 121)
    expect(city.timeHouse.opacity).toBe(0)
    client.frames(600)
    expect(places()).toEqual(city.rightDownPos)
    Game.play.city.open()
    client.frames(320)
    // Hidden in the middle of the swing, the stalls must jump to their places with full opacity.
    // Otherwise they would stand askew, or half faded, when the city is shown again.
    city.node.active = false
    expect([places(), city.tree.opacity]).toEqual([city.rightDownPos, 255])
    city.node.active = true
  })

  test('closes the windows that give way to it', async () => {
    // Builds a throwaway window that differs from its twin in the exclude value alone, so that
    // value decides which of them the city closes. Both borrow an existing prefab.
    const make = (exclude: UIExclude) =>
      new (class extends SingleUIMan {
        override initUIInfo() {
          this.uiInfo = { prefab: 'city/InitDataMask', exclude, zIndex: 1000 }
        }
      })()
    const [leaving, staying] = [make(UIExclude.E01), make(UIExclude.E00)]
    for (const man of [leaving, staying]) await client.open(man, { text: '' } as never)
    Game.play.city.open()
    expect([leaving.opened, staying.opened]).toEqual([false, true])
    staying.close()
  })

  test('each button leads to its feature', () => {
    const ways = [
      [city.mail, 'mail'],
      [city.friend, 'friend'],
      [city.task, 'task'],
      [city.rank, 'rank'],
      [city.bag, 'bag'],
      [city.zhaohuan, 'heroCall'],
      [city.store, 'store'],
      [city.firstPay, 'firstPay'],
      [city.timeHouse, 'timeHouse'],
      [city.shop, 'shop'],
      [city.astrology, 'astrology'],
      [city.tree, 'resonateTree'],
    ] as const
    const seen: string[] = []
    // Replacing open keeps the windows shut, so no window covers the button that is tapped next.
    // The names are collected in the order of the taps.
    const spies = ways.map(([, name]) =>
      vi.spyOn(Game.play[name], 'open').mockImplementation(() => void seen.push(name)),
    )
    for (const [node] of ways) client.tap(node)
    for (const spy of spies) spy.mockRestore()
    expect(seen).toEqual(ways.map(([, name]) => name))
    client.tap(city.hongbao)
    expect(client.toasts().at(-1)).toBe('你暂未加入任何协会')
  })
})

describe('the lobby character', () => {
  // The touch area is found by its height of 900 among the children beside the model.
  const touch = () => city.model.node.parent!.children.find(({ height }) => height === 900)!
  // Aims 300 above the node's own position, which still lies within the touch area.
  const at = (node: Node) => ({ x: node.worldPosition.x, y: node.worldPosition.y + 300 })

  test('answers a tap with a way to change it, for three seconds after the last tap', () => {
    const shown = () => touch().parent!.children.at(-1)!.active
    client.tap(touch())
    // The second tap comes at 2000 and the check at 4000. Counted from the first tap the three
    // seconds would be over, so the button is still there only if the second tap started them
    // anew. At 5100 they have passed since the second tap too.
    client.frames(2000)
    client.tap(touch())
    client.frames(2000)
    expect(shown()).toBe(true)
    client.frames(1100)
    expect(shown()).toBe(false)
    expect(Game.play.city.hideUI).toBe(false)
  })

  test('held for three seconds it has the screen for itself until the next tap', () => {
    input.down(0, at(touch()))
    client.frames(3100)
    // Letting go after the hold must not count as the tap that brings everything back, hence the
    // check some frames later that the bars are still hidden.
    input.up(0, at(touch()))
    client.frames(100)
    expect([city.uiNode.active, ...bars()]).toEqual([false, false, false])
    client.tap(touch())
    expect([city.uiNode.active, ...bars()]).toEqual([true, true, true])
  })

  test('is changed in its window, when the server agrees', async () => {
    const window = await client.open(SwitchCoverMan.getIns())
    expect(bars()).toEqual([false, false])
    expect(window.listHero.selectData!.heroTpl.protoId).toBe(10100)
    const free = window.listHero.datas.filter(({ lock }) => !lock)
    // The unlocked heroes must stand at the front of the list: its first entries, as many as there
    // are free ones, equal the filtered list in the same order.
    expect(window.listHero.datas.slice(0, free.length)).toEqual(free)
    window.filter.selectIndex = 2
    expect(new Set(window.listHero.datas.map(({ heroTpl }) => heroTpl.camp))).toEqual(new Set([2]))
    // Read after the filter was set, so this is the skin selected within the filtered list and the
    // one that the button sends.
    const chosen = window.listSkin.selectData!.coverTpl
    expect(window.skinPanel.active).toBe(false)
    client.tap(window.sure)
    await client.settle()
    expect(client.sent('99.2').at(-1)).toEqual({ boardId: chosen.id })
    expect(Game.data.coverGirl.tid).toBe(chosen.id)
    expect(SwitchCoverMan.getIns().opened).toBe(false)
    expect(city.model.url).toBe(`${chosen.res}/kanban`)
    // A board id of 0 must not replace the model, which keeps the skin chosen before.
    push('99.1', { boardId: 0 })
    expect(city.model.url).toBe(`${chosen.res}/kanban`)
  })
})

describe('the bars', () => {
  test('the top bar tells level, growth, power and money', () => {
    const bar = Game.play.topBar.ui!
    push('4.302', { power: 123456 })
    // Half of the experience that level 5 asks for, taken from the table, so the bar stands at 0.5
    // whatever the table holds.
    push('4.1001', { exp: Game.tpl.getInfo('新主角表.主角升级', 5)!.exp / 2, level: 5 })
    expect([bar.labLevel.string, bar.exp.progress, bar.labCP.string]).toEqual(['5', 0.5, '123456'])
    push('2.112', {
      data: { list: [99999, 100000, 12345678].map((num, i) => ({ type: 0, tid: [0, 1, 88][i], uid: `${i}`, num })) },
    })
    // The change repeats the amount that the entry already has. Were num added instead of taken as
    // the new total, the label would no longer read 99999.
    push('2.1', { type: 0, changes: [{ uid: '0', num: 99999 }] })
    // 99999 is written out and 100000 is the first to be shortened. 12345678 becomes 12M, with the
    // rest dropped.
    expect([bar.labW0, bar.labW1, bar.labW88].map(label => label.string)).toEqual(['99999', '100K', '12M'])
    expect(bar.head.head.url).toBe('img/icon/70200')
  })

  test('a head in a list leads to its player, if there is one', () => {
    const node = city.node.addChild(playerHead.create())
    const head = playerHead.viewOf(node)!
    const visit = vi.spyOn(SpacePlayerMan.getIns(), 'open').mockImplementation(() => {})
    const base = { uid: 'other', level: 7, headIcon: { tid: 5 }, headFrame: { tid: 1001 } }
    // An empty uid and an unreal player give the same toast, and the player's own head gives
    // another. The last entry is the one that opens a page, and the checks on level and icon below
    // read the head as that entry left it.
    const cases = [{ base: { ...base, uid: '' } }, { base, unreal: true }, Game.data.player.myPlayerData, { base }]
    for (const data of cases) {
      head.data = data
      client.tap(head)
    }
    expect(client.toasts().slice(-3)).toEqual(['神秘人', '神秘人', '自己都不认识了...'])
    expect(visit.mock.calls).toEqual([[base]])
    expect([head.level!.string, head.head.url]).toEqual(['7', 'img/icon/70100'])
    // With frame id 9 the frame is hidden, so the frame of the previous data can't linger on a
    // head that is used again.
    head.data = { base: { ...base, headFrame: { tid: 9 } } }
    expect(head.headFrame.node.active).toBe(false)
    visit.mockRestore()
    node.destroy()
  })

  test('two quick touches on the way out lead out, not out and home again', async () => {
    const { change } = Game.play.bottomBar.ui!
    const story = Game.play.zhuXian
    // The gate has to swallow the second of two quick taps. If it let it through, the button would
    // lead straight back and the target wouldn't be the page on show.
    touchGate.install()
    for (const target of [story, Game.play.city, story, Game.play.city]) {
      client.tap(change)
      client.tap(change)
      await client.settle()
      expect(target.opened && target.ui!.node.activeInHierarchy).toBe(true)
    }
    // Taken out again, because other tests tap several times in a row without any time passing.
    input.gate = null
  })

  test('the bottom bar opens what its tabs name, unless they are refused', () => {
    const bar = Game.play.bottomBar.ui!
    const { hero: heroes, zhuXian, sports } = Game.play
    const hero = vi.spyOn(heroes, 'open').mockImplementation(() => zhuXian.openNoCheck())
    const story = vi.spyOn(zhuXian, 'open')
    const arena = vi.spyOn(sports, 'open').mockImplementation(() => {})
    client.tap(bar.tab0.cells[1]!)
    expect(hero).toHaveBeenCalledOnce()
    client.tap(bar.tab0.cells[3]!)
    // A locked feature leaves the selection on tab 1 and answers with a toast.
    expect([bar.tab0.selectIndex, client.toasts().at(-1)]).toEqual([1, expect.stringMatching(/开启$/)])
    client.tap(bar.change)
    expect([bar.mainType, bar.tab1.selectIndex, story.mock.calls.length]).toEqual([1, 0, 1])
    client.frames(300)
    // After the slide the first row of tabs lies 180 lower, the second is in its place, and the
    // block that was up is gone.
    expect([bar.tab0.node.y, bar.tab1.node.y, bar.change0.active, bar.block.active]).toEqual([-180, 0, true, false])
    client.tap(bar.tab1.cells[2]!)
    expect([bar.tab1.selectIndex, client.toasts().at(-1)]).toEqual([0, '功能开发中，敬请期待'])
    client.tap(bar.tab1.cells[4]!)
    // The arena is asked to open, yet the selection stays at 0, so a tap alone doesn't mark that
    // tab.
    expect([bar.tab1.selectIndex, arena.mock.calls.length]).toEqual([0, 1])
    Game.play.bottomBar.selectType(7)
    expect(bar.tab1.selectIndex).toBe(2)
    bar.selectCurrent()
    Game.play.bottomBar.selectType(1)
    client.frames(300)
    // selectType moves the bar back to its first row without opening anything, so hero still
    // counts one call. selectCurrent below is what opens the selected tab and makes it two.
    expect([bar.mainType, bar.tab0.node.y, hero.mock.calls.length]).toEqual([0, 0, 1])
    bar.selectCurrent()
    expect(hero).toHaveBeenCalledTimes(2)
    for (const spy of [hero, story, arena]) spy.mockRestore()
  })
})
