/*
 * Turns the content tables into the two binary files that the client reads. `loadTables` imports
 * the table modules, which fill the shared `tables` map as they run; `encodeWorld` then splits off
 * the language texts and packs each table by itself. Nothing is written to disk here: callers get
 * the bytes by path.
 */
import { readdirSync } from 'node:fs'
import { join } from 'node:path'
import { pathToFileURL } from 'node:url'
import { deflateSync } from 'node:zlib'
import { ByteArray } from '#game/base/net/ByteArray'
import type { TplCell } from '#game/base/tpl/rows'
import { TplType } from '#game/base/tpl/TplType'
import { type Table, tables } from './table'

const folder = join(import.meta.dirname, 'tables')

/** Every table of the world: runs all files below `tables/`, each of which defines some. */
export async function loadTables(): Promise<ReadonlyMap<string, Table>> {
  // Sorted, so that the modules are started in the same order on any file system. They are awaited
  // one by one for the same reason.
  for (const file of readdirSync(folder, { recursive: true, encoding: 'utf8' }).sort()) {
    // The recursive listing names folders too, which the ending sorts out. `import` needs a file
    // URL because an absolute Windows path isn't a valid specifier.
    if (file.endsWith('.ts')) await import(/* @vite-ignore */ pathToFileURL(join(folder, file)).href)
  }
  return tables
}

/** Both table files, by their path in the bundle. */
export async function writeTables(): Promise<Record<string, Uint8Array>> {
  return encodeWorld(await loadTables())
}

/**
 * The language texts have a file of their own, whose workbook is named after the language. Tables without rows stand
 * in the file too: the client complains to the player about a name that it doesn't find.
 */
export function encodeWorld(world: ReadonlyMap<string, Table>): Record<string, Uint8Array> {
  const empty: Table = { rows: [], links: {} }
  const texts = world.get(TplType.LangText) ?? empty
  // Defined tables come first, then the known names that have none; the set keeps a name from
  // standing there twice.
  const names = new Set<string>([...world.keys(), ...Object.values(TplType)])
  names.delete(TplType.LangText)
  return {
    'template/templates': encodeFile([...names].map(name => [name, world.get(name) ?? empty])),
    'template/lang_cn': encodeFile([['lang_cn.文本', texts]]),
  }
}

export function encodeFile(list: Iterable<[name: string, table: Pick<Table, 'rows'>]>): Uint8Array {
  const file = new ByteArray()
  for (const [name, { rows }] of list) {
    // Each table is deflated alone, and the length written below counts the packed bytes, so a
    // reader can skip a table without unpacking it.
    const body = deflateSync(encodeRows(name, rows), { level: 9, memLevel: 9 })
    writeValue(file, name)
    writeValue(file, body.length)
    file.writeArrayBuffer(body)
  }
  return file.buffer
}

function encodeRows(name: string, rows: Table['rows']): Uint8Array {
  // The union of all rows' keys in the order they first appear. The first key of the first row
  // thus becomes the key column, which each row must fill.
  const columns = [...new Set(rows.flatMap(row => Object.keys(row)))]
  const body = new ByteArray()
  // Puts the byte length before the values, so that a row's end is known without a count of cells.
  const writeBlock = (values: (TplCell | undefined)[]) => {
    const block = new ByteArray()
    for (const value of values) writeValue(block, value)
    writeValue(body, block.length)
    body.writeArrayBuffer(block.buffer)
  }
  writeBlock(columns)
  const keys = new Set<string>()
  for (const row of rows) {
    const key = row[columns[0]]
    if (key === undefined || key === null) throw new Error(`${name}: a row without "${columns[0]}"`)
    if (keys.has(String(key))) throw new Error(`${name}: two rows with the key ${key}`)
    // Compared as strings: 1 and '1' count as the same key.
    keys.add(String(key))
    writeBlock(columns.map(column => row[column]))
  }
  return body.buffer
}

/**
 * Tried from top to bottom, so narrow forms come first, and unsigned before signed. 200 takes tag
 * 12, -5 tag 11, 300 tag 14 and -300 tag 13. `high` itself no longer fits.
 */
const integers = [
  { tag: 12, write: 'writeUint8', low: 0, high: 2 ** 8 },
  { tag: 11, write: 'writeByte', low: -(2 ** 7), high: 2 ** 7 },
  { tag: 14, write: 'writeUint16', low: 0, high: 2 ** 16 },
  { tag: 13, write: 'writeInt16', low: -(2 ** 15), high: 2 ** 15 },
  { tag: 16, write: 'writeUint32', low: 0, high: 2 ** 32 },
  { tag: 15, write: 'writeInt32', low: -(2 ** 31), high: 2 ** 31 },
] as const

/** Writes a value in the smallest form that holds it. */
export function writeValue(to: ByteArray, value: TplCell | undefined): void {
  if (value === null || value === undefined) {
    to.writeUint8(0)
  } else if (typeof value === 'string') {
    writeText(to, value)
  } else if (Number.isFinite(value)) {
    // Fractions, and integers beyond 32 bits, fall through to a float with tag 22.
    const form = Number.isInteger(value) && integers.find(({ low, high }) => value >= low && value < high)
    to.writeUint8(form ? form.tag : 22)
    to[form ? form.write : 'writeFloat64'](value)
  } else {
    throw new Error(`A cell can't hold ${value}`)
  }
}

function writeText(to: ByteArray, text: string): void {
  const bytes = new TextEncoder().encode(text)
  // Counts UTF-8 bytes, not characters: 86 Chinese characters of three bytes make 258 and need the
  // wide length.
  const wide = bytes.length >= 2 ** 8
  to.writeUint8(wide ? 3 : 1)
  to[wide ? 'writeUint32' : 'writeUint8'](bytes.length)
  to.writeArrayBuffer(bytes)
}
