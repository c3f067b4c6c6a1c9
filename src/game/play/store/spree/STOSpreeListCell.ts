/*
 * Shows one supply gift and carries out its purchase. The list hands over only an id; updateData
 * looks up the row, derives the item price and fills the cell, and buy() later works from that
 * same row and price. The purchase count and the VIP level are read live through getters, so a tap
 * is judged by the values of that moment and not by those of the last drawing.
 */
import { type Label, type Node, TouchType } from '#engine'
import type { ItemData } from '#game/base/data/bag/ItemData'
import type { SupplyItemRow } from '#game/base/data/store/rows'
import { MsgSrvStore } from '#game/base/msg/MsgDef'
import { isSet } from '#game/base/tpl/cells'
import { TplType } from '#game/base/tpl/TplType'
import { riseIn } from '#game/base/ui/comp/entrance'
import type { List } from '#game/base/ui/comp/List'
import { ListCell } from '#game/base/ui/comp/ListCell'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'
import type { ScaleBtn } from '#game/base/ui/comp/ScaleBtn'
import type { CostCell1 } from '#game/base/util/cell/CostCell1'
import { ownedOf } from '#game/base/util/cell/costs'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { StrTool } from '#game/base/util/tool/StrTool'
import { Game } from '#game/Game'
import { GetWayMan } from '#game/play/bag/getWay/GetWayMan'
import { askCost, costWords } from '../askCost'
import type { OfferItem } from '../OfferItemCell'
import { BuyType } from '../STOPayBtn'

const money = (amount: number) => LangTool.getStr('￥{s0}', [StrTool.num2Str(amount)])

/** A supply gift: what it holds, what it costs, how often it can still be had. */
export class STOSpreeListCell extends ListCell<{ id: number }> {
  list!: List<OfferItem>
  btnBuy!: ScaleBtn
  labPrice!: Label
  cost!: CostCell1
  dot!: Node
  oldPrice!: Node
  oldIcon!: NativeImg
  labOld!: Label
  zhekou!: Node
  labZhekou!: Label
  vip!: Node
  labVip!: Label
  labLast!: Label
  private row!: SupplyItemRow
  /**
   * Set only when the gift is paid with items, null for free and money gifts. buy() uses it to
   * tell the cases apart.
   */
  private price: ItemData | null = null

  onLoad(): void {
    // The cost cell lies in the purchase area and must not react to touches with an action of its
    // own.
    this.cost.clickEnabled = false
    this.btnBuy.node.on(TouchType.End, this.buy, this)
  }

  private get left(): number {
    return Game.data.store.spreeData.getLastBuyCount(this.row.tid, this.row.id)
  }
  /**
   * A row without a VIP requirement counts as 0, so it is open to everybody.
   */
  private get vipTooLow(): boolean {
    return Game.data.player.vip < (this.row.vip ?? 0)
  }

  override updateData(): void {
    const row = Game.tpl.getInfo(TplType.StoreActivitiesGiftBagItem, this.data.id)!
    this.row = row
    // The remaining count and all that follows depend on the group's data, so nothing is drawn
    // until the store has it.
    if (!Game.data.store.spreeData.getData(row.tid)) return
    const { left } = this
    // A free gift counts as claimable only while some are left; this drives both the red dot and
    // the claimable look of the rewards.
    const free = row.buyType === BuyType.Free && left > 0
    this.showRewards(free)
    this.dot.active = free
    this.showPrice()
    this.showTags()
    // The text gets the number already bought and the limit: with a count of 5 and 2 left it
    // receives 3 and 5.
    this.labLast.string = LangTool.getStr(row.desc, [row.count - left, row.count])
    // buy() tests the same two conditions again and answers each with a toast.
    this.btnBuy.disabled = left <= 0 || this.vipTooLow
  }

  private showRewards(canRwd: boolean): void {
    // The icon column holds pairs of a reward's position and a language id. Positions count from
    // 1, hence index + 1 below: a pair of 2 and 700 puts text 700 on the second reward, and
    // rewards without a pair get no title.
    const titles = new Map(
      StrTool.parseStringArr(isSet(this.row.icon) ? String(this.row.icon) : null) as [string, string][],
    )
    this.list.datas = ItemTool.toDatas(this.row.reward).map((item, index) => {
      const title = titles.get(String(index + 1))
      return { item, title: title ? LangTool.getStr(Number(title)) : null, canRwd }
    })
  }

  private showPrice(): void {
    const { buyType, cost, price } = this.row
    const paysItems = buyType === BuyType.Items
    // Must follow the row, since cells can be given another gift: a price left over from an item
    // gift would send a free or money gift down the item branch of buy().
    this.price = paysItems ? ItemTool.toData(String(cost)) : null
    this.cost.node.active = paysItems
    if (this.price) this.cost.data = this.price
    this.labPrice.node.active = !paysItems
    // The label is hidden for item prices, so the free wording it then receives isn't seen.
    this.labPrice.string = buyType === BuyType.Money ? money(price ?? 0) : '免费领取'
  }

  private showTags(): void {
    const { discount, derate, vip } = this.row
    this.oldPrice.active = isSet(discount)
    // The discount column is an item string holding the former price. It is parsed only when set,
    // and the whole old-price node is hidden otherwise.
    if (isSet(discount)) {
      const old = ItemTool.toData(String(discount))
      this.oldIcon.url = ItemTool.autoSmallItemIcon(`img/icon/item${old.tpl.icon}`)
      this.labOld.string = StrTool.num2Str(old.num ?? 0)
    }
    // A derate or VIP value that is missing or 0 hides its tag; the text is still written but
    // stays out of sight. A derate of 8 reads 8折.
    this.zhekou.active = !!derate
    this.labZhekou.string = LangTool.getStr('{s0}折', [derate])
    this.vip.active = !!vip
    this.labVip.string = LangTool.getStr('VIP{s0}', [vip])
  }

  /**
   * The order of the tests decides what the player is told: sold out, then VIP level, then missing
   * items. Owning 30 of a price of 50 leads to the ways of getting the item, while exactly 50
   * passes and asks for confirmation. Money gifts go to the payment service, and what remains is
   * free and is requested at once.
   */
  private buy(): void {
    const { id, buyType, pay } = this.row
    const toast = (text: string) => Game.play.notice.showToast({ text })
    const send = () => Game.msg.sendSrv(MsgSrvStore.SpreeBuyReq, { itemTid: id, num: 1 })
    if (this.left <= 0) toast('购买次数不足')
    else if (this.vipTooLow) toast('Vip等级不足')
    else if (this.price && ownedOf(this.price) < (this.price.num ?? 0)) GetWayMan.getIns().toGetWay(this.price)
    else if (this.price) askCost(costWords(this.price), send, { notAgain: '交易坊.礼包购买' })
    else if (buyType === BuyType.Money) Game.play.pay.payReq(pay!)
    else send()
  }

  override appear(delay: number): void {
    riseIn(this, delay)
  }
}
