/*
 * Finds the longest single frame, in milliseconds of script, while the atlas opens, fills and
 * scrolls. `benchWindow` runs `leaf` inside the browser page, so `leaf` can use only its own
 * locals and the page's globals, such as `client`.
 */
import type { TujianView } from '#game/play/hero/tujian/TujianView'
import { benchWindow, type Client } from './windows'

/** The page's own. */
declare const client: Client

/** Opens the atlas anew, lets it make all its cards, and scrolls through them. */
function leaf(): number {
  const { Game, director } = client
  const hero = Game.play.hero.ui as unknown as { node: { getComponentsInChildren(type: unknown): TujianView[] } }
  const page = hero.node.getComponentsInChildren(Object).find(part => 'tujianList' in part)!
  const { scrollView } = page.tujianList
  let longest = 0
  const frame = (before?: () => void) => {
    const start = performance.now()
    before?.()
    director.tick()
    longest = Math.max(longest, performance.now() - start)
  }
  frame(() => page.open())
  for (let i = 0; i < 120; i++) frame()
  // The limit is read anew at each step of 40, so the loop follows it if it changes.
  for (let y = 0; y < scrollView.maxOffset.y; y += 40) {
    frame(() => scrollView.scrollToOffset({ y }))
  }
  return longest
}

export const benchAtlas = (): Promise<number> => benchWindow('hero/Hero', '{ index: 1 }', leaf)
