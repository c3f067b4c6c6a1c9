import { TplType } from '#game/base/tpl/TplType'
import type {} from '#game/play/bag/rows'
import type {} from '#game/play/master/halo/rows'
import { attrs, gain, round } from '../goods'
import type { Icon } from '../looks'
import { defineTable, text } from '../table'
import { from } from './sources'

const LEVELS = 10

interface Halo {
  emblem: string
  desc: string
  icon: Icon
  /** What each level adds. */
  attrs: Record<number, number>
  /** At the first level and at the fifth. */
  skills: [name: string, desc: string, icon: Icon, attr: string][]
}

/** The three halos of a leader, each with the emblem that tells of it. */
const halos: Halo[] = [
  {
    emblem: '灶火徽记',
    desc: '贴在围裙上的小火苗，摸着是温的。',
    icon: 'small-fire_orange',
    attrs: { 1: 40, 16: 50 },
    skills: [
      ['围炉', '坐近一点，伤害提高<color=#138A7F>2%</color>。', 'campfire_red', '16:200'],
      ['火候到了', '攻击提高<color=#138A7F>3%</color>。', 'fire-bowl_gold', '16:300'],
    ],
  },
  {
    emblem: '蒸汽徽记',
    desc: '天气冷的时候，它会自己冒一点白气。',
    icon: 'steam_cyan',
    attrs: { 2: 420, 17: 50 },
    skills: [
      ['白茫茫', '看不清，打不着。生命提高<color=#138A7F>2%</color>。', 'fog_cyan', '17:200'],
      ['笼屉叠三层', '生命提高<color=#138A7F>3%</color>。', 'steam_blue', '17:300'],
    ],
  },
  {
    emblem: '葱香徽记',
    desc: '别在领口，一整天都闻得到刚出锅的香。',
    icon: 'leek_green',
    attrs: { 1: 20, 2: 200, 3: 5 },
    skills: [
      ['撒一把', '全队防御提高<color=#138A7F>2%</color>。', 'leek_gold', '18:200'],
      ['画龙点睛', '最后那一把葱花，防御提高<color=#138A7F>3%</color>。', 'herbs-bundle_green', '18:300'],
    ],
  },
]

const emblemId = (index: number) => 100063 + index
const skillId = (halo: number, skill: number) => 71000001 + halo * 1000 + skill * 100

defineTable(
  TplType.Prop,
  halos.map(({ emblem, desc, icon }, index) => ({
    id: emblemId(index),
    name: text(emblem),
    type: 1,
    typeDesc: text('光环徽记'),
    quality: 4,
    icon,
    desc: text(desc),
    getWay: from('store', 'wild'),
  })),
)
defineTable(
  TplType.PropHaloTip,
  halos.map((_, index) => ({ id: emblemId(index), type: index + 1 })),
  { id: TplType.Prop, type: TplType.Halo },
)
defineTable(
  TplType.Skill,
  halos.flatMap(({ skills }, halo) =>
    skills.map(([name, desc, icon, attr], index) => ({
      id: skillId(halo, index),
      protoId: skillId(halo, index),
      level: 1,
      name: text(name),
      icon,
      desc: text(desc),
      type: 2,
      srcType: 101,
      attr,
    })),
  ),
)
defineTable(
  TplType.MasterHalo,
  halos.flatMap(({ attrs: gains }, halo) =>
    Array.from({ length: LEVELS }, (_, i) => ({
      id: (halo + 1) * 1000 + i + 1,
      type: halo + 1,
      lv: i + 1,
      upAttr: attrs(gains),
      cost: gain({ gold: round(20000 * 1.5 ** i) }),
      skill: i === 0 ? skillId(halo, 0) : i === 4 ? skillId(halo, 1) : null,
    })),
  ),
  { type: TplType.Halo, upAttr: 'attrs', cost: 'items', skill: TplType.Skill },
)
defineTable(
  TplType.HaloYoke,
  [5, 10, 20, 30].map((id, index) => ({ id, upAttr: attrs({ 1: 60 * (index + 1), 2: 600 * (index + 1) }) })),
  { upAttr: 'attrs' },
)
