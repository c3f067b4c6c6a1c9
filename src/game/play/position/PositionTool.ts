import * as bindings from '#game/base/rules/bindings'
import { TplType } from '#game/base/tpl/TplType'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'
import { FuncId } from '../func/FuncId'

export type { CampCounts } from '#game/base/rules/bindings'

type CampCounts = bindings.CampCounts

/** What a team earns from the camps of its heroes. */
export class PositionTool {
  static getCampDic(list: readonly number[]): CampCounts {
    return bindings.countCamps(list)
  }

  static getBindCampDic(text: string, pairSeparator = '#', valueSeparator = ':'): CampCounts {
    return bindings.readCampCounts(text, pairSeparator, valueSeparator)
  }

  static checkBind(rule: number, parameter: string | number, isMix: boolean, counts: CampCounts): boolean {
    return bindings.passesRule(rule, parameter, isMix, counts)
  }

  static update2RuleDic(counts: CampCounts, ruleCounts: CampCounts, isMix: boolean): void {
    bindings.useUp(counts, ruleCounts, isMix)
  }

  /** The ids of a team's active bindings. */
  static checkBindingsActivated(counts: CampCounts): number[] {
    return bindings.activeBindings(Game.tpl, counts).map(({ id }) => id)
  }

  /** The name of the first binding skill that a team of these camps earns, or "". */
  static getBindingSkillName(camps: readonly number[]): string {
    const counts = PositionTool.getCampDic(camps)
    const skipped = new Set<number>()
    for (const row of bindings.bindingRows(Game.tpl)) {
      if (skipped.has(row.group) || !bindings.passesBinding(row, counts)) continue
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
