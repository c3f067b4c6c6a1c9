import type { HeroData } from '#game/base/data/bag/HeroData'
import type { Team, TeamGrid } from '#game/base/data/position/PositionData'
import { TplType } from '#game/base/tpl/TplType'
import { AttrTool } from '#game/base/util/tool/AttrTool'
import { HeroTool } from '#game/base/util/tool/HeroTool'
import { Game } from '#game/Game'

/** A list of teams, or none. */
export type Teams = readonly Team[] | null | undefined

/** The owned heroes of a team. */
export const heroesOf = (grids: readonly TeamGrid[]): HeroData[] =>
  grids.flatMap(({ uid }) => Game.data.bag.hero.getItem(uid) ?? [])

export const campsOf = (grids: readonly TeamGrid[]): number[] => heroesOf(grids).map(({ tpl }) => tpl.camp)

/** The number of the first team of which it is true, or -1. */
export const teamWhere = (teams: Teams, holds: (team: Team) => boolean): number => teams?.find(holds)?.posNum ?? -1

/** Skills aren't counted. */
export function powerOfGrids(grids: readonly TeamGrid[], haloType = 0): number {
  const haloAttr = haloType ? Game.data.player.haloData.getUpAttr(haloType) : undefined
  return sum(heroesOf(grids), hero => AttrTool.attrDic2CP(HeroTool.getAttrCP(hero, { haloAttr }).attr))
}

/** What the heroes are by themselves. */
export function rawPowerOfGrids(grids: readonly TeamGrid[]): number {
  return sum(heroesOf(grids), hero => AttrTool.attrDic2CP(HeroTool.getRawAttrCP(hero).attr))
}

const sum = (heroes: readonly HeroData[], power: (hero: HeroData) => number) =>
  heroes.reduce((total, hero) => total + Math.floor(power(hero)), 0)

/** The cells that a layout opens, in its own order. */
export function cellsOf(layout: number): number[] {
  const row = Game.tpl.getInfo(TplType.PositionBase, layout)
  return row ? String(row.positions).split('#').map(Number) : []
}
