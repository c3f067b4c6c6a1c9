/*
 * Shows the camps a mode asks for, its recommended characters and its challenge, and hides the
 * panels it has no use for. The window calls show on opening and then the other two methods as the
 * team changes; they do nothing when the mode made no such demand.
 */
import { Component, type Node, type RichText } from '#engine'
import type { Team } from '#game/base/data/position/PositionData'
import type { NeedCamps, PositionSetArgs } from './args'
import { needsText } from './needs'
import type { PositionChallenge } from './PositionChallenge'
import { PositionTool } from './PositionTool'
import { campsOf } from './teams'

/** What a mode wants of the team: camps, characters, conditions. */
export class PositionWishes extends Component {
  needPanel!: Node
  labNeed!: RichText
  recPanel!: Node
  labRec!: RichText
  challenge!: PositionChallenge
  private needCamps: NeedCamps | null = null

  show({ needCamps, heroRec, challenge }: PositionSetArgs): void {
    // Kept because the text compares these needs with the team's camps, which change with each
    // edit.
    this.needCamps = needCamps ?? null
    this.needPanel.active = !!needCamps
    this.recPanel.active = !!heroRec
    this.labRec.string = heroRec?.des ?? ''
    this.challenge.node.active = !!challenge
    if (challenge) this.challenge.setChallengeInfo(challenge)
  }

  showNeeds({ grids }: Team): void {
    if (this.needCamps) this.labNeed.string = needsText(this.needCamps, PositionTool.getCampDic(campsOf(grids)))
  }

  showChallenge(team: Team): void {
    if (this.challenge.node.active) this.challenge.setPositionData(team)
  }
}
