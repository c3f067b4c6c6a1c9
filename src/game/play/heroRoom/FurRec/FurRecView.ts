/*
 * Lists furniture sets for one job at a time. Opening picks the tab, the tab's change event runs
 * showJob(), and that groups the job's rows into sets, each paired with a hero for the cell to
 * draw.
 */
import type { Label } from '#engine'
import type { HeroRow } from '#game/base/data/rows/heroes'
import { rowsBy } from '#game/base/tpl/groups'
import { TplType } from '#game/base/tpl/TplType'
import type { List } from '#game/base/ui/comp/List'
import type { ScaleBtn } from '#game/base/ui/comp/ScaleBtn'
import type { Tab } from '#game/base/ui/comp/Tab'
import { UIEventType } from '#game/base/ui/UIDef'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import { JobType } from '#game/base/util/def/Type'
import { LangTool } from '#game/base/util/tool/LangTool'
import { MathTool } from '#game/base/util/tool/MathTool'
import type { FurnitureSet } from './FurRecCell'

const setsFor = rowsBy(TplType.FurRec, 'job')
const heroesOf = rowsBy(TplType.Hero, 'job', 'room')

/** Which furniture goes well together, by the job of the tenant. */
export class FurRecView extends UIView<HeroRow | null> {
  tab!: Tab
  labTitle!: Label
  list!: List<FurnitureSet>
  btnClose!: ScaleBtn
  private hero: HeroRow | null = null

  override getActions(): ClickActions {
    return [[this.btnClose, () => this.emitClose()]]
  }

  override onInit(): void {
    this.tab.node.on(UIEventType.UISelectChange, (index: number) => this.showJob(index + 1))
  }

  override onOpen(hero: HeroRow | null): void {
    this.hero = hero
    // The list is filled by the change event, so the selection is cleared first; reopening on the
    // same job could otherwise leave the former hero.
    this.tab.superSelect(-1)
    // Tabs count from 0 and jobs from 1: a hero of job 3 selects tab 2, which shows job 3.
    this.tab.selectIndex = hero ? hero.job - 1 : 0
  }

  private showJob(job: number): void {
    this.labTitle.string = LangTool.getStr('{s0}家具推荐', [JobType.getName(job)!])
    const rows = setsFor(job)
    // Monsters have no room.
    const anybody = heroesOf(job, 1)
    // The given hero serves for its own job; other tabs borrow a random hero of theirs.
    const hero = this.hero?.job === job ? this.hero : anybody[MathTool.randomInt(0, anybody.length - 1)]!
    // Rows of groups 3, 1, 3 give the groups 1 and 3, so two sets in that order.
    const groups = [...new Set(rows.map(({ group }) => group))].sort((a, b) => a - b)
    this.list.datas = groups.map(group => ({ hero, FurList: rows.filter(row => row.group === group) }))
    this.list.scrollTo(0)
  }
}
