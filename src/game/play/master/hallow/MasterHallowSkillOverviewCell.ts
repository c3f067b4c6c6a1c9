/*
 * Draws one layer of a hallow: its name, whether it is active or passive, the leader's grade it
 * asks for, and its skills. The data come from layerEntry, which also settles what a tap does:
 * skills of a closed layer carry no number, and openSkill ignores those. A tap on a skill of an
 * open layer leads to the skill window.
 */
import { type Label, type Node, type RichText, TouchType } from '#engine'
import { TplType } from '#game/base/tpl/TplType'
import { riseIn } from '#game/base/ui/comp/entrance'
import { ListCell } from '#game/base/ui/comp/ListCell'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'
import type { LayerEntry } from './layers'
import type { MasterHallowSkillCell } from './MasterHallowSkillCell'
import { MasterHallowSkillMan } from './MasterHallowSkillMan'

const LOCKED =
  '<outline color=#1a1a1a  width=3><color=#ececec>主角进阶为</c><color=#F9A12F>{s0}</color><color=#ececec>后开启</c></outline>'

/** One layer of a hallow. */
export class MasterHallowSkillOverviewCell extends ListCell<LayerEntry> {
  labName!: Label
  lockTip!: Node
  labLock!: RichText
  typeImg!: NativeImg
  labType!: Label
  skills!: MasterHallowSkillCell[]
  dot!: Node

  onLoad(): void {
    // Bound once, but the data are read at the tap, so the handler follows whatever layer the cell
    // shows by then.
    for (const cell of this.skills) cell.node.on(TouchType.End, () => this.openSkill(cell.data.skillIdx))
  }

  override appear(delay: number): void {
    riseIn(this, delay, -400, 50)
  }

  override updateData(): void {
    const { tpl, gradeUnlock, skills } = this.data
    this.labName.string = LangTool.getStr(tpl.hGradeName)
    this.lockTip.active = !gradeUnlock
    const grade = Game.tpl.getInfo(TplType.MasterGrade, tpl.mGrade)
    this.labLock.string = LangTool.getStr(LOCKED, [LangTool.getStr(grade?.name)])
    this.labType.string = tpl.isActive ? '主' : '被'
    this.typeImg.url = `img/master/hallow/atlas/${tpl.isActive ? 'zhu' : 'bei'}`
    this.skills.forEach((cell, i) => {
      // layerEntry gives exactly three skills, so there may be at most three cells here.
      const skill = skills[i]!
      // A place without a skill is hidden and keeps its former data.
      cell.node.active = !!skill.id
      if (skill.id) cell.data = skill
    })
    // Skills of a closed layer have no unlock and so count here too; gradeUnlock below is what
    // keeps their dot dark. In an open layer the dot needs a skill still locked and its cost at
    // hand.
    const some = skills.some(({ id, unlock }) => id && !unlock)
    this.dot.active = gradeUnlock && some && ItemTool.checkEnough(tpl.cost)
  }

  /** Closed layers have no numbers. */
  private openSkill(skillIdx?: number): void {
    const { tpl, skills } = this.data
    if (!skillIdx) return
    // Numbers start at 1 and indexes at 0: number 2 is skills[1].
    const skillData = skills[skillIdx - 1]!
    MasterHallowSkillMan.getIns().open({ skillIdx, skillData, hallowType: tpl.type, grade: tpl.hGrade })
  }
}
