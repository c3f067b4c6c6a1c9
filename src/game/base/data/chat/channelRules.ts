import { TplType } from '#game/base/tpl/TplType'
import { Game } from '#game/Game'
import { ChatData } from './ChatData'

/** Servers older than this keep the levels of this day. */
const LAST_DAY = 30

/** The level from which a channel is open today; 0 for one without a rule. */
function levelOf(channel: number): number {
  const openDay = Math.min(Game.data.server.openDay, LAST_DAY)
  const [rule] = Game.tpl.getInfo(TplType.ChatChannelLevel, null, { channel, openDay })
  return rule?.openLevel ?? 0
}

const say = (text: string) => Game.play.notice.showToast({ text })

function hasGuild(toast: boolean): boolean {
  if (Game.data.guild.myGuildData.uid) return true
  if (toast) say('需要加入协会')
  return false
}

/** Whether the player may read a channel: only the guild's and that of all servers ask for anything. */
export function mayEnter(channel: number, toast: boolean): boolean {
  const { TPYE_GUILD, TPYE_ALL_SERVER } = ChatData
  if (channel !== TPYE_GUILD && channel !== TPYE_ALL_SERVER) return true
  const level = levelOf(channel)
  const grown = Game.data.player.level >= level
  if (!grown && toast) say(`等级${level}解锁`)
  return channel === TPYE_GUILD ? hasGuild(toast) && grown : grown
}

/** Whether the player may speak there. */
export function maySpeak(channel: number, toast: boolean): boolean {
  const level = levelOf(channel)
  if (Game.data.player.level >= level) return channel !== ChatData.TPYE_GUILD || hasGuild(toast)
  if (toast) say(`本频道${level}级后才可发言`)
  return false
}
