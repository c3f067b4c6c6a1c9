/*
 * Describes the server selection window and closes it when SelectSrv is sent. Server rows and role
 * rows both send that message, so neither has to know the window or close it itself.
 */
import { MsgCliLogin } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import { UIShowType, UITweenType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { SrvListView } from './SrvListView'

/** Where the player picks a server, and a role on it. */
export class SrvListMan extends SingleUIMan<SrvListView> {
  override initUIInfo(): void {
    this.uiInfo = {
      prefab: 'login/SrvList',
      zIndex: UIZindex.Z2,
      showType: UIShowType.BgBlack,
      tweenType: UITweenType.Scale,
    }
  }

  override getHandlers(): MsgHandlers {
    return {
      [MsgCliLogin.SelectSrv]: () => this.close(),
    }
  }
}
