/*
 * Runs a window where a fixed number of items must be picked. A subclass calls `offer`, which
 * wraps the items into options that carry a callback; taps come back through `selectFun`, and the
 * sure button ends in `choose`. The choice lives in the `select` flags of the list's own data.
 */
import type { ItemRecord } from '#game/base/data/bag/records'
import type { List } from '#game/base/ui/comp/List'
import type { ListAutoCenter } from '#game/base/ui/comp/ListAutoCenter'
import type { ScaleBtn } from '#game/base/ui/comp/ScaleBtn'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import { Game } from '#game/Game'

export interface Option {
  /** Its place among all. */
  index: number
  item: ItemRecord
  select: boolean
  selectFun(index: number, select: boolean): void
}

/** A window in which the player picks some of several items. */
export abstract class ChooseView<Param> extends UIView<Param> {
  list!: List<Option>
  /** A short list makes a low window. */
  autoCenter!: ListAutoCenter
  btnSure!: ScaleBtn
  protected maxNum = 1

  /** The choice is complete; the window closes then. */
  protected abstract choose(options: Option[]): void

  override getActions(): ClickActions {
    return [[this.btnSure, () => this.getReq()]]
  }

  protected offer(items: readonly ItemRecord[], maxNum = 1): void {
    this.maxNum = maxNum
    const selectFun = (index: number, select: boolean) => this.selectFun(index, select)
    this.autoCenter.updateLength(items.length)
    this.list.datas = items.map((item, index) => ({ index, item, select: false, selectFun }))
    this.list.scrollTo(0)
    this.refreshNum()
  }

  /**
   * Filtered anew at each read, so it can't drift from the flags.
   */
  protected get chosen(): Option[] {
    return this.list.datas.filter(({ select }) => select)
  }

  /** A single choice moves with the taps. */
  selectFun(index: number, select: boolean): void {
    const { datas } = this.list
    // With a maximum of 1 the old choice is cleared first, and the tapped option is set below.
    // With 3, a fourth pick is refused. Putting one back passes both checks.
    if (select && this.maxNum === 1) for (const option of datas) option.select = false
    else if (select && this.chosen.length >= this.maxNum) {
      Game.play.notice.showToast({ text: '已经选满' })
      return
    }
    datas[index]!.select = select
    this.list.refresh()
    this.refreshNum()
  }

  refreshNum(): void {}

  getReq(): void {
    const { chosen } = this
    // Exactly `maxNum` must be picked: 2 of 3 keeps the window open.
    if (chosen.length !== this.maxNum) {
      Game.play.notice.showToast({ text: '未选满' })
      return
    }
    this.choose(chosen)
    this.emitClose()
  }
}
