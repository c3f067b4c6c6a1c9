/*
 * Runs the window in which the edited team's vehicle, hallow or halo is chosen. Opening stores the
 * arguments and selects a tab, and the tab's change event fills the matching panel with what the
 * team has now. A choice comes back as a client message, is written into the arguments' data, goes
 * to the server if saving was asked for, and the current panel is drawn again.
 */
import type { Label, Node } from '#engine'
import { MasterFucEnum } from '#game/base/data/position/PositionData'
import { MsgCliPosition, MsgSrvBattle } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import type { TabPanel } from '#game/base/ui/comp/TabPanel'
import { UIEventType } from '#game/base/ui/UIDef'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import { FuncId } from '#game/base/util/def/FuncId'
import { Handler } from '#game/base/util/Handler'
import { Game } from '#game/Game'
import { PositionTool } from '../PositionTool'
import type { TeamItemsArgs } from './PositionMasterMan'
import type { PositionMasterPanel } from './PositionMasterPanel'

const { Vehicle, Hallow, Halo } = MasterFucEnum
const titles = ['载具选择', '圣器选择', '光环选择']

/** Lets the player choose what the leader lends to a team. */
export class PositionMasterView extends UIView<TeamItemsArgs> {
  tabP!: TabPanel
  labTitle!: Label
  btnClose!: Node
  private args!: TeamItemsArgs

  /**
   * Messages are ignored while the window is closed: `args` is set only by onOpen, so change()
   * would fail before the first opening and later write into the data of the previous one.
   */
  override getHandlers(): MsgHandlers {
    return {
      [MsgCliPosition.ChangeVehicle]: ({ id }) => this.opened && this.change({ vehicleUid: id }),
      [MsgCliPosition.ChangeHallow]: ({ id }) => this.opened && this.change({ hallowType: id }),
      [MsgCliPosition.ChangeHalo]: ({ id }) => this.opened && this.change({ haloType: id }),
    }
  }

  override getActions(): ClickActions {
    return [[this.btnClose, () => this.emitClose()]]
  }

  override onInit(): void {
    const { tab } = this.tabP
    tab.checkHandler = new Handler((index: number) => this.mayShow(index))
    tab.node.on(UIEventType.UISelectChange, this.showPanel, this)
  }

  override onOpen(args: TeamItemsArgs): void {
    // Must come before the tab is touched, since showPanel reads `args` when the selection
    // changes.
    this.args = args
    const { tab } = this.tabP
    tab.superSelect(-1)
    // Whoever asked for nothing that is open sees what is.
    tab.selectIndex = args.type || (Game.play.func.checkOpen(FuncId.hallow, false) ? Hallow : Halo)
  }

  private mayShow(index: number): boolean {
    if (index !== Vehicle) return Game.play.func.checkOpen(index === Hallow ? FuncId.hallow : FuncId.halo)
    Game.play.notice.showToast({ text: '敬请期待' })
    return false
  }

  private showPanel(index: number): void {
    if (index < 0) return
    // The three values stand in the same order as `titles` and the panels, so one index serves
    // all: 1 takes titles[1] and hallowType.
    const { vehicleUid = '', hallowType = 0, haloType = 0 } = this.args.data
    this.labTitle.string = titles[index]!
    ;(this.tabP.panels[index] as PositionMasterPanel).setUsingId([vehicleUid, hallowType, haloType][index]!)
  }

  private change(item: Partial<TeamItemsArgs['data']>): void {
    const { data, save, positionData } = this.args
    // Changes the opener's own object in place; fields that `item` doesn't name keep their values.
    Object.assign(data, item)
    if (save && positionData) {
      const { funcId, positions } = positionData
      PositionTool.preCheckTeam(positions)
      Game.msg.sendSrv(MsgSrvBattle.PositionUpdateReq, { funcPosition: { funcId, positions } })
    }
    this.showPanel(this.tabP.tab.selectIndex)
  }
}
