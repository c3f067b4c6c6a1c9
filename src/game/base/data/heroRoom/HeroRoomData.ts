import { MsgCliHeroRoom } from '#game/base/msg/MsgDef'
import type { AttrDic } from '#game/base/rules/attrs'
import { BUILDINGS, FLOORS, furnitureAttr } from '#game/base/rules/rooms'
import { Game } from '#game/Game'
import type { HeroData } from '../bag/HeroData'
import type { FurnitureRecord } from '../bag/records'
import type { FloorRecord, FurnitureDraws, FurnitureGrowth, HousingRecord, Tenancy, TenancyChange } from './records'

/** The houses of the heroes, as the server tells; until it first does, news about them mean nothing. */
export class HeroRoomData {
  RoomData?: HousingRecord
  GetFurData?: { data: FurnitureDraws }

  initRoom(data: HousingRecord): void {
    this.RoomData = data
  }

  initGetFur(body: { data: FurnitureDraws }): void {
    this.GetFurData = body
  }

  /** All rooms, from the ground of the first building on. */
  get floors(): FloorRecord[] {
    return this.RoomData?.buildings.flatMap(({ floors }) => floors) ?? []
  }

  /** There is room for further ones. */
  get canExtend(): boolean {
    return this.floors.length < BUILDINGS * FLOORS
  }

  find({ buildingNo, no }: Pick<FloorRecord, 'buildingNo' | 'no'>): FloorRecord | undefined {
    return this.floors.find(floor => floor.buildingNo === buildingNo && floor.no === no)
  }

  /** Where the hero lives. */
  roomOf(heroUid: string | undefined): FloorRecord | undefined {
    return heroUid ? this.floors.find(floor => floor.heroUid === heroUid) : undefined
  }

  check({ livein, stayout }: TenancyChange): void {
    const apply = (tenancy?: Tenancy) => {
      const floor = tenancy && this.find(tenancy)
      if (floor) floor.heroUid = tenancy.heroUid
    }
    apply(livein)
    apply(stayout)
  }

  Unlock({ buildingNo, floor }: { buildingNo: number; floor: number }): void {
    const buildings = this.RoomData?.buildings
    // The first floor of the next building begins it.
    if (buildings?.length === buildingNo - 1) buildings.push({ floors: [] })
    const building = buildings?.[buildingNo - 1]
    if (!building) return
    building.floors.push({ no: floor, buildingNo, heroUid: null })
    Game.msg.sendCli(MsgCliHeroRoom.heroRoomLock)
  }

  /** What stands in a room now. */
  furnish({ furs, ...place }: FloorRecord): void {
    const floor = this.find(place)
    if (floor) floor.furs = furs
  }

  /** A piece has a new level, wherever it stands. */
  improve({ uid, level, exp }: FurnitureGrowth): void {
    const placed = this.floors.flatMap(({ furs = {} }): FurnitureRecord[] => Object.values(furs))
    for (const piece of [Game.data.bag.furniture.getItem(uid), ...placed])
      if (piece?.uid === uid) Object.assign(piece, { level, exp })
  }

  /** What its room gives to a hero. */
  getRoomAttr({ uid, tpl }: HeroData): AttrDic | null {
    const furs = this.roomOf(uid)?.furs
    return furs ? furnitureAttr(Game.tpl, Object.values(furs), tpl) : null
  }
}
