/*
 * Builds the tables of the leader's halos, the emblems that wake them and the bonuses for their
 * levels together. Each entry of `halos` feeds both a halo row and an item row. Positions join
 * them: halo `index + 1` belongs to the emblem `emblemId(index)` and to the moves at
 * `haloMoves[index]`.
 */
import { TplType } from '#game/base/tpl/TplType'
import { attrs, gain, round } from '../goods'
import { type Icon, pictureNames } from '../looks'
import { haloMoves } from '../moves/leader'
import { level, opens } from '../opening'
import { defineTable, text } from '../table'
import { from } from './sources'

opens(1400, '光环', level(24), 'rolling-energy_gold', 1602)

const LEVELS = 10

interface Halo {
  /**
   * Name of the item, to which `desc` and `icon` belong as well; `name` and `words` go to the halo
   * itself.
   */
  emblem: string
  desc: string
  icon: Icon
  /** What each level adds. */
  attrs: Record<number, number>
  name: string
  words: string
  /** Whose head announces it in battles. */
  herald: number
}

/** The three halos of a leader, each with the emblem that tells of it. */
const halos: Halo[] = [
  {
    name: '灶火光环',
    words: '站得近一点，暖和。',
    herald: 20200,
    emblem: '灶火徽记',
    desc: '贴在围裙上的小火苗，摸着是温的。',
    icon: 'small-fire_orange',
    attrs: { 1: 40, 16: 50 },
  },
  {
    name: '蒸汽光环',
    words: '看不清的时候，别人也看不清你。',
    herald: 40070,
    emblem: '蒸汽徽记',
    desc: '天气冷的时候，它会自己冒一点白气。',
    icon: 'steam_cyan',
    attrs: { 2: 420, 17: 50 },
  },
  {
    name: '葱香光环',
    words: '人未到，香先到。',
    herald: 40200,
    emblem: '葱香徽记',
    desc: '别在领口，一整天都闻得到刚出锅的香。',
    icon: 'leek_green',
    attrs: { 1: 20, 2: 200, 3: 5 },
  },
]

/**
 * Emblems take consecutive ids from 100063 on. Another halo claims the next one, which no other
 * item may hold.
 */
const emblemId = (index: number) => 100063 + index
/** What wakes a halo, as an item. */
export const emblem = (index: number) => `3:${emblemId(index)}:1`

defineTable(
  TplType.Halo,
  halos.map(({ name, words, herald }, index) => ({
    id: index + 1,
    name: text(name),
    desc: text(words),
    sort: index + 1,
    bbd: pictureNames(herald).bbd,
    bbx: pictureNames(herald).bbx,
  })),
  { name: 'text', desc: 'text' },
)

// Within this map `emblem` is the item's name and hides the function above.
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
    getWay: from('ownersShop'),
    // Its halo needs it once; another one is worth half of its price.
    sell: gain({ shards: 150 }),
  })),
)
// Leads from an emblem back to the halo that it wakes.
defineTable(
  TplType.PropHaloTip,
  halos.map((_, index) => ({ id: emblemId(index), type: index + 1 })),
  { id: TplType.Prop, type: TplType.Halo },
)
// The first level is paid with the emblem, the later ones with gold: 30000 for level 2, 45000 for
// level 3. Skills come at levels 1 and 5, which take the first and second move; elsewhere
// `indexOf` gives -1, finds no move and leaves null. The fields `attrs` are renamed to `gains` to
// keep the function of that name within reach.
defineTable(
  TplType.MasterHalo,
  halos.flatMap(({ attrs: gains }, halo) =>
    Array.from({ length: LEVELS }, (_, i) => ({
      id: (halo + 1) * 1000 + i + 1,
      type: halo + 1,
      lv: i + 1,
      upAttr: attrs(gains),
      // Its emblem wakes a halo.
      cost: i ? gain({ gold: round(20000 * 1.5 ** i) }) : emblem(halo),
      skill: haloMoves[halo]![[0, 4].indexOf(i)]?.id ?? null,
    })),
  ),
  { type: TplType.Halo, upAttr: 'attrs', cost: 'items', skill: TplType.Skill },
)
// The id is itself the number to reach, and the last, 30, equals three halos at level 10. Its row
// gives 240 and 2400.
defineTable(
  TplType.HaloYoke,
  [5, 10, 20, 30].map((id, index) => ({ id, upAttr: attrs({ 1: 60 * (index + 1), 2: 600 * (index + 1) }) })),
  { upAttr: 'attrs' },
)
