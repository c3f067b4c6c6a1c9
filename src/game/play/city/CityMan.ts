import type { AssetRef } from '#engine'
import { MsgSrvCoverGirl, MsgSrvLogin } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import { SpineEffect } from '#game/base/ui/comp/SpineEffect'
import { UIEventType, UIExclude, UIShowType, UIZindex } from '#game/base/ui/UIDef'
import { UILayer } from '#game/base/ui/UILayer'
import { UIMan } from '#game/base/ui/UIMan'
import { Game } from '#game/Game'
import type { CityView } from './CityView'
import { InitDataMaskMan } from './initDataMask/InitDataMaskMan'

/** The city: where a player arrives, and from where everything is reached. It stays loaded for the whole run. */
export class CityMan extends UIMan<CityView> {
  /** The player has seen the city in this run. */
  isFirstOpened = false
  private hidden = false

  override initUIInfo(): void {
    this.uiInfo = {
      prefab: 'city/City',
      zIndex: UIZindex.City,
      exclude: UIExclude.E10,
      destroyDelay: -1,
      musicName: 'bgm_ui_main',
    }
  }

  override getHandlers(): MsgHandlers {
    return {
      [MsgSrvLogin.RoleDataInitRec]: () => {
        InitDataMaskMan.getIns().close()
        this.open()
      },
      [UIEventType.UIManClose]: () => this.marksItself(),
      [MsgSrvCoverGirl.DataRes]: ({ boardId }) => Game.data.coverGirl.update(boardId),
    }
  }

  override open(param: unknown = null): void {
    super.open(param)
    if (this.opened || this.opening) Game.play.bottomBar.selectType(0)
  }

  /** The device's back button closes the window of a tab, which must not stay marked: it could not be tapped again. */
  private marksItself(): void {
    const { FullScreen } = UIShowType
    const screens = UIMan.doOpenList.filter(({ uiInfo }) => uiInfo.showType === FullScreen)
    if (this.opened && screens.length === 1) Game.play.bottomBar.selectType(0)
  }

  /** The street and who stands in it. */
  override getNeeds(): AssetRef[] {
    const { row, street } = Game.data.coverGirl
    return [street, ...(row ? [`${row.res}/kanban`] : [])].flatMap(url => SpineEffect.needs({ url }))
  }

  /** There is nothing behind the city. */
  override back(): boolean {
    return false
  }

  /** Leaves the lobby character alone on the screen. */
  get hideUI(): boolean {
    return this.hidden
  }
  set hideUI(hide: boolean) {
    if (hide === this.hidden) return
    this.hidden = hide
    this.ui?.hideUI(hide)
    this.uiInfo.topBar = this.uiInfo.bottomBar = !hide
    UILayer.getIns().checkBarVisible()
  }
}
