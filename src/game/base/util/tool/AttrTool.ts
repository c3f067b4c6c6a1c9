/*
 * Converts, sums, formats and rates attributes, which come as text, as a list or as a record keyed
 * by type. Text is read into a list, and lists are merged into records, where the percentages can
 * then be applied. The class keeps no state: parsing, adding and raising are left to the rules
 * module, which is handed the game's tables where it needs them. Merging, sorting and scaling
 * change the argument that they are given.
 */
import type { AttrRow } from '#game/base/data/rows/attributes'
import * as rules from '#game/base/rules/attrs'
import { TplType } from '#game/base/tpl/TplType'
import { Game } from '#game/Game'
import { LangTool } from './LangTool'

export type { Attr, AttrDic } from '#game/base/rules/attrs'

type Attr = rules.Attr
type AttrDic = rules.AttrDic
type AttrText = rules.AttrText

function rowOf(type: number): AttrRow | null {
  return rules.attrRow(Game.tpl, type)
}

/** Attributes are written "type:value#type:value" and summed in records by type. */
export class AttrTool {
  /**
   * Reads a single pair: "3:250" gives type 3 and value 250. Fractions are cut off, and a missing
   * value becomes NaN.
   */
  static splitStr(text: string, sep = ':'): Attr {
    const [type, value] = text.split(sep)
    return { type: Number.parseInt(type, 10), value: Number.parseInt(value, 10) }
  }

  static splitStr2Arr(text: AttrText, sep1 = '#', sep2 = ':'): Attr[] {
    return text ? rules.readAttrs(text, sep1, sep2) : []
  }

  static splitStr2Dic(text: AttrText, sep1 = '#', sep2 = ':'): AttrDic {
    return AttrTool.attrArr2Dic(AttrTool.splitStr2Arr(text, sep1, sep2))
  }

  /** Adds an attribute string, each value times `factor`. */
  static mergeStr2Dic(target: AttrDic, text: AttrText, factor = 1): void {
    rules.addText(target, text, factor)
  }

  static attrDic2Arr(dic: AttrDic): Attr[] {
    // Record keys are strings, so the type is turned back into a number. Whole-number keys come
    // out in ascending order, whatever the order of insertion.
    return Object.entries(dic).map(([type, value]) => ({ type: Number(type), value }))
  }

  static attrArr2Dic(list: readonly Attr[]): AttrDic {
    const dic: AttrDic = {}
    AttrTool.mergeArr2Dic(dic, list)
    return dic
  }

  static attrSort(list: Attr[]): Attr[] {
    // Sorts the caller's own list and returns that same list, not a copy.
    return list.sort((a, b) => a.type - b.type)
  }

  static filterByType(types: readonly number[], dic: AttrDic): Attr[] {
    // The result follows the order of the types asked for, with 0 for those that the record lacks.
    return types.map(type => ({ type, value: dic[type] ?? 0 }))
  }

  static mergeDic2Dic(target: AttrDic | null | undefined, source: AttrDic | null | undefined): void {
    if (target) rules.addAll(target, source)
  }

  static mergeArr2Dic(target: AttrDic | null | undefined, list: readonly Attr[] | null | undefined): void {
    if (target && list) for (const { type, value } of list) rules.add(target, type, value)
  }

  static numArr(factor: number, list: Attr[]): void {
    // The attribute objects themselves change, so any other list that shares them sees the new
    // values.
    for (const attr of list) attr.value *= factor
  }

  static getTypeStr(type: number): string {
    const name = rowOf(type)?.name
    return name ? LangTool.getStr(name) : '未知'
  }

  static getValueStr(type: number, value: number, digits = 0): string {
    // With the default of 0 digits a fraction is rounded, so 2.6 shows as 3.
    if (!rowOf(type)?.percent) return Number.isInteger(value) ? String(value) : value.toFixed(digits)
    // Percentages are stored in hundredths of a percent and shown with no needless zeros: 1200
    // gives 12%, 1250 gives 12.5% and 1234 gives 12.34%. The digits argument has no effect on
    // them.
    const decimals = value % 100 === 0 ? 0 : value % 10 === 0 ? 1 : 2
    return `${(value / 100).toFixed(decimals)}%`
  }

  static toNameValueStr({ type, value }: Attr, sep = ':', digits = 0): string {
    return `${AttrTool.getTypeStr(type)}${sep}${AttrTool.getValueStr(type, value, digits)}`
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
    // A type without a row, or without a rating in it, adds nothing.
    return (rowOf(type)?.cp ?? 0) * value
  }

  static attrArr2CP(list: readonly Attr[]): number {
    return list.reduce((sum, { type, value }) => sum + AttrTool.getCP(type, value), 0)
  }

  static attrDic2CP(dic: AttrDic): number {
    return rules.powerOf(Game.tpl, dic)
  }

  static attrDic2CPNoHp(dic: AttrDic): number {
    return rules.powerWithoutHealth(Game.tpl, dic)
  }

  /** The type that a percentage raises; nothing for an attribute of its own. */
  static getAdditionTargetType(type: number): number | undefined {
    // A target of 0 also counts as none.
    return rowOf(type)?.additionTarget || undefined
  }

  /** Raises what the record holds by the percentages in it, which then leave it. */
  static calcAdditionAttr(dic: AttrDic): AttrDic {
    return rules.applyRaises(Game.tpl, dic)
  }

  static splitAddAndBaseAttr(dic: AttrDic): { base: AttrDic; add: AttrDic } {
    return rules.splitRaises(Game.tpl, dic)
  }
}
