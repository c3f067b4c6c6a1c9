import type { Node } from '#engine'
import type { UIMan } from '#game/base/ui/UIMan'
import { GuideDefaultComp } from './GuideDefaultComp'

/** The store's window, as far as a guide needs it. */
interface PrivilegeHub {
  /** Brings the privilege of that guide key into sight. */
  privilegeGuideTo(key: string): void
}

/** Points at a privilege in the store, which may have to be scrolled to. */
export class GuideBuJiTequanComp extends GuideDefaultComp {
  override getTarget(man: UIMan): Node | null {
    const hub = man.ui as Partial<PrivilegeHub> | null
    hub?.privilegeGuideTo?.(this.guideTpl.targetComponent ?? '')
    return super.getTarget(man)
  }
}
