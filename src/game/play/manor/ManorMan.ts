/*
 * Describes the manor window and brings the server's messages about it into the manor data. Most
 * handlers store first and then let the open view redraw the part concerned, since the view's
 * update methods get no arguments. The data is kept up to date with the map closed as well; only
 * the drawing is skipped then. Teahouse and warehouse messages also reach those buildings' own
 * managers. Changes in money and the loading of the functions refresh hints that depend on them.
 */
import { MsgCliBag, MsgCliFunc, MsgCliManor, MsgSrvManor } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import { UIExclude } from '#game/base/ui/UIDef'
import { UIMan } from '#game/base/ui/UIMan'
import { FuncId } from '#game/base/util/def/FuncId'
import { ItemType } from '#game/base/util/def/Type'
import { Game } from '#game/Game'
import type { ManorView } from './ManorView'
import { ManorTeahouseMan } from './teahouse/ManorTeahouseMan'
import { ManorWareHouseHangRwdMan } from './wareHouse/ManorWareHouseHangRwdMan'

const BAR_TAB = 3

/** The manor: its map, and what the server says about its buildings. */
export class ManorMan extends UIMan<ManorView> {
  override initUIInfo(): void {
    this.uiInfo = {
      prefab: 'manor/Manor',
      funcId: FuncId.Manor,
      exclude: UIExclude.E11,
      musicName: 'bgm_ui_garden',
    }
  }

  override getHandlers(): MsgHandlers {
    // Looked up for each message rather than once, so the handlers do not hold on to one manorData
    // object.
    const state = () => Game.data.manorData
    return {
      [MsgSrvManor.ManorDataRec]: body => {
        // Has to be stored before the view updates, or the map would draw the former state.
        state().data = body
        this.openView?.updateAll()
      },
      // A new name counts wherever the player is by then.
      [MsgSrvManor.ManorChangeNameRec]: ({ name }) => {
        state().data.name = name
        this.openView?.updateName()
        // Tells listeners other than the map about the new name, which is already stored by now.
        this.sendCli(MsgCliManor.ManorChangeName)
      },
      [MsgSrvManor.ManorLvUpRec]: body => {
        state().updateLvUp(body)
        this.openView?.updateAll()
      },
      [MsgSrvManor.ManorGridOpenRec]: body => state().updateGridOpenNum(body),
      [MsgSrvManor.ManorMemberRec]: body => {
        // An appointment can change both what the buildings yield and who walks the map, so both
        // are redrawn.
        state().updateAppointment(body)
        this.openView?.updateRewardList()
        this.openView?.updateWalkers()
      },
      [MsgSrvManor.ManorOpenRec]: body => {
        state().updateFuncOpen(body)
        this.openView?.updateAll()
      },
      [MsgSrvManor.ManorTeahouseLvUpRec]: body => {
        // Teahouse data may not exist yet; the message is then not stored, but the manager below
        // is still called.
        state().ManorTeahouseData?.updateTeaHouseLvUp(body)
        ManorTeahouseMan.getIns().updateLevel()
      },
      [MsgSrvManor.ManorTeahouseRefreshRec]: body => state().ManorTeahouseData?.updateTeaHouseTask(body),
      [MsgSrvManor.ManorTeahouseResetNumberRec]: body => state().ManorTeahouseData?.updateTeaHouseResetNumber(body),
      [MsgSrvManor.ManoTeahouserCompleteTaskRec]: body => state().ManorTeahouseData?.updateTeaHouseCompleteTask(body),
      [MsgSrvManor.ManorHighestHeroDataRec]: body => state().updateIdMap(body),
      [MsgSrvManor.ManorAllAddRec]: body => state().updateConditions(body),
      [MsgSrvManor.ManorWareHouseRewardRec]: body => {
        state().ManorWareHouseData?.updateHangGotTime(body)
        this.openView?.updateMareHouse()
        // Opens the reward window only on the server's answer, which carries what it shows.
        ManorWareHouseHangRwdMan.getIns().open(body)
      },
      // Sent by ManorBase when a building's window is left.
      [MsgCliManor.CloseOneView]: () => this.openView?.updateAll(),
      [MsgCliBag.ItemChangeNum]: ({ type }) => this.ownsMore(type),
      [MsgCliFunc.Init]: () => state().showDot(),
    }
  }

  /** Money may pay for a new level, or for a mission. */
  private ownsMore(type: number): void {
    // Changes of other items do not matter here, and before the first ManorDataRec there is
    // nothing to compare the money with.
    if (type !== ItemType.Wealth || !Game.data.manorData.data) return
    Game.data.manorData.ShowHall()
    // The hall above is handled even with the map closed; the teahouse steps below run only with
    // it open.
    if (!this.openView) return
    this.openView.updateBtnTeahouse()
    Game.data.manorData.ManorTeahouseData?.updateTeaHouseExpupdate()
  }

  override open(param: unknown = null): void {
    super.open(param)
    // The base may decline to open the window, so the tab is selected only when it is open or on
    // its way.
    if (this.opened || this.opening) Game.play.bottomBar.selectType(BAR_TAB)
  }
}
