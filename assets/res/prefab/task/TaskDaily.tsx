/*
 * Binds the daily task view to the shared period page and supplies the caption naming its refresh
 * time, midnight each day.
 */
import { prefab } from '#engine'
import { TaskDailyView } from '#game/play/task/TaskPeriodView'
import { PeriodPage } from '../../task/period'

export default prefab(TaskDailyView, view => <PeriodPage view={view} when="每日0点刷新" />)
