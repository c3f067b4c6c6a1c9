/*
 * Boots the launcher from its main scene against a simulated host and follows it through hot
 * update, bundle loading and the start of the game. Tests prepare what the host, `fetch` or the
 * bundles deliver, call `start`, and then compare the label of the returned `Boot` with the shared
 * `opened` list and the `init` spy. What one start has loaded still counts for the next within a
 * test, and the retry tests rely on that.
 */
import { strToU8 } from 'fflate'
import { md5 } from 'js-md5'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { bundles, screen, storage, TestHost } from '#engine'
import type { Boot } from '../../src/launcher/Boot'
import { compareVersions, SEARCH_PATHS } from '../../src/launcher/HotUpdate'
import { Main, runMainScene } from '../../src/launcher/mainScene'
import { frame, newScene } from '../engine/stage'

let host: TestHost
const opened: string[] = []
const init = vi.fn()

/**
 * The checksum comes from `content`, so a manifest can promise something other than what `fetch`
 * delivers: `manifest('1.1')` asks for the bytes of 'new', and 'broken' doesn't match it.
 */
const manifest = (version: string, content = 'new') =>
  strToU8(
    JSON.stringify({
      version,
      manifestUrl: 'https://host/manifest',
      filesUrl: 'https://host/',
      files: { 'a.js': { md5: md5(content), size: 1048576 } },
    }),
  )

beforeEach(() => {
  for (const method of ['log', 'warn', 'error'] as const) vi.spyOn(console, method).mockImplementation(() => {})
  opened.length = 0
  init.mockReset()
  globalThis.kvgm_Game = { init, update: () => {} } as unknown as typeof kvgm_Game
  // Sets each bundle again, because tests replace or delete entries. Running a bundle's code notes
  // its name, so `opened` shows the order too.
  for (const name of ['game', 'res', 'res1']) bundles.code.set(name, async () => void opened.push(name))
  newScene()
})
afterEach(() => {
  host?.leave()
  storage.remove(SEARCH_PATHS)
  vi.restoreAllMocks()
})

/** Starts the launcher and answers what its screen says after all loads. */
async function start(): Promise<Boot> {
  const scene = runMainScene({ boot: true })
  await turns()
  const [boot] = scene.find('Canvas/backGround')!.children
  // `Boot` is imported as a type only, so there is no class to look up here; the component is
  // known by its `loadBundle` method.
  return boot!.components.find(c => 'loadBundle' in c) as Boot
}

/**
 * One load starts the next, so a single wait isn't enough. Each round runs a frame, lets the
 * bundles settle and yields to timers; a chain longer than eight rounds would be read half done.
 */
async function turns(): Promise<void> {
  for (let i = 0; i < 8; i++) {
    frame()
    await bundles.settled()
    await new Promise(resolve => setTimeout(resolve))
  }
}

// The result is the difference of the first unequal parts, not a mere sign: 3 - 10 gives -7. A
// local version that runs out of parts first counts as older, while extra local parts give 0.
test.each([
  ['1.2', '1.2.0', -1],
  ['1.2.0', '1.2', 0],
  ['1.0.3', '1.0.10', -7],
  ['2.0', '1.9.9', 1],
])('version %s against %s gives %i', (local, remote, result) => {
  expect(compareVersions(local, remote)).toBe(result)
})

test('a native client brings itself up to date and starts anew with the new files first', async () => {
  host = new TestHost()
  host.files.write('/app/project.manifest', manifest('1.0', 'old'))
  const files: Record<string, Uint8Array> = { manifest: manifest('1.1'), 'a.js': strToU8('broken') }
  // `files` is looked up at each request, so replacing an entry later changes what the next start
  // downloads.
  vi.stubGlobal('fetch', async (url: string) => new Response(files[url.slice('https://host/'.length)] as BodyInit))
  const boot = await start()
  // A file that isn't what the manifest promises fails, and so does the second try.
  expect(boot.lab.string).toBe('更新失败，请重新进入游戏')
  expect([opened, host.restarts]).toEqual([[], 0])

  files['a.js'] = strToU8('new')
  const again = await start()
  expect(again.lab.string).toBe('更新完成，即将重启游戏')
  expect(host.restarts).toBe(1)
  // The folder with the downloaded files has to stand before '/app/', or the packaged files would
  // be found first.
  expect(JSON.parse(storage.get(SEARCH_PATHS)!)).toEqual(['/data/larder-hotupdate/', '/app/'])
  vi.unstubAllGlobals()
})

test('without a manifest the update stops and says so', async () => {
  host = new TestHost()
  const boot = await start()
  expect([boot.lab.string, opened]).toEqual(['本地manifest下载失败...', []])
})

test('a bundle that fails stops the start; the next start loads the rest and brings the game up once', async () => {
  bundles.code.set('res', () => Promise.reject(new Error('offline')))
  const boot = await start()
  expect([boot.lab.string, opened]).toEqual(['res载入失败', ['game']])
  expect(init).not.toHaveBeenCalled()
  // Without code 'res' adds nothing to `opened`, and 'game', which ran in the first start, isn't
  // run again.
  bundles.code.delete('res')
  await start()
  expect(opened).toEqual(['game', 'res1'])
  expect(init).toHaveBeenCalledOnce()
})

test('on a wide screen bars fill the sides, and windows keep to the middle', () => {
  const canvas = runMainScene().getChildByName('Canvas')!
  const { left, right, windows } = canvas.getComponent(Main)!
  frame()
  screen.fit(1480, 1920)
  frame()
  frame()
  // 1480 - 1080 leaves 400, so 200 for each side.
  expect([left.width, right.width, windows.node.width]).toEqual([200, 200, 1080])
  screen.fit(1080, 1920)
  frame()
  frame()
  expect([left.width, windows.node.width]).toEqual([200, 1080])
})
