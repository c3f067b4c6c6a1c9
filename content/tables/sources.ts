/*
 * Defines two tables that lead the player from an item to a screen: GetWay for places to obtain it
 * and UseWay for places to spend it. Names are mapped to ids here so that item definitions can
 * refer to them by name. The from helper joins such names into a cell and marks the first:
 * from('shop', 'arena') gives '5:1#8'.
 */
import { TplType } from '#game/base/tpl/TplType'
import { defineTable, text } from '../table'

/** Where things come from. Items name these ids; the second number is the jump action. */
export const sources = {
  story: 1,
  idle: 2,
  summon: 3,
  dungeons: 4,
  shop: 5,
  store: 6,
  tasks: 7,
  arena: 8,
  guild: 9,
  manor: 10,
  wild: 11,
  spiceWorkshop: 12,
  astrology: 13,
  friends: 14,
  timeHouse: 15,
  worldBoss: 16,
  tree: 17,
  pass: 18,
  // Of the market's shops, each with its own name on the sign.
  groceries: 19,
  hardware: 20,
  spiritShop: 21,
  ownersShop: 22,
  secretStall: 23,
  tastingShop: 24,
  treasury: 25,
} as const

/**
 * The Record type demands a line for every source, so a new source without a text and an action
 * fails to compile. Lines are matched by name, so their order need not follow the ids.
 */
const lines: Record<keyof typeof sources, [string, number]> = {
  story: ['主线剧情：边走边做饭', 200],
  idle: ['挂机收益：锅自己会热', 200],
  summon: ['发请柬，请食灵', 401],
  dungeons: ['日常副本：每天的功课', 900],
  shop: ['去集市砍价', 3300],
  store: ['去交易坊看看', 2200],
  tasks: ['做完今天的任务', 3100],
  arena: ['去资格赛比一场', 1200],
  guild: ['问问协会里的朋友', 501],
  manor: ['庄园里收一茬', 700],
  wild: ['到野外找找', 1800],
  spiceWorkshop: ['香料制坊现磨', 1900],
  astrology: ['占星屋碰碰运气', 1300],
  friends: ['好友送的', 300],
  timeHouse: ['时光屋里换回来', 2400],
  worldBoss: ['世界首领嘴里掉的', 1803],
  tree: ['去世界之树下坐坐', 2701],
  pass: ['战令里攒出来的', 3800],
  groceries: ['去集市的杂货铺买', 3301],
  hardware: ['去集市的五金摊买', 3302],
  spiritShop: ['去集市的食灵铺换', 3303],
  ownersShop: ['去集市的坊主铺买', 3306],
  secretStall: ['去集市的神秘小摊淘', 3304],
  tastingShop: ['去集市的试味铺换', 3305],
  treasury: ['去集市的藏宝阁挑', 1400],
}

// Object.entries widens the names to plain strings, hence the cast back to a source name before
// its id is looked up.
defineTable(
  TplType.GetWay,
  Object.entries(lines).map(([name, [desc, actId]]) => ({
    id: sources[name as keyof typeof sources],
    desc: text(desc),
    actId,
  })),
  { desc: 'text' },
)

/** The cell of an item; the first source is the recommended one. */
export const from = (...names: (keyof typeof sources)[]) =>
  names.map((name, index) => (index ? String(sources[name]) : `${sources[name]}:1`)).join('#')

/**
 * These ids are numbered apart from the sources: store is 5 here and 6 there, so the two sets must
 * not be mixed.
 */
export const uses = {
  summon: 1,
  heroes: 2,
  badges: 3,
  spices: 4,
  store: 5,
  astrology: 6,
  campSummon: 7,
  tree: 8,
  prayers: 9,
  blessings: 10,
} as const

// The actId values are of the same kind as in GetWay: summon leads to 401 in both tables.
defineTable(TplType.UseWay, [
  { id: uses.summon, actId: 401 },
  { id: uses.heroes, actId: 2600 },
  { id: uses.badges, actId: 1700 },
  { id: uses.spices, actId: 1900 },
  { id: uses.store, actId: 2200 },
  { id: uses.astrology, actId: 1300 },
  { id: uses.campSummon, actId: 400 },
  { id: uses.tree, actId: 2700 },
  { id: uses.prayers, actId: 2701 },
  { id: uses.blessings, actId: 2702 },
])
