/*
 * Shows one red packet with its sender and takers. The window is given only a uid and looks the
 * packet up at each refresh, so an envelope update shows new takers.
 */
import type { Label } from '#engine'
import type { GuildPacket } from '#game/base/data/guild/records'
import { MsgCliGuild } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import { TplType } from '#game/base/tpl/TplType'
import type { List } from '#game/base/ui/comp/List'
import { ListCell } from '#game/base/ui/comp/ListCell'
import { UIView } from '#game/base/ui/UIView'
import type { CostCell1 } from '#game/base/util/cell/CostCell1'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'

type Taker = GuildPacket['takers'][number] & Pick<GuildPacket, 'tid'>

export class GuildEnvelopeClaimView extends UIView<string> {
  labSender!: Label
  labName!: Label
  labLeft!: Label
  list!: List<Taker>
  private uid = ''

  override getHandlers(): MsgHandlers {
    return { [MsgCliGuild.UpdateEnvelope]: () => this.refresh() }
  }

  override onOpen(uid: string): void {
    this.uid = uid
    this.refresh()
    this.list.scrollTo(0)
  }

  private refresh(): void {
    const packet = Game.data.guild.envelopes.find(this.uid)
    // A uid that no longer leads to a packet closes the window, since there is nothing left to
    // draw.
    if (!packet) return void this.emitClose()
    const { tid, sender, total, takers } = packet
    this.labSender.string = `${sender.name}的红包`
    this.labName.string = LangTool.getStr(Game.tpl.getInfo(TplType.GuildEnevelope, tid)?.name)
    this.labLeft.string = `已领取${takers.length}/${total}`
    // Each taker is copied together with the packet's tid, because a cell sees only its own data
    // and needs the tid to find the share. The stored takers stay unchanged.
    this.list.datas = takers.map(taker => ({ ...taker, tid }))
  }
}

export class EnvelopeTakerCell extends ListCell<Taker> {
  labName!: Label
  share!: CostCell1

  override updateData(): void {
    const { name, tid } = this.data
    this.labName.string = name
    // The share comes from the packet's table row, so all takers of one packet show the same.
    this.share.data = String(Game.tpl.getInfo(TplType.GuildEnevelope, tid)?.share)
  }
}
