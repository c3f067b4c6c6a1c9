import { FuncId } from '#game/base/util/def/FuncId'
import { callLadder } from '../../../content/tables/activities/welfare'
import type { Feature } from '../../feature'
import { eventTasks } from './eventTasks'

/** Rewards for the heroes that somebody calls in the first week. */
export const callWelfare: Feature = eventTasks(
  { funcId: FuncId.CallWelfare, configTids: [callLadder], days: 7, once: true },
  { title: '召唤福利', text: '开张头一周过完了。你没领的奖励，都在这儿。' },
)
