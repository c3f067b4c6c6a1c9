/*
 * Works out how much power each kind of upgrade adds to a hero and compares that with the same
 * hero of other people. The power is computed once as it is and once per area with that area taken
 * away; the difference is the score. Nothing is stored: each request goes through all heroes in
 * world.people again.
 */
import { MsgSrvZhuXian } from '#game/base/msg/MsgDef'
import { TplType } from '#game/base/tpl/TplType'
import type { HeroScores, ScoredArea } from '#game/play/zhuXian/strategy/messages'
import type { Feature, Player, Role } from '../../feature'
import { findHero, type OwnedHero } from '../../goods/owned'
import { refuse } from '../../refuse'
import { rowOf } from '../../rows'
import { powerOfHero } from '../../strength'

/** A hero as it would be if one thing had never been done for it. */
const without: Partial<Record<ScoredArea, (hero: OwnedHero) => OwnedHero>> = {
  // Each of these makes a copy, so the owned hero keeps what it has.
  level: hero => ({ ...hero, level: 1, grade: 0 }),
  talent: hero => ({ ...hero, talentOn: undefined }),
  equip: hero => ({ ...hero, equipsOn: undefined }),
  rune: hero => ({ ...hero, runesOn: undefined }),
  goodVibes: hero => ({ ...hero, spicesOn: undefined }),
}
/**
 * An area added to the table above is scored and sent without further changes here.
 */
const areas = Object.keys(without) as (keyof typeof without)[]

/** How much power each thing brought to a hero. */
function scoresOf(role: Role, hero: OwnedHero): Partial<Record<ScoredArea, number>> {
  const { cp } = powerOfHero(role, hero)
  // A hero of 5000 that has 4200 without its equipment scores 800 for it. Areas are removed one at
  // a time, so the scores need not add up to the whole.
  return Object.fromEntries(areas.map(area => [area, cp - powerOfHero(role, without[area]!(hero)).cp]))
}

const protoOf = ({ tid }: OwnedHero) => rowOf(TplType.Hero, tid).protoId

function compare({ role, world }: Player, hero: OwnedHero): HeroScores {
  const own = scoresOf(role, hero)
  // Counts heroes, not players: somebody who owns two of them appears twice.
  const others = world.people
    .list()
    .flatMap(other => other.heroes.filter(one => protoOf(one) === protoOf(hero)).map(one => scoresOf(other, one)))
  const entries = areas.flatMap(area => {
    const score = own[area] ?? 0
    // The own score takes part, so the maximum is never below it, even with nobody to compare.
    const best = Math.max(score, ...others.map(scores => scores[area] ?? 0))
    // Ties are not ahead: 300 against 200, 300 and 450 gives a count of 1.
    const ahead = others.filter(scores => (scores[area] ?? 0) > score).length
    return [
      [`${area}Score`, score],
      [`${area}Count`, ahead],
      [`max${area[0]!.toUpperCase()}${area.slice(1)}Score`, best],
    ]
  })
  return { heroUid: hero.uid, count: others.length, ...Object.fromEntries(entries) }
}

/** Tells players how far others got with the same hero, thing by thing. */
export const scores: Feature = {
  handlers: {
    [MsgSrvZhuXian.HeroScoreStrategyReq]: (player, { heroUid }) => {
      const hero = findHero(player.role, heroUid)
      if (!hero) refuse(player)
      else player.send(MsgSrvZhuXian.HeroScoreStrategyResp, { data: compare(player, hero) })
    },
  },
}
