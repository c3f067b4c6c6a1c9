/*
 * Runs one board: it shows the prizes dealt, the wish's progress, the refresh and the draws.
 * Opening the page asks the server for the board, and each board record passes through `boardRec`
 * to `updateUI`, which stores it in `data` for the buttons, dots and countdown. Refreshes and
 * draws are only requested here, and their animations start with the server's answer. While these
 * run, the window's shared mask is on, which also keeps `AstrologyMan.back` from closing it.
 */
import { type Label, type Node, Skeleton, stopTweens, tween } from '#engine'
import { MsgSrvAstrology } from '#game/base/msg/MsgDef'
import type { MsgBody, MsgHandlers } from '#game/base/msg/message'
import { TplType } from '#game/base/tpl/TplType'
import type { ProgressBar } from '#game/base/ui/comp/ProgressBar'
import type { SpineEffect } from '#game/base/ui/comp/SpineEffect'
import { TabPanelView } from '#game/base/ui/comp/TabPanel'
import { UIEventType } from '#game/base/ui/UIDef'
import type { ClickActions } from '#game/base/ui/UIView'
import type { CostCell } from '#game/base/util/cell/CostCell'
import type { CostCell1 } from '#game/base/util/cell/CostCell1'
import { MusicTool } from '#game/base/util/MusicTool'
import { TimerTool } from '#game/base/util/TimerTool'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { TimeTool } from '#game/base/util/tool/TimeTool'
import { UITool } from '#game/base/util/tool/UITool'
import { Game } from '#game/Game'
import { drawPrice } from './AstrologyMan'
import type { BoardSlotCell } from './BoardSlotCell'
import { WishChooseMan } from './choose/WishChooseMan'
import type { AstrologyRichText } from './LogView/AstrologyRichText'
import type { Board, BoardSlot } from './messages'
import { AstrologyTipMan } from './TipView/AstrologyTipMan'

/** Between two free refreshes. */
const FREE_EVERY_MS = 3 * 3600000
/**
 * The text that asks whether to refresh before drawing on.
 */
const ALL_UNIQUE_DRAWN = 900211
const hintColors = { full: '#FFE291', open: '#ECE4E8' }
/** When a new deal is shown, and when it is over. */
const DEAL = { shown: 500, over: 1000 }
/** Between two prizes that fly out; how far above their place they swing. */
const FLY = { gap: 50, above: 25 }

/** What the two boards differ in. */
export interface BoardKind {
  /**
   * Tells the boards apart in messages, and is also the row of the refresh price.
   */
  mallId: number
  /** The draw types: once, ten times. */
  draws: readonly [number, number]
  /** Texts below the wish: not yet, and soon. */
  hints: readonly [number, number]
}

/** A board of prizes around one wish. */
export abstract class BoardView extends TabPanelView {
  progress!: ProgressBar
  progressValue!: Label
  labTip!: Label
  tips!: Node
  one!: Node
  ten!: Node
  dotTen!: Node
  refresh!: Node
  dotRefresh!: Node
  wishLarderSpirit!: Node
  /** In the order of their numbers; the last one is the wish. */
  slots!: BoardSlotCell[]
  cost1!: CostCell
  cost10!: CostCell
  /** The refresh that costs something, and the free one. */
  paid!: Node
  paidCost!: CostCell1
  nopaid!: Node
  countDown!: Node
  downTime!: Label
  ement!: AstrologyRichText
  ui!: SpineEffect
  /** Where a deal and a draw flash. */
  ani!: Node
  /**
   * Supplied by each board's subclass; everything that differs between the boards is read from it.
   */
  protected abstract readonly kind: BoardKind
  private data: Board | null = null
  /** The next record is the first since the page opened. */
  private isOne = false
  /**
   * Where each slot rests, in the order of `slots`. The flight moves the nodes, so their places
   * can't be read from them later.
   */
  private places: { x: number; y: number }[] = []

  override getHandlers(): MsgHandlers {
    // Both boards receive the same messages, so each one keeps to those with its own `mallId`.
    const isMine = ({ mallId }: { mallId: number }) => mallId === this.kind.mallId
    return {
      [MsgSrvAstrology.ADataRec]: body => {
        // Both boards come with every new day; the page that isn't shown asks when it is.
        if (isMine(body.data) && this.node.active) this.boardRec(body)
      },
      [MsgSrvAstrology.LogRec]: ({ data }) => {
        if (isMine(data)) this.ement.updateLabel(data.logs)
      },
      [MsgSrvAstrology.LuckyDrawDataRec]: body => {
        if (isMine(body)) this.playAni(body)
      },
      [MsgSrvAstrology.AstrologyUpdateDot]: () => this.showDots(),
    }
  }

  override getActions(): ClickActions {
    const { mallId, draws } = this.kind
    return [
      [this.one, () => this.LuckyDraw(draws[0])],
      [this.ten, () => this.LuckyDraw(draws[1])],
      [this.refresh, () => this.askRefresh()],
      [this.tips, () => AstrologyTipMan.getIns().open(mallId - 1)],
      [this.wishLarderSpirit, () => WishChooseMan.getIns().open(mallId)],
    ]
  }

  override onInit(): void {
    // Has to happen before the first `aniTween`, which puts the nodes on the wish.
    this.places = this.slots.map(({ node: { x, y } }) => ({ x, y }))
  }

  override onOpen(): void {
    const { mallId } = this.kind
    // Set before the request, so that the first record makes the prizes fly out even though it is
    // no refresh.
    this.isOne = true
    Game.msg.sendSrv(MsgSrvAstrology.LogReq, { mallId })
    // Type 0 only asks for the board, type 1 in `askRefresh` for a new deal.
    Game.msg.sendSrv(MsgSrvAstrology.ADataReq, { mallId, type: 0 })
    // The prizes stay hidden until the record arrives, so no old deal is seen; the wish remains
    // visible.
    for (const { node } of this.slots.slice(0, -1)) node.active = false
    this.setMaskActive(false)
  }

  override onDestroy(): void {
    super.onDestroy()
    // The deal's timers and the countdown would otherwise still call into a page that is gone.
    TimerTool.clearAll(this)
  }

  private setMaskActive(on: boolean): void {
    Game.play.astrology.ui?.setMaskActive(on)
  }

  // ---- the board -----------------------------------------------------------------------------------

  private boardRec({ data, isRefresh }: MsgBody<typeof MsgSrvAstrology.ADataRec>): void {
    Game.play.astrology.lastBoard = data
    const show = () => {
      this.updateUI(data)
      // Sent after `updateUI`, because `showDots` listens to it and reads the new `data`. The
      // manager sets its dots by the same message.
      Game.msg.sendCli(MsgSrvAstrology.AstrologyUpdateDot)
    }
    if (!isRefresh) {
      show()
      return
    }
    // A new deal starts with the flash over the old prizes. After 500 ms the prizes are hidden and
    // replaced, and after 1000 ms touches are allowed again.
    this.setMaskActive(true)
    UITool.showSpineEffect(this.ani, 'ui/astrology/shuaxin', false)
    MusicTool.playSound('astrology/shuaxin')
    TimerTool.once(DEAL.shown, this, () => {
      // Hides the prizes before `show` changes them, so the exchange itself isn't seen.
      this.aniTween()
      show()
    })
    TimerTool.once(DEAL.over, this, () => this.setMaskActive(false), null, false)
  }

  private updateUI(data: Board): void {
    if (this.isOne) this.aniTween()
    this.isOne = false
    const [once, often] = this.kind.draws
    this.cost1.data = drawPrice(once)
    this.cost10.data = drawPrice(often)
    // Must come before `refreshRF`, which reads the free refreshes from it.
    this.data = data
    this.refreshRF()
    const dealt = slotsOf(data)
    // Slot and prize are matched by index, so a record has to bring a prize for every slot, with
    // the wish last.
    this.slots.forEach((cell, index) => void cell.show(dealt[index]!))
    this.setWishThings(data)
  }

  /** The prizes fly out of the wish, one after the other. */
  private aniTween(): void {
    const { places } = this
    const middle = places.at(-1)!
    this.slots.slice(0, -1).forEach(({ node }, index) => {
      const { x, y } = places[index]!
      // Ends a flight that is still under way, which would otherwise move the node along with the
      // new one.
      stopTweens(node)
      node.active = false
      node.setPosition(middle.x, middle.y)
      // The prize at index 3 waits 4 × 50 = 200 ms, rises to 25 above its place within 200 ms and
      // settles in another 100, so it lands after half a second.
      tween(node)
        .delay(((index + 1) * FLY.gap) / 1000)
        .set({ active: true })
        .to(0.2, { x, y: y + FLY.above })
        .to(0.1, { y })
        .call(() => MusicTool.playSound('astrology/texiaofeichu'))
        .start()
    })
  }

  private setWishThings(data: Board): void {
    const { tid } = slotsOf(data).at(-1)!
    // Without a row for the wish the target is 1, which keeps the division below valid.
    const target = Game.tpl.getInfo(TplType.AstrologyWishThings, tid)?.num ?? 1
    const full = data.wish >= target
    // A wish value of 30 with a target of 120 fills a quarter and shows the first hint. From 120
    // on, the second hint and its colour appear.
    this.progress.progress = data.wish / target
    this.progressValue.string = `愿力值:${data.wish}/${target}`
    this.labTip.string = LangTool.getStr(this.kind.hints[full ? 1 : 0])
    this.labTip.node.color = full ? hintColors.full : hintColors.open
  }

  // ---- a new deal ----------------------------------------------------------------------------------

  /** Milliseconds until a refresh is free again. */
  private get wait(): number {
    // One hour after the last free refresh, 3 h - 1 h leaves 7,200,000 ms. The value turns
    // negative once the time is over.
    return (this.data?.lastFreeRefreshTime ?? 0) + FREE_EVERY_MS - Game.data.server.nowTime
  }

  private get isFree(): boolean {
    // Needs both a free refresh left and the wait to be over; at exactly 0 it still costs
    // something.
    return !!this.data?.freeTimes && this.wait < 0
  }

  private get refreshPrice() {
    const row = Game.tpl.getInfo(TplType.AstrologyBasis, this.kind.mallId)
    return ItemTool.parseItemStr(String(row?.consumption))
  }

  private refreshRF(): void {
    const price = this.refreshPrice
    this.paidCost.data = price
    this.paidCost.labNum.string = `${price.num}刷新`
    this.countDown.active = !!this.data?.freeTimes
    // Called once directly, so that buttons and time are right before the first second has passed.
    this.tickRefresh()
    // An earlier countdown is stopped first. Without free refreshes left, `tickRefresh` would
    // never find the refresh free and so never end it by itself.
    TimerTool.clear(this, this.tickRefresh)
    if (this.data?.freeTimes && !this.isFree) TimerTool.loop(1000, this, this.tickRefresh)
  }

  private tickRefresh(): void {
    const free = this.isFree
    this.nopaid.active = free
    this.paid.active = !free
    // Cut off at zero, since the wait goes on below it.
    this.downTime.string = TimeTool.getCdTimeStrByMs(Math.max(0, this.wait))
    if (free) TimerTool.clear(this, this.tickRefresh)
  }

  /** The count goes on: the server may refuse. */
  private askRefresh(): void {
    Game.msg.sendSrv(MsgSrvAstrology.ADataReq, { mallId: this.kind.mallId, type: 1 })
  }

  // ---- draws ---------------------------------------------------------------------------------------

  /** Without a unique prize left, a new deal is offered first. */
  private LuckyDraw(type: number): void {
    // Before the first record there is nothing to judge the prizes by, so a click does nothing.
    if (!this.data) return
    const draw = () => Game.msg.sendSrv(MsgSrvAstrology.LuckyDrawDataReq, { type })
    // As long as an undrawn unique prize is on the board, the draw goes out without a question.
    if (getIsHaveOnly(slotsOf(this.data))) {
      draw()
      return
    }
    Game.play.notice.showMsgBox({
      text: LangTool.getStr(ALL_UNIQUE_DRAWN),
      ...(this.isFree ? { yesText: '免费刷新' } : { yesText: '刷新', yesCost: this.refreshPrice }),
      noText: '继续占星',
      bgClose: true,
      // Agreeing only refreshes the board; the draw has to be asked for again. The other button
      // draws from the present deal.
      yesCallback: () => this.askRefresh(),
      noCallback: draw,
    })
  }

  /**
   * The prizes are already decided when this starts. They are shown only when the flash reports
   * its end, and the mask stays on until then.
   */
  private playAni(body: MsgBody<typeof MsgSrvAstrology.LuckyDrawDataRec>): void {
    this.setMaskActive(true)
    MusicTool.playSound('astrology/choujiang')
    const sky = this.ui.getComponent(Skeleton)
    sky?.setAnimation('default1', false)
    // Queued behind the single run of `default1`, so the background goes back to its usual loop.
    sky?.addAnimation('default', true)
    UITool.showSpineEffect(this.ani, 'ui/astrology/choujiang', false)?.node.once(UIEventType.UISpineAnimation, () => {
      Game.play.notice.showReward(body)
      this.setMaskActive(false)
    })
  }

  /** Whether the ten draws deserve a dot. */
  protected abstract canTen(): boolean

  protected showDots(): void {
    if (!this.data) return
    this.dotTen.active = this.canTen()
    this.dotRefresh.active = this.wait < 0
  }
}

/**
 * Sorts the keys as numbers, since as text "10" would come before "2". The wish has the highest
 * number and must end up last, as others here find it by `at(-1)` or leave it out by `slice(0,
 * -1)`.
 */
const slotsOf = ({ rewards }: Board): BoardSlot[] =>
  Object.keys(rewards)
    .sort((a, b) => Number(a) - Number(b))
    .map(key => rewards[key]!)

/**
 * True if at least one prize besides the wish is undrawn and in a group marked `only`. Once all of
 * those are drawn, or if the deal has none, it is false and `LuckyDraw` asks first.
 */
const getIsHaveOnly = (slots: readonly BoardSlot[]): boolean =>
  slots.slice(0, -1).some(({ hasDraw, pos }) => !hasDraw && !!Game.tpl.getInfo(TplType.AstrologyGrouping, pos)?.only)
