import type { ItemRow } from '../rows/items'
import type { GearRecord, ItemRecord } from './records'

/** One thing that the player owns, or that a window shows. */
export class ItemData<Row extends ItemRow = ItemRow> {
  /** Grows when any item becomes another one; the bags look up by `tid` and renew their lookups then. */
  static tidChanges = 0

  readonly type: number
  /** Change it with `updateTid`: the row belongs to it. */
  tid: number
  uid?: string
  num?: number
  private _tpl: Row | null = null

  constructor({ type, tid, uid, num }: ItemRecord) {
    if (type === undefined || type === null) throw new Error('itemType未知')
    this.type = type
    this.tid = tid
    this.uid = uid
    this.num = num
  }

  /** The row of the item's table, looked up on first use. */
  get tpl(): Row {
    if (this.tid !== undefined) this._tpl ??= this.queryTpl()
    if (!this._tpl) throw new Error(`未知的物品，type:${this.type},tid:${this.tid}`)
    return this._tpl
  }

  get name(): string | number {
    return this.tpl.name
  }

  get desc(): string | number {
    return this.tpl.desc ?? ''
  }

  queryTpl(): Row | null {
    return null
  }

  updateTid(tid: number): void {
    if (tid !== this.tid) ItemData.tidChanges++
    this.tid = tid
    this._tpl = null
  }

  /** An item without uid stands for any of its kind. */
  isSame(other: ItemData | null | undefined): boolean {
    return (
      !!other &&
      other.type === this.type &&
      other.tid === this.tid &&
      other.num === this.num &&
      (!this.uid || other.uid === this.uid)
    )
  }

  toString(): string {
    return [this.type, this.tid, this.num].filter(part => part !== undefined).join(':')
  }
}

/** Gives a record its kind: the caller's record gets it too. */
export function ofKind<R extends GearRecord>(record: R, type: number): R & ItemRecord {
  record.type ??= type
  return record as R & ItemRecord
}
