/*
 * Turns a spice record into an item whose attributes are lists instead of maps. The constructor
 * fills it through updataAll, and the attribute updates can also be called alone; both go through
 * attrsOf, which asks the template whether the spice is a material.
 */
import { TplType } from '#game/base/tpl/TplType'
import { ItemType } from '#game/base/util/def/Type'
import { Game } from '#game/Game'
import type { SpicesRow } from '../rows/items'
import { ItemData, ofKind } from './ItemData'
import type { SpicesAttr, SpicesRecord } from './records'

export class SpicesData extends ItemData<SpicesRow> {
  exp?: number
  level?: number
  /** Materials have none. */
  randomAttrs?: SpicesAttr[]
  /** The result of a wash that is not saved yet. */
  randomAttrsTemp?: SpicesAttr[]
  /** How often it was washed. */
  randomNum?: number

  constructor(record: SpicesRecord) {
    super(ofKind(record, ItemType.Spices))
    this.updataAll(record)
  }

  override queryTpl() {
    return Game.tpl.getInfo(TplType.Spices, this.tid)
  }

  /** Whether that spice is a material. */
  isCost(tid: number): boolean {
    return Game.tpl.getInfo(TplType.Spices, tid)?.type === 0
  }

  updataRandomAttrs(record: SpicesRecord): void {
    this.randomAttrs = this.attrsOf(record.randomAttrs)
  }

  updataRandomAttrsTemp(record: SpicesRecord): void {
    this.randomAttrsTemp = this.attrsOf(record.randomAttrsTemp)
  }

  /**
   * Replaces and doesn't merge: an absent exp, level or randomNum becomes undefined. The tid isn't
   * taken over.
   */
  updataAll(record: SpicesRecord): void {
    this.exp = record.exp
    this.level = record.level
    this.updataRandomAttrs(record)
    this.updataRandomAttrsTemp(record)
    this.randomNum = record.randomNum
  }

  private attrsOf(map: Record<string, SpicesAttr> | undefined): SpicesAttr[] | undefined {
    // Judged by the item's own tid, so super must have run. Integer keys come out ascending: {
    // "2": a, "1": b } gives [b, a].
    return this.isCost(this.tid) ? undefined : Object.values(map ?? {})
  }
}
