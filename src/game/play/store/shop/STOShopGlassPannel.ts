/*
 * Lists the conversion rows as offers and asks for confirmation before one is bought. A click
 * leads from the offer's onClick to ask(), and a yes sends the row's id to the server. The list is
 * rebuilt when the panel opens and again on each RefreshGlass message.
 */
import type { ItemData } from '#game/base/data/bag/ItemData'
import type { ConversionRow } from '#game/base/data/store/rows'
import { MsgCliStore, MsgSrvStore } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import { TplType } from '#game/base/tpl/TplType'
import type { List } from '#game/base/ui/comp/List'
import { TabPanelView } from '#game/base/ui/comp/TabPanel'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'
import { type CurrencyOffer, shown, smallIcon } from './STOShopPannelListCell'

const TEXT = '<color=#8B8B8B>是否花费</c><color=#2D9604>{s0}</c><color=#8B8B8B>兑换</c><color=#2D9604>{s1}</c>'

/** Shards for diamonds. */
export class STOShopGlassPannel extends TabPanelView {
  list!: List<CurrencyOffer>

  override getHandlers(): MsgHandlers {
    return { [MsgCliStore.RefreshGlass]: () => this.refreshList() }
  }

  override onOpen(): void {
    this.refreshList()
    this.list.appearCell()
  }

  private refreshList(): void {
    const { tokenExchangeRecords } = Game.data.store.storeData
    // The whole list is built anew because the first-purchase mark depends on the exchange
    // records: a row loses it once its id has a record.
    this.list.datas = Game.tpl.getInfo(TplType.StoreConversion).map(row => {
      // Both columns hold an item as a table value, so each goes through String before it is
      // parsed; the cast restores the pair that map turns into a plain array.
      const [gotItem, costItem] = [row.item, row.cost].map(item => ItemTool.toData(String(item))) as [
        ItemData,
        ItemData,
      ]
      return {
        ...shown(row.icon, gotItem),
        iconPayUrl: smallIcon(costItem),
        iconPayStr: String(costItem.num),
        isFirst: !tokenExchangeRecords[row.id],
        costItem,
        onClick: () => this.ask(row, costItem, gotItem),
      }
    })
  }

  private ask({ id }: ConversionRow, cost: ItemData, got: ItemData): void {
    const words = ({ num, name }: ItemData) => `${num}${LangTool.getStr(name)}`
    Game.play.notice.showMsgBox({
      text: LangTool.getStr(TEXT, [words(cost), words(got)]),
      caller: this,
      notAgain: '交易坊.礼包购买',
      // Nothing is deducted or marked here; the request carries only the row id.
      yesCallback: () => Game.msg.sendSrv(MsgSrvStore.StoreBuReq, { configId: id }),
    })
  }
}
