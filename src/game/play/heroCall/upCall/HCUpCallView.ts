import { NamedPage } from '#game/base/ui/comp/NamedPage'
import { FuncId } from '#game/base/util/def/FuncId'
import { Game } from '#game/Game'
import type { HCUpCallPanelType } from './HCUpCallPanelType'

/** A call for a hero of the week. What it looks like is a layout that the activity names. */
export abstract class HCUpCallView extends NamedPage<HCUpCallPanelType> {
  protected abstract readonly funcId: number

  protected layoutPath(): string | null {
    const { heroUp } = Game.data.heroCallData
    const activity = heroUp.getActivity(this.funcId)
    const page = activity && heroUp.getUsePage(this.funcId, activity.base.configTid)
    return page ? `prefab/heroCall/upCall/${page}` : null
  }

  protected fill(page: HCUpCallPanelType): void {
    page.onTabSelect(this.funcId)
  }
}

export class HCUpCallViewNew extends HCUpCallView {
  protected override readonly funcId = FuncId.HeroUpHeroCall
}

export class HCUpCallViewBack extends HCUpCallView {
  protected override readonly funcId = FuncId.HeroUpHeroCallEx
}
