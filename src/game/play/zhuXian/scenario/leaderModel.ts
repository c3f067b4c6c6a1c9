import { TplType } from '#game/base/tpl/TplType'
import { Game } from '#game/Game'

const FIRST_AVATAR = 1001
/** Ways to get an avatar that is a figure of its own. */
const OWN_FIGURE: readonly unknown[] = [5, 6]

/** What the player looks like in stories. */
export function leaderModel(): string {
  const { avatar, sex } = Game.data.player
  const row = Game.tpl.getInfo(TplType.Avatar, avatar?.tid ?? FIRST_AVATAR)
  if (row && OWN_FIGURE.includes(row.needType)) return row.model
  return String(Game.tpl.getInfo(TplType.skin, null, { gender: sex, default: 1 })[0]?.model ?? '')
}
