/*
 * Describes the window that picks a new tenant, and the arguments it opens with: building and
 * floor go into the server request, and heroData, null for an empty room, is left out of the
 * candidates.
 */
import type { HeroData } from '#game/base/data/bag/HeroData'
import { UIShowType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { SelectTenantsView } from './SelectTenantsView'

export interface TenantArgs {
  building: number
  floor: number
  /** Who lives there now. */
  heroData: HeroData | null
}

export class SelectTenantsMan extends SingleUIMan<SelectTenantsView> {
  override initUIInfo(): void {
    this.uiInfo = { prefab: 'heroRoom/SelectTenants', zIndex: UIZindex.Z2, showType: UIShowType.BgBlack }
  }
}
