import type { Label } from '#engine'
import type { FullList } from '#game/base/ui/comp/FullList'
import { UIView } from '#game/base/ui/UIView'
import type { CellItem } from '#game/base/util/grid/ItemGridCell'
import type { LarderAutoEnd } from './messages'

const ROW = 6

/** Sums up a climb that nobody watched, however it ended. */
export class LarderWinView extends UIView<LarderAutoEnd> {
  labHeadline!: Label
  labStart!: Label
  labCurrent!: Label
  /** Two of them; more isn't shown. */
  rows!: FullList<CellItem | null>[]

  override onOpen({ startFloor, passFloor, reward }: LarderAutoEnd): void {
    const [text, color, outline] = passFloor ? ['挑战成功', '#ffe291', '#a24f19'] : ['挑战失败', '#ece4e8', '#62646e']
    this.labHeadline.string = text
    this.labHeadline.node.color = color
    this.labHeadline.outline = { color: outline, width: 6 }
    this.labStart.string = `开始层数:${startFloor}层`
    this.labCurrent.string = `当前层数:${startFloor + passFloor}层`
    for (const [index, row] of this.rows.entries()) {
      row.datas = reward.items.slice(ROW * index, ROW * (index + 1))
      row.node.active = row.datas.length > 0
    }
  }
}
