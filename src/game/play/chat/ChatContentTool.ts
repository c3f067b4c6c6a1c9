import { TplType } from '#game/base/tpl/TplType'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'
import type { BattleStory } from '#game/play/battle/record'
import { StandIn } from '#game/play/StandIn'

export const ChatChannel = { TPYE_ZONE: 2, TPYE_CROSS: 20 } as const

/** Turns chat texts into rich text: plain values fill their places, links are not built yet. */
export const ChatContentTool = {
  /** `data` belongs to the links, by their param. */
  getShowStr(text: string, params: readonly { value: unknown }[]): { str: string; data: unknown[] } {
    return {
      str: text.replace(/\{s(\d+)\}/gi, (mark, index) => String(params[Number(index)]?.value ?? mark)),
      data: [],
    }
  },

  /** The text of a system notice. */
  parseSystemContent(id: number, _params: readonly unknown[]): string | undefined {
    const row = Game.tpl.getInfo(TplType.SystemNotice, id)
    return row ? LangTool.getStr(row.content) : undefined
  },

  /** Whether the player may speak there and the replay was posted. */
  shareVideo(
    _channel: number,
    _replay: { replayUid: string; story: BattleStory; name1: string; name2: string },
  ): boolean {
    StandIn.getIns().open()
    return false
  },
}
