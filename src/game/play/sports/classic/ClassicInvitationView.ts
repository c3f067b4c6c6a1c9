/*
 * Greets the player by name, states the rank reached in last season's qualifying and leads on to
 * the tournament window.
 */
import type { Label, Node } from '#engine'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'

export class ClassicInvitationView extends UIView<{ rank: number }> {
  labName!: Label
  labRank!: Label
  btnGo!: Node

  override getActions(): ClickActions {
    return [[this.btnGo, () => this.go()]]
  }

  override onOpen({ rank }: { rank: number }): void {
    this.labName.string = LangTool.getStr('{s0} 亲启', [Game.data.player.name])
    this.labRank.string = LangTool.getStr('你在上一季资格赛排在第{s0}名', [rank])
  }

  private go(): void {
    this.emitClose()
    // The tournament may already be open beneath the invitation, and is then left as it is.
    if (!Game.play.sprotClassic.opened) Game.play.sprotClassic.open()
  }
}
