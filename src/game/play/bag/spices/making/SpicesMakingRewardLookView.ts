/*
 * Shows the rewards of one workshop grade with their chances. onOpen only selects a tab; the list
 * is filled by showGrade, which listens for the tab's UISelectChange. Grades count from 1 and tabs
 * from 0, so the two are shifted by one in both directions.
 */
import type { Label, Node } from '#engine'
import { rowsBy } from '#game/base/tpl/groups'
import { TplType } from '#game/base/tpl/TplType'
import { riseIn } from '#game/base/ui/comp/entrance'
import type { List } from '#game/base/ui/comp/List'
import { ListCell } from '#game/base/ui/comp/ListCell'
import type { NamedTabs } from '#game/base/ui/comp/NamedTabs'
import { UIEventType } from '#game/base/ui/UIDef'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import { GridTool } from '#game/base/util/grid/GridTool'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'

interface Chance {
  reward: string
  /** In percent. */
  chance: string
}

const rewardsOf = rowsBy(TplType.SpicesMakingReward, 'group')
const CELL_EVERY = 0.05

export class SpicesMakingRewardLookCell extends ListCell<Chance> {
  icon!: Node
  labName!: Label

  override updateData(): void {
    GridTool.addItemGrid(ItemTool.parseItemStr(this.data.reward), this.icon)
    this.labName.string = `${this.data.chance}%`
  }

  override appear(delay: number): void {
    riseIn(this, delay)
  }
}

/** Opens at a grade, or at the first one. */
export class SpicesMakingRewardLookView extends UIView<number | null> {
  tab!: NamedTabs
  list!: List<Chance>
  close!: Node

  override getActions(): ClickActions {
    return [[this.close, () => this.emitClose()]]
  }

  override onInit(): void {
    // The tabs follow the order of the table, while showGrade finds its row by tab index plus one,
    // so the grades must run 1, 2, 3 in that order.
    this.tab.names = Game.tpl.getInfo(TplType.SpicesMaking).map(({ name }) => LangTool.getStr(name))
    this.tab.node.on(UIEventType.UISelectChange, this.showGrade, this)
  }

  override onOpen(grade: number | null): void {
    // Grade 3 selects tab 2, and null selects tab 0.
    this.tab.selectAnew((grade ?? 1) - 1)
  }

  private showGrade(): void {
    const grade = Game.tpl.getInfo(TplType.SpicesMaking, this.tab.selectIndex + 1)
    if (!grade) return
    const rewards = rewardsOf(grade.group)
    // The weights needn't add up to 100: weights of 30, 50 and 120 sum to 200 and show as 15.00%,
    // 25.00% and 60.00%. Each is rounded on its own, so the shown chances may miss 100 by a
    // little.
    const sum = rewards.reduce((sum, { showweight }) => sum + showweight, 0)
    // toSorted works on a copy, so the array from rewardsOf keeps its order.
    this.list.datas = rewards
      .toSorted((a, b) => a.sort - b.sort)
      .map(({ reward, showweight }) => ({ reward, chance: ((showweight / sum) * 100).toFixed(2) }))
    this.list.scrollTo(0)
    this.list.appearCell(CELL_EVERY)
  }
}
