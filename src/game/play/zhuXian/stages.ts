import type { ZhuXianRow } from '#game/base/data/zhuXian/rows'
import { TplType } from '#game/base/tpl/TplType'
import { Game } from '#game/Game'

/** The highest stage that the player passed; 0 before the first. */
export const passedStage = (): number => Game.data.zhuXian.id ?? 0

/** The stages whose pass rewards are not claimed yet, also those still ahead. */
export const passRewardsLeft = (): ZhuXianRow[] =>
  Game.tpl.getInfo(TplType.ZhuXian).filter(({ id, extraRwd }) => extraRwd && !Game.data.zhuXian.isPassRewardGot(id))

/** The stage to be fought next; the last one once all are passed. */
export function nextStage(): ZhuXianRow {
  const passed = passedStage()
  return (Game.tpl.getInfo(TplType.ZhuXian, passed + 1) ?? Game.tpl.getInfo(TplType.ZhuXian, passed))!
}
