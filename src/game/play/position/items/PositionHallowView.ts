/*
 * Lists the hallows of the table for the choice window. Each call of `setUsingId` builds all
 * entries anew from the table, the player's hallows and the teams, so a changed choice shows up
 * everywhere at once.
 */
import type { HallowSkillRow } from '#game/base/data/master/hallowRows'
import { TplType } from '#game/base/tpl/TplType'
import type { List } from '#game/base/ui/comp/List'
import { Game } from '#game/Game'
import type { HallowSkillEntry } from '../../master/hallow/MasterHallowSkillCell'
import { PositionTool } from '../PositionTool'
import type { HallowChoice } from './PositionHallowCell'
import { PositionMasterMan } from './PositionMasterMan'
import { PositionMasterPanel } from './PositionMasterPanel'

export class PositionHallowView extends PositionMasterPanel {
  list!: List<HallowChoice>

  override setUsingId(current: number): void {
    const teams = PositionMasterMan.getIns().getPositionList()
    const { itemDics } = Game.data.player.hallowData
    this.list.datas = Game.tpl.getInfo(TplType.Hallow).map(row => {
      const id = Number(row.id)
      return {
        id,
        skills: this.skillsOf(id),
        unlock: !!itemDics[id],
        current,
        team: PositionTool.getHallowPosNum(teams, id),
      }
    })
  }

  /** The active skill that was chosen in each layer, or a free place. */
  private skillsOf(type: number): HallowSkillEntry[] {
    const { hallowData, grade } = Game.data.player
    const owned = hallowData.itemDics[type]
    // `index` counts passive rows too: if the first row is passive and the second active, the
    // active one gets `skillIdx` 2.
    return Game.tpl.getInfo(TplType.HallowSkill, null, { type }).flatMap((row, index) => {
      if (!row.isActive) return []
      // 0 stands for no choice, also when the hallow isn't owned or the layer has no record.
      const choice = owned?.skills?.[row.hGrade]?.chooseSkill ?? 0
      // The choice picks the column by its number: 2 reads `skill2`.
      const skill = choice ? row[`skill${choice}` as keyof HallowSkillRow] : 0
      return {
        id: Number(skill ?? 0),
        unlock: !!choice,
        curChoose: !!choice,
        // There is nothing to add to a hallow that isn't owned.
        gradeLock: !owned || grade < row.mGrade,
        skillIdx: choice ? index + 1 : 0,
        grade: row.hGrade,
      }
    })
  }
}
