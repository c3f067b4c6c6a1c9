/*
 * Shows hall entry 2001 in two layouts that share one window. The first tab uses the common list
 * and labels, the later ones the set whose names end in 6xi. The base class fetches and splits the
 * data; the two overrides here only choose which set is filled and visible.
 */
import type { Label, Node } from '#engine'
import type { List } from '#game/base/ui/comp/List'
import { DotType } from '#game/base/util/def/DotType'
import type { RankEntry } from './messages'
import type { RankRow } from './RankListCell'
import { RankTabsView } from './RankTabsView'

/** Power has a tab, and so has the score of each camp, where only the first three are liked. */
export class RankCpView extends RankTabsView {
  protected readonly bigRankId = 2001
  protected override readonly tabDots = DotType.RankType2Cp0
  /** The column heads of power, and of the camps. */
  yeqian!: Node
  yeqian6xi!: Node
  list6xi!: List<RankRow>
  noneImg6xi!: Node
  labValue6xi!: Label

  /**
   * With nothing selected the index is below 0 and counts as the first tab, just as the base class
   * picks its list.
   */
  private get ofCamp(): boolean {
    return this.tab.selectIndex > 0
  }

  protected override showRows(rows: RankRow[], appear: boolean): void {
    const { ofCamp } = this
    this.yeqian.active = this.list.node.active = !ofCamp
    this.yeqian6xi.active = this.list6xi.node.active = ofCamp
    // Both are hidden first, because only the one of the current layout is set again below.
    this.noneImg.active = this.noneImg6xi.active = false
    const list = ofCamp ? this.list6xi : this.list
    list.datas = rows
    if (appear) list.appearCell(0.03, 1)
    const empty = ofCamp ? this.noneImg6xi : this.noneImg
    empty.active = !rows.length
  }

  protected override showMine(place: number, mine: RankEntry | undefined): void {
    super.showMine(place, mine)
    const { ofCamp } = this
    this.labValue6xi.string = String(mine?.value ?? '')
    this.labValue6xi.node.active = ofCamp
    this.labValue.node.active = this.labMyAdmireNum.node.active = !ofCamp
  }
}
