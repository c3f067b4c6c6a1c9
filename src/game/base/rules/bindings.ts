import type { PositionBindingRow } from '#game/base/data/position/rows'
import { TplType } from '#game/base/tpl/TplType'
import { type AttrDic, addText } from './attrs'
import type { Support } from './hero'
import { rowsBy, type Tables } from './tables'

/** Camp to number of heroes; a camp without heroes is absent. */
export type CampCounts = Record<number, number>

const Rule = { Combination: 1, OneCamp: 2, ThreePairs: 3 } as const
/** Camps 5 and 6 make up for others where a binding allows it. */
const PLAIN = [1, 2, 3, 4] as const
const [LIGHT, DARK] = [5, 6] as const

export const bindingRows = rowsBy(TplType.PositionBinding)

/** How often each value occurs. */
export function countCamps(camps: readonly number[]): CampCounts {
  const counts: CampCounts = {}
  for (const camp of camps) counts[camp] = (counts[camp] ?? 0) + 1
  return counts
}

/** "1:2#3:1": two of camp 1 and one of camp 3. */
export function readCampCounts(text: string, pairSeparator = '#', valueSeparator = ':'): CampCounts {
  if (!text) return {}
  return Object.fromEntries(
    text.split(pairSeparator).map(pair => pair.split(valueSeparator).map(part => Number.parseInt(part, 10))),
  )
}

/** Whether a rule passes. A passing rule leaves in `counts` only what later rules may still count on. */
export function passesRule(rule: number, parameter: string | number, isMix: boolean, counts: CampCounts): boolean {
  const wild = isMix ? (counts[LIGHT] ?? 0) + (counts[DARK] ?? 0) : 0
  if (rule === Rule.Combination) return checkCombination(String(parameter), isMix, wild, counts)
  if (rule === Rule.OneCamp) return checkOneCamp(Number.parseInt(String(parameter), 10), isMix, wild, counts)
  return rule === Rule.ThreePairs && PLAIN.filter(camp => counts[camp] === 2).length === 3
}

export function passesBinding({ rule, parameter, isMix }: PositionBindingRow, counts: CampCounts): boolean {
  return passesRule(rule ?? 0, parameter ?? '', !!isMix, counts)
}

/** The rule's camps count as exactly what it asked for, and what made up for them is used. */
export function useUp(counts: CampCounts, wanted: CampCounts, isMix: boolean): void {
  Object.assign(counts, wanted)
  if (isMix) dropWild(counts)
}

/** A team's active bindings: two at most, one of them with a skill. */
export function activeBindings(tables: Tables, counts: CampCounts): PositionBindingRow[] {
  const left = { ...counts }
  const taken: PositionBindingRow[] = []
  let skills = 0
  for (const row of bindingRows(tables)) {
    if (!passesBinding(row, left)) continue
    if (row.skill && !skills) {
      skills++
      taken.push(row)
    } else if (taken.length <= skills) taken.push(row)
    if (skills && taken.length === 2) break
  }
  return taken
}

/** What the bindings of a team of these camps give to each of its heroes. */
export function bindingSupport(tables: Tables, camps: readonly number[]): Support {
  const rows = activeBindings(tables, countCamps(camps))
  const attr: AttrDic = {}
  for (const row of rows) addText(attr, row.attr)
  return { attrs: [attr], skills: rows.flatMap(({ skill }) => skill || []) }
}

/** How many fight as heroes of one camp; the last two camps are kin to everybody. */
export const mostKin = (counts: CampCounts): number =>
  Math.max(...PLAIN.map(camp => counts[camp] ?? 0)) + (counts[LIGHT] ?? 0) + (counts[DARK] ?? 0)

function dropWild(counts: CampCounts): void {
  delete counts[LIGHT]
  delete counts[DARK]
}

function checkCombination(parameter: string, isMix: boolean, wild: number, counts: CampCounts): boolean {
  const wanted = readCampCounts(parameter)
  for (const [camp, number] of Object.entries(wanted)) {
    const own = counts[Number(camp)]
    if (!own) return false
    wild -= Math.max(0, number - own)
    if (wild < 0) return false
  }
  useUp(counts, wanted, isMix)
  return true
}

function checkOneCamp(number: number, isMix: boolean, wild: number, counts: CampCounts): boolean {
  const best = Math.max(...PLAIN.map(camp => counts[camp] ?? 0))
  if (best <= 0) return Math.max(counts[LIGHT] ?? 0, counts[DARK] ?? 0) >= number
  const passed = number < 5 ? best + wild === number : number === 5 && best + wild >= 5
  if (passed && isMix) dropWild(counts)
  return passed
}
