/*
 * Lists the players on the black list with their number and limit, read anew from Game.data.friend
 * on opening and on each FriendAdm message.
 */
import type { Label, Node } from '#engine'
import { friendLimit } from '#game/base/data/friend/FriendData'
import { type BlackEntry, byPresence } from '#game/base/data/friend/records'
import { MsgCliFriend } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import type { List } from '#game/base/ui/comp/List'
import { TabPanelView } from '#game/base/ui/comp/TabPanel'
import { Game } from '#game/Game'

/** Those whom the player doesn't want to hear. */
export class BlackView extends TabPanelView {
  labNum!: Label
  list!: List<{ player: BlackEntry }>
  empty!: Node

  override getHandlers(): MsgHandlers {
    return { [MsgCliFriend.FriendAdm]: ({ tw }) => this.refresh(tw) }
  }

  override onOpen(): void {
    this.refresh(true)
  }

  private refresh(animate = false): void {
    // The entries are stored as a record, so their values are taken; a missing black list gives
    // none.
    const entries = Object.values(Game.data.friend.data.blackList?.items ?? {})
    this.labNum.string = `黑名单数量：${entries.length}/${friendLimit('blackList')}`
    // Object.values made a new array, so sorting in place leaves the record alone. Each entry is
    // wrapped because BlackCell expects it under player.
    this.list.datas = entries.sort((a, b) => byPresence(a.it, b.it)).map(player => ({ player }))
    this.list.scrollTo(0)
    if (animate) this.list.appearCell(0.08)
    this.empty.active = !entries.length
  }
}
