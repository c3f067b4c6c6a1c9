/*
 * Connects one client with console.log silenced, then opens the chat window with null as its
 * argument and expects channel 2 to be open.
 */
import { afterAll, beforeAll, expect, test, vi } from 'vitest'
import { Game } from '#game/Game'
import { startClient, type TestClient } from '../client'

let client: TestClient
beforeAll(async () => {
  vi.spyOn(console, 'log').mockImplementation(() => {})
  client = await startClient()
  await client.connect()
})
afterAll(() => client.stop())

test('opens', async () => {
  const view = await client.open(Game.play.chat, null)
  expect(view.channelIsOpen(2)).toBe(true)
})
