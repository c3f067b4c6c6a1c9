import { MsgCliFunc, MsgCliSocket, MsgSrvBattle, MsgSrvDailyCopy } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import { UIExclude } from '#game/base/ui/UIDef'
import { UIMan } from '#game/base/ui/UIMan'
import { FuncId } from '#game/base/util/def/FuncId'
import { Game } from '#game/Game'
import { VideoType } from '../battle/BattleDef'
import { BattleLoseMan } from '../battle/lose/BattleLoseMan'
import type { BattleRecord } from '../battle/record'
import { BattleWinMan } from '../battle/win/BattleWinMan'
import type { DailyCopyView } from './DailyCopyView'

const BAR_TAB = 6

/** The daily dungeons: their window, their fights, and what the server says about them. */
export class DailyCopyMan extends UIMan<DailyCopyView> {
  /** A fight that is not settled yet. */
  private record: BattleRecord | null = null

  override initUIInfo(): void {
    this.uiInfo = {
      prefab: 'dailyCopy/DailyCopy',
      funcId: FuncId.DailyCopy,
      exclude: UIExclude.E11,
      musicName: 'bgm_ui_wild',
    }
  }

  override getHandlers(): MsgHandlers {
    return {
      [MsgCliSocket.Close]: () => {
        this.record = null
      },
      [MsgSrvDailyCopy.DailyCopyDataRec]: body => {
        Game.data.dailyCopyData.data = body
        this.openView?.updateAll()
      },
      [MsgSrvDailyCopy.DailyCopyOneDataRec]: body => {
        Game.data.dailyCopyData.updateData(body)
        this.ui?.updateAll()
      },
      [MsgSrvDailyCopy.DailyCopyChallengeRec]: ({ win, reward }) => {
        const [funcId, play] = [FuncId.DailyCopy, this.record]
        if (win) BattleWinMan.getIns().open({ funcId, reward, play })
        else BattleLoseMan.getIns().open({ funcId, play })
        this.record = null
      },
      [MsgSrvBattle.PlayRec]: ({ funcId, play }) => this.playRec(funcId, play),
      [MsgCliFunc.Init]: () => Game.data.dailyCopyData.showDot(),
    }
  }

  /** `tab`: the dungeon's place among the tabs. */
  override open(tab: number | null = null): void {
    super.open(tab)
    if (this.opened || this.opening) Game.play.bottomBar.selectType(BAR_TAB)
  }

  override onOpen(): void {
    super.onOpen()
    this.checkBattle()
  }

  private playRec(funcId: number, play: BattleRecord): void {
    if (Number(funcId) !== FuncId.DailyCopy) return
    this.record = play
    this.checkBattle()
  }

  private checkBattle(): void {
    const { opened, record } = this
    if (opened && record) Game.play.battle.open({ play: record, funcId: FuncId.DailyCopy, videoType: VideoType.Live })
  }
}
