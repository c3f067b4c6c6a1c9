import type { ItemRecord } from '#game/base/data/bag/records'
import type {
  FloorRecord,
  FurnitureDraws,
  FurnitureGrowth,
  HousingRecord,
  TenancyChange,
} from '#game/base/data/heroRoom/records'
import type { MsgCliHeroRoom, MsgSrvHeroRoom } from '#game/base/msg/MsgDef'

/** What the housing window's rooms, places and filters tell it. */
export type RoomEvent =
  /** A room. Without a floor none is chosen. */
  | { eventId: 1; body: { floor?: number } }
  /** A place in a room. */
  | { eventId: 2; body: { floor: number; fur: number } }
  /** A region of the room. */
  | { eventId: 3; body: { index: number } }
  /** The filter changed; its place. */
  | { eventId: 4; body: { index: number } }

declare module '#game/base/msg/message' {
  interface MsgBodies {
    [MsgSrvHeroRoom.GetFurDataReq]: null
    [MsgSrvHeroRoom.GetFurDataRep]: { data: FurnitureDraws }
    /** 1 for one piece, 2 for ten. */
    [MsgSrvHeroRoom.GetFurReq]: { type: number }
    [MsgSrvHeroRoom.GetFurRep]: null
    [MsgSrvHeroRoom.FloorRep]: { data: HousingRecord }
    [MsgSrvHeroRoom.UnlockRoomReq]: null
    [MsgSrvHeroRoom.UnlockRoomRep]: { buildingNo: number; floor: number }
    [MsgSrvHeroRoom.InHeroReq]: { heroUid: string; buildingNo: number; floor: number }
    [MsgSrvHeroRoom.InHeroRep]: TenancyChange
    /** Pieces of the bag for places of a room; a place without one is cleared. */
    [MsgSrvHeroRoom.PutFurReq]: { buildingNo: number; floor: number; furs: { pos: number; uid?: string }[] }
    [MsgSrvHeroRoom.PutFurRep]: { floor: FloorRecord }
    /** The piece, others that are used up for it, and props. */
    [MsgSrvHeroRoom.FurUpLvReq]: { uid: string; costUids: string[]; consume: { items: ItemRecord[] } }
    [MsgSrvHeroRoom.FurUpLvRep]: FurnitureGrowth
    [MsgSrvHeroRoom.FurRecoveryReq]: { uids: string[] }
    [MsgCliHeroRoom.heroRoomEvent]: RoomEvent
    [MsgCliHeroRoom.heroRoomLock]: null
  }
}
