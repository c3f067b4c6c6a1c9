/*
 * Keeps the two buttons of the friendship pool current. They are drawn on opening and again at
 * `Refresh`, which `HCHeroCallMan` sends after new base data and after `VipChange`. `showCall`
 * uses the call type twice: as the key of the row in the table and as the type that the button is
 * given.
 */
import { MsgCliHeroCall } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import { TplType } from '#game/base/tpl/TplType'
import { TabPanelView } from '#game/base/ui/comp/TabPanel'
import { FuncId } from '#game/base/util/def/FuncId'
import { HeroCallType } from '#game/base/util/def/HeroCallDef'
import { Game } from '#game/Game'
import type { HCBaseCallBtnInfo } from './callBtn/HCBaseCallBtnInfo'
import type { HCFriendshipCallBtnInfo } from './callBtn/pools'

/** Shows on a button what one of the pools that are always open asks for. */
export const showCall = (button: HCBaseCallBtnInfo, type: number): void =>
  button.show(Game.tpl.getInfo(TplType.HeroCall, type), type, FuncId.HeroCall)

export class HCFriendshipCallView extends TabPanelView {
  btnInfo1!: HCFriendshipCallBtnInfo
  btnInfo10!: HCFriendshipCallBtnInfo

  override getHandlers(): MsgHandlers {
    return { [MsgCliHeroCall.Refresh]: () => this.refresh() }
  }

  override onOpen(): void {
    this.refresh()
  }

  private refresh(): void {
    showCall(this.btnInfo1, HeroCallType.Friendship1)
    showCall(this.btnInfo10, HeroCallType.Friendship10)
  }
}
