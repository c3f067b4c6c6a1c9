import { TplType } from '#game/base/tpl/TplType'
import type { Tables } from './tables'

/** What the server tells of a player's spice workshop. */
export interface WorkshopRecord {
  /** The grade, from 1. */
  pos: number
  /** Reward ids: what lies in the workshop's own bag. */
  tempItems: number[]
  /** Draws that were free, and those paid with gold. */
  freeCallTime: number
  m0CallTime: number
  /** Reward ids, the latest first. */
  logs: number[]
}

const Param = { free: 110000, slots: 110003, gold: 110004, takesGold: 110006, privileged: 120006 } as const

const param = (tables: Tables, id: number) => Number(tables.getInfo(TplType.Global, id)?.param ?? 0)

export const workshopSlots = (tables: Tables): number => param(tables, Param.slots)

export const freeDraws = (tables: Tables): number => param(tables, Param.free)

export const takesGold = (tables: Tables): boolean => param(tables, Param.takesGold) === 1

/** `privileged`: the store's privilege adds some. */
export function goldDraws(tables: Tables, privileged: boolean): number {
  if (!takesGold(tables)) return 0
  return param(tables, Param.gold) + (privileged ? param(tables, Param.privileged) : 0)
}

export interface DrawMeans {
  /** Empty slots, and the free and the gold draws that are left. */
  empty: number
  free: number
  gold: number
  /** Draws that the owned material pays for, and those that the owned gold would. */
  byMaterial: number
  byGold: number
}

export interface DrawPlan {
  free: number
  material: number
  gold: number
  draws: number
}

/** How the workshop's bag is filled: free draws first, then for material, then for gold. */
export function planDraws({ empty, free, gold, byMaterial, byGold }: DrawMeans): DrawPlan {
  let left = Math.max(0, empty)
  const take = (most: number) => {
    const taken = Math.max(0, Math.min(left, most))
    left -= taken
    return taken
  }
  const plan = { free: take(free), material: take(byMaterial), gold: take(Math.min(gold, byGold)) }
  return { ...plan, draws: plan.free + plan.material + plan.gold }
}
