import { type GuildMember, GuildPostion } from '#game/base/data/guild/records'
import { Game } from '#game/Game'

/** The player's post; without a guild it has none above the others. */
export const ownPost = (): GuildPostion => Game.data.guild.myGuildData.performance?.position ?? GuildPostion.Member

/** Higher posts decide about lower ones. */
export const decidesAbout = ({ position }: GuildMember): boolean =>
  ownPost() >= GuildPostion.Elder && position < ownPost()
