/*
 * Shows the ways to draw, today's total and the progress prizes, and carries a draw from the click
 * to the reward. draw() rebuilds the page from the stored record on opening and when base info
 * arrives while it is open. A click goes to ask(), which sends a free draw at once and a paid one
 * after a confirmation. The result comes back as a message, and showResult() lets the cat play
 * before the reward appears if the page is visible.
 */
import { Component, type Label, type Node, TouchType } from '#engine'
import { MsgSrvStore } from '#game/base/msg/MsgDef'
import type { MsgBody, MsgHandlers } from '#game/base/msg/message'
import { TplType } from '#game/base/tpl/TplType'
import type { LabelCountDown } from '#game/base/ui/comp/LabelCountDown'
import { TabPanelView } from '#game/base/ui/comp/TabPanel'
import type { ClickActions } from '#game/base/ui/UIView'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { StrTool } from '#game/base/util/tool/StrTool'
import { Game } from '#game/Game'
import type { CoincatRecord } from '../messages'
import type { STOPrizeCtrl } from '../STOPrizeCtrl'
import type { STOPropItemShow } from '../STOPropItemShow'
import { CoinSize, type STOCoincatAniCtrl } from './STOCoincatAniCtrl'
import { STOCoincatRecordMan } from './STOCoincatRecordMan'

/** One way to draw: its price, or how often it is free. */
export class CoincatDraw extends Component {
  cost!: Node
  costIcon!: STOPropItemShow
  costNum!: Label
  free!: Node
  freeTimes!: Label
  least!: Label
  btn!: Node
  labBtn!: Label
  dot!: Node
}

const RULE = 750148
const NO_DRAWS = 902126
const TIME = '<outline color=#2d2d2d width=3>刷新时间：<color=#3DDB00>[DD]天[hh]时[mm]分</color></outline>'
const ASK = '<color=#8B8B8B>是否花费</c><color=#2D9604>{s0}</c><color=#8B8B8B>进行招财</c>'

/**
 * The position of a kind here picks its entry in draws, so both must have the same order. The id
 * is the key of the template row, of the record's items and of the request.
 */
const kinds = [
  { id: 1001, coins: CoinSize.Little, notAgain: '招财喵喵.碎钻招财' },
  { id: 1002, coins: CoinSize.Big, notAgain: '招财喵喵.钻石招财' },
] as const
type Kind = (typeof kinds)[number]

/** The fortune cat, which calls gold from the sky. */
export class STOCoincatView extends TabPanelView {
  draws!: CoincatDraw[]
  ani!: STOCoincatAniCtrl
  /** Keeps touches away while the cat is at work. */
  blackInput!: Node
  labTime!: LabelCountDown
  today!: Label
  prize!: STOPrizeCtrl
  btnRule!: Node
  btnRecord!: Node
  /**
   * Coin size of the last request sent from this page, kept until the result needs it for the
   * animation. Null means that nothing was asked for yet.
   */
  private coins: number | null = null
  /** What a free draw was asked for with: until the next record it is used up. */
  private used: CoincatRecord | null = null

  private get record() {
    return Game.data.store.coincatData.data
  }

  override getHandlers(): MsgHandlers {
    return {
      [MsgSrvStore.CoincatBaseInfoRec]: () => this.opened && this.draw(),
      [MsgSrvStore.CoincatResultRec]: body => this.showResult(body),
    }
  }

  override getActions(): ClickActions {
    return [
      ...kinds.map((kind, index) => [this.draws[index]!.btn, () => this.ask(kind)] as const),
      [this.btnRule, () => Game.play.notice.showTip({ text: RULE })],
      [this.btnRecord, () => STOCoincatRecordMan.getIns().open()],
    ]
  }

  override onInit(): void {
    // The listener sits on the page's own node, so a touch ending on the page drops the selection
    // of a prize box.
    this.node.on(TouchType.End, () => this.prize.setBoxSelect(null), this)
  }

  override onOpen(): void {
    // Clears the touch guard, so that one left active by an earlier visit can't block the page.
    this.blackInput.active = false
    this.draw()
  }

  // ---- what there is to draw -----------------------------------------------------------------------

  private draw(): void {
    for (const [index, kind] of kinds.entries()) this.showDraw(this.draws[index]!, kind)
    // The countdown follows the first kind alone. Its refresh time is absolute, so the server's
    // present time is taken off.
    const next = this.record.items[kinds[0].id]?.nextRefreshTime ?? 0
    this.labTime.updateLeftTime(TIME, next - Game.data.server.nowTime)
    this.today.string = StrTool.num2Str(this.record.todayNum)
    this.showPrizes()
  }

  private showDraw(view: CoincatDraw, { id }: Kind): void {
    const { cost, coin } = Game.tpl.getInfo(TplType.coincatBase, id)!
    const { freeTimes = 0, payTimes = 0 } = this.record.items[id] ?? {}
    const free = freeTimes > 0
    const item = ItemTool.toData(String(cost))
    // Without any draw left there is no price either, but how many are free: none.
    view.cost.active = !free && payTimes > 0
    view.costIcon.init(item)
    view.costNum.string = String(item.num)
    view.free.active = !view.cost.active
    view.freeTimes.string = String(freeTimes)
    view.least.string = StrTool.num2Str(coin)
    view.dot.active = free
    // Without a free draw the button names the currency and the paid draws left: a payTimes of 3
    // ends the label in 招财(3次).
    view.labBtn.string = free ? '免费招财' : LangTool.getStr('{s0}招财({s1}次)', [LangTool.getStr(item.name), payTimes])
  }

  private showPrizes(): void {
    const { coincatData } = Game.data.store
    // Boxes are placed by their share of the maximum: a count of half MAX_PROGRESS_COUNT gives
    // 0.5.
    this.prize.init({
      boxDatas: Game.tpl.getInfo(TplType.coincatAward).map(({ id, count, award }) => ({
        tip: LangTool.getStr('{s0}次', [count]),
        state: coincatData.getGotState(id),
        progress: count / coincatData.MAX_PROGRESS_COUNT,
        award: ItemTool.toDatas(award),
      })),
      progress: coincatData.getProgress(),
      // The index counts the boxes in template order, so the same template list turns it back into
      // the id that the server expects.
      onClickBox: index => {
        const { id } = Game.tpl.getInfo(TplType.coincatAward)[index]!
        Game.msg.sendSrv(MsgSrvStore.CoincatProgressReq, { tid: id })
      },
    })
  }

  // ---- drawing -------------------------------------------------------------------------------------

  private ask({ id, coins, notAgain }: Kind): void {
    const { freeTimes = 0, payTimes = 0 } = this.record.items[id] ?? {}
    // The coin size is set together with the request, so declining the message box leaves it as it
    // was.
    const send = () => {
      this.coins = coins
      Game.msg.sendSrv(MsgSrvStore.CoincatReq, { tid: id })
    }
    // Free draws come before paid ones. With freeTimes 1 and payTimes 5, the first click sends the
    // request and further clicks do nothing until the stored record is replaced.
    if (freeTimes > 0) {
      // A second one would have its price, and nobody asked about that.
      if (this.used !== this.record) send()
      // Compared by identity: the block lifts as soon as the data holds another record object,
      // whatever its numbers are.
      this.used = this.record
      return
    }
    // Tested after the free draws, so a player with a free draw but no paid ones can still draw.
    if (payTimes <= 0) return void Game.play.notice.showToast({ text: LangTool.getStr(NO_DRAWS) })
    const { name, num = 0 } = ItemTool.toData(String(Game.tpl.getInfo(TplType.coincatBase, id)!.cost))
    Game.play.notice.showMsgBox({
      text: LangTool.getStr(ASK, [`${LangTool.getStr(name)}*${StrTool.num2Str(num)}`]),
      type: 1,
      notAgain,
      yesCallback: send,
    })
  }

  /** The cat works first, if the player sees it. */
  private showResult(body: MsgBody<typeof MsgSrvStore.CoincatResultRec>): void {
    // Shared ending of both paths. It lifts the touch guard before the reward is shown, and does
    // no harm if the guard was not up.
    const show = () => {
      this.blackInput.active = false
      Game.play.notice.showReward(body)
    }
    // Without a request from here, or with the page hidden, the animation is skipped but the
    // reward is still shown.
    if (this.coins === null || !this.node.activeInHierarchy) return void show()
    this.blackInput.active = true
    this.ani.play(this.coins, show)
  }
}
