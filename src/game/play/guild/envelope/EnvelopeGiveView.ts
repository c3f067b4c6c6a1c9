/*
 * Pages through the rows of the red packet table and asks the server to give the one shown. The
 * index in shown is the only state; kind reads its row afresh, so labels, button and request
 * agree. The flip component and the arrow buttons both go through turn, and guild events redraw
 * the same row.
 */
import type { Label, Node } from '#engine'
import { MsgCliGuild, MsgSrvGuild } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import { TplType } from '#game/base/tpl/TplType'
import type { BoxPreNext } from '#game/base/ui/comp/BoxPreNext'
import type { ScaleBtn } from '#game/base/ui/comp/ScaleBtn'
import { TabPanelView } from '#game/base/ui/comp/TabPanel'
import type { ClickActions } from '#game/base/ui/UIView'
import type { CostCell1 } from '#game/base/util/cell/CostCell1'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'

/** The kinds of red packets, one at a time: each can be given once a day. */
export class EnvelopeGiveView extends TabPanelView {
  flip!: BoxPreNext
  labName!: Label
  share!: CostCell1
  reward!: CostCell1
  btnPrevious!: Node
  btnNext!: Node
  btnGive!: ScaleBtn
  private shown = 0

  override getHandlers(): MsgHandlers {
    const refresh = () => this.refresh()
    return { [MsgCliGuild.UpdateMyEnvelope]: refresh, [MsgCliGuild.TalentInit]: refresh }
  }

  override getActions(): ClickActions {
    return [
      [this.btnPrevious, () => this.turn(-1)],
      [this.btnNext, () => this.turn(1)],
      [this.btnGive, () => this.give()],
    ]
  }

  override onInit(): void {
    this.flip.startCheck(
      () => this.turn(-1),
      () => this.turn(1),
    )
  }

  override onOpen(): void {
    this.refresh()
  }

  private get kind() {
    return Game.tpl.getInfo(TplType.GuildEnevelope)[this.shown]!
  }

  /**
   * Envelope data that hasn't arrived counts as not allowed, which keeps the button disabled until
   * it is there.
   */
  private get mayGive(): boolean {
    return !!Game.data.guild.myGuildData.envelope?.benefitMap[this.kind.id]
  }

  private turn(way: number): void {
    const count = Game.tpl.getInfo(TplType.GuildEnevelope).length
    // Adding count keeps the index from going negative: with 4 rows, one step back from 0 gives (0
    // - 1 + 4) % 4 = 3, and one step on from 3 gives 0.
    this.shown = (this.shown + way + count) % count
    this.refresh()
  }

  private refresh(): void {
    const { name, share, rwd } = this.kind
    this.labName.string = LangTool.getStr(name)
    this.share.data = String(share)
    this.reward.data = String(rwd)
    this.btnGive.disabled = !this.mayGive
    this.btnGive.label = this.mayGive ? '发红包' : '今日已发'
  }

  private give(): void {
    if (this.mayGive) Game.msg.sendSrv(MsgSrvGuild.EnvelopeFuliReq, { tid: this.kind.id })
  }
}
