/*
 * Sets up the window for a hero's spices and decides whether it may open. The hero's star is
 * judged in addition to the general check of the function.
 */
import type { HeroData } from '#game/base/data/bag/HeroData'
import { UIZindex } from '#game/base/ui/UIDef'
import { UIMan } from '#game/base/ui/UIMan'
import { FuncId } from '#game/base/util/def/FuncId'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'
import type { HeroSpicesView } from './HeroSpicesView'

/** The star from which heroes wear spices. */
const FROM_STAR = 110007
const TOO_FEW_STARS = 700448

/** The spices of a hero. */
export class HeroSpicesMan extends UIMan<HeroSpicesView> {
  override initUIInfo(): void {
    this.uiInfo = { prefab: 'bag/spices/HeroSpices', zIndex: UIZindex.Z1, bottomBar: false }
  }

  override checkOpen(param: { heroData: HeroData }, toast = true): boolean {
    const { func, notice } = Game.play
    // The function is asked silently first, so the star is named as the reason just when the
    // function itself is open. A hero at exactly the required star passes.
    if (func.checkOpen(FuncId.HeroSpices, false) && Number(Game.tpl.getGlobal(FROM_STAR)) > param.heroData.tpl.star) {
      notice.showToast({ text: LangTool.getStr(TOO_FEW_STARS) })
      return false
    }
    return func.checkOpen(FuncId.HeroSpices, toast)
  }
}
