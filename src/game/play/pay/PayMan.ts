import { MsgSrvPay } from '#game/base/msg/MsgDef'
import { MsgProxy } from '#game/base/msg/MsgProxy'
import type { MsgHandlers } from '#game/base/msg/message'
import { Game } from '#game/Game'

/**
 * Starts purchases with real money. How one ends is not heard here: the server sends the bought things as it sends all
 * others.
 */
export class PayMan extends MsgProxy {
  override getHandlers(): MsgHandlers {
    return {
      [MsgSrvPay.PayOrderRes]: ({ order }) => {
        console.log('pay order', Object.keys(order))
        kvsdk.pay({ ...order, srvUri: Game.data.login.gameSrv?.uri })
      },
    }
  }

  /** `itemTid` names the row of the payment items. */
  payReq(itemTid: number, num = 1): void {
    this.sendSrv(MsgSrvPay.PayOrderReq, { itemTid, num, version: 0 })
  }
}
