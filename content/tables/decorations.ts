/*
 * Defines what players adorn themselves with: heads, frames, figures, titles and medals, and the
 * cards that bring some of them. Heads and figures are derived from the heroes and skins, the rest
 * is listed here. The list of cards ties the item in the bag to the decoration it activates, and
 * fills both the Prop table and the DecorateActiveItem table. Medals and skins are joined to their
 * cards by position, so the order of those lists is part of their ids.
 */
import type {} from '#game/base/data/decorate/records'
import { TplType } from '#game/base/tpl/TplType'
import { ActiveType, DecorateType } from '#game/base/util/def/Type'
import { heroes } from '../cast'
import { attrs, gain, propIds } from '../goods'
import type { Icon } from '../looks'
import { defineTable, text } from '../table'
import { skins } from '../wardrobe'
import { propRow } from './props'

/**
 * Sex goes by the name always here, because it is used with needValue 0 for entries that ask
 * nothing of the player.
 */
const { Hero, Vip, Skin, Item, Sex: always } = ActiveType

// A hero's head has the hero's own protoId as id, icon and needed value. Their sort starts at 10,
// which leaves room behind the two fixed heads.
defineTable(
  TplType.Head,
  [
    { id: 1001, name: text('坊主'), icon: 70100, needType: always, needValue: 0, sort: 1 },
    { id: 1002, name: text('掌柜'), icon: 70200, needType: always, needValue: 0, sort: 2 },
    ...heroes.map(({ protoId, name }, index) => ({
      id: protoId,
      name: text(name),
      icon: protoId,
      needType: Hero,
      needValue: protoId,
      sort: 10 + index,
    })),
  ],
  { name: 'text' },
)

/** A frame is worn by whoever owns it: the server gives those that need no item. */
defineTable(
  TplType.Frame,
  [
    {
      id: 1001,
      name: text('素瓷边'),
      icon: 'frame1001',
      needType: always,
      needValue: 0,
      sort: 1,
      desc: text('刚出窑，还有点烫。'),
    },
    {
      id: 1002,
      name: text('金漆边'),
      icon: 'frame1002',
      needType: Vip,
      needValue: 3,
      sort: 2,
      desc: text('VIP达到3级获得。'),
      actionId: 3202,
    },
    {
      id: 1003,
      name: text('辣椒串'),
      icon: 'frame1003',
      needType: Item,
      needValue: 1003,
      sort: 3,
      desc: text('挂在门口，又红又响。'),
    },
  ],
  { name: 'text', desc: 'text' },
)

/**
 * One number serves as icon and, in string form, as model. Mind the order of arguments: sort comes
 * before needType, and needValue may be left out when nothing is asked.
 */
const figure = (id: number, name: string, looks: number, sort: number, needType: number, needValue = 0) => ({
  id,
  name: text(name),
  icon: looks,
  needType,
  needValue,
  sort,
  model: String(looks),
})

// Only heroes born with 4 stars or more have a figure. The index is taken after the filter, so
// sort has no gaps: 10, 11, 12 and on. Skins start at 100 and stay behind the heroes while there
// are at most 90 of those.
defineTable(
  TplType.Avatar,
  [
    figure(1001, '坊主', 70100, 1, always),
    figure(1002, '掌柜', 70200, 2, always),
    ...heroes
      .filter(({ bornStar }) => bornStar >= 4)
      .map(({ protoId, name }, index) => figure(protoId, name, protoId, 10 + index, Hero, protoId)),
    ...skins.map(({ id, name }, index) => figure(id, name, id, 100 + index, Skin, id)),
  ],
  { name: 'text' },
)

// A title needs itself as an item: needValue repeats the id, and the title cards below name the
// same id as their itemId.
defineTable(
  TplType.Title,
  [
    {
      id: 1001,
      name: text('深夜食客'),
      icon: 'title_purple',
      lineColor: '3b1f5c',
      needType: Item,
      needValue: 1001,
      sort: 1,
      desc: text('凌晨一点，冰箱灯照亮了你的脸。'),
      attr: '2:500',
      actionId: 4309,
    },
    {
      id: 1002,
      name: text('盘子舔干净'),
      icon: 'title_gold',
      lineColor: '5c3a12',
      needType: Item,
      needValue: 1002,
      sort: 2,
      desc: text('浪费可耻，光盘光荣。'),
      attr: '1:50',
    },
  ],
  { name: 'text', desc: 'text', attr: 'attrs' },
)

interface Medal {
  type: string
  name: string
  icon: Icon
  desc: string
  /** How it is earned. */
  tip: string
  /**
   * Counterpart of the exp column in HonorLv. The medals add up to 10 + 3 × 30 + 6 × 20 = 220,
   * which is above the last level's 179.
   */
  exp: number
  /**
   * Becomes attribute 1 of the Honor row.
   */
  attack: number
}

/** Honours, in their groups. Each comes with a card of its own. */
const medals: Medal[] = [
  {
    type: '街坊公认',
    name: '熟客',
    icon: 'rice-cooker_green',
    desc: '老板记得你不吃香菜。',
    tip: '用兑换码换来',
    exp: 10,
    attack: 10,
  },
  {
    type: '街坊公认',
    name: '门脸',
    icon: 'hanging-sign_gold',
    desc: '有人跟着你的招牌找路。',
    tip: '主线排行进度奖励',
    exp: 30,
    attack: 20,
  },
  {
    type: '街坊公认',
    name: '硬菜',
    icon: 'muscle-up_red',
    desc: '一道菜，压住了整桌。',
    tip: '战力排行进度奖励',
    exp: 30,
    attack: 20,
  },
  {
    type: '街坊公认',
    name: '鼻子灵',
    icon: 'sniffing-dog_brown',
    desc: '隔三条街，闻得出谁家糊了锅。',
    tip: '星数排行进度奖励',
    exp: 30,
    attack: 20,
  },
  ...(
    [
      ['水', '一清二白', 'drop_blue', '汤要清，心要静。'],
      ['火', '镬气', 'flame_red', '锅响三声，菜就好了。'],
      ['木', '鲜掉眉毛', 'oak-leaf_green', '春天只有十天，全在这盘里。'],
      ['土', '扎实', 'mountains_brown', '吃完这顿，走得到天亮。'],
      ['光', '甜头', 'sun_gold', '生活总得给一口。'],
      ['暗', '老坛', 'moon_purple', '等得起，才有这个味。'],
    ] as const
  ).map(
    ([camp, name, icon, desc]): Medal => ({
      type: '六味俱全',
      name,
      icon,
      desc,
      tip: `${camp}系评分排行进度奖励`,
      exp: 20,
      attack: 15,
    }),
  ),
]

/**
 * The position in medals decides the id: the first is 101, the second 102. Its card uses the same
 * position, counted from propIds.medalCards, so new medals belong at the end. Callers find cards
 * by name, so a renamed medal must be renamed in their calls too.
 */
const medalId = (index: number) => 101 + index
/** The card that brings the medal of that name. */
export const medalCard = (name: string): number => propIds.medalCards + medals.findIndex(medal => medal.name === name)

/** The card that brings the dress of that name. */
export const skinCard = (name: string): string =>
  `3:${propIds.skinCards + skins.findIndex(skin => skin.name === name)}:1`

// The icon's name is prefixed with medal here, while the card of the same medal shows the plain
// icon.
defineTable(
  TplType.Honor,
  medals.map(({ type, name, icon, desc, tip, exp, attack }, index) => ({
    id: medalId(index),
    icon: `medal${icon}`,
    name: text(name),
    typeName: text(type),
    attr: attrs({ 1: attack }),
    desc: text(desc),
    tip: text(tip),
    exp,
  })),
  { name: 'text', typeName: 'text', attr: 'attrs', desc: 'text', tip: 'text' },
)

// Ids count from 1 in list order, so the rows must stay sorted by rising exp.
defineTable(
  TplType.HonorLv,
  (
    [
      ['一枚别在围裙上', 9, 100],
      ['两枚别在帽子上', 59, 200],
      ['三枚叮当响', 109, 300],
      ['走路带声儿', 179, 500],
    ] as const
  ).map(([name, exp, shards], index) => ({ id: index + 1, name: text(name), exp, reward: gain({ shards }) })),
  { name: 'text', reward: 'items' },
)

/**
 * The first number is the card's own id in the bag, the third the id of the decoration within the
 * table that type points to. Skin and medal cards are numbered by position, which must agree with
 * skinCard and medalCard.
 */
const cards: [id: number, type: number, itemId: number, name: string, icon: Icon, desc: string][] = [
  [
    propIds.titleCard,
    DecorateType.Title,
    1001,
    '称号：深夜食客',
    'night-sky_purple',
    '凌晨一点，谁还在翻冰箱？挂上这个称号。',
  ],
  [propIds.cleanPlateCard, DecorateType.Title, 1002, '称号：盘子舔干净', 'knife-fork_gold', '洗碗的人想当面谢谢你。'],
  [propIds.frameCard, DecorateType.Frame, 1003, '头像框：辣椒串', 'chili-pepper_red', '晒干了，串起来，挂在脸边上。'],
  ...skins.map(({ id, name, icon }, index): (typeof cards)[number] => [
    propIds.skinCards + index,
    DecorateType.HeroSkin,
    id,
    `皮肤：${name}`,
    icon,
    '打开衣柜，换个季节。',
  ]),
  ...medals.map(({ name, icon, desc }, index): (typeof cards)[number] => [
    propIds.medalCards + index,
    DecorateType.Honor,
    medalId(index),
    `勋章：${name}`,
    icon,
    desc,
  ]),
]

// The two skipped places are type and itemId, which the bag does not need; the next table reads
// them from the same list.
defineTable(
  TplType.Prop,
  cards.map(([id, , , name, icon, desc]) => propRow(id, 'decoration', name, 4, icon, desc)),
)

/** Whoever has it for good gets something else. */
defineTable(
  TplType.DecorateActiveItem,
  cards.map(([id, type, itemId]) => ({ id, type, itemId, returnRwd: gain({ shards: 100 }) })),
  { id: TplType.Prop, returnRwd: 'items' },
)
