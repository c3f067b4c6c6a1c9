/*
 * Generates the level rows of spirits and treasures, plus the passive skill that the spirits
 * share. Each relic owns a block of 100 ids: its base row sits at the start and the level is added
 * to it. Costs, attributes and links to the next row are computed from the level, and the last
 * level carries no further upgrade. The skill rows are defined from the same list of levels that
 * later decides which skill a spirit row points to. The base ids are exported for use elsewhere.
 */
import { TplType } from '#game/base/tpl/TplType'
import { heroes } from '../cast'
import { attrs, gain, prop, round } from '../goods'
import type { Icon } from '../looks'
import { defineTable, text } from '../table'

/** Spirits: the small thing that a character never leaves home without. */
const keepsakes: [protoId: number, name: string, icon: Icon][] = [
  [10400, '缺口盖碗', 'teapot_cyan'],
  [20200, '自带的漏勺', 'spoon_red'],
  [20400, '鸭毛掸子', 'feather_brown'],
  [30400, '驿站腰牌', 'ticket_pink'],
  [40070, '小竹垫', 'bamboo_brown'],
  [40400, '包着的硬币', 'coins_gold'],
  [50100, '少一角的月亮', 'moon_gold'],
  [50500, '裂了的坛盖', 'covered-jar_gold'],
  [60200, '停了的闹钟', 'alarm-clock_dark'],
  [60500, '一粒黑芝麻', 'plant-seed_dark'],
]
/**
 * The assertion hides a miss: a keepsake whose protoId is not among the heroes would throw while
 * the Spirit table is being built, when bornStar is read.
 */
const owner = (protoId: number) => heroes.find(hero => hero.protoId === protoId)!
/** A spirit's first row; the levels follow it. */
const spiritTid = (index: number, lv: number) => 5000 + index * 100 + lv
/**
 * Levels run from 0 to this one, so each spirit has seven rows.
 */
const spiritTop = 6
/** From each of these levels on it has a higher skill. */
const skillLevels = [1, 3, 6]

/**
 * The three steps take ids 30000000 to 30000002. Their attr values of 400, 800 and 1200 go with
 * 4%, 8% and 12% in the text, so both formulas must change together.
 */
const fondness = 30000000
defineTable(
  TplType.Skill,
  skillLevels.map((_, step) => ({
    id: fondness + step,
    protoId: fondness,
    level: step + 1,
    name: text('舍不得'),
    icon: 'heart-bottle_pink',
    desc: text(`摸一摸它，就想起出发的那天。<br/>生命提高<color=#138A7F>${4 + step * 4}%</color>。`),
    type: 2,
    srcType: 1,
    attr: `17:${400 + step * 400}`,
    cp: 100 * (step + 1),
  })),
)
// The keys level1 to level3 are made from skillLevels, so adding a step there adds a column here.
// The cast is needed because Object.fromEntries loses the key names.
defineTable(TplType.SkillProtoLevel, [
  Object.fromEntries([['id', fondness], ...skillLevels.map((_, step) => [`level${step + 1}`, fondness + step])]) as {
    id: number
  },
])

/**
 * Gold for the step from lv to lv + 1: before rounding, 8000 at level 0, 14400 at level 1 and
 * 25920 at level 2.
 */
const polish = (lv: number) => round(8000 * 1.8 ** lv)
/** The copies and the gold that a spirit has taken by then. */
const spent = (index: number, lv: number) =>
  [`7:${spiritTid(index, 0)}:${lv}`, gain({ gold: sum(Array.from({ length: lv }, (_, at) => polish(at))) })].join('#')
/**
 * This constant is used by spent above it, which works because spent first runs when the Spirit
 * table below is built. Moving that table above this line would throw.
 */
const sum = (list: readonly number[]) => list.reduce((total, value) => total + value, 0)

defineTable(
  TplType.Spirit,
  keepsakes.flatMap(([protoId, name, icon], index) =>
    Array.from({ length: spiritTop + 1 }, (_, lv) => {
      const id = spiritTid(index, lv)
      // Level 0 finds nothing and gives -1, which becomes a null skill below. Level 2 gives index
      // 0, level 5 gives 1 and level 6 gives 2.
      const skill = skillLevels.findLastIndex(level => lv >= level)
      // An upgrade takes one copy of the base row plus polish(lv) gold. The recycled cell adds up
      // the same steps: at level 2 it holds two copies and the gold of levels 0 and 1. Changing
      // the upgrade price without changing spent would break that match.
      return {
        id,
        name: text(name),
        desc: text('谁还没有件舍不得扔的东西。'),
        icon,
        quality: owner(protoId).bornStar,
        proId: spiritTid(index, 0),
        lv,
        hero: protoId,
        att: attrs({ 1: 60 * (lv + 1), 2: 700 * (lv + 1), 5: 100 * lv }),
        skill: skill < 0 ? null : fondness + skill,
        valuation: 300 * (lv + 1),
        nextID: lv < spiritTop ? id + 1 : null,
        upCp: lv < spiritTop ? `7:${spiritTid(index, 0)}:1` : null,
        cp: lv < spiritTop ? gain({ gold: polish(lv) }) : null,
        cost: gain({ shards: 50 }),
        rec: prop.flame(20 * (lv + 1)),
        recycled: lv ? spent(index, lv) : null,
        yid: text(name),
        nameYid: text(owner(protoId).name),
        decYid: text('{s0}带上它，才算出门。'),
        describe: text('{s0}一直在找它。'),
      }
    }),
  ),
  {
    name: 'text',
    desc: 'text',
    att: 'attrs',
    nextID: TplType.Spirit,
    skill: TplType.Skill,
    upCp: 'items',
    cp: 'items',
    cost: 'items',
    rec: 'items',
    recycled: 'items',
    yid: 'text',
    nameYid: 'text',
    decYid: 'text',
    describe: 'text',
  },
)

/** Treasures: one of each in the world; several spirits may hold it at once. */
const treasures: [
  icon: number,
  name: string,
  desc: string,
  quality: number,
  prof: number,
  attr: Record<number, number>,
][] = [
  [8001, '不灭砂锅', '火灭了，它还在咕嘟。', 4, 0, { 2: 1500, 17: 200 }],
  [8002, '斩龙菜刀', '没斩过龙，但切葱花如有神助。', 5, 1, { 1: 160, 16: 150 }],
  [8003, '空明茶壶', '倒出来的永远比装进去的多一杯。', 5, 6, { 3: 60, 12: 200 }],
  [8004, '捣月石臼', '兔子借走过，还回来时多了个缺口。', 6, 2, { 1: 180, 8: 100 }],
]
const treasureTop = 30
/**
 * Blocks are 100 apart, so treasureTop must stay below 100 or one treasure's rows would run into
 * the next one's.
 */
const treasureTid = (index: number, level: number) => 7000 + index * 100 + level

// Each level adds 15% of the base attribute, not compounded: 1500 becomes 8250 at level 30. Gold
// does compound, by 1.15 a level, and the marks needed equal the level being reached. The playNum
// goes from 1 to 4, rising at levels 10, 20 and 30.
defineTable(
  TplType.Treasure,
  treasures.flatMap(([icon, name, desc, quality, prof, attr], index) =>
    Array.from({ length: treasureTop + 1 }, (_, level) => ({
      id: treasureTid(index, level),
      name: text(name),
      desc: text(desc),
      /** The picture's number times 100. */
      icon: icon * 100,
      quality,
      proId: treasureTid(index, 0),
      level,
      lv: level,
      prof,
      playNum: 1 + Math.floor(level / 10),
      att: attrs(Object.fromEntries(Object.entries(attr).map(([type, value]) => [type, value * (1 + 0.15 * level)]))),
      cost: level < treasureTop ? gain({ gold: round(10000 * 1.15 ** level) }, prop.templeMark(level + 1)) : null,
      yid: text(name),
    })),
  ),
  { name: 'text', desc: 'text', yid: 'text', att: 'attrs', cost: 'items' },
)
// One row for each treasure, keyed by its level 0 id, which is also the proId shared by all its
// levels.
defineTable(
  TplType.TreasureList,
  treasures.map(([, name], index) => ({
    id: treasureTid(index, 0),
    proId: treasureTid(index, 0),
    yid: text(name),
  })),
  { id: TplType.Treasure, yid: 'text' },
)

/** As they are when they are found. */
export const spiritTids = keepsakes.map((_, index) => spiritTid(index, 0))
export const treasureTids = treasures.map((_, index) => treasureTid(index, 0))
