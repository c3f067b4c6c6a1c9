/*
 * Shows how far the current grade of a hallow is refined, and asks the server for one refining per
 * call of its button. show stores the hallow and the price that refining later reads, so a press
 * before it does nothing. Progress isn't counted here; it moves when show is called again with the
 * changed record.
 */
import { Component, type Label } from '#engine'
import type { ItemRecord } from '#game/base/data/bag/records'
import type { HallowRecord } from '#game/base/data/master/records'
import { MsgSrvPlayer } from '#game/base/msg/MsgDef'
import { hallowGrade } from '#game/base/rules/hallows'
import type { FullList } from '#game/base/ui/comp/FullList'
import type { ProgressBar } from '#game/base/ui/comp/ProgressBar'
import { type Cost, ownedOf } from '#game/base/util/cell/costs'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { Game } from '#game/Game'
import { GetWayMan } from '../../bag/getWay/GetWayMan'
import type { HallowLongPressBtn } from './HallowLongPressBtn'

/** Raises a hallow's grade, refining by refining. */
export class RefiningPanel extends Component {
  button!: HallowLongPressBtn
  progress!: ProgressBar
  labProgress!: Label
  costs!: FullList<Cost>
  private hallow: HallowRecord | null = null
  private price: ItemRecord[] = []

  onLoad(): void {
    this.button.singleClickFunc = this.button.longPressFunc = () => this.refining()
  }

  show(hallow: HallowRecord): void {
    this.hallow = hallow
    const row = hallowGrade(Game.tpl, hallow.type, hallow.grade)
    // With 10 per refining, 3 times done and a total of 100, this gives 30/100 and a bar at 0.3.
    const done = row ? row.per * hallow.times : 0
    this.price = ItemTool.splitStr2Arr(row?.cost)
    this.node.active = !!row && done < row.total
    // The price is already empty by now, so refining stops as well.
    if (!row) return
    this.labProgress.string = `${done}/${row.total}`
    this.progress.progress = done / row.total
    this.costs.datas = this.price
  }

  private refining(): void {
    if (!this.hallow || !this.price.length) return
    // An item without a number counts as one.
    const short = this.price.find(item => ownedOf(item) < (item.num ?? 1))
    if (short) {
      // Ends the long press, which would otherwise open the window again at each further call; the
      // next touch makes it active again.
      this.button.isActive = false
      GetWayMan.getIns().open(ItemTool.getData(short))
    } else Game.msg.sendSrv(MsgSrvPlayer.HallowRefiningReq, { type: this.hallow.type })
  }
}
