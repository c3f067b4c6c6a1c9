import { TplType } from '#game/base/tpl/TplType'
import { once, type Tables } from './tables'

/** The members of a bond, as its row names them. */
export const membersOf = ({ heroIds }: { heroIds: string }): string[] => String(heroIds).split('#')

const allMembers = once(tables =>
  tables.getInfo(TplType.TujianYoke).reduce((sum, bond) => sum + membersOf(bond).length, 0),
)

/** The share of all bonds between characters that somebody has joined, from 0 to 1. */
export function bondRate(tables: Tables, bonds: Record<string, { actives: readonly unknown[] }> = {}): number {
  const joined = Object.values(bonds).reduce((sum, { actives }) => sum + actives.length, 0)
  return joined / (allMembers(tables) || 1)
}
