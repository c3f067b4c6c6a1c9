/*
 * Shows the hero who comes beside the one who leaves, or a plus for an empty room, and waits for
 * an answer. Yes runs the caller's function; no just closes the window.
 */
import type { Node } from '#engine'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import { showIcon } from '../../bag/ItemTipView'
import type { RemindArgs } from './RemindMan'

/** Asks before two heroes change rooms. */
export class RemindView extends UIView<RemindArgs> {
  comes!: Node
  leaves!: Node
  /** In place of somebody who leaves. */
  plus!: Node
  yesBtn!: Node
  noBtn!: Node
  private args!: RemindArgs

  override getActions(): ClickActions {
    return [
      [this.yesBtn, () => this.agree()],
      [this.noBtn, () => this.emitClose()],
    ]
  }

  override onOpen(args: RemindArgs): void {
    this.args = args
    showIcon(args.hero, this.comes)
    this.leaves.active = !!args.obj
    this.plus.active = !args.obj
    if (args.obj) showIcon(args.obj, this.leaves)
  }

  private agree(): void {
    // The caller's function runs first, with its scope as receiver, and then the window closes.
    this.args.fun.call(this.args.scope)
    this.emitClose()
  }
}
