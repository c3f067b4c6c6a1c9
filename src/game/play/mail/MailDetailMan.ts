/*
 * Describes the window of a single letter; MailView opens it with the clicked record, which
 * reaches MailDetailView through onOpen.
 */
import { UIShowType, UITweenType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { MailDetailView } from './MailDetailView'

export class MailDetailMan extends SingleUIMan<MailDetailView> {
  override initUIInfo(): void {
    this.uiInfo = {
      prefab: 'mail/MailDetail',
      zIndex: UIZindex.Z2,
      showType: UIShowType.BgBlack,
      tweenType: UITweenType.Scale,
      soundName: 'open_youjian',
    }
  }
}
