/*
 * Shows the gained attributes in a list and closes itself after two seconds.
 */
import type { FullList } from '#game/base/ui/comp/FullList'
import { UIView } from '#game/base/ui/UIView'
import type { AttrStep } from '#game/base/util/cell/AttrCell'

/** The attributes that something has just gained float by. */
export class AttrAddView extends UIView<{ attrs: AttrStep[] }> {
  list!: FullList<AttrStep>

  override onOpen({ attrs }: { attrs: AttrStep[] }): void {
    this.list.datas = attrs
    this.list.appearCell(0.05)
    // Cancels the earlier countdown: reopened after one second, the view would otherwise close a
    // second later.
    this.unschedule(this.emitClose)
    this.scheduleOnce(this.emitClose, 2)
  }
}
