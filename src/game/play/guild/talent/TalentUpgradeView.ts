/*
 * Picks title, icon, name and description for the level just reached and leaves showing them to
 * `LitSkillView`.
 */
import type { Label } from '#engine'
import { TplType } from '#game/base/tpl/TplType'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'
import { LitSkillView } from '../../hero/skill/LitSkillView'

/** Celebrates a talent's new level. */
export class TalentUpgradeView extends LitSkillView<{ tid: number; curTid: number }> {
  labTitle!: Label

  override onOpen({ tid, curTid }: { tid: number; curTid: number }): void {
    const row = Game.tpl.getInfo(TplType.Talent, curTid)
    // The first level's id is the line's id plus one: from 1000, reaching 1001 is an unlock and
    // 1002 an upgrade.
    this.labTitle.string = curTid === tid + 1 ? '解锁成功' : '升级成功'
    this.celebrate(
      `img/icon/skill${row?.icon}`,
      LangTool.getStr(row?.name),
      LangTool.getStr(Game.tpl.getInfo(TplType.Skill, curTid)?.desc),
    )
  }
}
