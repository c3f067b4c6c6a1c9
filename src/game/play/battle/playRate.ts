import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'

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
