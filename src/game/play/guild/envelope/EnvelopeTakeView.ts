/*
 * Lists the red packets with the player's count of takes for the day, and draws each one as a
 * cell. The view orders the packets and redraws on envelope events; a cell asks canTake again to
 * choose its picture and which of its two buttons to show. Both buttons open the packet by its
 * uid.
 */
import { type Label, type Node, TouchType } from '#engine'
import type { GuildPacket } from '#game/base/data/guild/records'
import { MsgCliGuild } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import { TplType } from '#game/base/tpl/TplType'
import { riseIn } from '#game/base/ui/comp/entrance'
import type { List } from '#game/base/ui/comp/List'
import { ListCell } from '#game/base/ui/comp/ListCell'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'
import { TabPanelView } from '#game/base/ui/comp/TabPanel'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'

/** A global parameter: packets that a player may take in a day. */
const A_DAY = 10030

/** All red packets of the day, first those that hold something for the player. */
export class EnvelopeTakeView extends TabPanelView {
  labTimes!: Label
  list!: List<GuildPacket>
  none!: Node

  override getHandlers(): MsgHandlers {
    const refresh = () => this.refresh()
    return { [MsgCliGuild.UpdateEnvelope]: refresh, [MsgCliGuild.UpdateMyEnvelope]: refresh }
  }

  override onOpen(): void {
    this.refresh()
    // Needs the data set by refresh. Only opening scrolls to the top and plays the entrance;
    // redraws caused by events do neither.
    this.list.scrollTo(0)
    this.list.appearCell(0.03)
  }

  private refresh(): void {
    const { envelopes, myGuildData } = Game.data.guild
    this.labTimes.string = `今日已抢：${myGuildData.envelope?.drawTime ?? 0}/${Game.tpl.getGlobal(A_DAY)}`
    // The copy is needed because reverse and sort work in place and would otherwise reorder the
    // shared envelope list.
    const latest = [...envelopes.list].reverse()
    // The sort is stable, so the reversed order survives within both groups: stored as A, B, C
    // with only A to take, the list reads A, C, B.
    this.list.datas = latest.sort((a, b) => Number(envelopes.canTake(b)) - Number(envelopes.canTake(a)))
    this.none.active = !latest.length
  }
}

export class EnvelopeCell extends ListCell<GuildPacket> {
  icon!: NativeImg
  labSender!: Label
  labName!: Label
  labLeft!: Label
  btnTake!: Node
  btnLook!: Node

  onLoad(): void {
    // The uid is read at the tap, so a cell that has since been given another packet opens the
    // right one.
    for (const button of [this.btnTake, this.btnLook])
      button.on(TouchType.End, () => Game.play.guild.openEnvelope(this.data.uid))
  }

  override updateData(): void {
    const { tid, sender, total, takers } = this.data
    const canTake = Game.data.guild.envelopes.canTake(this.data)
    this.icon.url = `img/chat/redpacket/atlas/hongbao${canTake ? 1 : 2}`
    this.labSender.string = sender.name
    this.labName.string = LangTool.getStr(Game.tpl.getInfo(TplType.GuildEnevelope, tid)?.name)
    this.labLeft.string = `${takers.length}/${total}`
    this.btnTake.active = canTake
    this.btnLook.active = !canTake
  }

  override appear(delay: number): void {
    riseIn(this, delay)
  }
}
