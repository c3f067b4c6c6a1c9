/*
 * Describes the rules window to the UI manager: it has a black background and takes Z2, where the
 * temple's other windows take Z1.
 */
import { UIExclude, UIShowType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { ElementTempleTipsView } from './ElementTempleTipsView'

export class ElementTempleTipsMan extends SingleUIMan<ElementTempleTipsView> {
  override initUIInfo(): void {
    this.uiInfo = {
      prefab: 'wild/elementTemple/ElementTempleTips',
      zIndex: UIZindex.Z2,
      exclude: UIExclude.E01,
      showType: UIShowType.BgBlack,
      destroyDelay: 0,
    }
  }
}
