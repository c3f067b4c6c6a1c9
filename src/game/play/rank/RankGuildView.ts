/*
 * Asks the server for the guild ranking on opening and draws the whole window from the reply. The
 * first three guilds go to the podium, the others to the list, and the player's guild to its own
 * line. Nothing is kept between openings, so each opening sends a new request.
 */
import type { Label, Node } from '#engine'
import type { GuildRankEntry } from '#game/base/data/guild/records'
import { MsgSrvGuild } from '#game/base/msg/MsgDef'
import type { MsgBody, MsgHandlers } from '#game/base/msg/message'
import type { List } from '#game/base/ui/comp/List'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'
import type { GuildFlagCell } from '../guild/GuildFlagCell'
import type { RankGuildTop } from './RankGuildTop'

export interface RankedGuild {
  /** The place, from 1. */
  index: number
  rank: GuildRankEntry
}

/**
 * Podium and list are cut at the same number, so no guild is shown twice or left out.
 */
const ON_PODIUM = 3

/** Guilds by what their members did in the last seven days. */
export class RankGuildView extends UIView {
  btnClose!: Node
  top!: RankGuildTop
  list!: List<RankedGuild>
  noneImg!: Node
  labMyNum!: Label
  labNoRank!: Label
  /** The own guild, and what stands there without one. */
  own!: Node
  labNoGuild!: Node
  myFlag!: GuildFlagCell
  labMyName!: Label
  labMyMember!: Label
  labMylv!: Label
  labValue!: Label

  override getHandlers(): MsgHandlers {
    return { [MsgSrvGuild.GuildRankRes]: body => this.show(body) }
  }

  override getActions(): ClickActions {
    return [[this.btnClose, () => this.emitClose()]]
  }

  override onOpen(): void {
    Game.msg.sendSrv(MsgSrvGuild.GuildRankReq)
  }

  private show({ rank, roleBase, myRank, myGuildData }: MsgBody<typeof MsgSrvGuild.GuildRankRes>): void {
    // The presidents are matched to the guilds by position, so both arrays have to be in the same
    // order.
    this.top.DataInit({ arr: rank.slice(0, ON_PODIUM).map((entry, i) => ({ rank: entry, base: roleBase[i] })) })
    // Places are counted before the cut: the first row of the list has position 3 and so gets
    // place 4.
    const rows = rank.map((entry, i) => ({ index: i + 1, rank: entry })).slice(ON_PODIUM)
    this.list.datas = rows
    this.list.appearCell(0.03)
    // This speaks of the list alone: with three guilds or fewer it shows although the podium is
    // filled.
    this.noneImg.active = !rows.length
    // The own rank counts from 0, and a negative one means unranked: 0 is shown as 1, while -1
    // shows 未上榜.
    const ranked = myRank >= 0 && !!myGuildData
    this.labNoRank.string = ranked ? '' : '未上榜'
    this.labMyNum.string = ranked ? `${myRank + 1}` : ''
    this.own.active = !!myGuildData
    this.labNoGuild.active = !myGuildData
    // The own line is filled only with a guild; otherwise its node is hidden and the old texts
    // don't matter.
    if (myGuildData) this.showOwn(myGuildData)
  }

  private showOwn({ active, basic }: GuildRankEntry): void {
    this.myFlag.data = basic.guildBanner
    this.labMyName.string = basic.guildName
    this.labValue.string = `${active}`
    this.labMyMember.string = `(${basic.memberNum}/${basic.memberLimit})`
    this.labMylv.string = LangTool.getStr('{s0}级', [basic.level])
  }
}
