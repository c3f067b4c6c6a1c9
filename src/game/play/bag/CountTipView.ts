import type { ScaleBtn } from '#game/base/ui/comp/ScaleBtn'
import type { SubAndAdd } from '#game/base/ui/comp/SubAndAdd'
import type { ClickActions } from '#game/base/ui/UIView'
import { Game } from '#game/Game'
import { ItemTipView } from './ItemTipView'

/** A tip that asks for how many of its item something is done. */
export abstract class CountTipView<Param> extends ItemTipView<Param> {
  picker!: SubAndAdd
  sure!: ScaleBtn

  /** Does it; the window closes then. */
  protected abstract doFor(count: number): void

  override getActions(): ClickActions {
    return [...super.getActions(), [this.sure, () => this.confirm()]]
  }

  private confirm(): void {
    const { nowNum } = this.picker
    if (nowNum < 1) {
      Game.play.notice.showToast({ text: '数量为0' })
      return
    }
    this.doFor(nowNum)
    this.emitClose()
  }
}
