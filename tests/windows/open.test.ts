import { afterAll, beforeAll, expect, test, vi } from 'vitest'
import type { PrefabLayout } from '#engine'
import { UILayer } from '#game/base/ui/UILayer'
import { furnish } from '../../tools/gm'
import { findManager } from '../../tools/managers'
import { sampleFor } from '../../tools/samples'
import { startClient, type TestClient } from '../client'

const layouts = import.meta.glob<PrefabLayout<never>>('/assets/res/prefab/**/*.tsx', { import: 'default' })

let client: TestClient

beforeAll(async () => {
  client = await startClient()
  furnish(client.server, client.server.world.enrol('坊主').role)
  await client.connect('坊主')
})
afterAll(() => client.stop())

/** Opens a window, or shows a layout that is none, and closes it again. */
async function look(name: string, layout: PrefabLayout<never> | undefined): Promise<void> {
  const manager = await findManager(name)
  if (manager) {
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
  for (const [file, load] of Object.entries(layouts)) {
    const name = file.slice('/assets/res/prefab/'.length, -'.tsx'.length)
    await look(name, await load()).catch(error => client.errors.push(String(error)))
    const assets = missing.mock.calls
      .splice(0)
      .map(String)
      .filter(line => line.startsWith('asset '))
    for (const fault of [...client.errors.splice(0), ...assets]) faults.add(`${name}: ${fault}`)
  }
  expect([...faults]).toEqual([])
})
