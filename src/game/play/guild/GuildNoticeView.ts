/*
 * Lets the guild's name and declaration be edited, starting from what basic holds and sending the
 * changes to the server. Name and declaration are separate requests, so one can go without the
 * other.
 */
import type { EditBox, Node } from '#engine'
import { MsgSrvGuild } from '#game/base/msg/MsgDef'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import { Game } from '#game/Game'

/** The president's words: the guild's name and what it declares. */
export class GuildNoticeView extends UIView {
  inputName!: EditBox
  inputDeclaration!: EditBox
  btnYes!: Node
  btnClose!: Node

  override getActions(): ClickActions {
    return [
      [this.btnYes, () => this.save()],
      [this.btnClose, () => this.emitClose()],
    ]
  }

  override onOpen(): void {
    const { guildName = '', declaration = '' } = Game.data.guild.basic ?? {}
    this.inputName.string = guildName
    this.inputDeclaration.string = declaration
  }

  private save(): void {
    const { basic } = Game.data.guild
    // Outer blanks are cut before comparing, so adding a space to a trimmed name sends nothing.
    const [name, declaration] = [this.inputName.string.trim(), this.inputDeclaration.string.trim()]
    if (name !== basic?.guildName) Game.msg.sendSrv(MsgSrvGuild.SetGuildNameReq, { name })
    if (declaration !== basic?.declaration) Game.msg.sendSrv(MsgSrvGuild.SetDeclarationReq, { declaration })
    // The window closes without waiting for an answer.
    this.emitClose()
  }
}
