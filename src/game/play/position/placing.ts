import type { Team } from '#game/base/data/position/PositionData'
import { TplType } from '#game/base/tpl/TplType'
import { Game } from '#game/Game'
import { getOneKeyHeroes, type PositionHeroEntry, type Wishes } from './oneKey'
import type { PositionHeroList } from './PositionHeroList'
import { PositionTool } from './PositionTool'
import { cellsOf } from './teams'

const BEST = 6

/** Gives a team the heroes, the layout and the leader's gear that suit it best. */
export function lineUp(team: Team, heroes: PositionHeroList, wishes: Wishes): void {
  const { heroDataList } = heroes
  const { posNum } = team
  const average = averageCp(heroDataList, posNum)
  const chosen = getOneKeyHeroes(heroDataList, PositionTool.maxNum, average, posNum, wishes)
  for (const entry of heroDataList) if (entry.team === posNum) heroes.mark(entry, -1)
  team.grids = []
  if (chosen.tid) team.tid = chosen.tid
  lendLeaderGear(team)
  placeByJob(team, chosen.heroes, heroes)
}

/** What the best heroes who could join a team are worth on average; NaN without any. */
function averageCp(entries: readonly PositionHeroEntry[], posNum: number): number {
  const best = entries
    .filter(({ inPosition, team, cp }) => cp && (!inPosition || team === posNum))
    .slice(0, BEST)
    .map(({ cp }) => cp)
  return best.reduce((sum, cp) => sum + cp, 0) / best.length
}

/** What the leader has and no team uses. */
function lendLeaderGear(team: Team): void {
  const { hallowData, haloData } = Game.data.player
  const { positionList } = PositionTool
  team.haloType ||=
    haloData.items.find(({ type, level }) => level > 0 && PositionTool.getHaloPosNum(positionList, type) < 0)?.type ?? 0
  team.hallowType ||=
    hallowData.items.find(({ type, grade }) => grade > 0 && PositionTool.getHallowPosNum(positionList, type) < 0)
      ?.type ?? 0
}

/** Heroes stand where their jobs belong. Who belongs nowhere stays out. */
function placeByJob(team: Team, picks: readonly PositionHeroEntry[], heroes: PositionHeroList): void {
  const waiting = [...picks]
  for (const cell of cellsOf(team.tid)) {
    const jobs = String(Game.tpl.getInfo(TplType.PositionOrder, cell)?.order ?? '').split('#')
    const job = jobs.map(Number).find(wanted => waiting.some(({ hero }) => hero.tpl.job === wanted))
    const index = waiting.findIndex(({ hero }) => hero.tpl.job === job)
    if (index < 0) continue
    const [entry] = waiting.splice(index, 1)
    team.grids.push({ uid: entry!.hero.uid!, pos: cell, origin: 0 })
    heroes.mark(entry!, team.posNum)
  }
}
