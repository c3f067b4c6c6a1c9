import { Game } from '#game/Game'
import { MsgCliNotice } from '../msg/MsgDef'
import { ByteArray } from '../net/ByteArray'
import type { TplCell, TplRecord } from './rows'
import { ZlibTool } from './ZlibTool'

/** 0: rows are found on first use and decoded when asked for. 1: found at once. 2: found and decoded at once. */
export type ParseLevel = 0 | 1 | 2

/** One configuration table. */
export class TplBase {
  name = ''
  /** The compressed body, until the rows are found. */
  buffer: Uint8Array | null = null
  initParseLevel: ParseLevel = 0
  bParseKeyId = false
  bParseAllRow = false
  /** Column name to position; the key stands at 0. */
  readonly keys = new Map<string, number>()
  /**
   * Rows by key, as bytes until they are decoded. A plain object keeps whole-number keys in ascending order
   * before all others, and that is the order of the game's lists.
   */
  datas: Record<string, Uint8Array | TplRecord> | null = null

  init(name: string, body: Uint8Array, level: ParseLevel = 0): void {
    this.name = name
    this.buffer = body
    this.initParseLevel = level
    if (level !== 0) this.parseKeyId()
  }

  /** Inflates the table and finds its rows. It runs once, even when it fails. */
  parseKeyId(): void {
    if (this.bParseKeyId) return
    this.bParseKeyId = true
    const start = performance.now()
    const compressed = this.buffer!
    this.buffer = null
    const body = new ByteArray(ZlibTool.uncompress(compressed))
    const columns = new ByteArray(body.readBlock(body.readTplValue()))
    for (let i = 0; columns.bytesAvailable > 0; i++) this.keys.set(String(columns.readTplValue()), i)

    const datas: NonNullable<typeof this.datas> = (this.datas = Object.create(null))
    const decode = this.initParseLevel === 2
    while (body.bytesAvailable > 0) {
      const row = body.readBlock(body.readTplValue())
      const key = new ByteArray(row).readTplValue()
      if (key === null) continue
      if (key in datas) Game.msg.sendCli(MsgCliNotice.MsgBox, { text: `表[${this.name}]中主键重复:${key}`, type: 2 })
      datas[key] = decode ? this.parseRow(row) : row
    }
    this.bParseAllRow = decode
    this.warnWhenSlow(decode ? 'parseKeyId|已解析单行' : 'parseKeyId|未解析单行', start)
  }

  /** Builds a row from its values, the key first. */
  custom(values: TplCell[], keys: ReadonlyMap<string, number>): TplRecord {
    const row: TplRecord = {}
    for (const [column, position] of keys) row[column] = values[position] ?? null
    return row
  }

  parseRow(bytes: Uint8Array): TplRecord {
    const buffer = new ByteArray(bytes)
    const values: TplCell[] = []
    while (buffer.bytesAvailable > 0) values.push(buffer.readTplValue())
    return this.custom(values, this.keys)
  }

  parseRowAll(): void {
    if (this.bParseAllRow || !this.datas) return
    const start = performance.now()
    for (const key in this.datas) this.row(this.datas, key)
    this.bParseAllRow = true
    this.warnWhenSlow('parseRowAll', start)
  }

  getInfo(key: string | number | null, filter: Record<string, TplCell> | null): TplRecord | TplRecord[] | null {
    this.parseKeyId()
    if (!this.datas) {
      console.error(`该表[${this.name}]无数据，请检查一下!`)
      return key === null ? [] : null
    }
    if (key !== null) return key in this.datas ? this.row(this.datas, key) : null
    this.parseRowAll()
    const rows = Object.values(this.datas) as TplRecord[]
    return filter ? rows.filter(row => matches(row, filter)) : rows
  }

  private row(datas: NonNullable<typeof this.datas>, key: string | number): TplRecord {
    const row = datas[key]
    return row instanceof Uint8Array ? (datas[key] = this.parseRow(row)) : row
  }

  private warnWhenSlow(what: string, start: number): void {
    const time = performance.now() - start
    if (time > 1) console.warn(`${this.name}|${what}|${time}`)
  }
}

function matches(row: TplRecord, filter: Record<string, TplCell>): boolean {
  for (const column in filter) {
    if (!equal(row[column] ?? null, filter[column] ?? null)) return false
  }
  return true
}

/** A number equals its text: the tables hold both for one meaning. */
function equal(a: TplCell, b: TplCell): boolean {
  if (a === b) return true
  if (a === null || b === null || typeof a === typeof b) return false
  return Number(a) === Number(b)
}
