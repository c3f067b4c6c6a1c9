import { type GuildLogEntry, GuildRoom } from '#game/base/data/guild/records'
import { TplType } from '#game/base/tpl/TplType'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'

export const GuildTool = {
  /** Parts of the guild that open with its level. */
  FuncBoss: GuildRoom.Boss,
  FuncShop: GuildRoom.Shop,
  FuncTalent: GuildRoom.Talent,

  checkFuncOpen(row: number, toast = true): boolean {
    const level = Game.tpl.getInfo(TplType.GuildFunc, row)?.level ?? 0
    if (Game.data.guild.level >= level) return true
    if (toast) Game.play.notice.showToast({ text: LangTool.getStr('协会{s0}级开启', [level]) })
    return false
  },

  getLogStr(entry: Pick<GuildLogEntry, 'tipsId' | 'paramList'>): string {
    return GuildTool.getLogStrDefault(entry)
  },

  /** Players' names fill it, so what stands within a parameter stays as it is. */
  getLogStrDefault({ tipsId, paramList }: Pick<GuildLogEntry, 'tipsId' | 'paramList'>): string {
    const content = Game.tpl.getInfo(TplType.GuildLog, tipsId)?.content
    return LangTool.fill(LangTool.getStr(content), paramList)
  },
}
