import type { AttrRow } from '#game/base/data/rows/player'
import type { TplModule } from '#game/base/tpl/TplModule'
import { TplType } from '#game/base/tpl/TplType'
import { AttrType } from '#game/base/util/def/Type'
import { Game } from '#game/Game'
import { LangTool } from './LangTool'

/** Attribute type to value. */
export type AttrDic = Record<number, number>

export interface Attr {
  type: number
  value: number
}

type AttrText = string | null | undefined

let rows = new Map<number, AttrRow | null>()
let texts = new Map<string, readonly Attr[]>()
let readFrom: TplModule | null = null

/** Sums over whole hero lists ask for the same rows and texts again and again: they are read once a run. */
function renewCaches(): void {
  if (readFrom === Game.tpl) return
  readFrom = Game.tpl
  rows = new Map()
  texts = new Map()
}

function rowOf(type: number): AttrRow | null {
  renewCaches()
  let row = rows.get(type)
  if (row === undefined) rows.set(type, (row = Game.tpl.getInfo(TplType.Attr, type)))
  return row
}

function read(text: string, sep1: string, sep2: string): Attr[] {
  return text.split(sep1).map(pair => {
    const [type, value] = pair.split(sep2)
    return { type: Number.parseInt(type, 10), value: Number.parseFloat(value) }
  })
}

/** Shared: not to be changed. */
function parsed(text: string): readonly Attr[] {
  renewCaches()
  let attrs = texts.get(text)
  if (!attrs) texts.set(text, (attrs = read(text, '#', ':')))
  return attrs
}

function add(target: AttrDic, type: number, value: number): void {
  target[type] = (target[type] ?? 0) + value
}

/** Attributes are written "type:value#type:value" and summed in records by type. */
export class AttrTool {
  static splitStr(text: string, sep = ':'): Attr {
    const [type, value] = text.split(sep)
    return { type: Number.parseInt(type, 10), value: Number.parseInt(value, 10) }
  }

  static splitStr2Arr(text: AttrText, sep1 = '#', sep2 = ':'): Attr[] {
    return text ? read(text, sep1, sep2) : []
  }

  static splitStr2Dic(text: AttrText, sep1 = '#', sep2 = ':'): AttrDic {
    return AttrTool.attrArr2Dic(AttrTool.splitStr2Arr(text, sep1, sep2))
  }

  /** Adds an attribute string, each value times `factor`. */
  static mergeStr2Dic(target: AttrDic, text: AttrText, factor = 1): void {
    if (text) for (const { type, value } of parsed(text)) add(target, type, value * factor)
  }

  static attrDic2Arr(dic: AttrDic): Attr[] {
    return Object.entries(dic).map(([type, value]) => ({ type: Number(type), value }))
  }

  static attrArr2Dic(list: readonly Attr[]): AttrDic {
    const dic: AttrDic = {}
    AttrTool.mergeArr2Dic(dic, list)
    return dic
  }

  static attrSort(list: Attr[]): Attr[] {
    return list.sort((a, b) => a.type - b.type)
  }

  static filterByType(types: readonly number[], dic: AttrDic): Attr[] {
    return types.map(type => ({ type, value: dic[type] ?? 0 }))
  }

  static mergeDic2Dic(target: AttrDic | null | undefined, source: AttrDic | null | undefined): void {
    if (target && source) for (const type in source) add(target, Number(type), source[type])
  }

  static mergeArr2Dic(target: AttrDic | null | undefined, list: readonly Attr[] | null | undefined): void {
    if (target && list) for (const { type, value } of list) add(target, type, value)
  }

  static numArr(factor: number, list: Attr[]): void {
    for (const attr of list) attr.value *= factor
  }

  static getTypeStr(type: number): string {
    const name = rowOf(type)?.name
    return name ? LangTool.getStr(name) : '未知'
  }

  static getValueStr(type: number, value: number, digits = 0): string {
    if (!rowOf(type)?.percent) return Number.isInteger(value) ? String(value) : value.toFixed(digits)
    const decimals = value % 100 === 0 ? 0 : value % 10 === 0 ? 1 : 2
    return `${(value / 100).toFixed(decimals)}%`
  }

  static toNameValueStr({ type, value }: Attr, sep = ':'): string {
    return `${AttrTool.getTypeStr(type)}${sep}${AttrTool.getValueStr(type, value)}`
  }

  static toNameValueStrsArr(list: readonly Attr[], joiner = ' ', sep = ':'): string {
    return list.map(attr => AttrTool.toNameValueStr(attr, sep)).join(joiner)
  }

  static getTypeSpriteFrame(type: number): string {
    return `img/base/atlas/attr/attr${type}`
  }

  static getSpecialAttrDesc(id: number): string | number {
    return Game.tpl.getInfo(TplType.AttrSpDesc, id)?.desc ?? ''
  }

  static getCP(type: number, value: number): number {
    return (rowOf(type)?.cp ?? 0) * value
  }

  static attrArr2CP(list: readonly Attr[]): number {
    return list.reduce((sum, { type, value }) => sum + AttrTool.getCP(type, value), 0)
  }

  static attrDic2CP(dic: AttrDic): number {
    let sum = 0
    for (const type in dic) sum += AttrTool.getCP(Number(type), dic[type])
    return sum
  }

  static attrDic2CPNoHp(dic: AttrDic): number {
    return AttrTool.attrDic2CP({ ...dic, [AttrType.A2]: 0 })
  }

  /** The type that a percentage raises; nothing for an attribute of its own. */
  static getAdditionTargetType(type: number): number | undefined {
    return rowOf(type)?.additionTarget || undefined
  }

  /**
   * Raises what the record holds by the percentages in it, which then leave it. Of two percentages for one type the
   * one with the higher type number counts.
   */
  static calcAdditionAttr(dic: AttrDic): AttrDic {
    const { base, add: additions } = AttrTool.splitAddAndBaseAttr(dic)
    const raise: AttrDic = {}
    for (const type in additions) raise[AttrTool.getAdditionTargetType(Number(type))!] = additions[type]
    for (const type in raise) if (base[type]) base[type] = (base[type] * (raise[type] + 10000)) / 10000
    return base
  }

  static splitAddAndBaseAttr(dic: AttrDic): { base: AttrDic; add: AttrDic } {
    const base: AttrDic = {}
    const add: AttrDic = {}
    for (const type in dic) (AttrTool.getAdditionTargetType(Number(type)) ? add : base)[type] = dic[type]
    return { base, add }
  }
}
