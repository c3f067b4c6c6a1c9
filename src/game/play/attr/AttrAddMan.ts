/*
 * Registers the window for gained attributes on the toast layer, with no backdrop and without
 * blocking events for what lies beneath.
 */
import { UIExclude, UIShowType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { AttrAddView } from './AttrAddView'

export class AttrAddMan extends SingleUIMan<AttrAddView> {
  override initUIInfo(): void {
    this.uiInfo = {
      prefab: 'attr/AttrAdd',
      zIndex: UIZindex.Toast,
      showType: UIShowType.None,
      exclude: UIExclude.E00,
      blockEvent: false,
    }
  }
}
