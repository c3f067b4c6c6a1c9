import { TplType } from '#game/base/tpl/TplType'
import { type AttrDic, addAll, addText, powerOf } from './attrs'
import type { Tables } from './tables'

/** A piece of furniture: what it gives, and whom. */
export interface Furnishing {
  tid: number
  level?: number
  camp?: number
  job?: number
  heroProtoId?: number
  campAttrStr?: string
  jobAttrStr?: string
  heroAttrStr?: string
}

export interface Tenant {
  camp: number
  job: number
  protoId: number
}

type Placed<T> = Readonly<Record<string, T>>

/** Houses, and the storeys of each. */
export const BUILDINGS = 3
export const FLOORS = 5
/** Places of a room; each takes one kind of furniture. */
export const PLACES = 9
/** Only heroes of this star move in. */
export const TENANT_STAR = 13

/** How much of what a piece gives is added at that level, in hundredths. */
export const furnitureRaise = (tables: Tables, level = 0): number =>
  tables.getInfo(TplType.FurStrengthen, level)?.attr ?? 0

/** Attributes as they are at that level, in whole numbers. */
export function raised(tables: Tables, text: string | undefined, level?: number): AttrDic {
  const attr: AttrDic = {}
  addText(attr, text)
  const factor = 1 + furnitureRaise(tables, level) / 100
  for (const type in attr) attr[type] = Math.floor(attr[type] * factor)
  return attr
}

/** The bonuses of a piece that serve the tenant. */
const servingOf = (piece: Furnishing, { camp, job, protoId }: Tenant) => [
  piece.camp === camp ? piece.campAttrStr : undefined,
  piece.job === job ? piece.jobAttrStr : undefined,
  piece.heroProtoId === protoId ? piece.heroAttrStr : undefined,
]

/** What furniture gives to the tenant of its room; `plain` leaves out what its levels add. */
export function furnitureAttr(
  tables: Tables,
  pieces: readonly Furnishing[],
  tenant: Tenant,
  { plain = false } = {},
): AttrDic {
  const attr: AttrDic = {}
  for (const piece of pieces)
    for (const text of servingOf(piece, tenant)) addAll(attr, raised(tables, text, plain ? 0 : piece.level))
  return attr
}

/** What a piece is worth to whoever it serves in full. */
export function furnitureScore(tables: Tables, { level, campAttrStr, jobAttrStr, heroAttrStr }: Furnishing): number {
  const texts = [campAttrStr, jobAttrStr, heroAttrStr]
  return Math.floor(texts.reduce((sum, text) => sum + powerOf(tables, raised(tables, text, level)), 0))
}

/** How well a room suits its tenant, in hundredths: half of each place is the camp's, half the job's. */
export function satisfaction(furs: Placed<Furnishing>, { camp, job }: Tenant): number {
  const halves = Object.values(furs).reduce(
    (sum, piece) => sum + Number(piece.camp === camp) + Number(piece.job === job),
    0,
  )
  return Math.floor((halves * 100) / (2 * PLACES))
}

/** For each place the free piece that serves the tenant better than what stands there. */
export function betterFurniture<T extends Furnishing>(
  tables: Tables,
  furs: Placed<Furnishing>,
  free: readonly T[],
  tenant: Tenant,
): { pos: number; piece: T }[] {
  const worth = (piece: Furnishing) => powerOf(tables, furnitureAttr(tables, [piece], tenant))
  const best = new Map<number, { piece: T; worth: number }>()
  for (const piece of free) {
    const pos = tables.getInfo(TplType.Furniture, piece.tid)?.posId
    if (!pos) continue
    const now = best.get(pos)?.worth ?? (furs[pos] ? worth(furs[pos]) : -1)
    const value = worth(piece)
    if (value > now) best.set(pos, { piece, worth: value })
  }
  return [...best].map(([pos, { piece }]) => ({ pos, piece }))
}
