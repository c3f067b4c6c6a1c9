import type { Label, Node } from '#engine'
import { riseIn } from '#game/base/ui/comp/entrance'
import type { HoldRepeat } from '#game/base/ui/comp/HoldRepeat'
import { ListCell } from '#game/base/ui/comp/ListCell'
import { UIEventType } from '#game/base/ui/UIDef'
import { GridTool } from '#game/base/util/grid/GridTool'
import { MusicTool } from '#game/base/util/MusicTool'
import { StrTool } from '#game/base/util/tool/StrTool'
import { showIcon } from './ItemTipView'
import type { Material } from './materials'

/**
 * Something that can be used up: a tap on its icon picks one more, the minus puts one back, and a long press tells
 * about it. The layout is `materialCell`.
 */
export abstract class MaterialCell<Entry extends Material> extends ListCell<Entry> {
  ctn!: Node
  labNum!: Label
  /** Covers what was picked. */
  mask!: Node
  minus!: Node
  less!: HoldRepeat

  protected abstract more(): void
  /** Called while some are picked. */
  protected abstract putBack(): void

  onLoad(): void {
    this.ctn.on(UIEventType.UIHoldDown, () => GridTool.getChildGrid(this.ctn)?.clickHandle())
    this.ctn.on(UIEventType.UIHoldDownClick, () => {
      MusicTool.playSound('btn_base')
      this.more()
    })
    this.less.step = () => {
      if (!this.data.selectNum) return
      MusicTool.playSound('btn_base')
      this.putBack()
    }
  }

  override updateData(): void {
    showIcon(this.data.itemData, this.ctn)
    this.updateNum()
  }

  updateNum(): void {
    const { itemData, selectNum } = this.data
    this.labNum.string = `${StrTool.num2Str(selectNum)}/${StrTool.num2Str(itemData.num ?? 1)}`
    this.mask.active = this.minus.active = selectNum > 0
  }

  override appear(delay: number): void {
    riseIn(this, delay)
  }
}
