/*
 * Shows the main blessing or that of one job, with its level, attributes and price, and sends
 * requests to raise or reset it. mainShown and jobShown bring both kinds into one shape, which
 * showBlessing draws. The selected tab decides the page, and no tab means the main blessing.
 * Requests don't change anything here: the answer updates the shared data and the manager then
 * calls updataUI.
 */
import type { Label, Node } from '#engine'
import type { ItemsCell } from '#game/base/data/rows/cells'
import { MsgSrvResonateTree } from '#game/base/msg/MsgDef'
import type { Attr } from '#game/base/rules/attrs'
import { readAttrs } from '#game/base/rules/attrs'
import { jobBlessing, mainBlessing } from '#game/base/rules/tree'
import { TplType } from '#game/base/tpl/TplType'
import type { SweepLight } from '#game/base/ui/comp/SweepLight'
import type { Tab } from '#game/base/ui/comp/Tab'
import { TabPanelView } from '#game/base/ui/comp/TabPanel'
import { UIEventType } from '#game/base/ui/UIDef'
import type { ClickActions } from '#game/base/ui/UIView'
import type { CostCell } from '#game/base/util/cell/CostCell'
import { JobType } from '#game/base/util/def/Type'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'
import { TipBoxMan } from '../TipBoxMan'
import type { BlessingAttrCell } from './BlessingAttrCell'
import { HeroAtlasMan } from './HeroAtlasMan'
import { VocationHeroMan } from './VocationHeroMan'
import type { skillHandle } from './VocationSkillCell'

const { J1, J2, J3, J4, J5, J6 } = JobType
/** In the order of the tabs. */
export const tabJobs = [J1, J4, J2, J5, J6, J3]
/**
 * No tab has this index, so tabJobs[-1] is undefined and the page counts as the main one.
 */
const MAIN = -1
const HELP = 750005

const toast = (text: string) => Game.play.notice.showToast({ text })

/** A kind of blessing at its present level. */
interface Shown {
  level: number
  title: string
  /** What it gives in all. */
  attrs: readonly Attr[]
  /** What a level adds by itself; nothing beyond the last. */
  addedAt: (level: number) => readonly Attr[] | undefined
  /**
   * Taken from the row of the next level, so it is undefined at the last one.
   */
  price: ItemsCell | undefined
  affordable: boolean
}

/** The blessing of all heroes, and one for each job. */
export class BlessingView extends TabPanelView<number | null> {
  mainBtn!: Node
  /** Lies around the main blessing while it is shown. */
  mainOn!: Node
  mainLv!: Label
  tab!: Tab
  jobLvs!: Label[]
  title!: Label
  /** How far the jobs' blessings may rise. */
  cap!: Node
  capNum!: Label
  capLight!: SweepLight
  skills!: skillHandle
  attrs!: BlessingAttrCell[]
  cost!: CostCell
  upBtn!: Node
  upDot!: Node
  max!: Node
  resetBtn!: Node
  sourceBtn!: Node
  heroBtn!: Node
  helpBtn!: Node
  /** The job that the player came for, until its tab has been shown. */
  private wanted: number | null = null

  override getActions(): ClickActions {
    return [
      [this.mainBtn, () => this.showMain()],
      [this.upBtn, () => this.raise()],
      [this.resetBtn, () => this.askToReset()],
      [this.sourceBtn, () => HeroAtlasMan.getIns().open()],
      [this.heroBtn, () => VocationHeroMan.getIns().open({ job: this.job! })],
      [this.helpBtn, event => Game.play.notice.showTip({ text: HELP, event })],
    ]
  }

  override onInit(): void {
    this.tab.node.on(UIEventType.UISelectChange, this.showPage, this)
  }

  override onOpen(job: number | null): void {
    // Kept in a field because the blessing data may not have arrived yet; updataUI leaves it
    // untouched until it has.
    this.wanted = job
    Game.msg.sendSrv(MsgSrvResonateTree.BlessingDataReq)
    this.tab.superSelect(MAIN)
    this.updataUI()
  }

  /** Of the page that is shown; none on that of the main blessing. */
  private get job(): number | undefined {
    return tabJobs[this.tab.selectIndex]
  }

  private get tree() {
    return Game.data.resonateTreeData
  }

  updataUI(): void {
    const { tree } = this
    if (!tree.BlessingData.data) return
    // The tab's index is looked up because tabs aren't in job order: J4 has index 1.
    if (this.wanted) this.tab.superSelect(tabJobs.indexOf(this.wanted as 1))
    // Cleared so that later refreshes leave the player on the page chosen since.
    this.wanted = null
    this.mainLv.string = `Lv.${tree.getMainBlessingLv()}`
    for (const [index, job] of tabJobs.entries()) this.jobLvs[index]!.string = `Lv.${tree.getJobData(job).level}`
    this.showPage()
  }

  private showMain(): void {
    this.tab.superSelect(MAIN)
    this.showPage()
  }

  private showPage(): void {
    const { job, tree } = this
    const isMain = !job
    // The nodes are switched before the data check, so the layout fits the page even while there
    // is nothing to fill it with.
    this.mainOn.active = this.sourceBtn.active = this.cap.active = isMain
    this.skills.node.active = this.resetBtn.active = this.heroBtn.active = !isMain
    if (!tree.BlessingData.data) return
    if (job) this.skills.data = job
    else this.showCap()
    this.showBlessing(job ? this.jobShown(job) : this.mainShown())
    // Cleared after drawing, so that lights play for a raised level but not when the player merely
    // turns to another page.
    tree.IsBule = false
  }

  // ---- what a blessing gives -----------------------------------------------------------------------

  private mainShown(): Shown {
    const level = this.tree.getMainBlessingLv()
    const rowOf = (at: number) => Game.tpl.getInfo(TplType.TreeBlessing, at)
    return {
      level,
      title: '全英雄属性加成',
      attrs: mainBlessing(Game.tpl, level),
      addedAt: at => parsed(rowOf(at)?.Addition),
      price: rowOf(level + 1)?.consume,
      affordable: this.tree.getMain(),
    }
  }

  private jobShown(job: number): Shown {
    const { level } = this.tree.getJobData(job)
    const rowOf = (at: number) => Game.tpl.getInfo(TplType.TreeCampBl, at)
    return {
      level,
      title: LangTool.getStr('{s0}英雄属性加成', [JobType.getName(job)]),
      attrs: jobBlessing(Game.tpl, job, level),
      // One row per level serves all jobs, with a column for each: job 3 reads `job3`.
      addedAt: at => parsed(rowOf(at)?.[`job${job}`]),
      price: rowOf(level + 1)?.upgradecon,
      affordable: this.tree.getBlessing(job),
    }
  }

  private showBlessing({ level, title, attrs, addedAt, price, affordable }: Shown): void {
    this.title.string = title
    // Undefined means that there is no further level. The cost, the button and the max sign below
    // all depend on it.
    const next = addedAt(level + 1)
    const before = addedAt(level - 1)
    for (const [index, cell] of this.attrs.entries()) {
      const attr = attrs[index]
      cell.node.active = !!attr
      if (!attr) continue
      // The next value is matched by position, so both lists have to name the attributes in the
      // same order.
      cell.data = { ...attr, next: next?.[index]?.value }
      const asBefore = before?.some(({ type, value }) => type === attr.type && value === attr.value)
      // At the last level every attribute shown counts as grown. Below it, an attribute doesn't if
      // its type and value also stand in the row of the level before, or if both level and value
      // are 0.
      const grew = !next || ((level > 0 || attr.value > 0) && !asBefore)
      if (this.tree.IsBule && grew) cell.light.play()
    }
    this.cost.node.active = this.upBtn.active = !!next
    this.max.active = !next
    this.upDot.active = affordable
    // Only the first item of the price is shown. Without a next level there is no price to split.
    if (next) this.cost.data = ItemTool.splitStr2Arr(price)[0]!
  }

  private showCap(): void {
    const level = this.tree.getMainBlessingLv()
    const capAt = (at: number) => Game.tpl.getInfo(TplType.TreeBlessing, at)?.lvMax ?? 0
    // Looks for the job level that the next main level would open, by its lvMax.
    const opened = Game.tpl.getInfo(TplType.TreeCampBl).find(({ lvMax }) => lvMax === level + 1)
    const grows = opened && level < this.tree.getMainLvMax()
    // At main level 9, if job level 31 has lvMax 10, this shows "30(+1)". When the next level
    // opens nothing, or the main blessing can't rise further, the present cap stands alone.
    this.capNum.string = grows ? LangTool.getStr('{s0}(+1)', [opened.id - 1]) : String(capAt(level))
    // Not every main level raises the cap, so the light needs a real difference to the level
    // before; a missing row counts as 0.
    if (this.tree.IsBule && capAt(level) > capAt(level - 1)) this.capLight.play()
  }

  // ---- asking the server ---------------------------------------------------------------------------

  private raise(): void {
    const { job, tree } = this
    if (!job) Game.msg.sendSrv(MsgSrvResonateTree.BlessingUpReq)
    else if (tree.getJobData(job).level >= tree.getJobMax()) toast('升级世界树祝福可提升上限')
    else Game.msg.sendSrv(MsgSrvResonateTree.CareerUpReq, { job })
  }

  private askToReset(): void {
    // The reset button is visible only on a job's page, so job is set here.
    const job = this.job!
    const { level } = this.tree.getJobData(job)
    // Level 0 has to stop here, since the lookup below takes for granted that the level has a row.
    if (!level) {
      toast('当前职业祝福等级为0,无法重置!')
      return
    }
    const { resetcon, resetre } = Game.tpl.getInfo(TplType.TreeCampBl, level)!
    // The sentence is filled in twice: LangTool puts the marker "param0" and the job's name into
    // it, and the tip box then replaces the marker with the first of params, the price.
    TipBoxMan.getIns().open({
      _type: true,
      con: LangTool.getStr('<color=#615F59>是否花费{s0}重置{s1}祝福等级？</c>', ['param0', JobType.getName(job)]),
      params: [{ type: 0, data: ItemTool.splitStr2Arr(resetcon)[0] }],
      resetre: ItemTool.splitStr2Arr(resetre)[0]!,
      // Uses the job from the moment of asking, whatever tab is selected when the player agrees.
      fun: () => Game.msg.sendSrv(MsgSrvResonateTree.CareerResetReq, { job }),
    })
  }
}

/**
 * Turns a missing row or column into undefined, which showBlessing takes as a level that doesn't
 * exist. Standing below the class is fine, because it is called only after the module has loaded.
 */
const parsed = (attrs: Parameters<typeof readAttrs>[0] | null | undefined) => (attrs ? readAttrs(attrs) : undefined)
