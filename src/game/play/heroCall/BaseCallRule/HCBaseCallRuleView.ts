import type { Label, Node } from '#engine'
import { starShares } from '#game/base/rules/summon'
import { TplType } from '#game/base/tpl/TplType'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import { HeroCallType } from '#game/base/util/def/HeroCallDef'
import { Game } from '#game/Game'
import { HCHeroPreviewMan } from '../HeroPreview/HCHeroPreviewMan'

/** How likely which star is, and what is promised. */
export class HCBaseCallRuleView extends UIView {
  /** Of the friendship pool, and of the best one. */
  label2!: Label
  label3!: Label
  heroPreviewBtn1!: Node
  heroPreviewBtn2!: Node
  btnClose!: Node

  override getActions(): ClickActions {
    const preview = (heroCallType: number) => () => HCHeroPreviewMan.getIns().open({ heroCallType })
    return [
      [this.btnClose, () => this.emitClose()],
      [this.heroPreviewBtn1, preview(HeroCallType.Friendship1)],
      [this.heroPreviewBtn2, preview(HeroCallType.Super1)],
    ]
  }

  override onInit(): void {
    this.label2.string = chancesOf(HeroCallType.Friendship1)
    this.label3.string = chancesOf(HeroCallType.Super1)
  }
}

/** A line for each star, the commonest first, with the percentages in a column of their own. */
function chancesOf(callType: number): string {
  return starShares(Game.tpl.getInfo(TplType.HeroCall, callType)?.starGroup ?? '')
    .reverse()
    .map(
      ({ star, share }) => `${star}星食灵${' '.repeat(85)}${`${Math.floor(share * 10000 + 1e-6) / 100}%`.padStart(7)}`,
    )
    .join('\n')
}
