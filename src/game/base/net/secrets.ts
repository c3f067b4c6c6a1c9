import { MsgSrvCommon, MsgSrvPay } from '#game/base/msg/MsgDef'

const secretName = /token|password|signature/i
/** Fields that are secret in one message only, where their plain name says nothing of it. */
const secretFields: Record<string, string> = {
  [MsgSrvCommon.GiftCodeReq]: 'code',
  [MsgSrvCommon.SignatureRes]: 'output',
  [MsgSrvPay.PayOrderRes]: 'order',
}

/** A copy for the log: tokens, passwords, signatures, gift codes and payment orders are masked at any depth. */
export function withoutSecrets(body: unknown, msg = ''): unknown {
  if (typeof body !== 'object' || body === null) return body
  if (Array.isArray(body)) return body.map(item => withoutSecrets(item, msg))
  return Object.fromEntries(
    Object.entries(body).map(([name, value]) => [
      name,
      secretName.test(name) || name === secretFields[msg] ? '***' : withoutSecrets(value, msg),
    ]),
  )
}
