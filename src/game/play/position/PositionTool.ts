import type { PositionBindingRow } from '#game/base/data/rows/player'
import { TplType } from '#game/base/tpl/TplType'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'
import { FuncId } from '../func/FuncId'

/** Camp to number of heroes; a camp without heroes is absent. */
export type CampCounts = Record<number, number>

const Rule = { Combination: 1, OneCamp: 2, ThreePairs: 3 } as const
/** Camps 5 and 6 make up for others where a binding allows it. */
const PLAIN = [1, 2, 3, 4] as const
const [LIGHT, DARK] = [5, 6] as const

/** What a team earns from the camps of its heroes. */
export class PositionTool {
  /** How often each value occurs. */
  static getCampDic(list: readonly number[]): CampCounts {
    const counts: CampCounts = {}
    for (const camp of list) counts[camp] = (counts[camp] ?? 0) + 1
    return counts
  }

  /** "1:2#3:1": two of camp 1 and one of camp 3. */
  static getBindCampDic(text: string, pairSeparator = '#', valueSeparator = ':'): CampCounts {
    if (!text) return {}
    return Object.fromEntries(
      text.split(pairSeparator).map(pair => pair.split(valueSeparator).map(part => Number.parseInt(part, 10))),
    )
  }

  /** Whether a rule passes. A passing rule leaves in `counts` only what later rules may still count on. */
  static checkBind(rule: number, parameter: string | number, isMix: boolean, counts: CampCounts): boolean {
    const wild = isMix ? (counts[LIGHT] ?? 0) + (counts[DARK] ?? 0) : 0
    if (rule === Rule.Combination) return checkCombination(String(parameter), isMix, wild, counts)
    if (rule === Rule.OneCamp) return checkOneCamp(Number.parseInt(String(parameter), 10), isMix, wild, counts)
    return rule === Rule.ThreePairs && PLAIN.filter(camp => counts[camp] === 2).length === 3
  }

  static update2RuleDic(counts: CampCounts, ruleCounts: CampCounts, isMix: boolean): void {
    Object.assign(counts, ruleCounts)
    if (isMix) dropWild(counts)
  }

  /** The ids of a team's active bindings: two at most, one of them with a skill. */
  static checkBindingsActivated(counts: CampCounts): number[] {
    const left = { ...counts }
    const taken: number[] = []
    let skills = 0
    for (const row of Game.tpl.getInfo(TplType.PositionBinding)) {
      if (!passes(row, left)) continue
      if (row.skill && !skills) {
        skills++
        taken.push(row.id)
      } else if (taken.length <= skills) taken.push(row.id)
      if (skills && taken.length === 2) break
    }
    return taken
  }

  /** The name of the first binding skill that a team of these camps earns, or "". */
  static getBindingSkillName(camps: readonly number[]): string {
    const counts = PositionTool.getCampDic(camps)
    const skipped = new Set<number>()
    for (const row of Game.tpl.getInfo(TplType.PositionBinding)) {
      if (skipped.has(row.group) || !passes(row, counts)) continue
      if (row.skill) return LangTool.getStr(Game.tpl.getInfo(TplType.Skill, row.skill)?.name)
      skipped.add(row.group)
    }
    return ''
  }

  /** The background of a fight that is still to come: for the main story that of the stage, or of the last one there is. */
  static getPositionBg(funcId: number, stageId: number): string {
    if (funcId !== FuncId.ZhuXian) return ''
    return (Game.tpl.getInfo(TplType.ZhuXian, stageId) ?? Game.tpl.getInfo(TplType.ZhuXian, stageId - 1))?.bg ?? ''
  }
}

function passes({ rule, parameter, isMix }: PositionBindingRow, counts: CampCounts): boolean {
  return PositionTool.checkBind(rule ?? 0, parameter ?? '', !!isMix, counts)
}

function dropWild(counts: CampCounts): void {
  delete counts[LIGHT]
  delete counts[DARK]
}

function checkCombination(parameter: string, isMix: boolean, wild: number, counts: CampCounts): boolean {
  const wanted = PositionTool.getBindCampDic(parameter)
  for (const [camp, number] of Object.entries(wanted)) {
    const own = counts[Number(camp)]
    if (!own) return false
    wild -= Math.max(0, number - own)
    if (wild < 0) return false
  }
  PositionTool.update2RuleDic(counts, wanted, isMix)
  return true
}

function checkOneCamp(number: number, isMix: boolean, wild: number, counts: CampCounts): boolean {
  const best = Math.max(...PLAIN.map(camp => counts[camp] ?? 0))
  if (best <= 0) return Math.max(counts[LIGHT] ?? 0, counts[DARK] ?? 0) >= number
  const passed = number < 5 ? best + wild === number : number === 5 && best + wild >= 5
  if (passed && isMix) dropWild(counts)
  return passed
}
