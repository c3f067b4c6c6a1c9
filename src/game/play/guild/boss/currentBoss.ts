import { TplType } from '#game/base/tpl/TplType'
import { Game } from '#game/Game'

/** The one that stands at the guild's door today. */
export const currentBoss = () => Game.tpl.getInfo(TplType.GuildBoss, Game.data.guild.boss.bossLevel)!
