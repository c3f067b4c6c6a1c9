/*
 * Frames the bag window: a row of tabs and two buttons that depend on the tab. The selected index
 * is the state that counts, and `shownType` turns it into a kind through `bagTabs`, so that table
 * must keep the order of the tabs. A change of tab reaches `showBatch` by event, which sets the
 * buttons.
 */
import type { Node, ScrollView } from '#engine'
import { MsgSrvBag } from '#game/base/msg/MsgDef'
import type { ScaleBtn } from '#game/base/ui/comp/ScaleBtn'
import type { Tab } from '#game/base/ui/comp/Tab'
import { UIEventType } from '#game/base/ui/UIDef'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import { ItemType } from '#game/base/util/def/Type'
import { Game } from '#game/Game'
import { PropsellMan } from './propsell/PropsellMan'

/** The kinds of the tabs, in their order. */
export const bagTabs: readonly { type: number; caption: string }[] = [
  { type: ItemType.Prop, caption: '道具' },
  { type: ItemType.Frag, caption: '食灵' },
  { type: ItemType.Equip, caption: '装备' },
  { type: ItemType.Badge, caption: '徽章' },
  { type: ItemType.Spices, caption: '香料' },
  { type: ItemType.Vehicle, caption: '载具' },
  { type: ItemType.Spirit, caption: '灵器' },
  { type: ItemType.Treasure, caption: '宝物' },
  { type: ItemType.Furniture, caption: '家具' },
]

/**
 * Kinds whose tab shows `fenjie`.
 */
const decomposed: readonly number[] = [ItemType.Frag, ItemType.Badge]

/** The kind whose page is shown first, if not the props. */
export type BagParam = number | { itemType: number } | null

export class BagView extends UIView<BagParam> {
  tab!: Tab
  tabScroll!: ScrollView
  close!: Node
  sell!: ScaleBtn
  fenjie!: ScaleBtn

  override getActions(): ClickActions {
    return [
      [this.close, () => this.emitClose()],
      [this.sell, () => PropsellMan.getIns().open({ type: ItemType.Prop })],
      [this.fenjie, () => PropsellMan.getIns().open({ type: this.shownType! })],
    ]
  }

  override onInit(): void {
    this.tab.node.on(UIEventType.UISelectChange, this.showBatch, this)
  }

  override onOpen(param: BagParam): void {
    // `typeof null` is 'object' as well, so the `?.` lets null through as no kind.
    const type = typeof param === 'object' ? param?.itemType : param
    const index = bagTabs.findIndex(tab => tab.type === type)
    // A kind that is absent or not in the table gives -1, raised here to 0, the props;
    // `ItemType.Frag` gives 1.
    this.tab.selectAnew(Math.max(index, 0))
    this.tabScroll.scrollToOffset({ x: 0, y: 0 })
    Game.msg.sendSrv(MsgSrvBag.FurInitReq)
  }

  /**
   * Undefined while the selected index has no entry in the table; `showBatch` then hides both
   * buttons.
   */
  private get shownType(): number | undefined {
    return bagTabs[this.tab.selectIndex]?.type
  }

  private showBatch(): void {
    const type = this.shownType
    this.sell.node.active = type === ItemType.Prop
    this.fenjie.node.active = type !== undefined && decomposed.includes(type)
  }
}
