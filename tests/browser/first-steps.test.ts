import { mkdtempSync, rmSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import type { Page } from 'playwright-core'
import { afterAll, beforeAll, expect, test } from 'vitest'
import { type GameServer, startServer } from '../../server/server'
import { Studio } from '../../tools/browser'
import { fightUntil, skipTalk, touch, write } from './player'

const saves = mkdtempSync(join(tmpdir(), 'saves-'))
let server: GameServer
let studio: Studio

beforeAll(async () => {
  server = await startServer({ saves })
  process.env.VITE_SERVICES = server.address
  studio = await Studio.open()
}, 120000)
afterAll(async () => {
  await studio?.close()
  await server?.stop()
  rmSync(saves, { recursive: true })
})

const opened = (page: Page, window: string) =>
  page.waitForFunction(`client.UIMan.getManByPrefab('${window}')?.opened`, null, { timeout: 60000 })

/** The name, the level and the gold of the top bar. */
const topBar = (page: Page) =>
  page.evaluate(`(() => {
    const { labName, labLevel, labW0 } = kvgm_Game.play.topBar.ui
    return [labName, labLevel, labW0].map(label => label.string)
  })()`)

test('a new player is led from the first picture into the story, loses the server for a while, and comes back', async () => {
  const broken: string[] = []
  const page = await studio.page('index.html', { scale: 1, log: () => {} })
  page.on('pageerror', error => broken.push(error.message))
  await write(page, 'login/DevLogin', 'username', '新来的')
  await write(page, 'login/DevLogin', 'password', '一二三')
  await touch(page, 'login/Login', 'policy')
  await touch(page, 'login/Login', 'btnStart')
  await touch(page, 'login/CreateRole', 'tabGender.cells.1')
  await write(page, 'login/CreateRole', 'edit', '小灶')
  await touch(page, 'login/CreateRole', 'sure')

  // The helper leads to a present, which brings the first level, and on into the first fight.
  await touch(page, 'guide/Guide', 'nodeTip')
  await touch(page, 'guide/Guide', 'spot')
  await opened(page, 'notice/Reward')
  await page.mouse.click(180, 600)
  await opened(page, 'master/MasterLevelUp')
  await page.mouse.click(180, 600)
  await touch(page, 'guide/Guide', 'nodeTip')
  for (const window of ['zhuxian/ZhuXian', 'position/PositionSet', 'zhuxian/Scenario']) {
    await touch(page, 'guide/Guide', 'spot')
    await opened(page, window)
  }
  await skipTalk(page)
  await fightUntil(page, 'battle/win/BattleWin')
  await touch(page, 'battle/win/BattleWin', 'sure')
  await touch(page, 'zhuxian/Scenario', 'btnSkip')
  await touch(page, 'guide/Guide', 'spot')
  await opened(page, 'city/City')
  await touch(page, 'guide/Guide', 'spot')
  await opened(page, 'notice/Reward')
  await expect.poll(() => page.evaluate('kvgm_Game.play.guide.opened')).toBe(false)
  await page.mouse.click(180, 600)
  const after = ['小灶', '2', '11248']
  expect(await topBar(page)).toEqual(after)

  const { port } = server
  await server.stop()
  await opened(page, 'notice/MsgBox')
  server = await startServer({ port, saves })
  const [role] = server.world.roles.of('新来的')
  await touch(page, 'notice/MsgBox', 'yes')
  await expect.poll(() => server.world.isOnline(role!), { timeout: 20000 }).toBe(true)

  await page.reload()
  await write(page, 'login/DevLogin', 'username', '新来的')
  await write(page, 'login/DevLogin', 'password', '一二三')
  await touch(page, 'login/Login', 'btnStart')
  await opened(page, 'city/TopBar')
  expect(await topBar(page)).toEqual(after)
  expect(broken).toEqual([])
}, 180000)
