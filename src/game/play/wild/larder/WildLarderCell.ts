import { type Label, type Node, TouchType } from '#engine'
import type { LarderFloorRow } from '#game/base/data/wild/larderRows'
import { MsgSrvWild } from '#game/base/msg/MsgDef'
import { slideIn } from '#game/base/ui/comp/entrance'
import type { FullList } from '#game/base/ui/comp/FullList'
import { ListCell } from '#game/base/ui/comp/ListCell'
import { Handler } from '#game/base/util/Handler'
import { Game } from '#game/Game'
import { BuyNumToFunctionMan } from '../../buyNumToFunction/BuyNumToFunctionMan'
import type { WildPrize } from '../WildPrizeCell'
import { LarderFloorInfoMan } from './LarderFloorInfoMan'
import { floorPrizes, lineUpFor } from './towers'

export interface LarderFloor {
  tower: number
  tpl: LarderFloorRow
  /** The highest floor that the player passed. */
  passed: number
}

/** A floor: to fight for, to sweep while it is the highest one passed, or still locked. */
export class WildLarderCell extends ListCell<LarderFloor> {
  labFloor!: Label
  rewards!: FullList<WildPrize>
  btnInfo!: Node
  btnChallenge!: Node
  btnSweep!: Node
  passed!: Node
  locked!: Node
  dotSweep!: Node

  private get state() {
    return Game.data.wildLarderData
  }

  onLoad(): void {
    const { btnInfo, btnChallenge, btnSweep, locked } = this
    btnInfo.on(TouchType.End, () => {
      const { tower: type, tpl } = this.data
      LarderFloorInfoMan.getIns().open({ type, floor: tpl.level })
    })
    btnChallenge.on(TouchType.End, () => this.whenFree(() => this.challenge()))
    btnSweep.on(TouchType.End, () => this.whenFree(() => this.sweep()))
    locked.on(TouchType.End, () => Game.play.notice.showToast({ text: '请先通关前面的楼层' }))
  }

  override updateData(): void {
    const { tower, tpl, passed } = this.data
    const { level } = tpl
    this.labFloor.string = String(tpl.id)
    this.rewards.datas = floorPrizes(tower, level, level > passed)
    this.btnChallenge.active = level === passed + 1
    this.btnSweep.active = level === passed
    this.passed.active = level < passed
    this.locked.active = level > passed + 1
    this.dotSweep.active = this.state.getSweepNum(tower) > 0
  }

  /** Nobody disturbs a team that climbs by itself. */
  private whenFree(act: () => void): void {
    if (this.state.getWower(this.data.tower)?.autoStatus.autoing) Game.play.notice.showToast({ text: '正在挑战中' })
    else act()
  }

  private challenge(): void {
    const { tower, tpl } = this.data
    lineUpFor(tower, tpl.level, () => this.ask(false))
  }

  /** Whoever has no sweep left is offered one first; the server takes its price with the sweep. */
  private sweep(): void {
    const { tower } = this.data
    if (this.state.getSweepNum(tower) > 0) this.ask(true)
    else
      BuyNumToFunctionMan.getIns().open({
        funId: this.state.getFunctionOpenNum(tower),
        canBuyNum: this.state.getCanBuyNum(tower),
        callback: new Handler(() => this.ask(true)),
      })
  }

  private ask(mop: boolean): void {
    const { tower: type, tpl } = this.data
    Game.msg.sendSrv(MsgSrvWild.LarderChallengeReq, { type, floor: tpl.level, mop, auto: false })
  }

  override appear(delay: number): void {
    slideIn(this, delay)
  }
}
