import type { AssetRef } from '#engine'
import { SpineEffect } from '#game/base/ui/comp/SpineEffect'
import { UIShowType, UITweenType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import { HeroRadarChartMan } from '../../hero/radarChart/HeroRadarChartMan'
import { SkillTipMan } from '../../hero/skill/SkillTipMan'
import { TujianDetailMan } from '../../hero/tujian/TujianDetailMan'
import { BulletinMan } from '../../notice/BulletinMan'
import { MsgBoxMan } from '../../notice/MsgBoxMan'
import { TipPanelMan } from '../../notice/TipPanelMan'
import { ToastMan } from '../../notice/ToastMan'
import type { HCCallResultView } from './HCCallResultView'
import { HCChooseShowChannelMan } from './share/HCChooseShowChannelMan'

/** What the reveal plays at its own time: it must be there by then. */
const effects = ['stove', 'saoguang', 'double', 'halo', 'qianzou']

/** Who came. While it is open, other windows wait, besides those that it needs itself. */
export class HCCallResultMan extends SingleUIMan<HCCallResultView> {
  override initUIInfo(): void {
    this.uiInfo = {
      prefab: 'heroCall/CallResult',
      zIndex: UIZindex.Z1,
      topBar: false,
      bottomBar: false,
      showType: UIShowType.FullScreen,
      tweenType: UITweenType.None,
      gobbleWindow: true,
      gobbleWindowExtra: [
        this,
        MsgBoxMan.getIns(),
        ToastMan.getIns(),
        TipPanelMan.getIns(),
        SkillTipMan.getIns(),
        TujianDetailMan.getIns(),
        HCChooseShowChannelMan.getIns(),
        HeroRadarChartMan.getIns(),
        BulletinMan.getIns(),
      ],
    }
  }

  /** The device's button leaves as "确定" does, and not before it is there: nobody misses who came. */
  override back(): boolean {
    this.ui?.leave()
    return true
  }

  override getNeeds(): AssetRef[] {
    return effects.flatMap(name => SpineEffect.needs({ url: `ui/heroCall/${name}` }))
  }
}
