/*
 * Builds the tables for the tree's two kinds of blessing, the general one and the one for each
 * job, together with the skills that the job blessings teach. Both kinds run over the same
 * `levels`, and skills are found by ids computed from job, place and level. The bare imports make
 * the modules for attributes, money, props and skills run before these tables are defined.
 */
import { TplType } from '#game/base/tpl/TplType'
import { gain, prop, round } from '../../goods'
import { defineSkillLines, LINE_TOP, type SkillLine } from '../../skillLines'
import { defineTable, text } from '../../table'
import '../attributes'
import '../money'
import '../props'
import '../skills'

const TOP = 60
/**
 * Level 0 has a row as well, for a blessing not yet raised; hence `TOP + 1` entries. Its gains and
 * prices are zero.
 */
const levels = Array.from({ length: TOP + 1 }, (_, id) => id)
const jobs = [1, 2, 3, 4, 5, 6]

/** Every row names the same types, also those that it adds nothing to. */
const adds = (attack: number, health: number, defence: number) =>
  [attack, health, defence].map((value, index) => `${index + 1}:${Math.round(value)}`).join('#')

// Level 10 adds 3, 30 and 1.5, which is written as `1:3#2:30#3:2` after rounding.
defineTable(
  TplType.TreeBlessing,
  levels.map(id => ({
    id,
    Addition: id ? adds(2 + id / 10, 20 + id, 1 + id / 20) : adds(0, 0, 0),
    consume: id ? gain({ treeDew: round(10 * id ** 1.8) }) : '0',
    lvMax: id,
  })),
  { Addition: 'attrs', consume: 'items' },
)

/** What matters to each job: attack, health, defence. */
const shares: Record<number, [number, number, number]> = {
  1: [1.2, 1, 1],
  2: [1.5, 0.7, 0.7],
  3: [1.4, 0.8, 0.8],
  4: [0.5, 1.6, 1.8],
  5: [1, 1, 1],
  6: [0.8, 1.2, 1.2],
}
/**
 * The price in growth rings of one level of a job blessing. Both the upgrade price and the refund
 * come from here, so they can't drift apart.
 */
const ringsFor = (id: number) => round(5 * id ** 1.3)

defineTable(
  TplType.TreeCampBl,
  levels.map(id => {
    // The gain before a job's shares are applied. At level 40 it is 8, 90 and about 4.67; job 2
    // makes 12, 63 and 3 of it.
    const [attack, health, defence] = [3 + id / 8, 30 + id * 1.5, 2 + id / 15]
    const gifts = jobs.map(job => {
      const [a, h, d] = shares[job]!
      return [`job${job}`, id ? adds(attack * a, health * h, defence * d) : adds(0, 0, 0)] as const
    })
    // Adds up the prices of levels 1 to `id`, so a reset gives back each ring spent. Level 0 is
    // left out as it costs nothing.
    const spent = levels.slice(1, id + 1).reduce((sum, step) => sum + ringsFor(step), 0)
    return {
      id,
      ...(Object.fromEntries(gifts) as Record<`job${number}`, string>),
      lvMax: id,
      upgradecon: id ? prop.growthRing(ringsFor(id)) : '0',
      resetcon: id ? gain({ shards: 100 }) : '0',
      resetre: id ? prop.growthRing(spent) : '0',
    }
  }),
  { job1: 'attrs', job2: 'attrs', job3: 'attrs', job4: 'attrs', job5: 'attrs', job6: 'attrs', upgradecon: 'items' },
)

/**
 * Outer order is the job, inner order the place of the skill. Both go into the ids, so lines can't
 * be swapped freely.
 */
const lines: SkillLine[][] = [
  [
    ['刀背敲壳', '再硬的壳，也怕认真的人。', 'crab-claw_red', { 16: 300 }],
    ['手上有茧', '烫？没感觉。', 'fist_orange', { 17: 300 }],
    ['大火快炒', '三十秒出锅，慢一秒都不行。', 'flame_red', { 8: 200 }],
    ['一刀不剩', '案板上干干净净。', 'meat-cleaver_gold', { 30: 500 }],
  ],
  [
    ['添柴', '火不旺，是柴没到位。', 'wood-pile_brown', { 16: 300 }],
    ['香飘十里', '躲得过人，躲不过味道。', 'steam_cream', { 10: 250 }],
    ['一锅端', '谁也别想单独点菜。', 'cauldron_purple', { 8: 200 }],
    ['最后一把糖', '甜到心里，也烫到心里。', 'sugar-cane_pink', { 30: 500 }],
  ],
  [
    ['挑刺', '鱼身上的，话里的，都挑得出来。', 'fishbone_blue', { 5: 250 }],
    ['小碎步', '端着汤也能跑。', 'run_cyan', { 19: 300 }],
    ['手起签落', '每一块肉都在正中间。', 'barbecue_orange', { 8: 200 }],
    ['专拣肥的', '懂行的人，第一筷就看得出来。', 'bullseye_gold', { 30: 500 }],
  ],
  [
    ['厚锅底', '糊了三十年，越糊越厚。', 'cooking-pot_dark', { 18: 400 }],
    ['好胃口', '吃得多，站得稳。', 'stomach_pink', { 17: 400 }],
    ['隔热手套', '世上没有端不动的砂锅。', 'gloves_orange', { 9: 200 }],
    ['心宽', '睡一觉再说。', 'pillow_cream', { 14: 300 }],
  ],
  [
    ['文火', '不急，总会烂的。', 'candle-flame_gold', { 13: 300 }],
    ['看人下菜', '你爱吃什么，我比你清楚。', 'eyeball_cyan', { 10: 250 }],
    ['先喝口汤', '自己暖了，才好办事。', 'bowl-of-rice_blue', { 17: 300 }],
    ['迷魂汤', '多喝两碗，就不想走了。', 'bubbling-bowl_purple', { 8: 200 }],
  ],
  [
    ['多盛一勺', '勺子一抖，是往上抖。', 'ladle_gold', { 12: 300 }],
    ['细嚼慢咽', '活得久的人都这么吃。', 'tooth_cream', { 17: 300 }],
    ['姜茶', '什么寒气都进不来。', 'teapot_orange', { 14: 300 }],
    ['一张大圆桌', '坐下来，就是一家人。', 'round-table_red', { 9: 200 }],
  ],
]
/**
 * Job 2, place 3 gives 3230. The steps of a line are added to that, so a line has room for nine
 * before it runs into the next.
 */
const lineId = (job: number, place: number) => 3000 + job * 100 + place * 10

defineSkillLines(
  new Map(lines.flatMap((own, job) => own.map((line, place) => [lineId(job + 1, place + 1), line] as const))),
  '在世界之树下提升职业祝福',
)

// The row id is job, place and a level of three digits: 23024 is job 2, place 3, level 24. A skill
// gains a step every 12 levels, so this row points to 3230 + 3, unless `LINE_TOP` is lower.
defineTable(
  TplType.TreeSkill,
  jobs.flatMap(job =>
    [1, 2, 3, 4].flatMap(place =>
      levels.map(id => ({
        id: Number(`${job}${place}${String(id).padStart(3, '0')}`),
        skillID: lineId(job, place) + Math.min(LINE_TOP, 1 + Math.floor(id / 12)),
      })),
    ),
  ),
  { skillID: TplType.Skill },
)
// The ids join job and place: 33 is the third skill of job 3, learned at level 30. The text below
// names the same four levels and has to change with them.
defineTable(
  TplType.TreeSkillLock,
  jobs.flatMap(vocation =>
    [5, 15, 30, 45].map((lv, index) => ({ id: vocation * 10 + index + 1, vocation, lv, skillPos: index + 1 })),
  ),
)

text(
  '世界树祝福用<color=#ffb04a>涓流之息</color>提升，所有食灵都变强，还会提高职业祝福的上限。<br/>职业祝福用<color=#ffb04a>年轮薄片</color>提升，只照顾一种职业，5、15、30、45级各学会一个技能。<br/>职业祝福可以重置，薄片一片不少。',
  750005,
)
