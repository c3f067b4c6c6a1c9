/*
 * Lets the player mark heroes and props as payment, up to a given number, and hands the marked
 * ones back through a handler. `onOpen` turns the candidates into choices, sorts them and appends
 * an entry that leads to ways of getting more. Taps and the one-key button change `selected` on
 * those choices, and `refreshNum` then derives `selectedList` and the counter from them. The
 * caller learns of the selection only when the player confirms.
 */
import type { Label, Node } from '#engine'
import type { ItemRecord } from '#game/base/data/bag/records'
import { MsgCliHero } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import type { List } from '#game/base/ui/comp/List'
import { ListCell } from '#game/base/ui/comp/ListCell'
import { UIEventType } from '#game/base/ui/UIDef'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import type { Handler } from '#game/base/util/Handler'
import { HeroTool } from '#game/base/util/tool/HeroTool'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { Game } from '#game/Game'
import { GetWayMan } from '#game/play/bag/getWay/GetWayMan'
import { byWorth, isHero, type Payer, showPayer } from './candidates'

export interface HeroCostArgs {
  /** A prop stands here once for each piece. */
  canSelectList: readonly Payer[]
  selectedList?: readonly Payer[]
  /** Its `num` is how many can be picked. */
  costItem: ItemRecord
  /** Run with those picked, when the player confirms. */
  selectHandler: Handler<[picked: Payer[]]>
  /** Locked heroes can be picked too. */
  NoLock?: boolean
  /** The second button fills up and clears instead of cancelling. */
  oneKey?: boolean
}

/** The last one only leads to where more can be found. */
export type CostChoice =
  | { itemData: Payer; lock: boolean; selected: boolean; NoLock: boolean; getWay?: undefined }
  | { costItem?: ItemRecord; getWay: true }

type PayerChoice = Extract<CostChoice, { itemData: Payer }>
const isPayer = (choice: CostChoice): choice is PayerChoice => !choice.getWay

export class HeroUpStarCostView extends UIView<HeroCostArgs> {
  list!: List<CostChoice>
  labNum!: Label
  /** Nobody fits. */
  none!: Node
  yes!: Node
  no!: Node
  noLab!: Label
  /** In the order of the list. */
  selectedList: Payer[] = []
  private args!: HeroCostArgs
  /**
   * The same objects as in `list.datas`, so a change to `selected` here is what the cells draw.
   */
  private choices: PayerChoice[] = []
  private oneKeyClick = false

  override getHandlers(): MsgHandlers {
    return {
      // Lock marks and the order are worked out in `onOpen`, so it runs again with the same
      // arguments.
      [MsgCliHero.LockChange]: () => {
        if (this.opened) this.onOpen(this.args)
      },
    }
  }

  override getActions(): ClickActions {
    return [
      [this.yes, () => this.yesClick()],
      [this.no, () => this.clickNo()],
    ]
  }

  override onInit(): void {
    this.list.node.on(UIEventType.UICellClick, this.onCellClick, this)
  }

  override onOpen(args: HeroCostArgs): void {
    this.args = args
    const { canSelectList, selectedList = [], costItem, NoLock = false, oneKey } = args
    // Each uid is struck off once it is matched, since the pieces of a pile can share one. With
    // `[p, p]` picked and three pieces of `p` on offer, the first two are marked and the third is
    // not.
    const picked = selectedList.map(({ uid }) => uid)
    const choices = canSelectList.map((itemData): PayerChoice => {
      const index = picked.indexOf(itemData.uid)
      if (index >= 0) picked.splice(index, 1)
      return { itemData, lock: isHero(itemData) && HeroTool.checkLock(itemData), selected: index >= 0, NoLock }
    })
    const order = byWorth(costItem)
    // Unlocked ones come first; a difference of 0 falls through to the order by worth.
    this.choices = choices.sort((a, b) => Number(a.lock) - Number(b.lock) || order(a.itemData, b.itemData))
    this.list.datas = [...this.choices, { costItem, getWay: true }]
    this.none.active = !choices.length
    this.oneKeyClick = false
    this.noLab.string = oneKey ? '一键选择' : '取消'
    this.refreshNum()
  }

  private refreshNum(): void {
    this.selectedList = this.choices.filter(({ selected }) => selected).map(({ itemData }) => itemData)
    this.labNum.string = `(${this.selectedList.length}/${this.args.costItem.num})`
  }

  /**
   * Without a `num` the limit is 0, so a tap can add nobody.
   */
  private get full(): boolean {
    return this.selectedList.length >= (this.args.costItem.num ?? 0)
  }

  private onCellClick(index: number): void {
    const choice = this.list.datas[index]
    if (!choice) return
    if (!isPayer(choice)) {
      if (choice.costItem) GetWayMan.getIns().open(ItemTool.getData(choice.costItem))
      return
    }
    const { itemData, selected, NoLock } = choice
    // Comes before the toggle, so a hero stopped here can be neither picked nor dropped.
    if (!NoLock && isHero(itemData) && HeroTool.checkLock(itemData, 2)) return
    // Only adding is limited; when the number is reached, a picked one can still be dropped.
    if (!selected && this.full) {
      Game.play.notice.showToast({ text: '选择数量已满' })
      return
    }
    choice.selected = !selected
    this.list.getCell(index)?.updateData()
    this.refreshNum()
  }

  /**
   * Hands over what is picked, even if that is fewer than asked for or nobody.
   */
  private yesClick(): void {
    this.args.selectHandler.run(this.selectedList)
    this.emitClose()
  }

  /**
   * Cancelling closes without running the handler, so the caller keeps its earlier selection.
   */
  private clickNo(): void {
    if (!this.args.oneKey) {
      this.emitClose()
      return
    }
    this.oneKeyClick = !this.oneKeyClick
    this.noLab.string = this.oneKeyClick ? '一键取消' : '一键选择'
    // A `num` of 5 with 2 picked leaves room for 3, so the first three unpicked choices in list
    // order are marked. `room` counts down only at unpicked ones. The next press clears
    // everything, picks made by hand included.
    let room = this.oneKeyClick ? (this.args.costItem.num ?? 0) - this.selectedList.length : 0
    for (const choice of this.choices) {
      if (!this.oneKeyClick) choice.selected = false
      else if (!choice.selected && room-- > 0) choice.selected = true
    }
    this.refreshNum()
    this.list.map(cell => cell.updateData())
  }
}

export class HeroUpStarCostCell extends ListCell<CostChoice> {
  ctn!: Node
  /** Ticks who is picked. */
  mask!: Node
  lock!: Node

  override updateData(): void {
    const choice = this.data
    const payer = isPayer(choice) ? choice : null
    // The entry for finding more has no payer, so all three nodes are off for it.
    this.ctn.active = !!payer
    this.mask.active = !!payer?.selected
    this.lock.active = !!payer && !payer.NoLock && isHero(payer.itemData) && HeroTool.checkLock(payer.itemData)
    if (payer) showPayer(payer.itemData, this.ctn)
  }
}
