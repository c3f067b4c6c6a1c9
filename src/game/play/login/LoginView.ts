/*
 * Takes the player from an account login to a socket connection with a game server. Either the
 * platform or DevLoginMan supplies the account; loginSucc stores the answer, shows the start
 * controls and preselects a server, which SrvListMan can replace through the SelectSrv message.
 * Starting asks for the server's connection data, stores it and sends Connect; from there LoginMan
 * talks to the server. Announcements, policy texts and qualification come by separate requests,
 * and the login doesn't wait for them.
 */
import { host, type Label, type Node, type RichText, storage, type Toggle } from '#engine'
import type { LoginRole } from '#game/base/data/login/LoginData'
import { MsgCliLogin, MsgCliSocket } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'
import type { RichTextClicked } from '#game/base/ui/comp/RichTextClick'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import { Game } from '#game/Game'
import { announcementMap, isTemporary } from './announcements'
import { DevLoginMan } from './DevLoginMan'
import { LoginNoticeMan } from './LoginNoticeMan'
import type { DevLoginRecord, ServerRecord } from './messages'
import { ProtoMan } from './ProtoMan'
import { SrvListMan } from './SrvListMan'
import { showStatus } from './serverStatus'
import {
  type AccountAnswer,
  type Announcement,
  accountLogin,
  announcements,
  connectTarget,
  qualification,
} from './services'
import { TempNoticeMan } from './TempNoticeMan'

type PlatformLogin = Parameters<typeof kvsdk.onLoginSuccss>[0]

const POLICY = 'policyCheck'
const SELF_DISCIPLINE = '本公司积极履行《网络游戏行业防沉迷自律公约》'

/** The title screen: account login, the chosen server, and the way into the game. */
export class LoginView extends UIView {
  btnSDKLogin!: Node
  /** Everything that needs an account. */
  box1!: Node
  srv!: Node
  srvStatus!: NativeImg
  srvName!: Label
  recommend!: Node
  btnStart!: Node
  qiehuan!: Node
  gonggao!: Node
  tempGG!: Node
  policy!: Toggle
  policyRichText!: RichText
  zizhiLab!: Label

  /** From the touch of the start button until the socket is open or has failed. */
  startWait = false
  ggList: Announcement[] = []
  selectSrv: ServerRecord | null = null
  selectRole: LoginRole | null = null
  /**
   * Both addresses stay undefined until the qualification request is answered.
   */
  service_url?: string
  privary_url?: string

  override getHandlers(): MsgHandlers {
    return {
      [MsgCliLogin.DevLogin]: record => this.devLogin(record),
      [MsgCliLogin.SrvListRec]: list => this.srvListRec(list),
      [MsgCliLogin.SelectSrv]: ({ srv, role }) => this.setSelectSrv(srv, role),
      [MsgCliSocket.Open]: () => this.socketOpen(),
      [MsgCliSocket.Error]: () => this.socketError(),
    }
  }

  override getActions(): ClickActions {
    return [
      [this.btnSDKLogin, () => this.sdkLogin()],
      [this.srv, () => SrvListMan.getIns().open()],
      [this.btnStart, () => this.startClick()],
      [this.qiehuan, () => this.qiehuanClick()],
      [this.gonggao, () => this.gonggaoClick()],
      [this.tempGG, () => this.tempGGClick()],
    ]
  }

  override onInit(): void {
    // Hidden until loginSucc, since there is no server to start on before.
    this.box1.active = false
    const platform = kvcfg.loginType === 1
    this.btnSDKLogin.active = platform
    if (platform) this.sdkLogin()
    else DevLoginMan.getIns().open()
    this.policyRichText.node.on('richTextClick', this.onPolicyClick, this)
  }

  // ---- account -----------------------------------------------------------------------------------

  sdkLogin(): void {
    // On failure nothing changes: the button is still shown, and a touch on it tries again.
    kvsdk.login({ success: result => this.sdkLoginRec(result), fail: () => {} })
  }

  sdkLoginRec(result: PlatformLogin): void {
    this.btnSDKLogin.active = false
    this.login({ ...result, platformType: 'kvq', clientType: host.isNative ? 1 : 0 })
    this.announceReq(result.gameId)
    this.askPolicy(result.showAgreement === true)
    this.qualificationReq({ gameID: result.gameId, channelID: result.channelCode })
  }

  devLogin({ gameId, channelCode, username, password }: DevLoginRecord): void {
    this.login({ platformType: 'dev', clientType: Game.clientType, gameId, channelCode, username, password })
    this.announceReq(gameId)
    this.askPolicy(true)
    // These ids come from the configuration and not from the form, and are empty when it has none.
    const { gameID = '', channelID = '' } = kvcfg.qualification ?? {}
    this.qualificationReq({ gameID, channelID })
  }

  /** Whoever need not agree counts as having agreed. */
  private askPolicy(asked: boolean): void {
    this.policy.node.active = asked
    // The box starts checked when nothing is asked or when an earlier start stored the consent.
    this.policy.isChecked = !asked || !!storage.get(POLICY)
  }

  private login(query: object): void {
    accountLogin(
      query,
      ({ code, message, data }) => (code === 0 ? this.loginSucc(data) : this.loginFailed(message)),
      () => this.loginFailed('登录失败，请稍后重新尝试'),
    )
  }

  private loginFailed(text: string): void {
    Game.play.notice.showMsgBox({ text, yesCallback: () => Game.restart() })
  }

  private loginSucc({ token, account, roles, recommendSrv }: AccountAnswer): void {
    // The window may be gone by the time the answer arrives, and its nodes with it.
    if (!this.isValid) return
    this.box1.active = true
    const { openId, gameId, channelId } = account
    // Stored before LoginSucc goes out, so that its handlers find the new account's data.
    Object.assign(Game.data.login, { token, account, openId, gameId, channelId, roles })
    Game.msg.sendCli(MsgCliLogin.LoginSucc)
    // Finds the role with the latest updateTime: of 100, 300 and 200 it keeps 300. On a tie the
    // earlier one in the list stays. Without roles the result is null, and the recommended server
    // is chosen.
    const last = roles.reduce<LoginRole | null>(
      (a, b) => (a && Number(a.updateTime) >= Number(b.updateTime) ? a : b),
      null,
    )
    if (!last) {
      this.setSelectSrv(recommendSrv)
      return
    }
    // The role carries its server's fields under other names; they are put into the shape of a
    // ServerRecord, so both ways of choosing end in setSelectSrv.
    const { srvId: id, srvName: name, srvStatus: status, srvRecommend: recommend } = last
    this.setSelectSrv({ id, name, status, recommend }, last)
  }

  /** The host answers by starting the client anew. */
  qiehuanClick(): void {
    kvsdk.logout()
  }

  // ---- server ------------------------------------------------------------------------------------

  setSelectSrv(srv: ServerRecord, role: LoginRole | null = null): void {
    // Server and role are replaced together. Without a role the old one is cleared, so that
    // connectTarget doesn't get a role of another server.
    this.selectSrv = srv
    this.selectRole = role
    this.setSrvStatus(srv)
    this.srvName.string = srv.name
  }

  setSrvStatus(srv: ServerRecord): void {
    showStatus(srv, this.srvStatus, this.recommend)
  }

  srvListRec({ srvList }: { srvList: ServerRecord[] }): void {
    // A fresh list only updates the status shown for the chosen server; the choice itself stays,
    // even when the server isn't in the list.
    const listed = srvList.find(srv => srv.id === this.selectSrv?.id)
    if (listed) this.setSrvStatus(listed)
  }

  // ---- start -------------------------------------------------------------------------------------

  startClick(): void {
    // Consent is demanded only while the box is shown. It is stored at the start and not at the
    // tick, so a box ticked without starting is asked again next time.
    if (this.policy.node.active) {
      if (!this.policy.isChecked) {
        this.toast('请勾选阅读并同意《游戏用户协议》和《隐私保护指引》,方可进入游戏')
        return
      }
      storage.set(POLICY, '1')
    }
    // Further touches do nothing while a start is under way or before a server is chosen.
    if (this.startWait || !this.selectSrv) return
    this.startWait = true
    connectTarget(
      this.selectSrv.id,
      this.selectRole?.id,
      ({ code, message, data }) => {
        if (code !== 0) return this.startFailed(message)
        // Both must be set before Connect: once the socket opens, LoginMan sends the roleId from
        // here. startWait stays true past this point, until the socket opens or fails.
        Game.data.login.gameSrv = data
        Game.data.login.roleId = data.roleId
        Game.msg.sendCli(MsgCliSocket.Connect)
      },
      () => this.startFailed('请求游戏服失败，请稍后重试'),
    )
  }

  /**
   * Frees the start button again, so the player can retry or choose another server.
   */
  private startFailed(text: string): void {
    this.toast(text)
    this.startWait = false
  }

  socketOpen(): void {
    // The socket's messages also come when no start is waiting, such as on a reconnect; then the
    // controls stay as they are. They are only hidden here and not destroyed, because showStart
    // may bring them back.
    if (this.startWait) this.box1.active = false
    this.startWait = false
  }

  socketError(): void {
    // Errors outside a start give no toast here.
    if (this.startWait) this.toast('socket connect error')
    this.startWait = false
  }

  /** The server did not let the player in: another one can be chosen. */
  showStart(): void {
    this.box1.active = true
  }

  // ---- notices -----------------------------------------------------------------------------------

  announceReq(gameId: string): void {
    announcements(gameId, ({ code, data }) => {
      // A failed request leaves ggList as it was, at first empty, and gonggaoClick then shows a
      // toast in place of the window.
      if (code !== 0 || !this.isValid) return
      this.ggList = data ?? []
      this.checkShowTempGG()
    })
  }

  checkShowTempGG(): void {
    // The button for a temporary notice is shown only if the list has one.
    this.tempGG.active = this.ggList.some(isTemporary)
  }

  gonggaoClick(): void {
    if (this.ggList.length) LoginNoticeMan.getIns().open({ dataDic: announcementMap(this.ggList) })
    else this.toast('获取公告失败')
  }

  tempGGClick(): void {
    // With several temporary notices, the first in the list is opened.
    const data = this.ggList.find(isTemporary)
    if (data) TempNoticeMan.getIns().open({ data })
  }

  qualificationReq(query: { gameID: string; channelID: string }): void {
    qualification(query, ({ code, data }) => {
      // Success is 200 here, while the other answers in this class use 0.
      if (code !== 200 || !this.isValid) return
      this.service_url = data.service_url
      this.privary_url = data.privary_url
      // Empty texts are dropped, so they leave no blank lines. The last empty entry ends the label
      // with a line break: texts A and B give the pledge, A and B, each followed by one.
      const texts = Object.values(data.qualification ?? {}).filter(text => text)
      this.zizhiLab.string = [SELF_DISCIPLINE, ...texts, ''].join('\n')
    })
  }

  onPolicyClick({ index }: RichTextClicked): void {
    // The index tells which link in the policy text was touched: 0 opens service_url and 1
    // privary_url.
    if (index === 0) ProtoMan.getIns().open({ url: this.service_url })
    else if (index === 1) ProtoMan.getIns().open({ url: this.privary_url })
  }

  private toast(text: string): void {
    Game.play.notice.showToast({ text })
  }
}
