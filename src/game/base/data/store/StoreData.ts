import { StandInState } from '#game/base/data/StandInState'
import { Game } from '#game/Game'
import { StorePrivilegeData } from './StorePrivilegeData'

export class StoreData extends StandInState {
  privilegeData = new StorePrivilegeData()
  vipData = {
    get vipLevel(): number {
      return Game.data.player.vip
    },
  }
}
