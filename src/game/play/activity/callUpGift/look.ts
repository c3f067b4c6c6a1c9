import type { Label } from '#engine'
import type { HeroLook } from '#game/base/data/activity/heroGifts'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'

/** Of letters on each background. */
const shades: Readonly<Record<string, string>> = {
  hong: '#cc563a',
  huang: '#ceac3d',
  lan: '#3d679e',
  zi: '#8c6da5',
  lv: '#76a56d',
}

interface Scene {
  bg: NativeImg
  /** The hero. */
  role: NativeImg
  titles: readonly Label[]
}

/** Puts the hero on its background, and gives the letters over it their shade. */
export function showLook({ bg, role, titles }: Scene, look: HeroLook | null): void {
  if (!look) return
  bg.url = `img/activity/upstar/bg/${look.bg}`
  role.url = `img/hero/${look.lihui}`
  role.node.scale = look.scale
  role.node.setPosition(look.x, look.y)
  const color = shades[look.bg]
  if (!color) return
  for (const label of titles) {
    label.outline = { color, width: 5 }
    label.shadow = { color, x: 3, y: -4, blur: 2 }
  }
}
