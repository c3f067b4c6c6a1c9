/*
 * Presents a hallow in two steps: its name at once, and its model 500 ms later, fading in. Closing
 * drops a second step that is still waiting and tells the client that the window has gone.
 */
import type { Label, Node } from '#engine'
import type { HallowRow } from '#game/base/data/master/hallowRows'
import { MsgCliMasterLu } from '#game/base/msg/MsgDef'
import { TplType } from '#game/base/tpl/TplType'
import type { SpineEffect } from '#game/base/ui/comp/SpineEffect'
import { UIView } from '#game/base/ui/UIView'
import { TimerTool } from '#game/base/util/TimerTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { TweenTool } from '#game/base/util/tool/TweenTool'
import { Game } from '#game/Game'
import { showHallow } from './showHallow'

const PAUSE_MS = 500

/** Presents a hallow that the leader has won. */
export class MasterActiveHallowView extends UIView<{ hallowId: number } | null> {
  iconNode!: Node
  model!: SpineEffect
  labName!: Label

  override onOpen(args: { hallowId: number } | null): void {
    const row = args && Game.tpl.getInfo(TplType.Hallow, args.hallowId)
    // Hidden until present runs, so that a model from an earlier opening doesn't show during the
    // pause.
    this.iconNode.active = false
    this.labName.string = LangTool.getStr(row?.name)
    if (row) TimerTool.once(PAUSE_MS, this, this.present, [row])
  }

  private present(row: HallowRow): void {
    this.iconNode.active = true
    showHallow(this.model, row)
    TweenTool.TweenOpacity(this.iconNode)
  }

  override onClose(): void {
    // Closed within the pause, the window would otherwise still start its effect afterwards.
    TimerTool.clear(this, this.present)
    // Sent on each close, even if no hallow was given.
    Game.msg.sendCli(MsgCliMasterLu.HallowClose)
  }
}
