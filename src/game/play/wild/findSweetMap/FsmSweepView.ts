/*
 * Shows what a sweep would bring and how many are left today, and sends the request for one. The
 * prizes are worked out on opening from the chapters in the player's record, so they don't change
 * while the page stays open.
 */
import type { Label, Node } from '#engine'
import type { ItemRecord } from '#game/base/data/bag/records'
import { MsgSrvWild } from '#game/base/msg/MsgDef'
import { sweepPrizes } from '#game/base/rules/sweetMap'
import type { List } from '#game/base/ui/comp/List'
import { TabPanelView } from '#game/base/ui/comp/TabPanel'
import type { ClickActions } from '#game/base/ui/UIView'
import type { CellItem } from '#game/base/util/grid/ItemGridCell'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { UITool } from '#game/base/util/tool/UITool'
import { Game } from '#game/Game'

/** A sweep through all checkpoints at once. */
export class FsmSweepView extends TabPanelView {
  labNum!: Label
  rewards!: List<CellItem | null>
  none!: Node
  btnSweep!: Node
  dot!: Node

  override onOpen(): void {
    const { findSweetMapData } = Game.data
    const { left } = findSweetMapData.sweeps
    this.labNum.string = `今日可扫荡次数:${left}`
    UITool.setNodeGray(this.btnSweep, left <= 0)
    // All prizes are merged into this one list, which is filled in place.
    const items: ItemRecord[] = []
    for (const prize of sweepPrizes(Game.tpl, findSweetMapData.data.chapterMap))
      ItemTool.mergeItems(items, ItemTool.splitStr2Arr(prize))
    this.rewards.datas = items
    this.none.active = !items.length
    // The dot needs both a sweep left and something to win, while the button turns gray by the
    // count alone.
    this.dot.active = left > 0 && items.length > 0
  }

  override getActions(): ClickActions {
    return [[this.btnSweep, () => this.sweep()]]
  }

  /**
   * Asks the data again at the touch, since the count may have changed after the page was drawn.
   */
  private sweep(): void {
    if (Game.data.findSweetMapData.isSweep()) Game.msg.sendSrv(MsgSrvWild.FsmSweepingReq)
    else Game.play.notice.showToast({ text: '扫荡次数不足' })
  }
}
