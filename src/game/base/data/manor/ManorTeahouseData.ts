/*
 * Keeps the teahouse's missions and dots in step with the server and warns before its store of
 * news runs over. Missions, refreshes and level progress go through `change`, which stores them in
 * the manor record and refreshes the dots. `showFunDot` derives the dots from free refreshes,
 * affordable missions and returned heroes, and sets a timer for the next return. Separately,
 * `getRewards` estimates the news that waiting has earned and asks the player first if a limit
 * would be passed.
 */
import { MsgCliManor, type MsgSrvManor } from '#game/base/msg/MsgDef'
import type { MsgBody } from '#game/base/msg/message'
import { raised } from '#game/base/rules/manor'
import { restOf } from '#game/base/rules/missions'
import { TplType } from '#game/base/tpl/TplType'
import { DotType } from '#game/base/util/def/DotType'
import type { Handler } from '#game/base/util/Handler'
import { TimerTool } from '#game/base/util/TimerTool'
import { DotTool } from '#game/base/util/tool/DotTool'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'
import { ManorTeahouseMan } from '#game/play/manor/teahouse/ManorTeahouseMan'
import { ZhuXianFastProvisionMan } from '#game/play/zhuXian/ZhuXianFastProvisionMan'
import { ManorBuildingData } from './ManorBuildingData'
import { ManorBuildingId } from './ManorEnum'
import type { AcceptedMission, TeahouseRecord } from './records'
import type { ManorIntelligenceTaskRow } from './rows'

const MINUTE = 60000
/**
 * Text ids: `overflow` picks one and `getRewards` shows it.
 */
const [ABOVE_GAUGE, ABOVE_CAP] = [900212, 900213]

type Body<K extends keyof typeof MsgSrvManor> = MsgBody<(typeof MsgSrvManor)[K]>

/** The teahouse: what is told there, who went to see, and how much news it holds. */
export class ManorTeahouseData extends ManorBuildingData<TeahouseRecord> {
  constructor() {
    super(ManorBuildingId.Teahouse)
  }

  // ---- news from the server ------------------------------------------------------------------------

  private change(news: Partial<TeahouseRecord>): void {
    if (this.data) Object.assign(this.data, news)
    this.showFunDot()
  }

  updateTeaHouseTask({ tasks }: Body<'ManorTeahouseRefreshRec'>): void {
    this.change({ tasks })
    Game.msg.sendCli(MsgCliManor.ManorTeaHouseRefreshTask)
  }

  updateTeaHouseResetNumber({ freeRefresh, refreshTimes }: Body<'ManorTeahouseResetNumberRec'>): void {
    this.change({ freeRefresh, refreshTimes })
    Game.msg.sendCli(MsgCliManor.ManorTeaHouseResetNumber)
  }

  updateTeaHouseExpupdate(): void {
    this.showFunDot()
    Game.msg.sendCli(MsgCliManor.ManorTeaHouseExpupdate)
  }

  updateTeaHouseAcceptTask({ tasks, task }: Body<'ManorTeahouseAcceptTaskRec'>): void {
    this.change({ tasks, acceptedTasks: [...this.accepted, task] })
  }

  updateTeaHouseCompleteOneTask({ idHex }: Body<'ManorTeahouseOneRewardRec'>): void {
    // Wrapped in a list, so that `includes` below compares whole ids and not parts of one string.
    this.updateTeaHouseCompleteAllTask({ idHex: [idHex] })
  }

  updateTeaHouseCompleteAllTask({ idHex }: Body<'ManorTeahouseAllRewardRec'>): void {
    this.change({ acceptedTasks: this.accepted.filter(({ _idHex }) => !idHex.includes(_idHex)) })
  }

  updateTeaHouseLvUp({ informationLevel }: Body<'ManorTeahouseLvUpRec'>): void {
    if (this.data) this.data.informationLevel = informationLevel
  }

  updateTeaHouseCompleteTask(condition: Body<'ManoTeahouserCompleteTaskRec'>): void {
    this.change({ condition })
  }

  // ---- missions ------------------------------------------------------------------------------------

  get accepted(): AcceptedMission[] {
    // False, for want of a record, and a missing list both become an empty list, so callers can
    // loop without a test.
    return (this.data && this.data.acceptedTasks) || []
  }

  get offered(): ManorIntelligenceTaskRow[] {
    const tasks = (this.data && this.data.tasks) || []
    // An id without a row turns into an empty list and drops out, so the result can be shorter
    // than `tasks`.
    return tasks.flatMap(id => Game.tpl.getInfo(TplType.ManorIntelligenceTask, id) ?? [])
  }

  /** The level's row: how much news the teahouse holds. */
  get limits() {
    return this.data ? Game.tpl.getInfo(TplType.ManorIntelligenceLevel, this.data.informationLevel) : null
  }

  /** How much news it holds before some of it evaporates. */
  get gauge(): number {
    return this.limits?.has ?? 0
  }

  /** Whether there is enough news for a mission on offer. */
  isTeaHouseSend(): boolean {
    const owned = Game.data.manorData.getinformationValueNum()
    // One affordable mission is enough: with 40 owned, costs of 30 and 50 give true.
    return this.offered.some(row => newsFor(row) <= owned)
  }

  /** Whether heroes are back from a mission. */
  isTeaHouseReceive(): boolean {
    return this.rests.some(rest => rest <= 0)
  }

  /** How long each mission under way still takes. */
  private get rests(): number[] {
    const { nowTime } = Game.data.server
    return this.accepted.map(mission => restOf(Game.tpl, mission, nowTime))
  }

  showFunDot(): void {
    const { data } = this
    // A teahouse not yet opened sets neither dots nor a timer.
    if (!data || !data.enabled) return
    const { manorData } = Game.data
    const receive = this.isTeaHouseReceive()
    const on = data.freeRefresh || this.isTeaHouseSend() || receive || !!manorData.HallDotList?.[this.id]
    manorData.DotList[this.id] = on
    DotTool.setDot(DotType.ManorTeahouseEnter, '庄园茶楼', on)
    DotTool.setDot(DotType.ManorTeahouseAllReceive, '茶楼一键领取', receive)
    manorData.showDot()
    // Rests of -5, 20 and 90 give 20, as returned heroes already count in `receive`. With nothing
    // left to wait for, the minimum of no numbers is Infinity and no timer is set. When the timer
    // fires, this method runs again and finds the following return.
    const next = Math.min(...this.rests.filter(rest => rest > 0))
    if (next < Infinity) TimerTool.once(next, this, this.showFunDot)
  }

  // ---- idle rewards --------------------------------------------------------------------------------

  /** Warns before idle rewards whose news would not fit, and runs `next` unless the player goes to the teahouse first. */
  getRewards(since: number, next: Handler): void {
    const text = this.overflow(since)
    if (!text) return void next.run()
    Game.play.notice.showMsgBox({
      text: LangTool.getStr(text),
      type: 1,
      yesText: '前往茶楼',
      noText: '继续领取',
      bgClose: true,
      // `next` does not run on this way.
      yesCallback: () => {
        ZhuXianFastProvisionMan.getIns().close()
        ManorTeahouseMan.getIns().open()
      },
      noCallback: () => next.run(),
    })
  }

  private overflow(since: number): number | null {
    const { manorData, server } = Game.data
    const { limits } = this
    const base = limits && manorData.getBonusResByZhuxianTpl(this.id)
    // Narrows the result, which may also be a pair or undefined; without an estimate there is no
    // warning.
    if (!limits || typeof base !== 'number') return null
    // Waiting past the time from `getHangUpTime` earns nothing more: after 600 minutes with a
    // limit of 480, 480 count.
    const waited = Math.min(server.nowTime - since, MINUTE * manorData.getHangUpTime())
    // Only full minutes count, so 150000 ms are 2 minutes.
    const earned = Math.floor(waited / MINUTE) * raised(base, manorData.getAllBonusById(this.id))
    const projected = manorData.getinformationValueNum() + earned
    // The higher limit is tested first, since an amount above it is above the lower one too. With
    // `has` 100 and `max` 150, 150 gives ABOVE_GAUGE, 151 gives ABOVE_CAP and 100 gives no
    // warning.
    return projected > limits.max ? ABOVE_CAP : projected > limits.has ? ABOVE_GAUGE : null
  }
}

/** The news that a mission takes. */
export const newsFor = ({ ins }: ManorIntelligenceTaskRow): number => ItemTool.splitStr2Arr(ins)[0]!.num!
