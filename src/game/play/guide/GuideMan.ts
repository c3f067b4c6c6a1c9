import { MsgCliLogin, MsgCliTask, MsgSrvGuide } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import { TplType } from '#game/base/tpl/TplType'
import { UIEventType, UIExclude, UIShowType, UIZindex } from '#game/base/ui/UIDef'
import { UIMan } from '#game/base/ui/UIMan'
import { FuncId } from '#game/base/util/def/FuncId'
import { TimerTool } from '#game/base/util/TimerTool'
import { Game } from '#game/Game'
import type { GuideView } from './GuideView'

const FIRST_MAIN_TASK = 110010
const AFTER_ROLE_CREATION_MS = 100

/**
 * Decides when a tutorial begins: with the main task that names one, or, for what the server still wants to be shown,
 * when the city opens. `opened` tells features that one is under way, so that their own popups wait.
 */
export class GuideMan extends UIMan<GuideView> {
  private taskId = 0
  /** Windows that the player closed while the guide was loading. */
  closedMeanwhile: string[] = []

  override initUIInfo(): void {
    this.uiInfo = {
      prefab: 'guide/Guide',
      zIndex: UIZindex.Tip,
      showType: UIShowType.None,
      exclude: UIExclude.E00,
      destroyDelay: -1,
      blockEvent: false,
      topBar: null,
      bottomBar: null,
    }
  }

  override getHandlers(): MsgHandlers {
    return {
      [MsgSrvGuide.DataRec]: body => this.setPending(body?.guideIdList),
      [MsgCliTask.TaskInit]: () => this.taskInit(),
      [MsgCliTask.TaskChange]: change => this.taskChange(change),
      [MsgCliLogin.CreateRoleOk]: () => TimerTool.once(AFTER_ROLE_CREATION_MS, this, this.startMainTaskGuide),
      [UIEventType.UIManOpen]: ({ prefab }) => {
        if (prefab === Game.play.city.prefabName) this.checkGuideList()
      },
      [UIEventType.UIManClose]: ({ prefab }) => {
        if (this.opening) this.closedMeanwhile.push(prefab)
      },
    }
  }

  /** A guide that runs is not disturbed. */
  override open(param: { group: number }): void {
    if (this.opened || this.opening) return
    this.closedMeanwhile = []
    super.open(param)
  }

  /** The main task that the player is at. A new one ends the running guide if it has one of its own. */
  get mainTaskId(): number {
    return this.taskId
  }
  set mainTaskId(id: number) {
    if (id === this.taskId) return
    this.taskId = id
    const group = Game.tpl.getInfo(TplType.ZhuXianTask, id)?.guideGroup
    if (!group) return
    if (this.ui) this.ui.skip()
    else this.close()
    this.open({ group })
  }

  startMainTaskGuide(): void {
    this.taskId = 0
    this.mainTaskId = FIRST_MAIN_TASK
  }

  /** Shows the first guide that the server waits for. */
  checkGuideList(): void {
    const [group] = Game.data.task.getFuncGuide()?.guideIdList ?? []
    if (group && !this.opened && !this.opening) this.doGuide(group)
  }

  doGuide(group: number): void {
    TimerTool.frameOnce(1, this, this.open, [{ group }])
  }

  private setPending(groups: number[] | undefined): void {
    if (groups) Game.data.task.setFuncGuideList(groups)
  }

  /** At the start of play the task is only noted: its guide has been shown. */
  private taskInit(): void {
    const { ingList, doneList } = Game.data.task.getTaskDataByFuncId(FuncId.MainTask)
    const task = ingList[0] ?? doneList[0]
    if (task) this.taskId = task.tid
  }

  private taskChange({ funcId, changes: [task] }: { funcId: number; changes: { tid: number; done: boolean }[] }): void {
    if (funcId === FuncId.MainTask && task && !task.done && task.tid !== FIRST_MAIN_TASK) this.mainTaskId = task.tid
  }
}
