import type { Team } from '#game/base/data/position/PositionData'
import { type AttrText, addText, applyRaises } from '#game/base/rules/attrs'
import { TplType } from '#game/base/tpl/TplType'
import { FuncId } from '#game/base/util/def/FuncId'
import { worldTables } from '../../content/table'
import type { Role } from '../feature'
import { teamOf } from '../features/position/formations'
import { backgroundOf, snapshotOf } from '../people'
import { features } from '../registry'
import { rowOf } from '../rows'
import { fightAttrs, heroesOf, leaderFightAttrs, powerOfTeam } from '../strength'
import type { SideSetup } from './fight'

/** A player with a team that it saved for a mode, ready to fight; without heroes if it has none there. */
export const sideOf = (role: Role, funcId: number = FuncId.ZhuXian, posNum = 1): SideSetup =>
  sideFrom(role, teamOf(role, funcId, posNum))

/** The same with a team that is saved nowhere. */
export function sideFrom(role: Role, team: Team): SideSetup {
  const attrs = fightAttrs(role, team)
  const { base } = snapshotOf(role)
  return {
    snapshot: { base: { ...base, power: powerOfTeam(role, team) } },
    fighters: heroesOf(role, team).map(hero => ({
      hero: structuredClone(hero),
      pos: team.grids.find(({ uid }) => uid === hero.uid)!.pos,
      attrs: attrs.get(hero.uid),
      bg: backgroundOf(role, rowOf(TplType.Hero, hero.tid).job),
    })),
    leader: true,
    leaderAttrs: leaderFightAttrs(role, team),
    leaderSkills: features.flatMap(({ leaderSkills }) => leaderSkills?.(role, team) ?? []),
    positionTid: team.tid,
    ...(team.hallowType && { hallow: { type: team.hallowType } }),
    ...(team.haloType && { halo: { type: team.haloType } }),
  }
}

/** The same side with attributes that all its fighters have in this fight alone. */
export function strengthened(side: SideSetup, texts: readonly AttrText[]): SideSetup {
  const fighters = side.fighters.map(fighter => {
    const attrs = { ...fighter.attrs }
    for (const text of texts) addText(attrs, text)
    return { ...fighter, attrs: applyRaises(worldTables, attrs) }
  })
  return { ...side, fighters }
}
