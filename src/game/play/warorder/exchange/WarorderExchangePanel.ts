/*
 * Shows the token shop of the current pass: tokens and shop level, and the goods of the chosen
 * tab. Opening builds the tabs from the types in the shop table and selects the first, counting on
 * its change event to draw the list. From then on a new tab or changed pass data redraws
 * everything, while changes of tokens, shop experience or purchases replace only the rows that
 * differ. Both ways show the purse first, because it sets the shop level by which goods are
 * locked.
 */
import type { Label } from '#engine'
import type { PassGoodsRow } from '#game/base/data/warorder/rows'
import { MsgCliBag, MsgCliWarOrder } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import { TplType } from '#game/base/tpl/TplType'
import type { List } from '#game/base/ui/comp/List'
import type { NamedTabs } from '#game/base/ui/comp/NamedTabs'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'
import type { ProgressBar } from '#game/base/ui/comp/ProgressBar'
import { TabPanelView } from '#game/base/ui/comp/TabPanel'
import { UIEventType } from '#game/base/ui/UIDef'
import { ItemType } from '#game/base/util/def/Type'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'

export interface PassGoods {
  id: number
  tpl: PassGoodsRow
  buyNum: number
  lock: boolean
}

/** Goods for the pass's tokens; better ones come with the shop's level. */
export class WarorderExchangePanel extends TabPanelView {
  imgToken!: NativeImg
  labToken!: Label
  labLevel!: Label
  labExp!: Label
  bar!: ProgressBar
  tab!: NamedTabs
  list!: List<PassGoods>
  /** What the tabs show; 0 is everything. */
  private types: number[] = []
  /**
   * Set by showPurse and read by goodsOf, so it is only as fresh as the last showPurse.
   */
  private shopLevel = 0

  override getHandlers(): MsgHandlers {
    const refresh = () => this.refreshGoods()
    return {
      [MsgCliBag.ItemChangeNum]: change => {
        // Read at each change and not once, because the current pass, and with it the token, can
        // change while the panel is open.
        const { tokenId = 0, shopExpItem = 0 } = Game.data.warOrder.row ?? {}
        const shown = [
          { type: ItemType.Prop, tid: tokenId },
          { type: ItemType.Wealth, tid: shopExpItem },
        ]
        if (ItemTool.checkItemChange(shown, change)) refresh()
      },
      [MsgCliWarOrder.TokenChange]: refresh,
      [MsgCliWarOrder.ShopDataUpdate]: refresh,
      // Another pass sells other things.
      [MsgCliWarOrder.DataUpdate]: () => this.showGoods(),
    }
  }

  override onInit(): void {
    this.tab.node.on(UIEventType.UISelectChange, this.showGoods, this)
  }

  override onOpen(): void {
    const { row } = Game.data.warOrder
    if (!row) return
    const sold = Game.tpl.getInfo(TplType.WarOrderShop).map(({ goodsType }) => goodsType)
    // 0 goes first, then each type once in the order of the table: 2, 1, 2 becomes [0, 2, 1]. The
    // position here is also the index of the tab.
    this.types = [0, ...new Set(sold)]
    this.tab.names = this.types.map(type =>
      type ? LangTool.getStr(Game.tpl.getInfo(TplType.WarOrderTag, type)?.name) : '全部',
    )
    this.imgToken.url = `img/icon/item${Game.tpl.getInfo(TplType.Prop, row.tokenId)?.icon}S`
    this.tab.selectAnew(0)
  }

  private showGoods(): void {
    const type = this.types[this.tab.selectIndex]
    const { row } = Game.data.warOrder
    // Compared with undefined because 0 is a real choice. It is undefined while the types aren't
    // filled or no tab matches.
    if (type === undefined || !row?.shopGroup) return
    this.showPurse()
    // Sorted by the shop level they need, so goods that open early come first; the sort is stable
    // and keeps equal levels in the order they had.
    this.list.datas = Game.tpl
      .getInfo(TplType.WarOrderShop, null, { group: row.shopGroup })
      .filter(({ goodsType }) => !type || goodsType === type)
      .map(tpl => this.goodsOf(tpl))
      .sort((a, b) => a.tpl.shopLevel - b.tpl.shopLevel)
    this.list.scrollTo(0)
    this.list.appearCell(0.03)
  }

  private goodsOf(tpl: PassGoodsRow): PassGoods {
    const { items = [] } = Game.data.warOrder.curOrder?.mall ?? {}
    // Goods without an entry in the mall data count as bought 0 times.
    const { buyNum = 0 } = items.find(({ tid }) => tid === tpl.id) ?? {}
    // Reaching the level is enough: at shop level 3 goods of level 3 are open and those of level 4
    // are locked.
    return { id: tpl.id, tpl, buyNum, lock: this.shopLevel < tpl.shopLevel }
  }

  private showPurse(): void {
    const { row } = Game.data.warOrder
    const { level, exp, nextExp } = Game.data.warOrder.getShopLevelInfo()
    this.shopLevel = level
    this.labToken.string = String(Game.data.bag.getNum(ItemType.Prop, row?.tokenId ?? 0))
    this.labLevel.string = String(level)
    this.labExp.string = nextExp ? `${exp}/${nextExp}` : '已满级'
    // At the top there is no next level to divide by, and the bar is simply full.
    this.bar.progress = nextExp ? exp / nextExp : 1
  }

  /** Draws what changed; the list stays where it is. */
  private refreshGoods(): void {
    this.showPurse()
    // A purchase changes one count and so redraws one row; a higher shop level also redraws those
    // whose lock opens. Rows that stay equal keep their old object.
    for (const [index, old] of this.list.datas.entries()) {
      const now = this.goodsOf(old.tpl)
      if (now.buyNum !== old.buyNum || now.lock !== old.lock) this.list.setData(now, index)
    }
  }
}
