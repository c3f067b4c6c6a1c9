import { UIShowType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { ClassicInvitationView } from './ClassicInvitationView'

/** Who comes from the arena is invited to the tournament. */
export class ClassicInvitationMan extends SingleUIMan<ClassicInvitationView> {
  override initUIInfo(): void {
    this.uiInfo = { prefab: 'sports/ClassicInvitation', zIndex: UIZindex.Z2, showType: UIShowType.BgBlack }
  }
}
