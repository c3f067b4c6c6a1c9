/*
 * Shows the badge skills of one tier at a time, rarest first. The tabs drive it: a change of tab
 * reports an index, and the index picks the score rows that fill the list. Each cell then draws
 * icon and name from the id of its row.
 */
import type { Label, Node } from '#engine'
import type { TplRow } from '#game/base/tpl/rows'
import { TplType } from '#game/base/tpl/TplType'
import { riseIn } from '#game/base/ui/comp/entrance'
import type { List } from '#game/base/ui/comp/List'
import { ListCell } from '#game/base/ui/comp/ListCell'
import type { Tab } from '#game/base/ui/comp/Tab'
import { UIEventType } from '#game/base/ui/UIDef'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'
import { BadgeSkillGridTool } from '../skillTip/BadgeSkillGridTool'

const HELP = 750020

type ScoreRow = TplRow<typeof TplType.BadgeSkillScore>

export class BadgeSkillPreviewView extends UIView {
  close!: Node
  tip!: Node
  /** By tier. */
  tab!: Tab
  list!: List<ScoreRow>

  override getActions(): ClickActions {
    return [
      [this.close, () => this.emitClose()],
      [this.tip, event => Game.play.notice.showTip({ text: HELP, event })],
    ]
  }

  override onInit(): void {
    // `this` goes along as the target, so that showTier runs as a method of the window.
    this.tab.node.on(UIEventType.UISelectChange, this.showTier, this)
  }

  override onOpen(): void {
    this.tab.superSelect(0)
    // Fills the list directly, without relying on a change event from the tab.
    this.showTier(0)
  }

  private showTier(index: number): void {
    // Tabs count from 0 and tiers from 1, so tab 0 asks for level 1 and tab 2 for level 3.
    const rows = Game.tpl.getInfo(TplType.BadgeSkillScore, null, { level: index + 1 })
    // A row without `rare` is sorted as 0.
    this.list.datas = rows.sort((a, b) => (b.rare ?? 0) - (a.rare ?? 0))
    this.list.scrollTo(0)
    this.list.appearCell()
  }
}

export class BadgeSkillPreviewCell extends ListCell<ScoreRow> {
  icon!: Node
  labName!: Label

  override updateData(): void {
    const { id } = this.data
    BadgeSkillGridTool.initGrid(id, this.icon)
    this.labName.string = LangTool.getStr(Game.tpl.getInfo(TplType.Skill, id)?.name)
  }

  override appear(delay: number): void {
    riseIn(this, delay)
  }
}
