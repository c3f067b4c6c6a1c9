/*
 * Opens each window that has a layout and a manager, jumps to the shop from it and lists those
 * that still cover the shop. The role is furnished before it connects, so the login already brings
 * what the windows show.
 */
import { afterAll, beforeAll, expect, test } from 'vitest'
import { UIZindex } from '#game/base/ui/UIDef'
import { UIMan } from '#game/base/ui/UIMan'
import { Game } from '#game/modules'
import { GameAction } from '#game/play/common/GameAction'
import { furnish } from '../../tools/gm'
import { findManager } from '../../tools/managers'
import { sampleFor } from '../../tools/samples'
import { startClient, type TestClient } from '../client'

const SHOP = 3300
const layouts = Object.keys(import.meta.glob('/assets/res/prefab/**/*.tsx'))

let client: TestClient

beforeAll(async () => {
  client = await startClient()
  furnish(client.server, client.server.world.enrol('坊主').role)
  await client.connect('坊主')
})
afterAll(() => client.stop())

test('whatever window a jump starts from, it does not stay in front of where the player goes', {
  timeout: 240000,
}, async () => {
  const { city, shop } = Game.play
  const staying: string[] = []
  for (const file of layouts) {
    // '/assets/res/prefab/task/Task.tsx' becomes 'task/Task'.
    const name = file.slice('/assets/res/prefab/'.length, -'.tsx'.length)
    const man = await findManager(name)
    // Fights and draws are seen to their end first.
    if (!man || man.uiInfo.zIndex >= UIZindex.BottomBar || man.uiInfo.gobbleWindow) continue
    for (const open of [...UIMan.doOpenList]) if (open.uiInfo.destroyDelay >= 0) open.close()
    await client.open(city)
    man.open(sampleFor(name))
    await client.settle()
    GameAction.do(SHOP)
    await client.settle()
    // A window may stay open beneath the shop. One that did not open at all passes as long as the
    // shop does.
    if (!shop.opened || (man.doOpen && man.uiInfo.zIndex > shop.uiInfo.zIndex)) staying.push(name)
  }
  expect(staying).toEqual([])
})
