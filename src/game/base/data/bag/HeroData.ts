/*
 * Holds a hero's state as a record tells it and builds an object for every piece of gear it wears.
 * The constructor sets type and tid through ItemData, then hands the same record to init, which
 * can also renew a hero that already exists. updateBase takes a smaller record, leaves gear,
 * talent and lock alone, and announces the change.
 */
import { MsgCliHero } from '#game/base/msg/MsgDef'
import { shownLevel } from '#game/base/rules/hero'
import { TplType } from '#game/base/tpl/TplType'
import { Game } from '#game/Game'
import type { HeroRow } from '../rows/heroes'
import { BadgeData } from './BadgeData'
import { ItemData } from './ItemData'
import { EquipData, SpiritData, TreasureData } from './items'
import type { HeroBaseRecord, HeroLock, HeroRecord, HeroTalent } from './records'
import { SpicesData } from './SpicesData'

/** Items by the slot that holds them. */
export type Worn<T> = Record<string, T>

/**
 * Builds a new object per record under the same slot; without a map the result is an empty object,
 * so a slot can be looked up without testing the dictionary first.
 */
function wear<R, T>(map: Record<string, R> | undefined, kind: new (record: R) => T): Worn<T> {
  return Object.fromEntries(Object.entries(map ?? {}).map(([slot, record]) => [slot, new kind(record)]))
}

export class HeroData extends ItemData<HeroRow> {
  level!: number
  grade!: number
  /** Lent by the world tree; 0 or absent for none. */
  shareLevel?: number
  shareGrade?: number
  skin?: number
  equipDic!: Worn<EquipData>
  badgeDic!: Worn<BadgeData>
  spicesDic!: Worn<SpicesData>
  /** Spirit and treasure stand in slot 1. */
  spiritDic!: Worn<SpiritData>
  treasureDic!: Worn<TreasureData>
  talent?: HeroTalent
  lock?: HeroLock | null

  constructor(record: HeroRecord) {
    super(record)
    this.init(record)
  }

  /** Takes over a whole record, worn gear included. */
  init(record: Omit<HeroRecord, 'type' | 'tid'> & { tid?: number }): void {
    // During construction the tid already matches, so this matters when init is called again. A
    // missing or 0 tid keeps the present one.
    if (record.tid && record.tid !== this.tid) this.updateTid(record.tid)
    this.level = record.level ?? 0
    this.grade = record.grade ?? 0
    this.shareLevel = record.shareLevel
    this.shareGrade = record.shareGrade
    this.skin = record.skin
    this.equipDic = wear(record.equipsOn?.equipMap, EquipData)
    this.spiritDic = wear(record.fairiesOn?.fairyMap, SpiritData)
    this.treasureDic = wear(record.treasuresOn?.treasureMap, TreasureData)
    this.badgeDic = wear(record.runesOn?.runeMap, BadgeData)
    this.spicesDic = wear(record.spicesOn?.spiceMap, SpicesData)
    this.talent = record.talentOn
    this.lock = record.lock
  }

  override queryTpl() {
    return Game.tpl.getInfo(TplType.Hero, this.tid)
  }

  updateBase(record: HeroBaseRecord): void {
    this.level = record.level
    this.grade = record.grade
    this.shareLevel = record.shareLevel
    this.shareGrade = record.shareGrade
    // Level, grade and tid are in place before either message goes out. A changed tid is told
    // first; the base change follows in both cases.
    if (record.tid !== this.tid) {
      this.updateTid(record.tid)
      Game.msg.sendCli(MsgCliHero.TidChange, { uid: record.uid })
    }
    Game.msg.sendCli(MsgCliHero.BaseChange, { uid: record.uid })
  }

  get showLevel(): number {
    return shownLevel(this)
  }

  get showGrade(): number {
    // A 0 falls through as well: shareGrade 0 and grade 5 give 5, while shareGrade 7 and grade 9
    // give 7.
    return this.shareGrade || this.grade
  }
}
