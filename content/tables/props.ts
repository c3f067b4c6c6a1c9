import type { PropRow } from '#game/base/data/rows/items'
import { TplType } from '#game/base/tpl/TplType'
import { heroes } from '../cast'
import { essence, fragment, fragmentId, gain, heroItem, prop, propIds, standInId } from '../goods'
import type { Icon } from '../looks'
import { defineTable, text } from '../table'
import { from, uses } from './sources'

/** What tapping "use" does, by the prop's type. */
const kinds = { material: 1, gift: 3, randomGift: 4, chosenGift: 5, decoration: 6, equipBox: 17, badgeBox: 18 } as const

/**
 * Other tables make their props with it too, as the fresh bento does, so a change to its defaults
 * reaches beyond the props listed here.
 */
export { row as propRow }

/**
 * `more` is spread last, so it adds columns such as `sell` and `getWay` and can also replace a
 * default. The name and descriptions are registered as texts while the row is built, so each call
 * has that effect even if its result goes nowhere.
 */
function row(
  id: number,
  kind: keyof typeof kinds,
  name: string,
  quality: number,
  icon: Icon,
  desc: string,
  more: Partial<PropRow> = {},
): PropRow {
  // Every kind but `material` can be tapped. Using many at once is narrower: just `gift` and
  // `randomGift` allow it, while the chosen gift and the boxes leave `batchUse` null.
  const usable = kind !== 'material'
  return {
    id,
    name: text(name),
    type: kinds[kind],
    typeDesc: text(usable ? '打开看看' : '材料'),
    quality,
    icon,
    desc: text(desc),
    canUse: usable ? 1 : null,
    batchUse: kind === 'gift' || kind === 'randomGift' ? 1 : null,
    ...more,
  }
}

const id = propIds
/**
 * In the order of the camps, water first, so index 0 belongs to camp 1. The ids run on from
 * `id.essence`, which needs six free numbers in a row. The icons and the characters in the
 * description follow the same order. The first four point to the secret stall and the last two to
 * the tasting shop, which is where the market sells them.
 */
const essences = ['晨露', '炭心', '新芽', '老窖泥', '糖霜', '夜色'] as const
const essenceIcons: Icon[] = [
  'droplets_blue',
  'ember-shot_red',
  'seedling_green',
  'covered-jar_brown',
  'sparkles_gold',
  'moon_purple',
]

// Columns left out here stay unset: a prop without `sell` has no price to be sold for, and one
// without `useWay` leads nowhere. The opening gift keeps `{s0}` in its text for the number of uses
// left, which `PropGiftTimes` caps at one.
defineTable(
  TplType.Prop,
  [
    row(id.flame, 'material', '灶心火种', 4, 'fire-bowl_orange', '食灵进阶时添的那一把火。不能吹，要哄。', {
      getWay: from('dungeons', 'idle', 'groceries'),
      useWay: String(uses.heroes),
    }),
    row(id.shareStamp, 'material', '拼桌券', 3, 'round-table_brown', '世界之树下凭券入座，先到先得。', {
      sell: gain({ gold: 5000 }),
      getWay: from('ownersShop'),
      useWay: String(uses.tree),
    }),
    row(id.raceCoupon, 'material', '挑战券', 3, 'ticket_gold', '想再比一场？把这个拍在案板上。', {
      getWay: from('tasks', 'tastingShop'),
    }),
    row(id.tastingTicket, 'material', '试味券', 3, 'ticket_red', '凭券上台，评委管饱。免费的几场打完了就靠它。', {
      getWay: from('arena', 'tastingShop'),
    }),
    row(id.dinnerGong, 'material', '开饭锣', 3, 'gong_gold', '一敲，整条街的胃口都醒了。世界首领听得最清楚。', {
      getWay: from('groceries'),
    }),
    row(id.growthRing, 'material', '年轮薄片', 4, 'half-log_brown', '一圈一年。贴在案板上，手艺就有了底气。', {
      sell: gain({ gold: 20 }),
      getWay: from('tree'),
      useWay: String(uses.blessings),
    }),
    row(id.plainNote, 'material', '油渍便签', 2, 'papers_cream', '“今晚想吃红烧肉。”挂到树上，说不定就成真。', {
      getWay: from('groceries'),
      useWay: String(uses.prayers),
    }),
    row(id.scentedNote, 'material', '桂花便签', 3, 'papers_gold', '字写得慢，香气也散得慢。树喜欢这种。', {
      getWay: from('ownersShop'),
      useWay: String(uses.prayers),
    }),
    row(id.goldenNote, 'material', '烫金便签', 5, 'papers_orange', '只写得下一句话，所以想好了再写。', {
      getWay: from('ownersShop'),
      useWay: String(uses.prayers),
    }),
    row(id.invitation, 'material', '手写请柬', 2, 'envelope_cream', '字不好看，但食灵看重的是心意。', {
      getWay: from('tasks', 'groceries'),
      useWay: String(uses.summon),
    }),
    row(id.grandInvitation, 'material', '烫金请柬', 4, 'envelope_gold', '封口的蜡是太妃糖，稀客见了也会来。', {
      getWay: from('tasks', 'store'),
      useWay: String(uses.summon),
    }),
    row(id.campInvitation, 'material', '同乡会请柬', 4, 'envelope_red', '只有老家的人看得懂上面的暗号。', {
      getWay: from('store', 'groceries', 'guild'),
      useWay: String(uses.campSummon),
    }),
    row(id.expBento, 'gift', '员工餐', 2, 'hot-meal_green', '比客人吃的还香。打开获得食灵经验。', {
      getWay: from('idle', 'groceries'),
    }),
    row(id.goldJar, 'gift', '腌钱罐', 2, 'honey-jar_gold', '奶奶说钱也要腌一腌。打开获得金币。', {
      getWay: from('idle', 'secretStall'),
    }),
    row(id.whetstone, 'material', '磨刀石', 3, 'stone-block_grey', '刷，刷，刷。强化装备用，也能解压。', {
      getWay: from('dungeons', 'hardware'),
      sell: gain({ gold: 200 }),
    }),
    row(id.starSand, 'material', '星星盐', 4, 'salt-shaker_blue', '占星屋的客人往夜空上撒的就是这个。', {
      getWay: from('tasks', 'groceries'),
      useWay: String(uses.astrology),
    }),
    row(id.starCandy, 'material', '流星糖', 5, 'sparkles_purple', '含在嘴里许愿，化完之前说完就算数。', {
      getWay: from('tasks', 'store'),
      useWay: String(uses.astrology),
    }),
    row(id.copperDust, 'material', '铜屑', 2, 'powder_gold', '研究院地上扫起来的。一把一把喂，徽章也会长大。', {
      getWay: from('manor'),
      useWay: String(uses.badges),
    }),
    row(id.badgePolish, 'material', '铜油', 3, 'oil-drum_gold', '徽章擦亮了，人也站直了。', {
      getWay: from('dungeons', 'hardware', 'manor'),
      sell: gain({ gold: 300 }),
      useWay: String(uses.badges),
    }),
    row(
      id.luckyClover,
      'material',
      '四瓣葱花',
      5,
      'clover_green',
      '切了三年葱，才切出这一朵。重铸徽章时带上，必有好事。',
      {
        getWay: from('hardware'),
        useWay: String(uses.badges),
      },
    ),
    row(id.spicePaste, 'material', '十三香膏', 3, 'mortar_orange', '一点就够。真的，一点就够。', {
      getWay: from('dungeons', 'hardware'),
      sell: gain({ gold: 150, soul: 2 }),
      useWay: String(uses.spices),
    }),
    row(id.oldAsh, 'material', '百年炉灰', 3, 'coal-pile_grey', '圣器要拿它擦。越擦越亮，手越洗越黑。', {
      sell: gain({ gold: 150 }),
      getWay: from('hardware'),
    }),
    row(
      id.recipePage,
      'material',
      '菜谱残页',
      4,
      'scroll-unfurled_brown',
      '最关键的那一行，被油渍盖住了。圣器看得懂。',
      {
        sell: gain({ gold: 1500 }),
        getWay: from('hardware'),
      },
    ),
    row(id.wheelNut, 'material', '车轮螺母', 3, 'gears_grey', '少一颗，车会响；少两颗，车会走自己的路。', {
      sell: gain({ gold: 200 }),
      getWay: from('hardware'),
    }),
    row(id.skillBook, 'material', '帮厨笔记', 3, 'notebook_green', '前辈抄给后辈的。错别字也一起抄下来了。', {
      sell: gain({ gold: 1000 }),
      getWay: from('guild'),
    }),
    row(id.masterBook, 'material', '掌勺秘本', 5, 'spell-book_red', '翻到最后一页才发现，前面都是废话。', {
      sell: gain({ gold: 5000 }),
      getWay: from('guild'),
    }),
    row(id.templeMark, 'material', '圣殿印章', 4, 'greek-temple_cyan', '守殿的人盖的。宝物见了它，肯多干一点活。', {
      sell: gain({ gold: 200 }),
      getWay: from('wild'),
    }),
    row(id.renameCard, 'material', '改名招牌', 3, 'hanging-sign_brown', '换块招牌，从头再来。改名字要用它。', {
      getWay: from('ownersShop'),
    }),
    ...essences.map((name, index) =>
      row(
        id.essence + index,
        'material',
        `${name}小瓶`,
        5,
        essenceIcons[index]!,
        `${'水火木土光暗'[index]}系食灵升星时喝一口，摇匀。`,
        { getWay: from('wild', index < 4 ? 'secretStall' : 'tastingShop') },
      ),
    ),
    row(id.newsTicket, 'material', '茶楼听书券', 3, 'scroll-unfurled_cream', '再说一段！刷新一次情报任务。', {
      getWay: from('ownersShop'),
    }),
    row(id.openingGift, 'gift', '开张红包', 4, 'present_red', '街坊们凑的份子，一人一份，还能拆{s0}次。'),
    row(id.surpriseGift, 'randomGift', '隔壁送来的盒子', 3, 'present_purple', '“不知道你爱吃什么，就随便装了点。”', {
      getWay: from('groceries'),
    }),
    row(id.chooseGift, 'chosenGift', '点菜单', 5, 'notebook_gold', '今天你说了算，四选一。', {
      getWay: from('store'),
    }),
    row(id.growthGift, 'gift', '一路有饭', 5, 'basket_green', '每到一个等级，里面就多出一份热的。'),
    row(id.equipCrate, 'equipBox', '厨具订货单', 4, 'box-unpacking_orange', '想要哪一件，打个勾。', {
      getWay: from('store'),
    }),
    row(id.equipCrateRandom, 'equipBox', '清仓厨具箱', 3, 'cardboard-box_brown', '老板也不知道里面是什么，所以便宜。', {
      getWay: from('hardware'),
    }),
    row(id.stewBadgeBox, 'badgeBox', '定制徽章盒', 5, 'medal_gold', '自己挑花样，师傅现打。', {
      getWay: from('hardware', 'store'),
    }),
  ],
  { name: 'text', typeDesc: 'text', desc: 'text', sell: 'items' },
)

/** A star-up prop stands in for a hero: for each star one for any camp, and one for each camp. */
const standIns = [
  ...[3, 4, 5, 6].flatMap(star => [0, 1, 2, 3, 4, 5, 6].map(camp => ({ star, camp }))),
  { star: 9, camp: 0 },
].map(({ star, camp }) => ({ id: standInId(camp, star), star, camp }))

/** Light and darkness answer to the stars; the others lie in boxes of the market. */
function standInSource(star: number, camp: number) {
  if (star === 9) return 'timeHouse'
  // Camps 5 and 6, whatever the star.
  if (camp > 4) return 'astrology'
  // Camp 0 means any camp, so three stars come from tasks and four from the tree. Five and six
  // stars for any camp go on to `shop`, together with camps 1 to 4.
  if (!camp && star < 5) return star === 3 ? 'tasks' : 'tree'
  return 'shop'
}

/**
 * Indexed by camp number. The first place is for camp 0, whose names then mention no camp.
 */
const campNames = ['', '水系', '火系', '木系', '土系', '光系', '暗系']

// Quality is one below the star and stops at 5: three stars give 2, six give 5, and nine would
// give 8 without the cap.
defineTable(
  TplType.Prop,
  standIns.map(({ id, star, camp }) => ({
    id,
    name: text(`${star}星${campNames[camp]}替身饭团`),
    typeDesc: text('升星材料'),
    type: 11,
    quality: Math.min(star - 1, 5),
    star,
    camp,
    icon: 'bowl-of-rice_cream',
    desc: text('捏得有鼻子有眼，升星时可以替一位食灵出场。'),
    getWay: from(standInSource(star, camp)),
  })),
)
defineTable(TplType.UpStarProp, standIns)

/** Heroes as a price: "any of star 5" and the like are shown as props with computed ids. */
const stars = [3, 4, 5, 6, 7, 8, 9, 10]
const wanted = [
  ...stars.map(star => ({ id: 999000 + star * 10, star, camp: 0, name: `任意${star}星食灵` })),
  ...stars.flatMap(star =>
    [1, 2, 3, 4, 5, 6].map(camp => ({
      id: 999000 + star * 10 + camp,
      star,
      camp,
      name: `${star}星${campNames[camp]}食灵`,
    })),
  ),
  ...stars.map(star => ({ id: 9000056 + 10000 * star, star, camp: 56, name: `${star}星光暗食灵` })),
  ...stars.map(star => ({ id: 9001234 + 10000 * star, star, camp: 1234, name: `${star}星四系食灵` })),
  ...stars.map(star => ({ id: 9100056 + 10000 * star, star, camp: 1234, name: `${star}星四系替身` })),
]

// A prop row knows single camps or 0, so the joined numbers 56 and 1234 become 0 here. The name
// still tells the player which camps are meant.
defineTable(
  TplType.Prop,
  wanted.map(({ id, star, camp, name }) => ({
    id,
    name: text(name),
    typeDesc: text('食灵'),
    type: 60,
    quality: star <= 5 ? star - 1 : 5,
    star,
    camp: camp > 9 ? 0 : camp,
    icon: 'cook_cream',
    desc: text('符合条件的食灵都可以。想好了再选，选了就不能反悔。'),
    getWay: from('summon'),
  })),
)
// Keeps the camp as it was listed, 56 and 1234 included, under the same ids as the props above.
defineTable(
  TplType.VirtualHero,
  wanted.map(({ id, star, camp }) => ({ id, star, camp })),
)

/** Packs: 3 gives all, 4 one by weight, 5 lets the player choose `num` entries. */
defineTable(
  TplType.GiftPack,
  [
    { id: id.expBento, type: 3, num: 0, rwd: gain({ heroExp: 500 }) },
    { id: id.goldJar, type: 3, num: 0, rwd: gain({ gold: 1000 }) },
    { id: id.openingGift, type: 3, num: 0, rwd: gain({ gold: 8888, shards: 188 }, prop.invitation(10)) },
    {
      id: id.surpriseGift,
      type: 4,
      num: 0,
      rwd: [
        [prop.expBento(5), 40],
        [prop.goldJar(5), 40],
        [prop.flame(20), 15],
        [prop.grandInvitation(1), 5],
      ]
        .map(entry => entry.join(':'))
        .join('#'),
    },
    {
      id: id.chooseGift,
      type: 5,
      num: 1,
      rwd: [prop.grandInvitation(5), essence(1, 50), fragment(20200, 30), heroItem(40401)].join('#'),
    },
  ],
  {
    // Tells which rows a pack refers to. Entries are split by `#` and then by `:`, and the first
    // two parts are enough: in `3:id:5:40` the amount and the weight are passed over, so weighted
    // and plain packs are read alike.
    rwd: cell =>
      String(cell)
        .split('#')
        .map(entry => {
          const [kind, tid] = entry.split(':')
          // Maps the kind of a good to its table. The `!` silences the compiler but doesn't check:
          // a pack with a kind not listed here would get an undefined table, so add the kind
          // first.
          const table = { 0: TplType.Wealth, 1: TplType.Hero, 3: TplType.Prop, 4: TplType.Fragment }[Number(kind)]!
          return { table, key: tid! }
        }),
  },
)

/** One pack that opens again at each of these levels. */
defineTable(
  TplType.PropLianKaiLiBao,
  [
    [5, '第一口锅', gain({ gold: 5000 }, prop.expBento(5))],
    [10, '第一批回头客', gain({ gold: 10000 }, prop.invitation(5))],
    [20, '第一次排队', gain({ shards: 200 }, prop.flame(50))],
    [30, '第一家分店', gain({ shards: 300 }, prop.grandInvitation(3))],
    [40, '第一块金字招牌', gain({ diamonds: 100 }, prop.grandInvitation(10))],
  ].map(([value, desc, items], index) => ({
    id: index + 1,
    giftId: id.growthGift,
    value: value as number,
    desc: text(desc as string),
    items: items as string,
  })),
  { giftId: TplType.Prop, desc: 'text', items: 'items' },
)

// Each id is that of a prop of kind `equipBox`. The texts tell the types apart: 1 lets the player
// pick a piece, 3 gives a random one. The order form is for quality 4 and names camps 1 to 4; the
// clearance box is for quality 3 and names none.
defineTable(
  TplType.EquipBox,
  [
    {
      id: id.equipCrate,
      type: 1,
      race: null,
      campxd: null,
      campzx: '1#2#3#4',
      quality: 4,
      elite: 0,
      pos: null,
      txt: text('任选一件'),
    },
    {
      id: id.equipCrateRandom,
      type: 3,
      race: null,
      campxd: null,
      campzx: null,
      quality: 3,
      elite: 0,
      pos: null,
      txt: text('随机一件'),
    },
  ],
  { txt: 'text' },
)

// Two sorts share the table. Type 0 belongs to one hero and merges into `protoId + 1`; type 1 has
// no such target and lists in `showItem` every hero born with that star. Three stars need 20
// pieces, four 50 and five 100, and a hero born with another star would fall back to 50. At the
// treasury's 200 diamonds for ten, a whole five-star hero comes to 2000. Sources follow the
// market's split: heroes below five stars in the spirit shop, five-star ones in the treasury.
defineTable(
  TplType.Fragment,
  [
    ...heroes.map(({ protoId, name, camp, bornStar }) => ({
      id: fragmentId(protoId),
      name: text(`${name}的碎片`),
      typeDesc: text('食灵碎片'),
      type: 0,
      quality: bornStar - 1,
      camp,
      star: bornStar,
      icon: protoId,
      mergeHeroId: protoId + 1,
      costNum: { 3: 20, 4: 50, 5: 100 }[bornStar] ?? 50,
      desc: text(`一点点${name}的味道。凑齐了，它就会闻着味儿找来。`),
      getWay: from(bornStar < 5 ? 'spiritShop' : 'treasury'),
      sell: gain({ heroExp: 10 * bornStar }),
    })),
    ...[3, 4, 5].map(star => ({
      id: 300000 + star,
      name: text(`${star}星万能碎片`),
      typeDesc: text('万能碎片'),
      type: 1,
      quality: star - 1,
      star,
      icon: star,
      costNum: { 3: 20, 4: 50, 5: 100 }[star]!,
      showItem: heroes
        .filter(hero => hero.bornStar === star)
        .map(hero => heroItem(hero.protoId + 1))
        .join('#'),
      desc: text('尝不出是谁，所以谁都可以是。'),
      getWay: from(star === 3 ? 'spiritShop' : 'astrology'),
      sell: gain({ heroExp: 15 * star }),
    })),
  ],
  { name: 'text', typeDesc: 'text', desc: 'text', mergeHeroId: TplType.Hero, showItem: 'items', sell: 'items' },
)

/** How often one player may use a pack; its text tells what is left. Nobody may be given more of it. */
defineTable(TplType.PropGiftTimes, [{ id: id.openingGift, times: 1 }], { id: TplType.Prop })
