/*
 * Declares types alone: the shape of a player's public page and the body that belongs to each
 * message id for decorations, profile changes, friendly fights and gift codes. The bodies are
 * merged into the shared MsgBodies interface, so code that sends or handles one of these ids can
 * be checked against its body. Server messages mostly come in pairs, a Req with what the player
 * picked and a Rec with what holds afterwards. The client messages further down carry gains and
 * losses of decorations, one id for each kind.
 */
import type { DecorateRecord, HonorProgress, OwnedDecoration } from '#game/base/data/decorate/records'
import type { Decoration, Pendants, SysSetting } from '#game/base/data/player/PlayerData'
import type { MsgCliDecorate, MsgSrvCommon, MsgSrvDecorate, MsgSrvQiecuo } from '#game/base/msg/MsgDef'
import type { SnapshotBackground } from '#game/base/util/tool/hero/lineups'
import type { PlayerSnapshot } from '#game/play/battle/record'
import type { HeroDisplay } from '#game/play/hero/ob/snapshot'

/**
 * Shared by the requests for head, frame, avatar and title: the id of the message says which kind
 * is meant, so the body needs no type.
 */
type Chosen = { tid: number }
type Gone = { tids: number[] }
type Region = { province: number; city: number }
/**
 * Picked from SysSetting, so the body follows that type if blogConfig changes there.
 */
type Sounds = Pick<SysSetting, 'blogConfig'>

/** What anybody may see of a player. */
export interface PlayerSpace {
  base: PlayerSnapshot['base']
  heros: HeroDisplay[]
  /** What raises each of the heroes, in their order. */
  bgs: SnapshotBackground[]
  guildName?: string
  /** Of the atlas, 0 to 1. */
  introductionRate: number
  heroNum: number
  skinNum: number
}

/**
 * Declaration merging: the path must be the very module that declares MsgBodies, or these entries
 * extend nothing.
 */
declare module '#game/base/msg/message' {
  interface MsgBodies {
    [MsgSrvDecorate.DataRec]: { data: DecorateRecord }
    /** `type`: a `DecorateType`. */
    [MsgSrvDecorate.ActiveRec]: { type: number; item: OwnedDecoration }
    [MsgSrvDecorate.DeleteRec]: { type: number; tids: number[] }
    [MsgSrvDecorate.ChangeHeadReq]: Chosen
    [MsgSrvDecorate.ChangeHeadRec]: { headIcon: Decoration }
    [MsgSrvDecorate.ChangeFrameReq]: Chosen
    [MsgSrvDecorate.ChangeFrameRec]: { headFrame: Decoration }
    [MsgSrvDecorate.ChangeAvatarReq]: Chosen
    [MsgSrvDecorate.ChangeAvatarRec]: { avatar: Decoration }
    [MsgSrvDecorate.ChangeTitleReq]: Chosen
    [MsgSrvDecorate.ChangeTitleRec]: { title: Decoration }
    /**
     * Putting on an honor names the decoration and its position, while taking one off needs the
     * position alone.
     */
    [MsgSrvDecorate.OnHonorReq]: { tid: number; pos: number }
    [MsgSrvDecorate.OffHonorReq]: { pos: number }
    [MsgSrvDecorate.ChangeHonorRec]: { pendants: Pendants }
    [MsgSrvDecorate.HonorDataRec]: HonorProgress
    [MsgSrvDecorate.RenameReq]: { name: string }
    /**
     * Both fields are optional, so a handler has to cope with either of them being absent.
     */
    [MsgSrvDecorate.RenameRec]: { name?: string; modifyNameTime?: number }
    [MsgSrvDecorate.ChangeAreaReq]: Region
    [MsgSrvDecorate.ChangeAreaRec]: Region
    [MsgSrvDecorate.ConfigReq]: Sounds
    [MsgSrvDecorate.ConfigRec]: Sounds
    [MsgSrvDecorate.PlayerSpaceReq]: { roleUid: string; srvId: number }
    [MsgSrvDecorate.PlayerSpaceRec]: PlayerSpace
    [MsgSrvQiecuo.StartQiecuoReq]: { roleUid: string; srvId: number }
    [MsgSrvQiecuo.QiecuoResultRec]: { win: boolean }
    [MsgSrvCommon.GiftCodeReq]: { code: string }

    /**
     * The field that holds the decoration is named after its kind, so one handler cannot read all
     * the Add messages in the same way; the Delate messages do share one body.
     */
    [MsgCliDecorate.AddHead]: { head: OwnedDecoration; new: boolean }
    [MsgCliDecorate.AddFrame]: { frame: OwnedDecoration; new: boolean }
    [MsgCliDecorate.AddAvartar]: { avartar: OwnedDecoration; new: boolean }
    [MsgCliDecorate.AddTitle]: { title: OwnedDecoration; new: boolean }
    [MsgCliDecorate.AddSkin]: { skin: OwnedDecoration; new: boolean }
    [MsgCliDecorate.AddHonor]: { honor: OwnedDecoration; new: boolean }
    [MsgCliDecorate.DelateHead]: Gone
    [MsgCliDecorate.DelateFrame]: Gone
    [MsgCliDecorate.DelateAvartar]: Gone
    [MsgCliDecorate.DelateTitle]: Gone
    [MsgCliDecorate.DelateSkin]: Gone
    [MsgCliDecorate.DelateHonor]: Gone
  }
}
