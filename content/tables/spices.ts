/*
 * Defines the spices with their strength, level costs, suits, washing costs and random attributes,
 * and the materials they use up. Most tables grow out of `kinds` crossed with `qualities`, so one
 * edit to a kind reaches its item row and its attribute rows together. Rows refer to each other by
 * computed ids or by position in a list, which makes the order of `kinds` and `rolls` part of the
 * data. The texts and refusals at the end are registered when the module loads.
 */
import { TplType } from '#game/base/tpl/TplType'
import { attrs, gain, prop, propIds, round } from '../goods'
import type { Icon } from '../looks'
import { level, opens } from '../opening'
import { defineTable, text } from '../table'
import { from, uses } from './sources'

opens(4000, '香料', level(40), 'cool-spices_orange', 1900)

/** The eight places of the spice rack, each with its own kind. */
const kinds: [name: string, place: string, icon: Icon, type: number, value: number, desc: string][] = [
  ['花椒', '麻', 'elderberry_red', 1, 20, '舌头在跳舞，不是它在抖。'],
  ['八角', '香', 'star-shuriken_brown', 2, 260, '少一个角都不行，会被退货。'],
  ['桂皮', '暖', 'wood-stick_brown', 3, 9, '树皮里最会聊天的。'],
  ['小茴香', '甘', 'wheat_green', 2, 220, '饺子的好朋友，包子的老相识。'],
  ['辣椒', '辣', 'chili-pepper_red', 1, 24, '越怕它，它越来劲。'],
  ['陈皮', '陈', 'orange-slice_orange', 3, 8, '放得越久，说话越有分量。'],
  ['丁香', '烈', 'flower-twirl_purple', 4, 2, '一粒就够，两粒要开窗。'],
  ['草果', '沉', 'acorn_green', 2, 300, '躲在火锅底下，等你误食。'],
]
/** How good a spice, or a mill, is. */
const spiceGrades = ['', '素', '雅', '幽', '御', '沁']
/**
 * Start at 1 because each one also indexes `spiceGrades`, whose entry 0 belongs to no quality
 * here.
 */
const qualities = [1, 2, 3, 4, 5]

/**
 * Thousands, then quality, then place: place 3 at quality 4 is 1403. Places must stay below 100,
 * and the lowest result, 1101, keeps clear of `SWEEPINGS`.
 */
export const spiceTid = (pos: number, quality: number) => 1000 + quality * 100 + pos
/** Swept up around the mill: food for other spices. */
export const SWEEPINGS = 900

/**
 * Forty entries, all eight kinds of one quality before the next quality. `pos` counts from 1 and
 * matches the ids in `SpicesField`.
 */
const spices = qualities.flatMap(quality => kinds.map((kind, index) => ({ kind, quality, pos: index + 1 })))

// What a spice is worth as food doubles with each quality: 30 at quality 2, 60 at 3, 240 at 5, and
// half of 30, rounded, at quality 1. Sweepings have type 0 and place 0, which sets them apart from
// spices that fit the rack.
defineTable(
  TplType.Spices,
  [
    ...spices.map(({ kind: [name, , icon, , , desc], quality, pos }) => ({
      id: spiceTid(pos, quality),
      name: text(`${spiceGrades[quality]}品${name}`),
      desc: text(desc),
      icon,
      quality,
      type: 1,
      pos,
      protoId: pos,
      proID: pos,
      exp: round(30 * 2 ** (quality - 2)),
    })),
    {
      id: SWEEPINGS,
      name: text('边角香料'),
      desc: text('磨盘边上扫出来的，喂给别的香料正好。'),
      icon: 'powder_brown',
      quality: 2,
      type: 0,
      pos: 0,
      protoId: 0,
      proID: 0,
      exp: 50,
    },
  ],
  { name: 'text', desc: 'text' },
)

const topLevel = 10

// The value in `kinds` is that of quality 2 at level 0; each quality multiplies it by 1.6 and each
// level adds a fifth of the starting value. 八角 at quality 3 and level 5 gives 260 × 1.6 × 2 = 832.
defineTable(
  TplType.SpicesUpgradeAtt,
  spices.flatMap(({ kind: [, , , type, value], quality, pos }) =>
    Array.from({ length: topLevel + 1 }, (_, lv) => {
      // The same id as the item row, so a change to `spiceTid` carries both along. Two digits are
      // appended for the level: spice 1302 at level 5 has row 130205.
      const proID = spiceTid(pos, quality)
      // Level 0 has a row too, hence eleven per spice. The extra attribute appears from level 6 on
      // and stays the same up to level 10.
      return {
        id: proID * 100 + lv,
        proID,
        lv,
        att: attrs({ [type]: value * 1.6 ** (quality - 2) * (1 + 0.2 * lv) }),
        additiona: lv >= 6 ? '5:200' : null,
      }
    }),
  ),
  { proID: TplType.Spices, att: 'attrs', additiona: 'attrs' },
)

// Ten rows a quality, numbered from level 1, with none for level 0. The cost grows by 1.4 a level
// and 1.8 a quality: quality 2 starts at 50, then 70, while quality 3 starts at 90.
defineTable(
  TplType.SpicesUpgradeExp,
  qualities.flatMap(quality =>
    Array.from({ length: topLevel }, (_, index) => ({
      id: quality * 100 + index + 1,
      quality,
      lv: index + 1,
      exp: round(50 * 1.4 ** index * 1.8 ** (quality - 2)),
    })),
  ),
)

defineTable(
  TplType.SpicesField,
  kinds.map(([, place], index) => ({ id: index + 1, pos: text(place), proId: String(index + 1) })),
  { pos: 'text' },
)

defineTable(TplType.SpicesLimit, [
  { id: 1, star: 5, num: 4 },
  { id: 2, star: 6, num: 6 },
  { id: 3, star: 7, num: 8 },
])

// Ordered from the weakest suit to the strongest, since the position becomes both the id and the
// skill level. A level of -1 means that no level is asked for and drops that clause from the name;
// 0 would still print it.
defineTable(
  TplType.SpicesSuit,
  [
    [2, -1, 4],
    [3, -1, 6],
    [3, 3, 8],
    [4, 5, 8],
    [5, 8, 8],
    [5, 10, 8],
  ].map(([quality, lv, num], index) => ({
    id: index + 1,
    name: text(`{s0}味${spiceGrades[quality!]}级香料${lv! < 0 ? '' : '，都到{s1}级'}`),
    quality: quality!,
    lv: lv!,
    num: num!,
    skillLv: index + 1,
  })),
  { name: 'text' },
)

// Halving and rounding down gives 0, 1, 1, 2, 2 random attributes for qualities 1 to 5. `cost`
// joins two item strings with '#', so washing takes extract and gold together.
defineTable(
  TplType.SpicesQuality,
  qualities.map(quality => ({
    id: quality,
    qualityName: text(spiceGrades[quality]!),
    randomNum: Math.floor(quality / 2),
    goodLv: 10,
    cost: [prop.spiceExtract(quality), gain({ gold: 1000 * quality })].join('#'),
    attCost: prop.clingFilm(quality),
  })),
  { qualityName: 'text', cost: 'items', attCost: 'items' },
)

const rolls: [type: number, add: number][] = [
  [1, 12],
  [2, 130],
  [3, 4],
  [5, 60],
  [11, 50],
  [30, 120],
]
defineTable(
  TplType.SpicesRandomAttInt,
  rolls.map(([type, add], index) => ({ id: index + 1, type, add })),
  { type: TplType.Attr },
)
// Points at the rows of `SpicesRandomAttInt` by position, not by attribute type: each kind gets
// '1:10#2:10' and so on up to 6, all with equal weight. Reordering `rolls` changes what these
// numbers mean.
defineTable(
  TplType.SpicesRandomAttRange,
  kinds.map((_, index) => ({ id: index + 1, attRand: rolls.map((_roll, roll) => `${roll + 1}:10`).join('#') })),
)

const flavours: [id: number, name: string, quality: number, exp: number, icon: Icon][] = [
  [propIds.flavourDrop, '滴', 2, 50, 'droplets_orange'],
  [propIds.flavourVial, '小瓶', 3, 250, 'perfume-bottle_orange'],
  [propIds.flavourJar, '大罐', 4, 1000, 'honeypot_orange'],
]
/**
 * Shared by all the materials below and spread first, so that a row could still override a field.
 */
const material = { type: 1, typeDesc: text('材料'), getWay: from('spiceWorkshop'), useWay: String(uses.spices) }

defineTable(TplType.Prop, [
  ...flavours.map(([id, size, quality, , icon]) => ({
    ...material,
    id,
    name: text(`增味香精（${size}）`),
    quality,
    icon,
    desc: text('香料喝了会长个子，人喝了会打喷嚏。'),
  })),
  {
    ...material,
    id: propIds.spiceExtract,
    name: text('风味萃取剂'),
    quality: 3,
    icon: 'bubbling-flask_green',
    desc: text('把香料洗一洗，洗出另一种脾气。'),
  },
  {
    ...material,
    id: propIds.clingFilm,
    name: text('保鲜膜'),
    quality: 4,
    icon: 'rolled-cloth_cyan',
    desc: text('喜欢的味道先包起来，洗的时候就跑不掉。'),
  },
  {
    ...material,
    id: propIds.spiceDregs,
    name: text('料渣'),
    quality: 1,
    icon: 'powder_grey',
    desc: text('磨坏了的。隔壁养花的会收。'),
    sell: gain({ gold: 300 }),
  },
])
defineTable(
  TplType.SpicesLevelProp,
  flavours.map(([id, , , exp]) => ({ id, exp })),
  { id: TplType.Prop },
)

const words: Record<number, string> = {
  700449: '食灵升到{s0}星，还能多戴{s1}味香料',
  750123:
    '香料吃香精，也吃别的香料，吃饱了就升级。<br/>喂过头不要紧：多出来的经验换成增味香精退给你，洗练花掉的萃取剂也会退。',
  750124:
    '洗练给出一组新的随机属性，满意就保存，不满意再洗。<br/>锁住的属性不会换成别的，只重新掂量大小，要多用一点保鲜膜。',
  750125: '每种香料只合一个位置，能戴几味看食灵的星级。<br/>凑齐套装，香料技能就会醒来；套装越好，技能等级越高。',
}
// `Object.entries` hands the keys back as strings, so they are turned into numbers again to
// register each text under its fixed id.
for (const [id, chinese] of Object.entries(words)) text(chinese, Number(id))

export const spiceRefusals = {
  rackFull: text('这位食灵的香料架满了，升星再来'),
  notWashed: text('还没洗过，没什么可留的'),
}
