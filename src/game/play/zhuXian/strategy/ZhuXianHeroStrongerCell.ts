import type { Label } from '#engine'
import { ListCell } from '#game/base/ui/comp/ListCell'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'
import type { ProgressBar } from '#game/base/ui/comp/ProgressBar'
import { LangTool } from '#game/base/util/tool/LangTool'
import type { StrongerRow } from './rows'

export interface StrongerArea {
  tpl: StrongerRow
  score: number
  /** The best on the server. */
  maxScore: number
  count: number
  totalCount: number
}

/** One way to make a hero stronger: how far the player is with it, and how far others are. */
export class ZhuXianHeroStrongerCell extends ListCell<StrongerArea> {
  icon!: NativeImg
  labTitle!: Label
  labDesc!: Label
  labScore!: Label
  barSelf!: ProgressBar
  barTop!: ProgressBar

  override updateData(): void {
    const { tpl, score, maxScore } = this.data
    this.icon.url = tpl.icon
    this.labTitle.string = LangTool.getStr(tpl.title)
    this.labDesc.string = LangTool.getStr(tpl.desc)
    this.labScore.string = String(score)
    this.barSelf.progress = Math.min(1, score / tpl.score)
    this.barTop.progress = Math.min(1, maxScore / tpl.score)
  }
}
