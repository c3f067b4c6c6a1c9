import type { SpineEffect } from '#game/base/ui/comp/SpineEffect'

/** Plays an effect from its beginning: it comes in once, and then goes on. */
export function enter(effect: SpineEffect, url: string): void {
  effect.init({
    loop: true,
    animationSeq: [
      { animation: 'default', loop: false },
      { animation: 'default1', loop: true },
    ],
  })
  effect.url = ''
  effect.url = url
}
