/*
 * Shows what a halo gains and pays at its next level and sends the request to raise it. The view
 * keeps just the halo's type; each refresh reads the level anew from the player's data. The
 * upgrade button changes nothing here: the window is redrawn when the HaloUpgrade message comes,
 * and closes itself once no further step exists.
 */
import type { Label, Node, RichText } from '#engine'
import { MsgCliPlayer, MsgSrvPlayer } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import { haloAttr, haloLevels, haloStep } from '#game/base/rules/halos'
import { TplType } from '#game/base/tpl/TplType'
import type { FullList } from '#game/base/ui/comp/FullList'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import type { AttrStep } from '#game/base/util/cell/AttrCell'
import type { Cost } from '#game/base/util/cell/costs'
import { AttrType } from '#game/base/util/def/Type'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'
import type { SkillCell } from '../../hero/skill/SkillCell'
import { attrSteps } from '../attrSteps'

/** What the next level of a halo brings and costs. */
export class MasterHaloUpgradeView extends UIView<{ type: number }> {
  labLevel!: Label
  labNextLevel!: Label
  attrs!: FullList<AttrStep>
  skillNode!: Node
  labSkill!: Label
  skillCell!: SkillCell
  labSkillDesc!: RichText
  costs!: FullList<Cost>
  btnUpgrade!: Node
  btnClose!: Node
  private type = 0

  override getHandlers(): MsgHandlers {
    return { [MsgCliPlayer.HaloUpgrade]: () => this.opened && this.refresh() }
  }

  override getActions(): ClickActions {
    return [
      [this.btnClose, () => this.emitClose()],
      [this.btnUpgrade, () => Game.msg.sendSrv(MsgSrvPlayer.HaloUpgradeReq, { type: this.type })],
    ]
  }

  override onOpen({ type }: { type: number }): void {
    // Set before the refresh, which reads the type from this field.
    this.type = type
    this.refresh()
  }

  private refresh(): void {
    const { type } = this
    const level = Game.data.player.haloData.getHaloLv(type)
    // Without a level there is nothing to compare, so the window stays as it was.
    if (!level) return
    const step = haloStep(Game.tpl, type, level)
    // No step leads on from the top level, so the upgrade that reaches it also closes the window.
    if (!step) {
      this.emitClose()
      return
    }
    this.labLevel.string = LangTool.getStr('{s0}级', [level])
    this.labNextLevel.string = LangTool.getStr('{s0}级', [level + 1])
    const steps = attrSteps(haloAttr(Game.tpl, type, level), haloAttr(Game.tpl, type, level + 1))
    // Steps of a type above A4 are left out of this list.
    this.attrs.datas = steps.filter(attr => attr.type <= AttrType.A4)
    this.costs.datas = ItemTool.splitStr2Arr(step.cost)
    this.showNextSkill(level)
  }

  private showNextSkill(level: number): void {
    // Takes the first match, so the rows must come by rising level for it to be the nearest. With
    // skills at 1, 5 and 10, level 5 finds 10, as a skill of the present level no longer counts.
    const next = haloLevels(Game.tpl, this.type).find(({ lv, skill }) => lv > level && skill)
    this.skillNode.active = !!next
    if (!next?.skill) return
    this.labSkill.string = LangTool.getStr('【光环效果】（{s0}级激活）', [next.lv])
    this.skillCell.data = { tid: next.skill }
    this.labSkillDesc.string = LangTool.getStr(Game.tpl.getInfo(TplType.Skill, next.skill)?.desc)
  }
}
