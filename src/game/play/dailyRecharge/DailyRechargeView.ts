/*
 * Shows the tiers of the daily recharge, one to a tab, with rewards, progress and a button that
 * claims or leads to the store. `draw` builds the sorted list of tiers and selects a tab, and the
 * tab's change event calls `showTier` to fill in the rest. `stateOf` decides between short, ready
 * and claimed, and texts, button, dot and rewards all follow from it. Claiming only sends a
 * request, and the window is redrawn when the client's update event arrives.
 */
import { Component, type Label, type Node, type RichText } from '#engine'
import type { ItemData } from '#game/base/data/bag/ItemData'
import { MsgCliDailyRecharge, MsgSrvDailyRecharge } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import { TplType } from '#game/base/tpl/TplType'
import type { ScaleBtn } from '#game/base/ui/comp/ScaleBtn'
import type { Tab } from '#game/base/ui/comp/Tab'
import { UIEventType } from '#game/base/ui/UIDef'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import { FuncId } from '#game/base/util/def/FuncId'
import { GridTool } from '#game/base/util/grid/GridTool'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { StrTool } from '#game/base/util/tool/StrTool'
import { Game } from '#game/Game'
import type { DailyRechargeRow } from './messages'

/** One of a tier's rewards. */
export class RechargeReward extends Component {
  icon!: Node
  got!: Node
  lab!: Label

  /**
   * Without an item the whole cell is hidden, which happens when a tier has fewer rewards than
   * there are cells.
   */
  show(item: ItemData | undefined, state: number): void {
    this.node.active = !!item
    if (!item) return
    const grid = GridTool.addItemGrid(item, this.icon)
    grid.hideNum()
    grid.showRwdEffect = state === TierState.Ready
    this.lab.string = `${LangTool.getStr(item.name)}\nx${StrTool.num2Str(item.num ?? 1)}`
    this.got.active = state === TierState.Claimed
  }
}

/**
 * The values are also the indexes into `buttonTexts`, so both must keep the same order. Standing
 * below the class that uses it does no harm, because `show` reads it only when called.
 */
const TierState = { Short: 0, Ready: 1, Claimed: 2 } as const
const buttonTexts = ['前往充值', '领取奖励', '已领取'] as const

const REACHED = '<outline color=#0c1b19 width=4>您已累计充值满<size=65>{s0}<color=#ffda59>元</color></size></outline>'
const MISSING =
  '<outline color=#0c1b19 width=4>今日还需充值<size=65>{s0}<color=#ffda59>元</color></size>即可获得以下豪礼</outline>'
const PROGRESS = '已累计充值：{s0}/{s1}元'

/**
 * Amounts are kept in hundredths and shown in whole yuan: 3000 becomes 30, and fractions are
 * rounded.
 */
const yuan = (fen: number) => Math.round(fen / 100)
const colored = (color: string, fen: number) => `<color=${color}>${yuan(fen)}</color>`

interface Tier {
  row: DailyRechargeRow
  got: boolean
}

export class DailyRechargeView extends UIView {
  tab!: Tab
  btnLeft!: Node
  btnRight!: Node
  desc!: RichText
  desc1!: RichText
  cells!: RechargeReward[]
  labShowValue!: Label
  btnGet!: ScaleBtn
  labGet!: Label
  dot!: Node
  btnClose!: Node
  private tiers: Tier[] = []

  private get data() {
    return Game.data.dailyRecharge
  }

  override getHandlers(): MsgHandlers {
    return {
      // An update can arrive while the window is not open, and then `onOpen` draws the current
      // data later anyway.
      [MsgCliDailyRecharge.Update]: () => this.opened && this.draw(),
      [MsgCliDailyRecharge.Close]: () => this.emitClose(),
    }
  }

  override getActions(): ClickActions {
    return [
      [this.btnClose, () => this.emitClose()],
      [this.btnLeft, () => this.turn(-1)],
      [this.btnRight, () => this.turn(1)],
      [this.btnGet, () => this.claim()],
    ]
  }

  override onInit(): void {
    // Registered before the first `draw`, whose tab selection is what fills the window.
    this.tab.node.on(UIEventType.UISelectChange, this.showTier, this)
  }

  override onOpen(): void {
    this.draw()
  }

  private draw(): void {
    // The event may have ended while the window stood open. Past this line `data.data` is taken to
    // exist.
    if (!this.data.actIsOpen()) return void this.emitClose()
    // Ids without a template row are dropped, and the rest are sorted by amount, so the tabs run
    // from the smallest tier to the largest.
    this.tiers = Object.entries(this.data.data!.gotMap)
      .flatMap(([id, got]) => {
        const row = Game.tpl.getInfo(TplType.DailyRecharge, id)
        return row ? [{ row, got }] : []
      })
      .sort((a, b) => a.row.num - b.row.num)
    // Opens at the first tier that is not claimed yet, whether or not it has been reached. If all
    // are claimed, `findIndex` gives -1 and the last tier is shown.
    const next = this.tiers.findIndex(({ got }) => !got)
    this.tab.selectAnew(next < 0 ? this.tiers.length - 1 : next)
  }

  /** From one end to the other. */
  private turn(way: number): void {
    const count = this.tiers.length
    // Adding `count` keeps the remainder from going negative: with 3 tiers, a step back from index
    // 0 gives (0 - 1 + 3) % 3 = 2, and a step on from 2 gives 0.
    this.tab.selectIndex = (this.tab.selectIndex + way + count) % count
  }

  private stateOf({ row, got }: Tier): number {
    // The sum is checked before the claim, and a tier reached exactly is no longer short.
    if (this.data.data!.paySum < row.num) return TierState.Short
    return got ? TierState.Claimed : TierState.Ready
  }

  private showTier(index: number): void {
    const tier = this.tiers[index]
    if (!tier) return
    const { num, rwd, showValue } = tier.row
    const { paySum } = this.data.data!
    const state = this.stateOf(tier)
    const short = state === TierState.Short
    // A short tier shows what is still missing, a reached one its full amount: with 1200 paid, a
    // tier of 3000 asks for 18 more yuan.
    this.desc.string = LangTool.getStr(short ? MISSING : REACHED, [colored('#ffda59', short ? num - paySum : num)])
    // The paid sum is capped at the tier's amount: with 5000 paid, a tier of 3000 reads 30/30, not
    // 50/30.
    this.desc1.string = LangTool.getStr(PROGRESS, [
      short ? colored('#f03d3d', paySum) : colored('#3df080', num),
      yuan(num),
    ])
    const items = ItemTool.toDatas(rwd)
    // Runs over the cells and not the items, so that cells left over from a richer tier are
    // hidden.
    for (const [i, cell] of this.cells.entries()) cell.show(items[i], state)
    this.labShowValue.string = LangTool.getStr('总价值{s0}元', [showValue])
    this.labGet.string = buttonTexts[state]!
    this.btnGet.disabled = state === TierState.Claimed
    this.dot.active = state === TierState.Ready
  }

  private claim(): void {
    const tier = this.tiers[this.tab.selectIndex]
    if (!tier) return
    // Worked out again at the touch, not kept from the last drawing, as the paid sum may have
    // changed.
    const state = this.stateOf(tier)
    if (state === TierState.Ready)
      Game.msg.sendSrv(MsgSrvDailyRecharge.DailyRechargeGetReq, { funcId: FuncId.DailyRecharge, tid: tier.row.id })
    else if (state === TierState.Short) {
      // Not enough paid yet, so the button leads to the store and this window closes. A claimed
      // tier matches neither branch and does nothing.
      Game.play.store.open({ toTab: 0 })
      this.emitClose()
    }
  }
}
