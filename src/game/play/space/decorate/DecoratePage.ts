/*
 * Runs a tab of the decoration window: it lists the rows, shows the selected one and acts on its
 * button. Subclasses supply the rows, the ownership and red dot checks, the details and the
 * request. refresh() builds the entries and selects the first, which leads through select() and
 * show() to showDetails(). show() also keeps the row in shown, which wear() later acts on.
 */
import type { Label, Node } from '#engine'
import type { DecorationRow } from '#game/base/data/decorate/rows'
import { MsgCliPlayer } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import type { List } from '#game/base/ui/comp/List'
import { TabPanelView } from '#game/base/ui/comp/TabPanel'
import { UIEventType } from '#game/base/ui/UIDef'
import type { ClickActions } from '#game/base/ui/UIView'
import { Game } from '#game/Game'
import { GameAction } from '#game/play/common/GameAction'
import type { DecorateEntry } from './cells'
import { DecorateMan } from './DecorateMan'

/** One kind of decorations: all there are, and the selected one with the way to wear it. */
export abstract class DecoratePage<Row extends DecorationRow = DecorationRow> extends TabPanelView {
  list!: List<DecorateEntry<Row>>
  labTip!: Label
  timeBox!: Node
  labTime!: Label
  btnWear!: Node
  labWear!: Label
  protected shown: Row | null = null

  protected abstract rows(): readonly Row[]
  protected abstract isGot(row: Row): boolean
  protected abstract wornTid(): number | undefined
  protected abstract isNew(tid: number): boolean
  protected abstract seen(tid: number): void
  protected abstract showDetails(row: Row): void
  protected abstract askFor(tid: number): void

  override getHandlers(): MsgHandlers {
    return {
      [MsgCliPlayer.DecorateChange]: () => {
        // A page hidden behind another tab skips the work; onOpen builds its list anew.
        if (this.opened && this.node.activeInHierarchy) this.refresh()
      },
    }
  }

  override getActions(): ClickActions {
    return [[this.btnWear, () => this.wear()]]
  }

  override onInit(): void {
    this.list.node.on(UIEventType.UISelectChange, this.select, this)
  }

  override onOpen(): void {
    this.refresh()
  }

  /** Worn first, then what can be worn. */
  protected refresh(): void {
    const worn = this.wornTid()
    // Worn is 0, owned 1, the rest 2. Ties go by the row's sort, where a missing one counts as 0,
    // then by id. With 5 worn, 2 owned with sort 3, and 1 owned without sort, the order is 5, 1,
    // 2.
    const rank = ({ use, got }: DecorateEntry) => (use ? 0 : got ? 1 : 2)
    const entries = this.rows()
      .map(tpl => ({ tpl, got: this.isGot(tpl), use: tpl.id === worn, dot: this.isNew(tpl.id) }))
      .sort((a, b) => rank(a) - rank(b) || (a.tpl.sort ?? 0) - (b.tpl.sort ?? 0) || a.tpl.id - b.tpl.id)
    // Going through -1 makes the later 0 a change even if the first entry was selected before, so
    // its details are drawn again. select() ignores -1, as there is no entry at it.
    this.list.selectIndex = -1
    this.list.datas = entries
    if (entries.length) this.list.selectIndex = 0
    this.list.scrollTo(0)
    this.list.appearCell(0.03, 1)
  }

  private select(index: number): void {
    const entry = this.list.datas[index]
    if (!entry) return
    this.show(entry.tpl)
    if (!entry.dot) return
    this.seen(entry.tpl.id)
    // The entry itself is changed, so the dot stays off when a cell is filled from it later. The
    // cell may be missing, for instance when the entry has none at the moment.
    entry.dot = false
    const cell = this.list.getCell(index)
    if (cell) cell.data = entry
  }

  protected show(row: Row): void {
    this.shown = row
    this.showDetails(row)
  }

  /** Whoever doesn't have it is led to where it is won, if there is such a place. */
  protected showWay(row: Row, got: boolean): void {
    // Owned rows can be worn, and the others need an actionId to lead to; with neither the button
    // is hidden.
    this.btnWear.active = got || !!row.actionId
    this.labWear.string = got ? '更换' : '前往'
  }

  private wear(): void {
    const row = this.shown
    if (!row) return
    const { ui } = DecorateMan.getIns()
    if (this.isGot(row)) {
      this.askFor(row.id)
      // Lets the coming DecorateChange close the window. Until it arrives the window stays open.
      if (ui) ui.isChange = true
      return
    }
    // Both windows are closed before the jump, so that they don't remain over the place it leads
    // to.
    DecorateMan.getIns().close()
    Game.play.space.close()
    GameAction.do(row.actionId)
  }
}
