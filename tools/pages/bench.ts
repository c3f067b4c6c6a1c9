/*
 * Compares the main-thread time of the engine with that of pixi.js used directly, on the same
 * scene of sprites and labels. `direct` and `engine` each return a `Way` that owns its canvas and
 * hides how nodes are made. `measureDrawing` takes both through build, move, frame and clear in
 * turn, and answers the medians. It hangs on `window`, for whoever opens the page to call.
 */
import { Container, Sprite as PixiSprite, Text, Texture, WebGLRenderer } from 'pixi.js'
import { director, Label, Node, Sprite, SpriteFrame } from '#engine'
import { hasGraphicsCard, Stage } from '#engine/render/stage'
import { loadWholeFonts } from '#engine/text/css-font'

const SPRITES = 1000
const LABELS = 200
/**
 * `move` takes children 0, 10 … 990: times ten, this must stay within SPRITES, or labels would
 * move too.
 */
const MOVING = 100
const ROUNDS = 9
/** Half the design size: filling pixels costs both the same. */
const WIDTH = 540
const HEIGHT = 960

const picture = new OffscreenCanvas(40, 40)
const pen = picture.getContext('2d')!
pen.fillStyle = '#ff9a2b'
pen.fillRect(4, 4, 32, 32)

/**
 * Scattered but not random, so both ways get the same scene, in units of a 1080 by 1920 design: 30
 * gives x 20 + 1110 % 1040 = 90 and y 20 + 2730 % 1880 = 870.
 */
const place = (i: number) => ({ x: 20 + ((i * 37) % 1040), y: 20 + ((i * 91) % 1880) })
const words = (i: number) => `${'英雄等级奖励领取升级商店任务背包战斗阵容'.slice(i % 16, (i % 16) + 4)} ${i * 7}`

/** One way to show the picture. `size` is the texts' own: a new one each round, so that no round draws on an earlier one. */
interface Way {
  build(size: number): void
  move(step: number): void
  frame(): void
  clear(): void
  /** Waits until the graphics card is done, outside of what is measured. */
  settle(): void
}

function canvas(): HTMLCanvasElement {
  return Object.assign(document.createElement('canvas'), { width: WIDTH, height: HEIGHT })
}

function settle(gl: WebGLRenderingContext | WebGL2RenderingContext): void {
  // Reading a pixel back can't finish before the drawing queued ahead of it has.
  gl.readPixels(0, 0, 1, 1, gl.RGBA, gl.UNSIGNED_BYTE, new Uint8Array(4))
}

async function direct(): Promise<Way> {
  const renderer = new WebGLRenderer()
  await renderer.init({
    canvas: canvas(),
    width: WIDTH,
    height: HEIGHT,
    antialias: hasGraphicsCard(),
    skipExtensionImports: true,
  })
  const texture = Texture.from(picture as unknown as HTMLCanvasElement)
  const stage = new Container({ scale: 0.5 })
  return {
    build(size) {
      for (let i = 0; i < SPRITES; i++) {
        const sprite = new PixiSprite(texture)
        sprite.anchor.set(0.5)
        const { x, y } = place(i)
        sprite.position.set(x, y)
        stage.addChild(sprite)
      }
      for (let i = 0; i < LABELS; i++) {
        const style = { fontFamily: 'NotoSansCJKsc-Medium', fontSize: size, fill: '#ffffff' }
        // The stage is halved, so texts are rasterised at half resolution too: size 26 takes 13
        // pixels.
        const text = new Text({ text: words(i), style, anchor: 0.5, resolution: 0.5 })
        const { x, y } = place(i * 3)
        text.position.set(x, y)
        stage.addChild(text)
      }
    },
    move(step) {
      // Counted from `place`, not from where the sprite stands, so steps don't add up.
      for (let i = 0; i < MOVING; i++) stage.children[i * 10]!.position.set(place(i).x + step, place(i).y)
    },
    frame: () => renderer.render(stage),
    clear() {
      // Without options, destroying a sprite leaves the shared texture alive for the next round.
      for (const child of stage.removeChildren()) child.destroy()
    },
    settle: () => settle(renderer.gl),
  }
}

async function engine(): Promise<Way> {
  const stage = new Stage()
  const target = canvas()
  await stage.start(target, WIDTH, HEIGHT)
  director.draw = () => stage.draw()
  director.scene.enterScene()
  const frame = new SpriteFrame('', 'picture')
  frame.width = frame.height = 40
  frame.source = { url: '', pixels: picture }
  let root = new Node()
  return {
    build(size) {
      // `clear` destroys the root with its children, so each round needs a new one.
      root = new Node()
      for (let i = 0; i < SPRITES; i++) {
        const node = new Node()
        node.addComponent(Sprite, { spriteFrame: frame })
        const { x, y } = place(i)
        node.setPosition(x, y)
        root.addChild(node)
      }
      for (let i = 0; i < LABELS; i++) {
        const node = new Node()
        node.addComponent(Label, { string: words(i), fontSize: size })
        const { x, y } = place(i * 3)
        node.setPosition(x, y)
        root.addChild(node)
      }
      director.scene.addChild(root)
    },
    move(step) {
      for (let i = 0; i < MOVING; i++) root.children[i * 10]!.setPosition(place(i).x + step, place(i).y)
    },
    frame: () => director.tick(),
    clear: () => root.destroy(),
    // A canvas answers the context it already has when asked for the same kind again.
    settle: () => settle(target.getContext('webgl2')!),
  }
}

function time(run: () => void): number {
  const start = performance.now()
  run()
  return performance.now() - start
}

/**
 * Sorts the given array in place; of 9 times it takes the one at index 4.
 */
const median = (times: number[]) => times.sort((a, b) => a - b)[times.length >> 1]!

/** Milliseconds of the main thread, taking turns so that a busy machine disturbs both alike. */
async function measureDrawing(): Promise<Record<'first' | 'moving' | 'idle', { engine: number; direct: number }>> {
  // Text measured before its font is there would be drawn in another one.
  await loadWholeFonts()
  const ways = { direct: await direct(), engine: await engine() }
  const times = {
    first: { engine: [] as number[], direct: [] as number[] },
    moving: { engine: [] as number[], direct: [] as number[] },
    idle: { engine: [] as number[], direct: [] as number[] },
  }
  for (let round = -2; round < ROUNDS; round++) {
    for (const name of ['direct', 'engine'] as const) {
      const way = ways[name]
      const note = (what: keyof typeof times, run: () => void) => {
        const spent = time(run)
        // Otherwise the card's backlog could slow the next measurement.
        way.settle()
        // The first rounds warm both up.
        if (round >= 0) times[what][name].push(spent)
      }
      note('first', () => {
        // Sizes run from 25.5 in round -2 to 28 in round 8.
        way.build(26 + round / 4)
        way.frame()
      })
      // Five steps in 9 counted rounds give 45 times each for moving and idle, against 9 for
      // first.
      for (let step = 1; step <= 5; step++) {
        note('moving', () => {
          way.move(step)
          way.frame()
        })
        note('idle', () => way.frame())
      }
      way.clear()
      // Draws the emptied scene unmeasured, so that the cleanup isn't charged to the other way's
      // turn.
      way.frame()
      way.settle()
    }
  }
  const both = (t: { engine: number[]; direct: number[] }) => ({ engine: median(t.engine), direct: median(t.direct) })
  return { first: both(times.first), moving: both(times.moving), idle: both(times.idle) }
}

Object.assign(window, { measureDrawing })
