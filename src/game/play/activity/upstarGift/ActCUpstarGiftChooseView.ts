/*
 * Lets the player fill the free slots of one star's pack, with a tab for each slot. `onOpen` loads
 * the slots, and selecting a tab lists the pool of its slot. A click there only notes the choice
 * in `pending` and redraws, and nothing reaches the server until `confirm` sends the noted
 * choices. Cancelling therefore leaves the server's state as it was.
 */
import type { Node } from '#engine'
import type { ChosenSlot } from '#game/base/data/activity/ActCUpstarGiftData'
import type { ItemData } from '#game/base/data/bag/ItemData'
import { MsgSrvActivity } from '#game/base/msg/MsgDef'
import type { List } from '#game/base/ui/comp/List'
import type { Tab } from '#game/base/ui/comp/Tab'
import { UIEventType } from '#game/base/ui/UIDef'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import { FuncId } from '#game/base/util/def/FuncId'
import { GridTool } from '#game/base/util/grid/GridTool'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { Game } from '#game/Game'
import type { Choosable } from '#game/play/store/STOChoosenItemCell'

const TAG = '升星豪礼'

/**
 * An item of type 1, row 205 and count 3 becomes "1:205:3". The same text serves to compare items
 * and to tell the server what was chosen.
 */
const textOf = ({ type, tid, num }: ItemData) => `${type}:${tid}:${num}`

/** What fills the free places of a pack. */
export class ActCUpstarGiftChooseView extends UIView<{ heroId: number }> {
  tab!: Tab
  /** In each tab: receives what was chosen, and stands there before. */
  ctns!: Node[]
  hints!: Node[]
  list!: List<Choosable>
  btnCancel!: Node
  btnConfirm!: Node
  private tid = 0
  /**
   * What the game data holds for this pack; empty if the hero's row wasn't found, which hides all
   * tabs.
   */
  private slots: ChosenSlot[] = []
  /** By tab, what the player chose here. */
  private readonly pending = new Map<number, ItemData>()

  override getActions(): ClickActions {
    return [
      [this.btnCancel, () => this.emitClose()],
      [this.btnConfirm, () => this.confirm()],
    ]
  }

  override onInit(): void {
    this.tab.node.on(UIEventType.UISelectChange, this.showPool, this)
  }

  override onOpen({ heroId }: { heroId: number }): void {
    this.tid = heroId
    const slots = Game.data.activity.upstarGift.getHeroData(heroId)
    if (!slots) Game.reportError(TAG, `没有找到英雄配置: ${heroId}`)
    this.slots = slots ?? []
    this.showSlots()
    // Comes last, because selecting a tab leads to `showPool`, which needs the slots.
    this.tab.selectAnew(0)
  }

  /**
   * A choice made here goes before the one already stored, and null means that the slot is still
   * empty.
   */
  private chosen(index: number): ItemData | null {
    return this.pending.get(index) ?? this.slots[index]?.choosen ?? null
  }

  private showSlots(): void {
    for (const [index, ctn] of this.ctns.entries()) {
      // With two slots, tabs 0 and 1 stay and the later ones are hidden.
      this.tab.activeCell(index, index < this.slots.length)
      const item = this.chosen(index)
      this.hints[index]!.active = !item
      if (item) GridTool.addItemGrid(item, ctn).touchEnabled = false
    }
  }

  private showPool(index: number): void {
    const slot = this.slots[index]
    if (!slot) return
    const pool = Game.data.activity.upstarGift.getPool(slot.pool)
    if (!pool) Game.reportError(TAG, `没有找到自选池: ${slot.pool}`)
    const chosen = this.chosen(index)
    this.list.datas = ItemTool.toDatas(pool?.pool).map(item => ({
      item,
      mask: !!chosen && textOf(chosen) === textOf(item),
      // The list entries are built with a fixed mask, so the pool is rebuilt after a click to move
      // the mark to the new item.
      onClick: () => {
        this.pending.set(index, item)
        this.showSlots()
        this.showPool(index)
      },
    }))
  }

  /**
   * Sends one request for each slot that was changed and skips the rest. `pending` is keyed by
   * tab, whereas the server gets the slot's own number from `inx`; the two must not be mixed up.
   */
  private confirm(): void {
    for (const [index, { inx }] of this.slots.entries()) {
      const item = this.pending.get(index)
      if (!item) continue
      const choice = { funcId: FuncId.UpstarGift, tid: this.tid, gridNo: inx, reward: textOf(item) }
      Game.msg.sendSrv(MsgSrvActivity.UpstarGiftSetChoosenReq, choice)
    }
    this.emitClose()
  }
}
