/*
 * Shows the props in the bag. The view tells its base page which kind of item to take and how to
 * sort it, and the cell draws one stack and opens its tip.
 */
import type { Node } from '#engine'
import type { PropData } from '#game/base/data/bag/items'
import { MsgCliBag } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import { SERIAL_PACK } from '#game/base/rules/packs'
import { ItemType } from '#game/base/util/def/Type'
import { BagItemCell } from '../BagItemCell'
import { BagPageView } from '../BagPageView'
import { isPackReady } from '../serialPack'
import { sortProps } from '../sorting'
import { PropTipMan } from './PropTipMan'

export class BagPropView extends BagPageView<PropData> {
  protected get kind() {
    return ItemType.Prop
  }

  override getHandlers(): MsgHandlers {
    // The base handlers are spread in first, because replacing them would lose the updates that
    // the base page listens for.
    return { ...super.getHandlers(), [MsgCliBag.LianKaiLiBaoUpdate]: () => this.itemsChanged() }
  }

  protected override sorted(props: readonly PropData[]) {
    return sortProps(props)
  }
}

export class BagPropCell extends BagItemCell<PropData> {
  /** It can be used. */
  dot!: Node

  override updateData(): void {
    const { tid, uid, tpl } = this.data
    this.showGrid()
    // The serial pack is judged by its own stack, hence the uid; other props go by canUse.
    this.dot.active = tid === SERIAL_PACK ? isPackReady(uid!) : !!tpl.canUse
  }

  protected override openTip(): void {
    PropTipMan.getIns().open({ propData: this.data, from: 1 })
  }
}
