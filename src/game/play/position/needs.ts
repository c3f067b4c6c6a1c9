import { CampType } from '#game/base/util/def/Type'
import { LangTool } from '#game/base/util/tool/LangTool'
import type { NeedCamps } from './args'
import type { CampCounts } from './PositionTool'

const LINE = '至少出战{s0}名{s1}系食灵:{s2}/{s3}'

/** What a mode asks for, and how much of it a team has. */
export const needsText = (needs: NeedCamps, camps: CampCounts): string =>
  needs
    .flatMap(need => Object.entries(need))
    .map(([camp, count]) =>
      LangTool.getStr(LINE, [count, CampType.getName(Number(camp)), Math.min(camps[Number(camp)] ?? 0, count), count]),
    )
    .join('<br/>')
