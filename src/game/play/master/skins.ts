import type { SkinRow } from '#game/base/data/master/rows'
import { TplType } from '#game/base/tpl/TplType'
import { Game } from '#game/Game'

/** The look that the leader wears; without a chosen one the first of the player's sex. */
export function skinInUse(): SkinRow | null {
  const { leaderSkin, sex } = Game.data.player
  if (leaderSkin) return Game.tpl.getInfo(TplType.skin, leaderSkin)
  return Game.tpl.getInfo(TplType.skin, null, { gender: sex, default: 1 })[0] ?? null
}

export const skinModel = (skin: SkinRow | null): string => (skin ? `${skin.model}/ui` : '')
