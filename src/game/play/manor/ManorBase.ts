/*
 * Forms the common base of the building windows. Opening stores the building's id, from which the
 * picture, name, reward and buttons follow. Leaving closes the window and tells the manor, while
 * the raise button opens the bonus window for the same building.
 */
import type { Label, Node } from '#engine'
import { MsgCliManor } from '#game/base/msg/MsgDef'
import { TplType } from '#game/base/tpl/TplType'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import { ManorBuildingId } from '#game/base/util/def/ManorBuildingId'
import { MusicTool, soundType } from '#game/base/util/MusicTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'
import { ManorHallBonusUpMan } from './hall/ManorHallBonusUpMan'
import type { ManorReward } from './ManorReward'

/**
 * Added to the building's id to get its help text: building 3 has text 750003.
 */
const HELP = 750000

/** The window of a building: what it is called, what it makes, and the way to more of it. */
export class ManorBase<Param = number> extends UIView<Param> {
  /** The building. */
  id = 0
  /**
   * This and the other optional parts may be absent from a window; the updates skip what is not
   * there.
   */
  imgBg?: NativeImg
  name?: Label
  reward?: ManorReward
  btnTip?: Node
  btnUp?: Node
  btnClose!: Node

  override onOpen(id: Param): void {
    // Comes first, because all the steps below read this.id. A Param that is no number or numeric
    // text would give NaN.
    this.id = Number(id)
    if (this.imgBg) this.imgBg.url = `img/manor/place/${this.id}`
    this.updateReward()
    this.updateName()
    if (this.btnUp) this.btnUp.active = this.produces
  }

  /** The others make nothing, so there is nothing to raise either. */
  private get produces(): boolean {
    // With a maxType of 4, Lounge + 3 still produces and Lounge + 4 does not.
    return this.id < ManorBuildingId.Lounge + Game.data.manorData.maxType
  }

  updateReward(): void {
    if (!this.reward) return
    this.reward.node.active = this.produces
    if (this.produces) this.reward.show(this.id)
  }

  updateName(): void {
    if (this.name) this.name.string = LangTool.getStr(Game.tpl.getInfo(TplType.ManorBuilding, this.id)!.name)
  }

  override getActions(): ClickActions {
    return [
      [this.btnClose, () => this.leave()],
      [this.btnTip, event => Game.play.notice.showTip({ text: HELP + this.id, event })],
      [this.btnUp, () => this.raise()],
    ]
  }

  protected leave(): void {
    this.emitClose()
    // ManorMan answers this by updating the whole map, if it is open.
    Game.msg.sendCli(MsgCliManor.CloseOneView)
  }

  private raise(): void {
    MusicTool.playSound(soundType.btn_base)
    ManorHallBonusUpMan.getIns().open(this.id)
  }
}
