/*
 * Sets up the tournament window and takes in what the server sends about the tournament. Answers
 * are first written to Game.data.SportsData.Classic and then announced by a client message, so
 * listeners find the new data in place. Messages that bear on the dot have it worked out again
 * instead. An invitation opens one of two small windows, depending on the rank.
 */
import { MsgCliClassic, MsgCliFunc, MsgSrvClassic } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import { UIZindex } from '#game/base/ui/UIDef'
import { UIMan } from '#game/base/ui/UIMan'
import { FuncId } from '#game/base/util/def/FuncId'
import { Game } from '#game/Game'
import { onTasks } from '#game/play/task/onTasks'
import { ClassicInvitationMan } from './ClassicInvitationMan'
import { ClassicNoticeMan } from './ClassicNoticeMan'
import { ClassicTool } from './ClassicTool'
import type { ClassicView } from './ClassicView'

/** The elite tournament: its window, and what the server says about it. */
export class ClassicMan extends UIMan<ClassicView> {
  override initUIInfo(): void {
    this.uiInfo = { prefab: 'sports/Classic', funcId: FuncId.SportClassic, zIndex: UIZindex.Z1, bottomBar: false }
  }

  override getHandlers(): MsgHandlers {
    // Looked up anew in every handler instead of being kept from the time the handlers are made.
    const classic = () => Game.data.SportsData.Classic
    return {
      [MsgCliFunc.Init]: () => classic().showDot(),
      [MsgCliFunc.Open]: ({ funcId }) => {
        if (funcId === FuncId.SportClassic) classic().showDot()
      },
      ...onTasks(
        funcId => funcId === FuncId.SportClassicT1 || funcId === FuncId.SportClassicT2,
        () => classic().showDot(),
      ),
      [MsgSrvClassic.ClassicDataRec]: ({ data }) => {
        // Since the last look a round was fought.
        const moved = classic().data && classic().data!.round !== data.round
        classic().data = data
        this.sendCli(MsgCliClassic.InitData)
        if (moved) ClassicTool.openGuessTips()
      },
      [MsgSrvClassic.ClassicStep]: step => {
        classic().updateStep(step)
        this.sendCli(MsgCliClassic.ClassicChange)
      },
      [MsgSrvClassic.ClassicDotRec]: waits => {
        classic().waits = waits
        classic().showDot()
      },
      [MsgSrvClassic.ClassicGiftRec]: ({ gift }) => {
        classic().gift = gift
        this.sendCli(MsgCliClassic.GiftData)
      },
      [MsgSrvClassic.ClassicInvitation]: ({ rank }) => {
        // Rank 0 means no invitation: the player is told when the match begins instead.
        if (rank) ClassicInvitationMan.getIns().open({ rank })
        else ClassicNoticeMan.getIns().open({ time: classic().GetSeasonTime().matchTime })
      },
    }
  }
}
