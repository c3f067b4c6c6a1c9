import { campsOf, jobsOf, piecesOf } from '#game/base/rules/boxes'
import { TplType } from '#game/base/tpl/TplType'
import { ItemType } from '#game/base/util/def/Type'
import { gain } from '../../content/goods'
import { type Table, worldTables } from '../../content/table'
import { giftCodes } from '../../content/tables/space'

/** Something that a player gets once all that it takes can be got. Things are named by kind and id: "3:100001". */
interface Way {
  takes: string[]
  gives: string[]
}

type Row = Table['rows'][number]

const givingColumn = /re?wa?r?d|award|prize|goods|^gift$|^items$|welfare|^value$|^ret$|^backScore$/i
const takingColumn = /cost|consum|price|^unlock\d|^re\d|^ticket$|^upSkillBook$|^upgradecon$|^luckyItem$|^prop$/i

/** Tables that show things without giving them, or that give back what was put in. */
const onlyShown = new Set<string>([
  TplType.Prop,
  TplType.Fragment,
  TplType.ZhuXianHeroResource,
  TplType.Badge,
  TplType.Vehicle,
  TplType.Spirit,
  TplType.Treasure,
  TplType.Hero,
  TplType.BackOff,
])

/** "3:100001:5#0:0:20", also with weights behind. */
const things = (cell: unknown): string[] =>
  cell && cell !== '0'
    ? String(cell)
        .split(/[#,]/)
        .map(entry => entry.split(':').slice(0, 2).join(':'))
    : []

/** Everywhere a row that names a price and goods is an offer, whoever reads the table. */
function offers(table: Table): Way[] {
  const columns = Object.entries(table.links).flatMap(([column, link]) => (link === 'items' ? [column] : []))
  const giving = columns.filter(column => givingColumn.test(column) && !takingColumn.test(column))
  const taking = columns.filter(column => takingColumn.test(column))
  return table.rows.map(row => ({
    takes: taking.flatMap(column => things(row[column])),
    gives: giving.flatMap(column => things(row[column])),
  }))
}

type Named = (tid: unknown) => string
const named =
  (kind: number): Named =>
  tid =>
    `${kind}:${tid}`
const prop = named(ItemType.Prop)
const badge = named(ItemType.Badge)
const hero = named(ItemType.Hero)
const equip = named(ItemType.Equip)
const fragment = named(ItemType.Frag)

/** Gear whose camp the player may mark, and gear that came with a mark, each by its quality. */
export const gear = (marked: boolean, quality: unknown) => `${marked ? '带' : '没有'}印记的装备:${quality}`

/** Prices may ask for any hero of a star, or of a star and a camp. */
const classesOf = ({ star, camp }: Row) => [
  `11:${star}`,
  `12:${star}${camp}`,
  Number(camp) > 4 ? `15:${star}` : `17:${star}`,
  `18:${star}`,
]

/** What follows from a thing, by the rules that aren't an offer with a price. */
function recipes(world: ReadonlyMap<string, Table>): Way[] {
  const from = (table: string, way: (row: Row) => Way | Way[]) => (world.get(table)?.rows ?? []).flatMap(way)
  /** Things that grow turn into the row behind, as long as it is of the same family. */
  const grown = (table: string, kind: number, family: string) =>
    from(table, row => {
      const next = world.get(table)!.rows.find(({ id }) => id === Number(row.id) + 1)
      const grows = next && next[family] === row[family]
      return { takes: [named(kind)(row.id), ...things(row.cost)], gives: grows ? [named(kind)(next.id)] : [] }
    })
  return [
    ...from(TplType.GiftPack, ({ id, rwd }) => ({ takes: [prop(id)], gives: things(rwd) })),
    ...from(TplType.PropLianKaiLiBao, ({ giftId, items }) => ({ takes: [prop(giftId)], gives: things(items) })),
    ...from(TplType.BadgeCustom, ({ id, badgeid }) => ({ takes: [prop(id)], gives: [badge(badgeid)] })),
    ...from(TplType.BadgeForging, ({ otherid, targetid }) => ({ takes: [badge(otherid)], gives: [badge(targetid)] })),
    ...from(TplType.Badge, ({ id, nextid }) => ({ takes: [badge(id)], gives: nextid ? [badge(nextid)] : [] })),
    ...grown(TplType.Spirit, ItemType.Spirit, 'proId'),
    ...grown(TplType.Treasure, ItemType.Treasure, 'proId'),
    ...grown(TplType.Vehicle, ItemType.Vehicle, 'protoId'),
    ...from(TplType.VehicleForge, ({ id, cost }) => ({
      takes: things(cost),
      gives: [named(ItemType.Vehicle)(id)],
    })),
    ...from(TplType.GetFurMode, ({ consume }) => ({
      takes: things(consume),
      gives: (world.get(TplType.Furniture)?.rows ?? []).map(({ id }) => named(ItemType.Furniture)(id)),
    })),
    ...from(TplType.Hero, row => ({ takes: [hero(row.id)], gives: classesOf(row) })),
    ...from(TplType.Hero, ({ id, nextId, costItem, costItem1, costHero, costHero1 }) => ({
      takes: [hero(id), ...[costItem, costItem1, costHero, costHero1].flatMap(things)],
      gives: nextId ? [hero(nextId)] : [],
    })),
    ...from(TplType.BackOff, ({ costHero }) => ({ takes: [], gives: things(costHero) })),
    // Points that come with every payment.
    { takes: [], gives: things(gain({ vipPoints: 1, savings: 1 })) },
    ...Object.values(giftCodes).map(gifts => ({ takes: [], gives: things(gifts) })),
    ...from(TplType.DropCof, ({ cof }) => ({ takes: [], gives: things(cof) })),
    ...from(TplType.HeroCallProbability, ({ tid }) => ({ takes: [], gives: [hero(tid)] })),
    ...from(TplType.TreePray, ({ prop, reward }) => ({ takes: things(prop), gives: things(reward) })),
    ...from(TplType.Fragment, ({ id, mergeHeroId, showItem }) => ({
      takes: [fragment(id)],
      gives: mergeHeroId ? [hero(mergeHeroId)] : things(showItem),
    })),
    ...from(TplType.EquipBox, row => {
      const box = row as unknown as Parameters<typeof piecesOf>[1]
      const pieces = jobsOf(box).flatMap(job => piecesOf(worldTables, box, job))
      const marked = campsOf(box).camps.length > 0
      return { takes: [prop(row.id)], gives: pieces.flatMap(({ id, quality }) => [equip(id), gear(marked, quality)]) }
    }),
  ]
}

/** The tables that ask for a thing as a price, or feed on it, by the thing. */
export function takers(world: ReadonlyMap<string, Table>): Map<string, string[]> {
  const known = new Map<string, string[]>()
  const note = (name: string, taken: readonly string[]) => {
    for (const thing of new Set(taken)) known.set(thing, [...(known.get(thing) ?? []), name])
  }
  for (const [name, table] of world) {
    // What comes back with a hero stands there under the name of a price.
    if (name === TplType.BackOff) continue
    note(
      name,
      offers(table).flatMap(({ takes }) => takes),
    )
  }
  const ids = (table: string, column = 'id') => world.get(table)!.rows.map(row => prop(row[column]))
  for (const name of [TplType.EquipLevelProp, TplType.BadgeLevelProp, TplType.SpicesLevelProp, TplType.UpStarProp])
    note(name, ids(name))
  note(TplType.FurRecovery, ids(TplType.FurRecovery))
  note(TplType.HeroCall, ids(TplType.HeroCall, 'costId'))
  note(TplType.heroUpHeroCall, ids(TplType.heroUpHeroCall, 'costId'))
  note(TplType.WarOrder, ids(TplType.WarOrder, 'tokenId'))
  note(
    TplType.Global,
    world.get(TplType.Global)!.rows.flatMap(({ param }) => things(param)),
  )
  return known
}

/** The tables that give a thing, by the thing. */
export function givers(world: ReadonlyMap<string, Table>): Map<string, string[]> {
  const known = new Map<string, string[]>()
  const note = (name: string, ways: readonly Way[]) => {
    for (const thing of new Set(ways.flatMap(({ gives }) => gives)))
      known.set(thing, [...(known.get(thing) ?? []), name])
  }
  for (const [name, table] of world) if (!onlyShown.has(name)) note(name, offers(table))
  for (const name of [TplType.BackOff, TplType.DropCof, TplType.TreePray, TplType.HeroCallProbability])
    note(name, recipes(new Map([[name, world.get(name)!]])))
  // What lies in a box comes from where the box does.
  for (const { id, rwd } of world.get(TplType.GiftPack)?.rows ?? [])
    for (const thing of things(rwd)) known.set(thing, [...(known.get(thing) ?? []), ...(known.get(prop(id)) ?? [])])
  return known
}

/** All that a new player can ever get. */
export function reachable(world: ReadonlyMap<string, Table>): ReadonlySet<string> {
  const got = new Set<string>()
  let ways = [...[...world].flatMap(([name, table]) => (onlyShown.has(name) ? [] : offers(table))), ...recipes(world)]
  for (let before = -1; before !== got.size; ) {
    before = got.size
    ways = ways.filter(({ takes, gives }) => {
      const open = takes.every(thing => got.has(thing))
      if (open) for (const thing of gives) got.add(thing)
      return !open
    })
  }
  return got
}
