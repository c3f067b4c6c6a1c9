import type { Label, Node } from '#engine'
import { TplType } from '#game/base/tpl/TplType'
import { ListCell } from '#game/base/ui/comp/ListCell'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'
import { LangTool } from '#game/base/util/tool/LangTool'
import { UITool } from '#game/base/util/tool/UITool'
import { Game } from '#game/Game'

export interface HallowSkillEntry {
  /** 0: none was chosen yet. */
  id: number
  unlock?: boolean
  curChoose?: boolean
  /** The leader's grade is too low. */
  gradeLock?: boolean
  /** The skill's number within its layer. */
  skillIdx?: number
  /** The layer. */
  grade?: number
}

/** One skill of a hallow, or a free place for one. */
export class MasterHallowSkillCell extends ListCell<HallowSkillEntry> {
  chosen!: Node
  icon!: NativeImg
  skillName: Label | null = null
  add: Node | null = null
  lock: Node | null = null
  skillIdx = 0

  override updateData(): void {
    const { id, unlock = false, curChoose = false, gradeLock = false, skillIdx } = this.data
    if (this.add) this.add.active = !id && !gradeLock
    if (this.lock) this.lock.active = gradeLock || (!!id && !unlock)
    this.chosen.active = !!id && curChoose
    const row = id ? Game.tpl.getInfo(TplType.Skill, id) : null
    this.icon.url = row ? `img/icon/skill${row.icon}` : ''
    UITool.setNodeGray(this.icon.node, !(unlock && curChoose))
    if (this.skillName) this.skillName.string = row && unlock ? LangTool.getStr(row.name) : ''
    if (row && skillIdx) this.skillIdx = skillIdx
  }
}
