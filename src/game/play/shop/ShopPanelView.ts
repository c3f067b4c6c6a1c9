import { clock, type Label, type Node } from '#engine'
import { MsgCliBag, MsgCliShop, MsgSrvShop } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import { TplType } from '#game/base/tpl/TplType'
import type { FullList } from '#game/base/ui/comp/FullList'
import type { List } from '#game/base/ui/comp/List'
import type { NamedTabs } from '#game/base/ui/comp/NamedTabs'
import { TabPanelView } from '#game/base/ui/comp/TabPanel'
import { UIEventType } from '#game/base/ui/UIDef'
import type { ClickActions } from '#game/base/ui/UIView'
import type { CostCell3 } from '#game/base/util/cell/CostCell3'
import { ItemType } from '#game/base/util/def/Type'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { Game } from '#game/Game'
import type { MallDetail } from './messages'
import type { RefreshBlock } from './RefreshBlock'
import type { ShopRow } from './rows'
import type { ShopEntry } from './ShopCell'

const PER_SHELF = 3
/** Milliseconds after which an answer counts as lost. */
const PATIENCE = 3000
const TREASURES = 6
/** The visit that tasks count. */
const VISIT = 6
/** Background and shade of the shops' tabs, by how many there are. */
const tabWidths: Readonly<Record<number, readonly [number, number]>> = { 2: [492, 480], 3: [730, 720], 4: [970, 950] }

/** The shops of one tab of the market. */
export class ShopPanelView extends TabPanelView {
  /** `type1` of its shops; the window gives it. */
  shopType = 1
  typeTab!: NamedTabs
  di!: Node
  zhezhao!: Node
  /** Names the only shop of a tab. */
  title!: Node
  labTitle!: Label
  list!: List<ShopEntry>
  shelves!: FullList<number>
  cashCost!: CostCell3
  refreshNode!: RefreshBlock
  shopData: ShopRow[] = []
  private mallData: MallDetail | null = null
  /** The next list comes in from its beginning. */
  private IsTween = false
  /** Until then other goods are on their way. */
  private patience = 0

  override getHandlers(): MsgHandlers {
    return {
      [MsgCliShop.updateShop]: ({ mallDetail }) => this.updateShop(mallDetail),
      [MsgCliBag.ItemChangeNum]: ({ type }) => type === ItemType.Wealth && this.showCash(),
    }
  }

  override getActions(): ClickActions {
    return [[this.refreshNode.refreshBtn, () => this.refreshGoods()]]
  }

  override onInit(): void {
    this.typeTab.node.on(UIEventType.UISelectChange, this.select, this)
  }

  private get selected(): ShopRow | undefined {
    return this.shopData[this.typeTab.selectIndex]
  }

  private ask(refreshType: number): void {
    if (this.selected) Game.msg.sendSrv(MsgSrvShop.ShopRefReq, { mallId: this.selected.id, refreshType })
  }

  /** One at a time: the first may be free, and the next not. */
  private refreshGoods(): void {
    if (clock.now() < this.patience) return
    this.patience = clock.now() + PATIENCE
    this.IsTween = true
    this.ask(1)
  }

  // ---- the shops -----------------------------------------------------------------------------------

  override onOpen(): void {
    const { shop, task } = Game.data
    this.shopData = Game.tpl.getInfo(TplType.Shop, null, { type1: this.shopType, isOpen: 1 })
    this.typeTab.names = this.shopData.map(({ name }) => name)
    const widths = tabWidths[this.shopData.length]
    for (const node of [this.typeTab.node, this.di, this.zhezhao]) node.active = !!widths
    this.title.active = !widths
    this.labTitle.string = this.shopData[0]?.name ?? ''
    if (widths) {
      this.di.setSize(widths[0], 86)
      this.zhezhao.setSize(widths[1], 20)
    }
    this.typeTab.selectIndex = -1
    const wanted = shop.shopID
    shop.shopID = null
    this.typeTab.selectIndex = wanted ? this.shopData.findIndex(({ id }) => id === wanted) : 0
    if (!this.selected) this.clear()
    if (this.shopType === TREASURES) task.recordTask(VISIT)
  }

  private clear(): void {
    this.mallData = null
    this.list.datas = this.shelves.datas = []
    this.refreshNode.node.active = false
  }

  private select(index: number): void {
    const row = this.shopData[index]
    if (!row) return
    Game.msg.sendCli(MsgCliShop.tabChange, row.id)
    this.clear()
    this.IsTween = true
    this.showCash()
    this.ask(0)
  }

  // ---- the goods -----------------------------------------------------------------------------------

  private updateShop(mall: MallDetail): void {
    const row = this.selected
    // What another shop sells would be bought here under a wrong name.
    if (!row || mall.id !== row.id) return
    this.mallData = mall
    this.patience = 0
    const renew = () => {
      if (this.mallData !== mall) return
      // Once for all goods that are due.
      this.mallData = null
      this.ask(0)
    }
    const entries = mall.itemList.map(goods => ({
      mall: goods,
      index: Game.tpl.getInfo(TplType.ShopGoods, goods.tid)?.sort ?? 0,
      shopID: row.id,
      renew,
    }))
    if (this.IsTween) {
      this.list.scrollTo(0)
      this.list.appearCell(0.08)
      this.IsTween = false
    }
    this.list.datas = entries.sort((a, b) => a.index - b.index)
    this.shelves.datas = Array.from({ length: Math.ceil(entries.length / PER_SHELF) }, (_, shelf) => shelf)
    this.showCash()
    this.refreshNode.show(row, mall, renew)
  }

  private showCash(): void {
    if (this.node.activeInHierarchy && this.selected)
      this.cashCost.data = ItemTool.parseItemStr(String(this.selected.cash))
  }
}
