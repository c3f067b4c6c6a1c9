import type { HallowRow } from '#game/base/data/master/hallowRows'
import type { SpineEffect } from '#game/base/ui/comp/SpineEffect'

/** Shows how a hallow floats, in large. */
export function showHallow(effect: SpineEffect, { model }: HallowRow): void {
  effect.init({ loop: true, defaultAnimation: 'default1' })
  effect.url = `${model}/ui`
}
