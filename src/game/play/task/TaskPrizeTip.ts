import { Component } from '#engine'
import { TplType } from '#game/base/tpl/TplType'
import type { FullList } from '#game/base/ui/comp/FullList'
import type { CellItem } from '#game/base/util/grid/ItemGridCell'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { Game } from '#game/Game'

/** What is in a box that can't be opened now. */
export class TaskPrizeTip extends Component {
  list!: FullList<CellItem | null>

  /** `index`: the box, from 0; `type`: 0 for those of the day, else those of the week. */
  DataInit({ index, type }: { index: number; type: number }): void {
    const row = Game.tpl.getInfo(type === 0 ? TplType.TaskDailyBox : TplType.TaskWeekBox, index + 1)
    this.list.datas = ItemTool.splitStr2Arr(row?.prize ?? '')
  }
}
