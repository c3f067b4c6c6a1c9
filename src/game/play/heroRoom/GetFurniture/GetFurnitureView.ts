/*
 * Orders furniture, one piece or ten at a time, and shows how far the count has come. Opening only
 * sends a question; GetFurnitureMan passes the answer to `fill`, which keeps it in `draws`. Until
 * then the reward button and the item handler do nothing.
 */
import type { Label, Node } from '#engine'
import type { FurnitureDraws } from '#game/base/data/heroRoom/records'
import { MsgCliBag, MsgSrvHeroRoom } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import { TplType } from '#game/base/tpl/TplType'
import type { ProgressBar } from '#game/base/ui/comp/ProgressBar'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import type { CostCell } from '#game/base/util/cell/CostCell'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { Game } from '#game/Game'
import { FurRecMan } from '../FurRec/FurRecMan'
import { FurRecoveryMan } from '../FurRecovery/FurRecoveryMan'
import { IntegralRewardMan } from './IntegralRewardMan'

/**
 * Label and bar both measure against this number: 195 pieces read 195/390 and fill half the bar.
 */
const LAST_STAGE = 390
/** Pieces for each mode of the request. */
const PIECES = { 1: 1, 2: 10 } as const

/**
 * Finds the price by the number of pieces, not by the request's mode, and takes the first row. The
 * table must have a row for that number, or the access fails.
 */
const priceOf = (pieces: number) => Game.tpl.getInfo(TplType.GetFurMode, null, { here: pieces })[0]!.consume

export class GetFurnitureView extends UIView {
  oneCost!: CostCell
  tenCost!: CostCell
  onceBtn!: Node
  tenBtn!: Node
  RewardBoxBtn!: Node
  FurTJBtn!: Node
  huishouBtn!: Node
  close!: Node
  jifen!: Label
  progress!: ProgressBar
  private draws: FurnitureDraws | null = null

  override getHandlers(): MsgHandlers {
    return {
      // A change in the price's item draws both prices again from the last answer.
      [MsgCliBag.ItemChangeNum]: change => {
        if (this.draws && ItemTool.checkItemChange(priceOf(1), change)) this.fill(this.draws)
      },
    }
  }

  override getActions(): ClickActions {
    return [
      [this.onceBtn, () => this.order(1)],
      [this.tenBtn, () => this.order(2)],
      [this.RewardBoxBtn, () => this.draws && IntegralRewardMan.getIns().open(this.draws)],
      [this.FurTJBtn, () => FurRecMan.getIns().open()],
      [this.huishouBtn, () => FurRecoveryMan.getIns().open()],
      [this.close, () => this.emitClose()],
    ]
  }

  override onOpen(): void {
    Game.msg.sendSrv(MsgSrvHeroRoom.GetFurDataReq)
  }

  fill(draws: FurnitureDraws): void {
    this.draws = draws
    this.oneCost.data = priceOf(1)
    this.tenCost.data = priceOf(10)
    this.jifen.string = `下一阶段${draws.gainCnt}/${LAST_STAGE}`
    this.progress.progress = draws.gainCnt / LAST_STAGE
  }

  /**
   * The mode goes to the server, the piece count only to the price: mode 2 is checked against the
   * price of 10. If the items don't suffice, nothing is sent.
   */
  private order(type: keyof typeof PIECES): void {
    if (ItemTool.checkEnough(priceOf(PIECES[type]))) Game.msg.sendSrv(MsgSrvHeroRoom.GetFurReq, { type })
    else Game.play.notice.showToast({ text: '所需道具不足！' })
  }
}
