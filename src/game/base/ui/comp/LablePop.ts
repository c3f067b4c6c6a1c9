import { Label } from '#engine'
import { MsgCliZhuXian } from '#game/base/msg/def/story'
import type { Handler } from '#game/base/util/Handler'
import { TimerTool } from '#game/base/util/TimerTool'
import { Game } from '#game/Game'

declare module '#game/base/msg/message' {
  interface MsgBodies {
    [MsgCliZhuXian.LabelPlayEnd]: { target: LablePop }
  }
}

const TICK_MS = 50
const MARKS = '。？！，、；：“”‘’（）《》〈〉【】『』「」﹃﹄〔〕…—～﹏￥'

/** A label that types its text. At the end it sends "zhuXian.labelPlayEnd" with itself. */
export class LablePop extends Label {
  /** What is shown so far. */
  tempStr = ''
  /** What is still to come, in 16-bit units. */
  totalStrArr: string[] = []
  /** Runs once, when the text is complete. */
  callback: Handler | null = null
  private _playing = false

  get playing(): boolean {
    return this._playing
  }

  startPlay(text: string, handler: Handler | null = null): void {
    this.callback = handler
    this.totalStrArr = text.split('')
    this.string = this.tempStr = ''
    this._playing = true
    TimerTool.loop(TICK_MS, this, this.type)
  }

  setCallback(handler: Handler | null): void {
    this.callback = handler
  }

  /** Shows the whole text at once. */
  showAll(): void {
    this.tempStr += this.totalStrArr.join('')
    this.totalStrArr = []
    this.finish()
  }

  /** Stops where it is, without an end. */
  stopPlay(): void {
    TimerTool.clear(this, this.type)
  }

  private type(): void {
    this.take()
    // No half of a character by itself, and no punctuation mark.
    if (/^[\uDC00-\uDFFF]/.test(this.totalStrArr[0] ?? '')) this.take()
    if (MARKS.includes(this.totalStrArr[0] ?? ' ')) this.take()
    if (this.totalStrArr.length) this.string = this.tempStr
    else this.finish()
  }

  private take(): void {
    this.tempStr += this.totalStrArr.shift() ?? ''
  }

  private finish(): void {
    this.stopPlay()
    this.string = this.tempStr
    this._playing = false
    const { callback } = this
    this.callback = null
    callback?.run()
    Game.msg.sendCli(MsgCliZhuXian.LabelPlayEnd, { target: this })
  }
}
