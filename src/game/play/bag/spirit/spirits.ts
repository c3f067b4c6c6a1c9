import type { HeroData } from '#game/base/data/bag/HeroData'
import type { SpiritData } from '#game/base/data/bag/items'
import type { SpiritRow } from '#game/base/data/rows/items'
import type { SkillRow } from '#game/base/data/rows/skills'
import { rowsBy } from '#game/base/tpl/groups'
import { TplType } from '#game/base/tpl/TplType'
import { Game } from '#game/Game'
import type { SpiritRef } from './messages'

/** What the windows of one spirit are opened with. */
export interface SpiritArgs {
  spiritData: SpiritData
  /** Who wears it; nobody while it lies in the bag. */
  heroData?: HeroData | null
}

/** Heroes have one place for a spirit. */
export const SLOT = 1

/** How requests name the spirit. */
export function refTo({ spiritData, heroData }: SpiritArgs): SpiritRef {
  const fairyUid = spiritData.uid!
  return heroData ? { heroUid: heroData.uid!, pos: SLOT, fairyUid } : { fairyUid }
}

const chainOf = rowsBy(TplType.Spirit, 'proId')

/** The row that brings the next skill, or a higher one; undefined when there is none to come. */
export const nextSkillRow = ({ proId, skill }: SpiritRow): SpiritRow | undefined =>
  chainOf(proId ?? 0).find(row => (row.skill ?? 0) > (skill ?? 0))

export const skillOf = ({ skill }: SpiritRow): SkillRow | null =>
  skill ? Game.tpl.getInfo(TplType.Skill, skill) : null

export const bestFirst = (a: SpiritData, b: SpiritData): number => b.tid - a.tid
