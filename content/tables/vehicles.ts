/*
 * Builds everything about vehicles from one short list: a row for each star, upgrade costs and
 * skills, forging recipes, display names, collection levels and the smith's ranks. A vehicle's
 * place in the list gives its number, and vehicleTid turns that into the id by which the tables
 * refer to each other. Quality minus 2 is the common factor for strength and price, so a quality
 * of 2 would bring most of them down to zero. The skills come from vehicleMoves, which is read by
 * the same place.
 */
import { TplType } from '#game/base/tpl/TplType'
import { attrs, gain, prop, round } from '../goods'
import type { Icon } from '../looks'
import { vehicleMoves } from '../moves/leader'
import { level, opens } from '../opening'
import { defineTable, text } from '../table'

opens(1500, '载具', level(35), 'wheelbarrow_brown', 1601)

const STARS = 10
const LEVELS = 10
/** The level at which a vehicle's skill gets better. */
const BETTER = 5

interface Vehicle {
  name: string
  icon: Icon
  quality: number
  kind: string
  desc: string
  /** What a smith must be to build it. */
  smith: number
}

/** The wandering kitchen itself. A line's first star has the line's id. */
const vehicles: Vehicle[] = [
  {
    name: '独轮小推车',
    icon: 'wheelbarrow_brown',
    quality: 3,
    kind: '手推餐车',
    desc: '左边放锅，右边放梦想，中间放不下老板。',
    smith: 1,
  },
  {
    name: '铃铛三轮车',
    icon: 'old-wagon_green',
    quality: 4,
    kind: '脚踏餐车',
    desc: '叮铃一响，整条街的孩子都下楼。',
    smith: 2,
  },
  {
    name: '蒸汽餐车',
    icon: 'steam-locomotive_red',
    quality: 5,
    kind: '蒸汽餐车',
    desc: '烧的不是煤，是昨天没卖完的饼。',
    smith: 4,
  },
]
/**
 * Stars of one vehicle follow each other, and vehicles lie a hundred apart: the second one runs
 * from 8101 at one star to 8110 at ten.
 */
const vehicleTid = (index: number, star: number) => 8001 + index * 100 + star - 1

defineTable(
  TplType.Vehicle,
  vehicles.flatMap(({ name, icon, quality, desc }, index) =>
    Array.from({ length: STARS }, (_, step) => {
      const star = step + 1
      // Each star but the last costs one more copy of the one-star vehicle. That is why backGet
      // returns star - 1 copies: a vehicle at star 4 has taken in three. The two must change
      // together, or going back would create or lose copies.
      return {
        id: vehicleTid(index, star),
        name: text(name),
        desc: text(desc),
        icon,
        quality,
        protoId: vehicleTid(index, 1),
        star,
        attr: attrs({ 1: 40 * star * (quality - 2), 2: 400 * star * (quality - 2), 3: 12 * star }),
        damage: 300 * star * (quality - 2),
        yokeExp: 10 * star,
        cost: star < STARS ? `16:${vehicleTid(index, 1)}:1` : null,
        sell: prop.wheelNut(10 * star * (quality - 2)),
        splitGet: prop.wheelNut(10 * star * (quality - 2)),
        backGet: star > 1 ? `16:${vehicleTid(index, 1)}:${star - 1}` : null,
      }
    }),
  ),
  {
    name: 'text',
    desc: 'text',
    attr: 'attrs',
    cost: 'items',
    sell: 'items',
    splitGet: 'items',
    backGet: 'items',
    protoId: TplType.Vehicle,
  },
)

/**
 * The price of leaving a level, not of reaching it: for quality 5 it is 12 nuts at level 0 and 120
 * at level 9.
 */
const priceOf = (quality: number, level: number) => (quality - 2) * 4 * (level + 1)

defineTable(
  TplType.VehicleUpgrade,
  vehicles.flatMap(({ quality }, index) =>
    Array.from({ length: LEVELS + 1 }, (_, lv) => {
      // Adds up the prices of all levels below this one, so splitting returns exactly what the
      // rows before asked for. Quality 4 at level 3 gives 8 + 16 + 24 = 48. At level 0 the sum is
      // 0 and the row says '0'.
      const paid = Array.from({ length: lv }, (_, level) => priceOf(quality, level)).reduce((a, b) => a + b, 0)
      // Expects two moves for each vehicle, in the order of the vehicle list.
      const [first, better] = vehicleMoves[index]!
      // There are eleven rows, since level 0 counts too. The better skill is in use from level 5
      // on. The last level adds an extra 1000, so damagePer jumps from 900 to 2000. A star is
      // needed for every two levels, which makes 6 at the top.
      return {
        id: (index + 1) * 100 + lv,
        protoId: vehicleTid(index, 1),
        lv,
        needStar: 1 + Math.floor(lv / 2),
        cost: lv < LEVELS ? prop.wheelNut(priceOf(quality, lv)) : null,
        upDesc:
          lv === BETTER
            ? text(`技能【${first!.name}】升级为【${better!.name}】`)
            : lv === LEVELS
              ? text('技能伤害再提高一成')
              : null,
        skill: (lv < BETTER ? first : better)!.id,
        skillUp: 40 * lv * (quality - 2),
        damagePer: 100 * lv + (lv === LEVELS ? 1000 : 0),
        splitOrBackGet: paid ? prop.wheelNut(paid) : '0',
      }
    }),
  ),
  { protoId: TplType.Vehicle, cost: 'items', upDesc: 'text', skill: TplType.Skill, splitOrBackGet: 'items' },
)
// Gold grows two and a half times with each quality: 20000, 50000 and 125000 before rounding.
defineTable(
  TplType.VehicleForge,
  vehicles.map(({ quality, smith, desc }, index) => ({
    id: vehicleTid(index, 1),
    lv: smith,
    cost: [prop.wheelNut(20 * (quality - 2)), gain({ gold: round(20000 * 2.5 ** (quality - 3)) })].join('#'),
    exp: 20 * (quality - 2),
    wikiExp: 40 * (quality - 2),
    desc: text(desc),
  })),
  { id: TplType.Vehicle, cost: 'items', desc: 'text' },
)
defineTable(
  TplType.VehicleShow,
  vehicles.map(({ quality, kind }, index) => ({ id: vehicleTid(index, 1), quality, qName: text(kind) })),
  { id: TplType.Vehicle, qName: 'text' },
)

/** By the level of the collection: what it adds, and what it takes in all. The last one is for whoever has nearly all. */
defineTable(
  TplType.VehicleYoke,
  Array.from({ length: 11 }, (_, level) => ({ id: level, up: 150 * level, needExp: 14 * level * (level + 1) })),
)

const smiths: [name: string, icon: string][] = [
  ['拧螺丝的', 'img/icon/itemscrewdriver_grey'],
  ['会听响的', 'img/icon/itemscrewdriver_brown'],
  ['敲打小能手', 'img/icon/itemclaw-hammer_brown'],
  ['半条街的铁匠', 'img/icon/itemclaw-hammer_orange'],
  ['打铁不眨眼', 'img/icon/itemanvil_grey'],
  ['火星四溅', 'img/icon/itemanvil_orange'],
  ['铁见了都软', 'img/icon/itemblacksmith_orange'],
  ['一锤定音', 'img/icon/itemblacksmith_gold'],
]
// The total is counted from the start and not from the previous rank: 0, 60, 180, up to 1680 for
// the eighth. The smith numbers of the vehicles above refer to these ids, so a new rank belongs at
// the end.
defineTable(
  TplType.MasterIronsmithLv,
  smiths.map(([name, icon], index) => ({ id: index + 1, name: text(name), icon, totalExp: 30 * index * (index + 1) })),
  { name: 'text' },
)
