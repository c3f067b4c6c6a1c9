/*
 * Offers two chat channels and hands the chosen one to the `onChoose` that came with the opening.
 * It posts nothing itself.
 */
import type { Label, Node } from '#engine'
import { ChatData } from '#game/base/data/chat/ChatData'
import { type ClickActions, UIView } from '#game/base/ui/UIView'

interface ChooseParam {
  onChoose: (channel: number) => void
  title?: string
}

/** Asks who shall hear of a result. */
export class HCChooseShowChannelView extends UIView<ChooseParam> {
  labTitle!: Label
  btnWorld!: Node
  btnCross!: Node
  private onChoose: ChooseParam['onChoose'] | null = null

  override getActions(): ClickActions {
    return [
      [this.btnWorld, () => this.choose(ChatData.TPYE_ZONE)],
      [this.btnCross, () => this.choose(ChatData.TPYE_CROSS)],
    ]
  }

  override onOpen({ onChoose, title = '分享食灵' }: ChooseParam): void {
    this.labTitle.string = title
    this.onChoose = onChoose
  }

  private choose(channel: number): void {
    // The window closes whatever becomes of the post; `HCCallResultShare.post` tells the player of
    // a success and starts the rest.
    this.onChoose?.(channel)
    this.emitClose()
  }
}
