/*
 * Shows the goods and the currency of the guild's shops, one shop per tab. A tab must pass
 * checkHandler; the change of selection then runs enter, which draws both. Later shop and guild
 * events redraw the goods, bag events the money. The selected tab is the only record of which shop
 * is shown.
 */
import type { Node } from '#engine'
import { MsgCliBag, MsgCliGuild } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import { TplType } from '#game/base/tpl/TplType'
import type { List } from '#game/base/ui/comp/List'
import type { Tab } from '#game/base/ui/comp/Tab'
import { UIEventType } from '#game/base/ui/UIDef'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import type { CostCell3 } from '#game/base/util/cell/CostCell3'
import { Handler } from '#game/base/util/Handler'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { Game } from '#game/Game'
import { GetWayMan } from '#game/play/bag/getWay/GetWayMan'
import { GuildShopMan } from './GuildShopMan'
import { type GuildShopEntry, goodsIn, sortGoods } from './goods'

/** The treasury and the house of books, a tab each. */
export class GuildShopView extends UIView<{ index?: number } | null> {
  tab!: Tab
  list!: List<GuildShopEntry>
  money!: CostCell3
  btnMore!: Node
  btnClose!: Node

  override getHandlers(): MsgHandlers {
    return {
      [MsgCliGuild.ShopDataChange]: ({ id }) => {
        // An id of 0 or below, such as the -1 for all shops, concerns the open one too.
        if (id === this.shopId || id <= 0) this.showGoods()
      },
      [MsgCliBag.ItemChangeNum]: () => this.showMoney(),
      // Goods open with the guild's level.
      [MsgCliGuild.UpdateGuildData]: () => this.showGoods(),
      [MsgCliGuild.UpdateBasic]: () => this.showGoods(),
    }
  }

  override getActions(): ClickActions {
    return [
      [this.btnClose, () => this.emitClose()],
      [this.btnMore, () => this.tab.isSelectValid() && GetWayMan.getIns().open(ItemTool.toData(this.moneyType))],
    ]
  }

  private get shopId(): number {
    // Tabs count from 0 and shops from 1, so tab 1 is shop 2. With no tab, -1 gives 0, which is no
    // shop; hence the isSelectValid checks.
    return this.tab.selectIndex + 1
  }

  private get moneyType(): string {
    return String(Game.tpl.getInfo(TplType.GuildShop, this.shopId)?.moneyType)
  }

  override onInit(): void {
    // A negative index means no tab and is let through without asking for a shop's level.
    this.tab.checkHandler = new Handler(index => index < 0 || GuildShopMan.getIns().checkShop(index + 1))
    this.tab.node.on(UIEventType.UISelectChange, this.enter, this)
  }

  override onOpen(param: { index?: number } | null): void {
    // Starting from no tab makes the selection below a change even if the same tab was open last
    // time.
    this.tab.superSelect(-1)
    // Emptied so that goods from the last visit don't stay when the requested shop is refused.
    this.list.datas = []
    this.tab.selectIndex = param?.index ?? 0
  }

  private enter(): void {
    this.showMoney()
    this.showGoods()
    // Belongs to a change of tab only; redraws after a purchase or a new guild level leave it out.
    this.list.scrollTo(0)
    this.list.appearCell(0.03)
  }

  private showMoney(): void {
    if (this.tab.isSelectValid()) this.money.data = this.moneyType
  }

  private showGoods(): void {
    // The sort works in place, but goodsIn builds a new array at each call, so the stored order is
    // untouched.
    if (this.tab.isSelectValid()) this.list.datas = sortGoods(goodsIn(this.shopId))
  }
}
