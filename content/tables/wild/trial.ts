/*
 * Makes the tables for two kinds of trial, one fought by a single hero and one by a team, together
 * with the buffs and the prizes by rank. The solo part first works out opening level and number of
 * waves for each bout, and its two tables share that list so that they can't disagree. The team
 * part crosses four copies with three bouts and thirty waves. The list of ranks is used twice, the
 * second time for the element temple.
 */
import { TplType } from '#game/base/tpl/TplType'
import { heroes } from '../../cast'
import { crowd, lineUp } from '../../enemies'
import { attrs, essence, gain, prop, round } from '../../goods'
import type { PlaceName } from '../../looks'
import { level, opens } from '../../opening'
import { defineTable, text } from '../../table'

opens(1600, '单人试炼', level(20), 'stairs-goal_red', 600)
opens(1610, '团队试炼', level(32), 'team-idea_red', 601)

const pests = [90100, 90200, 90300, 90400, 90500]

// ---- one hero ------------------------------------------------------------------------------------

const BOUTS = 20
const places: PlaceName[] = ['arena', 'lantern', 'night', 'jar']
/** Who does well alone, by turns. */
const loners = heroes.filter(({ job, bornStar }) => [1, 4].includes(job) && bornStar >= 4).map(({ protoId }) => protoId)
const advice = ['皮厚的先上，慢慢磨', '一个人打，要能扛也能打', '对手一多，就别逞强', '挑一个不怕热的']

/**
 * The square makes later bouts open further apart, and first tells at the ninth. The eleventh
 * opens at 20 + 50 + 10 = 80, the last at 20 + 95 + 35 = 150. Waves go from 2 up to 5, reached at
 * the seventh bout.
 */
const bouts = Array.from({ length: BOUTS }, (_, index) => ({
  id: index + 1,
  openLv: 20 + 5 * index + 5 * Math.floor(index ** 2 / 50),
  /** The first two are short. */
  waves: Math.min(5, 2 + Math.floor(index / 2)),
}))

// Suggests three neighbours from the loners, moving on by one with each bout and wrapping around.
// With fewer than three loners the same hero would be named twice. Every fifth bout gives 3 star
// sand instead of 1 the first time.
defineTable(
  TplType.TrialOneSession,
  bouts.map(({ id, openLv }) => ({
    id,
    openLv,
    firstReward: gain({ shards: 40 + 5 * id }, prop.equipCrateRandom(1), prop.starSand(id % 5 ? 1 : 3)),
    sweepReward: gain({ gold: round(5000 + 1500 * id), heroExp: round(3000 + 900 * id) }, prop.starSand(1)),
    hero: [0, 1, 2].map(step => loners[(id + step) % loners.length]).join('#'),
    des: text(advice[id % advice.length]!),
  })),
  { firstReward: 'items', sweepReward: 'items', des: 'text' },
)

// The third wave of bout 12 is row 1203. Enemies start at 80% of the opening level and gain 6
// points a wave, so a fifth wave stands at 104%. They number 1, 1, 2, 2 and 3.
defineTable(
  TplType.TrialOneCheckpoint,
  bouts.flatMap(({ id, openLv, waves }) =>
    Array.from({ length: waves }, (_, at) => ({
      id: id * 100 + at + 1,
      sessionId: id,
      checkpoint: at + 1,
      bg: places[id % places.length]!,
      enemy: lineUp(crowd(pests, 1 + Math.floor(at / 2), Math.round(openLv * (0.8 + 0.06 * at)), id + at)),
    })),
  ),
  { sessionId: TplType.TrialOneSession },
)

// ---- a team --------------------------------------------------------------------------------------

const WAVES = 30
/** Waves that bring something, once. */
const paid = [10, 20, 30]
/** The first enemies of each bout, and its last ones. */
const levels = [
  [8, 55],
  [40, 150],
  [110, 300],
] as const

/** In the order of the camps. */
const copies: { name: string; place: PlaceName }[] = [
  { name: '冰霜试炼', place: 'icelake' },
  { name: '烈焰试炼', place: 'ember' },
  { name: '神木试炼', place: 'bamboo' },
  { name: '地煞试炼', place: 'dough' },
]

// The copies form a ring: 1 leads to 2, and 4 leads back to 1.
defineTable(
  TplType.TrialAllCopy,
  copies.map(({ name }, index) => ({
    id: index + 1,
    name: text(name),
    heroNum: 2,
    nextId: ((index + 1) % copies.length) + 1,
  })),
  { name: 'text' },
)

defineTable(
  TplType.TrialAllSession,
  copies.flatMap((_, index) => {
    // Highest born star first; equals keep their order in the cast. toSorted works on a copy.
    const hosts = heroes.filter(({ camp }) => camp === index + 1).toSorted((a, b) => b.bornStar - a.bornStar)
    // Each bout takes the next host, so a camp needs at least as many heroes as there are bouts,
    // or reading protoId fails.
    return levels.map((_, at) => ({
      id: (index + 1) * 10 + at + 1,
      comp: index + 1,
      session: at + 1,
      proid: hosts[at]!.protoId,
    }))
  }),
  { comp: TplType.TrialAllCopy },
)

defineTable(
  TplType.TrialAllCheckpoint,
  copies.flatMap(({ place }, index) =>
    levels.flatMap(([first, last], bout) =>
      Array.from({ length: WAVES }, (_, at) => {
        const [comp, session, wave] = [index + 1, bout + 1, at + 1]
        // Dividing by WAVES - 1 lets the first and the last wave hit the given levels exactly. In
        // the first bout wave 1 has 8, wave 15 has 31 and wave 30 has 55.
        const strength = Math.round(first + ((last - first) * at) / (WAVES - 1))
        // The three rewards stand in the order of the paid waves, so wave 20 of the second bout
        // brings 2 star candies. A fourth paid wave would need a fourth reward here. Enemies grow
        // from 2 to 5.
        return {
          id: comp * 10000 + session * 100 + wave,
          comp,
          session,
          monsterWave: wave,
          reward: paid.includes(wave)
            ? [essence(comp, 5 * session), prop.starCandy(session), gain({ shards: 200 * session })][
                paid.indexOf(wave)
              ]!
            : null,
          bg: place,
          enemy: lineUp(crowd(pests, 2 + Math.floor(at / 8), strength, index + at)),
        }
      }),
    ),
  ),
  { comp: TplType.TrialAllCopy, reward: 'items' },
)

// ---- what helps, and what comes of it ------------------------------------------------------------

const buffs: [name: string, att: Record<number, number>][] = [
  ['猛火', { 16: 1500 }],
  ['大碗', { 17: 2000 }],
  ['厚锅底', { 18: 3000 }],
  ['快手', { 19: 1000 }],
  ['花椒', { 5: 1500 }],
  ['辣油', { 30: 3000 }],
  ['锅盖', { 9: 1000 }],
  ['重油重盐', { 8: 1200 }],
  ['凉茶', { 14: 2000, 17: 800 }],
  ['油滑', { 11: 1000 }],
  ['大铁勺', { 16: 800, 8: 500 }],
  ['老火靓汤', { 12: 2000, 17: 1000 }],
]

// The id is the place in the list, so a new buff inserted in the middle would renumber those after
// it.
defineTable(
  TplType.TrialBuffSet,
  buffs.map(([name, att], index) => ({ id: index + 1, name: text(name), att: attrs(att) })),
  { name: 'text', att: 'attrs' },
)

/** Places, and their share of the prize. */
const ranks: [begin: number, end: number, share: number][] = [
  [1, 1, 10],
  [2, 2, 8],
  [3, 3, 7],
  [4, 10, 5],
  [11, 50, 3],
  [51, 100, 2],
]

// There are two sets of prizes, from day 1 and from day 31; the later one gives 3 essences a share
// instead of 2. For copy 2, places 4 to 10 from day 31 are row 214, with 200 shards, 15 essences
// and 5 star sand. The tens digit holds the set, so there is room for nine ranks.
defineTable(
  TplType.TrialRankReward,
  copies.flatMap((_, index) =>
    [1, 31].flatMap((minDay, age) =>
      ranks.map(([begin, end, share], at) => ({
        id: (index + 1) * 100 + age * 10 + at + 1,
        comp: index + 1,
        minDay,
        begin,
        end,
        reward: [gain({ shards: 40 * share }), essence(index + 1, share * (2 + age)), prop.starSand(share)].join('#'),
      })),
    ),
  ),
  { comp: TplType.TrialAllCopy, reward: 'items' },
)

// The same ranks pay less here: first place gets 100 shards and 100 marks. Places after 100 have
// no row.
defineTable(
  TplType.ElementTempleRankReward,
  ranks.map(([begin, end, share], at) => ({
    id: at + 1,
    begin,
    end,
    reward: gain({ shards: 10 * share }, prop.templeMark(10 * share)),
  })),
  { reward: 'items' },
)
