import { FuncId } from '#game/base/util/def/FuncId'
import type { BattleStory } from '../battle/record'
import { DIVISION_RACE } from '../sports/messages'

const sources: Readonly<Record<number, string>> = {
  [FuncId.QieCuo]: '切磋',
  [FuncId.Integral]: '资格赛',
  [FuncId.SportClassic]: '王者赛',
  [DIVISION_RACE]: '段位赛',
}

export class VideoTool {
  /** Where a replay was fought; empty for fights that nobody names. */
  static getVideoSrc({ funcId }: BattleStory): string {
    return sources[funcId] ?? ''
  }
}
