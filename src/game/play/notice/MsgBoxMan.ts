import { IN_FRONT, UIExclude, UIShowType, UITweenType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { MsgBoxView } from './MsgBoxView'
import type { MsgBoxRequest } from './messages'

/** Asks the player one question at a time. */
export class MsgBoxMan extends SingleUIMan<MsgBoxView> {
  /** Questions that the player wants to hear no more in this run. */
  readonly notAgainDic: Record<string, true> = {}

  override initUIInfo(): void {
    this.uiInfo = {
      prefab: 'notice/MsgBox',
      zIndex: UIZindex.MsgBox,
      showType: UIShowType.BgBlack,
      tweenType: UITweenType.Scale,
      // A question waits for its answer, whatever opens meanwhile.
      exclude: UIExclude.E00,
      bgClose: false,
      destroyDelay: -1,
    }
  }

  override open(request: MsgBoxRequest): void {
    const { notAgain, yesCallback, caller, args, bgClose, urgent } = request
    if (notAgain && this.notAgainDic[notAgain]) {
      yesCallback?.call(caller, args as never)
      return
    }
    this.uiInfo.bgClose = !!bgClose
    this.uiInfo.zIndex = urgent ? IN_FRONT : UIZindex.MsgBox
    super.open(request)
  }
}
