import { MsgCliNotice, MsgCliSocket, MsgSrvCommon, MsgSrvLogin, MsgSrvNotice } from '#game/base/msg/MsgDef'
import { MsgProxy } from '#game/base/msg/MsgProxy'
import type { MsgBody, MsgHandlers } from '#game/base/msg/message'
import { isSet } from '#game/base/tpl/cells'
import { TimerTool } from '#game/base/util/TimerTool'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'
import { GetWayMan } from '#game/play/bag/getWay/GetWayMan'
import { InitDataMaskMan } from '../city/initDataMask/InitDataMaskMan'
import { connectTarget } from '../login/services'
import { BulletinMan } from './BulletinMan'
import { LevelUpMan } from './LevelUpMan'
import { MsgBoxMan } from './MsgBoxMan'
import type { BulletinRecord, MsgBoxRequest, RewardRequest, ToastRequest } from './messages'
import { RewardMan } from './RewardMan'
import { TipPanelMan } from './TipPanelMan'
import type { TipRequest } from './TipPanelView'
import { ToastMan } from './ToastMan'

const HEARTBEAT_MS = 60000
/** A question about the connection that is gone without an answer comes back within that time. */
const ASK_AGAIN_MS = 2000
/** Without a box to ask in, the game starts anew by itself after that time, unless somebody plays. */
const RESTART_MS = 5000
/** Server toasts that celebrate a rise. */
const CELEBRATED: readonly (number | undefined)[] = [904029, 700443]

/** Says things to the player, for every feature and for the server, and keeps the connection to the game server. */
export class NoticeMan extends MsgProxy {
  socketConnected = false
  /** In this run, at any time, to a server that let the player in. */
  hasSocketConnected = false
  /** The account is in use elsewhere now. */
  remoteLogin = false

  override getHandlers(): MsgHandlers {
    return {
      [MsgCliNotice.Toast]: request => this.showToast(request),
      [MsgCliNotice.MsgBox]: request => this.showMsgBox(request),
      [MsgCliNotice.Bulletin]: record => this.showBulletin(record),
      [MsgCliSocket.Open]: () => this.socketOpen(),
      [MsgCliSocket.Close]: () => this.socketClose(),
      [MsgSrvNotice.ToastRec]: toast => this.toastRec(toast),
      [MsgSrvNotice.RwdRec]: request => this.showReward(request),
      [MsgSrvNotice.BulletinRec]: record => this.showBulletin(record),
      [MsgSrvNotice.ShortageRec]: shortage => this.shortageRec(shortage),
      [MsgSrvLogin.StartRec]: reply => this.startRec(reply),
      [MsgSrvLogin.RemoteLoginRec]: () => {
        this.remoteLogin = true
      },
    }
  }

  showToast(request: ToastRequest): void {
    ToastMan.getIns().open(request)
  }

  showMsgBox(request: MsgBoxRequest): void {
    MsgBoxMan.getIns().open(request)
  }

  showTip(request: TipRequest): void {
    TipPanelMan.getIns().open(request)
  }

  showReward(request: RewardRequest): void {
    RewardMan.getIns().open(request)
  }

  /** Light around a toast with that many characters. */
  showLevelUp(characters = 4): void {
    LevelUpMan.getIns().open(characters)
  }

  showBulletin(record: BulletinRecord): void {
    BulletinMan.getIns().open(record)
  }

  /** A window or page could not be loaded, and the game must start anew to try again. */
  offerRestart(path: string): void {
    const yesCallback = () => Game.restart()
    if (path === `prefab/${MsgBoxMan.getIns().prefabName}`)
      TimerTool.once(RESTART_MS, this, () => this.socketConnected || yesCallback())
    else
      this.showMsgBox({
        text: '画面载入失败，请检查网络后重新进入游戏',
        yesText: '重新进入',
        urgent: true,
        yesCallback,
      })
  }

  // ---- the server's notices ------------------------------------------------------------------------

  private toastRec({ contentId, paramList = [] }: MsgBody<typeof MsgSrvNotice.ToastRec>): void {
    const text = contentId ? LangTool.getStr1(contentId, paramList) : paramList[0] && String(paramList[0].param)
    if (!text) return
    this.showToast({ text })
    if (CELEBRATED.includes(contentId)) this.showLevelUp([...text].length)
  }

  /** Shows where to get what the player lacks. */
  private shortageRec({ item }: MsgBody<typeof MsgSrvNotice.ShortageRec>): void {
    ItemTool.parseItem(item)
    const data = ItemTool.getData(item)
    const { getWay } = data.tpl as { getWay?: string | number | null }
    if (isSet(getWay)) GetWayMan.getIns().toGetWay(data)
    else this.showToast({ text: '材料不足' })
  }

  // ---- the connection ------------------------------------------------------------------------------

  private startRec({ code }: MsgBody<typeof MsgSrvLogin.StartRec>): void {
    TimerTool.loop(HEARTBEAT_MS, this, this.heartbeat)
    // A refused player reads why: nothing else would take the mask of a reconnect away.
    if (code > 1) InitDataMaskMan.getIns().close()
  }

  private heartbeat(): void {
    this.sendSrv(MsgSrvCommon.HeartbeatReq)
  }

  private socketOpen(): void {
    this.socketConnected = this.hasSocketConnected = true
    this.remoteLogin = false
    TimerTool.clear(this, this.askAgain)
  }

  private socketClose(): void {
    InitDataMaskMan.getIns().close()
    // The login window reports a first connection that fails.
    if (!this.hasSocketConnected) return
    if (!this.socketConnected) this.offerReconnect()
    else if (this.remoteLogin) this.offerReconnect('您的账户号在其他设备登录，是否重新连接？')
    else this.offerReconnect('服务器连接中断，是否重新连接？')
    this.socketConnected = false
  }

  /** Until the player answers: another question may have taken its place, or the box could not be loaded. */
  private offerReconnect(text = '服务器连接失败，是否重新连接'): void {
    this.showMsgBox({ text, type: 2, urgent: true, yesCallback: this.reconnect, caller: this })
    TimerTool.loop(ASK_AGAIN_MS, this, this.askAgain, [text])
  }

  private askAgain(text: string): void {
    if (!MsgBoxMan.getIns().doOpen) this.offerReconnect(text)
  }

  private reconnect(): void {
    TimerTool.clear(this, this.askAgain)
    InitDataMaskMan.getIns().open({ text: '断线重连中，请稍后...' })
    const { login } = Game.data
    connectTarget(
      login.gameSrv!.srvId,
      login.roleId,
      ({ code, message, data }) => {
        if (code !== 0) return this.reconnectFailed(message)
        login.gameSrv = data
        login.roleId = data.roleId
        this.sendCli(MsgCliSocket.Connect)
      },
      () => this.reconnectFailed('请求游戏服失败，请稍后重试'),
    )
  }

  private reconnectFailed(text: string): void {
    this.showToast({ text })
    InitDataMaskMan.getIns().close()
    this.offerReconnect()
  }
}
