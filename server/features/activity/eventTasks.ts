import { MsgSrvActivity } from '#game/base/msg/MsgDef'
import { TplType } from '#game/base/tpl/TplType'
import type { Feature, Player, Role } from '../../feature'
import { rowOf, rowsOf } from '../../rows'
import { beginTasks, takeReached } from '../../tasks/groups'
import { type Letter, sendMail } from '../mail/mail'
import { type ActivityPlan, activityPlans, runOf } from './activities'

declare module './activities' {
  interface ActivityPlan {
    /** Its goals are tasks. `eventTasks` makes such plans. */
    tasks?: true
  }
}

interface Run {
  configTid: number
}

function tidsOf({ configTid }: Run): number[] {
  const { group } = rowOf(TplType.ActivityBase, configTid)
  return rowsOf(TplType.ActivityMission).flatMap(row => (row.group === group ? [row.mission] : []))
}

/**
 * An activity whose goals are the tasks of its configuration. They count from the player's first day in each run on.
 * What was reached and not claimed comes with the letter. Spread the answer into the feature.
 */
export function eventTasks(
  plan: Omit<ActivityPlan, 'tasks' | 'ended'>,
  letter: Pick<Letter, 'title' | 'text'>,
): Required<Pick<Feature, 'activities' | 'taskGroups'>> {
  const { funcId } = plan
  const ended: ActivityPlan['ended'] = (role, state, world) => {
    const items = takeReached(role, funcId, tidsOf(state as Run))
    if (items.length) sendMail(world, role, { ...letter, items })
  }
  const runNow = (role: Role) => role.runs[funcId]?.state as Run | undefined
  return {
    activities: [{ ...plan, tasks: true, ended }],
    taskGroups: [
      {
        funcId,
        beyond: true,
        tids: role => {
          const run = runNow(role)
          return run ? tidsOf(run) : []
        },
      },
    ],
  }
}

function begin({ role, now }: Player, { funcId }: ActivityPlan) {
  const run = runOf<Run>(role, funcId, now(), ({ configTid }) => {
    beginTasks(role, funcId)
    return { configTid }
  })
  return run ? [{ base: run.base }] : []
}

/** Tells which activities of that kind run. The list of tasks follows it. */
export const eventTaskList: Feature = {
  sentAtMidnight: true,
  enter: player => {
    const list = activityPlans()
      .filter(({ tasks }) => tasks)
      .flatMap(plan => begin(player, plan))
    player.send(MsgSrvActivity.ActivityInfoRec, { list })
  },
}
