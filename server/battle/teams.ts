import { TplType } from '#game/base/tpl/TplType'
import type { PlayerSnapshot } from '#game/play/battle/record'
import { matchFor, memberOf } from '../../content/enemies'
import { enemyAt, gradeAt } from '../../content/stars'
import '../../content/tables/heroes'
import '../../content/tables/line-ups'
import '../../content/tables/story/stages'
import { rowOf } from '../rows'
import { powerOfHeroes } from '../strength'
import type { FightSetup, SideSetup } from './fight'
import type { FighterSetup } from './fighter'

/** What players see of enemies: the power of a team that is a match for them, to compare with their own. */
const powerShown = (fighters: readonly FighterSetup[]) => matchFor(powerOfHeroes(fighters.map(({ hero }) => hero)))

/** A side that no player stands behind. */
export function nobody(name: string, fighters: FighterSetup[]): SideSetup {
  const power = powerShown(fighters)
  const snapshot: PlayerSnapshot = { base: { name, sex: 0, power, level: 1 }, unreal: true }
  return { snapshot, fighters }
}

/** "11:2#12:1": an instance and its slot. */
const pairs = (text: string) => text.split('#').map(entry => entry.split(':').map(Number) as number[])

export function fixedTeam(id: number): FighterSetup[] {
  return pairs(rowOf(TplType.StaticInstance, id).positions).map(([instance, pos]) => {
    const { heroId: tid, level } = rowOf(TplType.HeroInstance, instance!)
    const grade = gradeAt(level, rowOf(TplType.Hero, tid).star)
    return { hero: { uid: `team${id}-${instance}`, tid, level, grade }, pos: pos! }
  })
}

/** The enemies of a stage: "…&阵容=slot:character:level:skin#…". */
export function stageTeam(enemy: string): FighterSetup[] {
  const list = /阵容=([^&]*)/.exec(enemy)?.[1]
  if (!list) throw new Error(`No line-up in "${enemy}"`)
  return pairs(list).map(([pos, protoId, level]) => {
    const hero = { uid: `enemy${pos}`, ...enemyAt(memberOf(protoId!), level!) }
    return { hero, pos: pos! }
  })
}

/** A line-up as tables write it, either way. */
export const powerOfCode = (code: string): number => {
  const fixed = /静态实例=(\d+)/.exec(code)
  return powerShown(fixed ? fixedTeam(Number(fixed[1])) : stageTeam(code))
}

const MAIN_STORY = 1000

/** The fight for a stage of the main story. */
export function stageFight(stage: number, attackers: SideSetup): Pick<FightSetup, 'story' | 'sides'> {
  const { chapterName, section, enemy } = rowOf(TplType.ZhuXian, stage)
  const defenders = nobody(`${chapterName} ${section}`, stageTeam(String(enemy)))
  return { story: { funcId: MAIN_STORY, level: stage }, sides: [attackers, defenders] }
}
