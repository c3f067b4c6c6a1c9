import type { ItemRecord } from '#game/base/data/bag/records'
import type { MsgSrvWild } from '#game/base/msg/MsgDef'
import type { Attempts } from '../../buyNumToFunction/messages'

export interface TempleRoom {
  /** The room's type, 1 to 6. */
  roomId: number
  /** The highest stage that was passed. */
  roundPass: number
  passMax: number
}

export interface TempleRecord {
  fbList: TempleRoom[]
  playTimes: Attempts
  curRoomId: number
  fighting: boolean
}

/** Who waits in a room. */
export interface RoomBoss {
  id: number
  bossPlanId: number
}

declare module '#game/base/msg/message' {
  interface MsgBodies {
    /** `mop` sweeps the stage instead of fighting for it. */
    [MsgSrvWild.ElementTempleAttCopyReq]: { type: number; stage: number; mop: boolean }
    [MsgSrvWild.ElementTempleChallengeRec]: { win: boolean; funcId: number; reward: { items: ItemRecord[] } }
    [MsgSrvWild.ElementTempleDataRec]: { data: TempleRecord }
    [MsgSrvWild.ElementTemplePartDataRec]: Omit<TempleRecord, 'fbList'>
    [MsgSrvWild.ElementTempleOneDataRec]: { fb: TempleRoom }
    [MsgSrvWild.ElementTempleBossRec]: { status: { roomList: RoomBoss[] } }
  }
}
