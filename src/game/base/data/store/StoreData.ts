import { StandInState } from '#game/base/data/StandInState'
import { TplType } from '#game/base/tpl/TplType'
import { Game } from '#game/Game'
import { StorePrivilegeData } from './StorePrivilegeData'

export class StoreData extends StandInState {
  privilegeData = new StorePrivilegeData()
  vipData = {
    get isOpenWishCall(): boolean {
      return !!Game.tpl.getInfo(TplType.VipPrivilege, Game.data.player.vip)?.wishCall
    },
    get vipLevel(): number {
      return Game.data.player.vip
    },
  }
}
