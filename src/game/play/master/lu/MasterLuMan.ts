import { MsgCliFunc, MsgCliMasterLu, MsgSrvMasterLu } from '#game/base/msg/MsgDef'
import type { MsgBody, MsgHandlers } from '#game/base/msg/message'
import { UIZindex } from '#game/base/ui/UIDef'
import { UIMan } from '#game/base/ui/UIMan'
import { DotType } from '#game/base/util/def/DotType'
import { FuncId } from '#game/base/util/def/FuncId'
import { DotTool } from '#game/base/util/tool/DotTool'
import { Game } from '#game/Game'
import { MasterActiveHallowMan } from '../hallow/MasterActiveHallowMan'
import type { MasterLuView } from './MasterLuView'

export interface RoadTask {
  tid: number
  value: number
  done: boolean
  rewardGot: boolean
  /** The group in which the task store has it. */
  funcId: number
}

/** The stage of the road at which the leader is. */
export interface RoadRecord {
  stageId: number
  /** -1 at the last one. */
  nextStageId: number
  /** Every task is done. */
  finish: boolean
  /** The stage's own reward is claimed. */
  gotReward: boolean
  /** Its items have been paid. */
  gotNormalReward?: boolean
  tasks: RoadTask[]
}

const FIRST_STAGE = 5
const DOT_KEY = String(DotType.MasterLuEnter)
const dots = [DotType.MasterLuEnter, DotType.MasterAttrEnter, DotType.MasterEnter]

/** The road on which a leader wins hallows, task by task. */
export class MasterLuMan extends UIMan<MasterLuView> {
  /** Null until the server has told. */
  srvData: RoadRecord | null = null
  /** Shown once the new hallow was looked at. */
  private kept: MsgBody<typeof MsgSrvMasterLu.AllPrizeRec> | null = null

  override initUIInfo(): void {
    this.uiInfo = {
      prefab: 'master/MasterLu',
      funcId: FuncId.MasterLu,
      zIndex: UIZindex.Z2,
      bottomBar: false,
      soundName: 'open_shishenzhilu',
    }
  }

  override getHandlers(): MsgHandlers {
    return {
      [MsgSrvMasterLu.NowDataRec]: ({ stage }) => this.arrive(stage),
      [MsgSrvMasterLu.AllPrizeRec]: body => {
        this.kept = body
        this.celebrate(body.hallowsType)
      },
      [MsgSrvMasterLu.ShengQiRec]: ({ hallowsType }) => this.celebrate(hallowsType),
      [MsgSrvMasterLu.PrizeRec]: request => {
        if (this.srvData) this.srvData.gotNormalReward = true
        Game.play.notice.showReward(request)
      },
      [MsgCliFunc.Init]: () => this.checkDots(),
      [MsgCliFunc.Open]: ({ funcId }) => {
        if (funcId === FuncId.MasterLu) this.checkDots()
      },
      [MsgCliMasterLu.HallowClose]: () => this.showKept(),
    }
  }

  get stageId(): number {
    return this.srvData?.stageId ?? FIRST_STAGE
  }

  get isOver(): boolean {
    const { srvData } = this
    return !srvData || (srvData.nextStageId === -1 && srvData.finish && srvData.gotReward)
  }

  getTaskItem(tid: number): RoadTask | undefined {
    return this.srvData?.tasks.find(task => task.tid === tid)
  }

  private arrive(stage: RoadRecord): void {
    const changeStageId = !!this.srvData && this.srvData.stageId !== stage.stageId
    this.srvData = stage
    this.sendCli(MsgCliMasterLu.DataChange, { changeStageId })
    this.checkDots()
  }

  private checkDots(): void {
    if (!this.srvData || !this.checkOpen(null, false)) return
    const { tasks, finish, gotReward } = this.srvData
    const waits = tasks.some(({ done, rewardGot }) => done && !rewardGot) || (finish && !gotReward)
    for (const dot of dots) DotTool.setDot(dot, DOT_KEY, waits)
  }

  /** Stages without a hallow pay their reward at once. */
  private celebrate(hallowId: number): void {
    if (hallowId) MasterActiveHallowMan.getIns().open({ hallowId })
    else this.showKept()
  }

  override onClose(): void {
    super.onClose()
    this.showKept()
  }

  private showKept(): void {
    const { kept } = this
    this.kept = null
    if (kept?.reward) Game.play.notice.showReward(kept)
  }
}
