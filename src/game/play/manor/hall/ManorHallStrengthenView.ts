/*
 * Lets the player seat heroes in a building by touching candidates, by touching seats, or all at
 * once. Every change goes into a `SeatPlan`, and `refresh` then paints seats, bonus and list from
 * it. Only `confirm` sends the plan to the server.
 */
import type { Label, Node } from '#engine'
import { ManorHeroType } from '#game/base/data/manor/ManorEnum'
import { MsgSrvManor } from '#game/base/msg/MsgDef'
import { TplType } from '#game/base/tpl/TplType'
import type { List } from '#game/base/ui/comp/List'
import { UIEventType } from '#game/base/ui/UIDef'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import { MusicTool, soundType } from '#game/base/util/MusicTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'
import { percent } from '../texts'
import type { ManorHallStrengthenIconCell } from './ManorHallStrengthenIconCell'
import { type Candidate, SeatPlan } from './SeatPlan'

const HELP = 750100
const FULL = '任命食灵数不可大于开启格子数'
const nameOf = (building: number) => LangTool.getStr(Game.tpl.getInfo(TplType.ManorBuilding, building)!.name)

/** Appoints heroes to a building. Nothing counts before the player confirms it. */
export class ManorHallStrengthenView extends UIView<number> {
  title!: Label
  /** The housekeeper's first. */
  seats!: ManorHallStrengthenIconCell[]
  list!: List<Candidate & { building: number }>
  labBonus!: Label
  btnAll!: Node
  btnYes!: Node
  btnTip!: Node
  btnClose!: Node
  private plan!: SeatPlan

  /**
   * The touched index is looked up in `plan.candidates`, so `refresh` must hand the list the same
   * candidates in the same order.
   */
  override onInit(): void {
    this.list.node.on(UIEventType.UICellClick, (index: number) => this.choose(this.plan.candidates[index]!))
  }

  /**
   * A new plan for each opening: whatever was changed but not confirmed last time is gone.
   */
  override onOpen(id: number): void {
    this.plan = new SeatPlan(id)
    this.title.string = LangTool.getStr('{s0}任命', [nameOf(id)])
    this.refresh()
    this.list.scrollTo(0)
  }

  /**
   * `tmpData` has one entry for each seat that can be used, so its length decides how many cells
   * are shown. With a length of 3, cells 0 to 2 are on; an entry of 0 paints an empty seat.
   */
  private refresh(): void {
    const { id, tmpData, bonus, candidates } = this.plan
    for (const [seat, cell] of this.seats.entries()) {
      cell.node.active = seat < tmpData.length
      if (cell.node.active) cell.data = tmpData[seat]!
    }
    this.labBonus.string = `食灵加成:${percent(bonus)}`
    this.list.datas = candidates.map(candidate => ({ ...candidate, building: id }))
  }

  private toast(text: string): void {
    Game.play.notice.showToast({ text })
  }

  /**
   * The order of the checks matters: a hero not owned is turned away first, one serving here is
   * taken out, one serving elsewhere needs a yes, and a free one sits down at once. In building 2,
   * a `funId` of 2 releases, 4 asks, and 0 seats.
   */
  private choose(candidate: Candidate): void {
    const { heroTid, type, funId } = candidate
    MusicTool.playSound(soundType.btn_base)
    if (type === ManorHeroType.NoHave) this.toast('还未拥有此食灵哦~')
    else if (funId === this.plan.id) this.release(heroTid)
    else if (funId)
      Game.play.notice.showMsgBox({
        text: `该食灵已在${nameOf(funId)}上阵是否替换？`,
        type: 1,
        yesCallback: () => this.seat(candidate),
      })
    else this.seat(candidate)
  }

  /**
   * The plan refuses by a falsy result; the view is then left as it was and the player is told
   * that the seats are full.
   */
  private seat(candidate: Candidate): void {
    if (this.plan.seat(candidate)) this.refresh()
    else this.toast(FULL)
  }

  /**
   * An empty seat holds 0, so touching it ends here.
   */
  private release(tid: number): void {
    if (!tid) return
    this.plan.release(tid)
    this.refresh()
  }

  /**
   * The seat's hero is read at the touch, as `onOpen` replaces the plan while these actions stay.
   */
  override getActions(): ClickActions {
    return [
      ...this.seats.map((cell, seat) => [cell, () => this.release(this.plan.tmpData[seat]!)] as const),
      [this.btnAll, () => this.fill()],
      [this.btnYes, () => this.confirm()],
      [this.btnTip, event => Game.play.notice.showTip({ text: HELP, event })],
      [this.btnClose, () => this.emitClose()],
    ]
  }

  /**
   * Without a single usable seat there is nothing to fill, and the player gets the same text as
   * for full seats. Otherwise the view is repainted even if the plan found nobody to add.
   */
  private fill(): void {
    if (!this.plan.tmpData.length) {
      this.toast(FULL)
      return
    }
    if (!this.plan.fill()) this.toast('暂无可一键任命的食灵')
    this.refresh()
    this.list.scrollTo(0)
  }

  /**
   * Sends the seats as the plan holds them, so place 0 stays the housekeeper's, and closes without
   * waiting for an answer.
   */
  private confirm(): void {
    const { id, tmpData } = this.plan
    Game.msg.sendSrv(MsgSrvManor.ManorMemberReq, { buildingId: id, heroTids: tmpData })
    this.emitClose()
  }
}
