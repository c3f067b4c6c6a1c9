/*
 * Adds a dot and a way to the friends to the common building window, keeping the actions that
 * window has already. The dot is looked up by `this.id`, so it is drawn after super.onOpen.
 */
import type { Node } from '#engine'
import type { ClickActions } from '#game/base/ui/UIView'
import { MusicTool, soundType } from '#game/base/util/MusicTool'
import { Game } from '#game/Game'
import { ManorBase } from '../ManorBase'

/** Where friends of the house come and go. */
export class ManorLoungeView extends ManorBase {
  dot!: Node
  btnFriend!: Node

  override onOpen(id: number): void {
    super.onOpen(id)
    this.updateDot()
  }

  updateDot(): void {
    // No dot list yet counts as no dot.
    this.dot.active = !!Game.data.manorData.HallDotList?.[this.id]
  }

  override getActions(): ClickActions {
    return [...super.getActions(), [this.btnFriend, () => this.meetFriends()]]
  }

  private meetFriends(): void {
    MusicTool.playSound(soundType.btn_page)
    Game.play.friend.open()
  }
}
