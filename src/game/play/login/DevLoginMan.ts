/*
 * Closes the developer login once an account login succeeds, and drops the stored name first.
 * After a failure the name stays, so DevLoginView can fill it in at the next start.
 */
import { MsgCliLogin } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import { UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import { type DevLoginView, forgetTriedName } from './DevLoginView'

/** The way in without an account platform. */
export class DevLoginMan extends SingleUIMan<DevLoginView> {
  override initUIInfo(): void {
    this.uiInfo = { prefab: 'login/DevLogin', zIndex: UIZindex.DevLogin, destroyDelay: 0 }
  }

  override getHandlers(): MsgHandlers {
    return {
      [MsgCliLogin.LoginSucc]: () => {
        forgetTriedName()
        this.close()
      },
    }
  }
}
