import { type Node, TouchType } from '#engine'
import { riseIn } from '#game/base/ui/comp/entrance'
import { ListCell } from '#game/base/ui/comp/ListCell'
import { Game } from '#game/Game'

/** A friend who asks for a hero; it shows what its layout holds. */
export class HelpSetUpCell extends ListCell<number> {
  btnRefuse!: Node
  btnAgree!: Node

  onLoad(): void {
    for (const button of [this.btnRefuse, this.btnAgree])
      button.on(TouchType.End, () => Game.play.notice.showToast({ text: '此功能即将开放' }))
  }

  override appear(delay: number): void {
    riseIn(this, delay, -100)
  }
}
