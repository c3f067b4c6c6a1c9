import type { ItemRecord } from '#game/base/data/bag/records'
import type { BuildingRecord, ManorRecord } from '#game/base/data/manor/records'
import type { ManorBasisRow, ManorHousekeeperAdditionRow, ManorOtherAdditionRow } from '#game/base/data/manor/rows'
import type { ItemsCell } from '#game/base/data/rows/cells'
import { TplType } from '#game/base/tpl/TplType'
import { ManorBuildingId as Id } from '#game/base/util/def/ManorBuildingId'
import { WealthType } from '#game/base/util/def/Type'
import { entriesOf } from './prices'
import { rowsBy, type Tables } from './tables'

/** Only these make something that a bonus can raise. */
export const PRODUCERS = 7
const producers = Array.from({ length: PRODUCERS }, (_, index) => Id.Lounge + index)

const WHOLE = 10000
/** Beside the housekeeper. */
const MOST_MEMBERS = 5

const basisColumns: Readonly<Record<number, Exclude<keyof ManorBasisRow, 'id' | 'money' | 'hangRwd'>>> = {
  [Id.Lounge]: 'exp',
  [Id.Tower]: 'heroExp',
  [Id.Restaurant]: 'manorMoney',
  [Id.Teahouse]: 'igValue',
  [Id.Farm]: 'gold',
  [Id.Ranch]: 'wing',
  [Id.Institute]: 'stepstone',
}

const places: Readonly<Record<number, 'receptionRoom' | 'teaHouse' | 'academy'>> = {
  [Id.Lounge]: 'receptionRoom',
  [Id.Teahouse]: 'teaHouse',
  [Id.Institute]: 'academy',
}

/** Items of a cell; a count that isn't written is none. */
const itemsOf = (cell: ItemsCell | undefined): ItemRecord[] =>
  entriesOf(cell).map(entry => {
    const [type = 0, tid = 0, num] = entry.split(':').map(Number)
    return { type, tid, num }
  })

/** Whom a row names, as characters. */
export const charactersOf = ({ hero }: ManorHousekeeperAdditionRow): number[] => String(hero).split('#').map(Number)

/** Most buildings have no record: nobody can be appointed there. */
export function buildingOf(manor: Partial<ManorRecord>, id: number): BuildingRecord | false {
  const record = places[id] && manor[places[id]]
  return record?.id ? record : false
}

// ---- bonuses, in 1/10000 ---------------------------------------------------------------------------

export const basisBonus = (tables: Tables, id: number, level: number): number | undefined =>
  basisColumns[id] && tables.getInfo(TplType.ManorBasis, level)?.[basisColumns[id]]

const additions = rowsBy(TplType.ManorHousekeeperAddition, 'buildingId', 'type')

/** How a building rates its own housekeepers, and everybody else. */
export const ratings = (tables: Tables, id: number) => ({
  own: additions(tables, id, 1)[0],
  all: additions(tables, id, 2)[0],
})

/** What a hero of a star brings: as a housekeeper more than as a member. */
export const keeperBonus = ({ ypos, npos, star: from }: ManorHousekeeperAdditionRow, star: number): number =>
  ypos + (star - from) * npos
export const memberBonus = ({ npos, star: from }: ManorHousekeeperAdditionRow, star: number): number =>
  npos + (star - from) * npos

export function appointmentBonus(tables: Tables, { id, housekeeper, members }: BuildingRecord): number {
  const { own, all } = ratings(tables, id)
  if (!own || !all) return 0
  const keeper = housekeeper ? tables.getInfo(TplType.Hero, housekeeper) : null
  const exclusive = keeper && charactersOf(own).includes(keeper.protoId) ? keeperBonus(own, keeper.star) : 0
  const kept = keeper ? exclusive || keeperBonus(all, keeper.star) : 0
  return members.reduce((sum, tid) => {
    const hero = tid ? tables.getInfo(TplType.Hero, tid) : null
    return hero ? sum + memberBonus(all, hero.star) : sum
  }, kept)
}

const steps = rowsBy(TplType.ManorOtherAddition, 'buildingId')

/** The steps of each condition that raises a building's output. */
export function conditionsOf(tables: Tables, id: number): ManorOtherAdditionRow[][] {
  const groups = new Map<number, ManorOtherAdditionRow[]>()
  for (const row of steps(tables, id)) groups.set(row.bonusId, [...(groups.get(row.bonusId) ?? []), row])
  return [...groups.values()]
}

/** The step that a count has reached, and the next one. A condition of a single step counts as reached. */
export function stepOf(
  group: readonly ManorOtherAdditionRow[],
  count: number,
): { reached?: ManorOtherAdditionRow; next?: ManorOtherAdditionRow } {
  const passed = group.length === 1 ? 1 : group.filter(({ conditionsOk }) => count >= conditionsOk).length
  return { reached: group[passed - 1], next: group[passed] }
}

export const countOf = (manor: Partial<ManorRecord>, condition: number): number =>
  manor.conditions?.conditionMap[condition] ?? 0

/** All that raises a building's output. Heroes and conditions only count where the player has opened it. */
export function totalBonus(tables: Tables, manor: ManorRecord, id: number): number {
  const basis = basisBonus(tables, id, manor.level) ?? 0
  const record = buildingOf(manor, id)
  if (!record || !record.enabled) return basis
  return conditionsOf(tables, id).reduce(
    (sum, group) => sum + (stepOf(group, countOf(manor, group[0]!.bonusId)).reached?.conditionsNum ?? 0),
    basis + appointmentBonus(tables, record),
  )
}

/** With the highest manor, its own best housekeepers on every seat, and all conditions met. */
export function maxBonus(tables: Tables, id: number): number {
  const basis = basisBonus(tables, id, tables.getInfo(TplType.ManorBasis).length) ?? 0
  const { own } = ratings(tables, id)
  if (!own) return basis
  const [first] = charactersOf(own)
  const best = Math.max(...heroesOf(tables, first!).map(({ star }) => star))
  return conditionsOf(tables, id).reduce(
    (sum, group) => sum + group.at(-1)!.conditionsNum,
    basis + keeperBonus(own, best) + MOST_MEMBERS * memberBonus(own, best),
  )
}

const heroesOf = rowsBy(TplType.Hero, 'protoId')

// ---- output ----------------------------------------------------------------------------------------

export const raised = (amount: number, bonus: number): number => amount + Math.floor((amount * bonus) / WHOLE)

/** What a building makes. */
export const resourceOf = (tables: Tables, id: number): ItemRecord | undefined =>
  itemsOf(tables.getInfo(TplType.ManorBuilding, id)?.resources)[0]

/** A minute's output of a building before its bonus, by manor level and stage of the main story. */
export function outputOf(tables: Tables, id: number, level: number, stage: number): number | undefined {
  const { isAcc } = tables.getInfo(TplType.ManorBuilding, id) ?? {}
  const from = isAcc ? tables.getInfo(TplType.ManorBasis, level) : tables.getInfo(TplType.ZhuXian, stage)
  const tid = resourceOf(tables, id)?.tid
  return itemsOf(from?.hangRwd).find(item => item.tid === tid)?.num
}

/** The amounts that the institute may find in a minute at a stage of the main story. */
export function findsOf(tables: Tables, stage: number): number[] {
  const [first] = entriesOf(tables.getInfo(TplType.ZhuXian, stage)?.dropID)
  const drops = first && tables.getInfo(TplType.DropCof, first.split(':')[1]!)?.cof
  if (!drops) return []
  return drops.split('#').flatMap(entry =>
    entry
      .split(':')[2]!
      .split('&')
      .map(piece => Number(piece.split('=')[1])),
  )
}

/** What the manor adds to what the main story earns, by resource. */
export const idleBonuses = (tables: Tables, manor: ManorRecord): { id: number; bonus: number }[] =>
  producers
    .filter(id => id !== Id.Institute)
    .map(id => ({ id: resourceOf(tables, id)!.tid, bonus: totalBonus(tables, manor, id) }))

/** What so many minutes bring into the warehouse. */
export const warehouseIncome = (tables: Tables, manor: ManorRecord, minutes: number): ItemRecord[] =>
  producers.flatMap(id => {
    if (!tables.getInfo(TplType.ManorBuilding, id)?.isAcc) return []
    const num = raised(outputOf(tables, id, manor.level, 0) ?? 0, totalBonus(tables, manor, id)) * minutes
    return num ? [{ ...resourceOf(tables, id)!, num }] : []
  })

/** Factors of waiting, in 1/10000 by currency: a VIP's on top of the manor's. */
export function idleFactors(
  vip: { protagonistExpUp: number; coinUp: number; heroExpUp: number },
  bonuses: readonly { id: number; bonus: number }[],
): Record<number, number> {
  const factors: Record<number, number> = {}
  for (const { id, bonus } of bonuses) factors[id] = WHOLE + bonus
  const raises = [
    [WealthType.W3, vip.protagonistExpUp],
    [WealthType.W0, vip.coinUp],
    [WealthType.W4, vip.heroExpUp],
  ] as const
  for (const [tid, ratio] of raises) factors[tid] = Math.round(WHOLE * (ratio - 1) + (factors[tid] ?? WHOLE))
  return factors
}
