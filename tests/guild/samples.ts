import { Game } from '#game/Game'

export default {
  'guild/GuildPost': () => Game.data.guild.members.find(({ position }) => position === 0),
  'guild/GuildDetail': () => ({ guildId: Game.data.guild.basic?.uid }),
}
