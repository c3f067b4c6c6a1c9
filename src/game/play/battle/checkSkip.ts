/*
 * Only fights of `FuncId.Integral` restrict skipping: there it takes enough challenges this season
 * or a VIP level that grants it. A refusal also shows a toast naming both ways.
 */
import { TplType } from '#game/base/tpl/TplType'
import { FuncId } from '#game/base/util/def/FuncId'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'
import type { BattleStory } from './record'

const FREE_CHALLENGES = 15

/** Whether the player may skip a fight; says why not. */
export function checkSkip(story: BattleStory): boolean {
  const { SportsData, player } = Game.data
  if (story.funcId !== FuncId.Integral) return true
  if (SportsData.Point.data.seasonChallengeTimes >= FREE_CHALLENGES || player.vipTpl?.matchJump) return true
  const levels = Game.tpl.getInfo(TplType.VipPrivilege).flatMap(({ id, matchJump }) => (matchJump ? id : []))
  // The lowest level that grants the skip; `Math.min` of nothing would be Infinity, so an empty
  // list gives 0.
  const level = levels.length ? Math.min(...levels) : 0
  const text = LangTool.getStr('本期挑战{s0}次后或vip{s1}解锁跳过战斗', [FREE_CHALLENGES, level])
  Game.play.notice.showToast({ text })
  return false
}
