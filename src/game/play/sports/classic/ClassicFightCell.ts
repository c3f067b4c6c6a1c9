/*
 * Draws one tournament fight with its two sides and offers what its state allows: guessing,
 * waiting, or watching the replay and its statistics. The lists of heads, names, crowns and
 * buttons run in parallel, index 0 for side 1 and index 1 for side 2. Touch listeners are set once
 * on load and read the cell's data when tapped, while updateData redraws everything for each new
 * fight.
 */
import { type Label, type Node, TouchType } from '#engine'
import { MsgSrvBattle, MsgSrvClassic } from '#game/base/msg/MsgDef'
import { riseIn } from '#game/base/ui/comp/entrance'
import { ListCell } from '#game/base/ui/comp/ListCell'
import { UITool } from '#game/base/util/tool/UITool'
import { Game } from '#game/Game'
import { BattleStatMan } from '../../battle/stat/BattleStatMan'
import type { PlayerHeadCell } from '../../player/PlayerHeadCell'
import type { ClassicFight } from '../messages'

export interface ShownFight {
  fight: ClassicFight
  /** Whom the player expects to win. */
  side?: 1 | 2
  /** It can still be guessed, and what others think: shares of a hundred. */
  votes?: readonly [number, number]
}

const SELECTION = 6
const knockOut = ['64强赛', '32强赛', '16强赛', '8强赛', '半决赛', '决赛']
/**
 * Rounds up to 6 are the selection. Round 7 takes index 0, the last 64, round 12 takes index 5,
 * the final, and anything later gives an empty name.
 */
const roundName = (round: number): string => (round > SELECTION ? (knockOut[round - SELECTION - 1] ?? '') : '选拔赛')

/** A fight of the tournament: to guess, to wait for, or to watch again. */
export class ClassicFightCell extends ListCell<ShownFight> {
  labRound!: Label
  heads!: PlayerHeadCell[]
  names!: Label[]
  crowns!: Node[]
  btnGuess!: Node[]
  guessed!: Node[]
  votes!: Label[]
  waiting!: Node
  btnPlay!: Node
  btnStat!: Node

  onLoad(): void {
    // A function rather than a value, so that a tap uses the fight shown now and not the one from
    // when the cell was loaded.
    const replayUid = () => this.data.fight.uid
    this.btnPlay.on(TouchType.End, () => Game.msg.sendSrv(MsgSrvBattle.VideoReq, { replayUid: replayUid() }))
    this.btnStat.on(TouchType.End, () => BattleStatMan.getIns().openById(replayUid()))
    for (const [index, button] of this.btnGuess.entries())
      button.on(TouchType.End, () =>
        Game.msg.sendSrv(MsgSrvClassic.ClassicGuessReq, { uid: replayUid(), side: index ? 2 : 1 }),
      )
  }

  override updateData(): void {
    const { fight, side, votes } = this.data
    const { winner, replay, sides, round } = fight
    this.labRound.string = roundName(round)
    for (const [index, base] of sides.entries()) {
      // Sides count from 1 and the index from 0. With winner 2, index 0 is grayed and index 1 gets
      // the crown.
      const [won, mine] = [winner === index + 1, side === index + 1]
      this.heads[index]!.node.active = !!base
      // A side may have no player: its head is hidden and keeps its old data, and the name tells
      // of a bye.
      if (base) this.heads[index]!.data = { base }
      // Without a winner neither head is gray.
      UITool.setNodeGray(this.heads[index]!.node, !!winner && !won)
      this.names[index]!.string = base?.name ?? '轮空'
      this.crowns[index]!.active = won
      // Guessing needs votes, which mark a fight as open, and no side chosen yet.
      this.btnGuess[index]!.active = !!votes && !side
      this.guessed[index]!.active = mine
      this.votes[index]!.string = votes ? `${votes[index]}%` : ''
    }
    this.waiting.active = !winner
    this.btnPlay.active = this.btnStat.active = replay
  }

  override appear(delay: number): void {
    riseIn(this, delay)
  }
}
