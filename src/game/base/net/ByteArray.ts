import type { TplCell } from '../tpl/rows'

/** A growing buffer with one place to read and write. Numbers are big-endian unless switched. */
export class ByteArray {
  static readonly BIG_ENDIAN = 'bigEndian'
  static readonly LITTLE_ENDIAN = 'littleEndian'

  littleEndian = false
  /** Index of the next byte to read or write. */
  pos = 0
  private bytes: Uint8Array
  private view: DataView
  private size: number

  /** Empty, for writing, or over given bytes, for reading. */
  constructor(bytes?: Uint8Array) {
    this.bytes = bytes ?? new Uint8Array(8)
    this.view = viewOf(this.bytes)
    this.size = bytes ? bytes.length : 0
  }

  get allocated(): number {
    return this.bytes.length
  }

  get length(): number {
    return this.size
  }

  set length(length: number) {
    if (length > this.allocated) this.grow(length)
    else if (length < this.allocated) this.store(this.bytes.slice(0, length))
    this.size = length
  }

  get bytesAvailable(): number {
    return this.size - this.pos
  }

  /** The valid bytes. */
  get buffer(): Uint8Array {
    return this.size === this.allocated ? this.bytes : this.bytes.slice(0, this.size)
  }

  get endian(): string {
    return this.littleEndian ? ByteArray.LITTLE_ENDIAN : ByteArray.BIG_ENDIAN
  }

  set endian(endian: string) {
    this.littleEndian = endian === ByteArray.LITTLE_ENDIAN
  }

  clear(): void {
    this.pos = this.size = 0
  }

  readByte(): number {
    return this.view.getInt8(this.take(1, 'readByte'))
  }

  readInt8(): number {
    return this.view.getInt8(this.take(1, 'getIn8'))
  }

  readUint8(): number {
    return this.view.getUint8(this.take(1, 'getUint8'))
  }

  readInt16(): number {
    return this.view.getInt16(this.take(2, 'getInt16'), this.littleEndian)
  }

  readUint16(): number {
    return this.view.getUint16(this.take(2, 'getUint16'), this.littleEndian)
  }

  readInt32(): number {
    return this.view.getInt32(this.take(4, 'getInt32'), this.littleEndian)
  }

  readUint32(): number {
    return this.view.getUint32(this.take(4, 'getUint32'), this.littleEndian)
  }

  readFloat32(): number {
    return this.view.getFloat32(this.take(4, 'getFloat32'), this.littleEndian)
  }

  readFloat64(): number {
    return this.view.getFloat64(this.take(8, 'getFloat64'), this.littleEndian)
  }

  writeByte(value: number): void {
    const at = this.room(1)
    this.view.setInt8(at, value)
  }

  writeUint8(value: number): void {
    const at = this.room(1)
    this.view.setUint8(at, value)
  }

  writeInt16(value: number): void {
    const at = this.room(2)
    this.view.setInt16(at, value, this.littleEndian)
  }

  writeUint16(value: number): void {
    const at = this.room(2)
    this.view.setUint16(at, value, this.littleEndian)
  }

  writeInt32(value: number): void {
    const at = this.room(4)
    this.view.setInt32(at, value, this.littleEndian)
  }

  writeUint32(value: number): void {
    const at = this.room(4)
    this.view.setUint32(at, value, this.littleEndian)
  }

  writeFloat32(value: number): void {
    const at = this.room(4)
    this.view.setFloat32(at, value, this.littleEndian)
  }

  writeFloat64(value: number): void {
    const at = this.room(8)
    this.view.setFloat64(at, value, this.littleEndian)
  }

  writeUTFBytes(text: unknown): void {
    this.writeArrayBuffer(encoder.encode(String(text)))
  }

  /** A text behind a 16-bit byte count. */
  writeUTFString(text: unknown): void {
    const bytes = encoder.encode(String(text))
    if (bytes.length > 0xffff) throw new Error(`A text of ${bytes.length} bytes does not fit a 16-bit count`)
    this.writeUint16(bytes.length)
    this.writeArrayBuffer(bytes)
  }

  /** A text behind a 32-bit byte count. */
  writeUTFIntString(text: unknown): void {
    const bytes = encoder.encode(String(text))
    this.writeInt32(bytes.length)
    this.writeArrayBuffer(bytes)
  }

  readUTFString(): string {
    return this.readUTFBytes(this.readUint16())
  }

  readUTFIntString(): string {
    return this.readUTFBytes(this.readInt32())
  }

  /** A negative count means all that remains. Zero bytes add nothing to the text. */
  readUTFBytes(count = -1): string {
    if (count === 0) return ''
    const length = count < 0 ? this.bytesAvailable : count
    const start = this.take(length, 'readUTFBytes')
    return decoder.decode(this.bytes.subarray(start, this.pos)).replaceAll('\0', '')
  }

  /** One value of the table files. */
  readTplValue(): TplCell {
    switch (this.readUint8()) {
      case 1:
        return this.readUTFBytes(this.readUint8())
      case 2:
        return this.readUTFBytes(this.readUint16())
      case 3:
        return this.readUTFBytes(this.readUint32())
      case 11:
        return this.readInt8()
      case 12:
        return this.readUint8()
      case 13:
        return this.readInt16()
      case 14:
        return this.readUint16()
      case 15:
        return this.readInt32()
      case 16:
        return this.readUint32()
      case 21:
        return this.readFloat32()
      case 22:
        return this.readFloat64()
      default:
        return null
    }
  }

  /** A copy of the next bytes, fewer when the buffer ends first. */
  readArrayBuffer(count: number): Uint8Array {
    const block = this.bytes.slice(this.pos, Math.min(this.pos + count, this.size))
    this.pos += count
    return block
  }

  /** The next bytes in place, for reading only; all of them must be there. */
  readBlock(count: TplCell): Uint8Array {
    if (!Number.isInteger(count) || (count as number) < 0) throw new Error(`${count} is no byte count`)
    const start = this.take(count as number, 'readBlock')
    return this.bytes.subarray(start, this.pos)
  }

  /** A count of 0 means up to the end of the block. */
  writeArrayBuffer(bytes: Uint8Array, offset = 0, count = 0): void {
    if (offset < 0 || count < 0) throw new Error('writeArrayBuffer error - Out of bounds')
    const block = bytes.subarray(offset, count ? offset + count : undefined)
    const at = this.room(block.length)
    this.bytes.set(block, at)
  }

  /** Moves on by `width` bytes to read and answers where they start. */
  private take(width: number, operation: string): number {
    const at = this.pos
    if (at + width > this.size) throw new Error(`${operation} error - Out of bounds`)
    this.pos = at + width
    return at
  }

  /** Makes room for `width` bytes to write and answers where they start. It may replace `bytes` and `view`: call it first. */
  private room(width: number): number {
    const at = this.pos
    const end = at + width
    if (end > this.allocated) this.grow(end)
    if (end > this.size) this.size = end
    this.pos = end
    return at
  }

  /** At least to double, so that many small writes copy the bytes only a few times. */
  private grow(end: number): void {
    const capacity = Math.max(end, this.allocated * 2)
    let bytes: Uint8Array
    try {
      bytes = new Uint8Array(capacity)
    } catch {
      throw new Error(`Invalid typed array length:${capacity}`)
    }
    bytes.set(this.bytes)
    this.store(bytes)
  }

  private store(bytes: Uint8Array): void {
    this.bytes = bytes
    this.view = viewOf(bytes)
  }
}

const encoder = new TextEncoder()
const decoder = new TextDecoder('utf-8', { ignoreBOM: true })

function viewOf(bytes: Uint8Array): DataView {
  return new DataView(bytes.buffer, bytes.byteOffset, bytes.byteLength)
}
