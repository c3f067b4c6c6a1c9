import { Component, type Node, stopTweens, TouchType, tween } from '#engine'
import { MsgSrvFlashGift } from '#game/base/msg/MsgDef'
import type { LabelCountDown } from '#game/base/ui/comp/LabelCountDown'
import { Handler } from '#game/base/util/Handler'
import { Game } from '#game/Game'

/** Seconds from which on the icon hurries. */
const ALARM = 600
const [CALM_COLOR, ALARM_COLOR] = ['#F4EFEE', '#FF5736']

/** The gift that ends first, with its time, in the city. */
export class FgIcon extends Component {
  /** Jumps when time is short. */
  icon!: Node
  labTime!: LabelCountDown
  private followed: number | null = null
  private alarmed = false

  onLoad(): void {
    const { FlashGiftInfoRec, FlashGiftAddRec } = MsgSrvFlashGift
    for (const id of [FlashGiftInfoRec, FlashGiftAddRec]) Game.msg.regMsg(id, this, this.refresh)
    this.node.on(TouchType.End, () => Game.play.flashGift.open({ tid: this.followed! }), this)
    this.labTime.updateCallback = seconds => this.hurry(seconds <= ALARM)
    this.labTime.endCallback = new Handler(this.refresh, this)
    this.refresh()
  }

  onDestroy(): void {
    const { FlashGiftInfoRec, FlashGiftAddRec } = MsgSrvFlashGift
    for (const id of [FlashGiftInfoRec, FlashGiftAddRec]) Game.msg.unregMsg(id, this, this.refresh)
  }

  private refresh(): void {
    const [tid, end] = Game.data.flashGift.getCloseSoonGift()
    this.node.active = tid !== null
    // A count that has ended goes on: a gift lasts to the end of its last millisecond.
    if ((tid === this.followed && this.labTime.endTime) || end === null) {
      this.followed = tid
      return
    }
    this.followed = tid
    this.labTime.updateLeftTime('[hh]:[mm]:[ss]', end - Game.data.server.nowTime)
  }

  private hurry(on: boolean): void {
    if (on === this.alarmed) return
    this.alarmed = on
    this.labTime.node.color = on ? ALARM_COLOR : CALM_COLOR
    const { icon } = this
    stopTweens(icon)
    if (!on) return
    tween(icon)
      .to(0.25, { y: 12, scaleY: 1.15 })
      .parallel(tween(icon).to(0.15, { y: 0 }), tween(icon).to(0.25, { scaleY: 0.85 }))
      .to(0.2, { scaleY: 1.1 })
      .to(0.15, { scaleY: 0.95 })
      .repeat()
      .start()
  }
}
