import { TplType } from '#game/base/tpl/TplType'
import { FuncId } from '#game/base/util/def/FuncId'
import { Game } from '#game/Game'

/** Counts stand under this key. */
const TODAY = 1

/** Fights against the boss: left, bought today, and still for sale. */
export function bossAttempts(): { left: number; bought: number; canBuy: number } {
  const playTimes = Game.data.guild.myGuildData.boss?.playTimes
  if (!playTimes) return { left: 0, bought: 0, canBuy: 0 }
  const [row] = Game.tpl.getInfo(TplType.BuyNumToFinction, null, { funId: FuncId.GuildBoss })
  const free = Math.max(0, (row?.freeNum ?? 0) - (playTimes.freeTimes[TODAY] ?? 0))
  const bought = playTimes.buyTimes[TODAY] ?? 0
  const canBuy = Math.max(0, (Game.data.player.vipTpl?.assoBossNum ?? 0) - bought)
  return { left: free + playTimes.balance, bought, canBuy }
}
