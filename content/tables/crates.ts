import type { EquipBoxRow } from '#game/base/data/bag/rows'
import type { PropRow } from '#game/base/data/rows/items'
import { TplType } from '#game/base/tpl/TplType'
import type { ShopGoodsRow } from '#game/play/shop/rows'
import { gain, standIn } from '../goods'
import type { Icon } from '../looks'
import { defineTable, text } from '../table'
import { propRow } from './props'
import { from } from './sources'

/** Boxes that bring what nothing else in the world does: gear of every quality, and stand-ins for every camp. */

const ONE_PIECE = 1
const WHOLE_SET = 2
const BY_CHANCE = 3
const everyCamp = '1#2#3#4#5#6'

/**
 * Type and quality go into the EquipBox row unchanged; only the Prop row adjusts quality.
 */
interface Crate extends Pick<EquipBoxRow, 'type' | 'quality'> {
  id: number
  name: string
  icon: Icon
  desc: string
  /** Camps of a mark that comes by chance; without any the player marks the gear. */
  campxd?: string
  sold: Sale
}
/**
 * The last part is spread over the finished goods row, so it can add columns and would also
 * override those set before it.
 */
type Sale = [shop: number, cost: string, more: Partial<ShopGoodsRow>]

/**
 * Keeps a limit together with its reset period. The sale with a bare limit of 1 passes no period
 * at all.
 */
const daily = (limit: number): Partial<ShopGoodsRow> => ({ limit, resetPeriod: '2:1:0' })
const weekly = (limit: number): Partial<ShopGoodsRow> => ({ limit, resetPeriod: '3:1:1' })

/**
 * Each number is also the leading part of the goods ids and a key of waysTo, so a further shop
 * needs an entry there too.
 */
const [hardware, treasury, larder] = [11, 60, 50]

const crates: Crate[] = [
  {
    id: 103423,
    name: '地摊厨具筐',
    icon: 'wooden-crate_brown',
    desc: '缺了口的、卷了刃的，擦擦都能用。随机一件。',
    type: BY_CHANCE,
    quality: 0,
    sold: [hardware, gain({ gold: 1500 }), daily(8)],
  },
  {
    id: 103424,
    name: '街坊厨具筐',
    icon: 'wooden-crate_green',
    desc: '隔壁说不急着还。随机一件。',
    type: BY_CHANCE,
    quality: 1,
    sold: [hardware, gain({ gold: 4000 }), daily(8)],
  },
  {
    id: 103425,
    name: '新磨厨具筐',
    icon: 'wooden-crate_blue',
    desc: '刃口还烫手，小心拆。随机一件。',
    type: BY_CHANCE,
    quality: 2,
    sold: [hardware, gain({ gold: 8000 }), daily(5)],
  },
  {
    id: 103426,
    name: '老字号散件',
    icon: 'locked-box_purple',
    desc: '没盖过印记，盖哪家的章你来定。随机一件。',
    type: BY_CHANCE,
    quality: 4,
    sold: [hardware, gain({ shards: 180 }), weekly(5)],
  },
  {
    id: 103427,
    name: '御膳房厨具匣',
    icon: 'locked-box_gold',
    desc: '宫里流出来的，一匣一件，任选。印记还空着。',
    type: ONE_PIECE,
    quality: 5,
    sold: [larder, gain({ larder: 1200 }), weekly(2)],
  },
  {
    id: 103428,
    name: '食神厨具匣',
    icon: 'locked-box_red',
    desc: '匣子上有牙印，别问是谁的。任选一件。',
    type: ONE_PIECE,
    quality: 6,
    sold: [larder, gain({ larder: 4000 }), weekly(1)],
  },
  {
    id: 103429,
    name: '御膳房封条箱',
    icon: 'open-chest_gold',
    desc: '封条上盖着谁家的章，拆开才知道。随机一件。',
    type: BY_CHANCE,
    quality: 5,
    campxd: everyCamp,
    sold: [treasury, gain({ diamonds: 240 }), { limit: 1 }],
  },
]

/** All that a spirit wears, for a job of the player's choice: one for each quality that the road dresses a team in. */
const kits: [name: string, icon: Icon, desc: string][] = [
  ['新磨全套厨具', 'toolbox_blue', '刃口、鞋底、围裙带子，全是新的。给谁穿，你说了算。'],
  ['老字号全套厨具', 'toolbox_purple', '三代人用过，没坏过。给谁穿，你说了算。'],
  ['御膳房全套厨具', 'toolbox_gold', '出宫的时候谁也没多问。给谁穿，你说了算。'],
  ['食神全套厨具', 'toolbox_red', '四件一凑齐，锅都站直了。给谁穿，你说了算。'],
  ['开天辟地全套厨具', 'toolbox_orange', '据说第一碗饭就是它们做的。给谁穿，你说了算。'],
]
/**
 * Kits take consecutive ids from here in list order, and the order is also their quality: kit(4)
 * gives 3:103453:1, the third entry. Inserting one in the middle would change what the later ids
 * contain.
 */
const FIRST_KIT = 103451
const FIRST_KIT_QUALITY = 2

/** The box with four pieces of a quality, 2 to 6, as an item. */
export const kit = (quality: number) => `3:${FIRST_KIT + quality - FIRST_KIT_QUALITY}:1`

/** Rice balls by chance: which camp they pass for is known after the first bite. */
const bentos: { id: number; name: string; icon: Icon; quality: number; rwd: string; sold: Sale }[] = [
  {
    id: 103442,
    name: '街坊饭团便当',
    icon: 'sushis_green',
    quality: 3,
    rwd: [3, 4].flatMap(star => [1, 2, 3, 4].map(camp => `${standIn(camp, star)}:${star === 3 ? 3 : 1}`)).join('#'),
    sold: [larder, gain({ larder: 120 }), weekly(5)],
  },
  {
    id: 103443,
    name: '食神饭团便当',
    icon: 'sushis_gold',
    quality: 5,
    rwd: [5, 6].flatMap(star => [0, 1, 2, 3, 4].map(camp => `${standIn(camp, star)}:${star === 5 ? 4 : 1}`)).join('#'),
    sold: [larder, gain({ larder: 1500 }), weekly(1)],
  },
]

const waysTo: Record<number, string> = {
  [hardware]: from('hardware'),
  [treasury]: from('treasury'),
  [larder]: from('shop'),
}
/**
 * Copies the row and fills getWay from the shop of the sale, so the hint follows when a box moves
 * to another shop.
 */
const usable = (row: PropRow, [shop]: Sale): PropRow => ({ ...row, getWay: waysTo[shop]! })

// The quality shown in the bag can differ from that of the gear: the quality 6 kit is capped at 5,
// and the quality 0 crate is raised to 1.
defineTable(TplType.Prop, [
  ...kits.map(([name, icon, desc], index) => ({
    ...propRow(FIRST_KIT + index, 'equipBox', name, Math.min(FIRST_KIT_QUALITY + index, 5), icon, desc),
    getWay: from('story'),
  })),
  ...crates.map(({ id, name, icon, desc, quality, sold }) =>
    usable(propRow(id, 'equipBox', name, Math.max(quality, 1), icon, desc), sold),
  ),
  ...bentos.map(({ id, name, icon, quality, sold }) =>
    usable(
      propRow(id, 'randomGift', name, quality, icon, '一盒一只，捏成谁的样子看厨子心情。升星时能替食灵出场。'),
      sold,
    ),
  ),
])
defineTable(
  TplType.EquipBox,
  kits.map((_, index) => {
    // Worked back from the position: index 0 is quality 2 and index 4 is quality 6, the elite one.
    // From quality 4 on, campzx offers four camps.
    const quality = FIRST_KIT_QUALITY + index
    return {
      id: FIRST_KIT + index,
      type: WHOLE_SET,
      quality,
      elite: quality === 6 ? 1 : 0,
      campzx: quality >= 4 ? '1#2#3#4' : null,
      txt: text('四件一起带走'),
    }
  }),
)
defineTable(
  TplType.EquipBox,
  crates.map(({ id, type, quality, campxd }) => ({
    id,
    type,
    quality,
    campxd: campxd ?? null,
    elite: quality === 6 ? 1 : 0,
    txt: text(type === ONE_PIECE ? '任选一件' : '随机一件'),
  })),
)
defineTable(
  TplType.GiftPack,
  bentos.map(({ id, rwd }) => ({ id, type: 4, num: 0, rwd })),
)
// The index runs through crates and then bentos: the first crate gets 11200, the first bento, at
// index 7, 50207. Adding a crate therefore moves the ids of the bentos' goods as well.
defineTable(
  TplType.ShopGoods,
  [...crates, ...bentos].map(({ id, name, sold: [shopId, cost, more] }, index) => ({
    id: shopId * 1000 + 200 + index,
    name: text(name),
    shopId,
    sort: 200 + index,
    goods: `3:${id}:1`,
    cost,
    ...more,
  })),
)
