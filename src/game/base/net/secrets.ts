import { MsgSrvCommon, MsgSrvPay } from '#game/base/msg/MsgDef'

const secretName = /token|password|signature/i
/** Fields that are secret in one message only, where their plain name says nothing of it. */
const secretFields: Record<string, string> = {
  [MsgSrvCommon.GiftCodeReq]: 'code',
  [MsgSrvCommon.SignatureRes]: 'output',
  [MsgSrvPay.PayOrderRes]: 'order',
}

/** No message of the server goes that deep. */
const MAX_DEPTH = 12

/**
 * A copy for the log: tokens, passwords, signatures, gift codes and payment orders are masked at any depth. Objects of
 * the client are only named: they hold half the client, in circles.
 */
export function withoutSecrets(body: unknown, msg = '', within: readonly unknown[] = []): unknown {
  if (typeof body !== 'object' || body === null) return body
  if (within.length === MAX_DEPTH || within.includes(body)) return '…'
  const inner = [...within, body]
  if (Array.isArray(body)) return body.map(item => withoutSecrets(item, msg, inner))
  const kind = body.constructor
  if (kind && kind !== Object) return `[${kind.name}]`
  return Object.fromEntries(
    Object.entries(body).map(([name, value]) => [
      name,
      secretName.test(name) || name === secretFields[msg] ? '***' : withoutSecrets(value, msg, inner),
    ]),
  )
}
