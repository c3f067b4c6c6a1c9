/*
 * Turns the cast into the hero tables: a row for each star of each character, grades, levels,
 * model sizes, radar charts and greeters. Heroes and monsters share the star and grade tables,
 * while charts and greeters are for heroes alone. The rules for stars, costs and attributes come
 * from imported functions, and the code here lays their results out as rows. Rows refer to each
 * other by ids reckoned from `protoId` and star, so the same functions must be used wherever one
 * is named.
 */
import { TplType } from '#game/base/tpl/TplType'
import { type CastMember, heroes, monsters } from '../cast'
import { AWAKENS, copiesFor, othersFor } from '../fodder'
import { attrs, essence, gain, round } from '../goods'
import { campTints, pictureNames, voices } from '../looks'
import {
  baseOf,
  essencesForStar,
  goldForStar,
  gradeCap,
  gradeCaps,
  growthOf,
  heroTid,
  levelCap,
  qualityOf,
  skillLevel,
  starLevels,
  starsOf,
  TOP_LEVEL,
} from '../stars'
import { defineTable, text } from '../table'
import { skillId, suitFamily } from './skills'

const jobRoles: Record<number, string> = {
  1: '近身输出',
  2: '范围输出',
  3: '远程点杀',
  4: '顶在前面',
  5: '让人动不了',
  6: '管饱管好',
}

/**
 * The position plus one is the id in `HeroModelConfig`, from 1 for tiny to 5 for round; pests take
 * 6. The heights listed there must keep this order.
 */
const builds = ['tiny', 'slim', 'tall', 'sturdy', 'round']
/** Kitchen pests are all of one height, whatever their build. */
const PEST = builds.length + 1

/**
 * Makes one row for each star that the member can have. `prevId` and `nextId` chain a hero's rows,
 * from null at the star of birth to null at the last.
 */
function rowsOf(member: CastMember) {
  const { protoId, camp, job, bornStar, kind } = member
  const stars = starsOf(member)
  // Monsters get the same kind of rows, but no next star, no costs, no `xlSkill` and no room.
  const collectable = kind === 'hero'
  const voice = voices[member.sex === 1 ? 'boy' : 'girl']
  return stars.map(star => {
    const last = star === stars.at(-1)
    // The costs on a row are those of leaving its star, so the last star has none. `awaken` marks
    // the single star right after `AWAKENS`, and only for heroes born no higher than that. The
    // five skills are joined by `#`, each at the level that the star allows.
    return {
      id: heroTid(member, star),
      name: text(member.name),
      name1: text(member.dish),
      desc: text(member.personality),
      type: text(jobRoles[job]!),
      protoId,
      star,
      quality: qualityOf(star),
      camp,
      job,
      damage: job === 2 || job === 5 || job === 6 ? 2 : 1,
      pinji: bornStar - 1,
      ...pictureNames(protoId),
      modelConfig: kind === 'monster' ? PEST : builds.indexOf(member.build) + 1,
      voice: voice.join('#'),
      baseAttr: attrs(baseOf(member, star)),
      growAttr: attrs(growthOf(member, star)),
      skill: [0, 1, 2, 3, 4].map(index => skillId(protoId, index, skillLevel(star, index))).join('#'),
      xlSkill: collectable ? suitFamily(job) : 0,
      maxGrade: gradeCap(star),
      maxLevel: levelCap(star),
      prevId: star === bornStar ? null : heroTid(member, star - 1),
      nextId: last || !collectable ? null : heroTid(member, star + 1),
      awaken: collectable && star === AWAKENS + 1 && bornStar <= AWAKENS ? 1 : null,
      costItem: last || !collectable ? 0 : gain({ gold: goldForStar(star) }),
      costItem1: last || !collectable || !essencesForStar(star) ? 0 : essence(camp, essencesForStar(star)),
      costHero: last || !collectable ? 0 : copiesFor(member, star),
      costHero1: last || !collectable ? 0 : othersFor(member, star),
      room: collectable ? 1 : null,
    }
  })
}

const everybody = [...heroes, ...monsters]

defineTable(TplType.Hero, everybody.flatMap(rowsOf), {
  name: 'text',
  name1: 'text',
  desc: 'text',
  type: 'text',
  baseAttr: 'attrs',
  growAttr: 'attrs',
  prevId: TplType.Hero,
  nextId: TplType.Hero,
  costItem: 'items',
  costItem1: 'items',
  costHero: 'items',
  costHero1: 'items',
  modelConfig: TplType.HeroModelConfig,
  xlSkill: TplType.SkillProtoLevel,
  // The cell holds several ids in one string, so it is split to give one reference for each skill.
  skill: cell =>
    String(cell)
      .split('#')
      .map(key => ({ table: TplType.Skill, key })),
})

// The id leaves one digit for the grade: 20200 at grade 3 becomes 202003, and a grade of 10 would
// run into the next `protoId`. Grade 0 is the start, with no bonus and no cost, as `grade &&`
// yields 0 there. Grade 1 costs 5000 and 20, grade 2 12000 and 44, before rounding. Skills open
// from two up to five.
defineTable(
  TplType.HeroGrade,
  everybody.flatMap(member =>
    gradeCaps.map((maxLevel, grade) => {
      // Taken at the star of birth, so a grade's bonus is the same at whatever star the hero
      // stands.
      const base = baseOf(member, member.bornStar)
      return {
        id: member.protoId * 10 + grade,
        protoId: member.protoId,
        grade,
        attr: attrs({ 1: base[1]! * grade * 0.5, 2: base[2]! * grade * 0.5, 3: base[3]! * grade * 0.4 }),
        skillNum: Math.min(2 + grade, 5),
        maxLevel,
        costM0: grade && round(5000 * 2.4 ** (grade - 1)),
        costItem: grade && round(20 * 2.2 ** (grade - 1)),
      }
    }),
  ),
  { attr: 'attrs' },
)

/** The first levels cost next to nothing: what a few fights bring feeds a whole team. */
defineTable(
  TplType.HeroLevel,
  Array.from({ length: TOP_LEVEL }, (_, index) => {
    const level = index + 1
    // Everybody is born at the first.
    if (level === 1) return { id: level, m0: 0, heroExp: 0 }
    // At level 16 the first cost is 20 * 128 = 2560 before rounding.
    return { id: level, m0: round(20 * level ** 1.75), heroExp: round(12 * level ** 1.9) }
  }),
)

// Five builds in the order of `builds`, then the pests with 124. Halves are rounded up: 157 gives
// 79.
defineTable(
  TplType.HeroModelConfig,
  [146, 157, 169, 160, 153, 124].map((hpHeight, index) => ({
    id: index + 1,
    hpHeight,
    beatenY: Math.round(hpHeight / 2),
  })),
)

/** Enemies grow stars as they grow levels: every character has rows for all of these. */
defineTable(
  TplType.DynamicHeroLevelStar,
  starLevels.map((startLevel, index, starts) => ({
    id: index + 1,
    startLevel,
    endLevel: (starts[index + 1] ?? 1000) - 1,
    offset: index + 1,
  })),
)

/** Burst, area, healing, control, support, defence. */
const chartByJob: Record<number, number[]> = {
  1: [8, 5, 2, 3, 3, 6],
  2: [7, 9, 1, 4, 3, 2],
  3: [9, 4, 1, 3, 3, 2],
  4: [3, 4, 3, 5, 4, 9],
  5: [4, 6, 1, 9, 5, 4],
  6: [2, 2, 9, 3, 8, 5],
}

defineTable(
  TplType.HeroRadarChart,
  heroes.map(({ protoId, job, bornStar }) => {
    // Shrinks the job's values to four fifths, adds a point for each star of birth above the
    // first, and stops at 10. A 9 for somebody born with 5 stars becomes 7 + 4 = 11 and is cut to
    // 10. The cast holds as long as each job lists six values.
    const [a1, a2, a3, a4, a5, a6] = chartByJob[job]!.map(value =>
      Math.min(Math.round(value * 0.8) + bornStar - 1, 10),
    ) as [number, number, number, number, number, number]
    return { id: protoId, a1, a2, a3, a4, a5, a6, rate: 1 }
  }),
)

/** One of each camp greets everybody, so that the street has its six hours from the start. */
const neighbours = new Set([40070, 10100, 20500, 30200, 50200, 60500])

/** Who greets the player in the city. The first is there at the beginning. */
defineTable(
  TplType.HeroCoverGirl,
  heroes.map(({ protoId }, index) => ({
    id: index + 1,
    protoId,
    res: String(protoId),
    bgRes: campTints[Math.floor(protoId / 10000)]!,
    voice: voices[heroes.find(hero => hero.protoId === protoId)!.sex === 1 ? 'boy' : 'girl'].join('#'),
    noCheck: neighbours.has(protoId) ? 1 : null,
  })),
)
