import { UIShowType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { TujianAttrShowView } from './TujianAttrShowView'

/** What all bonds give, and what one more member would add. */
export class TujianAttrShowMan extends SingleUIMan<TujianAttrShowView> {
  override initUIInfo(): void {
    this.uiInfo = { prefab: 'hero/TujianAttrShow', zIndex: UIZindex.Z2, showType: UIShowType.BgBlack }
  }
}
