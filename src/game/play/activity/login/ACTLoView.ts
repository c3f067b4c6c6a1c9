/*
 * Opens the login reward window: records the visit, starts the countdown to the activity's end and
 * selects a tab.
 */
import type { LabelCountDown } from '#game/base/ui/comp/LabelCountDown'
import type { Tab } from '#game/base/ui/comp/Tab'
import { UIView } from '#game/base/ui/UIView'
import { Game } from '#game/Game'
import { countDown } from '../timeLeft'
import { VISIT } from './ACTLoMan'

/** Rewards for the first seven days: free ones, and others for money. */
export class ACTLoView extends UIView<{ toTab?: number } | null> {
  tab!: Tab
  labTime!: LabelCountDown

  override onOpen(param: { toTab?: number } | null): void {
    Game.data.task.recordTask(VISIT)
    const end = Game.data.activity.login.getActivity()?.base.endTime ?? 0
    countDown(this.labTime, end - Game.data.server.nowTime, () => this.emitClose(), '活动已结束，点击确认返回大厅')
    // `toTab` counts from 1 and the tabs from 0: 2 selects index 1, while anything else, or no
    // parameter, selects index 0.
    this.tab.selectAnew(param?.toTab === 2 ? 1 : 0)
  }
}
