/*
 * Fills three tables of advice: what makes heroes stronger, which teams are worth trying, and
 * where to find materials. Each list is written in plain words and turned into rows by the same
 * pattern: the position gives the id, and the words go through text. Teams and sources are packed
 * into strings joined by #, by the two small helpers team and ways.
 */
import { TplType } from '#game/base/tpl/TplType'
import { memberOf } from '../enemies'
import { prop, propIds } from '../goods'
import { heroTid } from '../stars'
import { defineTable, text } from '../table'
import { sources } from './sources'

/** In the order in which the server scores them. */
defineTable(
  TplType.ZhuXianHeroStronger,
  [
    {
      icon: 'img/icon/itemhot-meal_orange',
      title: '等级与进阶',
      desc: '先吃饱，再说别的。经验管够，火种管进阶。',
      score: 36000,
    },
    {
      icon: 'img/icon/itemscroll-unfurled_gold',
      title: '天赋',
      desc: '师父领进门，剩下的靠协会里的前辈。',
      score: 6000,
    },
    {
      icon: 'img/icon/itemstone-block_grey',
      title: '装备',
      desc: '锅铲要趁手，围裙要合身，磨刀石别舍不得。',
      score: 9000,
    },
    { icon: 'img/icon/itemmedal_gold', title: '徽章', desc: '两枚擦亮的徽章，走路都带响。', score: 9000 },
    { icon: 'img/icon/itemcool-spices_orange', title: '香料', desc: '八个小格子，一格都别空着。', score: 9000 },
  ].map((row, index) => ({ id: index + 1, ...row, title: text(row.title), desc: text(row.desc) })),
  { title: 'text', desc: 'text' },
)

/**
 * Each pair becomes the tid of that hero at that star, and the order of the pairs is kept in the
 * string. So team([40070, 3], [40300, 3]) gives two tids with one # between them.
 */
const team = (...members: [protoId: number, star: number][]) =>
  members.map(([protoId, star]) => heroTid(memberOf(protoId), star)).join('#')

// The descriptions count the members, as with five of fire in the second team or five of light and
// one of dark in the fourth, so words and heroIds must change together. The translated title and
// desc stand after the spread; before it, the raw strings would win.
defineTable(
  TplType.ZhuXianHeroLineupRec,
  [
    {
      heroIds: team([40070, 3], [40300, 3], [30100, 3], [10100, 3], [20300, 3], [30200, 3]),
      title: '开张第一桌',
      desc: '谁都请得到。馒头挡前面，酸梅汤管续命，土豆丝负责把对面切齐。',
      recMatrix: 1,
      halo: 1,
      hallow: 1,
    },
    {
      heroIds: team([20400, 5], [20100, 4], [20200, 5], [20300, 5], [20500, 5], [10100, 5]),
      title: '红红火火',
      desc: '五个火系坐一桌，空调开到最低。别让他们碰见端水的。',
      recMatrix: 2,
      halo: 2,
      hallow: 1,
    },
    {
      heroIds: team([10300, 5], [30500, 5], [40200, 5], [20200, 5], [40400, 5], [10400, 5]),
      title: '水火木土团圆饭',
      desc: '平时见面就吵，一上桌谁也不少。四系齐了，还有一道团圆技。',
      recMatrix: 3,
      halo: 3,
      hallow: 3,
    },
    {
      heroIds: team([50500, 5], [50200, 5], [50300, 5], [60200, 5], [50400, 5], [50100, 5]),
      title: '早茶到宵夜',
      desc: '五个光系值白班，一个暗系值夜班，二十四小时营业。',
      recMatrix: 2,
      halo: 3,
      hallow: 4,
    },
  ].map((row, index) => ({ id: index + 1, ...row, title: text(row.title), desc: text(row.desc) })),
  { title: 'text', desc: 'text', recMatrix: TplType.PositionBase, halo: TplType.Halo, hallow: TplType.Hallow },
)

/**
 * The names are checked against the keys of sources when compiling, so a mistyped source is an
 * error there and not an undefined in the joined string.
 */
const ways = (...names: (keyof typeof sources)[]) => names.map(name => sources[name]).join('#')

// Every item has the count 1, because the row is about the material itself and not an amount to be
// given. The order of the list is also the order of the ids, so a new material goes last if the
// others are to keep theirs.
defineTable(
  TplType.ZhuXianHeroResource,
  [
    { item: '0:4:1', desc: '食灵升级全靠它。锅里会自己攒，记得常回来端。', getWay: ways('idle', 'dungeons', 'story') },
    { item: '0:0:1', desc: '钱不是万能的，但买葱得用。', getWay: ways('idle', 'dungeons', 'tasks') },
    { item: prop.flame(1), desc: '进阶时添的那一把火。', getWay: ways('dungeons', 'idle', 'groceries') },
    { item: prop.invitation(1), desc: '想认识新朋友，先写请柬。', getWay: ways('tasks', 'story', 'groceries') },
    { item: prop.whetstone(1), desc: '装备钝了，人也会钝。', getWay: ways('dungeons', 'hardware') },
    {
      item: `3:${propIds.badgePolish}:1`,
      desc: '徽章升级、突破、重铸，样样离不开它。',
      getWay: ways('dungeons', 'manor'),
    },
    {
      item: prop.spicePaste(1),
      desc: '香料升级和洗练都要一点。真的，一点。',
      getWay: ways('dungeons', 'spiceWorkshop'),
    },
  ].map((row, index) => ({ id: index + 1, ...row, desc: text(row.desc) })),
  { item: 'items', desc: 'text' },
)
