/*
 * Asks the player to confirm something and can hold back the agree button for some seconds.
 * Opening stores the arguments, fills in the text and the returned item, and starts the countdown;
 * confirming calls the stored function and closes the window.
 */
import type { Node } from '#engine'
import type { ItemRecord } from '#game/base/data/bag/records'
import type { LabelCountDown } from '#game/base/ui/comp/LabelCountDown'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import type { CostCell1 } from '#game/base/util/cell/CostCell1'
import { Handler } from '#game/base/util/Handler'
import type { ItemText } from '../notice/ItemText'
import type { BoxParam } from '../notice/messages'

interface TipBoxArgs {
  /** Shows `resetre`, which comes back. */
  _type: boolean
  /** With the markers "param0", "param1" … for `params`. */
  con: string
  params: readonly BoxParam[]
  resetre: ItemRecord
  /** Seconds before the player may agree. */
  time?: number
  /** Called on `scope` with `consume` when the player agrees. */
  fun: (consume?: unknown) => void
  scope?: object
  consume?: unknown
}

export class TipBoxView extends UIView<TipBoxArgs> {
  close!: Node
  agree!: Node
  rePanel!: Node
  text!: ItemText
  reText!: CostCell1
  countDownTimeL!: LabelCountDown
  agreeBtnCanClick = true
  private args!: TipBoxArgs

  override getActions(): ClickActions {
    return [
      [this.close, () => this.emitClose()],
      [this.agree, () => this.confirm()],
    ]
  }

  override onOpen(args: TipBoxArgs): void {
    this.args = args
    const { _type, con, params, resetre, time = 0 } = args
    this.rePanel.active = _type
    if (_type) this.reText.data = resetre
    this.text.write(con, params)
    this.holdBack(time)
  }

  /**
   * Called again with 0 when the countdown ends, which hides the label and unlocks the button.
   */
  private holdBack(seconds: number): void {
    const { countDownTimeL } = this
    this.agreeBtnCanClick = seconds <= 0
    countDownTimeL.node.active = seconds > 0
    // A countdown left from an earlier question must not go on and unlock this one too soon.
    countDownTimeL.stop()
    if (seconds <= 0) return
    countDownTimeL.endCallback = new Handler(() => this.holdBack(0))
    countDownTimeL.updateLeftTime('([s])', seconds * 1000)
  }

  private confirm(): void {
    // Touches during the countdown are dropped, not remembered.
    if (!this.agreeBtnCanClick) return
    const { fun, scope, consume } = this.args
    fun.call(scope, consume)
    this.emitClose()
  }
}
