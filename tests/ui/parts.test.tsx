/*
 * Builds small UI pieces under a started game and checks them through taps, frames and simulated
 * time: pictures and layouts loaded by path, spine effects, buttons, a quantity picker, panels and
 * entrance animations. Tests hang their nodes under the shared `place` node, which is replaced
 * before each test, so leftovers of one do not reach the next. Loads are either awaited with
 * `loaded` or held back by `slowLoads`, where the test itself decides which load ends first.
 * Animations and delayed frees move on when a test calls `pass` or `frame`, so a step left out
 * there changes what the following expectation sees.
 */
import { beforeAll, beforeEach, describe, expect, test, vi } from 'vitest'
import {
  type Asset,
  Box,
  Component,
  type ComponentClass,
  cloneNode,
  director,
  input,
  Label,
  live,
  Mask,
  Node,
  PolygonCollider,
  prefab,
  Skeleton,
  SkeletonAsset,
  Slider,
  Sprite,
  SpriteFrame,
  tween,
  use,
  Widget,
} from '#engine'
import { BindPfb } from '#game/base/ui/comp/BindPfb'
import { ColliderBtn } from '#game/base/ui/comp/ColliderBtn'
import { HCUIAniScaleBig } from '#game/base/ui/comp/HCUIAniScaleBig'
import { HoldDownClick } from '#game/base/ui/comp/HoldDownClick'
import { NativeImg } from '#game/base/ui/comp/NativeImg'
import { NativePfb } from '#game/base/ui/comp/NativePfb'
import { Panel } from '#game/base/ui/comp/Panel'
import { RemoteImg } from '#game/base/ui/comp/RemoteImg'
import { ScaleBtn } from '#game/base/ui/comp/ScaleBtn'
import { ScaleClick } from '#game/base/ui/comp/ScaleClick'
import { SubAndAdd } from '#game/base/ui/comp/SubAndAdd'
import { TitleImg } from '#game/base/ui/comp/TitleImg'
import { AssetPool } from '#game/base/util/AssetPool'
import { MusicTool } from '#game/base/util/MusicTool'
import { UITool } from '#game/base/util/tool/UITool'
import { TipPanelMan } from '#game/play/notice/TipPanelMan'
import { wait } from '../engine/stage'
import { addWindow, frame, Game, loaded, pass, press, release, startGame, tap } from './game'

let place: Node
/**
 * The node comes back already attached to `place`, so components added afterwards land on a node
 * that is in the scene.
 */
const add = (width = 100, height = 100) => {
  const node = new Node()
  node.setSize(width, height)
  return place.addChild(node)
}

// The silenced console.log stays a spy for the whole file, and the panel test further down reads
// its calls.
beforeAll(async () => {
  vi.spyOn(console, 'log').mockImplementation(() => {})
  await startGame()
})
// Nothing exists yet before the first test, hence the optional call. Later runs destroy the old
// subtree before a new one takes its place.
beforeEach(() => {
  place?.destroy()
  place = director.scene.find('Canvas/SafeArea/UILayer')!.addChild(new Node('place'))
})

/** Loads that end when the test says so. */
function slowLoads<T extends Asset>(bundle: 'res' | 'res1', make: (path: string) => T) {
  // Keyed by path: a second request for the same path replaces the first entry, so `end` can be
  // called again after a reload and makes a fresh asset.
  const waiting = new Map<string, () => T>()
  const spy = vi.spyOn(Game[bundle], 'load').mockImplementation((path, _type, done) => {
    waiting.set(path, () => {
      const asset = make(path)
      done(null, asset as never)
      return asset
    })
  })
  // `end` returns the very asset that was handed over, so a test can watch it being freed; it
  // throws for a path that nobody asked for. `paths` keeps repeats, so a request answered without
  // loading shows up as a missing entry.
  return { end: (path: string) => waiting.get(path)!(), paths: () => spy.mock.calls.map(c => c[0]), spy }
}

describe('pictures by path', () => {
  test('a late picture is never shown, a hidden node keeps its picture, and the pool frees what nobody shows', () => {
    const { end, paths, spy } = slowLoads('res', path => new SpriteFrame(path, path))
    const image = UITool.getImgNative()
    // The node is not in the scene yet, so setting the path must not start a load; adding the node
    // to `place` does.
    image.url = 'a'
    expect(paths()).toEqual([])
    place.addChild(image.node)
    image.url = 'b'
    // The loads end in reverse order: b, the current path, comes first, and the late a must not
    // replace it.
    const b = end('b')
    const a = end('a')
    const sprite = image.getComponent(Sprite)!
    expect(sprite.spriteFrame).toBe(b)
    // Hiding and showing again asks for nothing new, so the list of requests stays at a and b.
    image.node.active = false
    image.node.active = true
    expect(paths()).toEqual(['a', 'b'])
    expect(sprite.spriteFrame).toBe(b)
    image.node.active = false
    // A new path on a hidden node drops the old picture at once, though c is requested only when
    // the node shows again.
    image.url = 'c'
    expect(sprite.spriteFrame).toBeNull()
    image.node.active = true
    const c = end('c')
    image.node.destroy()
    // Time for the pool to let go. Even a, which was loaded but never shown, has to be freed.
    pass(45000, 1000)
    expect([a, b, c].map(frame => frame.isValid)).toEqual([false, false, false])
    expect(AssetPool.getIns()['packDic'].size).toBe(0)
    spy.mockRestore()
  })

  test('without a sprite the picture goes to the mask', async () => {
    const node = add()
    node.addComponent(Mask)
    node.addComponent(NativeImg, { url: 'img/base/atlas/纯白' })
    await loaded()
    expect(node.getComponent(Mask)!.spriteFrame?.path).toBe('img/base/atlas/纯白')
  })

  test('a picture from outside is freed while it is hidden', async () => {
    const before = live.assets
    const node = add()
    node.addComponent(Sprite)
    node.addComponent(RemoteImg, { url: 'http://pictures.test/a.png' })
    const shown = () => node.getComponent(Sprite)!.spriteFrame
    await vi.waitFor(() => expect(shown()).not.toBeNull())
    // Kept in hand because hiding takes the frame off the sprite, and the test must still see that
    // it was destroyed at once, without waiting for the pool.
    const first = shown()!
    node.active = false
    expect([first.isValid, shown()]).toEqual([false, null])
    // Show, hide and show in one go: the first request is still on its way when the second starts,
    // and its picture must not stay behind in the asset count.
    node.active = true
    node.active = false
    node.active = true
    await vi.waitFor(() => expect(shown()).not.toBeNull())
    node.active = false
    await loaded()
    expect(live.assets).toBe(before)
  })

  test('a title reads its row once and writes its name on the badge', () => {
    const row = { id: 3, icon: 'badge', name: '大厨', lineColor: 'AA0000' }
    const rows = vi.spyOn(Game.tpl, 'getInfo').mockReturnValue(row as never)
    const title = add().addComponent(TitleImg)
    title.tid = 3
    // The same id a second time must not read the row again, which the single call to getInfo
    // below proves.
    title.tid = 3
    const label = title.node.children[0]!.getComponent(Label)!
    expect([title.url, label.string, label.outline, label.node.y]).toEqual([
      'img/icon/badge',
      '大厨',
      { color: '#AA0000', width: 3 },
      -3,
    ])
    expect(rows).toHaveBeenCalledTimes(1)
    rows.mockRestore()
  })
})

describe('layouts within layouts', () => {
  // At 200 by 200, a holder of 100 by 50 scales it by 100/200 = 0.5 and 50/200 = 0.25.
  const Square = prefab(null, () => <Box width={200} height={200} />)

  test('a bound layout fills its holder, also in a copy of the holder', () => {
    const holder = add(100, 50)
    holder.addComponent(BindPfb, { pfb: Square })
    // The copy is made after the layout was bound to the original. It must end with one `ctx`
    // child as well, not with a copied one beside a new one.
    for (const node of [holder, place.addChild(cloneNode(holder))]) {
      expect(node.children.map(c => [c.name, c.scaleX, c.scaleY])).toEqual([['ctx', 0.5, 0.25]])
    }
  })

  test('a layout named by path loads, tells who asked, and follows its path', async () => {
    addWindow('sample/A', Square)
    addWindow(
      'sample/B',
      prefab(null, () => <Box name="b" width={50} height={50} />),
    )
    const holder = add().addComponent(NativePfb, { url: 'sample/A' })
    const seen: Node[] = []
    // The callback stays registered: it hears of the first layout and again of the one that a
    // changed path brings.
    holder.setInsLoadedCb(node => seen.push(node))
    await loaded()
    expect(seen).toEqual([holder.ins])
    holder.url = 'sample/B'
    await loaded()
    // The holder is 100 wide and the new layout 50, hence a scale of 2. One child means that the
    // former layout is gone.
    expect([seen.length, holder.ins?.name, holder.ctx?.scaleX, holder.node.children.length]).toEqual([2, 'b', 2, 1])
  })
})

describe('effects', () => {
  // Animations last one second, so 900 ms end inside one and 300 more go past its end.
  const second = { seconds: 1, tracks: {} }
  const skeleton = (path: string) => {
    const asset = new SkeletonAsset(path, path)
    asset.data = { width: 1, height: 1, parts: [], animations: { idle: second, hit: second } }
    return asset
  }
  const effectOn = (parent: Node) => parent.getChildByName('__showSpineEffect')

  test('one effect per node: the last path wins, the same one goes on, an empty one removes it', () => {
    const { end, paths, spy } = slowLoads('res1', skeleton)
    const node = add()
    expect(UITool.showSpineEffect(node, '')).toBeNull()
    UITool.showSpineEffect(node, 'a')
    // Asking for another path reuses the node's effect instead of adding a second, which the child
    // count of 1 shows. The last three arguments become x, y and scale.
    const effect = UITool.showSpineEffect(node, 'b', true, 5, 6, 2)!
    expect([effect.node.x, effect.node.y, effect.node.scale, node.children.length]).toEqual([5, 6, 2, 1])
    // b is the current path and ends first; a arrives late and must neither be played nor take the
    // place of b.
    const b = end('spine/b')
    const a = end('spine/a')
    const player = effect.getComponent(Skeleton)!
    expect([player.asset, player.animation, b.refCount]).toEqual([b, 'idle', 1])
    // The path that is already playing starts no third load.
    UITool.showSpineEffect(node, 'b')
    expect(paths()).toHaveLength(2)
    // Hiding takes the asset from the player at once, but the asset itself lives on until the
    // pool's time is over.
    node.active = false
    expect([b.isValid, player.asset]).toEqual([true, null])
    pass(45000, 1000)
    expect([a.isValid, b.isValid]).toEqual([false, false])
    // The old b was freed meanwhile, so showing the node has to load it again, and a new asset
    // arrives.
    node.active = true
    const again = end('spine/b')
    expect(player.asset).toBe(again)
    UITool.showSpineEffect(node, null)
    pass(45000, 1000)
    expect([effectOn(node), again.isValid]).toEqual([null, false])
    spy.mockRestore()
  })

  test('a one-shot effect reports its end and goes, also when its skeleton is missing', () => {
    const { end, spy } = slowLoads('res1', skeleton)
    const ends: string[] = []
    const play = (url: string) => {
      const effect = UITool.getSpineEffect()
      // Without a loop the effect destroys itself once its animation is over.
      effect.init({ loop: false })
      place.addChild(effect.node)
      effect.url = url
      effect.node.on('uiSpineAnimation', (name: string) => void ends.push(name))
      return effect
    }
    const effect = play('a')
    end('spine/a')
    // After 900 ms of 1000 the effect is still there; the next 300 ms carry it past the end, where
    // it reports `idle` and goes.
    pass(900, 100)
    expect(effect.isValid).toBe(true)
    pass(300, 100)
    expect([ends, effect.isValid]).toEqual([['idle'], false])
    const error = vi.spyOn(console, 'error').mockImplementation(() => {})
    // This load fails inside the call itself, so the effect has already gone by the time `play`
    // returns it, with one error logged.
    spy.mockImplementation((_path, _type, done) => void (done as (e: Error, a: null) => void)(new Error('gone'), null))
    expect([play('b').isValid, error.mock.calls.length]).toEqual([false, 1])
    error.mockRestore()
    spy.mockRestore()
  })

  test('a sequence plays in order', () => {
    const { end, spy } = slowLoads('res1', skeleton)
    const effect = UITool.getSpineEffect()
    // `hit` runs for its one second and hands over to `idle`, so 1200 ms end inside the second
    // entry. That entry loops, which keeps the effect alive.
    const animationSeq = [
      { animation: 'hit', loop: false },
      { animation: 'idle', loop: true, delay: 0 },
    ]
    effect.init({ loop: true, animationSeq })
    place.addChild(effect.node)
    effect.url = 'a'
    end('spine/a')
    const player = effect.getComponent(Skeleton)!
    expect(player.animation).toBe('hit')
    pass(1200, 100)
    expect([player.animation, effect.isValid]).toEqual(['idle', true])
    spy.mockRestore()
  })
})

test('labels built in code: outline of 3 unless it is wider, line as high as the font, a loaded font or none', () => {
  const get = vi.spyOn(Game.res, 'get').mockImplementation(path => ({ family: path }) as never)
  const label = UITool.getLabel({ color: '#112233', lineColor: '#000000', lineWidth: 0, fontSize: 30 })
  expect(label).toMatchObject({
    fontSize: 30,
    lineHeight: 30,
    outline: { width: 3 },
    font: 'font/NotoSansCJKsc-Medium',
  })
  expect(UITool.getLabel({ font: null }).font).toBe('sans')
  get.mockRestore()
})

describe('buttons', () => {
  let sound: ReturnType<typeof vi.spyOn>
  // The tests here do not restore this spy, and spying again can return the same one with its old
  // calls, so the count is cleared for each test.
  beforeEach(() => {
    sound = vi.spyOn(MusicTool, 'playSound').mockImplementation(() => {})
    sound.mockClear()
  })

  test('grows under the finger, sounds on release, and does neither while disabled', () => {
    const node = add()
    const caption = node.addChild(UITool.getLabel().node)
    const button = node.addComponent(ScaleBtn)
    let clicks = 0
    node.on('touchend', () => clicks++)
    button.label = '领取'
    expect(button.labNode).toBe(caption)
    press(node)
    pass(120, 20)
    expect(node.scale).toBeCloseTo(1.15)
    // A press also leaves the touch position with TipPanelMan.
    expect(TipPanelMan.getIns().pos?.location).toEqual({ x: 540, y: 960 })
    release(node)
    pass(120, 20)
    expect([node.scale, sound.mock.calls]).toEqual([1, [['btn_base']]])
    button.disabled = true
    expect(caption.getComponent(Label)!.material).toBe('gray')
    press(node)
    pass(120, 20)
    expect(node.scale).toBe(1)
    release(node)
    // The listener counts raw touchend events, which a disabled button still lets through: two
    // releases, but only the enabled one made a sound.
    expect([clicks, sound.mock.calls.length]).toEqual([2, 1])
    button.disabled = false
    press(node)
    pass(120, 20)
    // Hidden while pressed, the button never gets its release. It must be back at its size when it
    // shows again, and stay silent.
    place.active = false
    place.active = true
    expect([caption.getComponent(Label)!.material, node.scale]).toEqual(['normal', 1])
    frame()
    expect(sound.mock.calls).toHaveLength(1)
  })

  test.each<[string, ComponentClass]>([
    ['a button', ScaleBtn],
    ['an icon', ScaleClick],
  ])('%s comes back to the scale that its layout gives it', (_name, kind) => {
    const node = add()
    const small = node.addChild(new Node())
    small.setSize(100, 100)
    // Set before the component is added, so 0.5 is the resting scale it has to return to, not 1.
    small.scale = 0.5
    small.addComponent(kind)
    press(small)
    pass(120, 20)
    expect(small.scale).not.toBe(0.5)
    release(small)
    pass(240, 20)
    expect(small.scale).toBeCloseTo(0.5)
    place.active = false
    place.active = true
    expect(small.scale).toBe(0.5)
    // An arrow that points the other way.
    small.scaleX = -0.5
    press(small)
    pass(120, 20)
    release(small)
    pass(240, 20)
    // Each axis keeps its own sign. Returning to one uniform value would turn -0.5 into 0.5 and
    // mirror the arrow.
    expect([small.scaleX, small.scaleY]).toEqual([-0.5, 0.5])
  })

  test('a layout can disable a button from the start', () => {
    const Grey = prefab(null, () => (
      <Box add={[use(ScaleBtn, { disabled: true })]}>
        <Box add={[use(Label, { string: '确定' })]} />
      </Box>
    ))
    // The layout is created but not added to `place`, so the grey look must not depend on being in
    // the scene.
    expect(Grey.create().getComponentInChildren(Label)!.material).toBe('gray')
  })

  // Columns after the name: ms that go by before the press, ms that the finger stays down, whether
  // it lifts on the node, and the expected events. 300 ms make a click and 600 ms a hold.
  test.each([
    ['a tap', 0, 300, true, ['uiHoldDownClick']],
    ['a tap after a slow frame', 800, 300, true, ['uiHoldDownClick']],
    ['a long press', 0, 600, true, ['uiHoldDown']],
    ['a press that ends elsewhere', 0, 300, false, []],
  ])('%s', (_name, late, ms, inside, events) => {
    const node = add()
    node.addComponent(HoldDownClick)
    const seen: string[] = []
    for (const event of ['uiHoldDownClick', 'uiHoldDown']) node.on(event, () => seen.push(event))
    frame()
    // Time before the press must not count towards the hold: 800 + 300 ms would be longer than the
    // 600 that make a long press.
    wait(late)
    press(node)
    pass(ms, 20)
    if (inside) release(node)
    else input.cancel(0)
    // Another 600 ms show that no hold is reported late, after the finger has gone.
    pass(600, 100)
    expect(seen).toEqual(events)
  })

  test('a collider limits where a node can be touched', () => {
    const node = add()
    // A triangle over half of the node's square, with x + y = 0 as its long side. (-20, -20) lies
    // inside it; (20, 20) lies outside, though still within the node's 100 by 100.
    const points = [
      { x: -50, y: -50 },
      { x: 50, y: -50 },
      { x: -50, y: 50 },
    ]
    node.addComponent(PolygonCollider, { points })
    node.addComponent(ColliderBtn)
    const { x, y } = node.worldPosition
    expect([node.hits({ x: x - 20, y: y - 20 }), node.hits({ x: x + 20, y: y + 20 })]).toEqual([true, false])
  })
})

test('the quantity picker stays within its bounds and tells every change', () => {
  const picker = add().addComponent(SubAndAdd)
  // A bare component with a `progress` property is enough, since the picker's write to it is all
  // that is checked.
  const bar = new Component() as Component & { progress: number }
  const slider = add(400, 40).addComponent(Slider)
  Object.assign(picker, { slider, progress: bar, num: add().addComponent(Label) })
  Object.assign(picker, { addbtn: add(), reducebtn: add(), maxbtn: add() })
  const buttons = [picker.addbtn, picker.reducebtn, picker.maxbtn]
  // Without positions the buttons would lie on top of each other, and a tap could reach the wrong
  // one.
  for (const [i, node] of buttons.entries()) node.setPosition(i * 200, 300)
  frame()
  const heard: string[] = []
  picker.DataInit({ callBack: (now, max) => heard.push(`${now}/${max}`), nowNum: 1, maxNum: 10 })
  tap(picker.reducebtn)
  tap(picker.addbtn)
  tap(picker.maxbtn)
  tap(picker.addbtn)
  // DataInit and the tap on reduce at 1 together give the single 1/10, and the tap on max and the
  // further add at 10 together the single 10/10.
  expect(heard).toEqual(['1/10', '2/10', '10/10'])
  // 0.04 of 10 is 0.4, below the smallest quantity. The picker settles on 1 and writes 1/10 = 0.1
  // back to both the slider and the bar.
  slider.progress = 0.04
  slider.node.emit('slide', slider)
  expect([picker.nowNum, picker.num.string, slider.progress, bar.progress]).toEqual([1, '1/10', 0.1, 0.1])
  // With a maximum of 0 the share would be 0/0, so the slider has to be given 0 instead of NaN.
  picker.DataInit({ nowNum: 0, maxNum: 0 })
  expect([picker.num.string, slider.progress]).toEqual(['0/0', 0])
})

test('buttons switch panels; a panel without a button stays as it is', () => {
  const panel = add().addComponent(Panel)
  panel.panels = [add(), add(), add()]
  panel.btns = [add(), add()]
  for (const [i, node] of panel.btns.entries()) (node as Node).setPosition(i * 200, 300)
  frame()
  expect(console.log).toHaveBeenCalledWith('按钮与面板无法对应！缺少1个按钮')
  tap(panel.btns[1] as Node)
  // Button 1 shows panel 1 and hides panel 0; panel 2 has no button and stays active.
  expect(panel.panels.map(p => p.active)).toEqual([false, true, true])
})

describe('entrances', () => {
  test('grow beyond the size, settle, and end as the node was; hidden halfway they start anew', () => {
    const node = add()
    node.scale = 0.8
    const look = { isOpenScale: true, isOpenScaleBack: true, scaleStartBack: 1.2, isOpenOpacity: true, delay: 0.2 }
    node.addComponent(HCUIAniScaleBig, { ...look, isOpenRotation: true })
    frame()
    // Still within the delay of 0.2 s: the node already waits at its start, with no size and no
    // opacity.
    pass(100, 20)
    expect([node.scale, node.opacity]).toEqual([0, 0])
    node.active = false
    // Hiding puts back the node's own 0.8 and 255 at once. If the zeros stayed, a restart that
    // reads the node would take them for its normal look.
    expect([node.scale, node.opacity]).toEqual([0.8, 255])
    node.active = true
    frame()
    expect(node.scale).toBe(0)
    pass(500, 20)
    // Halfway the scale is above 1 although the node rests at 0.8, so it does overshoot before it
    // settles.
    expect(node.scale).toBeGreaterThan(1)
    pass(200, 20)
    expect([node.scale, node.opacity, node.angle]).toEqual([0.8, 255, 0])
  })

  // Position first, expected start after it. The start lies 1000 away along one axis only; in the
  // corner at -440, -860 the node comes from the side, not from below.
  test.each([
    [-440, 0, -1440, 0],
    [-440, -860, -1440, -860],
    [0, 900, 0, 1900],
    [500, 0, 1500, 0],
  ])('from %i, %i a node slides in from the nearest edge', (x, y, startX, startY) => {
    const node = add()
    node.setPosition(x, y)
    const entrance = node.addComponent(HCUIAniScaleBig, { isOpenMove: true, delay: 1 })
    pass(32, 16)
    expect([node.x, node.y]).toEqual([startX, startY])
    // Played again while the node waits at its start. The goal must stay x and y, not the place
    // 1000 away where it stands now.
    entrance.playAction()
    pass(1500, 20)
    expect([node.x, node.y]).toEqual([x, y])
  })

  test('a node slides to where its widget wants it, and follows the screen from then on', () => {
    place.setSize(1000, 1000)
    const node = add()
    node.addComponent(Widget, { left: 10 })
    node.addComponent(HCUIAniScaleBig, { isOpenMove: true })
    frame()
    pass(50, 10)
    // The widget wants -500 + 10 + 50 = -440 here, so a value below -500 shows that the slide is
    // still under way.
    expect(node.x).toBeLessThan(-500)
    place.width = 1200
    pass(500, 10)
    // The parent grew during the slide, so the goal moves with it: -600 + 10 + 50 = -540.
    expect(node.x).toBe(-540)
    place.width = 800
    frame()
    // Once the node has arrived, one frame is enough to follow: -400 + 10 + 50 = -340.
    expect(node.x).toBe(-340)
  })

  test.each<[string, ComponentClass]>([
    ['a button', ScaleBtn],
    ['an icon', ScaleClick],
  ])('%s that is still on its way in is there after a tap', (_name, kind) => {
    const hidden = add()
    hidden.active = false
    const icon = new Node()
    icon.setSize(100, 100)
    icon.scale = 0
    // The growth runs from 50 to 250 ms, so the tap at about 100 ms catches the icon partly grown.
    // Taking that moment's scale as the resting one would leave the icon too small for good.
    tween(icon).delay(0.05).to(0.2, { scale: 1 }).start()
    icon.addComponent(kind)
    hidden.addChild(icon)
    hidden.active = true
    pass(100, 10)
    tap(icon)
    pass(500, 10)
    expect(icon.scale).toBe(1)
  })
})
