/*
 * Serves the main tasks, the daily and weekly tasks with their boxes, the achievements and the
 * tutorials. The shared task groups keep count and handle claims; here they learn which tasks
 * exist, when these renew and what follows a claim. A claim runs through `claimTask` and then the
 * group's `claimed` hook, which moves the main task on or sends the new level of the bar. The bars
 * are not stored but worked out from the claims, while opened boxes lie in `role.taskBoxes`. Both
 * have to be cleared together when a day or a week begins.
 */
import type { TaskActivity } from '#game/base/data/task/TaskData'
import { MsgSrvGuide, MsgSrvTask } from '#game/base/msg/MsgDef'
import { countCamps, mostKin } from '#game/base/rules/bindings'
import { shownLevel } from '#game/base/rules/hero'
import { TplType } from '#game/base/tpl/TplType'
import { FuncId } from '#game/base/util/def/FuncId'
import { dailyTasks, mainTasks, weeklyTasks } from '../../../content/tables/story/tasks'
import { refusals } from '../../../content/tables/texts'
import type { Feature, Player, Role } from '../../feature'
import { reward } from '../../goods/bag'
import { refuse } from '../../refuse'
import { findRow, rowOf, rowsOf } from '../../rows'
import { heroesOf } from '../../strength'
import { allGroups, claimTask, countDeed, hasClaimed, renewTasks, taskPlans, updateTasks } from '../../tasks/groups'
import { teamOf } from '../position/formations'

declare module '../../feature' {
  interface Role {
    /** The main task that the player is at; 0 after the last one. */
    mainTask: number
    /** Tutorials still to be shown when the city opens. */
    guides: number[]
    /** Boxes that were claimed, by the function id of their tasks. */
    taskBoxes: Record<number, number[]>
  }
}

/** Tasks of a day or a week, whose claims fill a bar with boxes on it. */
const bars = {
  [FuncId.TaskDaily]: {
    tids: dailyTasks,
    boxes: TplType.TaskDailyBox,
    filled: MsgSrvTask.ActiveRec,
    opened: MsgSrvTask.BoxPrizeRec,
  },
  [FuncId.TaskWeek]: {
    tids: weeklyTasks,
    boxes: TplType.TaskWeekBox,
    filled: MsgSrvTask.WeekActiveRec,
    opened: MsgSrvTask.WeekBoxPrizeRec,
  },
} as const
type Bar = keyof typeof bars

/** The bar is full when every task is claimed. */
function barOf(role: Role, funcId: Bar): TaskActivity {
  // The share of claimed tasks is rounded down, so 100 appears only with the last claim: 3 of 7
  // tasks give floor(300 / 7) = 42. `rewardGot` turns the list of opened boxes into a lookup by
  // box id, empty if none was opened yet.
  const { tids } = bars[funcId]
  const claimed = tids.filter(tid => hasClaimed(role, funcId, tid)).length
  return {
    active: Math.floor((100 * claimed) / tids.length),
    rewardGot: Object.fromEntries((role.taskBoxes[funcId] ?? []).map(id => [id, true])),
  }
}

function openBox(player: Player, funcId: Bar, boxId: number): void {
  const { role, send } = player
  const { boxes, opened } = bars[funcId]
  const box = findRow(boxes, boxId)
  const { active, rewardGot } = barOf(role, funcId)
  // One refusal covers an unknown box, a bar that is still too low and a box that was opened
  // before. Nothing has changed up to here.
  if (!box || active < box.active || rewardGot[boxId]) return void refuse(player, refusals.nothingToClaim)
  ;(role.taskBoxes[funcId] ??= []).push(boxId)
  // Computed anew, because the `rewardGot` from above was made before this box was noted.
  send(opened, { rewardGot: barOf(role, funcId).rewardGot })
  reward(player, box.prize)
}

/**
 * Made once for each bar and used as the `claimed` hook, so the client hears the new level after a
 * claim.
 */
const fillBar = (funcId: Bar) => (player: Player) =>
  player.send(bars[funcId].filled, { active: barOf(player.role, funcId).active })

/** An achievement waits for those before it in its ladder. */
function isNext(role: Role, tid: number): boolean {
  // Only rows of the same group with a lower `sort` can hold an achievement back. In a group with
  // sorts 1, 2 and 3, the third needs both others claimed, while the first has nothing to wait
  // for.
  const { group, sort } = rowOf(TplType.TaskChengjiu, tid)
  return rowsOf(TplType.TaskChengjiu).every(
    row => row.group !== group || row.sort >= sort || hasClaimed(role, FuncId.TaskChengjiu, row.id),
  )
}

/** Has the client show a tutorial when the player is next in the city. */
export function teach({ role, send }: Player, group: number): void {
  role.guides = [...role.guides, group]
  send(MsgSrvGuide.DataRec, { guideIdList: role.guides })
}

/** The main tasks one after the other, those of the day and the week, achievements, and the tutorials. */
export const tasks: Feature = {
  taskGroups: [
    {
      funcId: FuncId.MainTask,
      // After the last main task the group is empty, as 0 stands for no task.
      tids: ({ mainTask }) => (mainTask ? [mainTask] : []),
      claimed: ({ role }, tid) => {
        // Past the end of the table the lookup gives undefined, which becomes 0. With three tasks,
        // claiming the third reads index 3 and ends the chain.
        role.mainTask = mainTasks[mainTasks.indexOf(tid) + 1] ?? 0
      },
    },
    { funcId: FuncId.TaskDaily, tids: () => dailyTasks, renews: 'day', claimed: fillBar(FuncId.TaskDaily) },
    { funcId: FuncId.TaskWeek, tids: () => weeklyTasks, renews: 'week', claimed: fillBar(FuncId.TaskWeek) },
    { funcId: FuncId.TaskChengjiu, tids: () => rowsOf(TplType.TaskChengjiu).map(({ id }) => id), mayClaim: isNext },
  ],
  standings: {
    // Each standing measures the role as it is now instead of counting deeds. Those with a second
    // parameter count the heroes that reach at least that value.
    level: ({ player }) => player.level,
    power: ({ player }) => player.power,
    vip: ({ player }) => player.vip,
    heroesOfStar: ({ heroes }, of) => heroes.filter(({ tid }) => rowOf(TplType.Hero, tid).star >= of).length,
    heroesOfLevel: ({ heroes }, of) => heroes.filter(hero => shownLevel(hero) >= of).length,
    // Heroes without any equipment record add 0 to the sum.
    gearWorn: ({ heroes }) =>
      heroes.reduce((sum, { equipsOn }) => sum + Object.keys(equipsOn?.equipMap ?? {}).length, 0),
    // Looks up the camp of each hero in the current team, then takes the figure that `mostKin`
    // draws from the counts.
    kinInTeam: role => {
      const counts = countCamps(heroesOf(role, teamOf(role)).map(({ tid }) => rowOf(TplType.Hero, tid).camp))
      return mostKin(counts)
    },
  },
  newRole: role => {
    role.mainTask = mainTasks[0]!
    role.guides = []
    // The day on which the role is made counts as its first login; `newDay` adds the later ones.
    role.deeds = { login: 1 }
    role.taskGroups = {}
    role.taskBoxes = {}
  },
  newDay: (role, { week }) => {
    for (const { funcId, renews } of taskPlans()) {
      // Daily groups pass each time, weekly ones only when a new week begins too, and groups
      // without `renews` stay untouched.
      if (renews !== 'day' && !(renews === 'week' && week)) continue
      renewTasks(role, funcId)
      // The bar falls with the claims, so the boxes must be free again as well. If they stayed
      // noted, a refilled bar could not open them.
      delete role.taskBoxes[funcId]
    }
    countDeed(role, 'login')
  },
  settled: updateTasks,
  enter: player => {
    const { role, send } = player
    // The client gets the full state once on entering; later messages carry only what changed.
    send(MsgSrvTask.DataRec, {
      data: {
        daily: barOf(role, FuncId.TaskDaily),
        weekly: barOf(role, FuncId.TaskWeek),
        funcGuide: { guideIdList: role.guides },
        groupList: allGroups(player),
      },
    })
  },
  handlers: {
    [MsgSrvTask.OnePrizeReq]: (player, { funcId, taskId }) => {
      if (!claimTask(player, funcId, taskId)) refuse(player, refusals.nothingToClaim)
    },
    // Each message is tied to one bar, so the client names nothing but the box.
    [MsgSrvTask.BoxPrizeReq]: (player, { boxId }) => openBox(player, FuncId.TaskDaily, boxId),
    [MsgSrvTask.WeekBoxPrizeReq]: (player, { boxId }) => openBox(player, FuncId.TaskWeek, boxId),
    [MsgSrvGuide.RecordTask]: ({ role }) => countDeed(role, 'visit'),
    [MsgSrvGuide.CompleteReq]: ({ role, send }, { tid }) => {
      // Removes every entry of this tutorial, even if it was queued twice. An id that isn't in the
      // list changes nothing, and the client still gets the current list.
      role.guides = role.guides.filter(group => group !== tid)
      send(MsgSrvGuide.DataRec, { guideIdList: role.guides })
    },
  },
}
