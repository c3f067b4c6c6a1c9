/*
 * Sets up the window for ordering furniture and receives its counts. Each answer goes into the
 * shared data first and then to the view, if there is one, which can show nothing before that.
 */
import { MsgSrvHeroRoom } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import { UIZindex } from '#game/base/ui/UIDef'
import { UIMan } from '#game/base/ui/UIMan'
import { Game } from '#game/Game'
import type { GetFurnitureView } from './GetFurniture/GetFurnitureView'

/** Furniture made to order. */
export class GetFurnitureMan extends UIMan<GetFurnitureView> {
  override initUIInfo(): void {
    this.uiInfo = { prefab: 'heroRoom/GetFurniture', zIndex: UIZindex.Z1, bottomBar: false }
  }

  override getHandlers(): MsgHandlers {
    return {
      [MsgSrvHeroRoom.GetFurDataRep]: body => {
        Game.data.furData.initGetFur(body)
        this.ui?.fill(body.data)
      },
    }
  }
}
