import { TplType } from '#game/base/tpl/TplType'
import { Game } from '#game/Game'

const FIRST_AVATAR = 1001

/** The skeleton of a player's figure; the first one's for a figure that the tables don't know. */
export function figureOf({ avatar }: { avatar?: { tid: number } }, look: 'battle' | 'ui' = 'battle'): string {
  const rowOf = (tid: number) => Game.tpl.getInfo(TplType.Avatar, tid)
  const row = rowOf(avatar?.tid ?? FIRST_AVATAR) ?? rowOf(FIRST_AVATAR)
  return row ? `${row.model}/${look}` : ''
}
