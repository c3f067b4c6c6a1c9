/*
 * Generates the gear of the game from a few short lists: sets give the names, makers the qualities
 * and slots the base values. All combinations are worked out once in pieces, and the tables for
 * equipment, strengthening and grades are derived from that list, so their ids and attributes
 * agree. Suits, grade conditions and hero bonuses follow as tables of their own. A change to a
 * base value or growth factor therefore reaches every table made from pieces.
 */
import { TplType } from '#game/base/tpl/TplType'
import { heroes } from '../cast'
import { attrs, gain, prop, propIds, round } from '../goods'
import type { Icon } from '../looks'
import { defineTable, text } from '../table'

/** What the windows of equipment say. */
const named: Record<number, string> = {
  750001:
    '拓印会给装备盖上一个<color=#A24F19>随机阵营</c>的印记。<br/>同阵营的食灵穿上它，装备的基础属性和强化属性提升<color=#008074>25%</c>。<br/>盖到别家的章也别急，还能重铸。',
  750002: '重铸会换掉原来的印记，新印记<color=#A24F19>一定是别的阵营</c>。<br/>认了主人的T3装备不能重铸。',
  900209: '作为材料：{s0}经验',
  999902: '{s0} +{s1}',
}
for (const [id, words] of Object.entries(named)) text(words, Number(id))

/** Weapon, clothes, hat and shoes of the six jobs. */
const sets: Record<number, [name: string, icon: Icon][]> = {
  1: [
    ['剁骨刀', 'meat-cleaver_red'],
    ['牛皮围裙', 'leather-vest_brown'],
    ['猛火头巾', 'bandana_red'],
    ['防滑铁靴', 'boots_grey'],
  ],
  2: [
    ['雕花长勺', 'spoon_purple'],
    ['绣金袖套', 'robe_purple'],
    ['高汤尖帽', 'pointy-hat_blue'],
    ['踏雾软鞋', 'slippers_purple'],
  ],
  3: [
    ['穿肉长签', 'barbed-spear_green'],
    ['外卖马甲', 'sleeveless-jacket_green'],
    ['挡风斗笠', 'skimmer-hat_gold'],
    ['快腿草鞋', 'sandal_green'],
  ],
  4: [
    ['铸铁锅盖', 'shield_grey'],
    ['竹笼背甲', 'chest-armor_brown'],
    ['倒扣砂锅', 'heavy-helm_brown'],
    ['石磨底靴', 'metal-boot_grey'],
  ],
  5: [
    ['打蛋旋棒', 'whisk_cyan'],
    ['蒸汽斗篷', 'cape_cyan'],
    ['迷魂面罩', 'domino-mask_purple'],
    ['猫步布鞋', 'running-shoe_cyan'],
  ],
  6: [
    ['养生汤匙', 'spoon_gold'],
    ['软糯棉袄', 'shirt_pink'],
    ['妈妈发网', 'hood_pink'],
    ['厨房拖鞋', 'slippers_pink'],
  ],
}

/** Whose it was says how good it is. */
const makers = ['地摊的', '邻居借的', '刚磨好的', '老字号', '御膳房', '食神用过的', '开天辟地']
/**
 * Read by quality, like makers, so both lists need the same length.
 */
const wearLevels = [1, 10, 20, 40, 60, 100, 140]

/** Attack, health, defence: what a slot gives at quality 0. */
const slots: Record<number, number>[] = [{ 1: 44 }, { 2: 300, 3: 8 }, { 2: 200, 3: 16 }, { 2: 140, 4: 2 }]
/**
 * Quality 0 keeps the base value and each step multiplies it by 1.75: a weapon's 44 attack is
 * 134.75 at quality 2.
 */
const strength = (quality: number) => 1.75 ** quality

/**
 * Reads as digits: quality 6, job 3, slot 2 is 732. Job and slot must stay below 10 or ids would
 * run into each other.
 */
const equipTid = (quality: number, job: number, slot: number) => (quality + 1) * 100 + job * 10 + slot

/**
 * Seven qualities by six jobs by four slots make 168 pieces.
 */
const pieces = makers.flatMap((maker, quality) =>
  Object.entries(sets).flatMap(([job, names]) =>
    names.map(([name, icon], index) => {
      const base = slots[index]!
      // Attribute 4 grows evenly instead of by powers: the shoes' 2 becomes 14 at quality 6. The
      // keys come out of Object.entries as strings, hence the comparison with '4'.
      const grown = Object.entries(base).map(([type, value]) => [
        type,
        value * (type === '4' ? 1 + quality : strength(quality)),
      ])
      return {
        id: equipTid(quality, Number(job), index + 1),
        name,
        maker,
        icon,
        quality,
        job: Number(job),
        slot: index + 1,
        attributes: Object.fromEntries(grown) as Record<number, number>,
      }
    }),
  ),
)

/**
 * Scales every attribute by the same factor and hands the result to attrs.
 */
const times = (values: Record<number, number>, factor: number) =>
  attrs(Object.fromEntries(Object.entries(values).map(([type, value]) => [type, value * factor])))

// Quality 4 is where marks and suits begin: below it the camp rate and suit are 0 and the mark
// costs are null. The rate of 0.25 is also written out as 25% in text 750001.
defineTable(
  TplType.Equip,
  pieces.map(({ id, name, maker, icon, quality, job, slot, attributes }) => ({
    id,
    name: text(`${maker}${name}`),
    desc: text(`${maker}${name}，用过的都说顺手。`),
    icon,
    quality,
    type: slot,
    job,
    onLevel: wearLevels[quality]!,
    elite: quality === 6 ? 1 : 0,
    exp: round(50 * 2 ** quality),
    attr: attrs(attributes),
    campBaseRate: quality >= 4 ? 0.25 : 0,
    suit: quality >= 4 ? quality : 0,
    markCost: quality >= 4 ? gain({ shards: 100 }) : null,
    remarkCost: quality >= 4 ? gain({ shards: 200 }) : null,
  })),
  { name: 'text', desc: 'text', attr: 'attrs', markCost: 'items', remarkCost: 'items' },
)

/** From the old shops' work on, a piece can be strengthened ten times. */
defineTable(
  TplType.EquipLevel,
  pieces
    .filter(piece => piece.quality >= 3)
    .flatMap(({ id, quality, attributes }) =>
      Array.from({ length: 10 }, (_, index) => ({
        id: id * 100 + index + 1,
        attr: times(attributes, 0.1 * (index + 1)),
        exp: round(100 * 1.4 ** index * 2 ** (quality - 3)),
        costRate: 2,
      })),
    ),
  { attr: 'attrs' },
)

// Grades exist from quality 5 on and add 25%, 50% and 75% of the piece's own attributes, for 50,
// 100 and 150 whetstones. Only grade 3 has heroAttr, a further 15%.
defineTable(
  TplType.EquipGrade,
  pieces
    .filter(piece => piece.quality >= 5)
    .flatMap(({ id, attributes }) =>
      [1, 2, 3].map(grade => ({
        id: id * 100 + grade,
        attr: times(attributes, 0.25 * grade),
        heroAttr: grade === 3 ? times(attributes, 0.15) : null,
        cost: prop.whetstone(50 * grade),
      })),
    ),
  { attr: 'attrs', heroAttr: 'attrs', cost: 'items' },
)

// One row for each of the three grades above; each asks for at least as much as the one before.
defineTable(TplType.EquipGradeCondition, [
  { id: 1, needLevel: 5, needHero: null, needCamp: null },
  { id: 2, needLevel: 8, needHero: null, needCamp: 1 },
  { id: 3, needLevel: 10, needHero: 1, needCamp: 1 },
])

/** A piece made for one spirit speaks to that spirit's best side. */
defineTable(
  TplType.EquipGradeHeroAttr,
  heroes.map(({ protoId, job }) => ({
    id: protoId,
    attr: ['16:500', '8:300', '5:600', '17:600', '13:600', '12:600'][job - 1]!,
  })),
  { attr: 'attrs' },
)

// The suit types are the qualities that the Equip table writes into its suit column.
defineTable(
  TplType.EquipSuit,
  [4, 5, 6].flatMap(suitType =>
    [2, 3, 4].map(num => {
      // Two pieces worn give the first part, three the first two, four all three.
      const parts = ['17:500', '16:500', '8:400'].slice(0, num - 1)
      // Types 4, 5 and 6 multiply the values by 1, 2 and 3. Three pieces of type 5 have id 53 and
      // give 17:1000#16:1000.
      const grown = parts.map(part => {
        const [type, value] = part.split(':')
        return `${type}:${Number(value) * (suitType - 3)}`
      })
      return { id: suitType * 10 + num, suitType, num, attr: grown.join('#') }
    }),
  ),
  { attr: 'attrs' },
)

defineTable(TplType.EquipLevelProp, [{ id: propIds.whetstone, exp: 50 }], { id: TplType.Prop })
