/*
 * Shows a player with either a button to ask for friendship or a mark that a request is out, by
 * whether the uid is in Game.data.friend.add. When AddFriend reports success, the cell redraws
 * itself.
 */
import { type Node, TouchType } from '#engine'
import type { PlayerBrief } from '#game/base/data/friend/records'
import { Game } from '#game/Game'
import { PlayerCell } from './PlayerCell'

/** Someone who could become a friend. */
export class AddCell extends PlayerCell<PlayerBrief> {
  btnAdd!: Node
  /** The player has asked already. */
  waiting!: Node

  onLoad(): void {
    this.btnAdd.on(TouchType.End, () => {
      if (Game.data.friend.AddFriend(this.data.uid)) this.updateData()
    })
  }

  override updateData(): void {
    // False keeps the head in colour even for a player who isn't online.
    this.showPlayer(this.data, false)
    this.waiting.active = Game.data.friend.add.includes(this.data.uid)
    this.btnAdd.active = !this.waiting.active
  }
}
