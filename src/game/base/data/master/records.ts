/** The skills of one layer of a hallow. */
export interface HallowLayer {
  /** The layer's number. */
  level: number
  /** The hallow. */
  type: number
  /** Skill numbers, 1 to 3, in the order in which they were unlocked. */
  unlockedSkills: number[]
  /** The skill in use; 0: none. */
  chooseSkill: number
}

/** A hallow that the leader owns. */
export interface HallowRecord {
  type: number
  grade: number
  /** Refinings done at this grade. */
  times: number
  skills: Record<string, HallowLayer>
}

/** A halo that the leader has woken. */
export interface HaloRecord {
  type: number
  level: number
}

/** How far the leader is as a smith of vehicles, and as their collector. */
export interface ForgeRecord {
  level: number
  exp: number
  wikiLevel: number
  wikiExp: number
}
