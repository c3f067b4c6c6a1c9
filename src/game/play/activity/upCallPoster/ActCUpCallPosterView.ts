import { NamedPage } from '#game/base/ui/comp/NamedPage'
import { FuncId } from '#game/base/util/def/FuncId'
import { Game } from '#game/Game'
import type { ActCUpCallPosterPanelType } from './ActCUpCallPosterPanelType'

/** A tab of the circle that promotes a hero. What it looks like is a layout that the activity names. */
export abstract class ActCUpCallPosterView extends NamedPage<ActCUpCallPosterPanelType> {
  protected abstract readonly funcId: number
  /** Where the hero can be called. */
  protected abstract readonly upCallfuncId: number

  protected layoutPath(): string | null {
    const cid = Game.data.activity.norTask.getTaskConfigTid(this.funcId)
    const page = cid === null ? null : Game.data.heroCallData.heroUp.getUsePage(this.funcId, cid)
    return page ? `prefab/activity/upcallPoster/${page}` : null
  }

  protected fill(page: ActCUpCallPosterPanelType): void {
    page.onTabSelect(this.funcId, this.upCallfuncId)
  }
}

export class ActCUpCallPosterViewNew extends ActCUpCallPosterView {
  protected readonly funcId = FuncId.HeroUpPoster
  protected readonly upCallfuncId = FuncId.HeroUpHeroCall
}

export class ActCUpCallPosterViewBack extends ActCUpCallPosterView {
  protected readonly funcId = FuncId.HeroUpPosterEx
  protected readonly upCallfuncId = FuncId.HeroUpHeroCallEx
}
