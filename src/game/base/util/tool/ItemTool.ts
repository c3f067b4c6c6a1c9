import { SpriteFrame } from '#engine'
import { BadgeData } from '#game/base/data/bag/BadgeData'
import { HeroData } from '#game/base/data/bag/HeroData'
import { ItemData } from '#game/base/data/bag/ItemData'
import {
  EquipData,
  FragData,
  FurnitureData,
  PropData,
  SpiritData,
  TreasureData,
  VehicleData,
  WealthData,
} from '#game/base/data/bag/items'
import type { ItemRecord } from '#game/base/data/bag/records'
import { SpicesData } from '#game/base/data/bag/SpicesData'
import { ItemType } from '#game/base/util/def/Type'
import { Game } from '#game/Game'
import { BadgeTipMan } from '#game/play/bag/badge/BadgeTipMan'
import { EquipTipMan } from '#game/play/bag/equip/EquipTipMan'
import { FragTipMan } from '#game/play/bag/frag/FragTipMan'
import { PropTipMan } from '#game/play/bag/prop/PropTipMan'
import { SpicesTipMan } from '#game/play/bag/spices/SpicesTipMan'
import { SpiritTipMan } from '#game/play/bag/spirit/SpiritTipMan'
import { TreasureTipMan } from '#game/play/bag/treasure/TreasureTipMan'
import { WealthTipMan } from '#game/play/bag/wealth/WealthTipMan'
import { FurnitureTipsMan } from '#game/play/heroRoom/FurnitureTipsMan'
import { VehicleTipMan } from '#game/play/master/vehicle/VehicleTipMan'

/** A table cell or text that names items; a number is a cell that holds nothing but "0" or a kind. */
type ItemText = string | number | null | undefined

const kinds: Readonly<Record<number, new (record: ItemRecord) => ItemData>> = {
  [ItemType.Wealth]: WealthData,
  [ItemType.Hero]: HeroData,
  [ItemType.Equip]: EquipData,
  [ItemType.Prop]: PropData,
  [ItemType.Frag]: FragData,
  [ItemType.Badge]: BadgeData,
  [ItemType.Spices]: SpicesData,
  [ItemType.Spirit]: SpiritData,
  [ItemType.Furniture]: FurnitureData,
  [ItemType.Treasure]: TreasureData,
  [ItemType.Vehicle]: VehicleData,
}

const openTip: Readonly<Record<number, (item: ItemData) => void>> = {
  [ItemType.Wealth]: item => WealthTipMan.getIns().open({ wealthData: item }),
  [ItemType.Equip]: item => EquipTipMan.getIns().open({ equipData: item as EquipData }),
  [ItemType.Prop]: item => PropTipMan.getIns().open({ propData: item as PropData }),
  [ItemType.Frag]: item => FragTipMan.getIns().open({ propData: item as FragData }),
  [ItemType.Badge]: item => BadgeTipMan.getIns().open({ badgeData: item as BadgeData }),
  [ItemType.Spices]: item => SpicesTipMan.getIns().open({ spicesData: item as SpicesData }),
  [ItemType.Spirit]: item => SpiritTipMan.getIns().open({ spiritData: item as SpiritData }),
  [ItemType.Furniture]: item => FurnitureTipsMan.getIns().open({ FurData: item }),
  [ItemType.Treasure]: item => TreasureTipMan.getIns().open({ treasureData: item as TreasureData }),
  [ItemType.Vehicle]: item => VehicleTipMan.getIns().open({ vehicleData: item as VehicleData }),
}

/** Kinds that no bag holds: any hero, or star-up prop, of a star (and camp). */
export const VirtualType = {
  HeroByStar: 11,
  HeroByCampStar: 12,
  LightDarkHeroByStar: 15,
  FourCampHeroByStar: 17,
  FourCampPropByStar: 18,
} as const

/** The prop that stands for a virtual kind in windows; `VirtualHero` says by its tid what it asks for. */
const virtualTid: Readonly<Record<number, (n: number) => number>> = {
  [VirtualType.HeroByStar]: n => 999000 + 10 * n,
  [VirtualType.HeroByCampStar]: n => 999000 + n,
  [VirtualType.LightDarkHeroByStar]: n => 9000056 + 10000 * n,
  [VirtualType.FourCampHeroByStar]: n => 9001234 + 10000 * n,
  [VirtualType.FourCampPropByStar]: n => 9100056 + 10000 * n,
}

function starOf({ tpl }: HeroData): number {
  return tpl.star
}

function starAndCamp({ tpl }: { tpl: { star?: number | null; camp?: number | null } }): number {
  return 10 * (tpl.star ?? 0) + (tpl.camp ?? 0)
}

function heroesOf(star: number, camps: readonly number[]): number {
  return camps.reduce((sum, camp) => sum + Game.data.bag.hero.grouped(starAndCamp, 10 * star + camp).length, 0)
}

/** Items are written "kind:tid:count#kind:tid:count"; the count may be missing. */
export class ItemTool {
  /** The item that a record describes, of its own class. */
  static getData(record: ItemRecord): ItemData {
    return new (kinds[record.type] ?? ItemData)(record)
  }

  static getDatas(records: readonly ItemRecord[]): ItemData[] {
    return records.map(ItemTool.getData)
  }

  static toData(text: string): ItemData {
    return ItemTool.getData(ItemTool.parseItemStr(text))
  }

  static toDatas(text: ItemText): ItemData[] {
    return ItemTool.getDatas(ItemTool.splitStr2Arr(text))
  }

  static splitStr2Arr(text: ItemText, sep1 = '#', sep2 = ':'): ItemRecord[] {
    if (!text) return []
    return String(text)
      .split(sep1)
      .map(entry => ItemTool.parseItemStr(entry, sep2))
  }

  static parseItemStr(text: string, sep = ':'): ItemRecord {
    const [type, tid, num] = text.split(sep)
    const record: ItemRecord = { type: Number.parseInt(type, 10), tid: Number.parseInt(tid, 10) }
    if (num) record.num = Number.parseInt(num, 10)
    ItemTool.parseItem(record)
    return record
  }

  /** Turns a virtual kind into the prop that stands for it. */
  static parseItem(record: ItemRecord): void {
    const toTid = virtualTid[record.type]
    if (!toTid) return
    record.type = ItemType.Prop
    record.tid = toTid(record.tid)
  }

  /** Adds to the target what the list holds; records that are new to it are shared. */
  static mergeItems(target: ItemRecord[], list: readonly ItemRecord[]): void {
    for (const record of list) {
      const same = target.find(({ type, tid }) => type === record.type && tid === record.tid)
      if (same) same.num = (same.num ?? 0) + (record.num ?? 0)
      else target.push(record)
    }
  }

  static numItems(list: readonly ItemRecord[], factor: number): void {
    for (const record of list) if (record.num !== undefined) record.num *= factor
  }

  /** Whether the player owns all of a cost. */
  static checkEnough(cost: ItemText): boolean {
    if (!cost || cost === '0') return true
    return String(cost).split('#').every(ItemTool.checkEnoughSingle)
  }

  static checkEnoughSingle(entry: string): boolean {
    const [type, tid, num] = entry.split(':')
    return ItemTool.getNumByType(Number.parseInt(type, 10), tid) >= Number.parseInt(num, 10)
  }

  static getItemName(record: ItemRecord): string | number {
    return ItemTool.getData(record).name
  }

  static getNumByType(type: number, tid: number | string): number {
    switch (type) {
      case VirtualType.HeroByStar:
        return ItemTool.getNumBy11(tid)
      case VirtualType.HeroByCampStar:
        return ItemTool.getNumBy12(tid)
      case VirtualType.LightDarkHeroByStar:
        return ItemTool.getNumBy15(tid)
      case VirtualType.FourCampHeroByStar:
        return ItemTool.getNumBy17(tid)
      case VirtualType.FourCampPropByStar:
        return ItemTool.getNumBy18(tid)
      default:
        return type <= ItemType.Spirit || type === ItemType.Vehicle ? Game.data.bag.getNum(type, tid) : 0
    }
  }

  static getNumByItemStr(entry: string): number {
    const [type, tid] = entry.split(':')
    return ItemTool.getNumByType(Number.parseInt(type, 10), tid)
  }

  static getNumBy11(star: number | string): number {
    return Game.data.bag.hero.grouped(starOf, Number(star)).length
  }

  static getNumBy12(starAndCamp: number | string): number {
    return heroesOf(Math.floor(Number(starAndCamp) / 10), [Number(starAndCamp) % 10])
  }

  static getNumBy15(star: number | string): number {
    return heroesOf(Number(star), [5, 6])
  }

  static getNumBy17(star: number | string): number {
    return heroesOf(Number(star), [1, 2, 3, 4])
  }

  static getNumBy18(star: number | string): number {
    const { prop } = Game.data.bag
    return [1, 2, 3, 4]
      .flatMap(camp => prop.grouped(starAndCamp, 10 * Number(star) + camp))
      .reduce((sum, { num }) => sum + (num ?? 1), 0)
  }

  /** Opens what a tap on an item opens; heroes have no tip. */
  static itemClick(item: ItemData | string): void {
    if (typeof item === 'string') item = ItemTool.toData(item)
    openTip[item.type]?.(item)
  }

  /** The small picture of an icon, when there is one. */
  static autoSmallItemIcon(path: string): string {
    return Game.res.has(`${path}S`, SpriteFrame) ? `${path}S` : path
  }

  /** Whether a change notice of the bag touches one of the items. */
  static checkItemChange(
    items: string | readonly ItemRecord[] | null | undefined,
    change: { type: number; list?: readonly number[] },
  ): boolean {
    if (!items || !change.list) return false
    const records = typeof items === 'string' ? ItemTool.splitStr2Arr(items) : items
    return records.some(({ type, tid }) => type === change.type && change.list!.includes(tid))
  }
}
