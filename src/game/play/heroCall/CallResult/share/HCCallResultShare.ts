import { Component, type Sprite, type TouchEvent, TouchType } from '#engine'
import type { LabelCountDown } from '#game/base/ui/comp/LabelCountDown'
import { Handler } from '#game/base/util/Handler'
import { Game } from '#game/Game'
import { HCChooseShowChannelMan } from './HCChooseShowChannelMan'

const REST_MS = 10000

/** Posts into the chat what its owner has to tell, then rests for a while. */
export class HCCallResultShare extends Component {
  labTime!: LabelCountDown
  /** Empties while the control rests. */
  spBar!: Sprite
  /** Posts into a channel, and answers whether that went well. */
  onChoose: ((channel: number) => boolean) | null = null
  private isAllowShare = true

  onLoad(): void {
    this.labTime.node.active = false
    this.spBar.fillRange = 0
    this.node.on(TouchType.End, (event: TouchEvent) => {
      event.stopPropagation()
      this.share()
    })
  }

  private share(): void {
    if (!this.isAllowShare) Game.play.notice.showToast({ text: '稍后才能再次分享' })
    else if (this.onChoose) HCChooseShowChannelMan.getIns().open({ onChoose: channel => this.post(channel) })
  }

  private post(channel: number): void {
    if (!this.onChoose?.(channel)) return
    Game.play.notice.showToast({ text: '分享成功' })
    this.playCountDown()
  }

  playCountDown(): void {
    const { labTime, spBar } = this
    this.isAllowShare = false
    labTime.node.active = true
    labTime.updateLeftTime('[ss]', REST_MS)
    labTime.updateCallback = seconds => {
      spBar.fillRange = (seconds * 1000) / REST_MS
    }
    labTime.endCallback = new Handler(() => {
      this.isAllowShare = true
      labTime.node.active = false
    })
  }
}
