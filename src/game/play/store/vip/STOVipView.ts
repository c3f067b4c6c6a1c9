/*
 * Shows the player's VIP progress, a row of levels, and the powers, daily welfare and one-time
 * gift of the chosen level. Selecting a level cell calls the entry's onSelect, which stores the
 * level and redraws its details. The two buttons act on that stored level and only send requests;
 * the view is redrawn when a RefreshVip message arrives.
 */
import type { Label, Node } from '#engine'
import { MsgCliStore, MsgSrvStore } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import { TplType } from '#game/base/tpl/TplType'
import type { List } from '#game/base/ui/comp/List'
import type { ListAutoCenter } from '#game/base/ui/comp/ListAutoCenter'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'
import type { ProgressBar } from '#game/base/ui/comp/ProgressBar'
import type { ScaleBtn } from '#game/base/ui/comp/ScaleBtn'
import { TabPanelView } from '#game/base/ui/comp/TabPanel'
import type { ClickActions } from '#game/base/ui/UIView'
import type { CostCell1 } from '#game/base/util/cell/CostCell1'
import { ItemType, WealthType } from '#game/base/util/def/Type'
import { TimerTool } from '#game/base/util/TimerTool'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { Game } from '#game/Game'
import type { OfferItem } from '../OfferItemCell'
import { STOPayBtn } from '../STOPayBtn'
import { StoreTab } from '../STOStoreView'
import { vipProgress } from './STOVIPBar'
import type { VipEntry } from './STOVipCells'
import { vipPowers } from './vipPowers'

/** Below level 10 nobody needs to know how far it goes on. */
const [HIGH_LEVEL, LOW_ROWS] = [10, 11]

export class STOVipView extends TabPanelView {
  labLevel!: Label
  bar!: ProgressBar
  labBar!: Label
  btnPoints!: Node
  btnCharge!: Node
  levels!: List<VipEntry>
  labTitle!: Label
  powers!: List<{ string: string; isNew: boolean }>
  welfare!: List<OfferItem>
  btnWelfare!: ScaleBtn
  dotWelfare!: Node
  gift!: List<OfferItem>
  giftCenter!: ListAutoCenter
  oldIcon!: NativeImg
  oldPrice!: Label
  price!: CostCell1
  btnGift!: ScaleBtn
  /**
   * The level whose details are shown, which may differ from the player's own. It is null until
   * one is selected; refresh() then skips the details, and the button actions fall back to level
   * 0.
   */
  private level: number | null = null

  private get vip() {
    return Game.data.store.vipData
  }

  override getHandlers(): MsgHandlers {
    return { [MsgCliStore.RefreshVip]: () => this.refresh() }
  }

  /**
   * The charge button switches the store's own tab to the shop, where diamonds are sold. The void
   * there drops the value of the assignment, so the action returns nothing.
   */
  override getActions(): ClickActions {
    return [
      [this.btnPoints, () => ItemTool.itemClick(ItemTool.getData({ type: ItemType.Wealth, tid: WealthType.W16 }))],
      [this.btnCharge, () => void (Game.play.store.ui!.tab.selectIndex = StoreTab.Shop)],
      [this.btnWelfare, () => this.claimWelfare()],
      [this.btnGift, () => this.buyGift()],
    ]
  }

  override onInit(): void {
    // Touches on the price should not open anything; buying goes through the button.
    this.price.clickEnabled = false
  }

  override onOpen(): void {
    this.refreshVipExp()
    this.refreshVipList()
    // The list has its places by then. Its rows begin at level 0.
    TimerTool.frameOnce(1, this, () => {
      this.levels.scrollTo(this.vip.vipLevel)
      // Selecting the player's own level is what fills the details for the first time, by way of
      // onSelect and refreshVipInfo.
      this.levels.selectAnew(this.vip.vipLevel)
    })
  }

  private refresh(): void {
    // The message can arrive while the view isn't open, and then there is nothing to redraw.
    if (!this.opened) return
    this.refreshVipList()
    this.refreshVipExp()
    if (this.level === null) return
    // The details are redrawn directly, because onSelect ignores a level that is already shown and
    // would leave them as they were.
    this.refreshVipPower(this.level)
    this.refreshWelfare(this.level)
  }

  private refreshVipExp(): void {
    const { text, progress } = vipProgress()
    this.labLevel.string = `VIP${this.vip.vipLevel}`
    this.labBar.string = text
    this.bar.progress = progress
  }

  private refreshVipList(): void {
    const own = this.vip.vipLevel
    const rows = Game.tpl.getInfo(TplType.StoreVip)
    // A player at level 9 sees the first 11 rows, levels 0 to 10; from level 10 on all rows
    // appear.
    this.levels.datas = (own < HIGH_LEVEL ? rows.slice(0, LOW_ROWS) : rows).map(({ id, giftPic, giftName }) => ({
      level: id,
      locked: own < id,
      picUrl: String(giftPic),
      name: giftName ?? '',
      // The check keeps a repeated selection of the same level from redrawing the details and
      // scrolling them back to the start.
      onSelect: ({ level }) => level !== this.level && this.refreshVipInfo(level),
    }))
  }

  // ---- one level -----------------------------------------------------------------------------------

  private refreshVipInfo(level: number): void {
    // Stored before the redraw, so that the buttons and onSelect refer to the level on screen.
    this.level = level
    this.refreshVipPower(level)
    this.refreshWelfare(level)
  }

  private refreshVipPower(level: number): void {
    const row = (id: number) => Game.tpl.getInfo(TplType.StoreVip, id)
    this.labTitle.string = `VIP${level}特权`
    // The row of the level before is passed along so that vipPowers can mark what this level
    // brings for the first time.
    this.powers.datas = vipPowers(row(level)!, row(level - 1))
    // The lines differ from level to level, so the list starts at the top again.
    this.powers.scrollTo(0)
  }

  private refreshWelfare(level: number): void {
    const { gift, giftPrice, giftPriceReal, welfare } = Game.tpl.getInfo(TplType.StoreVip, level)!
    const { vipLevel, isGotDailyReward } = this.vip
    const gifts = ItemTool.toDatas(gift).map(item => ({ item }))
    this.giftCenter.updateLength(gifts.length)
    this.gift.datas = gifts
    this.gift.scrollTo(0)
    // The gift has two prices in its row: giftPrice is shown as the old one, and giftPriceReal is
    // the one shown in the cost cell and checked in buyGift.
    const old = ItemTool.toData(String(giftPrice))
    this.oldIcon.url = ItemTool.autoSmallItemIcon(`img/icon/item${old.tpl.icon}`)
    this.oldPrice.string = String(old.num)
    this.price.data = String(giftPriceReal)
    // The gift can be bought once per level, and only for levels already reached.
    this.btnGift.disabled = level > vipLevel || this.vip.isGotGift(level)

    const got = !!isGotDailyReward[level]
    // For a player at level 5, the button of level 5 stays visible but disabled after claiming,
    // that of level 3 is visible only while unclaimed, and that of level 6 is hidden.
    this.btnWelfare.node.active = level === vipLevel || (level < vipLevel && !got)
    this.btnWelfare.disabled = got
    this.dotWelfare.active = !got
    // The rewards look claimable under the same conditions that claimWelfare checks before it
    // sends.
    const canRwd = level <= vipLevel && !got
    this.welfare.datas = ItemTool.toDatas(welfare).map(item => ({ item, canRwd }))
  }

  private claimWelfare(): void {
    const level = this.level ?? 0
    // Returns silently, unlike buyGift, which tells the player why nothing happens.
    if (level > this.vip.vipLevel || this.vip.isGotDailyReward[level]) return
    Game.msg.sendSrv(MsgSrvStore.ReceiveVipDailyRewardReq, { vip: level })
  }

  /**
   * The level and the one-time limit are tested before the funds, so the player hears the reason
   * that more money wouldn't solve. The request is sent only if checkPayEnouth accepts the real
   * price, and it carries just the level, not the price.
   */
  private buyGift(): void {
    const level = this.level ?? 0
    const toast = (text: string) => Game.play.notice.showToast({ text })
    if (level > this.vip.vipLevel) toast('尚未达到VIP等级')
    else if (this.vip.isGotGift(level)) toast('该礼包只能购买一次')
    else if (STOPayBtn.checkPayEnouth(String(Game.tpl.getInfo(TplType.StoreVip, level)!.giftPriceReal)))
      Game.msg.sendSrv(MsgSrvStore.BuyVipPriviegeGiftReq, { vip: level })
  }
}
