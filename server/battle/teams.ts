import type { TplRow } from '#game/base/tpl/rows'
import { TplType } from '#game/base/tpl/TplType'
import type { PlayerSnapshot } from '#game/play/battle/record'
import { heroes, monsters } from '../../content/cast'
import { heroTid, topStar } from '../../content/stars'
import { tables } from '../../content/table'
import '../../content/tables/heroes'
import '../../content/tables/line-ups'
import '../../content/tables/story/stages'
import { rowOf } from '../rows'
import type { FightSetup, SideSetup } from './fight'
import type { FighterSetup } from './fighter'

/** A side that no player stands behind. */
export function nobody(name: string, fighters: FighterSetup[]): SideSetup {
  const power = fighters.reduce((sum, { hero }) => sum + 60 * (hero.level ?? 1), 0)
  const snapshot: PlayerSnapshot = { base: { name, sex: 0, power, level: 1 }, unreal: true }
  return { snapshot, fighters }
}

/** "11:2#12:1": an instance and its slot. */
const pairs = (text: string) => text.split('#').map(entry => entry.split(':').map(Number) as number[])

export function fixedTeam(id: number): FighterSetup[] {
  return pairs(rowOf(TplType.StaticInstance, id).positions).map(([instance, pos]) => {
    const { heroId: tid, level } = rowOf(TplType.HeroInstance, instance!)
    return { hero: { uid: `team${id}-${instance}`, tid, level, grade: 0 }, pos: pos! }
  })
}

/** The star that an enemy of this level has, above the one it was born with. */
function starsAbove(level: number): number {
  const rows = tables.get(TplType.DynamicHeroLevelStar)!.rows as unknown as TplRow<
    typeof TplType.DynamicHeroLevelStar
  >[]
  return (rows.find(({ startLevel, endLevel }) => level >= startLevel && level <= endLevel)?.offset ?? 1) - 1
}

/** The enemies of a stage: "…&阵容=slot:character:level:skin#…". */
export function stageTeam(enemy: string): FighterSetup[] {
  const list = /阵容=([^&]*)/.exec(enemy)?.[1]
  if (!list) throw new Error(`No line-up in "${enemy}"`)
  return pairs(list).map(([pos, protoId, level]) => {
    const member = [...heroes, ...monsters].find(member => member.protoId === protoId)
    if (!member) throw new Error(`Nobody is called ${protoId}`)
    const star = Math.min(member.bornStar + starsAbove(level!), topStar(member))
    return { hero: { uid: `enemy${pos}`, tid: heroTid(member, star), level, grade: 0 }, pos: pos! }
  })
}

const MAIN_STORY = 1000

/** The fight for a stage of the main story. */
export function stageFight(stage: number, attackers: SideSetup): Pick<FightSetup, 'story' | 'sides'> {
  const { chapterName, section, enemy } = rowOf(TplType.ZhuXian, stage)
  const defenders = nobody(`${chapterName} ${section}`, stageTeam(String(enemy)))
  return { story: { funcId: MAIN_STORY, level: stage }, sides: [attackers, defenders] }
}
