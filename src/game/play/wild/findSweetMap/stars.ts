import { Component, type Label } from '#engine'
import { TplType } from '#game/base/tpl/TplType'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'

export interface ConditionState {
  text: string
  met: boolean
}

/** What a checkpoint gives stars for; `challengeID` names the conditions, joined by ":". */
export function starConditions(challengeID: string, met: readonly number[]): ConditionState[] {
  return String(challengeID)
    .split(':')
    .map(id => ({
      text: LangTool.getStr(Game.tpl.getInfo(TplType.MissionChallenge, id)?.tip),
      met: met.map(Number).includes(Number(id)),
    }))
}

/** One of a checkpoint's conditions, with the star that it gives. */
export class StarCondition extends Component {
  star!: NativeImg
  label!: Label
  /** Pictures of a star that is met, and of one that isn't. */
  pictures: readonly [string, string] = ['xing', 'xing5']
  colors: readonly [string, string] | null = null

  show({ text, met }: ConditionState): void {
    this.label.string = text
    this.star.url = `img/wild/findSweetMap/atlas/${this.pictures[met ? 0 : 1]}`
    if (this.colors) this.label.node.color = this.colors[met ? 0 : 1]
  }
}
