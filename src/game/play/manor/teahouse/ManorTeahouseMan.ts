/*
 * Decides whether the teahouse may be entered and carries messages to it. Replies of the server
 * first change the stored teahouse data, then the open window redraws the parts concerned from
 * that data. With no window open the data still changes and the drawing is skipped.
 */
import { ManorBuildingId } from '#game/base/data/manor/ManorEnum'
import { MsgCliBag, MsgCliManor, MsgSrvManor } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import { TplType } from '#game/base/tpl/TplType'
import { SingleUIMan } from '#game/base/ui/UIMan'
import { FuncId } from '#game/base/util/def/FuncId'
import { ItemType } from '#game/base/util/def/Type'
import { Game } from '#game/Game'
import { buildingWindow } from '../buildingMans'
import { ManorTeahouseTaskMan } from './ManorTeahouseTaskMan'
import type { ManorTeahouseView } from './ManorTeahouseView'

const ID = ManorBuildingId.Teahouse

/** The teahouse, and the receiver of what its missions lead to. */
export class ManorTeahouseMan extends SingleUIMan<ManorTeahouseView> {
  override initUIInfo(): void {
    this.uiInfo = buildingWindow('teahouse/ManorTeahouse')
  }

  override checkOpen(_param?: unknown, toast = true): boolean {
    const { func, notice } = Game.play
    const { manorData } = Game.data
    // The first call only tests; the second repeats it with the caller's wish for a toast and
    // hands back its answer.
    if (!func.checkOpen(FuncId.Manor, false)) return func.checkOpen(FuncId.Manor, toast)
    const record = manorData.getDataById(ID)
    if (record && record.enabled) return true
    const { lv } = Game.tpl.getInfo(TplType.ManorBuilding, ID)!
    // If the building needs level 12 and the manor has 9, the toast names level 12; from 12 on it
    // says that the building isn't activated.
    if (toast) notice.showToast({ text: manorData.data.level >= lv! ? '功能未激活' : `庄园${lv}级开放` })
    return false
  }

  /** Another level holds more news. */
  updateLevel(): void {
    this.openView?.updatePro()
  }

  override getHandlers(): MsgHandlers {
    // A function, so that each message reads the data of that moment.
    const state = () => Game.data.manorData.ManorTeahouseData
    const counted = () => {
      this.openView?.updatePro()
      this.openView?.updateList()
    }
    const staffed = () => {
      this.openView?.updateUpDot()
      if (this.openView) Game.data.manorData.showFunctionDot(ID)
    }
    return {
      [MsgSrvManor.ManorTeahouseAcceptTaskRec]: body => {
        state()?.updateTeaHouseAcceptTask(body)
        ManorTeahouseTaskMan.getIns().close()
        // The stored data already has the accepted mission, but the list still shows the old row.
        // The id lets that row slide away before the list is rebuilt.
        this.openView?.updateList(body.task.taskId)
        this.openView?.updatePro()
      },
      [MsgSrvManor.ManorTeahouseOneRewardRec]: body => {
        state()?.updateTeaHouseCompleteOneTask(body)
        counted()
      },
      [MsgSrvManor.ManorTeahouseAllRewardRec]: body => {
        state()?.updateTeaHouseCompleteAllTask(body)
        counted()
      },
      // This and the next two client events only redraw: their handlers take no body and write no
      // data.
      [MsgCliManor.ManorTeaHouseResetNumber]: () => {
        this.openView?.updateList()
        this.openView?.updateBtn()
      },
      [MsgCliManor.ManorTeaHouseRefreshTask]: () => {
        this.openView?.updateBtn()
        this.openView?.updateList()
        this.openView?.updateTicket()
      },
      [MsgCliManor.ManorTeaHouseExpupdate]: () => this.openView?.updatePro(),
      [MsgCliBag.ItemChangeNum]: ({ type }) => {
        // Changes to other types of item don't touch the gauge, the ticket or the prices.
        if (type === ItemType.Wealth || type === ItemType.Prop) this.openView?.updateMeans()
      },
      [MsgCliManor.ManorAppointment]: staffed,
      [MsgCliManor.ManorLvUp]: staffed,
    }
  }
}
