/*
 * Shows one received item in a list. Filling the cell builds an icon grid inside ctn, and the
 * later appearance reads quality back from that same grid, so the data must be set before the
 * delay of the appearance runs out.
 */
import { type Label, type Node, stopTweens, tween } from '#engine'
import type { ItemData } from '#game/base/data/bag/ItemData'
import type { HeroRow } from '#game/base/data/rows/heroes'
import { bodyOf, popIn } from '#game/base/ui/comp/entrance'
import { ListCell } from '#game/base/ui/comp/ListCell'
import { ItemType } from '#game/base/util/def/Type'
import { GridTool, type Shown } from '#game/base/util/grid/GridTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { UITool } from '#game/base/util/tool/UITool'

/** The effect's animations by quality. */
const flashes: Readonly<Record<number, string>> = { 3: 'default1', 4: 'default', 5: 'default3', 6: 'default' }

/** Heroes go by their dish where they are given. */
export const rewardName = ({ type, tpl, name }: ItemData): string =>
  LangTool.getStr(type === ItemType.Hero ? (tpl as Pick<HeroRow, 'name1'>).name1 : name)

/** Something that the player gets. */
export class RewardCell extends ListCell<Shown> {
  /** Receives the icon. */
  ctn!: Node
  /**
   * Null in a layout without a name label; the name is then skipped.
   */
  name1: Label | null = null

  override updateData(): void {
    const grid = GridTool.addItemGrid(this.data, this.ctn)
    grid.updateQualityEffect()
    if (this.name1) this.name1.string = rewardName(grid.data)
  }

  override appear(delay: number): void {
    popIn(this, delay)
    // Drops a flash still waiting from an earlier appearance, so a cell shown again doesn't flash
    // twice.
    stopTweens(this)
    tween<RewardCell>(this)
      .delay(delay)
      .call(() => this.flash())
      .start()
  }

  /** Better things arrive with a flash of their colour. */
  private flash(): void {
    // Qualities 4 and 6 share one animation. A missing grid counts as quality 0, which has no
    // entry, so like any quality outside 3 to 6 it gives no flash.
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
