import { loadWholeFonts, SpriteFrame } from '#engine'
import { MsgCliSocket, MsgSrvLogin } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import { UIExclude, UIZindex } from '#game/base/ui/UIDef'
import { UIMan } from '#game/base/ui/UIMan'
import { fetchWindow } from '#game/base/util/AssetHold'
import { ZoneDate } from '#game/base/util/ZoneDate'
import { Game } from '#game/Game'
import { InitDataMaskMan } from '../city/initDataMask/InitDataMaskMan'
import { CreateRoleMan } from './CreateRoleMan'
import type { LoginView } from './LoginView'
import type { StartReply } from './messages'

const refusals: Record<number, string> = {
  2: '身份验证失效，请尝试重新登录',
  4: '找不到角色，请尝试重新登录',
  5: '账户与角色不匹配，请尝试重新登录',
}

/** The login window, and the first words with the game server on every connection. */
export class LoginMan extends UIMan<LoginView> {
  override initUIInfo(): void {
    this.uiInfo = {
      prefab: 'login/Login',
      zIndex: UIZindex.Login,
      exclude: UIExclude.E11,
      destroyDelay: 0,
      musicName: 'bgm_ui_login',
    }
  }

  override getHandlers(): MsgHandlers {
    return {
      [MsgCliSocket.Open]: () => this.socketOpen(),
      [MsgSrvLogin.StartRec]: reply => this.startRec(reply),
      [MsgSrvLogin.RoleDataInitRec]: () => this.answered(),
    }
  }

  /** The title is there. While the player looks at it come the city, and what all later windows show and write with. */
  override onOpen(): void {
    super.onOpen()
    Game.res.loadDir('img/base/atlas', SpriteFrame, (_error, frames) => {
      for (const frame of frames ?? []) frame.addRef()
    })
    fetchWindow(Game.play.city.prefabName, () => void loadWholeFonts())
  }

  socketOpen(): void {
    this.startReq()
  }

  startReq(): void {
    const { token, roleId } = Game.data.login
    this.sendSrv(MsgSrvLogin.StartReq, { token, roleId })
    Game.net.watch.starting = true
  }

  /** Everything that the server knows of the role; the city opens with its end. */
  roleDataReq(): void {
    this.sendSrv(MsgSrvLogin.RoleDataInitReq)
    Game.net.watch.starting = true
  }

  private answered(): void {
    Game.net.watch.starting = false
  }

  startRec({ code, timeZoneStr, openTime, mergeTime, timestamp, msg }: StartReply): void {
    this.answered()
    // Each of these is worked out with those before it.
    ZoneDate.serverZoneStr = timeZoneStr
    const { server } = Game.data
    server.openTime = openTime
    server.mergeTime = mergeTime
    server.nowTime = timestamp

    if (code === 0) {
      InitDataMaskMan.getIns().open({ text: '' })
      Game.play.city.open()
      CreateRoleMan.getIns().open()
      Game.play.report.selectReport()
    } else if (code === 1) {
      this.roleDataReq()
      Game.play.report.selectReport()
    } else if (code === 3) {
      this.serverFull('该服已达创角上限，请选择其它服游玩')
    } else if (code === 6 || refusals[code]) {
      const text = refusals[code] ?? msg
      Game.play.notice.showMsgBox({ text, type: 2, urgent: true, yesCallback: () => Game.restart() })
    }
  }

  /** The player chooses another server, from the title screen. */
  private serverFull(text: string): void {
    const { notice } = Game.play
    if (!this.ui) {
      notice.showMsgBox({ text, type: 2, urgent: true, yesCallback: () => Game.restart() })
      return
    }
    notice.showToast({ text })
    this.ui.showStart()
    // Nobody plays there: the end of this connection is nothing to ask the player about.
    notice.hasSocketConnected = false
  }
}
