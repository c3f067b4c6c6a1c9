import type { Node } from '#engine'
import { Game } from '#game/Game'
import type { TestClient } from '../client'

/** Touches a button that leads to a fight, and is content with the formation that is shown before it. */
export async function depart(client: TestClient, button: Node): Promise<void> {
  client.tap(button)
  await client.settle()
  if (!Game.play.positionSet.opened) return
  client.tap(Game.play.positionSet.ui!.btnSave)
  await client.settle()
}
