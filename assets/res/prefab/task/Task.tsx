/*
 * Lays out the task popup, with daily, weekly and achievement pages behind three tabs.
 */
import { Include, prefab } from '#engine'
import { DotType } from '#game/base/util/def/DotType'
import { FuncId } from '#game/base/util/def/FuncId'
import { TaskView } from '#game/play/task/TaskView'
import { Area, Popup, TabPages, Tabs } from '#kit'
import { padlock } from '../../city/padlock'
import TaskChengJiu from './TaskChengJiu'
import TaskDaily from './TaskDaily'
import TaskWeek from './TaskWeek'

/**
 * Labels, dots, marks and included pages are matched by position, so a new tab needs an entry in
 * each. The undefined mark leaves the daily tab without a padlock, while the other two are tied to
 * a function id.
 */
export default prefab(TaskView, view => (
  <Popup title={view.title} close={view.btnClose} help={view.btnTip}>
    <Tabs
      ref={view.tab}
      labels={['日常', '周常', '成就']}
      width={816}
      dotTypes={[[DotType.TaskDaily], [DotType.TaskWeek], [DotType.TaskChengjiu]]}
      marks={[undefined, padlock(FuncId.TaskWeek), padlock(FuncId.TaskChengjiu)]}
    />
    <Area width={848} height={1136}>
      <TabPages tab={view.tab}>
        <Include prefab={TaskDaily} ref={view.daily} />
        <Include prefab={TaskWeek} ref={view.weekly} />
        <Include prefab={TaskChengJiu} />
      </TabPages>
    </Area>
  </Popup>
))
