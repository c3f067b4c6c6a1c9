/*
 * Sets up the institute's window and decides whether it may open. The manor's own function has to
 * be open first, then the building needs an enabled record.
 */
import { ManorBuildingId } from '#game/base/data/manor/ManorEnum'
import { TplType } from '#game/base/tpl/TplType'
import { UIZindex } from '#game/base/ui/UIDef'
import { UIMan } from '#game/base/ui/UIMan'
import { FuncId } from '#game/base/util/def/FuncId'
import { Game } from '#game/Game'
import { buildingWindow } from '../buildingMans'
import type { ManorInstituteView } from './ManorInstituteView'

export class ManorInstituteMan extends UIMan<ManorInstituteView> {
  override initUIInfo(): void {
    this.uiInfo = { ...buildingWindow('institute/ManorInstitute'), zIndex: UIZindex.Z1 }
  }

  /** The player opens the building on the manor's map first. */
  override checkOpen(_param?: unknown, toast = true): boolean {
    if (!Game.play.func.checkOpen(FuncId.Manor, toast)) return false
    const { data, ManorInstituteData } = Game.data.manorData
    const record = ManorInstituteData?.data
    if (record && record.enabled) return true
    // Only a building that isn't enabled gets here. If `lv` is 5, a manor of level 5 is told to
    // activate it, and one of level 4 that it opens at level 5.
    const lv = Game.tpl.getInfo(TplType.ManorBuilding, ManorBuildingId.Institute)!.lv!
    const text = data.level >= lv ? '庄园中研究院还未激活，前往激活后可合成徽章' : `庄园${lv}级开放`
    if (toast) Game.play.notice.showToast({ text })
    return false
  }
}
