import type { Label, Node } from '#engine'
import type { List } from '#game/base/ui/comp/List'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import { Handler } from '#game/base/util/Handler'
import type { HeroFilter } from '../../hero/filter/HeroFilter'

const MOST = 100
/** What the heroes that can be lent will replace. */
const samples = Array.from({ length: 50 }, (_, index) => ({ name: `名字${index}` }))

/** Chooses the heroes that friends may borrow. */
export class HelpConfigView extends UIView {
  labNum!: Label
  list!: List<{ name: string }>
  filter!: HeroFilter
  btnClose!: Node
  btnOk!: Node

  override onInit(): void {
    this.filter.selectHandler = new Handler(() => this.refresh())
  }

  override getActions(): ClickActions {
    const close = () => this.emitClose()
    return [
      [this.btnClose, close],
      [this.btnOk, close],
    ]
  }

  override onOpen(): void {
    this.labNum.string = `可设置助战食灵：${samples.length}/${MOST}`
    this.filter.reset()
    this.list.scrollTo(0)
    this.list.appearCell(0.03)
  }

  /** A sample has no job, damage or camp that a choice could fit. */
  private refresh(): void {
    const { job, damage, camp } = this.filter
    this.list.datas = job || damage || camp ? [] : samples
  }
}
