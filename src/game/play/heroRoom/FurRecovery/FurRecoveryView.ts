/*
 * Lets the player mark furniture from the bag and sends the marked pieces off to be recycled. One
 * array of rows holds the stock with its marks; the tab and the filter decide which rows RecList
 * shows, while RewardList shows the marked ones. A change in the stock rebuilds the rows and keeps
 * the marks of what remains.
 */
import type { Node } from '#engine'
import type { FurnitureData } from '#game/base/data/bag/items'
import { MsgCliBag, MsgSrvHeroRoom } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import type { List } from '#game/base/ui/comp/List'
import { ListCell } from '#game/base/ui/comp/ListCell'
import type { Tab } from '#game/base/ui/comp/Tab'
import { UIEventType } from '#game/base/ui/UIDef'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import { ItemType, QualityType } from '#game/base/util/def/Type'
import { Handler } from '#game/base/util/Handler'
import { Game } from '#game/Game'
import { showIcon } from '../../bag/ItemTipView'
import type { FurFilter } from '../roomTool/FurFilter'

/**
 * Both lists share the same row objects, so a mark set in one place is seen by all cells.
 */
export interface RecoveryRow {
  fur: FurnitureData
  select: boolean
}

export class FurRecoveryCell extends ListCell<RecoveryRow> {
  ctn!: Node
  select2!: Node

  override updateData(): void {
    showIcon(this.data.fur, this.ctn)
    this.select2.active = this.data.select
  }
}

export class huishouCell extends ListCell<RecoveryRow> {
  ctn!: Node

  override updateData(): void {
    showIcon(this.data.fur, this.ctn)
  }
}

/** Takes furniture apart. */
export class FurRecoveryView extends UIView {
  tab!: Tab
  filter!: FurFilter
  RecList!: List<RecoveryRow>
  RewardList!: List<RecoveryRow>
  /** There is nothing to choose from. */
  none!: Node
  yjxzBtn!: Node
  huishouBtn!: Node
  /**
   * Holds the whole stock, not just what is listed, so marks outlast a change of tab or filter.
   */
  private rows: RecoveryRow[] = []

  override getHandlers(): MsgHandlers {
    return {
      [MsgCliBag.ItemChangeNum]: ({ type }) => {
        // A closed page skips this, as onOpen() takes stock anyway.
        if (this.opened && type === ItemType.Furniture) this.takeStock()
      },
    }
  }

  override getActions(): ClickActions {
    return [
      [this.yjxzBtn, () => this.selectAll()],
      [this.huishouBtn, () => this.recycle()],
    ]
  }

  override onInit(): void {
    this.tab.node.on(UIEventType.UISelectChange, () => this.list())
    this.filter.selectHandler = new Handler(() => this.list())
    this.RecList.node.on(UIEventType.UICellClick, (_index: number, row: RecoveryRow) => {
      row.select = !row.select
      this.showSelected()
    })
  }

  override onOpen(): void {
    // takeStock() carries marks over from the old rows, so they are emptied first for a fresh
    // start.
    this.rows = []
    this.filter.reset()
    this.tab.superSelect(0)
    this.takeStock()
    this.RecList.scrollTo(0)
  }

  /** What is still there stays selected. */
  private takeStock(): void {
    // Read before the rows are replaced. With a and b marked and a gone from the bag, only b is
    // marked afterwards.
    const selected = new Set(this.selected.map(({ fur }) => fur.uid))
    this.rows = Game.data.bag.furniture.list.map(fur => ({ fur, select: selected.has(fur.uid) }))
    this.list()
    this.showSelected()
  }

  private get selected(): RecoveryRow[] {
    return this.rows.filter(({ select }) => select)
  }

  private list(): void {
    const { tab, filter } = this
    this.RecList.datas = this.rows.filter(({ fur }) => {
      const { region, posId } = fur.tpl
      // Tab 0 and place type 0 stand for no restriction; a row has to pass all three tests.
      return (
        (!tab.selectIndex || region === tab.selectIndex) &&
        (!filter.posType || posId === filter.posType) &&
        filter.passes(fur)
      )
    })
    this.none.active = !this.RecList.datas.length
  }

  private showSelected(): void {
    // Redraws the cells in place, so marking a piece does not set the list's data anew.
    this.RecList.map(cell => cell.updateData())
    this.RewardList.datas = this.selected
  }

  private selectAll(): void {
    for (const row of this.rows) row.select = true
    this.showSelected()
  }

  private recycle(): void {
    // Taken once at the tap, so a later confirmation sends the very pieces the question was about.
    const { selected } = this
    const send = () => Game.msg.sendSrv(MsgSrvHeroRoom.FurRecoveryReq, { uids: selected.map(({ fur }) => fur.uid!) })
    // Quality Q4 or above, or any level over 0, asks for confirmation first; one such piece is
    // enough.
    const isPrecious = ({ fur }: RecoveryRow) => fur.tpl.quality >= QualityType.Q4 || !!fur.level
    if (!selected.length) Game.play.notice.showToast({ text: '先选几件要回收的家具' })
    else if (selected.some(isPrecious))
      Game.play.notice.showMsgBox({ text: '选中的家具里有传说以上的，或者强化过的，是否回收？', yesCallback: send })
    else send()
  }
}
