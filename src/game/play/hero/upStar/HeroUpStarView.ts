import type { HeroData } from '#game/base/data/bag/HeroData'
import { TabPanelView } from '#game/base/ui/comp/TabPanel'

/** How the hero gets its next star. */
export class HeroUpStarView extends TabPanelView {
  setData(_hero: HeroData): void {}
}
