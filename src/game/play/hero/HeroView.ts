import type { Tab } from '#game/base/ui/comp/Tab'
import { UIView } from '#game/base/ui/UIView'

/** The tab to begin with: 0 the heroes, 1 the atlas, 2 the formations. */
export type HeroOpenArgs = { index?: number } | null

/** The player's heroes, who else could be met, and how they stand in formations. */
export class HeroView extends UIView<HeroOpenArgs> {
  tab!: Tab

  override onOpen(args: HeroOpenArgs): void {
    this.tab.selectAnew(args?.index ?? 0)
  }
}
