import { Component, type EditBox, type Label } from '#engine'
import type { ChatParams } from '#game/base/data/chat/records'
import { TimerTool } from '#game/base/util/TimerTool'
import { Game } from '#game/Game'
import { ChatContentTool } from './ChatContentTool'

/** Seconds between two messages. */
const PAUSE = 1206

/** Where the player writes, with links that stay whole. After each message it rests for a while. */
export class ChatInput extends Component {
  inputFrame!: EditBox
  /** Counts down in the input's place. */
  cdLabel!: Label
  /** When the player last spoke, by the server's clock. */
  private lastChatTime = 0
  private CommonCdTime = 0
  /** Seconds left. */
  cdTime = 0
  /** As the links know it. */
  private preInputText = ''

  onLoad(): void {
    this.inputFrame.node.on('text-changed', this.edited, this)
  }

  open(): void {
    this.CommonCdTime = Number(Game.tpl.getGlobal(PAUSE)) * 1000
    this.takeBackLost()
  }

  /** Words that a dead connection swallowed stand in the input again, unless the player writes something else. */
  takeBackLost(): void {
    if (this.inputFrame.string) return
    const lost = Game.play.chat.takeLostWords()
    if (lost) this.write(ChatContentTool.putBack(lost))
  }

  // ---- the text ------------------------------------------------------------------------------------

  private write(text: string): void {
    this.preInputText = text
    if (this.inputFrame.string !== text) this.inputFrame.string = text
  }

  private edited(): void {
    this.write(ChatContentTool.keepLinksWhole(this.preInputText, this.inputFrame.string))
  }

  insert(value: unknown, type: number): void {
    const { string, maxLength } = this.inputFrame
    const text = ChatContentTool.insertLink(string, value, type)
    if (text.length <= maxLength) {
      this.write(text)
      return
    }
    ChatContentTool.dropLastLink()
    Game.play.notice.showToast({ text: '写不下了，先把这句发出去' })
  }

  /** The text is on its way. */
  sent(): void {
    Game.play.chat.remember(ChatContentTool.takeWords(this.inputFrame.string))
    this.clear()
  }

  clear(): void {
    this.write('')
    ChatContentTool.clearLinks()
  }

  /** What the player wrote; null when there is nothing to send. */
  read(): { content: string; params: ChatParams } | null {
    const text = this.inputFrame.string
    if (!text) return null
    const params: ChatParams = []
    return { content: ChatContentTool.getSendStr(text, params), params }
  }

  // ---- the pause -----------------------------------------------------------------------------------

  private get left(): number {
    // The clock may have been ahead when the player last spoke.
    const late = Math.min(this.lastChatTime, Game.data.server.nowTime)
    return late ? (late + this.CommonCdTime - Game.data.server.nowTime) / 1000 : 0
  }

  /** Whether the player may speak again; shows how long it takes otherwise. */
  checkPause(): boolean {
    if (this.left <= 0) return true
    this.startPause()
    return false
  }

  spoke(time: number): void {
    this.lastChatTime = time
    this.startPause()
  }

  private startPause(): void {
    this.cdTime = Math.ceil(this.left)
    this.showPause()
    if (this.cdTime > 0) TimerTool.loop(1000, this, this.count)
  }

  private count(): void {
    this.cdTime--
    this.showPause()
    if (this.cdTime <= 0) TimerTool.clear(this, this.count)
  }

  private showPause(): void {
    const resting = this.cdTime > 0
    this.inputFrame.node.active = !resting
    this.cdLabel.node.active = resting
    this.cdLabel.string = `距离下次发言还剩${this.cdTime}秒`
  }
}
