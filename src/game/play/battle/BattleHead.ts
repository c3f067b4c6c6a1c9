/*
 * Fills the head of the battle window: names, sexes, combat power and camps of both sides, the
 * round, and the marks of a series of fights. BattleHead.show takes all this from the parsed
 * BattlePlay and clears the round, which showRound later sets as the fight goes on. Each MatchMark
 * gets its place, the current place and the winner, and chooses its own look.
 */
import { Component, type Label, type Node, stopTweens, tween } from '#engine'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'
import { FuncId } from '#game/base/util/def/FuncId'
import { LangTool } from '#game/base/util/tool/LangTool'
import type { PositionSetBindingCell } from '../position/PositionSetBindingCell'
import { PositionTool } from '../position/PositionTool'
import type { BattlePlay } from './BattlePlay'
import type { BattleStory, Side } from './record'

const ATLAS = 'img/battle/atlas/'
/** As many leaves as a strip has. */
const LEAVES = 6

/** How one fight of a series went, or that it is still to come. */
export class MatchMark extends Component {
  image!: NativeImg
  num!: Node
  win!: Node
  fail!: Node

  /** `place` and `current` count from 0. */
  show(place: number, current: number, winner: Side | undefined): void {
    // A fight that is over without a known winner counts as lost, since just side 1 makes it won.
    const won = winner === 1
    const fought = place < current
    this.num.active = !fought
    this.win.active = fought && won
    this.fail.active = fought && !won
    // With current at 1 and the first fight won, place 0 and place 1 both use 'dangqian', but
    // place 1 still shows its number; place 2 uses 'weikaishi'.
    const look = fought ? (won ? 'dangqian' : 'shibai') : place === current ? 'dangqian' : 'weikaishi'
    this.image.url = ATLAS + look
  }
}

/** Who fights whom, in which round and match. */
export class BattleHead extends Component {
  labName1!: Label
  labName2!: Label
  sex1!: NativeImg
  sex2!: NativeImg
  cp1!: Label
  cp2!: Label
  topJB1!: PositionSetBindingCell
  topJB2!: PositionSetBindingCell
  labRound!: Label
  /** The ground of the round's number. */
  nodeRound!: Node
  nodeChang!: Node
  marks!: MatchMark[]

  show(play: BattlePlay, stageName: string | null, funcId: number): void {
    const { side2 } = play.origin
    this.showRound(0)
    this.labName1.string = play.getTeamName(1)
    this.labName2.string = stageName ?? play.getTeamName(2)
    this.sex1.url = `img/base/atlas/sex${play.getTeamSex(1)}`
    this.sex2.url = `img/base/atlas/sex${play.getTeamSex(2)}`
    // The second side's sex is shown just for an opponent with a uid that isn't marked unreal.
    this.sex2.node.active = !!side2.snapshot.base.uid && !side2.snapshot.unreal
    this.cp1.string = String(play.getCP(1))
    this.cp2.string = String(play.getCP(2))
    // Camps beyond the sixth are cut off, because the strip has no leaves for them.
    for (const [side, strip] of [
      [1, this.topJB1],
      [2, this.topJB2],
    ] as const)
      strip.updateBind(PositionTool.getCampDic(play.getTeamCamps(side).slice(0, LEAVES)))
    this.showMatches(play.origin.story, funcId)
  }

  /**
   * A story without these fields counts as a single fight, for which the row of marks stays
   * hidden.
   */
  private showMatches({ playMax = 1, playIndex = 1, preWinner = [] }: BattleStory, funcId: number): void {
    this.nodeChang.active = funcId !== FuncId.Video && playMax > 1
    for (const [place, mark] of this.marks.entries()) {
      mark.node.active = place < playMax
      // playIndex counts from 1 and the marks from 0: a playIndex of 2 makes place 1 the current
      // one and place 0 already fought.
      mark.show(place, playIndex - 1, preWinner[place])
    }
  }

  /** Counts from 1; 0 before the first one. */
  showRound(round: number, roundMax = 0): void {
    const { node } = this.labRound
    this.labRound.string = round ? LangTool.getStr('第{s0}/{s1}回合', [round, roundMax]) : ''
    this.nodeRound.active = !!round
    // An earlier pop must stop before the scale is set, or it would go on changing the same value.
    stopTweens(node)
    if (!round) return
    // The text starts half as big again and settles to its normal size within a quarter of a
    // second.
    node.scale = 1.5
    tween(node).to(0.25, { scale: 1 }, 'backOut').start()
  }
}
