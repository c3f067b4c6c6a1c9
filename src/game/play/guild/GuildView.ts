/*
 * Fills the guild's hall from Game.data.guild.basic and opens a further window for each button.
 * Opening the hall and the two guild messages run the same refresh, which redraws the flag, texts,
 * experience and locks together. Buttons of rooms that the guild's level has not reached are
 * greyed rather than hidden. The experience bar is worked out apart, from the level table.
 */
import type { Label, Node } from '#engine'
import { GuildPostion } from '#game/base/data/guild/records'
import { MsgCliGuild } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import { TplType } from '#game/base/tpl/TplType'
import type { ProgressBar } from '#game/base/ui/comp/ProgressBar'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import { LangTool } from '#game/base/util/tool/LangTool'
import { UITool } from '#game/base/util/tool/UITool'
import { Game } from '#game/Game'
import { RankGuildMan } from '../rank/RankGuildMan'
import { GuildAffairsMan } from './affairs/GuildAffairsMan'
import { GuildEnvelopeMan } from './envelope/GuildEnvelopeMan'
import { GuildBuildMan } from './GuildBuildMan'
import type { GuildFlagCell } from './GuildFlagCell'
import { GuildLogMan } from './GuildLogMan'
import { GuildMemberMan } from './GuildMemberMan'
import { GuildNoticeMan } from './GuildNoticeMan'
import { GuildTool } from './GuildTool'
import { ownPost } from './ownPost'
import { GuildShopMan } from './shop/GuildShopMan'
import { GuildTalentMan } from './talent/GuildTalentMan'

/** The guild's hall, from where all of its rooms are reached. */
export class GuildView extends UIView {
  flag!: GuildFlagCell
  labName!: Label
  labMembers!: Label
  labActive!: Label
  labDeclaration!: Label
  labExp!: Label
  exp!: ProgressBar
  btnBoss!: Node
  btnShop!: Node
  btnTalent!: Node
  btnBuild!: Node
  btnMember!: Node
  btnEnvelope!: Node
  btnRank!: Node
  btnLog!: Node
  btnAffairs!: Node
  btnNotice!: Node

  override getHandlers(): MsgHandlers {
    const refresh = () => this.refresh()
    // UpdateGuildData matters here as well as UpdateBasic, because GuildMan sends it when the
    // player's own data arrives, and the notice button hangs on the player's post.
    return { [MsgCliGuild.UpdateGuildData]: refresh, [MsgCliGuild.UpdateBasic]: refresh }
  }

  override getActions(): ClickActions {
    return [
      [this.btnBoss, () => Game.play.guildBoss.open()],
      [this.btnShop, () => GuildShopMan.getIns().open()],
      [this.btnTalent, () => GuildTalentMan.getIns().open()],
      [this.btnBuild, () => GuildBuildMan.getIns().open()],
      [this.btnMember, () => GuildMemberMan.getIns().open()],
      [this.btnEnvelope, () => GuildEnvelopeMan.getIns().open()],
      [this.btnRank, () => RankGuildMan.getIns().open()],
      [this.btnAffairs, () => GuildAffairsMan.getIns().open()],
      [this.btnLog, () => GuildLogMan.getIns().open()],
      [this.btnNotice, () => GuildNoticeMan.getIns().open()],
    ]
  }

  override onOpen(): void {
    this.refresh()
    // Opening the hall also brings the talent's red dot up to date.
    Game.data.guild.myGuildData.talent.checkRedDot()
  }

  private refresh(): void {
    const { basic } = Game.data.guild
    // Nothing can be drawn before basic has arrived; its update message brings the refresh round
    // again.
    if (!basic) return
    const { guildName, guildBanner, level, exp, memberNum, memberLimit, active, declaration } = basic
    // The flag cell takes banner and level as one object, so a new one is built and the stored
    // banner stays without a level.
    this.flag.data = { ...guildBanner, level }
    this.labName.string = guildName
    this.labMembers.string = `${memberNum}/${memberLimit}`
    this.labActive.string = `${active}`
    this.labDeclaration.string = declaration
    // Set anew at each refresh, so a president who hands over the post loses the button while the
    // hall is open.
    this.btnNotice.active = ownPost() === GuildPostion.President
    this.showExp(level, exp)
    // What is closed still says, when tapped, what opens it.
    for (const [button, row] of [
      [this.btnBoss, GuildTool.FuncBoss],
      [this.btnShop, GuildTool.FuncShop],
      [this.btnTalent, GuildTool.FuncTalent],
    ] as const)
      UITool.setNodeGray(button, !GuildTool.checkFuncOpen(row, false))
  }

  /**
   * The table holds running totals, while the bar shows the part within the present level. If
   * level 3 stands at 100 and level 4 at 300, an exp of 150 gives 50/200 and a progress of 0.25.
   */
  private showExp(level: number, exp: number): void {
    // A level without a row counts from 0.
    const from = Game.tpl.getInfo(TplType.GuildLevel, level)?.exp ?? 0
    // Stays undefined when there is no row for the next level, which is how the highest level is
    // known. The bar is then full and the text says so, and no division takes place.
    const to = Game.tpl.getInfo(TplType.GuildLevel, level + 1)?.exp
    this.exp.progress = to ? (exp - from) / (to - from) : 1
    this.labExp.string = to ? `${exp - from}/${to - from}` : LangTool.getStr('已满级')
  }
}
