import type { TalentRow } from '#game/base/data/rows/heroes'
import { StandInState } from '#game/base/data/StandInState'
import { rowsBy } from '#game/base/tpl/groups'
import { TplType } from '#game/base/tpl/TplType'
import { type AttrDic, AttrTool } from '#game/base/util/tool/AttrTool'
import { Game } from '#game/Game'

const levelsOf = rowsBy(TplType.Talent, 'protoId')

export interface GuildTalent {
  /** The level learned, or the first one. */
  talent: number
  /** Learned. */
  open: boolean
}

/** What the player learned in guilds. Guilds aren't built yet: nobody tells it anything. */
export class TalentData extends StandInState {
  /** By talent: the row of the level learned, or -1. */
  talentDic: Record<string, number> = {}

  private get learned(): TalentRow[] {
    return Object.values(this.talentDic).flatMap(tid => (tid > 0 && Game.tpl.getInfo(TplType.Talent, tid)) || [])
  }

  getTalentAttr(): AttrDic {
    const sum: AttrDic = {}
    for (const { extraAttr } of this.learned) AttrTool.mergeStr2Dic(sum, extraAttr as string)
    return sum
  }

  getTotalTalentLv(): number {
    return this.learned.reduce((sum, { level }) => sum + level, 0)
  }

  getAllTalents(job: number): GuildTalent[] {
    return Object.entries(this.talentDic).flatMap(([protoId, tid]) => {
      const first = levelsOf(Number(protoId))[0]
      if (first?.job !== job) return []
      return tid > 0 ? { talent: tid, open: true } : { talent: first.id, open: false }
    })
  }

  getUnlockTalents(job: number): number[] {
    return this.learned.filter(row => row.job === job).map(({ id }) => id)
  }
}
