import { Prefab } from '#engine'
import { TabPanelView } from '#game/base/ui/comp/TabPanel'
import { FuncId } from '#game/base/util/def/FuncId'
import { Game } from '#game/Game'
import { HCUpCallPanelType } from './HCUpCallPanelType'

/** A call for a hero of the week. What it looks like is a layout that the activity names. */
export abstract class HCUpCallView extends TabPanelView {
  protected abstract readonly funcId: number
  private layout: Prefab | null = null
  private panel: Promise<HCUpCallPanelType | null> = Promise.resolve(null)

  override onInit(): void {
    this.panel = this.loadPanel().catch(() => null)
  }

  override onOpen(): void {
    this.panel.then(panel => panel?.isValid && panel.onTabSelect(this.funcId))
  }

  private async loadPanel(): Promise<HCUpCallPanelType | null> {
    const { heroUp } = Game.data.heroCallData
    const page = heroUp.getUsePage(this.funcId, heroUp.getActivity(this.funcId)?.base.configTid ?? 0)
    if (!heroUp.getActivity(this.funcId) || !page) return null
    const layout = await Game.resAsync.load(`prefab/heroCall/upCall/${page}`, Prefab)
    if (!this.isValid) return null
    this.layout = layout.addRef()
    return this.node.addChild(layout.create()).getComponent(HCUpCallPanelType)
  }

  override onDestroy(): void {
    super.onDestroy()
    this.layout?.decRef()
  }
}

export class HCUpCallViewNew extends HCUpCallView {
  protected override readonly funcId = FuncId.HeroUpHeroCall
}

export class HCUpCallViewBack extends HCUpCallView {
  protected override readonly funcId = FuncId.HeroUpHeroCallEx
}
