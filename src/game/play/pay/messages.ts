import type { MsgSrvCommon, MsgSrvPay } from '#game/base/msg/MsgDef'

/** Stands in a text to be signed for the game's key, which only the server has. */
export const SIGNING_KEY_MARK = '#SIGNKEY#'

/** Made by the server; the host's payment service reads it. */
type PayOrder = Record<string, unknown>

declare module '#game/base/msg/message' {
  interface MsgBodies {
    [MsgSrvCommon.SignatureReq]: { gameId: string | undefined; context: string; input: string }
    [MsgSrvCommon.SignatureRes]: { context: string; output: string }
    [MsgSrvPay.PayOrderReq]: { itemTid: number; num: number; version: number }
    [MsgSrvPay.PayOrderRes]: { order: PayOrder }
  }
}
