import type { Page } from 'playwright-core'
import type { screen } from '#engine'
import type { UIMan } from '#game/base/ui/UIMan'

/** The page's own classes. */
declare const client: { UIMan: typeof UIMan; screen: typeof screen }

/** As text: the test runner rewrites imports in functions. */
const findClient = `(async () => {
  const [{ UIMan }, { screen }] = await Promise.all(['game/base/ui/UIMan', 'engine/index'].map(f => import('/src/' + f + '.ts')))
  globalThis.client = { UIMan, screen }
})()`

/** Where the middle of a control is on the page; null until its window shows it. */
function find([window, field]: readonly [window: string, field: string]): { x: number; y: number } | null {
  const view = client.UIMan.getManByPrefab(window)?.ui
  if (!view?.opened) return null
  // biome-ignore lint/suspicious/noExplicitAny: a path into any view
  const target = field
    .split('.')
    .reduce<any>((from, key) => (from instanceof Map ? from.get(Number(key)) : from?.[key]), view)
  const node = target?.node ?? target
  if (!node?.activeInHierarchy) return null
  const { x, y, width, height } = node.worldBox()
  const area = document.querySelector('canvas')!.getBoundingClientRect()
  return {
    x: area.left + ((x + width / 2) / client.screen.width) * area.width,
    y: area.top + (1 - (y + height / 2) / client.screen.height) * area.height,
  }
}

/** Waits until a window shows a control, and answers where its middle is. */
export async function locate(page: Page, window: string, field: string): Promise<{ x: number; y: number }> {
  await page.evaluate(findClient)
  const found = await page.waitForFunction(find, [window, field] as const, { timeout: 60000, polling: 100 })
  return (await found.jsonValue())!
}

/** Waits until a window shows a control, and touches it: `touch(page, 'login/Login', 'btnStart')`. */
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

/** Skips what is said before the first fight, and says that later lines may be skipped without a question. */
export async function skipTalk(page: Page): Promise<void> {
  await touch(page, 'zhuxian/Scenario', 'btnSkip')
  await touch(page, 'notice/MsgBox', 'check')
  await touch(page, 'notice/MsgBox', 'yes')
}
