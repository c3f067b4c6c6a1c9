/*
 * Puts sample windows before a touch screen and checks how lists, folds, tabs and banners answer
 * to fingers. `open` leaves the window's view and the engine's screen size as globals in the page;
 * `finger` and `until` then work with expressions that the page evaluates against them, so `open`
 * has to come first. One studio serves the tests, and each test opens a page of its own.
 */
import type { Page } from 'playwright-core'
import { afterAll, beforeAll, expect, test } from 'vitest'
import { Studio } from '../../tools/browser'
import type { ShotPage } from '../../tools/pages/shot'

declare const shot: ShotPage

let studio: Studio
beforeAll(async () => {
  studio = await Studio.open()
}, 60_000)
afterAll(() => studio.close())

/** Shows a sample window and keeps its view as `view`. */
async function open(layout: string): Promise<Page> {
  const page = await studio.page('tools/pages/shot.html', { scale: 1, log: () => {} })
  await page.waitForFunction(() => 'shot' in window)
  await page.evaluate(name => shot.show(name), layout)
  // As text: the test runner rewrites imports in functions.
  await page.evaluate(`(async () => {
    const { screen } = await import('/src/engine/index.ts')
    const { UILayer } = await import('/src/game/base/ui/UILayer.ts')
    const { default: layout } = await import('/assets/res/${layout}.tsx')
    const view = UILayer.getIns().layer.children.map(child => layout.viewOf(child)).find(found => found)
    Object.assign(window, { view, size: screen })
  })()`)
  return page
}

/**
 * `truth` is source text that runs in the page, where `view` is known, and is tried again until it
 * holds or twenty seconds are over.
 */
const until = (page: Page, truth: string) => page.waitForFunction(truth, null, { timeout: 20_000 })

/** A finger taps the middle of a node, or goes a way from there, in CSS pixels. */
async function finger(page: Page, node: string, dx = 0, dy = 0): Promise<void> {
  // The engine counts y from the bottom and the browser from the top, hence the `1 -`. A node at y
  // 0 with height 100 on a screen 1000 high has its middle at 50, which is 0.95 of the canvas
  // height from its top edge.
  const from = await page.evaluate<{ x: number; y: number }>(`(() => {
    const { x, y, width, height } = view.${node}.worldBox()
    const area = document.querySelector('canvas').getBoundingClientRect()
    return {
      x: area.left + ((x + width / 2) / size.width) * area.width,
      y: area.top + (1 - (y + height / 2) / size.height) * area.height,
    }
  })()`)
  const touch = await page.context().newCDPSession(page)
  // `part` is the share of the way already gone: with dx -150 the five moves stand at -30, -60,
  // -90, -120 and -150 from the start.
  const send = (type: 'touchStart' | 'touchMove', part: number) =>
    touch.send('Input.dispatchTouchEvent', { type, touchPoints: [{ x: from.x + dx * part, y: from.y + dy * part }] })
  await send('touchStart', 0)
  if (dx || dy) for (let step = 1; step <= 5; step++) await send('touchMove', step / 5)
  // The protocol wants an empty list of points when a touch ends.
  await touch.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] })
}

test('fingers scroll ten thousand items, choose one, and unfold a question', async () => {
  const page = await open('kit/samples/Lists')
  await finger(page, 'list.node', 0, -120)
  await until(page, 'view.list.getStartIndex() > 2')
  await page.evaluate('view.list.scrollTo(5000)')
  // The cell has to exist before a finger can be aimed at it, since `finger` reads its node at
  // once and does not wait.
  await until(page, 'view.list.getCell(5003)')
  await finger(page, 'list.getCell(5003).node')
  // Cells count from 0 and the label from 1, so cell 5003 is the 5004th.
  await until(page, "view.labChosen.string === '第5004位：客人5004号'")
  await finger(page, 'folds.rendered.get(0).head')
  await until(page, 'view.folds.datas.map(item => item.fold).join() === "false,true,true,true,true"')
}, 120_000)

test('fingers turn tabs and banners', async () => {
  const page = await open('kit/samples/Pages')
  await finger(page, 'tab.getCell(1).node')
  await until(page, 'view.news.opened && !view.recipes.node.active')
  await finger(page, 'banners.node', -150)
  await until(page, 'view.banners.moveX === -840')
  // The sideways swipe belonged to the banners; the tab chosen before must not have turned with
  // it.
  expect(await page.evaluate('view.tab.selectIndex')).toBe(1)
}, 120_000)
