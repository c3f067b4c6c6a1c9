/*
 * Keeps items twice, in list for their order and in dic for lookup by uid, and finds items that
 * share a key through cached groups. Records enter by init and addNew, both by way of add;
 * changeNum and delete work on items already held. These four send client messages once the data
 * is changed. Groups are built on demand and dropped when the stock or some item's tid changes.
 */
import { MsgCliBag } from '#game/base/msg/MsgDef'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { Game } from '#game/Game'
import { ItemData } from './ItemData'
import type { GearRecord, ItemRecord } from './records'

export interface BagListBody {
  capacity?: number
  expandTimes?: number
  list: GearRecord[]
}

export interface ChangeNumBody {
  type: number
  changes: { uid: string; num: number }[]
}

export interface DeleteBody {
  type: number
  uidList: string[]
}

/** Everything the player owns of one kind, as the server last told. */
export class ItemBagData<T extends ItemData = ItemData> {
  readonly type: number
  /** In the order of arrival. */
  list: T[] = []
  dic: Record<string, T> = {}
  capacity?: number
  expandTimes?: number
  /**
   * By key function, then by key. groupsOf is the value of ItemData.tidChanges they were built
   * for; -1 matches no count, so the first lookup starts afresh.
   */
  private groups = new Map<unknown, Map<unknown, T[]>>()
  private groupsOf = -1

  constructor(type: number) {
    this.type = type
  }

  init({ capacity, expandTimes, list }: BagListBody): void {
    this.capacity = capacity
    this.expandTimes = expandTimes
    this.list = []
    this.dic = {}
    // add clears the groups too, but it doesn't run when the new list is empty.
    this.groups.clear()
    for (const record of list) this.add(record)
    Game.msg.sendCli(MsgCliBag.ItemInit, { type: this.type })
    Game.msg.sendCli(MsgCliBag.ItemChangeNum, { type: this.type })
  }

  addNew({ list }: { list: GearRecord[] }): void {
    const change = { type: this.type, list: list.map(record => this.add(record).tid) }
    Game.msg.sendCli(MsgCliBag.ItemAddNew, change)
    Game.msg.sendCli(MsgCliBag.ItemChangeNum, change)
  }

  changeNum({ type, changes }: ChangeNumBody): void {
    const list: number[] = []
    for (const { uid, num } of changes) {
      const item = this.getItem(uid)
      if (item) {
        // The groups can stay: they hold the items themselves, and getNum reads num at each call.
        // An item set to 0 remains in the bag.
        item.num = num
        list.push(item.tid)
      } else console.error(`试图改变一个不存在的物品的数量,type:${type},uid:${uid},num:${num}`)
    }
    Game.msg.sendCli(MsgCliBag.ItemChangeNum, { type: this.type, list })
  }

  delete({ type, uidList }: DeleteBody): void {
    const list: number[] = []
    for (const uid of uidList) {
      const item = this.getItem(uid)
      if (item) {
        delete this.dic[uid]
        list.push(item.tid)
      } else console.error(`试图删除一个不存在的物品,type:${type},uid:${uid}`)
    }
    // Relies on the uids being gone from dic already: what getItem no longer finds is dropped.
    // list becomes a new array.
    this.list = this.list.filter(item => this.getItem(item.uid!))
    this.groups.clear()
    Game.msg.sendCli(MsgCliBag.ItemDel, { type: this.type, list })
    Game.msg.sendCli(MsgCliBag.ItemChangeNum, { type: this.type, list })
  }

  kuoRong(capacity: number, expandTimes: number): void {
    this.capacity = capacity
    this.expandTimes = expandTimes
    Game.msg.sendCli(MsgCliBag.KuoRong, { type: this.type })
  }

  /** How many the player owns, over all stacks. */
  getNum(tid: number | string): number {
    let sum = 0
    // An item without num counts as one: stacks of 5, none and 0 give 6. The tid is parsed because
    // a Map doesn't match the text "12" with the number 12.
    for (const item of this.grouped(tidOf, Number.parseInt(String(tid), 10))) sum += item.num ?? 1
    return sum
  }

  getItem(uid: string): T | undefined {
    // hasOwn keeps a uid such as "constructor" from finding what plain objects inherit.
    return Object.hasOwn(this.dic, uid) ? this.dic[uid] : undefined
  }

  /**
   * The items that share a key, in bag order, without a walk over the whole bag each time. The key may depend on the
   * item's template alone; pass the same function each time.
   */
  grouped<K>(keyOf: (item: T) => K, key: K): readonly T[] {
    // The count is shared by all bags, so a tid changed elsewhere renews the groups here too.
    if (this.groupsOf !== ItemData.tidChanges) {
      this.groups.clear()
      this.groupsOf = ItemData.tidChanges
    }
    let groups = this.groups.get(keyOf)
    if (!groups) {
      groups = new Map()
      for (const item of this.list) {
        const itemKey = keyOf(item)
        const group = groups.get(itemKey)
        if (group) group.push(item)
        else groups.set(itemKey, [item])
      }
      // Stored after the walk, so a keyOf that throws leaves no half-filled groups behind.
      this.groups.set(keyOf, groups)
    }
    return groups.get(key) ?? []
  }

  /** An item that the bag already holds gives way to the new one, in its place. */
  private add(record: GearRecord): T {
    record.type = this.type
    const item = ItemTool.getData(record as ItemRecord) as ItemData as T
    // Must come before dic is overwritten: the old item is needed to find its place in list.
    const old = this.getItem(item.uid!)
    if (old) this.list[this.list.indexOf(old)] = item
    else this.list.push(item)
    this.dic[item.uid!] = item
    this.groups.clear()
    return item
  }
}

function tidOf(item: ItemData): number {
  return item.tid
}
