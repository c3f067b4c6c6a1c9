import { LangTool } from '#game/base/util/tool/LangTool'
import { StrTool } from '#game/base/util/tool/StrTool'
import { Game } from '#game/Game'
import type { MsgBoxRequest } from '#game/play/notice/messages'

const TEXT = '<color=#8B8B8B>是否花费</c><color=#2D9604>{s0}</c><color=#8B8B8B>购买此礼包</c>'

/** "300碎钻" */
export const costWords = ({ num, name }: { num?: number; name: string | number }): string =>
  `${StrTool.num2Str(num ?? 0)}${LangTool.getStr(name)}`

/** Asks before items are spent on an offer. `notAgain` names the offers that share an answer. */
export function askCost(cost: string, yesCallback: () => void, more: Partial<MsgBoxRequest> = {}): void {
  Game.play.notice.showMsgBox({ text: LangTool.getStr(TEXT, [cost]), type: 1, yesCallback, ...more })
}
