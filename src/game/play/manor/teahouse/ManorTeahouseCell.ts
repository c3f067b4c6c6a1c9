/*
 * Draws one mission of the teahouse in one of three states: waiting for heroes, heroes out with a
 * clock and a hurry fee, or reward ready. updateData sets up the state, then the window calls tick
 * every second and showPrice when the player's means change.
 */
import { type Label, type Node, TouchType, tween } from '#engine'
import { ManorTaskType } from '#game/base/data/manor/ManorEnum'
import { newsFor } from '#game/base/data/manor/ManorTeahouseData'
import { MsgSrvManor } from '#game/base/msg/MsgDef'
import { startedHours } from '#game/base/rules/missions'
import { bodyOf } from '#game/base/ui/comp/entrance'
import type { CostCell1 } from '#game/base/util/cell/CostCell1'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { TimeTool } from '#game/base/util/tool/TimeTool'
import { Game } from '#game/Game'
import { GetWayMan } from '../../bag/getWay/GetWayMan'
import { MissionCell } from './ManorTeahouseLookCell'
import { ManorTeahouseTaskMan } from './ManorTeahouseTaskMan'
import { globalItem, type Mission, restTime } from './missions'

const HURRY = 80003
const OUT_OF_SIGHT = 2000

export class ManorTeahouseCell extends MissionCell<Mission> {
  cost!: CostCell1
  btnSend!: Node
  btnReceive!: Node
  countdown!: Node
  titleTip!: Label
  btnSpeed!: Node
  speedCost!: CostCell1
  /** Stamped on when heroes leave. */
  stamp!: Node
  /** Those that the shown fee is for. */
  private hours = 0

  onLoad(): void {
    this.btnSend.on(TouchType.End, this.send, this)
    this.btnReceive.on(TouchType.End, () => this.claim())
    this.btnSpeed.on(TouchType.End, () => this.claim(1))
    this.speedCost.clickEnabled = false
    this.speedCost.typeStr = '{s0}加速'
  }

  override updateData(): void {
    const { type, tpl } = this.data
    this.showMission(tpl)
    this.node.x = 0
    // leave() turns the stamp on and doesn't turn it off, so a cell that gets new data must clear
    // it.
    this.stamp.active = false
    this.cost.node.active = this.btnSend.active = type === ManorTaskType.No
    this.btnReceive.active = type === ManorTaskType.Has
    this.countdown.active = type === ManorTaskType.NoHas
    this.showPrice()
    this.tick()
  }

  /** The clock of a mission that heroes are out on; the fee falls with every hour. */
  tick(): void {
    if (this.data.type !== ManorTaskType.NoHas) return
    const hours = startedHours(restTime(this.data))
    // Rounded up, so 400 ms left still reads as 1 second.
    this.titleTip.string = TimeTool.getCdTimeStrBySec(Math.ceil(restTime(this.data) / 1000))
    // The fee depends on started hours alone, so it is redrawn only when their count differs from
    // the one last priced.
    if (hours !== this.hours) this.showPrice()
  }

  /** Of going, or of hurrying home. */
  showPrice(): void {
    const { type, tpl } = this.data
    if (type === ManorTaskType.No) {
      this.cost.data = ItemTool.splitStr2Arr(tpl.ins)[0]!
      this.cost.showColor()
    } else if (type === ManorTaskType.NoHas) {
      const fee = globalItem(HURRY)
      this.hours = startedHours(restTime(this.data))
      // Works on a copy, so `fee` keeps its unit price: 20 an hour with 3 started hours asks for
      // 60.
      this.speedCost.data = { ...fee, num: fee.num! * this.hours }
      this.speedCost.showColor()
    }
  }

  private send(): void {
    const { tpl } = this.data
    // If the mission needs 30, a value of 30 opens the choice of heroes, while 29 leads to the
    // ways of getting more.
    if (Game.data.manorData.getinformationValueNum() >= newsFor(tpl)) ManorTeahouseTaskMan.getIns().open({ tpl })
    else GetWayMan.getIns().toGetWay(ItemTool.getData(ItemTool.splitStr2Arr(tpl.ins)[0]!))
  }

  private claim(type?: 1): void {
    // The two buttons that lead here show only while heroes are out or back, hence `accepted` is
    // taken as present.
    const idHex = this.data.accepted!._idHex
    Game.msg.sendSrv(MsgSrvManor.ManorTeahouseOneRewardReq, type ? { idHex, type } : { idHex })
  }

  /** The heroes are off: a stamp, and the mission slides away. */
  leave(next: () => void): void {
    const { stamp } = this
    stamp.active = true
    stamp.scale = 2.4
    tween(stamp).to(0.18, { scale: 1 }).start()
    // The slide waits until the 0.18 s stamp has landed and ends at 0.8 s. x goes back to 0 only
    // after `next`, so the old mission doesn't jump back into view before the list is renewed.
    tween(bodyOf(this)!).delay(0.5).to(0.3, { x: OUT_OF_SIGHT }).call(next).set({ x: 0 }).start()
  }
}
