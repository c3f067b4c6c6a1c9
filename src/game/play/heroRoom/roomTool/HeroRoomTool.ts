import type { HeroData } from '#game/base/data/bag/HeroData'
import { Game } from '#game/Game'

export class HeroRoomTool {
  /** A hero's address, as in "1号楼5层"; empty for one without a room. */
  static getFloorStr(hero?: Pick<HeroData, 'uid'> | null): string {
    const room = Game.data.furData.roomOf(hero?.uid)
    return room ? `${room.buildingNo}号楼${room.no}层` : ''
  }
}
