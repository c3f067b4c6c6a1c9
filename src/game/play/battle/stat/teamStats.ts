/*
 * Works out what one side did in a fight, ready for the statistics cells. The fighters of the
 * record are split into the leader and the heroes by their pids, and every entry carries the same
 * totals of the side.
 */
import { heroesByPid } from '../over/mvp'
import type { BattleRecord, FighterStat, LeaderGear, PlayerSnapshot, Side, SideRecord } from '../record'
import { stageOf } from '../stage'

type Figures = Omit<FighterStat, 'pid'> & { pid?: number }

/** What one fighter did, beside what its whole side did. */
export interface FighterEntry {
  stat: Figures
  heroData?: SideRecord['hs'][number]['hero']
  totalDamage: number
  totalHeal: number
  totalHurt: number
}

export interface TeamStats {
  snapshot: PlayerSnapshot
  hallow?: LeaderGear | null
  halo?: LeaderGear | null
  win: boolean
  leader: FighterEntry
  /** A stage stands in the player's place. */
  leaderName?: string
  hideHead?: boolean
  heros: FighterEntry[]
}

export function getTeamData(play: BattleRecord, side: Side): TeamStats {
  const { snapshot, hallow, halo } = play[`side${side}`]
  // Without statistics the totals are 0 and no heroes are listed.
  const fighters = play.stat?.[side]?.fighters ?? []
  const sum = (what: 'damage' | 'heal' | 'hurt') => fighters.reduce((total, fighter) => total + fighter[what], 0)
  // Counts all fighters, the leader too: with 200 for the leader and 300 and 500 for two heroes
  // the total is 1000, so the heroes' shares are 30% and 50%.
  const totals = { totalDamage: sum('damage'), totalHeal: sum('heal'), totalHurt: sum('hurt') }

  const leaderPid = play.teamBegin[side]?.leader?.pid
  const heroes = heroesByPid(play, side)
  // A pid that belongs to a hero is never taken for the leader's.
  const ofLeader = fighters.find(({ pid }) => pid === leaderPid && !heroes.get(pid))
  const stage = side === 2 && play.story ? stageOf(play.story).name : null
  return {
    snapshot,
    hallow,
    halo,
    win: play.winner === side,
    leader: { stat: ofLeader ?? { pid: leaderPid, damage: 0, heal: 0, hurt: 0 }, ...totals },
    ...(stage !== null && { leaderName: stage, hideHead: true }),
    heros: fighters.flatMap(stat => {
      const heroData = heroes.get(stat.pid)
      return heroData ? [{ stat, heroData, ...totals }] : []
    }),
  }
}
