/*
 * Shows what a stage of the road pays: its items, the leader and, if the row names one, a hallow.
 * The view calls `show` on each selection; the state comes from comparing the row with the
 * leader's stage and from the server's record. The component sends nothing itself, as the view
 * attaches the claim to its two buttons. On closing, `rest` must end a fade that may still run.
 */
import { Component, type Label, type Node, stopTweens, tween } from '#engine'
import { TplType } from '#game/base/tpl/TplType'
import type { SpineEffect } from '#game/base/ui/comp/SpineEffect'
import { GridTool } from '#game/base/util/grid/GridTool'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { UITool } from '#game/base/util/tool/UITool'
import { Game } from '#game/Game'
import { skinInUse, skinModel } from '../skins'
import type { RoadStageRow } from './rows'

/** What waits at the end of a stage of the road: items, and perhaps a hallow. */
export class RoadPrize extends Component {
  btnGet!: Node
  /** Claims like the button, on the hallow that waits. */
  btnHallow!: Node
  labTip!: Label
  /** One item each. */
  places!: Node[]
  hallowNode!: Node
  leader!: SpineEffect
  hallow!: SpineEffect

  show(row: RoadStageRow, appear: boolean): void {
    const { stageId, srvData } = Game.play.masterLu
    const current = row.id === stageId
    // Ready needs the leader's own stage, with its tasks finished and its reward still open.
    const ready = current && !!srvData?.finish && !srvData.gotReward
    this.btnGet.active = this.btnHallow.active = ready
    this.labTip.node.active = !ready
    this.labTip.string =
      row.id > stageId
        ? '请先完成上阶段所有任务'
        : current
          ? '完成本阶段所有任务，获得阶段奖励'
          : '已完成该阶段所有任务'
    // Items can be paid before the stage's reward is claimed, so they have a flag of their own.
    const paid = row.id < stageId || (current && !!srvData?.gotNormalReward)
    const items = paid ? [] : ItemTool.splitStr2Arr(row.rwd)
    this.places.forEach((place, i) => {
      // Places beyond the number of items are hidden; once paid the list is empty, so every place
      // is.
      const item = items[i]
      place.active = !!item
      if (!item) return
      GridTool.addItemGrid(item, place).hideBg()
      UITool.showSpineEffect(place, ready ? 'ui/master/lu/kelingquzhuangtai' : null, true, 0, -5)
    })
    this.leader.url = skinModel(skinInUse())
    this.showHallow(row)
    if (appear) this.fadeIn()
  }

  private showHallow({ activeSq }: RoadStageRow): void {
    const row = activeSq ? Game.tpl.getInfo(TplType.Hallow, activeSq) : null
    this.hallowNode.active = !!row
    // Without a hallow its node is hidden, and the effect is left untouched.
    if (!row) return
    this.hallow.init({ loop: true, defaultAnimation: 'idle' })
    // A model made for this use goes first; otherwise the hallow's battle model is shown.
    this.hallow.url = row.sModel ? `ui/master/hallow/${row.sModel}` : `${row.model}/battle`
  }

  private fadeIn(): void {
    const { node } = this
    // An earlier fade would go on changing the opacity alongside the new one.
    stopTweens(node)
    node.opacity = 0
    tween(node).to(0.2, { opacity: 120 }).to(0.05, { opacity: 255 }).start()
  }

  /** Ends the entrance. */
  rest(): void {
    stopTweens(this.node)
    // A fade that is cut short would leave the node partly transparent.
    this.node.opacity = 255
  }
}
