import type { HeroData } from '#game/base/data/bag/HeroData'
import { MsgSrvHeroRoom } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import { UIZindex } from '#game/base/ui/UIDef'
import { UIMan } from '#game/base/ui/UIMan'
import { Game } from '#game/Game'
import { FurStrengthenMan } from './FurStrengthen/FurStrengthenMan'
import type { HeroRoomView } from './HeroRoomView'

/** `source` is where the way back leads: "hero" to the heroes' window, anything else to the city. */
export interface HousingArgs {
  source?: string
  heroData?: HeroData | null
}

/** The houses of the heroes, and the receiver of every answer about them. */
export class HeroRoomMan extends UIMan<HeroRoomView> {
  override initUIInfo(): void {
    this.uiInfo = { prefab: 'heroRoom/HeroRoom', zIndex: UIZindex.Z1, bottomBar: false }
  }

  override getHandlers(): MsgHandlers {
    const { furData } = Game.data
    return {
      [MsgSrvHeroRoom.FloorRep]: ({ data }) => furData.initRoom(data),
      [MsgSrvHeroRoom.UnlockRoomRep]: body => {
        furData.Unlock(body)
        this.openView?.UnlockRoom(body)
      },
      [MsgSrvHeroRoom.InHeroRep]: body => {
        furData.check(body)
        this.openView?.heroCheck()
      },
      [MsgSrvHeroRoom.PutFurRep]: ({ floor }) => {
        furData.furnish(floor)
        this.openView?.furnished()
      },
      [MsgSrvHeroRoom.FurUpLvRep]: body => {
        furData.improve(body)
        this.openView?.furnished()
        FurStrengthenMan.getIns().risen(body)
      },
    }
  }
}
