/*
 * Draws one chest of a chapter with its goal, its prizes and the one sign or button that fits its
 * state. Claiming sends the chest's id to the server and leaves the cell as it is until new data
 * is set. Going on closes the window and may lead to the chapter's map.
 */
import { type Label, type Node, TouchType } from '#engine'
import type { ItemRecord } from '#game/base/data/bag/records'
import type { SweetChestRow } from '#game/base/data/wild/sweetMapRows'
import { MsgSrvWild } from '#game/base/msg/MsgDef'
import { Cell } from '#game/base/ui/comp/Cell'
import type { FullList } from '#game/base/ui/comp/FullList'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { Game } from '#game/Game'
import { FsmRewardMan } from './FsmRewardMan'
import type { ChestArgs } from './FsmRewardView'

/** A chest, and the stars that open it. */
export class FsmRewardCell extends Cell<ChestArgs & { isYes: boolean; tpl: SweetChestRow }> {
  labGoal!: Label
  /** The stars that the player has. */
  labStar!: Label
  labEnd!: Label
  rewards!: FullList<{ data: ItemRecord }>
  got!: Node
  btnGet!: Node
  btnGo!: Node

  onLoad(): void {
    this.btnGet.on(TouchType.End, this.onTouchGet, this)
    this.btnGo.on(TouchType.End, this.onTouchGo, this)
  }

  override updateData(): void {
    const { chapterMap, isYes, tpl } = this.data
    const ready = chapterMap.star >= tpl.star
    this.labGoal.string = `本章达到${tpl.star}个星级目标(`
    this.labStar.string = String(chapterMap.star)
    // Green also for a claimed chest, whatever the star count says.
    this.labStar.node.color = isYes || ready ? '#39A248' : '#A23948'
    this.labEnd.string = `/${tpl.star})`
    // Exactly one of the three is on: `got` once claimed, `btnGet` with enough stars, `btnGo`
    // otherwise.
    this.got.active = isYes
    this.btnGet.active = !isYes && ready
    this.btnGo.active = !isYes && !ready
    this.rewards.datas = ItemTool.splitStr2Arr(tpl.reward).map(data => ({ data }))
  }

  private onTouchGet(): void {
    Game.msg.sendSrv(MsgSrvWild.FsmBoxReceiveReq, { tid: this.data.tpl.id })
  }

  private onTouchGo(): void {
    const { goType, chapterMap } = this.data
    FsmRewardMan.getIns().close()
    // Whoever came from the map is back on it once the window closes. From the list of chapters,
    // the chapter is set first and then the first tab is selected.
    if (goType !== 2) return
    Game.data.findSweetMapData.chapterOpen = chapterMap.chapter
    Game.play.findSweetMap.ui?.setSelectIdex(0)
  }
}
