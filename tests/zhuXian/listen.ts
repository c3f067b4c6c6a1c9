import { Game } from '#game/Game'
import type { TestClient } from '../client'

/** Taps through what is being said, and answers the words. */
export async function listen(client: TestClient): Promise<string[]> {
  const { scenario } = Game.play
  const words: string[] = []
  while (scenario.opened) {
    const view = scenario.ui!
    if (view.labText.playing) client.tap(view.imgBg)
    words.push(view.labText.string)
    client.tap(view.imgBg)
    await client.settle()
  }
  return words
}
