/*
 * Opens the window that explains a skill, with a sound of its own. The sound is in `open`, so
 * callers such as the skill cells needn't play one.
 */
import { UIShowType, UITweenType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import { MusicTool, soundType } from '#game/base/util/MusicTool'
import type { SkillTipView } from './SkillTipView'
import type { SkillRef } from './skillRef'

export class SkillTipMan extends SingleUIMan<SkillTipView> {
  override initUIInfo(): void {
    this.uiInfo = {
      prefab: 'hero/SkillTip',
      zIndex: UIZindex.Z2,
      showType: UIShowType.BgBlack,
      tweenType: UITweenType.Scale,
    }
  }

  override open(skill: SkillRef): void {
    MusicTool.playSound(soundType.btn_box)
    super.open(skill)
  }
}
