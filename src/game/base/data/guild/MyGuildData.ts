import { MsgCliGuild } from '#game/base/msg/MsgDef'
import { Game } from '#game/Game'
import type {
  AffairsTask,
  GuildActivity,
  GuildAffairs,
  GuildApplications,
  GuildBossRecord,
  GuildDonations,
  GuildEnvelopes,
  GuildMall,
  GuildPerformance,
  GuildShopRecord,
  MyGuildRecord,
} from './records'
import { TalentData } from './TalentData'

/** Global parameters: red packets that a player may grab in a day, and milliseconds between two calls to the boss. */
const [PACKETS_A_DAY, CALL_PAUSE] = [10030, 10043]

/** The player's own side of the guild: nothing but `talent` is there before the server has told it. */
export class MyGuildData {
  /** Not set without a guild. */
  uid?: string
  guildName?: string
  performance?: GuildPerformance
  donate?: GuildDonations
  affairs?: GuildAffairs
  apply?: GuildApplications
  envelope?: GuildEnvelopes
  active?: GuildActivity
  mall?: GuildMall
  boss?: GuildBossRecord
  readonly talent = new TalentData()

  /** Joining and leaving arrive this way too: what the record lacks is gone. */
  updateMyGuildData({ data }: { data: MyGuildRecord }): void {
    this.uid = data.uid
    this.guildName = data.guildName
    this.performance = data.performance
    this.donate = data.donate
    this.affairs = data.affairs
    this.apply = data.apply
    this.envelope = data.envelope
    this.active = data.active
    this.mall = data.mall
    this.talent.initTalentData(data)
  }

  updateApply({ apply }: { apply: GuildApplications }): void {
    this.apply = apply
    Game.msg.sendCli(MsgCliGuild.UpdateMyApply)
  }

  updateActive({ active }: { active: GuildActivity }): void {
    this.active = active
    Game.msg.sendCli(MsgCliGuild.UpdateMyActive)
  }

  updatePerformance({ performance }: { performance: GuildPerformance }): void {
    this.performance = performance
    Game.msg.sendCli(MsgCliGuild.UpdateMyPerformance)
  }

  updateDonate({ donate }: { donate: GuildDonations }): void {
    this.donate = donate
    Game.msg.sendCli(MsgCliGuild.UpdateMyDonate)
  }

  updateBoss({ data }: { data: GuildBossRecord }): void {
    this.boss = data
    Game.msg.sendCli(MsgCliGuild.UpdateMyBoss)
  }

  updateBossTimes({ playTimes }: Pick<GuildBossRecord, 'playTimes'>): void {
    if (!this.boss) return
    this.boss.playTimes = playTimes
    Game.msg.sendCli(MsgCliGuild.UpdateMyBossTimes)
  }

  updateEnvelope({ envelope }: { envelope: GuildEnvelopes }): void {
    this.envelope = envelope
    Game.msg.sendCli(MsgCliGuild.UpdateMyEnvelope)
  }

  affairsTaskStart({ taskIds, task }: { taskIds: number[]; task: AffairsTask }): void {
    if (!this.affairs) return
    this.affairs.taskIds = taskIds
    this.affairs.processTask.list.push(task)
    Game.msg.sendCli(MsgCliGuild.RefreshAffairs)
  }

  affairsTaskRefresh({ taskIds, freeTime }: Pick<GuildAffairs, 'taskIds' | 'freeTime'>): void {
    if (!this.affairs) return
    Object.assign(this.affairs, { taskIds, freeTime })
    Game.msg.sendCli(MsgCliGuild.RefreshAffairs)
  }

  affairsLevelUp({ affairs }: { affairs: GuildAffairs }): void {
    this.affairs = affairs
    Game.msg.sendCli(MsgCliGuild.RefreshAffairs)
  }

  /** One shop by its id, or all of them with an id of 0 or below. */
  mallUpdate(given: GuildShopRecord | GuildMall, id: number): void {
    if (id <= 0) this.mall = given as GuildMall
    else if (this.mall)
      this.mall.list = this.mall.list.map(shop => (shop.id === id ? (given as GuildShopRecord) : shop))
    Game.msg.sendCli(MsgCliGuild.ShopDataChange, { id })
  }

  getActiveTaskData(taskId: number): { taskNum: number; roundNum: number } {
    return {
      taskNum: this.active?.activeTaskMap[taskId] ?? 0,
      roundNum: this.active?.activeShowMap[taskId] ?? 0,
    }
  }

  checkBuildChestGot(boxId: number): boolean {
    return !!this.donate?.boxRecord[boxId]
  }

  /** Milliseconds until the player may call the others to the boss again. */
  getJiJieCdTime(): number {
    const last = this.boss?.lastHornTime
    return last ? Math.max(0, last + Number(Game.tpl.getGlobal(CALL_PAUSE)) - Game.data.server.nowTime) : 0
  }

  /** Today's red packets aren't used up. */
  get isCanLing(): boolean {
    return !!this.envelope && this.envelope.drawTime < Number(Game.tpl.getGlobal(PACKETS_A_DAY))
  }
}
