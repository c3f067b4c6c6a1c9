/*
 * Defines kinds of items by pairing ItemData with a template table each: the base class calls
 * queryTpl when no row is cached, so a new tid leads to a new lookup. The constructors for gear,
 * furniture and vehicles let ofKind fill in a missing type first, because the base constructor
 * throws without one, and then copy their extra fields. Wealth, fragments and props need records
 * that bring their type.
 */
import { TplType } from '#game/base/tpl/TplType'
import { ItemType } from '#game/base/util/def/Type'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'
import type {
  EquipRow,
  FragmentRow,
  FurnitureRow,
  PropRow,
  SpiritRow,
  TreasureRow,
  VehicleRow,
  WealthRow,
} from '../rows/items'
import { ItemData, ofKind } from './ItemData'
import type { EquipRecord, FurnitureRecord, GearRecord, PropRecord, TreasureRecord, VehicleRecord } from './records'

export class WealthData extends ItemData<WealthRow> {
  override queryTpl() {
    return Game.tpl.getInfo(TplType.Wealth, this.tid)
  }
}

export class FragData extends ItemData<FragmentRow> {
  override queryTpl() {
    return Game.tpl.getInfo(TplType.Fragment, this.tid)
  }
}

export class PropData extends ItemData<PropRow> {
  /** When a timed prop ends; absent or 0 for one that lasts. */
  expireTime?: number

  constructor(record: PropRecord) {
    super(record)
    this.expireTime = record.expireTime
  }

  /** A gift that may be used a few times says how often it still can be. */
  override get desc(): string | number {
    const gift = Game.tpl.getInfo(TplType.PropGiftTimes, this.tid)
    if (!gift) return super.desc
    // Passes what is left as the argument for the table's text: times 5 with 2 used gives 3.
    // Without loaded counts, or without an entry for this tid, nothing counts as used.
    return LangTool.getStr(super.desc, [gift.times - (Game.data.bag.giftTimesData?.[this.tid] ?? 0)])
  }

  override queryTpl() {
    return Game.tpl.getInfo(TplType.Prop, this.tid)
  }
}

export class EquipData extends ItemData<EquipRow> {
  level?: number
  exp?: number
  grade?: number
  /** The hero tid that the grade is bound to, 0 for none. */
  gradeHeroTid?: number
  /** The camp mark. */
  camp?: number

  constructor(record: EquipRecord) {
    super(ofKind(record, ItemType.Equip))
    this.level = record.level
    this.exp = record.exp
    this.grade = record.grade
    this.gradeHeroTid = record.gradeHeroTid
    // campMark wins even when it is 0; camp is the fallback for a record in the shape of
    // getBaseData, which has no campMark.
    this.camp = record.campMark ?? record.camp
  }

  override queryTpl() {
    return Game.tpl.getInfo(TplType.Equip, this.tid)
  }

  /**
   * A new plain object without the cached row, in a shape that the constructor can read back.
   */
  getBaseData() {
    const { level, exp, grade, gradeHeroTid, camp, type, tid, uid, num } = this
    return { level, exp, grade, gradeHeroTid, camp, type, tid, uid, num }
  }
}

export class SpiritData extends ItemData<SpiritRow> {
  constructor(record: GearRecord) {
    super(ofKind(record, ItemType.Spirit))
  }

  override queryTpl() {
    return Game.tpl.getInfo(TplType.Spirit, this.tid)
  }
}

export class FurnitureData extends ItemData<FurnitureRow> {
  level?: number
  exp?: number
  /** Whom its bonuses serve, each with the attribute string of its bonus. */
  camp?: number
  job?: number
  heroProtoId?: number
  campAttrStr?: string
  jobAttrStr?: string
  heroAttrStr?: string

  constructor(record: FurnitureRecord) {
    super(ofKind(record, ItemType.Furniture))
    this.level = record.level
    this.exp = record.exp
    this.camp = record.camp
    this.job = record.job
    this.heroProtoId = record.heroProtoId
    this.campAttrStr = record.campAttrStr
    this.jobAttrStr = record.jobAttrStr
    this.heroAttrStr = record.heroAttrStr
  }

  override queryTpl() {
    return Game.tpl.getInfo(TplType.Furniture, this.tid)
  }
}

export class TreasureData extends ItemData<TreasureRow> {
  /** The heroes that wear it: several may, at once. */
  herosOn: string[]

  constructor(record: TreasureRecord) {
    super(ofKind(record, ItemType.Treasure))
    // Copied, since treasureOn in the bag pushes into this array and the caller's record must not
    // change with it.
    this.herosOn = [...(record.herosOn ?? [])]
  }

  override queryTpl() {
    return Game.tpl.getInfo(TplType.Treasure, this.tid)
  }
}

export class VehicleData extends ItemData<VehicleRow> {
  level: number

  constructor(record: VehicleRecord) {
    super(ofKind(record, ItemType.Vehicle))
    // VehicleBagData compares and subtracts levels; an undefined one would make the difference
    // NaN.
    this.level = record.level ?? 0
  }

  override queryTpl() {
    return Game.tpl.getInfo(TplType.Vehicle, this.tid)
  }

  getSortNum(): number {
    // Quality outweighs star, and star outweighs level: quality 4, star 3 and level 25 give 40325.
    // That order holds while level stays below 100 and star below 100.
    return 10000 * this.tpl.quality + 100 * this.tpl.star + this.level
  }
}
