import type { LabelCountDown } from '#game/base/ui/comp/LabelCountDown'
import { Handler } from '#game/base/util/Handler'
import { Game } from '#game/Game'

const TIME = '<outline color=#2d2d2d width=3>剩余时间：<color=#3DDB00>[DD]天[hh]时[mm]分</color></outline>'

/** Counts an activity down. If it ends while the player looks on, a box says so, and `close` leads away. */
export function countDown(
  label: LabelCountDown,
  left: number,
  close: () => void,
  text: '活动已结束，点击确认关闭' | '活动已结束，点击确认返回大厅' = '活动已结束，点击确认关闭',
): void {
  label.endCallback = new Handler(() => {
    if (label.node.activeInHierarchy) Game.play.notice.showMsgBox({ text, type: 2, yesCallback: close })
  })
  label.updateLeftTime(TIME, left)
}
