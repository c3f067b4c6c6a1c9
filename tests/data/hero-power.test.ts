/*
 * Compares the attributes and battle power that HeroTool works out with sums done by hand. A
 * single hero template is combined with gear, badges, spices, guild and formation bonuses, and
 * each case changes the record rather than the tables. Values such as 9999 and 7777 sit in rows
 * that must not count, so picking a wrong row shows up at once in the total.
 */
import { beforeEach, expect, it } from 'vitest'
import { HeroData } from '#game/base/data/bag/HeroData'
import type { HeroRecord } from '#game/base/data/bag/records'
import type { GuildBasic } from '#game/base/data/guild/records'
import { TplType } from '#game/base/tpl/TplType'
import { HeroTool } from '#game/base/util/tool/HeroTool'
import { Game } from '#game/Game'
import { startState } from './state'

const attack = 1
const health = 2
/**
 * Percentages are held in ten-thousandths, so 1000 means a tenth more attack.
 */
const attackPercent = 16

beforeEach(() => {
  // Every piece belongs to suit 1, and campBaseRate adds a fifth to a piece whose mark matches the
  // hero's camp.
  const equip = (id: number) => ({ id, type: id, job: 1, attr: '1:100', campBaseRate: 0.2, suit: 1 })
  const skill = (id: number, protoId: number, level: number, attr: string, cp: number) => ({
    id,
    protoId,
    level,
    attr,
    cp,
  })
  // Grades are counted among the rows of the hero's own protoId, from 0: row 2 is grade 0 and row
  // 3 is grade 1, while row 1 belongs to another family.
  startState({
    [TplType.Attr]: [
      { id: attack, cp: 2 },
      { id: health, cp: 0.5 },
      { id: attackPercent, percent: 1, additionTarget: attack },
    ],
    [TplType.Hero]: [
      {
        id: 11,
        protoId: 10,
        camp: 3,
        job: 1,
        baseAttr: '1:100#2:1000',
        growAttr: '1:10',
        skill: '501#502#503',
        xlSkill: 60,
      },
    ],
    [TplType.HeroGrade]: [
      { id: 1, protoId: 9, attr: '1:9999', skillNum: 5 },
      { id: 2, protoId: 10, attr: '1:7777', skillNum: 1 },
      { id: 3, protoId: 10, attr: '1:50', skillNum: 2 },
    ],
    [TplType.Skill]: [
      skill(501, 500, 1, '1:5', 100),
      skill(502, 502, 1, '16:1000', 200),
      skill(503, 503, 1, '1:9999', 9999),
      skill(512, 502, 3, '16:2000', 300),
      skill(601, 60, 1, '2:9999', 9999),
      skill(602, 60, 2, '2:50', 10),
      skill(606, 60, 6, '2:70', 9999),
    ],
    [TplType.SkillProtoLevel]: [{ id: 60, level1: 601, level2: 602, level6: 606 }],
    [TplType.Equip]: [equip(1), equip(2), equip(3)],
    [TplType.EquipLevel]: [{ id: 105, attr: '1:50' }],
    [TplType.EquipGrade]: [{ id: 102, attr: '1:30', heroAttr: '1:8' }],
    [TplType.EquipGradeHeroAttr]: [{ id: 10, attr: '1:1' }],
    [TplType.EquipSuit]: [
      { id: 1, suitType: 1, num: 2, attr: '1:9999' },
      { id: 2, suitType: 1, num: 3, attr: '1:7' },
    ],
    [TplType.Badge]: [{ id: 1 }],
    [TplType.BadgeAtt]: [{ id: 1, attr: '2:100' }],
    [TplType.BadgeSkillScore]: [],
    [TplType.Spices]: [{ id: 1, type: 1, quality: 3 }],
    [TplType.SpicesSuit]: [
      { id: 1, lv: 1, quality: 1, num: 1, skillLv: 1 },
      { id: 2, lv: 2, quality: 3, num: 1, skillLv: 2 },
      { id: 3, lv: 2, quality: 3, num: 2, skillLv: 6 },
    ],
    [TplType.SpicesUpgradeAtt]: [
      { id: 1, proID: 1, lv: 1, att: '1:9999' },
      { id: 2, proID: 1, lv: 2, att: '1:10', additiona: '2:100' },
    ],
    [TplType.SpicesRandomAttInt]: [{ id: 9, type: attack, add: 3 }],
    [TplType.GuildLevel]: [{ id: 4, attr: '1:4' }],
  })
})

const hero = (record: Partial<HeroRecord> = {}) => new HeroData({ type: 1, tid: 11, level: 10, grade: 1, ...record })
/**
 * The keys double as tids, so each mark creates a different piece. Camp 3 is the hero's, hence 3,
 * 2, 0 gives 120 + 100 + 100.
 */
const equips = (...marks: number[]) => ({
  equipMap: Object.fromEntries(marks.map((campMark, i) => [i + 1, { tid: i + 1, campMark }])),
})
/**
 * Skill 512 shares protoId 502 with the hero's second skill, so its 20% and 300 power replace 10%
 * and 200 instead of adding to them.
 */
const badge = { runeMap: { 1: { tid: 1, attrIds: [1], skillIds: [512] } } }
/**
 * The drawn attribute gives 3 for each of its levels, here 2 x 3 = 6 attack.
 */
const spice = { spiceMap: { 1: { tid: 1, level: 2, randomAttrs: { 1: { type: 9, level: 2 } } } } }

// Own attack at level 10 and grade 1: 100 + 9 x 10 + 50 = 240. Base skills: +5 and +10%, worth 100 and 200.
it.each<[string, Partial<HeroRecord>, [attack: number, health: number, cp: number]]>([
  ['level 1, grade 0: its base alone', { level: 1, grade: 0 }, [100, 1000, 700]],
  ['240 x 1.1 + 5', {}, [269, 1000, 538 + 500 + 300]],
  ['lent level 21: 100 + 200 + 50 = 350, x 1.1 + 5', { shareLevel: 21 }, [390, 1000, 780 + 500 + 300]],
  // A higher skill of the same family takes the place of the lower one.
  ['badge: 240 x 1.2 + 5, health + 100', { runesOn: badge }, [293, 1100, 586 + 550 + 400]],
  // The mark raises one of three pieces; three pieces count as three, not as two and three.
  ['equipment: 269 + 120 + 100 + 100 + 7', { equipsOn: equips(3, 2, 0) }, [596, 1000, 1192 + 500 + 300]],
  // The second suit row is reached: its skill gives health + 50 and 10 power.
  ['spices: 269 + 10 + 6, health + 100 + 50', { spicesOn: spice }, [285, 1150, 570 + 575 + 310]],
])('%s', (_, record, [atk, hp, cp]) => {
  // Only own attack is multiplied. Flat gains from skills and gear come after: 240 x 1.1 = 264,
  // then + 5 = 269.
  const power = HeroTool.getAttrCP(hero(record))
  expect(power.attr[attack]).toBeCloseTo(atk)
  expect(power.attr[health]).toBeCloseTo(hp)
  // Power is attack x 2 plus health x 0.5 plus the worth of the skills: 538 + 500 + 300 = 1338 in
  // the second case.
  expect(power.cp).toBe(cp)
  // The percentage has been worked into attack by now; keeping it would let a later step apply it
  // again.
  expect(power.attr).not.toHaveProperty(String(attackPercent))
})

it('adds what the player and the formation have for every hero', () => {
  Game.data.guild.myGuildData.uid = 'g'
  // Guild level 4 selects the GuildLevel row that gives 4 attack.
  Game.data.guild.basic = { level: 4 } as GuildBasic
  Game.data.decorate.getTitleAttr = () => ({ [attack]: 6 })
  // The formation's tenth is added to the skill's tenth, giving 1.2. Multiplying one after the
  // other would give 1.21.
  const { attr } = HeroTool.getAttrCP(hero(), { haloAttr: { [attackPercent]: 1000 }, bindAttr: { [health]: 1 } })
  // 240 x 1.2 + 5 + 4 + 6
  expect(attr).toEqual({ [attack]: 303, [health]: 1001 })
})

it('has simpler forms for formations and the atlas', () => {
  // The raw form leaves the percentage unapplied and the skills' worth out: 245 x 2 + 1000 x 0.5 =
  // 990.
  expect(HeroTool.getRawAttrCP(hero())).toEqual({ attr: { 1: 245, 2: 1000, 16: 1000 }, cp: 990 })
  // The atlas counts the level 6 form of the xlSkill, which gives 70 health, although this hero
  // wears no spices.
  expect(HeroTool.getTujianAttr(hero())).toEqual({ 1: 245, 2: 1070, 16: 1000 })
})

it('gives equipment its level, mark, grade and hero, in this order', () => {
  // The rows are found by tid and step: piece 1 at level 5 meets row 105, at grade 2 row 102. The
  // last 1 comes from row 10, the protoId of hero 11.
  const worn = { tid: 1, level: 5, campMark: 3, grade: 2, gradeHeroTid: 11 }
  const wearer = hero({ equipsOn: { equipMap: { 1: worn } } })
  // (100 + 50) x 1.2 + 30 + 8 + 1 on its hero; (100 + 50) + 30 + 1 on nobody.
  expect(HeroTool.getEquipAttr(wearer.equipDic[1], wearer)).toEqual({ [attack]: 219 })
  // Without a wearer neither the mark nor heroAttr counts: 180 + 1 = 181 attack, at 2 power each.
  expect(HeroTool.getEquipCP(wearer.equipDic[1])).toBe(362)
})

it('lists skills with those that the grade has opened', () => {
  const active = (grade: number) =>
    HeroTool.getHeroAllBaseSkills(hero({ grade })).map(skill => [skill.tid, skill.active])
  // Skill 501, the first in the template's text, is not listed. Grade 1 opens two skills counting
  // that one, so 502 is active and 503 is not.
  expect(active(1)).toEqual([
    [502, true],
    [503, false],
  ])
  expect(active(0)[0]).toEqual([502, false])
  expect(HeroTool.getHeroXLSkillTpl(hero())).toMatchObject({ tid: 601, active: false })
  // One spice of level 2 and quality 3 reaches the suit row with skillLv 2; the row for level 6
  // needs two of them.
  expect(HeroTool.getHeroXLSkillTpl(hero({ spicesOn: spice }))).toMatchObject({ tid: 602, active: true })
})
