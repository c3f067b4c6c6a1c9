import type { HeroData } from '#game/base/data/bag/HeroData'
import { TabPanelView } from '#game/base/ui/comp/TabPanel'

/** What the hero is talented at. */
export class HeroTalentView extends TabPanelView {
  setData(_hero: HeroData): void {}
}
