/*
 * Lets the player pick one hero from a given list, narrowed by camp, and hands it to the caller's
 * handler on confirmation. Opening wraps each hero in a choice that carries its own selected flag;
 * the filter shows part of these choices, and a last cell leads to ways of getting more. At most
 * one choice is selected at a time, and it is looked up across all camps.
 */
import type { Node } from '#engine'
import type { HeroData } from '#game/base/data/bag/HeroData'
import type { ItemRecord } from '#game/base/data/bag/records'
import type { List } from '#game/base/ui/comp/List'
import { UIEventType } from '#game/base/ui/UIDef'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import { Handler } from '#game/base/util/Handler'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { Game } from '#game/Game'
import { GetWayMan } from '#game/play/bag/getWay/GetWayMan'
import { GameAction } from '#game/play/common/GameAction'
import type { HeroCampFilter } from '#game/play/hero/filter/HeroCampFilter'
import type { CostChoice } from '#game/play/hero/upStar/HeroUpStarCostView'

export interface HeroPickArgs {
  canSelectList: readonly HeroData[]
  selectHandler: Handler<[hero: HeroData]>
  /** Where the last cell leads; without one it leads to the summons. */
  costItem?: ItemRecord
}

/** The number of the action. */
const SUMMON = 401

/**
 * The kind of cell that holds an item, narrowed to heroes, so that `tpl` and `level` can be read
 * without a cast.
 */
type HeroChoice = Extract<CostChoice, { itemData: unknown }> & { itemData: HeroData }

export class HeroUpStarCostFilterView extends UIView<HeroPickArgs> {
  list!: List<CostChoice>
  yes!: Node
  no!: Node
  filter!: HeroCampFilter
  Nothing!: Node
  private args!: HeroPickArgs
  private listData: HeroChoice[] = []

  override getActions(): ClickActions {
    return [
      [this.yes, () => this.confirm()],
      [this.no, () => this.emitClose()],
    ]
  }

  override onInit(): void {
    this.list.node.on(UIEventType.UICellClick, this.onCellClick, this)
  }

  override onOpen(args: HeroPickArgs): void {
    this.args = args
    // New wrappers at each opening, so no selection carries over. More stars come first, then
    // higher level: a five-star hero at level 1 stands before a four-star one at level 90.
    this.listData = args.canSelectList
      .map((itemData): HeroChoice => ({ itemData, lock: false, selected: false, NoLock: false }))
      .sort(({ itemData: a }, { itemData: b }) => b.tpl.star - a.tpl.star || b.level - a.level)
    this.Nothing.active = false
    // The list gets its cells only through this handler, so it and `listData` must be in place
    // before the filter is reset.
    this.filter.selectHandler = new Handler(camp => this.showCamp(camp))
    this.filter.reset()
  }

  private showCamp(camp: number): void {
    const shown = this.listData.filter(({ itemData }) => !camp || itemData.tpl.camp === camp)
    // The extra cell stays under every camp, even when no hero matches.
    this.list.datas = [...shown, { costItem: this.args.costItem, getWay: true }]
    this.list.scrollTo(0)
  }

  private get selected(): HeroChoice | undefined {
    // Searches all heroes and not just the shown ones, so a choice survives a change of camp and
    // can still be confirmed.
    return this.listData.find(({ selected }) => selected)
  }

  private onCellClick(_index: number, choice: CostChoice): void {
    if (choice.getWay) {
      if (choice.costItem) GetWayMan.getIns().open(ItemTool.getData(choice.costItem))
      else GameAction.do(SUMMON)
      return
    }
    // Read before the loop clears every flag; tapping the selected hero again therefore deselects
    // it.
    const selected = !choice.selected
    for (const other of this.listData) other.selected = false
    choice.selected = selected
    this.list.map(cell => cell.updateData())
  }

  private confirm(): void {
    const { selected } = this
    if (!selected) {
      Game.play.notice.showToast({ text: '请先选择食灵!' })
      return
    }
    // Closes before the handler runs, so whatever the handler opens does not meet this window
    // still open.
    this.emitClose()
    this.args.selectHandler.run(selected.itemData)
  }
}
