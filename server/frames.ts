/** A client's frame: main id, sub id, server id, codec; with codec 1 a byte count and JSON text. */
export function readFrame(data: Buffer): { msg: string; srvId: number; body: unknown } {
  const msg = `${data.readInt32BE(0)}.${data.readInt32BE(4)}`
  const srvId = data.readInt32BE(8)
  if (data.readInt8(12) !== 1) return { msg, srvId, body: null }
  return { msg, srvId, body: JSON.parse(data.toString('utf8', 17, 17 + data.readInt32BE(13))) }
}

/** The server's frames carry no server id. */
export function writeFrame(msg: string, body: unknown): Buffer {
  const json = body == null ? null : Buffer.from(JSON.stringify(body))
  const head = Buffer.alloc(json ? 13 : 9)
  const [main, sub] = msg.split('.').map(Number)
  head.writeInt32BE(main!, 0)
  head.writeInt32BE(sub!, 4)
  if (!json) return head
  head.writeInt8(1, 8)
  head.writeInt32BE(json.length, 9)
  return Buffer.concat([head, json])
}
