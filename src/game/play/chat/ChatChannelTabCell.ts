/*
 * Shows a chat channel as a tab. Setting channelId fills in the name and the lock and then the
 * colours of the selection; the unread count comes separately through setDotNum.
 */
import type { Label, Node } from '#engine'
import { TplType } from '#game/base/tpl/TplType'
import { TabCell } from '#game/base/ui/comp/TabCell'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'

const BESIDE_LOCK = 20

/** A channel: its name, whether it is locked, and how much wasn't read. */
export class ChatChannelTabCell extends TabCell {
  labName!: Label
  chosen!: Node
  lock!: Node
  badge!: Node
  labNum!: Label
  private channel = 0

  get channelId(): number {
    return this.channel
  }
  set channelId(channel: number) {
    this.channel = channel
    this.labName.string = LangTool.getStr(Game.tpl.getInfo(TplType.ChatChannelBase, channel)?.name)
    // Looked up when the id is set, so a channel unlocked later needs its id set again to lose the
    // lock.
    this.lock.active = !Game.data.chat.checkChannelUnlock(channel)
    this.labName.node.x = this.lock.active ? BESIDE_LOCK : 0
    this.updateSelect()
  }

  override updateSelect(): void {
    this.chosen.active = this.select
    this.labName.node.color = this.select ? '#ffffff' : '#2d2d2d'
  }

  setDotNum(count: number): void {
    // A count of 0 hides the badge and leaves the old number in the hidden label.
    this.badge.active = count > 0
    if (count > 0) this.labNum.string = `${count}`
  }
}
