import { type Label, type Node, stopTweens, tween } from '#engine'
import { bodyOf, popIn } from '#game/base/ui/comp/entrance'
import { ListCell } from '#game/base/ui/comp/ListCell'
import { ItemType } from '#game/base/util/def/Type'
import { GridTool, type Shown } from '#game/base/util/grid/GridTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { UITool } from '#game/base/util/tool/UITool'

/** The effect's animations by quality. */
const flashes: Readonly<Record<number, string>> = { 3: 'default1', 4: 'default', 5: 'default3', 6: 'default' }

/** Something that the player gets. */
export class RewardCell extends ListCell<Shown> {
  /** Receives the icon. */
  ctn!: Node
  name1: Label | null = null

  override updateData(): void {
    const grid = GridTool.addItemGrid(this.data, this.ctn)
    grid.updateQualityEffect()
    const { data } = grid
    if (!this.name1) return
    const row = data.tpl as { name1?: string | number | null }
    this.name1.string = LangTool.getStr(data.type === ItemType.Hero ? row.name1 : data.name)
  }

  override appear(delay: number): void {
    popIn(this, delay)
    stopTweens(this)
    tween<RewardCell>(this)
      .delay(delay)
      .call(() => this.flash())
      .start()
  }

  /** Better things arrive with a flash of their colour. */
  private flash(): void {
    const defaultAnimation = flashes[GridTool.getChildGrid(this.ctn)?.data.tpl.quality ?? 0]
    const body = bodyOf(this)
    if (!defaultAnimation || !body) return
    const flash = UITool.getSpineEffect()
    flash.init({ defaultAnimation })
    flash.url = 'ui/common/flash'
    flash.node.scale = 0.5
    flash.node.setPosition(this.ctn.x, this.ctn.y)
    body.addChild(flash.node, 0)
  }
}
