/*
 * Runs the mass sale for one item type, with the batch from batchOf supplying the texts,
 * candidates, gains and request. The quality buttons call updateBtn, which builds the list anew;
 * the cells call updateView, which sums up the picks. The entries in the list hold the picked
 * counts, shared with the cells, and selling sends those above 0.
 */
import type { Label, Node } from '#engine'
import type { ItemData } from '#game/base/data/bag/ItemData'
import type { ItemRecord } from '#game/base/data/bag/records'
import type { List } from '#game/base/ui/comp/List'
import type { ScaleBtn } from '#game/base/ui/comp/ScaleBtn'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import { ItemType } from '#game/base/util/def/Type'
import type { CellItem } from '#game/base/util/grid/ItemGridCell'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { Game } from '#game/Game'
import type { BtnCell } from './BtnCell'
import { type Batch, batchOf, type SellEntry } from './batches'
import { VehicleOperate } from './vehicles'

export interface PropsellParam {
  /** An `ItemType`. */
  type: number
  /** For vehicles, a member of `VehicleOperate`. */
  operateType?: number
}

/** What taking vehicles apart, or back, means. */
const HELP = { split: 750034, back: 750035 }

export class PropsellView extends UIView<PropsellParam> {
  title!: Label
  no!: Node
  btnTip!: Node
  /** A toggle for each quality, from the first one. */
  btns!: BtnCell[]
  list!: List<SellEntry>
  noneImg!: Node
  /** What the player will get. */
  sellList!: List<CellItem | null>
  selectNum!: Label
  allbtn!: ScaleBtn
  sellbtn!: ScaleBtn
  private param!: PropsellParam
  private batch!: Batch
  private candidates: ItemData[] = []
  /** The next press picks all, not none. */
  private picksAll = true

  override getActions(): ClickActions {
    return [
      [this.no, () => this.emitClose()],
      [this.btnTip, () => this.explain()],
      [this.allbtn, () => this.pickAll()],
      [this.sellbtn, () => this.sell()],
    ]
  }

  override onOpen(param: PropsellParam): void {
    this.param = param
    this.batch = batchOf(param.type, param.operateType)
    // The candidates are taken once for each opening, so a later change to the bag's list doesn't
    // add or remove any here.
    this.candidates = this.batch.candidates()
    this.title.string = this.batch.title
    this.sellbtn.label = this.batch.verb
    this.btnTip.active = param.type === ItemType.Vehicle
    for (const button of this.btns) button.on = true
    // The list must be empty before updateBtn, which keeps the counts of entries it finds there;
    // otherwise picks from an earlier opening could come back.
    this.list.datas = []
    this.setPicksAll(true)
    this.updateBtn()
    this.list.scrollTo(0)
  }

  private explain(): void {
    const text = this.param.operateType === VehicleOperate.Back ? HELP.back : HELP.split
    Game.play.notice.showTip({ text })
  }

  /** Lists what the qualities allow. What stays in the list stays picked. */
  updateBtn(): void {
    // Entries are found again by the itemData object itself, not by tid, which works because the
    // candidates stay the same objects while the window is open. An entry whose quality is
    // switched off leaves the list and starts again at 0.
    const known = new Map(this.list.datas.map(entry => [entry.itemData, entry]))
    // The first button stands for quality 1, so the list runs by quality: with just the first and
    // third on, it holds quality 1 and then 3.
    const entries = this.btns.flatMap((button, i) =>
      button.on ? this.candidates.filter(({ tpl }) => tpl.quality === i + 1) : [],
    )
    this.list.datas = entries.map(itemData => known.get(itemData) ?? { itemData, selectNum: 0 })
    this.noneImg.active = !entries.length
    this.updateView()
  }

  /** Sums up what is picked. */
  updateView(): void {
    const { picked } = this
    const gains: ItemRecord[] = []
    // The gains of all entries are merged into one list, so the total is built from nothing at
    // each call.
    for (const entry of picked) ItemTool.mergeItems(gains, this.batch.gains(entry))
    this.sellList.datas = gains
    this.selectNum.string = `已选中：${picked.reduce((sum, { selectNum }) => sum + selectNum, 0)}`
  }

  private get picked(): SellEntry[] {
    return this.list.datas.filter(({ selectNum }) => selectNum > 0)
  }

  private setPicksAll(on: boolean): void {
    this.picksAll = on
    this.allbtn.label = on ? '一键全选' : '一键取消'
  }

  private pickAll(): void {
    // An item without num counts as one, the same limit that the cell keeps.
    for (const entry of this.list.datas) entry.selectNum = this.picksAll ? (entry.itemData.num ?? 1) : 0
    // The flag changes with presses of this button and on opening; picking by hand leaves it and
    // the label as they are.
    this.setPicksAll(!this.picksAll)
    // The entries were changed in place, so the list has to be told to redraw its cells.
    this.list.refresh()
    this.updateView()
  }

  private sell(): void {
    const { picked } = this
    if (!picked.length) {
      Game.play.notice.showToast({ text: this.batch.none })
      return
    }
    // The window closes right after sending, without waiting for an answer.
    this.batch.send(picked)
    this.emitClose()
  }
}
