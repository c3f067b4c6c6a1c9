/*
 * Opens every prefab window in one client and looks for errors, missing assets and leftovers.
 * `look` does the opening and closing, with data from the samples. The first test collects faults
 * per window, the second taps the items that the player owns, and the last compares object counts
 * and asset references before and after. All share one well-stocked player, and errors gathered by
 * the client must be emptied or checked by the test that caused them.
 */
import { afterAll, beforeAll, expect, test, vi } from 'vitest'
import { director, type PrefabLayout } from '#engine'
import { UILayer } from '#game/base/ui/UILayer'
import { UIMan } from '#game/base/ui/UIMan'
import { ItemType } from '#game/base/util/def/Type'
import { GridTool } from '#game/base/util/grid/GridTool'
import { Game } from '#game/modules'
import { furnish } from '../../tools/gm'
import { findManager } from '../../tools/managers'
import { sampleFor } from '../../tools/samples'
import { startClient, type TestClient } from '../client'
import { counts } from '../ui/game'

const layouts = import.meta.glob<PrefabLayout<never>>('/assets/res/prefab/**/*.tsx', { import: 'default' })

let client: TestClient

beforeAll(async () => {
  client = await startClient()
  furnish(client.server, client.server.world.enrol('坊主').role)
  await client.connect('坊主')
})
afterAll(() => client.stop())

/**
 * The name is the path without folder and ending: `/assets/res/prefab/login/Login.tsx` becomes
 * `login/Login`. Managers and samples are looked up by it.
 */
const windows = Object.entries(layouts).map(
  ([file, load]) => [file.slice('/assets/res/prefab/'.length, -'.tsx'.length), load] as const,
)

/** Opens a window, or shows a layout that is none, and closes it again. */
async function look(name: string, layout: PrefabLayout<never> | undefined): Promise<void> {
  const manager = await findManager(name)
  if (manager) {
    // Closed first, in case an earlier window has led to this one and left it open.
    manager.close()
    // Some lead on to the next window by themselves.
    const opened = vi.spyOn(manager, 'onOpen')
    manager.open(sampleFor(name))
    await client.settle()
    if (!opened.mock.calls.length) throw new Error('did not open')
    manager.close()
  } else if (layout) {
    const node = UILayer.getIns().layer.addChild(layout.create())
    await client.settle()
    node.destroy()
  }
}

test('every window opens without an error; `tests/<feature>/samples.ts` says with what', {
  timeout: 240000,
}, async () => {
  const missing = vi.spyOn(console, 'warn')
  const faults = new Set<string>()
  for (const [name, load] of windows) {
    // A failure is added to the client's errors, so one broken window does not keep the rest from
    // being tried.
    await look(name, await load()).catch(error => client.errors.push(String(error)))
    // `splice(0)` empties the record as it is read, so a warning is charged to the window that
    // caused it and not to the next.
    const assets = missing.mock.calls
      .splice(0)
      .map(String)
      .filter(line => line.startsWith('asset '))
    for (const fault of [...client.errors.splice(0), ...assets]) faults.add(`${name}: ${fault}`)
  }
  expect([...faults]).toEqual([])
})

test('whatever the player owns has an icon, and a tip that opens at a tap on it', { timeout: 120000 }, async () => {
  for (const type of Object.values(ItemType))
    for (const item of Game.data.bag.getItemList(type) ?? []) {
      const grid = UILayer.getIns().layer.addChild(GridTool.getItemGrid(item))
      grid.clickHandle()
      await client.settle()
      grid.destroy()
    }
  expect(client.errors).toEqual([])
})

/** Lets time pass in large steps: closed windows are dropped after 10 seconds, pictures that nobody shows after 40. */
function wait(seconds: number): void {
  // Time passes second by second with a tick each, so that timers run as they fall due and not all
  // in one leap.
  for (let second = 0; second < seconds; second++) {
    client.now += 1000
    director.tick()
  }
}

/** The references of all that is loaded while the player has been in the city for a while. */
async function kept(): Promise<Map<string, number>> {
  Game.play.city.open()
  // Four parts of 15 seconds make a minute, longer than the 40 seconds after which unused pictures
  // go. Settling in between lets pending loads finish.
  for (let part = 0; part < 4; part++) {
    wait(15)
    await client.settle()
  }
  const assets = [Game.res, Game.res1].flatMap(bundle => [...bundle['assets'].values()])
  return new Map(assets.map(({ path, refCount }) => [path, refCount]))
}

/** They come once a run; what they fetch stays. */
const ONCE = ['preload/Preload', 'login/Login']

test('whoever opens the windows again and again finds nothing left of the last time', {
  timeout: 240000,
}, async () => {
  const before = await kept()
  // Windows already open at the start belong to the city and stay. Others found open after a look
  // are closed before counting.
  const staying = new Set(UIMan.doOpenList)
  const left: string[] = []
  for (const [name, load] of windows) {
    if (ONCE.includes(name)) continue
    // References and assets are left out here, since pictures may rightly linger for a while.
    // `kept` compares them at the end.
    const { references: _, assets: __, ...first } = counts()
    await look(name, await load())
    for (const man of UIMan.doOpenList) if (!staying.has(man)) man.close()
    // Two seconds more than a closed window is kept, so whatever is still counted afterwards is a
    // leftover.
    wait(12)
    const now = counts()
    for (const kind of Object.keys(first) as (keyof typeof first)[])
      if (now[kind] > first[kind]) left.push(`${name}: ${now[kind] - first[kind]} ${kind}`)
  }
  for (const [path, references] of await kept())
    if (references > (before.get(path) ?? 0)) left.push(`${path}: ${references} references`)
  expect(left).toEqual([])
})
