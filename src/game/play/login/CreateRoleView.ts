/*
 * Sends the name and sex of a new role to the server and handles its reply. The dice only fills in
 * the edit box, so the player can still change the name. A refusal shows a toast and leaves the
 * window open for another try; success goes on to load the role's data.
 */
import type { EditBox, Node, RichText } from '#engine'
import { MsgCliLogin, MsgSrvLogin } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import type { Tab } from '#game/base/ui/comp/Tab'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'
import { InitDataMaskMan } from '../city/initDataMask/InitDataMaskMan'
import type { CreateRoleReply } from './messages'
import { randomName } from './randomName'

const WELCOME = 131019
/** By the place of the tab. */
const sexes = [1, 0]

export class CreateRoleView extends UIView {
  edit!: EditBox
  /** The dice. */
  touzi!: Node
  sure!: Node
  tabGender!: Tab
  desc!: RichText

  override getHandlers(): MsgHandlers {
    return {
      [MsgSrvLogin.CreateRoleRec]: reply => this.createRoleRec(reply),
    }
  }

  override getActions(): ClickActions {
    return [
      [this.touzi, () => this.touziClick()],
      [this.sure, () => this.sureClick()],
    ]
  }

  override onInit(): void {
    this.tabGender.selectAnew(0)
    this.desc.string = LangTool.getStr(WELCOME)
  }

  /** Also after a reconnect: the name is not given yet, and the mask has come again. */
  override onOpen(): void {
    InitDataMaskMan.getIns().close()
  }

  private get sex(): number {
    // Tab 0 gives 1 and tab 1 gives 0.
    return sexes[this.tabGender.selectIndex]!
  }

  touziClick(): void {
    // When no random name comes back, the text already typed stays.
    this.edit.string = randomName(this.sex) ?? this.edit.string
  }

  /** The server judges the name. */
  sureClick(): void {
    Game.msg.sendSrv(MsgSrvLogin.CreateRoleReq, { name: this.edit.string, sex: this.sex })
  }

  private createRoleRec({ code, roleId, message }: CreateRoleReply): void {
    if (code !== 0) {
      Game.play.notice.showToast({ text: message ?? '' })
      return
    }
    // LoginMan's startReq sends this id when a connection opens, so a later reconnect finds the
    // new role.
    Game.data.login.roleId = roleId
    // The mask that onOpen closed goes up again while the role's data is requested.
    InitDataMaskMan.getIns().open({ text: '' })
    Game.play.login.roleDataReq()
    this.emitClose()
    Game.msg.sendCli(MsgCliLogin.CreateRoleOk)
  }
}
