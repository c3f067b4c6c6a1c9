/*
 * Models a badge in the bag or on a hero and rates it with a score. The constructor and the
 * `updata` methods copy values from a server record into the fields. The score is worked out when
 * a record comes in and kept in `scoreNum`, so changing the id lists by themselves leaves it as it
 * was.
 */
import { TplType } from '#game/base/tpl/TplType'
import { ItemType } from '#game/base/util/def/Type'
import { Game } from '#game/Game'
import type { BadgeRow } from '../rows/items'
import { ItemData } from './ItemData'
import type { BadgeAttrs, BadgeRecord } from './records'

/** What a badge's attributes and skills are worth; nothing for a record without attributes. */
export function badgeScore({ attrIds, skillIds, levelAttrIds }: BadgeAttrs): number | undefined {
  if (!attrIds) return undefined
  let score = 0
  // Own and level attributes count alike, and an id without a row adds 0.
  for (const id of [...attrIds, ...(levelAttrIds ?? [])]) score += Game.tpl.getInfo(TplType.BadgeAtt, id)?.score ?? 0
  for (const id of skillIds ?? []) score += Game.tpl.getInfo(TplType.BadgeSkillScore, id)?.score ?? 0
  // Rounds up once, after adding: 1.2 and 1.3 make 2.5 and so 3, where rounding each would make 4.
  return Math.ceil(score)
}

export class BadgeData extends ItemData<BadgeRow> {
  /** Its own attributes, and those that its levels gained. */
  attrIds?: number[]
  levelAttrIds?: number[]
  skillIds?: number[]
  exp?: number
  /** The result of a recast that is not taken over yet. */
  reCast?: BadgeAttrs
  lock?: boolean
  chooseLuckySkills?: number[]
  scoreNum?: number

  constructor(record: BadgeRecord) {
    // Writes the type into the caller's record as well, not just into the copy that goes to
    // `super`.
    record.type = ItemType.Badge
    super({ ...record, type: ItemType.Badge })
    this.attrIds = record.attrIds
    this.levelAttrIds = record.levelAttrIds
    this.skillIds = record.skillIds
    this.exp = record.exp
    this.reCast = record.reCast
    this.lock = record.lock
    this.chooseLuckySkills = record.chooseLuckySkills
    this.updataScore(record)
  }

  override queryTpl() {
    return Game.tpl.getInfo(TplType.Badge, this.tid)
  }

  updataLock(record: Pick<BadgeRecord, 'lock'>): void {
    this.lock = record.lock
  }

  updataScore(record: BadgeAttrs): void {
    // Reads the record and not this badge's fields, so the record must bring all three id lists.
    this.scoreNum = badgeScore(record)
  }

  /** Takes everything but the lock. */
  updataAll(record: BadgeRecord): void {
    // Each step overwrites, so an optional field that the record lacks, such as `reCast`, is
    // cleared here. Callers need to pass a full record.
    this.updataSkillIds(record)
    this.updataLevelAttrIds(record)
    this.updataAttrIds(record)
    this.updataExp(record)
    this.updataTid(record)
    this.updataReCast(record)
    this.updataChooseLuckySkills(record)
    this.updataScore(record)
  }

  updataSkillIds(record: BadgeRecord): void {
    this.skillIds = record.skillIds
  }

  updataLevelAttrIds(record: BadgeRecord): void {
    this.levelAttrIds = record.levelAttrIds
  }

  updataAttrIds(record: BadgeRecord): void {
    this.attrIds = record.attrIds
  }

  updataExp(record: BadgeRecord): void {
    this.exp = record.exp
  }

  updataTid(record: BadgeRecord): void {
    this.updateTid(record.tid)
  }

  updataReCast(record: BadgeRecord): void {
    this.reCast = record.reCast
  }

  updataChooseLuckySkills(record: BadgeRecord): void {
    this.chooseLuckySkills = record.chooseLuckySkills
  }
}
