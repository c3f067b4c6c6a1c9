import { Game } from '#game/Game'
import { MsgCliNotice } from '../msg/MsgDef'
import { ByteArray } from '../net/ByteArray'
import type { TplCell, TplFilter, TplRow } from './rows'
import { type ParseLevel, TplBase } from './TplBase'
import { TplType } from './TplType'

/** The configuration tables of both table files. It is empty until the preload window has parsed them. */
export class TplModule {
  readonly tplInsDic = new Map<string, TplBase>()
  /** Tables that build their rows in a way of their own. */
  readonly tplClassDic = new Map<string, new () => TplBase>()
  readonly LvDic = new Map<string, ParseLevel>([
    [TplType.TestSkill, 2],
    [TplType.TrialAllSession, 2],
    [TplType.TrialAllCheckpoint, 2],
  ])

  reg(name: string, tableClass: new () => TplBase): void {
    if (this.tplClassDic.has(name)) throw new Error(`模板表解析注册重复，名称：${name}`)
    this.tplClassDic.set(name, tableClass)
  }

  /** Reads one table file; the tables stay compressed until they are asked for. */
  parse(bytes: Uint8Array): void {
    const start = performance.now()
    const file = new ByteArray(bytes)
    while (file.bytesAvailable > 0) {
      const name = tableName(file.readTplValue())
      const body = file.readBlock(file.readTplValue())
      const table = new (this.tplClassDic.get(name) ?? TplBase)()
      table.init(name, body, this.LvDic.get(name))
      this.tplInsDic.set(name, table)
    }
    console.log('表解析时间：', performance.now() - start)
  }

  /** One row by its key, or null. */
  getInfo<T extends string>(table: T, key: string | number): TplRow<T> | null
  /** All rows, or those that match; whole-number keys come first, in ascending order. */
  getInfo<T extends string>(table: T, key?: null, filter?: TplFilter<T> | null): TplRow<T>[]
  getInfo(table: string, key: string | number | null = null, filter: Record<string, TplCell> | null = null) {
    const found = this.tplInsDic.get(table)
    if (found) return found.getInfo(key, filter)
    const text = `未知的模板表:${table}`
    console.error(text)
    Game.msg.sendCli(MsgCliNotice.Toast, { text })
    return key === null ? [] : null
  }

  /** A tuning value of the whole game. */
  getGlobal(id: number): TplCell {
    const row = this.getInfo(TplType.Global, id)
    if (!row) throw new Error(`No global parameter ${id}`)
    return row.param
  }
}

/** The language file names its workbook after the language; the game knows it as "lang". */
function tableName(name: TplCell): string {
  if (typeof name !== 'string') throw new Error(`A table's name is a text, not ${name}`)
  return name.includes('lang') ? name.replace(/^[^.]*/, 'lang') : name
}
