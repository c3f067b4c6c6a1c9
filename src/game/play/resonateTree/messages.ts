/*
 * Adds the resonate tree's messages to the shared `MsgBodies` map, so that senders and handlers of
 * each message are checked against its body. It holds types only and does nothing at run time.
 */
import type { HeroRecord, ItemRecord } from '#game/base/data/bag/records'
import type {
  BlessingRecord,
  HangupRecord,
  PrayRecord,
  ShareRecord,
} from '#game/base/data/resonateTree/ResonateTreeData'
import type { MsgCliResonateTree, MsgSrvResonateTree } from '#game/base/msg/MsgDef'

interface Reward {
  reward: { items: ItemRecord[] }
}

/**
 * Merges into the interface declared by that module; the path must stay the same as the one under
 * which `MsgBodies` is declared.
 */
declare module '#game/base/msg/message' {
  interface MsgBodies {
    [MsgSrvResonateTree.ResonateTreeDataRep]: ShareRecord
    [MsgSrvResonateTree.HeroPutReq]: { heroUid: string; pos: number }
    [MsgSrvResonateTree.HeroPutRep]: { heroUid: string }
    [MsgSrvResonateTree.HeroDelReq]: { pos: number }
    [MsgSrvResonateTree.HeroDelRep]: { heroUid: string; hero: HeroRecord }
    /** `type`: 1 or 2, the first or second price of the slot. */
    [MsgSrvResonateTree.HeroFieldReq]: { type: number; pos: number }
    [MsgSrvResonateTree.DelCdReq]: { type: number; pos: number }
    /** The heroes whose own levels went into the tree. */
    [MsgSrvResonateTree.SecondReRep]: { heroUids: string[] }
    [MsgSrvResonateTree.RemoveHeroByUid]: { heroUid: string }

    [MsgSrvResonateTree.HangupRep]: HangupRecord
    [MsgSrvResonateTree.SeeRewardRep]: Reward
    /**
     * The tree's view ignores this body and simply empties its list, while it shows the items of
     * `SeeRewardRep`.
     */
    [MsgSrvResonateTree.ReceiveRewardRep]: Reward
    [MsgSrvResonateTree.PrayDataRep]: PrayRecord
    [MsgSrvResonateTree.PrayReq]: { noteId: number; pos: number }
    /**
     * Carries no branch, unlike `PrayReq`: the note is meant for all free ones.
     */
    [MsgSrvResonateTree.QuickPrayReq]: { noteId: number }
    [MsgSrvResonateTree.AbandonPrayReq]: { pos: number }
    [MsgSrvResonateTree.ReceivePrayReq]: { pos: number }
    /**
     * Sent within the client when an empty branch is tapped. `prayID` is the number of that
     * branch, not of a note.
     */
    [MsgCliResonateTree.OpenParyPanel]: { prayID: number }

    [MsgSrvResonateTree.BlessingDataRep]: BlessingRecord
    [MsgSrvResonateTree.BlessingUpRep]: { level: number }
    /** A reply, whatever its name says. */
    [MsgSrvResonateTree.CareerDataReq]: { data: { job: number; level: number } }
    [MsgSrvResonateTree.CareerUpReq]: { job: number }
    [MsgSrvResonateTree.CareerResetReq]: { job: number }
  }
}
