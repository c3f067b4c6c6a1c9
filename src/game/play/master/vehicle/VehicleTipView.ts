/*
 * Shows one vehicle's name, attributes, skill and description, and offers what can be done with
 * it. onOpen stores the vehicle first, and the click handlers and showAttrs read it from there.
 * Placing, upgrading and raising the star open something else and then close the tip. Taking apart
 * and going back both run through ask and confirm, and the request goes out only after the player
 * agrees to the box that lists the returns.
 */
import type { Label, Node, RichText } from '#engine'
import type { VehicleData } from '#game/base/data/bag/items'
import { MsgSrvPlayer } from '#game/base/msg/MsgDef'
import { vehicleLevel } from '#game/base/rules/vehicles'
import { TplType } from '#game/base/tpl/TplType'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import { GridTool } from '#game/base/util/grid/GridTool'
import { AttrTool } from '#game/base/util/tool/AttrTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'
import { GameAction } from '../../common/GameAction'
import { MasterVehicleUpgradeMan } from './MasterVehicleUpgradeMan'
import { MasterVehicleUpstarMan } from './MasterVehicleUpstarMan'
import { returnsOf } from './returns'
import { vehicleSkillText } from './skillText'
import { nextStarOf } from './starPrice'

export interface VehicleTipArgs {
  vehicleData: VehicleData
  /** 1: from the bag, where something can be done with it. */
  from?: number
}

/** "name: value" */
const ATTR_TEXT = 999902
/** The action that shows the formation of the main story. */
const FORMATION = 2601
/** Lower qualities can't go back. */
const BACK_QUALITY = 4
const IN_USE = '该载具已在阵型上穿戴，是否解锁？'

/** Explains one vehicle. */
export class VehicleTipView extends UIView<VehicleTipArgs> {
  ctn!: Node
  labName!: Label
  attrs!: Label[]
  skillDesc!: RichText
  nodeSkillDetail!: Node
  skillDetailDesc!: Label
  vDesc!: Label
  nodeBtn!: Node
  btnOn!: Node
  btnSplit!: Node
  btnUpstar!: Node
  btnUpgrade!: Node
  btnBack!: Node
  private vehicle!: VehicleData

  override getActions(): ClickActions {
    // Read at the click, not when the actions are listed, so the next window gets the vehicle of
    // the latest onOpen.
    const args = () => ({ cellData: this.vehicle })
    return [
      [this.btnOn, () => this.leaveFor(() => GameAction.do(FORMATION))],
      [this.btnUpstar, () => this.leaveFor(() => MasterVehicleUpstarMan.getIns().open(args()))],
      [this.btnUpgrade, () => this.leaveFor(() => MasterVehicleUpgradeMan.getIns().open(args()))],
      [this.btnSplit, () => this.ask(false)],
      [this.btnBack, () => this.ask(true)],
    ]
  }

  override onOpen({ vehicleData, from }: VehicleTipArgs): void {
    this.vehicle = vehicleData
    const { tpl, level } = vehicleData
    const grid = GridTool.addItemGrid(vehicleData, this.ctn)
    grid.touchEnabled = false
    grid.hideNum()
    this.labName.string = LangTool.getStr(tpl.name)
    this.showAttrs()
    // Level 0 is explained with the texts of level 1, here and for the effect below.
    this.skillDesc.string = vehicleSkillText(tpl, level || 1)
    const effect = vehicleLevel(Game.tpl, tpl.protoId, level || 1)?.upDesc
    this.nodeSkillDetail.active = !!effect
    this.skillDetailDesc.string = LangTool.getStr(effect)
    this.vDesc.string = LangTool.getStr(Game.tpl.getInfo(TplType.VehicleForge, tpl.protoId)?.desc)
    // Hides the whole row of buttons when from is missing or 0, whatever the single buttons are
    // set to below.
    this.nodeBtn.active = !!from
    this.btnUpstar.active = !!nextStarOf(tpl)
    // Asks for the row of the next level, so level 0 looks up level 1, and at the last level in
    // the table the button goes.
    this.btnUpgrade.active = !!vehicleLevel(Game.tpl, tpl.protoId, level + 1)
    this.btnBack.active = tpl.quality >= BACK_QUALITY && returnsOf(vehicleData, tpl.backGet).length > 0
  }

  private showAttrs(): void {
    const { tid, tpl, level } = this.vehicle
    const sum = AttrTool.splitStr2Dic(tpl.attr)
    // The key of the row joins tid and level: tid 31 at level 7 gives 3107. Level 0 adds nothing,
    // which leaves the attributes of the vehicle's own row.
    if (level) AttrTool.mergeStr2Dic(sum, Game.tpl.getInfo(TplType.EquipLevel, 100 * tid + level)?.attr)
    const list = AttrTool.attrDic2Arr(sum)
    // The number of labels sets the limit: spare labels are hidden, and attributes beyond the last
    // label are not shown.
    this.attrs.forEach((label, i) => {
      const attr = list[i]
      label.node.active = !!attr
      if (!attr) return
      const params = [AttrTool.getTypeStr(attr.type), AttrTool.getValueStr(attr.type, attr.value)]
      label.string = LangTool.getStr(ATTR_TEXT, params)
    })
  }

  /**
   * Closes only after the opener has returned, so if that throws, the tip stays on the screen.
   */
  private leaveFor(open: () => void): void {
    open()
    this.emitClose()
  }

  /**
   * A vehicle in use takes two questions, this one and then the one in confirm. The message box
   * closes before it runs its callback, so confirm can open it again from there.
   */
  private ask(back: boolean): void {
    const confirm = () => this.confirm(back)
    if (!Game.data.position.checkVehicleInUse(this.vehicle.uid!)) confirm()
    else Game.play.notice.showMsgBox({ text: IN_USE, type: 1, yesCallback: confirm })
  }

  private confirm(back: boolean): void {
    const { uid, tpl } = this.vehicle
    this.emitClose()
    const verb = back ? '回退' : '分解'
    Game.play.notice.showMsgBox({
      text: LangTool.getStr(`${verb}{s0}将获得以下道具，是否继续？`, [LangTool.getStr(tpl.name)]),
      type: 1,
      rewards: returnsOf(this.vehicle, back ? tpl.backGet : tpl.sell),
      // Only the uid is sent; the rewards listed above are worked out here for the player to read.
      yesCallback: () =>
        Game.msg.sendSrv(back ? MsgSrvPlayer.VehicleBackReq : MsgSrvPlayer.VehicleSplitReq, { uids: [uid!] }),
    })
  }
}
