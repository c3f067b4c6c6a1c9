import { MsgCliGuild, MsgSrvGuild } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import { UIExclude } from '#game/base/ui/UIDef'
import { UIMan } from '#game/base/ui/UIMan'
import { FuncId } from '#game/base/util/def/FuncId'
import { Game } from '#game/Game'
import { GuildAffairsLevelUpMan } from './affairs/GuildAffairsLevelUpMan'
import { GuildAffairsSuccessMan } from './affairs/GuildAffairsSuccessMan'
import { GuildEnvelopeClaimMan } from './envelope/GuildEnvelopeClaimMan'
import { GuildListMan } from './GuildListMan'
import type { GuildView } from './GuildView'

/** What tasks call a visit here. */
const VISIT = 9

/** The list takes the hall's place by itself; the others are for everybody. */
const staying = ['Guild', 'GuildList', 'GuildCreate', 'GuildDetail'].map(name => `guild/${name}`)
const isForMembers = ({ prefabName }: UIMan) => prefabName.startsWith('guild/') && !staying.includes(prefabName)

/** The guild's hall, and what the server says about the player's guild. Who has none finds the list of guilds. */
export class GuildMan extends UIMan<GuildView> {
  override initUIInfo(): void {
    this.uiInfo = { prefab: 'guild/Guild', funcId: FuncId.Guild, exclude: UIExclude.E11 }
  }

  override getHandlers(): MsgHandlers {
    const { guild } = Game.data
    const mine = guild.myGuildData
    return {
      [MsgSrvGuild.GuildDataRes]: body => guild.updateGuildData(body),
      [MsgSrvGuild.GuildBasicRes]: body => guild.updateBasic(body),
      [MsgSrvGuild.GuildMemberRes]: body => guild.updateMembers(body),
      [MsgSrvGuild.GuildApplyRes]: body => guild.updateApplyList(body),
      [MsgSrvGuild.MyGuildDataRes]: body => {
        if (!body.data.uid) guild.left()
        mine.updateMyGuildData(body)
        // The player's post and what is left of the day show in the guild's windows too.
        if (body.data.uid) this.sendCli(MsgCliGuild.UpdateGuildData)
        this.moveHouse()
      },
      [MsgSrvGuild.MyApplyRes]: body => mine.updateApply(body),
      [MsgSrvGuild.MyActiveRes]: body => mine.updateActive(body),
      [MsgSrvGuild.MyPerformance]: body => mine.updatePerformance(body),
      [MsgSrvGuild.MyDonateRes]: body => mine.updateDonate(body),
      [MsgSrvGuild.EnvelopeMyDataRes]: body => {
        mine.updateEnvelope(body)
        guild.envelopes.checkDot()
      },
      [MsgSrvGuild.EnvelopeDataRes]: ({ list }) => guild.envelopes.update(list),
      [MsgSrvGuild.EnvelopeGetRes]: ({ uid }) => GuildEnvelopeClaimMan.getIns().openAfterReward(uid),
      [MsgSrvGuild.AffairsTaskStartRes]: body => mine.affairsTaskStart(body),
      [MsgSrvGuild.AffairsTaskRefreshRes]: body => mine.affairsTaskRefresh(body),
      [MsgSrvGuild.AffairsLevelUpRes]: body => {
        mine.affairsLevelUp(body)
        GuildAffairsLevelUpMan.getIns().close()
        GuildAffairsSuccessMan.getIns().open()
      },
      [MsgSrvGuild.ShopOneRes]: ({ mallDetail }) => mine.mallUpdate(mallDetail, mallDetail.id),
      [MsgSrvGuild.ShopRes]: ({ myGuildMallPO }) => mine.mallUpdate(myGuildMallPO, -1),
    }
  }

  /** Whether the player is in a guild. */
  checkMember(toast = true): boolean {
    if (Game.data.guild.hasGuild) return this.checkOpen(null, toast)
    if (toast) Game.play.notice.showToast({ text: '你暂未加入任何协会' })
    return false
  }

  /** Who is let in while looking at the list finds itself in the hall, and who is out at the list. */
  private moveHouse(): void {
    const list = GuildListMan.getIns()
    const inGuild = !!Game.data.guild.hasGuild
    if (inGuild && list.doOpen) this.open()
    else if (!inGuild) {
      if (this.doOpen) list.open()
      for (const man of [...UIMan.doOpenList]) if (isForMembers(man)) man.close()
    }
  }

  override open(param: unknown = null): void {
    if (Game.data.guild.hasGuild) super.open(param)
    else GuildListMan.getIns().open()
    Game.data.task.recordTask(VISIT)
  }

  /** From the chat too. What holds nothing for the player any more shows who had it. */
  openEnvelope(uid: string): void {
    const { envelopes } = Game.data.guild
    const packet = envelopes.find(uid)
    if (!packet) return void Game.play.notice.showToast({ text: '这个红包已经收走了' })
    if (envelopes.canTake(packet)) Game.msg.sendSrv(MsgSrvGuild.EnvelopeGetReq, { uid })
    else GuildEnvelopeClaimMan.getIns().open(uid)
    envelopes.markOpened(uid)
  }
}
