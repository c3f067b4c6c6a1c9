/*
 * Connects the journey's messages with its data and windows. Each message changes
 * `findSweetMapData` before a window is redrawn. The handlers of `FightModeMan` are spread in
 * first, and `takeFight` later yields the record of the fight for the result window. A chapter
 * message redraws nothing unless the number of its chests changed; what a fight altered becomes
 * visible with `fought`.
 */
import { MsgCliFunc, MsgSrvWild } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import type { SweetChapter } from '#game/base/rules/sweetMap'
import { UIExclude, UIZindex } from '#game/base/ui/UIDef'
import { FuncId } from '#game/base/util/def/FuncId'
import { Game } from '#game/Game'
import { FightModeMan } from '../../battle/FightModeMan'
import { BattleLoseMan } from '../../battle/lose/BattleLoseMan'
import { FindSweetMapWinMan } from '../../battle/win/FindSweetMapWinMan'
import type { FindSweetMapView } from './FindSweetMapView'
import { FsmRewardMan } from './FsmRewardMan'
import { FsmSweepingFillStarMan } from './FsmSweepingFillStarMan'
import type { SweetMapResult } from './messages'

const funcId = FuncId.FindSweetMap
/**
 * A chapter that isn't known yet, or has no `boxMap`, counts as 0.
 */
const chests = (chapter: SweetChapter | undefined) => Object.keys(chapter?.boxMap ?? {}).length

/** The journey after scents: its window, its fights, and what the server says about them. */
export class FindSweetMapMan extends FightModeMan<FindSweetMapView> {
  protected readonly fights = { funcId }

  override initUIInfo(): void {
    this.uiInfo = {
      prefab: 'wild/findSweetMap/FindSweetMap',
      funcId,
      zIndex: UIZindex.Z1,
      exclude: UIExclude.E01,
      bottomBar: false,
      soundName: 'open_xunxiangzhilv',
    }
  }

  override getHandlers(): MsgHandlers {
    return {
      ...super.getHandlers(),
      [MsgCliFunc.Init]: () => Game.data.findSweetMapData.showDot(),
      [MsgCliFunc.Open]: ({ funcId }) => {
        // This `funcId` is the one in the message and hides the constant of the same name.
        if (funcId === FuncId.SpicesMaking) Game.data.findSweetMapData.showDot()
      },
      [MsgSrvWild.FsmChapterDataRec]: ({ data }) => this.chapterChanged(data),
      [MsgSrvWild.FsmLevelsChallengeRec]: result => this.fought(result),
      [MsgSrvWild.FsmSweepingRec]: body => {
        Game.data.findSweetMapData.updateSweeping(body)
        this.refresh()
      },
    }
  }

  /** Every page stays where the player is. */
  refresh(): void {
    if (!this.openView) return
    const sweeping = FsmSweepingFillStarMan.getIns().openView
    sweeping?.setSelect(sweeping.tab.selectIndex)
    // The index doesn't change, but `setSelectIdex` opens the page anew, and that is what brings
    // in the new data.
    this.openView.setSelectIdex(this.openView.tab.selectIndex)
  }

  override open(param: null = null): void {
    super.open(param)
    const { findSweetMapData } = Game.data
    // Each opening starts from the chapter in the record again, whatever chapter card was chosen
    // before.
    findSweetMapData.chapterOpen = findSweetMapData.data.chapterOpen
  }

  /** Whoever opened a chest sees it at once; new stars show with the result of their fight. */
  private chapterChanged(data: SweetChapter): void {
    const { findSweetMapData } = Game.data
    // Has to be compared before `updateOneChapter` takes in the new data, or the old count would
    // be lost. Going from 1 chest to 2 counts as claimed; a chapter where only the stars changed
    // returns early below.
    const claimed = chests(data) !== chests(findSweetMapData.data.chapterMap[data.chapter])
    findSweetMapData.updateOneChapter({ data })
    if (!claimed) return
    FsmRewardMan.getIns().openView?.updateAll({ chapterMap: data, goType: findSweetMapData.goType! })
    this.openView?.refreshChapter(data)
  }

  private fought(result: SweetMapResult): void {
    const { win, reward, challenge } = result
    // Taken before the branch, so a lost fight gives up its record just as a won one does.
    const play = this.takeFight()
    Game.data.findSweetMapData.updateAll(result)
    if (!win) {
      BattleLoseMan.getIns().open({ funcId, play })
      return
    }
    FindSweetMapWinMan.getIns().open({ funcId, reward, play, challenge })
    // Page 0 is the map; it is opened anew, so a win also leads back from the chapter list.
    this.openView?.setSelectIdex(0)
  }
}
