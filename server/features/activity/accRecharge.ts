import { FuncId } from '#game/base/util/def/FuncId'
import { rechargeLadders } from '../../../content/tables/activities/accRecharge'
import type { Feature } from '../../feature'
import { eventTasks } from './eventTasks'

/** Rewards for all that was paid within a week. */
export const accRecharge: Feature = eventTasks(
  { funcId: FuncId.AccRecharge, configTids: rechargeLadders, days: 7, every: 14 },
  { title: '限时累充', text: '活动收摊了。你攒够了却没端走的，都在这儿。' },
)
