import { TplType } from '#game/base/tpl/TplType'
import { attrs, gain, prop, propIds, round } from '../goods'
import type { Icon } from '../looks'
import { defineTable, text } from '../table'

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
const grades = ['', '', '散装', '精选', '特级', '贡品']

export const spiceTid = (pos: number, quality: number) => 1000 + quality * 100 + pos

const spices = [2, 3, 4, 5].flatMap(quality => kinds.map((kind, index) => ({ kind, quality, pos: index + 1 })))

defineTable(
  TplType.Spices,
  [
    ...spices.map(({ kind: [name, , icon, , , desc], quality, pos }) => ({
      id: spiceTid(pos, quality),
      name: text(`${grades[quality]}${name}`),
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
      id: 900,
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

defineTable(
  TplType.SpicesUpgradeAtt,
  spices.flatMap(({ kind: [, , , type, value], quality, pos }) =>
    Array.from({ length: topLevel + 1 }, (_, lv) => {
      const proID = spiceTid(pos, quality)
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

defineTable(
  TplType.SpicesUpgradeExp,
  [2, 3, 4, 5].flatMap(quality =>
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
    name: text('{s0}味齐全，套装{s1}级'),
    quality: quality!,
    lv: lv!,
    num: num!,
    skillLv: index + 1,
  })),
  { name: 'text' },
)

defineTable(
  TplType.SpicesQuality,
  [2, 3, 4, 5].map(quality => ({
    id: quality,
    qualityName: text(grades[quality]!),
    randomNum: quality - 1,
    goodLv: 10,
    cost: gain({ gold: 2000 * quality }, prop.spicePaste(quality)),
    attCost: prop.spicePaste(quality * 2),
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
defineTable(
  TplType.SpicesRandomAttRange,
  kinds.map((_, index) => ({ id: index + 1, attRand: rolls.map((_roll, roll) => `${roll + 1}:10`).join('#') })),
)
defineTable(TplType.SpicesLevelProp, [{ id: propIds.spicePaste, exp: 100 }], { id: TplType.Prop })
