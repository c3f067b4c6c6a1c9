/*
 * Checks the game tables against each other, so that no player meets a thing that cannot be had or
 * a demand that cannot be met. The tables are loaded once into world and then only read, through
 * rowsOf. What can be obtained, and from where, is worked out by reachable and givers, under keys
 * of type and id such as 3:100085. The tests mostly gather offending entries into a list and
 * expect it to be empty, so a failure names the rows to look at.
 */
import { beforeAll, expect, it } from 'vitest'
import type { FuncOpenRow } from '#game/base/data/rows/functions'
import { TplType } from '#game/base/tpl/TplType'
import { ActiveType, DecorateType, PropType } from '#game/base/util/def/Type'
import type { FlashGiftRow } from '#game/play/flashGift/messages'
import { goals } from '../../content/deeds'
import type { Table } from '../../content/table'
import { sources } from '../../content/tables/sources'
import { loadTables } from '../../content/write-tables'
import { kinds } from '../../server/goods/kinds'
import { gear, givers, reachable } from './reach'

let world: ReadonlyMap<string, Table>
/**
 * The cast is not checked: a wrong row type goes unnoticed, while the name of a table that does
 * not exist throws.
 */
const rowsOf = <R>(table: string) => world.get(table)!.rows as unknown as R[]

beforeAll(async () => {
  world = await loadTables()
})

/** Enemies, and the props that only stand for a price in heroes. */
const nobodyOwns = (type: string, row: Table['rows'][number]) =>
  (type === '1' && Number(row.id) >= 90000) || (type === '3' && row.type === PropType.AnyHero)

it('has nothing that a new player can never get', () => {
  const got = reachable(world)
  // Goes through the table of each kind and builds the same type:id key that reachable uses. Rows
  // that are neither reachable nor exempt are reported by table and id.
  const missing = Object.entries(kinds).flatMap(([type, { table }]) =>
    rowsOf<Table['rows'][number]>(table).flatMap(row =>
      got.has(`${type}:${row.id}`) || nobodyOwns(type, row) ? [] : `${table} ${row.id}`,
    ),
  )
  // Marks and grades are for gear that comes without a mark.
  for (const quality of [4, 5, 6]) if (!got.has(gear(false, quality))) missing.push(gear(false, quality))
  expect(missing).toEqual([])
})

it('has no look, halo or hallow without a source', () => {
  const got = reachable(world)
  // An item that unlocks a look counts only if it can be had itself. What is kept is the look it
  // brings, as type:itemId, and no longer the item.
  const brought = rowsOf<{ id: number; type: number; itemId: number }>(TplType.DecorateActiveItem).flatMap(
    ({ id, type, itemId }) => (got.has(`3:${id}`) ? `${type}:${itemId}` : []),
  )
  const { Item, Skin, Vip } = ActiveType
  const { Head, Frame, Avatar, Title, HeroSkin, Honor } = DecorateType
  // The keys are the decoration types, so the type of a row follows from its table and can be put
  // together with its id below.
  const tables = {
    [Head]: TplType.Head,
    [Frame]: TplType.Frame,
    [Avatar]: TplType.Avatar,
    [Title]: TplType.Title,
    [HeroSkin]: TplType.HeroSkin,
    [Honor]: TplType.Honor,
  }
  // Takes the last row as the highest, which relies on the table being in rising order.
  const topVip = rowsOf<{ id: number }>(TplType.VipPrivilege).at(-1)!.id
  const missing = Object.entries(tables).flatMap(([type, table]) =>
    rowsOf<{ id: number; needType?: number; needValue?: number }>(table).flatMap(
      ({ id, needType = Item, needValue = 0 }) => {
        // A row without needType has to be brought by an item under its own key, and one of the
        // Skin kind needs the hero skin given in needValue. Other kinds find nothing here and
        // count as open, apart from Vip, which is measured against the highest level.
        const needed = { [Item]: `${type}:${id}`, [Skin]: `${HeroSkin}:${needValue}` }[needType]
        const open = needType === Vip ? needValue <= topVip : !needed || brought.includes(needed)
        return open ? [] : `${table} ${id}`
      },
    ),
  )
  const hallows = rowsOf<{ activeSq: number }>(TplType.MasterLuPrize).map(({ activeSq }) => activeSq)
  // Hallows come from the prize table alone, so one that no prize activates has no source.
  for (const { id } of rowsOf<{ id: number }>(TplType.Hallow)) if (!hallows.includes(id)) missing.push(`hallow ${id}`)
  // Only the first level has to be obtained. Its cost ends in an amount, and cutting at the last
  // colon leaves the key: 3:200:5 would become 3:200.
  for (const { lv, cost } of rowsOf<{ lv: number; cost: string }>(TplType.MasterHalo))
    if (lv === 1 && !got.has(cost.slice(0, cost.lastIndexOf(':')))) missing.push(`halo for ${cost}`)
  expect(missing).toEqual([])
})

it('lets every collection be finished with all that there is to own', () => {
  // Rows without the column add nothing to the sum.
  const sum = (table: string, column: string) =>
    rowsOf<Record<string, number>>(table).reduce((total, row) => total + (row[column] ?? 0), 0)
  const most = (table: string, column: string) =>
    Math.max(...rowsOf<Record<string, number>>(table).map(row => row[column] ?? 0))
  // A row without a cost offers no further step to pay for, so its yokeExp is taken off again from
  // what vehicles can bring in.
  const lastStar = rowsOf<{ cost: string | null; yokeExp: number }>(TplType.Vehicle)
    .filter(({ cost }) => !cost)
    .reduce((total, { yokeExp }) => total + yokeExp, 0)
  // Each case sets the highest demand against the full supply, and equality is enough. Medals are
  // the exception: the added 1 asks for a sum above the last threshold, so with a threshold of 500
  // a sum of 500 fails and 501 passes.
  const cases: [what: string, needed: number, all: number][] = [
    [
      'vehicles',
      most(TplType.VehicleYoke, 'needExp'),
      sum(TplType.VehicleForge, 'wikiExp') + sum(TplType.Vehicle, 'yokeExp') - lastStar,
    ],
    ['levels of vehicles', most(TplType.VehicleUpgrade, 'needStar'), most(TplType.Vehicle, 'star')],
    ['medals', most(TplType.HonorLv, 'exp') + 1, sum(TplType.Honor, 'exp')],
    ['halos', most(TplType.HaloYoke, 'id'), rowsOf(TplType.MasterHalo).length],
    ['layers of hallows', most(TplType.HallowSkill, 'mGrade'), most(TplType.MasterGrade, 'id')],
    ['blessings of jobs', most(TplType.TreeCampBl, 'lvMax'), most(TplType.TreeBlessing, 'lvMax')],
    ['skills of the tree', most(TplType.TreeSkillLock, 'lv'), most(TplType.TreeCampBl, 'lvMax')],
    ['the tree', most(TplType.TreeHangUp, 'id'), most(TplType.Hero, 'maxLevel')],
    ['prayers', most(TplType.TreePrayBasics, 'openLv'), most(TplType.TreeHangUp, 'id')],
    ['crests', most(TplType.FamilyCrestLimit, 'num'), most(TplType.MasterUpGrade, 'id')],
    ['smiths', most(TplType.VehicleForge, 'lv'), most(TplType.MasterIronsmithLv, 'id')],
  ]
  expect(cases.filter(([, needed, all]) => needed > all)).toEqual([])
})

/** They fall everywhere while their fair is on. */
const fairMaterials = [100085, 100086]

/** Which tables belong to a place that things come from, or which shop of the market it is. */
const places: Record<keyof typeof sources, RegExp | number> = {
  story: /^主线|^新手引导/,
  idle: /^主线/,
  summon: /召唤/,
  dungeons: /^日常副本/,
  shop: /^商城/,
  store: /^交易坊|^每日资源|^首充|^每日充值|^VIP|^限时礼包|^食灵特惠|^招财喵喵/,
  tasks: /^任务/,
  arena: /^积分赛|^精英赛/,
  guild: /^协会/,
  manor: /^庄园|^掉落配置|^情报任务/,
  wild: /^美食神殿|^寻香之旅|^试炼之都|^种族禁地/,
  spiceWorkshop: /^香料制坊/,
  astrology: /^占星屋/,
  friends: /^好友/,
  timeHouse: /^英雄献祭|^英雄回退/,
  worldBoss: /^种族禁地/,
  tree: /^世界之树/,
  pass: /^战令/,
  groceries: 10,
  hardware: 11,
  spiritShop: 12,
  ownersShop: 13,
  secretStall: 31,
  tastingShop: 32,
  treasury: 60,
}

it('names no source that a thing does not come from', () => {
  const known = givers(world)
  const wares = rowsOf<{ shopId: number; goods: string }>(TplType.ShopGoods)
  // Turns the sources around, from name to id into id to name, because the rows refer to them by
  // id.
  const names = Object.fromEntries(Object.entries(sources).map(([name, id]) => [id, name as keyof typeof sources]))
  const wrong = [TplType.Prop, TplType.Fragment].flatMap((table, index) =>
    rowsOf<{ id: number; type: number; getWay?: string }>(table).flatMap(({ id, type, getWay }) => {
      // Left out are rows that name no source, props that stand for any hero, and the fair
      // materials, whose origin depends on a fair being on.
      if (!getWay || type === PropType.AnyHero || fairMaterials.includes(id)) return []
      // The position in the list of tables gives the type: 3 for props and 4 for fragments.
      const thing = `${[3, 4][index]}:${id}`
      const from = known.get(thing) ?? []
      // The colon after the key matters: without it, 3:10 would also be found in the goods of
      // 3:100.
      const sells = (shop: number) =>
        wares.some(({ shopId, goods }) => shopId === shop && goods.startsWith(`${thing}:`))
      // Entries are separated by # and each begins with the id of a source; parseInt stops at the
      // first character that is no digit and so ignores what follows.
      const told = String(getWay)
        .split('#')
        .map(entry => names[Number.parseInt(entry, 10)]!)
      // Works in one direction only: each source that is named must be true, but a giver that goes
      // unnamed is no error. A number in places means a shop that must sell the thing, and a
      // pattern must fit at least one of its known givers.
      const lies = told.filter(name => {
        const place = places[name]
        return typeof place === 'number' ? !sells(place) : !from.some(giver => place.test(giver))
      })
      return lies.length ? [`${table} ${id}: ${lies}; it comes from ${from}`] : []
    }),
  )
  expect(wrong).toEqual([])
})

it('opens every feature to whoever goes on', () => {
  const last = (table: string) => Math.max(...rowsOf<{ id: number }>(table).map(({ id }) => id))
  // Mapping a list loses its fixed length for the type checker, and the cast gives the three
  // values back as plain numbers.
  const [level, stage, vip] = [TplType.MasterUpGrade, TplType.ZhuXian, TplType.StoreVip].map(last) as [
    number,
    number,
    number,
  ]
  // One demand above its maximum is enough to keep a feature closed for good. Demands that are
  // absent count as 0 and never do so.
  const closed = rowsOf<FuncOpenRow>(TplType.FuncOpen).filter(
    row => (row.level ?? 0) > level || (row.zhuXianId ?? 0) > stage || (row.vip ?? 0) > vip,
  )
  expect(closed.map(({ id }) => id)).toEqual([])
})

it('asks for no more than the most that there is', () => {
  const last = (table: string, column = 'id') =>
    Math.max(...rowsOf<Record<string, number>>(table).map(row => row[column] ?? 0))
  // A checkpoint gives at most three stars, so 20 checkpoints would allow 60.
  const stars = 3 * rowsOf(TplType.FindSweetMapChapterCheckpoint).length
  const [stage, level, guild, manor] = [
    TplType.ZhuXian,
    TplType.MasterUpGrade,
    TplType.GuildLevel,
    TplType.ManorBasis,
  ].map(table => last(table))
  const heroLevel = last(TplType.Hero, 'maxLevel')
  const friends = rowsOf<{ id: number; param: number }>(TplType.Global).find(({ id }) => id === 400)!.param
  // One entry for each tower, in the order of the table. The first is the main tower, and its
  // floors are also what the other towers ask for.
  const tower = rowsOf<{ id: number; maxLayer: number }>(TplType.LarderConfig).map(({ maxLayer }) => maxLayer)
  // Collects the thresholds of the manor bonuses that hang on one condition; the cases below pair
  // 1 with stages, 2 with floors and 5 with friends.
  const raises = (condition: number) =>
    rowsOf<{ bonusId: number; conditionsOk: number }>(TplType.ManorOtherAddition)
      .filter(({ bonusId }) => bonusId === condition)
      .map(({ conditionsOk }) => conditionsOk)
  const column = (table: string, name: string) => rowsOf<Record<string, number>>(table).map(row => row[name] ?? 0)
  const { RankRwdSXPF, RankRwdHXPF, RankRwdMXPF, RankRwdTXPF, RankRwdGXPF, RankRwdAXPF } = TplType
  // Keeps the final form of each hero, the one with no nextId, so that earlier forms are not added
  // to the score. Ids from 90000 up are enemies.
  const grown = rowsOf<{ id: number; camp: number; star: number; maxLevel: number; nextId?: number }>(
    TplType.Hero,
  ).filter(({ id, nextId }) => id < 90000 && !nextId)
  // The best score of a camp is the sum over its final heroes of star times maxLevel: 5 stars at
  // level 200 would add 1000.
  const campScore = (camp: number) =>
    grown.reduce((sum, hero) => sum + (hero.camp === camp ? hero.star * hero.maxLevel : 0), 0)
  // The goal itself says only that it is about levels; the number wanted stands in the task row
  // with the same id.
  const levelGoals = [...goals].flatMap(([id, { on }]) =>
    on === 'level' ? rowsOf<{ id: number; target: number }>(TplType.Task).find(row => row.id === id)!.target : [],
  )
  // Goals without a stage are dropped, since not every kind of goal has that field.
  const stageGoals = [...goals.values()].flatMap(goal => ('stage' in goal ? goal.stage : []))
  // Picks the targets of one checkType; below, 1 is measured against levels and 2 against stages.
  const funds = (checked: number) =>
    rowsOf<{ checkType: number; target: number }>(TplType.StoreDisposableFundReward).flatMap(({ checkType, target }) =>
      checkType === checked ? target : [],
    )
  // Each case holds a name, all the values asked for and the most that can be reached. The rank
  // tables must stay in the order of the camps, because the position plus 1 is used as the camp
  // number; the towers and the types of their gifts are paired in the same way.
  const asked: [what: string, asked: number[], most: number][] = [
    ['stages for a rank', column(TplType.RankRwdZXJQ, 'level'), stage!],
    ['stages for the manor', raises(1), stage!],
    ['stages for tasks', stageGoals, stage!],
    ['levels for tasks', levelGoals, level!],
    ['levels for a fund', funds(1), level!],
    ['stages for a fund', funds(2), stage!],
    ...[RankRwdSXPF, RankRwdHXPF, RankRwdMXPF, RankRwdTXPF, RankRwdGXPF, RankRwdAXPF].map(
      (table, index): [string, number[], number] => [
        `scores of camp ${index + 1}`,
        column(table, 'level'),
        campScore(index + 1),
      ],
    ),
    ['floors for a rank', column(TplType.RankRwdFLZT, 'level'), tower[0]!],
    ['floors for the manor', raises(2), tower[0]!],
    ['floors for the other towers', column(TplType.LarderConfig, 'mainLayer'), tower[0]!],
    ['friends for the manor', raises(5), friends],
    ['stars for a rank', column(TplType.RankRwdXLZT, 'level'), stars],
    ['heroes for a trial', column(TplType.TrialOneSession, 'openLv'), heroLevel],
    ['a dungeon', column(TplType.DailyCopy, 'openLv'), level!],
    ['seats', column(TplType.ManorGridOpen, 'lv'), manor!],
    ['rooms of a guild', column(TplType.GuildFunc, 'level'), guild!],
    ['the treasury', column(TplType.GuildShopInfo, 'guildLv'), guild!],
    ['shops', column(TplType.ShopGoods, 'minLevel'), level!],
    ...tower.map((floors, index): [string, number[], number] => [
      `gifts of tower ${index + 1}`,
      rowsOf<{ type: number; layer: number }>(TplType.LarderReward)
        .filter(({ type }) => type === index + 1)
        .map(({ layer }) => layer),
      floors,
    ]),
  ]
  // An empty list counts as a failure. Math.max of nothing is -Infinity and would pass any limit,
  // so a case that no longer finds its rows would go unnoticed.
  expect(asked.filter(([, counts, most]) => !counts.length || Math.max(...counts) > most)).toEqual([])
})

it('offers flash gifts of every kind', () => {
  const gifts = rowsOf<FlashGiftRow>(TplType.flashGift)
  // Counts the different values, not the rows: there must be exactly two types and exactly two
  // values of pop.
  expect([new Set(gifts.map(({ type }) => type)).size, new Set(gifts.map(({ pop }) => pop)).size]).toEqual([2, 2])
  // At least one gift has to be tied to a feature; a missing or zero funcId does not count.
  expect(gifts.some(({ funcId }) => funcId)).toBe(true)
})
