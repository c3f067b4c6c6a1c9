import { TplType } from '#game/base/tpl/TplType'
import { Game } from '#game/Game'
import { type StarCondition, starConditions } from '../../wild/findSweetMap/stars'
import type { BattleResultArgs } from '../over/ResultView'
import { BattleWinView } from './BattleWinView'

type Args = BattleResultArgs & { challenge: readonly number[] }

/** Also tells which stars were earned. */
export class FindSweetMapWinView extends BattleWinView<Args> {
  conditions!: StarCondition[]

  override onOpen(args: Args): void {
    super.onOpen(args)
    this.ResetFuncPaenl()
  }

  /** Without its fight nobody knows the checkpoint: only what was met can be named, unmarked. */
  private ResetFuncPaenl(): void {
    const { play, challenge } = this.args!
    const row = play && Game.tpl.getInfo(TplType.FindSweetMapChapterCheckpoint, play.story.level!)
    const states = row ? starConditions(row.challengeID, challenge) : starConditions(challenge.join(':'), [])
    for (const [index, line] of this.conditions.entries()) {
      const state = states[index]
      line.node.active = !!state?.text
      if (state) line.show(state)
    }
  }
}
