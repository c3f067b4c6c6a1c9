/*
 * Draws a red packet in a chat message, mirrored for the player's own, and passes a tap on to the
 * guild. The content's open flag picks the pictures, and update draws again when that flag no
 * longer fits what is shown.
 */
import { type Label, type Node, TouchType } from '#engine'
import type { EnvelopeContent } from '#game/base/data/chat/records'
import { Cell } from '#game/base/ui/comp/Cell'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'

const PICTURES = 'img/chat/redpacket/atlas'

/** A red packet of the guild, within a message. */
export class ChatEnvelope extends Cell<EnvelopeContent> {
  frame!: NativeImg
  icon!: NativeImg
  labTitle!: Label
  labKind!: Label
  /** Says that the player has opened it. */
  claimed!: Node
  private shownOpen = false

  onLoad(): void {
    // Reads the data at the tap, so a cell that was given another packet opens that one.
    this.node.on(TouchType.End, () => Game.play.guild.openEnvelope(this.data.uid))
  }

  override updateData(): void {
    const { tpl, open = false, sender } = this.data
    const own = sender.id === Game.data.player.uid
    const look = open ? 2 : 1
    // Puts a node's left edge x from this node's left edge, counted from the middle. For widths of
    // 300 and 40, an anchor of 0.5 and x 20, that is 20 - 150 + 20 = -110.
    const left = (node: Node, x: number) => void (node.x = x - this.node.width / 2 + node.width * node.anchorX)
    this.shownOpen = open
    this.claimed.active = open
    this.icon.url = `${PICTURES}/hongbao${look}`
    this.frame.url = `${PICTURES}/hongbaokuang${look}`
    this.frame.node.scaleX = own ? -1 : 1
    this.labTitle.string = LangTool.getStr(tpl.name)
    this.labKind.string = tpl.pay ? '充值红包' : '福利红包'
    left(this.icon.node, own ? 20 : 40)
    left(this.labTitle.node, own ? 130 : 150)
    left(this.labKind.node, own ? 130 : 150)
  }

  /** It learns here that it was opened. */
  update(): void {
    // Before there is data both sides are false, so updateData isn't called without it.
    if (!!this.data?.open !== this.shownOpen) this.updateData()
  }
}
