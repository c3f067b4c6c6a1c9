import { TplType } from '#game/base/tpl/TplType'
import { heroes } from '../cast'
import { gain } from '../goods'
import { defineTable, text } from '../table'

/** Kinds of conditions that unlock a decoration. */
const byHero = 1
const byVip = 2
const byItem = 4
const always = 5

defineTable(
  TplType.Head,
  [
    { id: 1001, name: text('坊主'), icon: 70100, needType: always, needValue: 0, sort: 1 },
    { id: 1002, name: text('掌柜'), icon: 70200, needType: always, needValue: 0, sort: 2 },
    ...heroes.map(({ protoId, name }, index) => ({
      id: protoId,
      name: text(name),
      icon: protoId,
      needType: byHero,
      needValue: protoId,
      sort: 10 + index,
    })),
  ],
  { name: 'text' },
)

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
      needType: byVip,
      needValue: 3,
      sort: 2,
      desc: text('贵客三级获得。'),
    },
    {
      id: 1003,
      name: text('辣椒串'),
      icon: 'frame1003',
      needType: byItem,
      needValue: 1003,
      sort: 3,
      desc: text('挂在门口，又红又响。'),
    },
  ],
  { name: 'text', desc: 'text' },
)

defineTable(
  TplType.Avatar,
  [
    { id: 1001, name: text('坊主本人'), icon: 70100, needType: always, needValue: 0, sort: 1, model: '70100' },
    { id: 1002, name: text('夜市霓虹'), icon: 70300, needType: 3, needValue: 1003, sort: 2, model: '70300' },
  ],
  { name: 'text' },
)

defineTable(
  TplType.Title,
  [
    {
      id: 1001,
      name: text('深夜食客'),
      icon: 'title_purple',
      lineColor: '3b1f5c',
      needType: byItem,
      needValue: 1001,
      sort: 1,
      desc: text('凌晨一点，冰箱灯照亮了你的脸。'),
      attr: '2:500',
    },
    {
      id: 1002,
      name: text('盘子舔干净'),
      icon: 'title_gold',
      lineColor: '5c3a12',
      needType: byItem,
      needValue: 1002,
      sort: 2,
      desc: text('浪费可耻，光盘光荣。'),
      attr: '1:50',
    },
  ],
  { name: 'text', desc: 'text', attr: 'attrs' },
)
defineTable(TplType.DecorateActiveItem, [{ id: 103430, type: 4, itemId: 1001, returnRwd: gain({ shards: 100 }) }], {
  id: TplType.Prop,
  itemId: TplType.Title,
  returnRwd: 'items',
})
