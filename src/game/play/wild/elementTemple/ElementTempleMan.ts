/*
 * Routes messages to the temple's state and windows. A data message changes `elementTempleData`
 * first and redraws afterwards, because the views read their numbers from there. A fight comes in
 * two messages: `PlayRec` leaves the record with the room's manager, and the challenge result
 * picks it up for the win or lose window. News about one room redraws just the room window, while
 * attempts appear in both windows and go through `refresh`.
 */
import { MsgCliFunc, MsgCliSocket, MsgSrvBattle, MsgSrvBuy, MsgSrvWild } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import { UIExclude, UIZindex } from '#game/base/ui/UIDef'
import { UIMan } from '#game/base/ui/UIMan'
import { FuncId } from '#game/base/util/def/FuncId'
import { Game } from '#game/Game'
import { BattleLoseMan } from '../../battle/lose/BattleLoseMan'
import { BattleWinMan } from '../../battle/win/BattleWinMan'
import { ElementTempleCopyMan } from './ElementTempleCopyMan'
import type { ElementTempleView } from './ElementTempleView'

/** The element temple: its window, and what the server says about its rooms. */
export class ElementTempleMan extends UIMan<ElementTempleView> {
  override initUIInfo(): void {
    this.uiInfo = {
      prefab: 'wild/elementTemple/ElementTemple',
      funcId: FuncId.ElementTemple,
      zIndex: UIZindex.Z1,
      exclude: UIExclude.E01,
      bottomBar: false,
    }
  }

  override getHandlers(): MsgHandlers {
    // Both are looked up when a message arrives, not when this table is built.
    const state = () => Game.data.elementTempleData
    const room = () => ElementTempleCopyMan.getIns()
    return {
      [MsgCliFunc.Init]: () => state().showDot(),
      [MsgCliFunc.Open]: ({ funcId }) => {
        if (funcId === FuncId.ElementTemple) state().showDot()
      },
      [MsgCliSocket.Close]: () => room().forget(),
      [MsgSrvWild.ElementTempleChallengeRec]: ({ win, funcId, reward }) => {
        const { play } = room()
        if (win) BattleWinMan.getIns().open({ funcId, reward, play })
        else BattleLoseMan.getIns().open({ funcId, play })
        // Comes after `play` was read. If the record stayed, opening the room again would start a
        // fight that is already settled.
        room().forget()
      },
      [MsgSrvWild.ElementTemplePartDataRec]: body => {
        state().updateOneData(body)
        this.refresh()
      },
      [MsgSrvWild.ElementTempleOneDataRec]: body => {
        state().updateOneCopyData(body)
        room().refresh()
      },
      [MsgSrvBuy.butNumToFinctionRec]: ({ funcId, playTimes }) => {
        // Purchases for other functions are announced by this same message.
        if (funcId !== FuncId.ElementTemple) return
        state().updatePlayTimes(playTimes)
        this.refresh()
      },
      [MsgSrvBattle.PlayRec]: body => room().playRec(body),
    }
  }

  refresh(): void {
    this.openView?.updateAll()
    ElementTempleCopyMan.getIns().refresh()
  }
}
