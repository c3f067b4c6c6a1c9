/*
 * Draws one condition with a star and a coloured text. `updateData` takes the state from the line,
 * and the `activate` setter changes it later without new data; both end in `show`.
 */
import type { RichText } from '#engine'
import type { MissionChallengeRow } from '#game/base/data/position/rows'
import { ListCell } from '#game/base/ui/comp/ListCell'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'
import { Jumper } from '#game/base/util/tool/Jumper'
import { LangTool } from '#game/base/util/tool/LangTool'
import { ChallengeTool } from './ChallengeTool'

/** `Achieved`: in an earlier fight, for good. `Met`: by this line-up. */
export const ChallengeState = { Open: 0, Achieved: 1, Met: 2 } as const

export interface ChallengeLine {
  tpl: MissionChallengeRow
  activate: number
}

const TEXT = '<outline color=#2d2d2d width=3><color={s0}>{s1}</c></outline>'

/** One condition. Its star hops while another line-up could still meet it. */
export class PositionChallengeCell extends ListCell<ChallengeLine> {
  content!: RichText
  star!: NativeImg
  private state: number = ChallengeState.Open

  override updateData(): void {
    this.state = this.data.activate
    this.show()
  }

  /**
   * Ignored once the state is `Achieved`; only `updateData` can leave that state, when the cell
   * gets another line.
   */
  set activate(state: number) {
    if (this.state === ChallengeState.Achieved) return
    this.state = state
    this.show()
  }

  onDisable(): void {
    Jumper.stop(this.star.node)
  }

  private show(): void {
    const { tpl } = this.data
    const open = this.state === ChallengeState.Open
    // Conditions on health or the fallen can't be judged from a line-up, so their star rests even
    // while they are open.
    if (open && ChallengeTool.canPreCheck(tpl)) Jumper.start(this.star.node)
    else Jumper.stop(this.star.node)
    this.star.url = `img/position/set/atlas/xing${open ? 7 : 6}`
    // The first value is the colour, the second the translated tip.
    this.content.string = LangTool.getStr(TEXT, [open ? '#ffffff' : '#88e754', LangTool.getStr(tpl.tip)])
  }
}
