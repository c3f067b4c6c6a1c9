/*
 * Shows one earned binding as a line of text beside its camps, stays two seconds, fades for half a
 * second and then closes itself.
 */
import { type Label, type Node, stopTweens, tween } from '#engine'
import type { PositionBindingRow } from '#game/base/data/position/rows'
import { UIView } from '#game/base/ui/UIView'
import { LangTool } from '#game/base/util/tool/LangTool'
import type { PositionSetBindingCell } from '../PositionSetBindingCell'
import type { CampCounts } from '../PositionTool'
import { attrsText, skillName } from './texts'

const SECONDS = { stay: 2, fade: 0.5 } as const
const ROOM = 200

/** A binding that was earned just now. */
export class PositionToastView extends UIView<{ camps: CampCounts; tpl: PositionBindingRow }> {
  lab!: Label
  bg!: Node
  bindCell!: PositionSetBindingCell

  override onOpen({ camps, tpl }: { camps: CampCounts; tpl: PositionBindingRow }): void {
    const { node, lab, bg } = this
    // Opened again during the fade, the old tween would go on, dim the new toast and close it
    // early.
    stopTweens(node)
    node.opacity = 255
    lab.string = LangTool.getStr('激活:') + (tpl.skill ? skillName(tpl) : attrsText(tpl.attr))
    // The width must be fresh before the background uses it: a label 300 wide gives a background
    // of 500.
    lab.measure()
    bg.width = lab.node.width + ROOM
    this.bindCell.updateBind(camps)
    tween(node)
      .delay(SECONDS.stay)
      .to(SECONDS.fade, { opacity: 0 })
      .call(() => this.emitClose())
      .start()
  }
}
