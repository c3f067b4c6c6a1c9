/** An item as an item string or the server names it. */
export interface ItemRecord {
  /** A kind of `ItemType`. */
  type: number
  tid: number
  num?: number
  /** Only what a player owns has one. */
  uid?: string
}

/** Worn gear and gear of one kind come without their kind. */
export type GearRecord = Omit<ItemRecord, 'type'> & { type?: number }

export interface EquipRecord extends GearRecord {
  level?: number
  exp?: number
  grade?: number
  /** The hero tid that the grade is bound to, 0 for none. */
  gradeHeroTid?: number
  campMark?: number
  /** The same, in what players show each other: a copy of their `EquipData`. */
  camp?: number
}

export interface PropRecord extends ItemRecord {
  expireTime?: number
}

export interface BadgeAttrs {
  attrIds?: number[]
  levelAttrIds?: number[]
  skillIds?: number[]
}

export interface BadgeRecord extends GearRecord, BadgeAttrs {
  exp?: number
  reCast?: BadgeAttrs
  lock?: boolean
  chooseLuckySkills?: number[]
}

export interface SpicesAttr {
  type: number
  level: number
}

export interface SpicesRecord extends GearRecord {
  exp?: number
  level?: number
  randomAttrs?: Record<string, SpicesAttr>
  randomAttrsTemp?: Record<string, SpicesAttr>
  randomNum?: number
}

export interface FurnitureRecord extends GearRecord {
  level?: number
  exp?: number
  camp?: number
  job?: number
  heroProtoId?: number
  campAttrStr?: string
  jobAttrStr?: string
  heroAttrStr?: string
}

export interface TreasureRecord extends GearRecord {
  herosOn?: string[]
}

export interface VehicleRecord extends GearRecord {
  level?: number
}

export interface HeroBaseRecord {
  uid: string
  tid: number
  level: number
  grade: number
  shareLevel?: number
  shareGrade?: number
}

export interface HeroLock {
  ownerUid: string
  heroFight?: boolean
  heroReplace?: boolean
  heroShare?: boolean
  manual?: boolean
}

export interface HeroTalent {
  /** Slot to talent. */
  map: Record<string, number>
  /** Slots that are unlocked. */
  mapPos: Record<string, boolean>
  /** What the server puts back into the slots when the player joins a guild again. */
  asleep?: Record<string, number>
}

export interface HeroRecord extends ItemRecord, Partial<Omit<HeroBaseRecord, 'uid' | 'tid'>> {
  skin?: number
  equipsOn?: { equipMap?: Record<string, EquipRecord> }
  fairiesOn?: { fairyMap?: Record<string, GearRecord> }
  treasuresOn?: { treasureMap?: Record<string, TreasureRecord> }
  runesOn?: { runeMap?: Record<string, BadgeRecord> }
  spicesOn?: { spiceMap?: Record<string, SpicesRecord> }
  talentOn?: HeroTalent
  lock?: HeroLock | null
}
