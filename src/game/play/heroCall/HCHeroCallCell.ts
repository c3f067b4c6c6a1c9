/*
 * Draws one hero of a list and turns touches into a choice or a look at the details. The list's
 * owner supplies the data and the decision: `updateData` paints the marks from the entry, and
 * `choose` runs its `onClick` and shows a returned text as a toast. The cell doesn't change its
 * own marks on a touch; they follow when the owner sets new data.
 */
import type { Label, Node } from '#engine'
import type { ItemRecord } from '#game/base/data/bag/records'
import type { HeroRow } from '#game/base/data/rows/heroes'
import { TplType } from '#game/base/tpl/TplType'
import { riseIn } from '#game/base/ui/comp/entrance'
import { HoldDownClick } from '#game/base/ui/comp/HoldDownClick'
import { ListCell } from '#game/base/ui/comp/ListCell'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'
import { UIEventType } from '#game/base/ui/UIDef'
import { GridTool } from '#game/base/util/grid/GridTool'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'
import { TujianDetailMan } from '../hero/tujian/TujianDetailMan'

export interface HeroChoice {
  itemData: ItemRecord
  isChoosen: boolean
  /** The wish came true: nothing changes it today. */
  isRealized: boolean
  /** Answers why the hero can't be chosen, if so. */
  onClick: (choice: HeroChoice) => string | null
  /**
   * Optional: an entry without it leaves the price widgets untouched.
   */
  cost?: { itemType: number; itemID: number; itemCount: number }
}

/** A hero to choose. A long press tells more about it. */
export class HCHeroCallCell<Choice extends HeroChoice = HeroChoice> extends ListCell<Choice> {
  ctn!: Node
  maskForChoosend!: Node
  maskForUnHaved!: Node
  maskForRealizeed!: Node
  lbName!: Label
  ndCost: Node | null = null
  /**
   * Null where the layout has no price; `updateData` then stops before the cost, even if the entry
   * has one.
   */
  niCost: NativeImg | null = null
  lbCostCount: Label | null = null

  onLoad(): void {
    this.ctn.addComponent(HoldDownClick)
    this.ctn.on(UIEventType.UIHoldDown, this.tellMore, this)
    this.ctn.on(UIEventType.UIHoldDownClick, this.choose, this)
  }

  private get row(): HeroRow | null {
    // Looked up from the current `data` at each use, so it follows when the cell is given another
    // entry.
    return Game.tpl.getInfo(TplType.Hero, this.data.itemData.tid)
  }

  private tellMore(): void {
    if (this.row) TujianDetailMan.getIns().open({ protoId: this.row.protoId, type: 0 })
  }

  private choose(): void {
    const text = this.data.onClick(this.data)
    if (text) Game.play.notice.showToast({ text })
  }

  override updateData(): void {
    const { itemData, isChoosen, isRealized, cost } = this.data
    // For a hero without a row the cell keeps what it showed before.
    if (!this.row) return
    // The grid lies inside `ctn` and must not take the touches that the listeners there wait for.
    GridTool.addItemGrid(itemData, this.ctn).touchEnabled = false
    this.setChoosend(isChoosen, isRealized)
    this.maskForUnHaved.active = !Game.data.heroCallData.getBagOwnedState(itemData.tid)
    this.lbName.string = LangTool.getStr(this.row.name1)
    if (!cost || !this.lbCostCount || !this.niCost) return
    const { itemType: type, itemID: tid, itemCount } = cost
    this.lbCostCount.string = String(itemCount)
    this.niCost.url = `img/icon/item${ItemTool.getData({ type, tid }).tpl.icon}`
  }

  setChoosend(choosen: boolean, realized: boolean): void {
    this.maskForRealizeed.active = realized
    // The two marks exclude each other: a hero both chosen and realized shows only the realized
    // one.
    this.maskForChoosend.active = choosen && !realized
  }

  override appear(delay: number): void {
    riseIn(this, delay)
  }
}
