/*
 * Fills a list with a stage's conditions and marks each as open, met or achieved.
 * `setChallengeInfo` has to run first, since `setPositionData` walks the lines that it made and
 * judges them against a team.
 */
import { Component } from '#engine'
import type { Team } from '#game/base/data/position/PositionData'
import { TplType } from '#game/base/tpl/TplType'
import type { FullList } from '#game/base/ui/comp/FullList'
import { Game } from '#game/Game'
import type { ChallengeArgs } from './args'
import { ChallengeTool } from './ChallengeTool'
import { type ChallengeLine, ChallengeState, type PositionChallengeCell } from './PositionChallengeCell'

/** What the stage asks for beside a victory, and which of it the line-up meets. */
export class PositionChallenge extends Component {
  challengeList!: FullList<ChallengeLine>

  setChallengeInfo({ ids, activate = [] }: ChallengeArgs): void {
    // One number and a colon-separated string both work: `12:15` gives lines for 12 and 15. An id
    // without a table row gives none.
    this.challengeList.datas = String(ids)
      .split(':')
      .map(id => Number.parseInt(id, 10))
      .flatMap(id => {
        const tpl = Game.tpl.getInfo(TplType.MissionChallenge, id)
        const state = activate.includes(id) ? ChallengeState.Achieved : ChallengeState.Open
        return tpl ? [{ tpl, activate: state }] : []
      })
  }

  setPositionData(team: Team): void {
    for (const [index, line] of this.challengeList.datas.entries()) {
      // An achieved condition stays so, whatever the team looks like now.
      if (line.activate === ChallengeState.Achieved) continue
      line.activate = ChallengeTool.checkPrePass(team, line.tpl) ? ChallengeState.Met : ChallengeState.Open
      ;(this.challengeList.getCell(index) as PositionChallengeCell | null)!.activate = line.activate
    }
  }
}
