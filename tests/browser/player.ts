import type { Page } from 'playwright-core'
import type { screen } from '#engine'
import type { UIMan } from '#game/base/ui/UIMan'
import type { GuideTool } from '#game/play/guide/GuideTool'

/** The page's own classes. */
declare const client: { UIMan: typeof UIMan; screen: typeof screen; GuideTool: typeof GuideTool }

/** As text: the test runner rewrites imports in functions. */
const findClient = `(async () => {
  const files = ['game/base/ui/UIMan', 'engine/index', 'game/play/guide/GuideTool']
  const [{ UIMan }, { screen }, { GuideTool }] = await Promise.all(files.map(f => import('/src/' + f + '.ts')))
  globalThis.client = { UIMan, screen, GuideTool }
})()`

/** Where the middle of a control is on the page; null until its window shows it. */
function find([window, field]: readonly [window: string, field: string]): { x: number; y: number } | null {
  const view = client.UIMan.getManByPrefab(window)?.ui
  if (!view?.opened) return null
  const target = field.startsWith('#')
    ? client.GuideTool.getItem(field.slice(1))
    : // biome-ignore lint/suspicious/noExplicitAny: a path into any view
      field.split('.').reduce<any>((from, key) => (from instanceof Map ? from.get(Number(key)) : from?.[key]), view)
  const node = target?.node ?? target
  if (!node?.activeInHierarchy) return null
  const { x, y, width, height } = node.worldBox()
  const area = document.querySelector('canvas')!.getBoundingClientRect()
  return {
    x: area.left + ((x + width / 2) / client.screen.width) * area.width,
    y: area.top + (1 - (y + height / 2) / client.screen.height) * area.height,
  }
}

/** Waits until a window shows a control and it has come to rest, and answers where its middle is. */
export async function locate(page: Page, window: string, field: string): Promise<{ x: number; y: number }> {
  await page.evaluate(findClient)
  const look = async () => {
    const found = await page.waitForFunction(find, [window, field] as const, { timeout: 60000, polling: 100 })
    return (await found.jsonValue())!
  }
  let place = await look()
  for (let tries = 0; tries < 30; tries++) {
    await page.waitForTimeout(100)
    const before = place
    place = await look()
    if (Math.hypot(place.x - before.x, place.y - before.y) < 2) break
  }
  return place
}

/**
 * Waits until a window shows a control, and touches it: `touch(page, 'login/Login', 'btnStart')`. What tutorials point
 * at goes by its key, as in `'#call_ten'`.
 */
export async function touch(page: Page, window: string, field: string): Promise<void> {
  const { x, y } = await locate(page, window, field)
  await page.mouse.click(x, y)
}

export async function write(page: Page, window: string, field: string, text: string): Promise<void> {
  await touch(page, window, field)
  await page.waitForSelector('input:focus, textarea:focus')
  await page.keyboard.type(text)
  await page.keyboard.press('Enter')
}

/** Lets fights run fast until one of the windows is open. As text: the test runner rewrites imports in functions. */
export const fightUntil = (page: Page, window: string): Promise<unknown> =>
  page.evaluate(`(async () => {
    const { setPlayRate } = await import('/src/game/play/battle/playRate.ts')
    for (let i = 0; i < 600 && !client.UIMan.getManByPrefab('${window}')?.opened; i++) {
      setPlayRate(12)
      await new Promise(resolve => setTimeout(resolve, 100))
    }
  })()`)

/** Skips what is said before the first fight, and says that later lines may be skipped without a question. */
export async function skipTalk(page: Page): Promise<void> {
  await touch(page, 'zhuxian/Scenario', 'btnSkip')
  await touch(page, 'notice/MsgBox', 'check')
  await touch(page, 'notice/MsgBox', 'yes')
}

/** Skips the film and looks at every great hero, until the result can be left. */
export async function watchSummons(page: Page): Promise<void> {
  await page.waitForFunction(`client.UIMan.getManByPrefab('heroCall/CallResult')?.opened`, null, { timeout: 60000 })
  for (let tries = 0; tries < 100; tries++) {
    if (await page.evaluate(`!!client.UIMan.getManByPrefab('heroCall/CallResult')?.ui?.btnConfirm.activeInHierarchy`))
      return
    await page.mouse.click(180, 20)
    await page.waitForTimeout(300)
  }
}
