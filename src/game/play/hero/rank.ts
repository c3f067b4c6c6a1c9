import type { NativeImg } from '#game/base/ui/comp/NativeImg'
import { UITool } from '#game/base/util/tool/UITool'

/** From this rank on a hero's letters glow. */
const GLOWING = 4
const glow = (rank: number) => (rank >= GLOWING ? 'ui/hero/SSR' : null)

/** The letters of a hero's rank, as large windows show them. `x`: where their light is. */
export function showRank(image: NativeImg, rank: number | null | undefined, x = -82): void {
  image.url = `img/base/atlas/hero/pinji/L${rank}`
  UITool.showSpineEffect(image.node, glow(rank ?? 0), true, x)
}

/** The same for cards. */
export function showSmallRank(image: NativeImg, rank: number | null | undefined): void {
  image.url = `img/base/atlas/hero/pinji/S${rank}`
  UITool.showSpineEffect(image.node, glow(rank ?? 0), true, -8, -8, 0.6)
}
