/*
 * Leads to the gifts of the call welfare and hides itself while there are none. The two gift
 * messages and each activation lead to refresh, which sets the node's visibility from the gift
 * data.
 */
import { Component, TouchType } from '#engine'
import { MsgSrvFlashGift } from '#game/base/msg/MsgDef'
import { FuncId } from '#game/base/util/def/FuncId'
import { Game } from '#game/Game'

/** The way from the welfare of calls to its own gifts; it hides while there are none. */
export class FgEnterIcon extends Component {
  onLoad(): void {
    const { FlashGiftInfoRec, FlashGiftAddRec } = MsgSrvFlashGift
    // Registered until the node is destroyed, not until it is disabled: a hidden icon has to hear
    // of a new gift to come back.
    for (const id of [FlashGiftInfoRec, FlashGiftAddRec]) Game.msg.regMsg(id, this, this.refresh)
    this.node.on(TouchType.End, () => Game.play.flashGift.open({ funcId: FuncId.CallWelfare }), this)
  }

  onEnable(): void {
    this.refresh()
  }

  onDestroy(): void {
    const { FlashGiftInfoRec, FlashGiftAddRec } = MsgSrvFlashGift
    for (const id of [FlashGiftInfoRec, FlashGiftAddRec]) Game.msg.unregMsg(id, this, this.refresh)
  }

  private refresh(): void {
    this.node.active = Game.data.flashGift.getFuncIdGift(FuncId.CallWelfare).length > 0
  }
}
