/*
 * Paints the hall: the manor's name and level, the price of the next level, and a list of the
 * opened buildings. `updateAll` joins three updates, and `ManorHallMan` calls it or just one of
 * its parts as messages come in. The buttons for renaming and levelling only open further windows;
 * the results return through those messages.
 */
import type { Label, Node } from '#engine'
import { ManorBuildingId } from '#game/base/data/manor/ManorEnum'
import type { BuildingRecord } from '#game/base/data/manor/records'
import { TplType } from '#game/base/tpl/TplType'
import type { List } from '#game/base/ui/comp/List'
import type { ClickActions } from '#game/base/ui/UIView'
import type { CostCell } from '#game/base/util/cell/CostCell'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'
import { ManorBase } from '../ManorBase'
import { ManorHallChangeNameMan } from './ManorHallChangeNameMan'
import { ManorHallLevelUpMan } from './ManorHallLevelUpMan'

/** The manor at a glance: its level, and what each opened building makes. */
export class ManorHallView extends ManorBase<unknown> {
  labName!: Label
  labLv!: Label
  list!: List<BuildingRecord>
  empty!: Node
  cost!: CostCell
  btnName!: Node
  btnLevelUp!: Node
  /** Stands in the button's place at the last level. */
  full!: Node
  dotLevelUp!: Node

  /**
   * Takes no id from the caller but sets the hall's own. The list is filled by `updateAll` before
   * it is scrolled to the top and its cells make their entrance.
   */
  override onOpen(): void {
    this.id = ManorBuildingId.Hall
    this.updateAll()
    this.list.scrollTo(0)
    this.list.appearCell(0.03, 1)
  }

  updateAll(): void {
    this.updateTitle()
    this.updateMoney()
    this.updateList()
  }

  updateTitle(): void {
    const { name, level } = Game.data.manorData.data
    this.labName.string = LangTool.getStr(name)
    this.labLv.string = `Lv.${level}`
  }

  /**
   * The last level swaps price and button for `full`. The price is still looked up then, in the
   * row of the present level, so the top level needs a row with a price as well.
   */
  updateMoney(): void {
    const { manorData } = Game.data
    const last = manorData.data.level >= manorData.maxLv
    this.full.active = last
    this.cost.node.active = this.btnLevelUp.active = !last
    this.cost.data = ItemTool.splitStr2Arr(Game.tpl.getInfo(TplType.ManorBasis, manorData.data.level)!.money)[0]!
    this.dotLevelUp.active = manorData.isCanLevelUp()
  }

  /**
   * Drops empty places and buildings not yet enabled. If none remain, the list is empty and
   * `empty` shows in addition.
   */
  updateList(): void {
    const opened = Game.data.manorData.getAllDataToList().filter(record => record && record.enabled)
    this.list.datas = opened as BuildingRecord[]
    this.empty.active = !opened.length
  }

  /**
   * Keeps the actions of `ManorBase` and adds two; leaving out the spread would lose whatever the
   * base reacts to.
   */
  override getActions(): ClickActions {
    return [
      ...super.getActions(),
      [this.btnName, () => ManorHallChangeNameMan.getIns().open()],
      [this.btnLevelUp, () => ManorHallLevelUpMan.getIns().open()],
    ]
  }
}
