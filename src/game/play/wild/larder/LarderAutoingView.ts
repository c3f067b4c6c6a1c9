/*
 * Follows an automatic climb in one tower: the floors done, the prizes won, and the enemies of the
 * present wave. A new status for this tower replaces the one from opening and redraws everything,
 * while news of a wave redraws only the wave and its enemies. Both are ignored while the window is
 * closed. The gear turns from opening to closing and says nothing about progress.
 */
import { type Label, type Node, stopTweens, tween } from '#engine'
import { MsgCliWild, MsgSrvWild } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import type { FullList } from '#game/base/ui/comp/FullList'
import type { List } from '#game/base/ui/comp/List'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import type { CellItem } from '#game/base/util/grid/ItemGridCell'
import { HeroTool } from '#game/base/util/tool/HeroTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'
import type { WildPrize } from '../WildPrizeCell'
import type { LarderAutoStatus } from './messages'
import { floorPrizes } from './towers'

/** The tower's passed floor says more than the status. */
const UNKNOWN = -1
/** For one turn of the gear. */
const TURN = 4

export interface AutoingArgs {
  /** The tower. */
  type: number
  autoStatus: LarderAutoStatus
}

/** How far the teams have got that climb a tower by themselves. */
export class LarderAutoingView extends UIView<AutoingArgs> {
  gear!: Node
  labStart!: Label
  labCurrent!: Label
  labPassed!: Label
  labWave!: Label
  enemies!: FullList<CellItem | null>
  rewards!: FullList<WildPrize>
  won!: List<WildPrize>
  labNone!: Node
  btnStop!: Node
  btnClose!: Node
  private args!: AutoingArgs

  override getHandlers(): MsgHandlers {
    return {
      [MsgCliWild.AutoChallengeUpdateRec]: ({ autoStatus }) => {
        // Statuses of other towers are dropped. An unknown status can thus come in through
        // `onOpen`, but the first one accepted here replaces it.
        if (!this.opened || autoStatus.type !== this.args.type) return
        // A new object is made, so the one handed over by the opener stays as it was.
        this.args = { ...this.args, autoStatus }
        this.updateAll()
      },
      [MsgCliWild.AutoWareUpdateRec]: () => {
        if (this.opened) this.updateWave()
      },
    }
  }

  override onOpen(args: AutoingArgs): void {
    this.args = args
    this.gear.angle = 0
    // The angle is set back after each turn, because the target is a fixed -360 and a second turn
    // would otherwise have no way to go. Both angles look the same, so no jump is seen.
    tween(this.gear).to(TURN, { angle: -360 }).set({ angle: 0 }).repeat().start()
    this.updateAll()
  }

  override onClose(): void {
    // The tween repeats without end and has to be stopped by hand.
    stopTweens(this.gear)
  }

  /**
   * The floor being fought for, used for its prizes and its enemies. With an unknown status it is
   * the one after the last passed: 12 passed gives 13.
   */
  private get floor(): number {
    const { type, autoStatus } = this.args
    return autoStatus.type === UNKNOWN ? Game.data.wildLarderData.getPassFloor(type) + 1 : autoStatus.currentFloor
  }

  private updateAll(): void {
    const { type, autoStatus } = this.args
    const { startFloor, passFloor, reward } = autoStatus
    this.labStart.string = `开始层数:${startFloor}层`
    // Starting at 10 with 3 passed shows 13 as the present floor.
    this.labCurrent.string = `当前层数:${startFloor + passFloor}层`
    this.labPassed.string = `已通过层数:${passFloor}层`
    this.rewards.datas = floorPrizes(type, this.floor, true)
    this.won.datas = reward.items.map(data => ({ data, select: false, touchScale: false }))
    this.labNone.active = !reward.items.length
    this.updateWave()
  }

  /** Before the first news of a run that was under way already, it is in its first wave. */
  private updateWave(): void {
    const { wildLarderData } = Game.data
    // A `wareNum` of 0 counts as wave 1. Waves count from 1 and the line-ups from 0, so wave 2
    // reads index 1.
    const wave = wildLarderData.wareNum || 1
    this.labWave.string = LangTool.getStr('【正在挑战第{s0}波】', [wave])
    const lineUp = wildLarderData.getMonsterList(this.args.type, this.floor)[wave - 1]
    // Without a line-up for the wave, or when it can't be parsed, the list is emptied and doesn't
    // keep the enemies of the wave before.
    this.enemies.datas = (lineUp && HeroTool.parseEnemyInstanceStr(lineUp)?.grids.map(({ hero }) => hero)) || []
  }

  override getActions(): ClickActions {
    return [
      [this.btnClose, () => this.emitClose()],
      [this.btnStop, () => this.stop()],
    ]
  }

  /**
   * Closes right after sending, without waiting for an answer.
   */
  private stop(): void {
    Game.msg.sendSrv(MsgSrvWild.LarderCloseAutoChallengeReq, { type: this.args.type })
    this.emitClose()
  }
}
