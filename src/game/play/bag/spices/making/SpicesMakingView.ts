/*
 * Runs the workshop's main window: single draws, automatic draws, and filling the whole bag at
 * once. Draws are only requested here; SpicesMakingMan stores the answers and calls the update
 * methods, which redraw from Game.data.SpicesMaking. An automatic run repeats cellBack by a timer
 * and checks the means before each request. The results of a whole bag arrive as one list, which
 * showNext uncovers slot by slot on a second timer. onClose ends both.
 */
import type { Label, Node, RichText } from '#engine'
import { MsgSrvSpicesMaking } from '#game/base/msg/MsgDef'
import { planDraws, workshopSlots } from '#game/base/rules/workshop'
import { TplType } from '#game/base/tpl/TplType'
import type { List } from '#game/base/ui/comp/List'
import type { ScaleBtn } from '#game/base/ui/comp/ScaleBtn'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import type { CostCell } from '#game/base/util/cell/CostCell'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { UITool } from '#game/base/util/tool/UITool'
import { Game } from '#game/Game'
import { GetWayMan } from '#game/play/bag/getWay/GetWayMan'
import { ShopTool } from '#game/play/shop/ShopTool'
import { meansToDraw, type Prices, pricesOfDraw, workshopGrade } from './draws'
import { fillQuestion } from './fillQuestion'
import type { SpicesMakingCell, WorkshopSlot } from './SpicesMakingCell'
import { SpicesMakingRecordMan } from './SpicesMakingRecordMan'
import { SpicesMakingRewardLookMan } from './SpicesMakingRewardLookMan'

const HELP = 750130
const VISIT = 3
const MATERIALS_SHOP = 110
/** Seconds between two automatic draws, and between two results that come to light. */
const DRAW_EVERY = 0.5
const SHOW_EVERY = 0.02
/** Places in a line of the bag: the line before the first empty one stays in sight. */
const LINE = 5

type Request = typeof MsgSrvSpicesMaking.SpicesMakingOneForSalecReq | typeof MsgSrvSpicesMaking.SpicesMakingReceivecReq

export class SpicesMakingView extends UIView {
  close!: Node
  tip!: Node
  details!: Node
  develop!: ScaleBtn
  dotDevelop!: Node
  shop!: Node
  reward!: Node
  auto!: Node
  stop!: Node
  max!: Node
  sell!: Node
  out!: Node
  leftAdd!: Node
  rightAdd!: Node
  /** A picture and a name for each grade. */
  grades!: Node[]
  labGrades!: Label[]
  /** The latest draws of the whole server. */
  labNews!: RichText[]
  /** Says which of the two costs is taken first. */
  labFirst!: Node
  cost!: CostCell
  costGold!: CostCell
  payGold!: Node
  labGold!: Label
  labFree!: Label
  list!: List<WorkshopSlot>
  /** The player agreed to pay with gold for the drawing under way. */
  private autoOne = false
  /**
   * Behind isAuto. Change it through the setter, or the auto and stop buttons no longer match the
   * state.
   */
  private drawing = false
  /** Results of a whole bag that come to light one after the other, and the place of the next one. */
  private waiting: readonly number[] = []
  private place = 0

  get isAuto(): boolean {
    return this.drawing
  }
  set isAuto(on: boolean) {
    this.drawing = on
    this.stop.active = on
    this.auto.active = !on
  }

  override getActions(): ClickActions {
    const send = (message: Request) => () => Game.msg.sendSrv(message)
    // The price is worked out at the click, not when the actions are built, since it depends on
    // the workshop's grade, which may change meanwhile.
    const source = (price: keyof Prices) => () => GetWayMan.getIns().open(ItemTool.getData(pricesOfDraw()[price]))
    const actions: ClickActions = [
      [this.close, () => this.emitClose()],
      [this.tip, event => Game.play.notice.showTip({ text: HELP, event })],
      [this.details, () => SpicesMakingRecordMan.getIns().open()],
      [this.shop, () => ShopTool.BuyGoods(MATERIALS_SHOP)],
      [this.reward, () => SpicesMakingRewardLookMan.getIns().open()],
      [this.auto, () => this.startAuto()],
      [this.stop, () => this.stopAuto()],
      [this.max, () => this.Max()],
      [this.sell, send(MsgSrvSpicesMaking.SpicesMakingOneForSalecReq)],
      [this.out, send(MsgSrvSpicesMaking.SpicesMakingReceivecReq)],
      [this.leftAdd, source('material')],
      [this.rightAdd, source('gold')],
      [this.develop, () => this.MsgBox(() => this.drawOne())],
    ]
    // Wraps every action. During an automatic run develop only shows a toast; in all other cases a
    // fill still coming to light is ended before the action runs, so the action starts from the
    // stored bag.
    return actions.map(([target, act]) => [
      target,
      event => {
        if (target === this.develop && this.isAuto) {
          Game.play.notice.showToast({ text: '正在自动研制中' })
          return
        }
        this.endFill()
        act(event)
      },
    ])
  }

  override onOpen(): void {
    Game.data.task.recordTask(VISIT)
    // Going through the setter shows the auto button and hides stop, whatever the last opening
    // left.
    this.isAuto = false
    this.updateIconName()
    this.updateAll()
    this.updateList()
  }

  override onClose(): void {
    // Without this, a run could go on sending draws after the window has closed.
    this.stopAuto()
    this.endFill()
  }

  // ---- how it looks --------------------------------------------------------------------------------

  updateAll(): void {
    // The slots aren't redrawn here; that is left to updateList.
    this.updateDetails()
    this.updateGrid()
    this.updateCost()
    this.showDot()
  }

  private updateIconName(): void {
    const rows = Game.tpl.getInfo(TplType.SpicesMaking)
    this.labGrades.forEach((label, index) => void (label.string = LangTool.getStr(rows[index]?.name)))
  }

  /** Only the workshop's own grade is in colour. */
  private updateGrid(): void {
    // Grades count from 1 and pictures from 0: grade 3 leaves picture 2 in colour.
    for (const [index, mill] of this.grades.entries()) UITool.setNodeGray(mill, index !== workshopGrade() - 1)
  }

  updateDetails(): void {
    const { SpicesMaking } = Game.data
    // The number of labels limits how many news show; a label without an entry is hidden.
    this.labNews.forEach((label, index) => {
      const news = SpicesMaking.logs[index]
      label.node.active = !!news
      if (news) label.string = SpicesMaking.getAllLogSt(news)
    })
  }

  updateCost(): void {
    const { SpicesMaking } = Game.data
    const { material, gold } = pricesOfDraw()
    const free = SpicesMaking.getFreeUpdateNum()
    const forGold = SpicesMaking.getIsOpenGold()
    this.labGold.node.active = forGold
    // Both marks show only while gold is open as a payment and gold draws are left.
    this.labFirst.active = this.payGold.active = forGold && SpicesMaking.getGoldUpdateNum() > 0
    this.cost.data = material
    this.costGold.data = gold
    this.labFree.node.active = free > 0
    this.labFree.string = `免费X${free}`
    // The count left is held at 0: with -1 left of 10 the label reads 0/10.
    const left = [Math.max(0, SpicesMaking.getGoldUpdateNum()), SpicesMaking.getAllGoldUpdataNum()]
    this.labGold.string = LangTool.getStr('金币研制剩余次数{s0}/{s1}', left)
  }

  private showDot(): void {
    this.dotDevelop.active = Game.data.SpicesMaking.getFreeUpdateNum() > 0
  }

  updateList(): void {
    const { tempItems = [] } = Game.data.SpicesMaking.data
    const slots = workshopSlots(Game.tpl)
    // Items fill the slots from the front. With 12 items in 50 slots, places 0 to 11 get an id and
    // the rest undefined, and scrollTo gets 12 - 5 = 7. Fewer than five items give 0, not a
    // negative place.
    this.list.datas = Array.from({ length: slots }, (_, index) => ({ item: tempItems[index] }))
    this.list.scrollTo(Math.max(0, Math.min(tempItems.length, slots) - LINE))
  }

  // ---- a whole bag at once -------------------------------------------------------------------------

  /** Results beyond the last place stay unseen. */
  updateOneList(rewardList: readonly number[]): void {
    // Filling starts at the first empty slot; findIndex gives -1 when there is none, and then no
    // timer starts.
    this.place = this.list.datas.findIndex(({ item }) => item === undefined)
    if (this.place < 0) return
    this.waiting = rewardList
    this.schedule(this.showNext, SHOW_EVERY)
  }

  private showNext(): void {
    const [item, ...rest] = this.waiting
    const slot = this.list.datas[this.place]
    // With place at 8 and results 4 and 6 waiting, the first call puts 4 into slot 8 and the
    // second puts 6 into slot 9 and stops the timer. The id is written into the list's data as
    // well as drawn, so it is kept even when getCell has no cell for that place.
    if (slot && item !== undefined) {
      this.list.scrollTo(Math.max(0, this.place - LINE))
      slot.item = item
      ;(this.list.getCell(this.place) as SpicesMakingCell | null)?.updateIcon()
      this.place++
      this.waiting = rest
    }
    // slot is the one read at the start of this call. After the last place is filled the next call
    // finds no slot, drops what is left and stops.
    if (slot && this.waiting.length) return
    this.waiting = []
    this.unschedule(this.showNext)
  }

  /** A touch doesn't wait for the rest. */
  private endFill(): void {
    // Leaves the list alone when nothing is waiting, so an ordinary press doesn't rebuild it.
    // Otherwise updateList replaces the half-filled slots with the bag as stored.
    if (!this.waiting.length) return
    this.unschedule(this.showNext)
    this.waiting = []
    this.updateList()
  }

  private Max(): void {
    if (this.isAuto) this.stopAuto()
    const fill = () => Game.msg.sendSrv(MsgSrvSpicesMaking.SpicesMakingAllPrayPerformReq)
    const means = meansToDraw()
    const plan = planDraws(means)
    const forGoldAlone = !means.byMaterial && means.byGold > 0
    // No question is asked when the plan holds no draw, or when material can't pay, gold could,
    // but no gold draws are left. In all other cases the player first confirms what the plan will
    // spend.
    if (!plan.draws || (forGoldAlone && means.gold <= 0)) fill()
    else Game.play.notice.showMsgBox({ ...fillQuestion(plan, pricesOfDraw()), yesCallback: fill })
  }

  // ---- one draw after the other --------------------------------------------------------------------

  /** The server says why when it can't be. */
  private drawOne(): void {
    Game.msg.sendSrv(MsgSrvSpicesMaking.SpicesMakingPrayPerformReq)
  }

  /** Runs what draws, after a question when only gold can pay. */
  private MsgBox(action: () => void): void {
    // The order of the cases matters. A full bag comes first and sends one plain draw instead of
    // the action, as does having nothing to pay with. Free draws or material run the action at
    // once. With 3 empty places, no free draw, no material, and gold that is affordable with 2
    // gold draws left, the player is asked first.
    const { empty, free, gold, byMaterial, byGold } = meansToDraw()
    if (empty <= 0) this.drawOne()
    else if (byMaterial > 0 || free > 0) action()
    else if (byGold > 0 && gold > 0)
      this.askForGold(() => {
        this.autoOne = true
        action()
      })
    else this.drawOne()
  }

  private askForGold(yesCallback: () => void, noCallback?: () => void): void {
    const { material, gold } = pricesOfDraw()
    const names = [material, gold].map(item => LangTool.getStr(ItemTool.getItemName(item)))
    Game.play.notice.showMsgBox({
      text: LangTool.getStr('{s0}不足，是否消耗{s1}进行研制', names),
      notAgain: '香料研制',
      yesCallback,
      noCallback,
    })
  }

  private startAuto(): void {
    // Consent to gold lasts for one run: a yes left from a single draw or an earlier run is
    // cleared here, before MsgBox may set it again.
    this.autoOne = false
    this.MsgBox(() => this.runAuto())
  }

  private runAuto(): void {
    // The window may have closed behind a question.
    if (!this.opened) return
    // Reached from startAuto, and again from cellBack once the player agrees to gold, because
    // cellBack has taken the timer off by then.
    this.isAuto = true
    this.schedule(this.cellBack, DRAW_EVERY)
  }

  private stopAuto(): void {
    this.isAuto = false
    this.unschedule(this.cellBack)
  }

  /** Draws without waiting for the answer to the draw before. */
  private cellBack(): void {
    const { empty, free, gold, byMaterial, byGold } = meansToDraw()
    const paid = free > 0 || byMaterial > 0
    const forGold = !paid && byGold > 0 && gold > 0
    // Free draws and material have run out during a run whose player hasn't agreed to gold. The
    // timer is taken off first, or the question would come again at every tick. A yes sets autoOne
    // and starts the timer anew; a no ends the run. isAuto stays true while the question is open.
    if (empty > 0 && forGold && !this.autoOne) {
      this.unschedule(this.cellBack)
      this.askForGold(
        () => {
          this.autoOne = true
          this.runAuto()
        },
        () => this.stopAuto(),
      )
      return
    }
    // With a full bag or nothing to pay with the run ends, yet one last request still goes out, as
    // in the same cases of MsgBox.
    if (empty <= 0 || !(paid || forGold)) this.stopAuto()
    this.drawOne()
  }
}
