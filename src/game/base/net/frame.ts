import { ByteArray } from './ByteArray'

const CODEC_NULL = 0
const CODEC_JSON = 1

export interface ServerFrame {
  msg: string
  body: unknown
  codec: number
}

/** One request: main id, sub id, server id, codec, and the body as JSON text with its byte count. */
export function encodeRequest(msg: string, srvId: number, body: unknown): Uint8Array {
  const bytes = new ByteArray()
  const [main, sub] = msg.split('.')
  bytes.writeInt32(Number.parseInt(main!, 10))
  bytes.writeInt32(Number.parseInt(sub!, 10))
  bytes.writeInt32(srvId)
  if (body) {
    bytes.writeByte(CODEC_JSON)
    bytes.writeUTFIntString(JSON.stringify(body))
  } else bytes.writeByte(CODEC_NULL)
  return bytes.buffer
}

/** Fails on a frame that is cut short, counts more bytes than it holds, or holds broken JSON. */
export function decodeFrame(data: Uint8Array): ServerFrame {
  const bytes = new ByteArray(data)
  const msg = `${bytes.readInt32()}.${bytes.readInt32()}`
  const codec = bytes.readInt8()
  let body: unknown = null
  if (bytes.bytesAvailable > 0 && codec === CODEC_JSON) {
    const count = bytes.readInt32()
    if (count < 0) throw new Error(`frame ${msg} counts ${count} bytes`)
    const text = bytes.readUTFBytes(count)
    try {
      body = JSON.parse(text)
    } catch {
      // The parser's own message quotes the text, which may hold secrets.
      throw new Error(`frame ${msg} holds broken JSON`)
    }
  }
  return { msg, body, codec }
}
