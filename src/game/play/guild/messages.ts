/*
 * Gives the guild's messages their body types by adding entries to the shared MsgBodies interface.
 * Entries under MsgCliGuild describe events inside the client, those under MsgSrvGuild the traffic
 * with the server. Everything here is types, imports included, so nothing of it runs; a changed
 * entry shows its effect when senders and handlers are type-checked.
 */
import type { ItemRecord } from '#game/base/data/bag/records'
import type { PlayerBrief } from '#game/base/data/friend/records'
import type {
  AffairsTask,
  GuildActivity,
  GuildAffairs,
  GuildApplications,
  GuildBanner,
  GuildBasic,
  GuildBossRecord,
  GuildBossState,
  GuildDonations,
  GuildEnvelopes,
  GuildMall,
  GuildMember,
  GuildPacket,
  GuildPerformance,
  GuildRankEntry,
  GuildRecord,
  GuildShopRecord,
  JoinCondition,
  MyGuildRecord,
} from '#game/base/data/guild/records'
import type { MsgCliGuild, MsgSrvGuild } from '#game/base/msg/MsgDef'
import type { PlayerSnapshot } from '#game/play/battle/record'
import type { RankList } from '#game/play/rank/messages'

/**
 * Body of the requests that act on one member or applicant; uid is the one acted upon, not the
 * sender.
 */
type Player = { uid: string }

/**
 * The path has to name the module that declares MsgBodies. Because this file has imports of its
 * own, the block extends that module instead of declaring a new one.
 */
declare module '#game/base/msg/message' {
  interface MsgBodies {
    /** The shop that changed, or -1 for all of them. */
    [MsgCliGuild.ShopDataChange]: { id: number }
    /** A talent, and the row of its new level. */
    [MsgCliGuild.TalentUpgrade]: { tid: number; curTid: number }

    /**
     * The banner's fields lie beside name and declaration in one flat object, not under a key of
     * their own.
     */
    [MsgSrvGuild.CreateGuildReq]: { name: string; declaration: string } & GuildBanner
    [MsgSrvGuild.GuildDataRes]: { data: GuildRecord }
    /** With a name, those that have it in theirs. */
    [MsgSrvGuild.GuildListReq]: { name?: string }
    [MsgSrvGuild.GuildListRes]: { list: GuildBasic[] }
    [MsgSrvGuild.OneGuildDetailReq]: { guildId: string }
    [MsgSrvGuild.OneGuildDetailRes]: { basic: GuildBasic; members: GuildMember[] }
    /**
     * Carries only these two parts of the guild record, so a handler must leave the other parts as
     * they are.
     */
    [MsgSrvGuild.GuildBasicRes]: Pick<GuildRecord, 'basic' | 'log'>
    [MsgSrvGuild.SetJoinConditionReq]: { join: JoinCondition }
    [MsgSrvGuild.SetGuildNameReq]: { name: string }
    [MsgSrvGuild.SetDeclarationReq]: { declaration: string }

    [MsgSrvGuild.GuildApplyRes]: { applyList: PlayerBrief[] }
    [MsgSrvGuild.MyApplyRes]: { apply: GuildApplications }
    /**
     * One request serves both answers to an application; agree tells acceptance from refusal.
     */
    [MsgSrvGuild.HandleGuildApplyReq]: Player & { agree: boolean }

    [MsgSrvGuild.GuildMemberReq]: null
    [MsgSrvGuild.GuildMemberRes]: { members: GuildMember[] }
    [MsgSrvGuild.KickOutMemberReq]: Player
    [MsgSrvGuild.AbdicatePresidentReq]: Player
    [MsgSrvGuild.RecallVicePresidentReq]: Player
    [MsgSrvGuild.AppointVicePresidentReq]: Player
    [MsgSrvGuild.AppointElderReq]: Player
    [MsgSrvGuild.RecallElderReq]: Player

    /** `roleBase`: their presidents; `myRank`: from 0, negative for who isn't ranked. */
    [MsgSrvGuild.GuildRankRes]: {
      rank: GuildRankEntry[]
      /**
       * An entry may be null, so check it before reading a president's name or picture.
       */
      roleBase: (PlayerSnapshot['base'] | null)[]
      myRank: number
      myGuildData?: GuildRankEntry
    }

    [MsgSrvGuild.MyDonateRes]: { donate: GuildDonations }
    [MsgSrvGuild.DoDonateReq]: { tid: number }
    [MsgSrvGuild.GetBuildChestReq]: { boxId: number }

    [MsgSrvGuild.MyGuildDataRes]: { data: MyGuildRecord }
    [MsgSrvGuild.MyActiveRes]: { active: GuildActivity }
    [MsgSrvGuild.MyPerformance]: { performance: GuildPerformance }
    [MsgSrvGuild.EnvelopeGetReq]: { uid: string }
    /** The player took a share. */
    [MsgSrvGuild.EnvelopeGetRes]: { uid: string }
    /** All that were given today since the player joined. */
    [MsgSrvGuild.EnvelopeDataRes]: { list: GuildPacket[] }
    /**
     * Here tid is the table row of a kind of red packet, as EnvelopeGiveView sends it; a packet
     * already given is named by its uid instead.
     */
    [MsgSrvGuild.EnvelopeFuliReq]: { tid: number }
    [MsgSrvGuild.EnvelopeMyDataRes]: { envelope: GuildEnvelopes }
    [MsgSrvGuild.AffairsTaskStartReq]: { taskId: number }
    [MsgSrvGuild.AffairsTaskStartRes]: { taskIds: number[]; task: AffairsTask }
    /**
     * Only the offered tasks and freeTime come with a refresh; the other fields of the affairs
     * aren't part of it.
     */
    [MsgSrvGuild.AffairsTaskRefreshRes]: Pick<GuildAffairs, 'taskIds' | 'freeTime'>
    [MsgSrvGuild.AffairsLevelUpRes]: { affairs: GuildAffairs }
    [MsgSrvGuild.ShopOneRes]: { mallDetail: GuildShopRecord }
    [MsgSrvGuild.ShopRes]: { myGuildMallPO: GuildMall }
    [MsgSrvGuild.BossDataRes]: GuildBossState
    /** `admireTimes`: nobody is liked for this. */
    [MsgSrvGuild.BossRankRes]: Omit<RankList, 'rankId'>
    /** `mop`: the day's best fight once more, without a fight. */
    [MsgSrvGuild.BossFightReq]: { mop: boolean }
    /**
     * Answers both a fight and a sweep, and mop tells which of the two it was.
     */
    [MsgSrvGuild.BossFightRes]: { mop: boolean; win: boolean; damage: number; reward: { items: ItemRecord[] } }
    [MsgSrvGuild.BossMyDataRes]: { data: GuildBossRecord }
    /**
     * The shop's number, counted from 1, goes in mallId, the record of the goods in uid and the
     * pieces in count. Both the shop's cells and the purchase dialog send it.
     */
    [MsgSrvGuild.ShopBuyReq]: { mallId: number; uid: string; count: number }
    /** Both name the talent. */
    [MsgSrvGuild.TalentUnlockReq]: { tid: number }
    [MsgSrvGuild.TalentUpgradeReq]: { tid: number }
    [MsgSrvGuild.TalentUpdateResp]: { tid: number; curTid: number }
  }
}
