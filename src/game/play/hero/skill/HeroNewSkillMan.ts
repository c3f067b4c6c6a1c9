import { UIShowType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { HeroNewSkillView } from './HeroNewSkillView'

/** Celebrates a skill that a hero has just learnt. */
export class HeroNewSkillMan extends SingleUIMan<HeroNewSkillView> {
  override initUIInfo(): void {
    this.uiInfo = { prefab: 'hero/HeroNewSkill', zIndex: UIZindex.Z2, showType: UIShowType.BgBlack }
  }
}
