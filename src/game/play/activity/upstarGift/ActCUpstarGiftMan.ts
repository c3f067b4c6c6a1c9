/*
 * Connects the star gifts with the rest of the game: it registers their entrance and passes the
 * server's messages on to the shared `upstarGift` data. After each of these messages it sets the
 * dots of the camps anew and lets the entrance check whether it should still be seen.
 */
import { MsgSrvActivity, MsgSrvStore } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import { UIZindex } from '#game/base/ui/UIDef'
import { UIMan } from '#game/base/ui/UIMan'
import { DotType } from '#game/base/util/def/DotType'
import { FuncId } from '#game/base/util/def/FuncId'
import { DotTool } from '#game/base/util/tool/DotTool'
import { Game } from '#game/Game'
import { ETEnterManager } from '#game/play/enter/ETEnterManager'
import type { ActCUpstarGiftView } from './ActCUpstarGiftView'

/** Of the camps, from the first on. */
export const campDots = [
  DotType.UpstarGiftWaterEnter,
  DotType.UpstarGiftFireEnter,
  DotType.UpstarGiftWoodEnter,
  DotType.UpstarGiftSoilEnter,
  DotType.UpstarGiftLightEnter,
  DotType.UpstarGiftDarkEnter,
]

export class ActCUpstarGiftMan extends UIMan<ActCUpstarGiftView> {
  override initUIInfo(): void {
    this.uiInfo = { prefab: 'activity/upstarGift/upstarGift', zIndex: UIZindex.Z1, bottomBar: false }
    ETEnterManager.regEnter({
      funcId: FuncId.UpstarGift,
      // The entrance and its visibility rest on `checkOpen`, so both follow the activity's record.
      onOpen: () => this.open(),
      dotFollowID: campDots,
      isDisappear: () => !this.checkOpen(),
    })
  }

  override checkOpen(): boolean {
    // Closed without an activity, and also when its list of characters is empty.
    return !!Game.data.activity.upstarGift.getActivity()?.enabledProtoIds.length
  }

  override getHandlers(): MsgHandlers {
    const { upstarGift } = Game.data.activity
    const refresh = () => {
      // Camps count from 1 and the array from 0: index 0 asks for camp 1, index 5 for camp 6. The
      // order of `campDots` must therefore stay.
      for (const [index, dot] of campDots.entries())
        DotTool.setDot(dot, 'canget', upstarGift.isAnyThingToGetByCamp(index + 1))
      ETEnterManager.emitActiveState(FuncId.UpstarGift)
    }
    return {
      // The data is updated before `refresh`, which reads the dots' state from it.
      [MsgSrvActivity.UpstarGiftBaseRec]: body => {
        upstarGift.init(body)
        refresh()
      },
      [MsgSrvStore.ActivityClose]: body => {
        upstarGift.onClose(body)
        refresh()
      },
    }
  }
}
