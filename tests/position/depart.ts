import type { Node } from '#engine'
import { Game } from '#game/Game'
import type { TestClient } from '../client'
import { listen } from '../zhuXian/listen'

/**
 * Touches a button that leads to a fight, is content with the formation that is shown before it, and answers what is
 * said.
 */
export async function depart(client: TestClient, button: Node): Promise<string[]> {
  client.tap(button)
  await client.settle()
  if (Game.play.positionSet.opened) {
    client.tap(Game.play.positionSet.ui!.btnSave)
    await client.settle()
  }
  return listen(client)
}
