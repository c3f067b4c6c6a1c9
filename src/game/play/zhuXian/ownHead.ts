import { TplType } from '#game/base/tpl/TplType'
import { Game } from '#game/Game'

const FIRST_HEAD = 1001

/** The picture that the player chose as its head. */
export function ownHead(): string {
  const chosen = Game.tpl.getInfo(TplType.Head, Game.data.player.headIcon?.tid ?? FIRST_HEAD)
  return `img/icon/${(chosen ?? Game.tpl.getInfo(TplType.Head, FIRST_HEAD))?.icon}`
}
