/*
 * Shows every character of the atlas with the count it has given to the tree, including legends
 * that gave nothing. Opening the view merges the zero entries with the saved contributions, sorts
 * them once and keeps them in `entries`; the camp filter then only picks from that sorted list.
 * Each cell draws one entry: the hero's picture, a mask while the count is zero, and the count
 * itself.
 */
import type { Node } from '#engine'
import type { Breath } from '#game/base/data/resonateTree/ResonateTreeData'
import type { List } from '#game/base/ui/comp/List'
import { ListCell } from '#game/base/ui/comp/ListCell'
import { UIView } from '#game/base/ui/UIView'
import type { CostCell1 } from '#game/base/util/cell/CostCell1'
import { ItemType, WealthType } from '#game/base/util/def/Type'
import { GridTool } from '#game/base/util/grid/GridTool'
import { Handler } from '#game/base/util/Handler'
import { Game } from '#game/Game'
import type { HeroCampFilter } from '#game/play/hero/filter/HeroCampFilter'
import { bornForms, formsOf, legends } from './legends'

interface AtlasEntry {
  /**
   * A string, because the entries come from object keys; it is turned into a number for table
   * lookups and for sorting.
   */
  protoID: string
  items: Breath
}

export class HeroAtlasView extends UIView {
  filter!: HeroCampFilter
  list!: List<AtlasEntry>
  private entries: AtlasEntry[] = []

  override onInit(): void {
    this.filter.selectHandler = new Handler(camp => this.showCamp(camp))
  }

  override onOpen(): void {
    const silent = legends(Game.tpl).map(protoId => [String(protoId), { itemsNum: 0 }] as const)
    // The later spread wins, so a saved contribution replaces the zero entry of the same
    // character, and contributors outside `legends` are added.
    const given = { ...Object.fromEntries(silent), ...Game.data.resonateTreeData.BlessingData.items }
    // Highest count first, ties by the smaller number: counts of 0, 5 and 0 for characters 12, 30
    // and 7 give the order 30, 7, 12.
    this.entries = Object.entries<Breath>(given)
      .map(([protoID, items]) => ({ protoID, items }))
      .sort((a, b) => b.items.itemsNum - a.items.itemsNum || Number(a.protoID) - Number(b.protoID))
    this.filter.superCamp(0)
    this.showCamp(0)
  }

  private showCamp(camp: number): void {
    // Camp 0 lets everyone through. Otherwise the first form speaks for the character, and one
    // without any form drops out.
    this.list.datas = this.entries.filter(
      ({ protoID }) => !camp || formsOf(Game.tpl, Number(protoID))[0]?.camp === camp,
    )
    this.list.scrollTo(1)
  }
}

export class HeroAtlasCell extends ListCell<AtlasEntry> {
  ctn!: Node
  /** Over those who gave nothing yet. */
  mask!: Node
  cost!: CostCell1

  override updateData(): void {
    const { protoID, items } = this.data
    const given = items.itemsNum > 0
    // A contributor is shown in the form stored with the contribution, a silent legend in the last
    // of its five-star forms. Without either the picture is hidden.
    const tid = given ? items.higestHeroTid : bornForms(formsOf(Game.tpl, Number(protoID))).at(-1)?.id
    this.ctn.active = !!tid
    if (tid) {
      const grid = GridTool.addItemGrid({ type: ItemType.Hero, tid, num: 1 }, this.ctn)
      grid.touchEnabled = false
      grid.hideNum()
    }
    this.mask.active = !given
    this.cost.data = { type: ItemType.Wealth, tid: WealthType.W8, num: items.itemsNum }
  }
}
