/*
 * Checks the byte buffer beneath the network frames and table files: how it grows, how typed table
 * values survive writing and reading, and what happens at its end. Values are written with the
 * table writer used for the content and read back with the game's own reader, so the two must
 * agree on tags and lengths.
 */
import { expect, it } from 'vitest'
import { ByteArray } from '#game/base/net/ByteArray'
import type { TplCell } from '#game/base/tpl/rows'
import { writeValue } from '../../content/write-tables'

it('grows at least to double and keeps what was written', () => {
  const bytes = new ByteArray()
  for (let i = 1; i <= 9; i++) bytes.writeUint8(i)
  expect([bytes.allocated, bytes.length]).toEqual([16, 9])
  expect([...bytes.buffer]).toEqual([1, 2, 3, 4, 5, 6, 7, 8, 9])

  // Writing may start beyond the end. Four bytes at position 6 give a length of 10, and the
  // skipped bytes are zero.
  const far = new ByteArray()
  far.pos = 6
  far.writeInt32(1)
  expect([far.allocated, far.length]).toEqual([16, 10])
  expect([...far.buffer]).toEqual([0, 0, 0, 0, 0, 0, 0, 0, 0, 1])
})

it('reads back every value of the table files', () => {
  // The texts take 300 and 70,000 bytes, too many for a length of one or two bytes. The numbers
  // sit on both sides of each integer width: 2 ** 7 gives 127, 128, -128 and -129.
  const values: TplCell[] = [null, '', 'hi', '糖'.repeat(100), 'x'.repeat(70_000), '🍰', 0.1, 1e12]
  for (const edge of [2 ** 7, 2 ** 8, 2 ** 15, 2 ** 16, 2 ** 31, 2 ** 32]) values.push(edge - 1, edge, -edge, -edge - 1)
  const bytes = new ByteArray()
  for (const value of values) writeValue(bytes, value)
  const reader = new ByteArray(bytes.buffer)
  // The reads run in the order of the writes, each starting where the last one stopped, so one
  // wrong width spoils all later values.
  expect(values.map(() => reader.readTplValue())).toEqual(values)
  expect(reader.bytesAvailable).toBe(0)
})

// The first byte is the tag. Tag 1 has a one-byte length, tag 2 a length of two bytes. An unknown
// tag uses up nothing but itself.
it.each([
  ['a text', [1, 2, 104, 105], 'hi'],
  ['an empty text', [2, 0, 0], ''],
  ['a signed byte', [11, 255], -1],
  ['an unsigned byte', [12, 255], 255],
  ['a single-precision number', [21, 0x3d, 0xcc, 0xcc, 0xcd], 0.10000000149011612],
  ['an unknown tag', [99], null],
])('reads %s', (_, bytes, value) => {
  const reader = new ByteArray(Uint8Array.from(bytes))
  expect(reader.readTplValue()).toBe(value)
  expect(reader.bytesAvailable).toBe(0)
})

it('drops zero bytes from a text', () => {
  expect(new ByteArray(Uint8Array.of(97, 0, 98)).readUTFBytes()).toBe('ab')
})

it('refuses to read past the end and stays where it was', () => {
  const reader = new ByteArray(Uint8Array.of(1, 2))
  reader.pos = 1
  // One byte is left and two are wanted. The failed reads must not move pos, or the last byte
  // could not be read afterwards.
  expect(() => reader.readUint16()).toThrow('getUint16 error - Out of bounds')
  expect(() => reader.readUTFBytes(2)).toThrow('readUTFBytes error - Out of bounds')
  expect(reader.pos).toBe(1)
  expect(reader.readUint8()).toBe(2)
})

it('writes texts behind their byte count', () => {
  const bytes = new ByteArray()
  bytes.writeUTFString('糖')
  bytes.writeUTFIntString('🍰')
  // The first text has a count of two bytes, the second one of four. Both count bytes, not
  // characters: 3 for the first sign, 4 for the second.
  expect([...bytes.buffer.subarray(0, 9)]).toEqual([0, 3, 0xe7, 0xb3, 0x96, 0, 0, 0, 4])
  bytes.pos = 0
  expect([bytes.readUTFString(), bytes.readUTFIntString()]).toEqual(['糖', '🍰'])
})
