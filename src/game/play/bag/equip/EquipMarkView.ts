/*
 * Supplies CampReelView with what is particular to a first mark: the price, the camps, the
 * request, and the server's answer, which goes to marked.
 */
import { MsgCliHero, MsgSrvHero } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import { Game } from '#game/Game'
import { CampReelView } from './CampReelView'
import type { EquipRef } from './messages'

export class EquipMarkView extends CampReelView {
  readonly loopWidth = 798
  readonly help = 750001

  override getHandlers(): MsgHandlers {
    return { [MsgCliHero.EquipMark]: body => this.marked(body) }
  }

  protected get price() {
    return this.args.equipData.tpl.markCost as string
  }

  protected drawable(): number[] {
    return [1, 2, 3, 4, 5, 6]
  }

  protected request(ref: EquipRef): void {
    Game.msg.sendSrv(MsgSrvHero.EquipMarkReq, ref)
  }

  /**
   * EquipTipView offers this window only while the piece has no camp, so nothing is left to do
   * here.
   */
  protected finish(): void {
    this.emitClose()
  }
}
