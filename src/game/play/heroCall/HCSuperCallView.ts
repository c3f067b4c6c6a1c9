/*
 * Keeps the page of the best pool in step with `heroCallData`. Opening the page and
 * `MsgCliHeroCall.Refresh` redraw everything through `refresh`, while the two narrower messages
 * redraw just the row of wishes or the super wish. The page stores no copy of the data, so each
 * redraw reads it anew.
 */
import type { Node, RichText } from '#engine'
import { MsgCliHeroCall } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import { TabPanelView } from '#game/base/ui/comp/TabPanel'
import type { ClickActions } from '#game/base/ui/UIView'
import { HeroCallType } from '#game/base/util/def/HeroCallDef'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'
import type { HCSuperCallBtnInfo } from './callBtn/pools'
import type { HCDesireBtn } from './DesireHero/HCDesireBtn'
import type { HCDesireHeroSpuerBtn } from './DesireHeroSuper/HCDesireHeroSpuerBtn'
import { showCall } from './HCFriendshipCallView'

/** What wishes are about. */
const WISH_HELP = 750026

/** The best pool, with the player's wishes and blessing. */
export class HCSuperCallView extends TabPanelView {
  btnInfo1!: HCSuperCallBtnInfo
  btnInfo10!: HCSuperCallBtnInfo
  desireBtns!: HCDesireBtn[]
  superDesireBtn!: HCDesireHeroSpuerBtn
  /** Tells when wishes open. */
  desireTip!: Node
  desireTipRT!: RichText
  desireTipBtn!: Node
  /** Invites to make wishes. */
  desireTip2!: Node
  labFloor!: RichText

  override getHandlers(): MsgHandlers {
    return {
      [MsgCliHeroCall.Refresh]: () => this.refresh(),
      [MsgCliHeroCall.RefreshWishList]: () => this.showWishes(),
      [MsgCliHeroCall.RefreshSuperWish]: () => this.superDesireBtn.show(),
    }
  }

  override getActions(): ClickActions {
    return [[this.desireTipBtn, event => Game.play.notice.showTip({ text: WISH_HELP, event })]]
  }

  override onOpen(): void {
    this.refresh()
  }

  private refresh(): void {
    const { lastForceCallOfSuper } = Game.data.heroCallData
    showCall(this.btnInfo1, HeroCallType.Super1)
    showCall(this.btnInfo10, HeroCallType.Super10)
    this.showWishes()
    this.superDesireBtn.show()
    this.labFloor.string = LangTool.getStr(
      '<outline color=#2d2d2d width=3>再召唤<color=#ffb04aq>{s0}</color>次必出</outline>',
      [lastForceCallOfSuper],
    )
    this.refreshTips()
  }

  private showWishes(): void {
    // A button's place in the array is its wish slot, counted from 0, so the order of `desireBtns`
    // decides which wish each one shows.
    this.desireBtns.forEach((button, slot) => void button.show(slot))
  }

  /**
   * While wishes are closed, `desireTip` shows with the number of calls still needed. Once they
   * are open, `desireTip2` shows until `wishMark` is set, and after that neither does. The two are
   * never visible together.
   */
  private refreshTips(): void {
    const { isOpenWishList, wishMark, lastCallCountOfWishList } = Game.data.heroCallData
    this.desireTip.active = !isOpenWishList
    this.desireTip2.active = isOpenWishList && !wishMark
    if (!isOpenWishList)
      this.desireTipRT.string = LangTool.getStr(
        '<outline color=#725054 width=2>召唤<color=#FDD857>{s0} </color>次开启心愿食灵功能</outline> ',
        [lastCallCountOfWishList],
      )
  }
}
