/*
 * Opens, stacks, displaces and closes windows through their managers, and checks what is on screen
 * and in which order the calls come. A window here is a `SampleMan` whose layout is registered
 * under a path of its own; the layout brings a `SampleView`, and `UILayer` holds the stack. View,
 * manager and the listeners for open and close messages all write to the one `log`, so an expected
 * array is an order of calls across all of them. A new window needs its load to end and then a
 * frame before its view starts, while a kept view opens within the call. Before each test, windows
 * still wanted are closed, their views get time to be destroyed and the log is emptied.
 */
import { afterEach, beforeAll, beforeEach, describe, expect, test, vi } from 'vitest'
import {
  BlockInput,
  Box,
  bundles,
  Node,
  pictures,
  prefab,
  Skeleton,
  Sprite,
  type TouchEvent,
  TouchType,
  use,
} from '#engine'
import { MsgCliTask } from '#game/base/msg/MsgDef'
import type { Message } from '#game/base/msg/message'
import { BindPfb } from '#game/base/ui/comp/BindPfb'
import { NativeImg } from '#game/base/ui/comp/NativeImg'
import { ScaleBtn } from '#game/base/ui/comp/ScaleBtn'
import { SpineEffect } from '#game/base/ui/comp/SpineEffect'
import { UIEventType, UIExclude, type UISettings, UIShowType, UITweenType } from '#game/base/ui/UIDef'
import { UILayer } from '#game/base/ui/UILayer'
import { UIMan } from '#game/base/ui/UIMan'
import { UIView } from '#game/base/ui/UIView'
import { Image } from '#kit'
import { addWindow, counts, frame, Game, loaded, pass, startGame, tap } from './game'

const log: string[] = []

/**
 * Writes its life to `log`. `close` has no value here; the layout fills it in through its `node`
 * attribute when the view is made.
 */
class SampleView extends UIView<string | null> {
  close!: Node
  width = 0
  onInit() {
    log.push('onInit')
  }
  onOpen(param: string | null) {
    log.push(`onOpen ${param}`)
    // This parameter makes the view ask to be closed from inside its own opening.
    if (param === 'leave') this.emitClose()
  }
  onClose() {
    log.push('onClose')
  }
  getMsgs() {
    // The messages listed here arrive at `exeMsg`, but only while the view is open.
    return [MsgCliTask.TaskInit]
  }
  exeMsg({ msg }: Message) {
    log.push(msg)
  }
  getClickNodes() {
    // The null entry must be passed over without keeping `close` from getting its clicks.
    return [null, this.close]
  }
  onClick({ target }: TouchEvent) {
    if (target === this.close) this.emitClose()
  }
}

/**
 * The picture and the effect give each window loaded assets to hold, so the count at the end of
 * the file covers them as well.
 */
const Sample = prefab(SampleView, view => (
  <Box width={600} height={400}>
    <Box node={view.close} width={100} height={100} add={[use(ScaleBtn)]} />
    <Box width={100} height={100} add={[use(Sprite), use(NativeImg, { url: 'img/base/atlas/纯白' })]} />
    <Box add={[use(Skeleton), use(SpineEffect, { url: 'ui/grid/chengse' })]} />
  </Box>
))

/**
 * Joins a manager to its settings and enters it in `uiManDic` under the path of its layout.
 */
class SampleMan extends UIMan<SampleView> {
  constructor(readonly settings: Partial<UISettings> & { prefab: string }) {
    super()
    // The settings must be in place before defaultUIInfo runs, since that fills in the values they
    // leave open.
    this.uiInfo = settings
    this.defaultUIInfo()
    UIMan.uiManDic.set(settings.prefab, this as UIMan)
  }
  override onOpen() {
    log.push('man.onOpen')
  }
}

/**
 * Numbers the paths, so no window shares its layout path or its dictionary entry with one from
 * another test.
 */
let count = 0
/**
 * Returns a manager that is not open yet, for tests that need control over the moment of opening.
 */
const window = (settings: Partial<UISettings> = {}) => {
  const path = `sample/W${++count}`
  addWindow(path, Sample)
  return new SampleMan({ prefab: path, ...settings })
}
/** A window that is on screen. */
const shown = async (settings?: Partial<UISettings>) => {
  const man = window(settings)
  man.open()
  await loaded()
  return man
}
const { BgBlack, BgBlur, None, FullScreen } = UIShowType
const layer = () => UILayer.getIns()
/**
 * A manager without a view counts as not visible, and so does a node that is active under a hidden
 * parent.
 */
const visible = (...mans: UIMan[]) => mans.map(m => !!m.ui?.node.activeInHierarchy)

beforeAll(async () => {
  vi.spyOn(console, 'log').mockImplementation(() => {})
  await startGame()
  const hear = { man: '' }
  const note = ({ msg }: Message) => void log.push(msg)
  // Messages are logged by name, which puts `uiManOpen` and `uiManClose` in line with the calls of
  // view and manager.
  for (const id of [UIEventType.UIManOpen, UIEventType.UIManClose]) Game.msg.regMsg(id, hear, note)
})
beforeEach(() => {
  // Closing can change the list, so the loop runs over a copy.
  for (const man of [...UIMan.doOpenList]) man.close()
  // Longer than the usual destroyDelay of 10000 ms, so views kept from the last test are gone. The
  // log is cleared after this, because closing writes to it.
  pass(11000, 1000)
  log.length = 0
})

describe('a window whose pictures are long on the way', () => {
  const { open } = pictures
  const picture = (url: string) => <Box add={[use(Sprite), use(NativeImg, { url })]} />
  // Its picture sits one layout deeper than the window's own nodes, and the window has to wait for
  // it too.
  const Cell = prefab(null, () => picture('img/login/street'))
  // `begin` expects exactly one request: the cell's picture. The logo sits in an inactive box and
  // must not hold the window back.
  const Slow = prefab(SampleView, () => (
    <Box>
      <Box add={[use(BindPfb, { pfb: Cell })]} />
      <Box active={false}>{picture('img/login/logo')}</Box>
    </Box>
  ))
  // One function per held-back picture, in the order of the requests; calling it lets that picture
  // arrive.
  let arrive: (() => void)[]
  const sign = () => layer().layer.getChildByName('wait')

  beforeEach(async () => {
    bundles.load('resources', () => {})
    await loaded()
    // Whatever a test before has seen is forgotten.
    pass(45000, 1000)
    arrive = []
    // Only addresses with `login` in them are held back; the rest go on to the real function.
    pictures.open = address =>
      address.includes('login')
        ? new Promise(resolve => arrive.push(() => resolve({ width: 9, height: 9 })))
        : open(address)
  })
  // The real function comes back, and pictures still held arrive now, so no load stays pending for
  // the next test.
  afterEach(() => {
    pictures.open = open
    for (const end of arrive) end()
  })
  // Returns while the window is still waiting: its picture has been asked for but has not arrived.
  const begin = async () => {
    addWindow('sample/Slow', Slow)
    const man = new SampleMan({ prefab: 'sample/Slow' })
    man.open()
    await vi.waitFor(() => expect(arrive).toHaveLength(1))
    return man
  }

  test('opens when they are there, those of its cells too, and a sign tells that it comes', async () => {
    const man = await begin()
    // No sign after 300 ms, but one after 500, so a window that comes quickly does not flash it.
    pass(300)
    expect([man.opened, sign()]).toEqual([false, null])
    pass(200)
    await vi.waitFor(() => expect(sign()).not.toBeNull())
    arrive[0]!()
    await vi.waitFor(() => expect(man.opened).toBe(true))
    expect(sign()).toBeNull()
  })

  test('comes into sight with the backdrop that its view names; until then the player sees where he was', async () => {
    class StageView extends UIView<string> {
      scene!: NativeImg
      /**
       * The picture is known only once the view opens, too late to be loaded ahead with the
       * layout. The window therefore has to stay unseen after its view has started.
       */
      override onOpen(scene: string) {
        this.scene.url = scene
      }
    }
    addWindow(
      'sample/Stage',
      prefab(StageView, view => <Image ref={view.scene} backdrop width={600} height={400} />),
    )
    const before = await shown()
    const button = new Node()
    const touched = vi.fn()
    before.ui!.node.addChild(button).setSize(40, 40)
    button.x = 200
    button.on(TouchType.End, touched)
    const man = new UIMan<StageView>()
    man.uiInfo = { prefab: 'sample/Stage' }
    man.defaultUIInfo()
    // Whether the old window is still visible, and the opacity of the new one.
    const seen = () => [...visible(before), man.ui!.node.opacity]
    man.open('img/login/street')
    await vi.waitFor(() => {
      // The view sets its picture in onOpen, which needs a frame to run, so waiting without frames
      // would never see the request.
      frame()
      expect(arrive).toHaveLength(1)
    })
    pass(1000)
    // The new window is already there with opacity 0, but the tap must still reach the button of
    // the old one.
    tap(button)
    expect([...seen(), touched.mock.calls.length]).toEqual([true, 0, 1])
    arrive[0]!()
    await loaded()
    expect(seen()).toEqual([false, 255])

    // One that is kept comes back at once with the same backdrop, and waits for another.
    man.close()
    man.open('img/login/street')
    expect(seen()).toEqual([false, 255])
    const { sf } = man.ui!.scene
    // Asked for another backdrop while open, it stays in sight and keeps the old frame until the
    // new one is there.
    man.open('img/login/logo')
    expect([...seen(), man.ui!.scene.sf]).toEqual([false, 255, sf])
    man.close()
    // After a close the new picture is waited for out of sight again, with the old window showing
    // meanwhile.
    man.open('img/login/logo')
    expect(seen()).toEqual([true, 0])
    // The logo never arrives in this test, so the window appears without it within 4 seconds.
    pass(4000, 100)
    expect(seen()).toEqual([false, 255])
    man.close()
  })

  test('opens without them in the end', async () => {
    const man = await begin()
    // The picture is still held back; just over 10 seconds is when the window opens anyway.
    pass(10050, 50)
    expect(man.opened).toBe(true)
  })

  test('that was closed meanwhile can be asked for again', async () => {
    const man = await begin()
    // With no delay, closing does not keep anything for the second opening.
    man.uiInfo.destroyDelay = 0
    man.close()
    man.open()
    await vi.waitFor(() => expect(man.prefab).not.toBeNull())
    // Letting the first request arrive is enough to open the window that was asked for the second
    // time.
    arrive[0]!()
    await vi.waitFor(() => expect(man.opened).toBe(true))
  })
})

describe('the order of a window’s life', () => {
  test('the view starts only after the manager has shown the window; a kept view opens within the call', async () => {
    const man = window()
    man.open('first')
    // Two calls before the load ends make one opening, and the last parameter wins: the log shows
    // only `onOpen second`.
    man.open('second')
    expect([man.opening, man.opened]).toEqual([true, false])
    await vi.waitFor(() => expect(man.ui).not.toBeNull())
    expect(man.ui!.node.parent).toBe(layer().layer)
    expect(log).toEqual(['man.onOpen', 'uiManOpen'])
    frame()
    // Taking everything out with splice(0) leaves the log empty, so the next expectation covers
    // only what follows.
    expect(log.splice(0)).toEqual(['man.onOpen', 'uiManOpen', 'onInit', 'onOpen second'])
    Game.msg.sendCli(MsgCliTask.TaskInit)
    const { ui } = man
    man.close()
    expect(log.splice(0)).toEqual(['task.init', 'onClose', 'uiManClose'])
    man.open('again')
    expect(man.ui).toBe(ui)
    // With a kept view the order turns round: the view opens before the manager reports it, and
    // onInit does not run again.
    expect(log.splice(0)).toEqual(['onOpen again', 'man.onOpen', 'uiManOpen'])
    man.open('once more')
    expect(log.splice(0)).toEqual(['onOpen once more', 'man.onOpen', 'uiManOpen'])
    tap(man.ui!.close)
    expect([man.opened, ui!.opened]).toEqual([false, false])
    // 9 seconds are within the destroyDelay of 10; the next 1.1 make 10.1, and both view and
    // layout are released.
    pass(9000, 1000)
    expect(ui!.isValid).toBe(true)
    pass(1100, 100)
    expect([ui!.isValid, man.ui, man.prefab]).toEqual([false, null, null])
    log.length = 0
    // A destroyed view must no longer receive the messages that it had listed.
    Game.msg.sendCli(MsgCliTask.TaskInit)
    expect(log).toEqual([])
  })

  test('a window that is closed while it loads, or closes itself while it opens, does not stay open', async () => {
    const man = window()
    man.open('early')
    man.close()
    await loaded()
    // The view was made but never placed in the layer, and neither it nor the manager ran an
    // opening.
    expect([man.opened, man.ui?.node.parent]).toEqual([false, null])
    expect(log).toEqual(['uiManClose'])
    man.open('leave')
    frame()
    expect([man.opened, man.ui!.opened]).toEqual([false, false])
    log.length = 0
    man.open('leave')
    expect(man.ui!.opened).toBe(false)
    // The view closed itself within the call, so the manager must not report an opening after
    // that.
    expect(log).toEqual(['onOpen leave', 'uiManClose'])
  })

  test('a window that cannot be made is not open, says why, and can be tried again', async () => {
    const errors = vi.spyOn(console, 'error').mockImplementation(() => {})
    // It both fails to load and makes others wait, so its failure has to let the waiting window
    // through.
    const missing = new SampleMan({ prefab: 'sample/Nowhere', gobbleWindow: true })
    const waiting = window()
    missing.open()
    waiting.open()
    await loaded()
    expect(errors).toHaveBeenCalledWith('loadPrefab sample/Nowhere error:', expect.any(Error))
    await loaded()
    expect([missing.opening, waiting.opened]).toEqual([false, true])
    // A layout without a view class: it loads well, but there is no view to be found on it.
    addWindow(
      'sample/Plain',
      prefab(null, () => <Box />),
    )
    const plain = new SampleMan({ prefab: 'sample/Plain' })
    plain.open()
    await loaded()
    expect(errors).toHaveBeenCalledWith('createUI getComponent sample/Plain failed')
    expect([plain.opening, plain.prefab]).toEqual([false, null])
    errors.mockRestore()
  })

  test('callbacks for the next opening run after it, also those added on the way', async () => {
    const { ui } = await shown()
    ui!.closeFun()
    const seen: string[] = []
    ui!.addAfterOpenCallBack(() => {
      // The last log line at this moment shows that onOpen had already run.
      seen.push(`first ${log.at(-1)}`)
      ui!.addAfterOpenCallBack(() => seen.push('second'))
    })
    ui!.open('x')
    expect(seen).toEqual(['first onOpen x', 'second'])
    // On a view that is already open the callback runs at once.
    ui!.addAfterOpenCallBack(() => seen.push('now'))
    expect(seen).toHaveLength(3)
  })
})

describe('windows among each other', () => {
  test('a window’s settings get their usual values; a null bar stays off', () => {
    // The explicit null has to survive; a setting that is left out, such as bottomBar, becomes
    // true.
    const man = window({ showType: BgBlack, topBar: null })
    expect(man.uiInfo).toMatchObject({ zIndex: 1000, tweenType: UITweenType.Scale, exclude: 2, topBar: null })
    expect(window().uiInfo).toMatchObject({ showType: 0, tweenType: 0, destroyDelay: 10000, bottomBar: true })
  })

  test('an excluding window ends what loads at once and what is shown when it comes itself', async () => {
    const open = await shown()
    const safe = await shown({ exclude: UIExclude.E00 })
    const loading = window()
    loading.open()
    const excluding = window({ exclude: UIExclude.E11 })
    excluding.open()
    // Right after the call the window still loading has lost its wish, but the shown one stays
    // until the excluding window arrives, so the screen is not empty meanwhile.
    expect([open.opened, loading.doOpen]).toEqual([true, false])
    await loaded()
    expect([open.opened, safe.opened, loading.opened, excluding.opened]).toEqual([false, true, false, true])
  })

  test('a late excluding window leaves alone what was opened above it meanwhile', async () => {
    const before = await shown({ zIndex: 3000 })
    const [above, beside] = [window({ zIndex: 3000, showType: BgBlack }), window()]
    // Opened and closed once so that their views are kept. They can then open within the call
    // while the excluding window is still loading.
    for (const man of [above, beside]) {
      man.open()
      await loaded()
      man.close()
    }
    const excluding = window({ exclude: UIExclude.E11 })
    excluding.open()
    above.open()
    beside.open()
    await loaded()
    // `before` and `above` share a layer, but only `above` was opened after the excluding window
    // was asked for. `beside` was too, yet lies no higher, so it closes.
    expect([before, above, beside, excluding].map(man => man.opened)).toEqual([false, true, false, true])
    excluding.open()
    expect(above.opened).toBe(false)
  })

  test('a window that is closed by the end of one that it displaces does not appear', async () => {
    const open = await shown()
    const excluding = window({ exclude: UIExclude.E11 })
    // Runs while the excluding window is displacing this one, and takes back the wish of the very
    // window that is arriving.
    open.onClose = () => excluding.close()
    excluding.open()
    await loaded()
    expect([excluding.doOpen, layer().uiStack]).toEqual([false, []])
  })

  test('while a gobble window is there the others wait, with their last wish, and open before it reports its end', async () => {
    const listed = window()
    const gobble = window({ gobbleWindow: true, gobbleWindowExtra: [listed] })
    const [a, b] = [await shown(), await shown()]
    a.close()
    b.close()
    gobble.open()
    a.open('1')
    b.open('b')
    // Replaces the earlier wish of `a` but not its place in the queue: it still opens before `b`.
    a.open('2')
    listed.open()
    await loaded()
    expect([gobble.opened, listed.opened, a.opened]).toEqual([true, true, false])
    log.length = 0
    gobble.close()
    const order = log.filter(line => /^onOpen|^uiManClose/.test(line))
    // The waiting windows open inside close(), ahead of the message that the gobble window has
    // ended.
    expect(order).toEqual(['onOpen 2', 'onOpen b', 'uiManClose'])
  })
})

describe('the stack', () => {
  test('orders by layer and then by time', async () => {
    const a = await shown({ showType: None })
    const b = await shown({ showType: None, zIndex: 3000 })
    const c = await shown({ showType: None, zIndex: 2000 })
    const d = await shown({ showType: None, zIndex: 2000 })
    // Opening it again moves it above `d`, which has the same zIndex, but not above `b` at 3000.
    c.open()
    const order = [a, d, c, b]
    expect(layer().uiStack).toEqual(order)
    expect(layer().layer.children.slice(0, 4)).toEqual(order.map(m => m.ui!.node))
  })

  test('hides what lies below a full-screen or blurred window, and darkens once below popups', async () => {
    const full = await shown()
    const low = await shown({ showType: BgBlack })
    const high = await shown({ showType: BgBlack })
    expect(visible(full, low, high)).toEqual([true, true, true])
    // Only the topmost popup darkens; two masks at once would make the background darker than one.
    expect([low.bgMask!.active, high.bgMask!.active]).toEqual([false, true])
    expect(high.bgMask!.siblingIndex).toBe(high.ui!.node.siblingIndex - 1)
    expect(high.bgMask!).toMatchObject({ width: 1080, height: 2120, opacity: 200 })
    const blur = await shown({ showType: BgBlur, blockEvent: false })
    expect(visible(full, low, high, blur)).toEqual([false, false, false, true])
    expect([high.bgMask!.active, blur.bgMask!.active]).toEqual([false, true])
    expect(blur.ui!.node.getComponent(BlockInput)).toBeNull()
    expect(layer().checkUiCanTouch(high.prefabName)).toBe(false)
    blur.close()
    high.close()
    // With the blurred window and the upper popup gone, `low` gets its mask and touches back.
    // `full` is visible again but cannot be touched below a popup.
    expect(visible(full, low)).toEqual([true, true])
    expect(low.bgMask!.active).toBe(true)
    expect([low, full].map(m => layer().checkUiCanTouch(m.prefabName))).toEqual([true, false])
  })

  test('a touch beside a popup closes it, unless it must stay', async () => {
    const behind = await shown()
    const popup = await shown({ showType: BgBlack, bgClose: false })
    const corner = popup.bgMask!
    const touchCorner = () => {
      corner.emit('touchend')
    }
    touchCorner()
    expect(popup.opened).toBe(true)
    // Changed while the popup is open, so the setting has to be read at the touch and not at the
    // opening.
    popup.uiInfo.bgClose = true
    touchCorner()
    expect([popup.opened, behind.opened]).toEqual([false, true])
  })

  test('the bars stand right above the topmost full-screen window that wants them', async () => {
    const { play } = Game
    // The real bars are kept to be put back at the end, because `play` is shared with the other
    // tests.
    const { topBar, bottomBar } = play
    const bar = (zIndex: number) => shown({ showType: None, exclude: UIExclude.E00, destroyDelay: -1, zIndex })
    const [bottom, top] = [await bar(3001), await bar(3002)]
    Object.assign(play, { topBar: top, bottomBar: bottom })
    const full = await shown({ showType: FullScreen })
    const popup = await shown({ showType: BgBlack, zIndex: 3000 })
    // Active nodes of the layer from bottom to top, as positions in [full, bottom, top, popup];
    // nodes of other windows are dropped.
    const order = () =>
      layer()
        .layer.children.filter(n => n.active)
        .map(n => [full, bottom, top, popup].findIndex(m => m.ui!.node === n))
        .filter(i => i >= 0)
    // The bars have zIndex 3001 and 3002, yet stand below the popup at 3000, directly above the
    // full-screen window.
    expect(order()).toEqual([0, 1, 2, 3])
    // This window refuses only the top bar, so the bottom one moves up to it while the popup below
    // is hidden.
    const battle = await shown({ zIndex: 3003, topBar: false })
    expect(visible(top, bottom, popup)).toEqual([false, true, false])
    battle.close()
    expect(order()).toEqual([0, 1, 2, 3])
    Object.assign(play, { topBar, bottomBar })
  })

  test('a popup grows in and ends at its size', async () => {
    const popup = window({ showType: BgBlack })
    popup.open()
    await vi.waitFor(() => expect(popup.ui).not.toBeNull())
    const { node } = popup.ui!
    // It starts at 0.9, is beyond 1.02 after 160 ms and rests at exactly 1 after 280.
    expect(node.scale).toBe(0.9)
    pass(160, 20)
    expect(node.scale).toBeGreaterThan(1.02)
    pass(120, 20)
    expect(node.scale).toBe(1)
  })
})

test('30 windows opened and closed 100 times leave nothing behind', async () => {
  const kinds = [FullScreen, BgBlur, BgBlack]
  // The three kinds take turns, and odd windows are destroyed at once while even ones are kept for
  // 10 seconds, so both ways of closing are covered.
  const mans = Array.from({ length: 30 }, (_, i) => window({ showType: kinds[i % 3], destroyDelay: i % 2 ? 0 : 10000 }))
  const round = async () => {
    for (const man of mans) man.open()
    await loaded()
    for (const man of mans) man.close()
  }
  // A first round before counting, so that what is created once and kept does not look like a
  // leak.
  await round()
  pass(60000, 1000)
  const before = counts()
  for (let i = 0; i < 100; i++) await round()
  // Well past the destroyDelay of 10 seconds, so kept views are gone before the numbers are
  // compared.
  pass(60000, 1000)
  expect(counts()).toEqual(before)
})
