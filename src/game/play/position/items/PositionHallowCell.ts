/*
 * Shows one hallow with its skills, grey and locked while it isn't owned. The base cell gets the
 * kind and the id from here, and the state of the buttons through `showButtons`. A touch on a
 * skill leads to its details or to the hallow's overview, depending on whether a skill is chosen
 * there.
 */
import type { Node } from '#engine'
import { MasterFucEnum } from '#game/base/data/position/PositionData'
import { TplType } from '#game/base/tpl/TplType'
import type { FullList } from '#game/base/ui/comp/FullList'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'
import { UIEventType } from '#game/base/ui/UIDef'
import { LangTool } from '#game/base/util/tool/LangTool'
import { UITool } from '#game/base/util/tool/UITool'
import { Game } from '#game/Game'
import type { HallowSkillEntry } from '../../master/hallow/MasterHallowSkillCell'
import { MasterHallowSkillMan } from '../../master/hallow/MasterHallowSkillMan'
import { MasterHallowSkillOverviewMan } from '../../master/hallow/MasterHallowSkillOverviewMan'
import { PositionMasterMan } from './PositionMasterMan'
import { TeamItemCell } from './TeamItemCell'

export interface HallowChoice {
  id: number
  skills: HallowSkillEntry[]
  /** Owned. */
  unlock: boolean
  /** The hallow of the edited team. */
  current: number
  team: number
}

export class PositionHallowCell extends TeamItemCell<HallowChoice> {
  icon!: NativeImg
  frame!: Node
  /** Over one that isn't owned. */
  locked!: Node
  skills!: FullList<HallowSkillEntry>
  protected readonly kind = MasterFucEnum.Hallow

  protected get id(): number {
    return this.data.id
  }

  override onLoad(): void {
    super.onLoad()
    // The handler takes the entry itself, so the index isn't needed.
    this.skills.node.on(UIEventType.UICellClick, (_index: number, skill: HallowSkillEntry) => this.touchSkill(skill))
  }

  override updateData(): void {
    const { id, skills, unlock, current } = this.data
    const row = Game.tpl.getInfo(TplType.Hallow, id)
    this.labName.string = LangTool.getStr(row?.name as string | number)
    this.icon.url = `img/icon/${row?.icon}`
    UITool.setNodeGray(this.frame, !unlock)
    this.locked.active = !unlock
    this.skills.datas = skills
    this.showButtons(id === current, unlock)
  }

  private touchSkill(skill: HallowSkillEntry): void {
    const { id, unlock } = this.data
    // A hallow that isn't owned, or a layer whose grade isn't reached yet, doesn't react to a
    // touch.
    if (!unlock || skill.gradeLock) return
    // An id of 0 marks a free place. A chosen skill opens over this window, which stays.
    if (skill.id) {
      const { skillIdx, grade } = skill
      MasterHallowSkillMan.getIns().open({ skillIdx, skillData: skill, hallowType: id, grade })
      return
    }
    // With nothing chosen yet the player goes on to the overview, so the choice window closes
    // first.
    PositionMasterMan.getIns().close()
    MasterHallowSkillOverviewMan.getIns().open({ hallowId: id })
  }

  protected override goUnlock(): void {
    PositionMasterMan.getIns().close()
    Game.play.masterLu.open()
  }
}
