/*
 * Describes the notice of the next tournament to the UI base: the sports/ClassicNoticePanel prefab
 * at depth Z2 over a black background.
 */
import { UIShowType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { ClassicNoticeView } from './ClassicNoticeView'

/** Tells when the next tournament begins. */
export class ClassicNoticeMan extends SingleUIMan<ClassicNoticeView> {
  override initUIInfo(): void {
    this.uiInfo = { prefab: 'sports/ClassicNoticePanel', zIndex: UIZindex.Z2, showType: UIShowType.BgBlack }
  }
}
