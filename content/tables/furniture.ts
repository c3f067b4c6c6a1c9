/*
 * Fills the tables behind furnishing: the two materials and their shop offers, the pieces of each
 * make, strengthening, making, stage rewards and the sets recommended for each job. Materials
 * travel through these tables as strings of kind, id and count, built by `blueprint` and `planks`.
 * A piece gets its id from `furnitureTid(make, place)`, and the recommended sets call the same
 * function, so both point at the same rows.
 */
import { TplType } from '#game/base/tpl/TplType'
import { JobType } from '#game/base/util/def/Type'
import { heroes } from '../cast'
import { bonusesOf, furnitureTid, iconOf, makes, pieces } from '../furniture'
import { gain } from '../goods'
import { defineTable, text } from '../table'
import { from } from './sources'

/** The blueprint that a new piece is made from, and the planks that make it better. */
const BLUEPRINT = 100120
const PLANKS = 100121
/**
 * Item string for so many blueprints: `blueprint(3)` gives `3:100120:3`.
 */
const blueprint = (count = 1) => `3:${BLUEPRINT}:${count}`
const planks = (count = 1) => `3:${PLANKS}:${count}`

defineTable(
  TplType.Prop,
  [
    {
      id: BLUEPRINT,
      name: text('家装图纸'),
      typeDesc: text('材料'),
      type: 1,
      quality: 4,
      icon: 'armor-blueprint_blue',
      desc: text('师傅说，图纸画歪一点，做出来才有人情味。全屋定制时用。'),
      getWay: from('ownersShop'),
    },
    {
      id: PLANKS,
      name: text('老榆木板'),
      typeDesc: text('材料'),
      type: 1,
      quality: 3,
      icon: 'packed-planks_brown',
      desc: text('拆下来的旧料，比新的还香。给家具加固用。'),
      getWay: from('hardware'),
    },
  ],
  { name: 'text', typeDesc: 'text', desc: 'text' },
)

/** Sold at the general store's neighbours. */
defineTable(TplType.ShopGoods, [
  {
    id: 13101,
    name: text('家装图纸'),
    shopId: 13,
    sort: 101,
    goods: blueprint(1),
    cost: gain({ shards: 80 }),
    limit: 10,
    resetPeriod: '2:1:0',
  },
  {
    id: 11101,
    name: text('老榆木板'),
    shopId: 11,
    sort: 101,
    goods: planks(10),
    cost: gain({ gold: 12000 }),
    limit: 5,
    resetPeriod: '2:1:0',
  },
])

// The experience list has three entries, one for each make; a fourth make would find none. Three
// neighbouring places share a region: places 0 to 2 lie in region 1, places 3 to 5 in region 2.
defineTable(
  TplType.Furniture,
  makes.flatMap(({ name }, make) =>
    pieces.map(([piece], place) => ({
      id: furnitureTid(make, place),
      name: text(`${name}${piece}`),
      desc: text('放在这里，饭就更香。'),
      icon: iconOf(make, place),
      quality: 3 + make,
      exp: [50, 200, 800][make]!,
      region: 1 + Math.floor(place / 3),
      posId: place + 1,
    })),
  ),
  { name: 'text', desc: 'text' },
)
// Ids equal `posId` of the pieces above, and the region is reckoned the same way; change both
// together.
defineTable(
  TplType.FurFilter,
  pieces.map((_, place) => ({ id: place + 1, region: 1 + Math.floor(place / 3) })),
)

const TOP_LEVEL = 15
defineTable(
  TplType.FurStrengthen,
  Array.from({ length: TOP_LEVEL }, (_, index) => ({
    id: index + 1,
    attr: 10 * (index + 1),
    exp: 50 * (index + 1),
  })),
)
const PLANK_EXP = 10
defineTable(TplType.FurRecovery, [{ id: PLANKS, exp: PLANK_EXP }], { id: TplType.Prop })

// Each row consumes as many blueprints as `here` says, so ten at once come no cheaper.
defineTable(
  TplType.GetFurMode,
  [1, 10].map((here, index) => ({ id: index + 1, here, consume: blueprint(here) })),
  { consume: 'items' },
)
/**
 * Ids follow the position, so a stage put in between renumbers those after it.
 */
const stages: [second: number, reward: string][] = [
  [10, planks(20)],
  [30, blueprint(1)],
  [60, planks(50)],
  [100, blueprint(3)],
  [140, gain({ gold: 100000 })],
  [180, blueprint(5)],
  [230, planks(150)],
  [280, blueprint(8)],
  [330, gain({ shards: 500 })],
  [390, blueprint(20)],
]
defineTable(
  TplType.FurReward,
  stages.map(([second, reward], index) => ({ id: index + 1, second, reward })),
  { reward: 'items' },
)

/** For each job a set of the middle make and one of the best; a set lists its most telling piece first. */
const SET = 5
const sets = ['省心之选：住进去就不想出门', '一步到位：邻居都来参观']
const jobs = [1, 2, 3, 4, 5, 6]
// Job 2, second set, first piece becomes 2 * 100 + 1 * 10 + 1 = 211. The last digit leaves room
// for nine pieces in a set.
defineTable(
  TplType.FurRec,
  jobs.flatMap(job =>
    sets.flatMap((rec, group) =>
      Array.from({ length: SET }, (_, index) => {
        // Make 0 is never recommended. Places advance by two and wrap around: job 1 starts its
        // first set at 1, 3, 5. The five stay distinct only while `pieces.length` divides none of
        // 2, 4, 6 and 8.
        const FurId = furnitureTid(1 + group, (job + index * 2 + group) % pieces.length)
        const { campAttrStr, jobAttrStr, heroAttrStr } = bonusesOf(FurId)
        // Only the first piece of a set carries the slogan and the heroes; only the second set
        // shows `att3`.
        return {
          id: job * 100 + group * 10 + index + 1,
          job,
          group: group + 1,
          FurId,
          att1: campAttrStr,
          att2: jobAttrStr,
          att3: group ? heroAttrStr : null,
          rec: index ? null : text(rec),
          hero: index ? null : text(suits(job, group)),
        }
      }),
    ),
  ),
  { FurId: TplType.Furniture, att1: 'attrs', att2: 'attrs', att3: 'attrs', rec: 'text', hero: 'text' },
)

/**
 * Names up to three heroes of the job, born with 4 stars for the first set and 5 for the second.
 * If nobody fits, the job's own name stands in, so the line is never left without a subject.
 */
function suits(job: number, group: number): string {
  const names = heroes.filter(hero => hero.job === job && hero.bornStar === 4 + group).map(({ name }) => name)
  const shown = names.length ? names.slice(0, 3).join('、') : `${JobType.getName(job)}们`
  return `适合食灵：<color=#A24F19>${shown}</color>`
}

/**
 * The 10 levels and 13 stars are written into the words, so they don't follow a changed rule by
 * themselves.
 */
export const housingRefusals = {
  noRoomYet: text('地基还在晾，坊主每升10级可以多盖一间'),
  fullyBuilt: text('楼已经盖到云里了，再高就要收过路费'),
  notATenant: text('只有13星的食灵才有入住资格'),
  wrongPlace: text('这件家具摆不进这个位置'),
}
