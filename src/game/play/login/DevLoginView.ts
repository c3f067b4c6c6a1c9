/*
 * Collects an account by form and hands it to LoginView as a DevLogin message. In a browser, a
 * user named in the page's query with a remembered record is logged in without the form. sendLogin
 * keeps two things: the tried name, which lasts until a login succeeds, and the whole record,
 * stored under that user's own settings.
 */
import { director, type EditBox, host, type Node, SafeArea, setTimer, storage } from '#engine'
import { MsgCliLogin } from '#game/base/msg/MsgDef'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import { StorageTool } from '#game/base/util/StorageTool'
import { UrlTool } from '#game/base/util/tool/UrlTool'
import { Game } from '#game/Game'
import type { DevLoginRecord } from './messages'

const LOGIN_DATA = 'loginData'
/** The account name of a login that hasn't succeeded yet: a refused one starts the client anew. */
const TRIED_NAME = 'triedName'

export const forgetTriedName = () => storage.remove(TRIED_NAME)

/**
 * Switches StorageTool to this user before reading, because the record is stored per user; null
 * when no name is given or nothing was stored.
 */
function remembered(username: string | null): DevLoginRecord | null {
  if (!username) return null
  const settings = StorageTool.instance
  settings.setUserID(username)
  return settings.getConfigData<DevLoginRecord | null>(LOGIN_DATA, null)
}

export class DevLoginView extends UIView {
  username!: EditBox
  password!: EditBox
  gameId!: EditBox
  channelCode!: EditBox
  safeAreaTop!: EditBox
  login!: Node

  override getActions(): ClickActions {
    return [[this.login, () => this.loginClick()]]
  }

  override onInit(): void {
    // Entries of kvcfg.devLogin come later in the spread, so a username there wins over the tried
    // one.
    this.fill({ username: storage.get(TRIED_NAME) ?? '', ...kvcfg.devLogin })
    for (const box of this.boxes) {
      box.node.on('editing-return', this.onReturn, this)
      box.node.on('editing-tab', this.onTab, this)
    }
    if (!host.isBrowser) return
    const known = remembered(UrlTool.getQueryString('user'))
    if (known) this.sendLogin(known)
  }

  /** On a phone the keyboard would cover the form before the player has seen it. */
  override onOpen(): void {
    // With the name already filled in, the password is what the player types next.
    if (host.isBrowser && !host.isMobile) (this.username.string ? this.password : this.username).focus()
  }

  private get boxes(): EditBox[] {
    return [this.username, this.password, this.gameId, this.channelCode, this.safeAreaTop]
  }

  private onTab(box: EditBox, back: boolean): void {
    const { boxes } = this
    // Wraps at both ends. With five boxes, forward from the last is (4 + 1) % 5 = 0, the first;
    // back from the first is -1 % 5 = -1, which at() reads as the last.
    boxes.at((boxes.indexOf(box) + (back ? -1 : 1)) % boxes.length)!.focus()
  }

  /** Goes on to what is still missing, then logs in. */
  private onReturn(): void {
    const missing = [this.username, this.password].find(box => !box.string)
    // The box that was left is closed first.
    if (missing) setTimer(() => missing.focus(), 0)
    else this.loginClick()
  }

  /**
   * Entries that are absent become empty text; safeAreaTop isn't part of the record and keeps its
   * own.
   */
  private fill(entries: Partial<DevLoginRecord>): void {
    for (const name of ['username', 'password', 'gameId', 'channelCode'] as const)
      this[name].string = entries[name] ?? ''
  }

  loginClick(): void {
    if (!this.username.string || !this.password.string) {
      Game.play.notice.showToast({ text: '请输入账号和密码' })
      return
    }
    this.sendLogin({
      username: this.username.string,
      password: this.password.string,
      channelCode: this.channelCode.string,
      gameId: this.gameId.string,
    })
    this.simulateNotch(Number.parseInt(this.safeAreaTop.string, 10))
    const debug = UrlTool.getQueryString('debug')
    // Without the parameter the configured value stays; with it, only "1" turns debug on and other
    // values turn it off.
    if (debug !== null) kvcfg.debug = debug === '1'
  }

  /** Height in design units. */
  private simulateNotch(height: number): void {
    // An empty box parses to NaN, which ends here just as 0 does.
    if (!height) return
    // Takes the height off the scene: 60 on a scene 1334 high leaves a safe area of 1274. SafeArea
    // must then be updated to ask again.
    SafeArea.query = () => ({ x: 0, y: 0, width: director.scene.width, height: director.scene.height - height })
    director.scene.find('Canvas/SafeArea')?.getComponent(SafeArea)?.updateArea()
  }

  sendLogin(record: DevLoginRecord): void {
    // Stored before the message goes out, as a refused login restarts the client and the form
    // would lose the name.
    storage.set(TRIED_NAME, record.username)
    Game.msg.sendCli(MsgCliLogin.DevLogin, record)
    // The user must be set before the record is written, so that it lands where remembered looks
    // for it.
    StorageTool.instance.setUserID(record.username)
    StorageTool.instance.setConfigData(LOGIN_DATA, record)
  }
}
