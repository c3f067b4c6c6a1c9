/*
 * Compares the player's affairs level with the next one, lists the errands it adds, and sends the
 * request. Saying yes leaves the window open; GuildMan closes it when the server's answer arrives
 * and then opens the success window.
 */
import type { Label, Node } from '#engine'
import { MsgSrvGuild } from '#game/base/msg/MsgDef'
import { TplType } from '#game/base/tpl/TplType'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'

/** Asks for the next level, and says what comes with it. */
export class GuildAffairsLevelUpView extends UIView {
  labNow!: Label
  labNext!: Label
  labNew!: Label
  labNeeded!: Label
  btnYes!: Node
  btnNo!: Node

  override getActions(): ClickActions {
    return [
      [this.btnYes, () => Game.msg.sendSrv(MsgSrvGuild.AffairsLevelUpReq)],
      [this.btnNo, () => this.emitClose()],
    ]
  }

  override onOpen(): void {
    const { level = 1, accumulate = 0 } = Game.data.guild.myGuildData.affairs ?? {}
    // The need stands in the row of the present level, not the next: at level 3 with 40 gathered
    // and 100 in row 3, the text ends in 40/100.
    const { accumulate: needed = 0 } = Game.tpl.getInfo(TplType.GuildAffairsLevel, level) ?? {}
    this.labNow.string = `${level}级`
    this.labNext.string = `${level + 1}级`
    this.labNew.string = newAffairs(level + 1)
    this.labNeeded.string = `办事经验：${accumulate}/${needed}`
  }
}

/** The names of those that a level adds. */
export const newAffairs = (level: number): string =>
  Game.tpl
    .getInfo(TplType.GuildAffairsTask)
    .filter(row => row.level === level)
    .map(({ name }) => LangTool.getStr(name))
    .join('、')
