/*
 * Adds the bodies of these requests to MsgBodies by declaration merging, so it exists for the type
 * checker alone and does nothing at run time.
 */
import type { MsgSrvBag, MsgSrvHero, MsgSrvPlayer } from '#game/base/msg/MsgDef'

declare module '#game/base/msg/message' {
  interface MsgBodies {
    /** Decorations go by the uid of their stack, everything else by template. */
    [MsgSrvBag.ItemUseReq]: { type: number; tid?: number; uid?: string; num: number }
    /**
     * The indexes are one choice that holds for each of the num pieces.
     */
    [MsgSrvBag.ItemZXUseReq]: { tid: number; indexes: number[]; num: number }
    /** Without skills the server chooses them. */
    [MsgSrvBag.PropBadgeZxReq]: { tid: number; skills?: number[] }
    /**
     * pos goes with boxes that give one chosen piece; campMark is left out where no mark was
     * chosen.
     */
    [MsgSrvBag.PropEquipZxReq]: { tid: number; job: number; pos?: number; campMark?: number }
    [MsgSrvBag.PropSellReq]: { items: { tid: number; num: number }[] }
    [MsgSrvBag.LianKaiLiBaoGetReq]: { itemUid: string }
    [MsgSrvBag.FragMergeReq]: { id: number; num: number }
    [MsgSrvBag.FragZXMergeReq]: { id: number; tid: number; num: number }
    [MsgSrvBag.FragFenJieReq]: { items: { tid: number; num: number }[] }
    [MsgSrvHero.BadgeDecompositionReq]: { runeUids: string[] }
    [MsgSrvPlayer.VehicleSplitReq]: { uids: string[] }
    [MsgSrvPlayer.VehicleBackReq]: { uids: string[] }
  }
}
