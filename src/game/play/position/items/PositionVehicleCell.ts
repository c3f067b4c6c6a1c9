/*
 * Draws one vehicle of the choice list with its name, icon and skill. The buttons of the base
 * class lend it or take it off by means of `kind` and `id`, while the skill found in updateData is
 * kept for a tap on its link.
 */
import type { Node, RichText } from '#engine'
import type { VehicleData } from '#game/base/data/bag/items'
import { MasterFucEnum } from '#game/base/data/position/PositionData'
import type { SkillRow } from '#game/base/data/rows/skills'
import { TplType } from '#game/base/tpl/TplType'
import { GridTool } from '#game/base/util/grid/GridTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'
import { SkillTipMan } from '../../hero/skill/SkillTipMan'
import { PositionMasterMan } from './PositionMasterMan'
import { TeamItemCell } from './TeamItemCell'

export interface VehicleChoice {
  data: VehicleData
  team: number
}

const LINK = '<on click="handler" param="">【<u>{s0}</u>】</on>'

export class PositionVehicleCell extends TeamItemCell<VehicleChoice> {
  ctn!: Node
  labSkill!: RichText
  protected readonly kind = MasterFucEnum.Vehicle
  private skill: SkillRow | null = null

  /**
   * Has to stay a string: the base class takes a string id off by sending "", and a number by
   * sending 0.
   */
  protected get id(): string {
    return this.data.data.uid!
  }

  override onLoad(): void {
    super.onLoad()
    // Registered once, but reads `skill` at the moment of the tap, so it follows the data that the
    // cell shows by then.
    this.labSkill.node.on('richTextClick', () => {
      if (this.skill) SkillTipMan.getIns().open({ tid: this.skill.id, tpl: this.skill })
    })
  }

  override updateData(): void {
    const { data, team } = this.data
    const { protoId, name } = data.tpl
    this.labName.string = `【${LangTool.getStr(name)}】`
    GridTool.addItemGrid(data, this.ctn)
    // The skill depends on the level, so the upgrade row is looked up by both; without a row or a
    // skill the label stays empty.
    const [row] = Game.tpl.getInfo(TplType.VehicleUpgrade, null, { protoId, lv: data.level })
    this.skill = row?.skill ? Game.tpl.getInfo(TplType.Skill, Number(row.skill)) : null
    this.labSkill.string = this.skill ? LangTool.getStr(LINK, [LangTool.getStr(this.skill.name)]) : ''
    this.showButtons(team === PositionMasterMan.getIns().getPosNum(), true)
  }
}
