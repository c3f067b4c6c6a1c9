import type { BattleRecord, Side } from '../record'

/** The hero whom each fighter of a side stands for; the leader stands for none. */
export function heroesByPid(play: BattleRecord, side: Side) {
  const { hs } = play[`side${side}`]
  const byUid = new Map(hs.map(({ hero }) => [hero.uid, hero]))
  return new Map(play.teamBegin[side]?.heros.map(({ pid, uid }) => [pid, byUid.get(uid)]))
}

/** The hero of a side that did most; null when nobody did anything. Of equals the first one. */
export function getMvpTid(play: BattleRecord, side: Side): number | null {
  const heroes = heroesByPid(play, side)
  let best = 0
  let tid: number | null = null
  for (const { pid, damage, heal, hurt } of play.stat?.[side]?.fighters ?? []) {
    const hero = heroes.get(pid)
    const score = 5 * damage + 2 * heal + 3 * hurt
    if (!hero || score <= best) continue
    best = score
    tid = hero.tid
  }
  return tid
}
