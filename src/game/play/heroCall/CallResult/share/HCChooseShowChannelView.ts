import type { Node } from '#engine'
import { ChatData } from '#game/base/data/chat/ChatData'
import { type ClickActions, UIView } from '#game/base/ui/UIView'

interface ChooseParam {
  onChoose: (channel: number) => void
}

/** Asks who shall hear of a result. */
export class HCChooseShowChannelView extends UIView<ChooseParam> {
  btnWorld!: Node
  btnCross!: Node
  private onChoose: ChooseParam['onChoose'] | null = null

  override getActions(): ClickActions {
    return [
      [this.btnWorld, () => this.choose(ChatData.TPYE_ZONE)],
      [this.btnCross, () => this.choose(ChatData.TPYE_CROSS)],
    ]
  }

  override onOpen({ onChoose }: ChooseParam): void {
    this.onChoose = onChoose
  }

  private choose(channel: number): void {
    this.onChoose?.(channel)
    this.emitClose()
  }
}
