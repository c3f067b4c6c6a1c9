/*
 * Binds the weekly task view to the same period page, with the weekly refresh time as its caption.
 */
import { prefab } from '#engine'
import { TaskWeekView } from '#game/play/task/TaskPeriodView'
import { PeriodPage } from '../../task/period'

export default prefab(TaskWeekView, view => <PeriodPage view={view} when="每周0点刷新" />)
