/*
 * Gives each friend message the type of its body by adding entries to the shared `MsgBodies`
 * interface, keyed by message id. The file holds types alone, so it leaves no code at run time.
 */
import type {
  Application,
  BlackEntry,
  FriendEntry,
  FriendGift,
  FriendRecord,
  GiftRecord,
  PlayerBrief,
} from '#game/base/data/friend/records'
import type { MsgCliFriend, MsgSrvFriend } from '#game/base/msg/MsgDef'

type Player = { uid: string }
type Players = { list: PlayerBrief[] }

/**
 * Interfaces of one name merge, so these entries join those that other modules declare. A key
 * declared in two places must have the same type in both.
 */
declare module '#game/base/msg/message' {
  interface MsgBodies {
    /** `tw`: lists let their cells come in anew. */
    [MsgCliFriend.FriendAdm]: { tw?: boolean }

    [MsgSrvFriend.FriendDataRec]: { data: FriendRecord }
    [MsgSrvFriend.FriendRecRec]: Players
    [MsgSrvFriend.FriendSeaReq]: { name: string }
    [MsgSrvFriend.FriendSeaRec]: Players
    [MsgSrvFriend.FriendAddReq]: Player
    [MsgSrvFriend.FriendAddRec]: { item: Application }
    /** Without a player all applications are answered. */
    [MsgSrvFriend.FriendApplyReq]: { applicantIdHex?: string; ok: boolean }
    [MsgSrvFriend.FriendApplyRec]: { applicantIdHex: string[] }
    [MsgSrvFriend.FriendNewAddRec]: { friend: FriendEntry }
    [MsgSrvFriend.FriendDelReq]: { tarIdHex: string }
    [MsgSrvFriend.FriendDelRec]: Player
    [MsgSrvFriend.GiveReq]: Player
    /**
     * Just two fields of a `GiftRecord` come with this answer, so a handler can't replace a whole
     * record with it; `ReceivedGift` carries a full one.
     */
    [MsgSrvFriend.GiveRec]: Pick<GiftRecord, 'sentToday' | 'sentMap'>
    [MsgSrvFriend.GiftRec]: { item: FriendGift }
    [MsgSrvFriend.ReceiveReq]: Player
    /** By who gave them. */
    [MsgSrvFriend.ReceiveRec]: { items: Record<string, FriendGift> }
    [MsgSrvFriend.ReceivedGift]: { gift: GiftRecord }
    [MsgSrvFriend.AddblackReq]: Player
    [MsgSrvFriend.AddblackRec]: { friend: BlackEntry }
    [MsgSrvFriend.DelblackReq]: Player
    [MsgSrvFriend.DelblackRec]: Player
    [MsgSrvFriend.refuse]: { rejectUid: string }
    [MsgSrvFriend.FriendUpData]: { it: PlayerBrief }
  }
}
