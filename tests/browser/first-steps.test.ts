import { afterAll, beforeAll, expect, test } from 'vitest'
import { type GameServer, startServer } from '../../server/server'
import { Studio } from '../../tools/browser'
import { touch, write } from './player'

let server: GameServer
let studio: Studio

beforeAll(async () => {
  server = await startServer()
  process.env.VITE_SERVICES = server.address
  studio = await Studio.open()
}, 120000)
afterAll(async () => {
  await studio?.close()
  await server?.stop()
})

test('a new player makes an account and a role, and comes back after a reload', async () => {
  const broken: string[] = []
  const page = await studio.page('index.html', { scale: 1, log: () => {} })
  page.on('pageerror', error => broken.push(error.message))
  await write(page, 'login/DevLogin', 'username', '新来的')
  await write(page, 'login/DevLogin', 'password', '一二三')
  await touch(page, 'login/DevLogin', 'login')
  await touch(page, 'login/Login', 'policy')
  await touch(page, 'login/Login', 'btnStart')
  await touch(page, 'login/CreateRole', 'tabGender.cells.1')
  await write(page, 'login/CreateRole', 'edit', '小灶')
  await touch(page, 'login/CreateRole', 'sure')
  await expect.poll(() => server.world.roles.of('新来的').map(({ name, sex }) => [name, sex])).toEqual([['小灶', 0]])

  // The role's data comes, and the device keeps its settings.
  await page.waitForTimeout(1500)
  await page.reload()
  await touch(page, 'login/DevLogin', 'login')
  await touch(page, 'login/Login', 'btnStart')
  const [role] = server.world.roles.all()
  await expect.poll(() => server.world.isOnline(role!), { timeout: 20000 }).toBe(true)
  expect(broken).toEqual([])
}, 180000)
