/*
 * Draws one article of a shop and decides what a tap on it leads to. ShopTool works out a state
 * whenever data is set, and the cover, the sold-out sign, the lock, the buttons and the line of
 * text all follow from it. Goods that come back later also run a countdown, which asks for the
 * list anew when it ends. No purchase is sent from here: the buy button leads to a notice, to the
 * ways of getting the currency or to the quantity dialog.
 */
import { type Label, type Node, TouchType, tween } from '#engine'
import { GoodsState } from '#game/base/rules/market'
import { bodyOf, enterAfter } from '#game/base/ui/comp/entrance'
import { ListCell } from '#game/base/ui/comp/ListCell'
import type { ScaleBtn } from '#game/base/ui/comp/ScaleBtn'
import type { CostCell1 } from '#game/base/util/cell/CostCell1'
import { FuncId } from '#game/base/util/def/FuncId'
import { GridTool } from '#game/base/util/grid/GridTool'
import type { IconGrid } from '#game/base/util/grid/IconGrid'
import { TimerTool } from '#game/base/util/TimerTool'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { TimeTool } from '#game/base/util/tool/TimeTool'
import { Game } from '#game/Game'
import { GetWayMan } from '#game/play/bag/getWay/GetWayMan'
import { GoumaiMan } from './Goumai/GoumaiMan'
import { limitText } from './limitTexts'
import type { MallGoods } from './messages'
import type { ShopGoodsRow } from './rows'
import { type GoodsInfo, ShopTool } from './ShopTool'

export interface ShopEntry {
  mall: MallGoods
  /** Its place in the shop. */
  index: number
  shopID: number
  /** Asks for the list anew: the goods are back. */
  renew: () => void
}

const DISCOUNT = 903007
const SOLD_OUT = 903019
const [VIP, TOO_HIGH] = [903009, 903006]

/** What a lock says, by the state that it stands for. */
const lockTexts: Readonly<Record<number, readonly [text: number, column: keyof ShopGoodsRow]>> = {
  [GoodsState.Day]: [903008, 'openDay'],
  [GoodsState.GuildLevel]: [903010, 'guildLV'],
  [GoodsState.LevelTooLow]: [903011, 'minLevel'],
  [GoodsState.LevelTooHigh]: [TOO_HIGH, 'maxLevel'],
}

/** The larger units first; what is shorter gets seconds. */
const untilReset = (ms: number) =>
  TimeTool.getCdTimeStrByMs(
    ms,
    ms > TimeTool.ONEDAYMILLISECONDS ? '[D]天[h]时' : ms > TimeTool.ONEHOURMILLISECONDS ? '[h]:[mm]:[ss]' : '[mm]:[ss]',
  )

/** Something on a shelf of the market, with its price. */
export class ShopCell extends ListCell<ShopEntry> {
  labName!: Label
  ctn!: Node
  /** Takes the touches for the goods' tip. */
  goods!: Node
  chaozhi!: Node
  zhekou!: Node
  labZhekou!: Label
  tipsText!: Label
  viptxt!: Label
  shouqing!: Node
  suo!: Node
  zhezhao!: Node
  goumai!: ScaleBtn
  cost1!: CostCell1
  sqanniu!: Node
  time!: Label
  /**
   * Worked out anew by updateData; the tap handler and the countdown rely on it, so neither may
   * run before that.
   */
  private info!: GoodsInfo
  private grid!: IconGrid

  onLoad(): void {
    this.cost1.clickEnabled = false
    this.goumai.node.on(TouchType.End, this.buy, this)
    // This button replaces `goumai` while the goods are sold out for now, so it needs a handler of
    // its own.
    this.sqanniu.on(TouchType.End, () => this.say(LangTool.getStr(SOLD_OUT)), this)
    // The grid is looked up at the moment of the tap, since updateData assigns it only later and
    // again for each new article.
    this.goods.on(TouchType.End, () => this.grid.clickHandle(), this)
  }

  override updateData(): void {
    // A cell can be given other goods while its countdown runs; the old timer would go on writing
    // the former article's time.
    TimerTool.clearAll(this)
    const { mall } = this.data
    this.info = ShopTool.getGoodsInfor(mall)
    const { state, GoodsTpl, Con } = this.info
    this.grid = GridTool.addItemGrid(Con, this.ctn)
    this.grid.touchEnabled = false
    this.labName.string = LangTool.getStr(GoodsTpl.name)
    this.cost1.data = GoodsTpl.cost as string
    this.zhekou.active = !!GoodsTpl.discount
    this.labZhekou.string = LangTool.getStr(DISCOUNT, [GoodsTpl.discount])
    this.chaozhi.active = !!GoodsTpl.super

    // Both count as sold out, but only SoldOutForNow swaps the buy button for the countdown. With
    // SoldOut the button stays, and a tap on it says why nothing can be bought.
    const soldOut = state === GoodsState.SoldOutForNow || state === GoodsState.SoldOut
    const onSale = state === GoodsState.OnSale
    this.zhezhao.active = !onSale
    this.shouqing.active = soldOut
    // Whatever is neither on sale nor sold out is locked, so the sign and the lock never show
    // together.
    this.suo.active = !soldOut && !onSale
    this.goumai.node.active = state !== GoodsState.SoldOutForNow
    this.sqanniu.active = state === GoodsState.SoldOutForNow
    if (this.sqanniu.active) this.countDown()
    this.viptxt.node.active = state === GoodsState.Vip
    this.viptxt.string = LangTool.getStr(VIP, [GoodsTpl.vip])
    // Goods on sale or sold out tell their purchase limit, locked ones what would open them.
    this.showTip(soldOut || onSale ? limitText(GoodsTpl, mall.purchaseNum) : this.lockText())
  }

  private lockText(): string {
    // States without an entry give an empty text, which hides the line. Vip is one of them, as it
    // has its own label in `viptxt`.
    const lock = lockTexts[this.info.state]
    // The entry names a text and the column that fills it: LevelTooLow puts the row's `minLevel`
    // into text 903011.
    return lock ? LangTool.getStr(lock[0], [this.info.GoodsTpl[lock[1]]]) : ''
  }

  private showTip(text: string): void {
    this.tipsText.node.active = !!text
    this.tipsText.string = text
  }

  private countDown(): void {
    // Reached only in SoldOutForNow, which is why `resetPeriod` is taken as set.
    const next = TimeTool.getRefreshTimeStamp(this.info.GoodsTpl.resetPeriod!, this.data.mall.lastRefreshTime)
    const show = () => {
      const left = next - Game.data.server.nowTime
      // The label stops at zero, while the raw difference is returned for the loop to test. Two
      // hours show hours, minutes and seconds; 45 minutes show no hours.
      this.time.string = untilReset(Math.max(0, left))
      return left
    }
    // Fills the label at once instead of leaving the former text until the loop first runs.
    show()
    // Only after a while: the server's clock may be a little behind.
    TimerTool.loop(1000, this, () => {
      if (show() > 0) return
      // Stopped before asking, so that a slow answer doesn't lead to a second request a second
      // later.
      TimerTool.clearAll(this)
      this.data.renew()
    })
  }

  private buy(): void {
    // The state is checked before the means: locked or sold-out goods explain themselves, and only
    // goods on sale send a player who can't afford one to the ways of getting the currency. The
    // dialog receives the cell's entry as it is, since that holds the `mall` and `shopID` it
    // needs.
    const { state, texts, Ziyuan } = this.info
    if (state !== GoodsState.OnSale) this.say(texts[state]!)
    else if (ShopTool.affordable(Ziyuan) <= 0) GetWayMan.getIns().toGetWay(ItemTool.getData(Ziyuan))
    else GoumaiMan.getIns().open({ funId: FuncId.shop, data: this.data })
  }

  private say(text: string): void {
    Game.play.notice.showToast({ text })
  }

  override appear(delay: number): void {
    const body = bodyOf(this)
    // Hidden at once, not when the tween starts, or the cell would be visible during its delay and
    // then flash.
    if (body) body.opacity = 0
    enterAfter(this, delay, body => tween(body).to(0.3, { opacity: 255 }).start())
  }
}
