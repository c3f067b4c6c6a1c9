/*
 * Recasts two groups of attributes independently, the base ones and those from levels. Each group
 * is a section with its own values, price and buttons; the window hands it one object, and the
 * section shares that out among its children. The buttons send through the base class with the
 * recast type of their group.
 */
import type { ItemsCell } from '#game/base/data/rows/cells'
import { Recast } from '#game/base/rules/badge'
import { Cell } from '#game/base/ui/comp/Cell'
import type { FullList } from '#game/base/ui/comp/FullList'
import type { ClickActions } from '#game/base/ui/UIView'
import type { Cost } from '#game/base/util/cell/costs'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { RecastWindow } from './RecastWindow'
import type { RecastAttrs, RecastButtons, RecastPart } from './sections'

/** One kind of attributes, with its price and buttons. */
export class AttrSection extends Cell<RecastPart & { price: ItemsCell | undefined }> {
  attrs!: RecastAttrs
  cost!: FullList<Cost>
  buttons!: RecastButtons

  override updateData(): void {
    // The price is for the cost list alone; what remains is just what the attribute part takes.
    const { price, ...part } = this.data
    this.attrs.data = part
    // The buttons need only the pending result, as a filled one brings up saving.
    this.buttons.data = part.next
    this.cost.datas = ItemTool.splitStr2Arr(price)
  }
}

export class BadgeAttrRecastingView extends RecastWindow {
  readonly help = 750017
  base!: AttrSection
  /** What came with levels; it can be recast at the end of the badge's line. */
  level!: AttrSection

  override getActions(): ClickActions {
    return [
      ...super.getActions(),
      [this.base.buttons.btnReset, () => this.recast(Recast.Attrs)],
      [this.base.buttons.btnSave, () => this.save(Recast.Attrs)],
      [this.level.buttons.btnReset, () => this.recast(Recast.LevelAttrs)],
      [this.level.buttons.btnSave, () => this.save(Recast.LevelAttrs)],
    ]
  }

  protected override draw(): void {
    super.draw()
    const { attrIds, levelAttrIds, reCast, tpl } = this.args.badgeData
    this.base.data = { now: attrIds, next: reCast?.attrIds, price: tpl.attrResetCost }
    this.level.node.active = !tpl.nextid
    // Set even while the section is hidden; missing ids simply leave its lines empty.
    this.level.data = { now: levelAttrIds, next: reCast?.levelAttrIds, price: tpl.levelResetCost }
  }
}
