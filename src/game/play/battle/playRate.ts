import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'
import { BattleTween } from './BattleTween'
import { BattleEffect } from './effect/BattleEffect'
import { BattleModel } from './player/BattleModel'

/** Global parameters: the main-story stage from which a speed is open. */
const OPENING_STAGE = { 2: 1702, 3: 1701 } as const
const SPEED_3_LOCKED = 700444

/** The speed step that the player gets for a wanted one: 1 while it is locked, with a word about it for step 3. */
export function grantPlayRate(wanted: number): number {
  const { zhuXian, player } = Game.data
  const passed = (parameter: number) => (zhuXian.id ?? 0) >= Number.parseInt(String(Game.tpl.getGlobal(parameter)), 10)
  if (wanted === 2) return passed(OPENING_STAGE[2]) ? 2 : 1
  if (wanted !== 3 || passed(OPENING_STAGE[3]) || player.vipTpl?.battlePlayRate3) return wanted
  Game.play.notice.showToast({ text: LangTool.getStr(SPEED_3_LOCKED) })
  return 1
}

/** Lets everything in a battle run at a factor: its clock, its figures and its effects. */
export function setPlayRate(rate: number): void {
  BattleTween.playRate = BattleModel.playRate = BattleEffect.playRate = rate
}

/** Holds or continues everything in a battle. */
export function setPaused(paused: boolean): void {
  for (const part of [BattleTween, BattleEffect, BattleModel]) {
    if (paused) part.pauseAll()
    else part.resumeAll()
  }
}
