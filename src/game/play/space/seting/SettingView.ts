/*
 * Shows three switches and sends the whole set to the server whenever one is flipped. The ticks
 * themselves hold the state while the window is open: they are filled from the player's data on
 * opening and read back for each request.
 */
import type { Node } from '#engine'
import { MsgSrvDecorate } from '#game/base/msg/MsgDef'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import { MusicTool, soundType } from '#game/base/util/MusicTool'
import { Game } from '#game/Game'

export class SettingView extends UIView {
  /** What switches the music, the effects and the voices, and the tick on each. */
  rows!: Node[]
  ticks!: Node[]
  btnClose!: Node

  override getActions(): ClickActions {
    return [
      [this.btnClose, () => this.emitClose()],
      ...this.rows.map((row, index) => [row, () => this.flip(index)] as const),
    ]
  }

  override onOpen(): void {
    const { musicOn, soundOn, voiceOn } = Game.data.player
    // This order must match the one that flip reads, and the order of rows and ticks in the
    // prefab.
    for (const [index, on] of [musicOn, soundOn, voiceOn].entries()) this.ticks[index]!.active = on
  }

  /** The sound follows what is stored still. */
  private flip(index: number): void {
    const tick = this.ticks[index]!
    tick.active = !tick.active
    // All three go out together. With everything on, a tap on row 1 sends music true, soundEffects
    // false and voice true.
    const [music, soundEffects, voice] = this.ticks.map(({ active }) => active) as [boolean, boolean, boolean]
    Game.msg.sendSrv(MsgSrvDecorate.ConfigReq, { blogConfig: { music, soundEffects, voice } })
    MusicTool.playSound(soundType.btn_base)
  }
}
