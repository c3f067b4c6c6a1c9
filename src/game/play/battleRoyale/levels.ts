import type { BattleRoyaleMissionRow } from '#game/base/data/battleRoyale/rows'
import type { HeroRow } from '#game/base/data/rows/heroes'
import { TplType } from '#game/base/tpl/TplType'
import { Game } from '#game/Game'

/** The run of the event that the player takes part in. */
export const eventRow = () => Game.tpl.getInfo(TplType.BattleRoyale, Game.data.battleRoyale.curBattle!.base.configTid)!

export const chapterRow = (chapter: number) =>
  Game.tpl.getInfo(TplType.BattleRoyaleChapter, null, { group: eventRow().group, chapter })[0]

export const levelRows = (chapter: number) =>
  Game.tpl.getInfo(TplType.BattleRoyaleMission, null, { group: eventRow().group, chapter })

export function bossOf({ showHero }: BattleRoyaleMissionRow): HeroRow | undefined {
  const protoId = Number.parseInt(String(showHero), 10)
  return Game.tpl.getInfo(TplType.Hero, null, { protoId })[0]
}

/** The line-ups that guard a level, one for each team. */
export const enemiesOf = ({ enemy, enemy2, enemy3 }: BattleRoyaleMissionRow): string[] =>
  [enemy, enemy2, enemy3].filter((code): code is string => !!code)
