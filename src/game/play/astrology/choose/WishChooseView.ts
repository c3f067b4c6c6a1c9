/*
 * Lets the player pick one wish for a board and sends the choice to the server. Opening sets the
 * board, clears the pick and resets the camp filter, whose handler builds the list. A cell reports
 * its pick through onPick, which rebuilds the list to move the mark.
 */
import type { Node } from '#engine'
import { MsgSrvAstrology } from '#game/base/msg/MsgDef'
import { TplType } from '#game/base/tpl/TplType'
import type { List } from '#game/base/ui/comp/List'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import { Handler } from '#game/base/util/Handler'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { Game } from '#game/Game'
import type { HeroCampFilter } from '../../hero/filter/HeroCampFilter'
import type { WishEntry } from './WishListCell'

/** By board: the group of its wishes, and whom they are for. */
const boards: Readonly<Record<number, { groupId: number; camps: readonly number[] }>> = {
  1: { groupId: 8, camps: [1, 2, 3, 4] },
  2: { groupId: 18, camps: [5, 6] },
}

/** Chooses what a board's wish slot promises. */
export class WishChooseView extends UIView<number> {
  close!: Node
  determine!: Node
  list!: List<WishEntry>
  heroCampFilter!: HeroCampFilter
  private mallId = 1
  private picked: WishEntry | null = null

  override getActions(): ClickActions {
    return [
      [this.close, () => this.emitClose()],
      [this.determine, () => this.confirm()],
    ]
  }

  override onOpen(mallId: number): void {
    this.mallId = mallId
    this.picked = null
    const { heroCampFilter: filter } = this
    // Object.entries gives string keys, hence Number(id). For board 2 this opens camps 5 and 6 and
    // closes 1 to 4.
    for (const [id, { camps }] of Object.entries(boards)) filter.setCampOpen(camps, Number(id) === mallId)
    // Set before the reset, because onOpen doesn't build the list itself and relies on the filter
    // to call this.
    filter.selectHandler = new Handler(() => this.build())
    filter.reset()
  }

  private build(): void {
    const { groupId, camps } = boards[this.mallId]!
    const { camp } = this.heroCampFilter
    this.list.datas = Game.tpl.getInfo(TplType.AstrologyWishThings, null, { groupId }).flatMap(row => {
      const item = ItemTool.parseItemStr(String(row.items))
      const its = (ItemTool.getData(item).tpl as { camp?: number | null }).camp ?? 0
      // A chosen camp must match exactly; with none chosen, any camp of the board will do. On
      // board 1 camp 3 stays and camp 5 goes, as does an item without a camp, which counts as 0.
      if (camp ? its !== camp : !camps.includes(its)) return []
      // Entries are made anew on each build, so the pick is recognised by its tid and not by
      // identity.
      const isMask = item.tid === this.picked?.item.tid
      return [{ item, islord: row.islord ?? null, id: row.id, isMask, onPick: entry => this.pick(entry) } as WishEntry]
    })
  }

  private pick(entry: WishEntry): void {
    this.picked = entry
    this.build()
  }

  private confirm(): void {
    if (!this.picked) {
      Game.play.notice.showToast({ text: '请选择一个道具~' })
      return
    }
    // The server gets the id of the wish row, not the tid of the item.
    Game.msg.sendSrv(MsgSrvAstrology.ChooseReq, { mallId: this.mallId, wishId: this.picked.id })
    this.emitClose()
  }
}
