import type { PlayerBrief } from '#game/base/data/friend/records'
import { MsgCliGuild } from '#game/base/msg/MsgDef'
import { DotType } from '#game/base/util/def/DotType'
import { DotTool } from '#game/base/util/tool/DotTool'
import { Game } from '#game/Game'
import { EnvelopeData } from './EnvelopeData'
import { MyGuildData } from './MyGuildData'
import type { GuildBasic, GuildBossState, GuildLogEntry, GuildMember, GuildRecord } from './records'

/** The player's guild, as all its members see it, and the player's own side of it. */
export class GuildData {
  readonly myGuildData = new MyGuildData()
  readonly envelopes = new EnvelopeData()
  /** Only while the player is in a guild. */
  basic?: GuildBasic
  members: GuildMember[] = []
  log: GuildLogEntry[] = []
  applyList: PlayerBrief[] = []
  boss: GuildBossState = { bossLevel: 1, felled: false }

  /** The guild's uid, if there is one. */
  get hasGuild(): string | undefined {
    return this.myGuildData.uid
  }

  /** -1 without a guild. */
  get level(): number {
    return this.basic?.level ?? -1
  }

  updateGuildData({ data }: { data: GuildRecord }): void {
    this.basic = data.basic
    this.members = data.members
    this.log = data.log
    this.setApplyList(data.applyList)
    Game.msg.sendCli(MsgCliGuild.UpdateGuildData)
  }

  updateBasic({ basic, log }: Pick<GuildRecord, 'basic' | 'log'>): void {
    this.basic = basic
    this.log = log
    Game.msg.sendCli(MsgCliGuild.UpdateBasic)
  }

  updateMembers({ members }: Pick<GuildRecord, 'members'>): void {
    this.members = members
    Game.msg.sendCli(MsgCliGuild.UpdateMember)
  }

  updateApplyList({ applyList }: Pick<GuildRecord, 'applyList'>): void {
    this.setApplyList(applyList)
    Game.msg.sendCli(MsgCliGuild.UpdateApply)
  }

  updateBoss(boss: GuildBossState): void {
    this.boss = boss
    Game.msg.sendCli(MsgCliGuild.UpdateBoss)
  }

  /** The player left its guild: nothing that a guild brings counts any more. */
  left(): void {
    delete this.basic
    Object.assign(this, { members: [], log: [] })
    this.setApplyList([])
  }

  private setApplyList(applyList: PlayerBrief[]): void {
    this.applyList = applyList
    const { GuildMemberApplyList, GuildMemberEnter, GuildEnter } = DotType
    for (const dot of [GuildMemberApplyList, GuildMemberEnter, GuildEnter])
      DotTool.setDot(dot, '协会申请', applyList.length > 0)
  }
}
