/*
 * Opens sample layouts in a real browser and compares the colours of single screen points with
 * what the layouts should show. `look` decodes a screenshot into the shared `pixels`, and `at`
 * reads from it, so a check concerns the latest screenshot taken. The first tests rely on the
 * drawing layout opened in beforeAll; they must run before the tests that open the other layout
 * and replace `pixels`.
 */
import type { Page } from 'playwright-core'
import sharp from 'sharp'
import { afterAll, beforeAll, expect, test } from 'vitest'
import { Studio } from '../../tools/browser'
import type { ShotPage } from '../../tools/pages/shot'

/**
 * These two exist in the page, not in the test process, so they may be used only inside callbacks
 * given to evaluate.
 */
declare const shot: ShotPage
declare function change(step: string): unknown

let studio: Studio
let pixels: { data: Buffer; info: { width: number; channels: number } }
const log: string[] = []

/** One device pixel to a design unit. */
const SIZE = { width: 1080, height: 1920 }

async function open(layout: string): Promise<Page> {
  const page = await studio.page('tools/pages/shot.html', { size: SIZE, scale: 1, log: line => log.push(line) })
  await page.waitForFunction(() => 'shot' in window)
  // The callback runs in the page and can't see local variables, so the layout name goes in as an
  // argument.
  await page.evaluate(name => shot.show(name), layout)
  await look(page)
  return page
}

async function look(page: Page): Promise<void> {
  const picture = sharp(await page.screenshot())
  // Raw output is one flat run of bytes, row by row from the top; info tells the width and the
  // bytes per pixel needed to index it.
  pixels = await picture.raw().toBuffer({ resolveWithObject: true })
}

beforeAll(async () => {
  studio = await Studio.open()
  await open('tests/browser/drawing')
}, 120_000)

// The studio is undefined if opening it failed, and the hook still runs then.
afterAll(() => studio?.close())

/** The colour at a point measured from the middle of the screen, y up. */
function at(x: number, y: number): string {
  const { data, info } = pixels
  // For (-430, 830) the row is 960 - 830 = 130 and the column 540 - 430 = 110, which gives pixel
  // 130 * 1080 + 110 = 140510. Both coordinates must be whole; x runs from -540 to 539 and y from
  // 960 down to -959. An x beyond that would silently read a neighbouring row.
  const start = ((960 - y) * info.width + 540 + x) * info.channels
  // Three bytes leave out an alpha channel, if there is one.
  return `#${data.subarray(start, start + 3).toString('hex')}`
}

const [red, green, blue, yellow, black, white] = ['#ff0000', '#00ff00', '#0000ff', '#ffff00', '#000000', '#ffffff']

/** Where the sample layout has its things, and what must be seen there. */
const seen: [what: string, x: number, y: number, color: string][] = [
  ['a picture, upper left', -430, 830, red],
  ['a picture, lower right', -370, 770, yellow],
  ['gray: red by its brightness', -280, 830, '#4c4c4c'],
  ['dark', -130, 830, '#660000'],
  ['tinted red: its green part', 80, 830, black],
  ['half transparent', 170, 830, '#800000'],
  ['turned by 30 degrees: its right corner is on top', 350 + 21, 800 + 76, green],
  ['turned by 30 degrees: its old corner is empty', 350 - 55, 800 + 55, black],
  ['leaning: its upper edge moved left', -400 - 75, 620 + 55, red],
  ['filled from the left: there', -300, 590, blue],
  ['filled from the left: beyond', -220, 590, black],
  ['filled from the right: there', -50, 650, green],
  ['filled from the right: before', -80, 650, black],
  ['filled from below', 80, 590, yellow],
  ['filled from below: above', 80, 650, black],
  ['radial: above', 170, 650, red],
  ['radial: lower right', 230, 590, black],
  ['sliced: its border keeps its width', -445, 480, white],
  ['sliced: its middle stretches', -200, 480, '#804020'],
  ['a drawn area', 350, 470, '#3f9fe6'],
  ['within a clip', -320, 330, blue],
  ['outside of a clip', -280, 330, black],
  ['within an ellipse', -200, 330, red],
  ['outside of an ellipse', -225, 355, black],
  ['a hole', 50, 300, black],
  ['round a hole', 0, 350, red],
  ['within a picture mask', 200, 330, red],
  ['outside of a picture mask', 165, 365, black],
  ['within a turned clip', 390, 350, red],
  ['outside of a turned clip', 355, 345, black],
  ['a missing picture', 200, 480, black],
]

// The expected colours follow from the layout over black: opacity 128 turns ff into 80, and red
// times a green quarter leaves black. Turned by 30 degrees, the corner at (60, 60) moves to about
// (22, 82), so the point (21, 76) lies just within it and the old corner at (55, 55) is empty.
test.each(seen)('draws %s', (_what, x, y, color) => {
  expect(at(x, y)).toBe(color)
})

test('a missing picture gives one log line, and the rest is drawn', () => {
  // Comparing the whole filtered list also fails when the line comes twice.
  expect(log.filter(line => line.includes('/no/such/picture.png'))).toEqual(['no picture at /no/such/picture.png'])
})

test('a text covers the width that was measured without drawing', () => {
  // "小字号也要清晰：剩余时间 03:25:18" in size 22: from its first to its last bright column.
  const bright: number[] = []
  for (let x = -540; x < 540; x++)
    for (let y = -432; y < -408; y++)
      if (Number.parseInt(at(x, y).slice(1, 3), 16) > 100) {
        // One bright pixel is enough for a column, so it is noted once and the list stays in
        // ascending order.
        bright.push(x)
        break
      }
  // Gaps between letters don't matter, as only the ends count. With no bright column this is NaN,
  // and the check below fails.
  const width = bright.at(-1)! - bright[0]!
  expect(Math.abs(width - 356)).toBeLessThan(5)
})

test('the picture follows the tree', async () => {
  const page = await open('tests/browser/changes')
  /** What is seen in the left place, on the small square beside it, and in the right place. */
  const seen = () => [at(-200, 0), at(-140, 0), at(200, 0)]
  // Green is the later sibling and covers red. Blue sits at -200 + 60 = -140, beyond the edge of
  // the green square at -150.
  expect(seen()).toEqual([green, blue, black])
  // The order is part of the test: the rows follow one tree through its changes, and moving one
  // would change the colours expected after it.
  const steps: [step: string, ...colors: string[]][] = [
    ['a higher order lifts a node over its sibling', red, blue, black],
    ['a hidden node vanishes', green, black, black],
    ['what changed while hidden shows later', yellow, blue, black],
    ['a node moves to another parent', green, black, yellow],
    ['a detached node is gone', green, black, black],
    ['and comes back as it was changed meanwhile', '#ff00ff', '#00ffff', black],
    ['a destroyed parent takes all along', black, black, black],
    ['a late picture appears by itself', black, black, '#0080ff'],
  ]
  for (const [step, ...colors] of steps) {
    // The pause gives the page time to draw the change before the screenshot.
    await page.evaluate(async name => {
      change(name)
      await new Promise(resolve => setTimeout(resolve, 200))
    }, step)
    await look(page)
    // The step is the message of the assertion, so a failure tells which change went wrong.
    expect(seen(), step).toEqual(colors)
  }
}, 120_000)

test('a large picture is on the graphics card before the frame that first draws it', async () => {
  const page = await open('tests/browser/changes')
  // Awaits the promise of the step, and with it the preparation of the picture, before uploads are
  // recorded.
  await page.evaluate(() => change('a large picture loads'))
  const sent = await page.evaluate(async () => {
    const { prototype } = WebGL2RenderingContext
    const given: unknown[] = []
    for (const name of ['texImage2D', 'texSubImage2D'] as const) {
      const send = prototype[name] as (...args: unknown[]) => void
      Object.assign(prototype, {
        [name](...args: unknown[]) {
          // In the calls that take a picture as source, it is the last argument.
          given.push(args.at(-1))
          // The real call still goes through with the context as `this`; otherwise nothing would
          // be drawn for the check below.
          send.apply(this, args)
        },
      })
    }
    change('and is drawn')
    await new Promise(resolve => setTimeout(resolve, 500))
    // Filtered within the page, since only a number needs to cross to the test. Other uploads,
    // such as canvases, don't count.
    return given.filter(pixels => pixels instanceof ImageBitmap).length
  })
  expect(sent).toBe(0)
  await look(page)
  // The picture reaches from -150 down to -850 and changes colour at -500; the points lie 10
  // within each edge.
  expect([-160, -490, -510, -840].map(y => at(0, y))).toEqual([red, red, blue, blue])
}, 120_000)

test('a text that was away while the screen grew comes back as sharp as the others', async () => {
  const page = await open('tests/browser/changes')
  await page.setViewportSize({ width: 540, height: 960 })
  await page.waitForTimeout(200)
  // The text leaves while the screen is small and misses the growth that follows; the one at y 600
  // stays and serves as the measure.
  await page.evaluate(() => change('a text goes'))
  await page.setViewportSize(SIZE)
  await page.waitForTimeout(200)
  await page.evaluate(() => change('a text comes back'))
  await page.waitForTimeout(200)
  await look(page)
  // Reads a block 80 wide and 40 high as one string, from (-40, middle + 20) to (39, middle - 19).
  const text = (middle: number) =>
    Array.from({ length: 40 * 80 }, (_, i) => at((i % 80) - 40, middle + 20 - Math.floor(i / 80))).join()
  // Two empty blocks would be equal too, so the text must first be seen.
  expect(text(600)).toContain(white)
  expect(text(500)).toBe(text(600))
}, 120_000)

test('a graphics card that forgot everything draws all pictures again', async () => {
  const page = await open('tests/browser/changes')
  // The same 30 places that the step fills: x from -480 to 448, 32 apart.
  const row = () => Array.from({ length: 30 }, (_, i) => at(i * 32 - 480, -300))
  await page.evaluate(() => change('many pictures stand in a row'))
  await page.waitForTimeout(500)
  await page.evaluate(async () => {
    // A canvas that already has a webgl2 context returns that same one, so this is the context the
    // scene is drawn with.
    const gl = document.querySelector('canvas')!.getContext('webgl2')!
    if (gl.getParameter(gl.MAX_TEXTURE_IMAGE_UNITS) <= 16) throw new Error('this browser has too few units to tell')
    const card = gl.getExtension('WEBGL_lose_context')!
    card.loseContext()
    // The loss is reported by an event that comes later, and a context can be restored only after
    // that event was handled.
    await new Promise(resolve => setTimeout(resolve, 200))
    card.restoreContext()
    await new Promise(resolve => setTimeout(resolve, 500))
  })
  await look(page)
  // The expected list takes its length from the row: 30 times green.
  expect(row()).toEqual(row().map(() => green))
}, 120_000)
