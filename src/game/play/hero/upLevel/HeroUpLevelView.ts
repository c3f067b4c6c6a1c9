/*
 * Draws the tab where a hero is developed, and turns its buttons into server requests or further
 * windows. The held hero is the only state: setData, opening and the messages that concern it lead
 * to refresh, which draws everything anew. The level button changes its meaning with the hero's
 * progress, so showGrowth, which labels it, and levelUp, which acts on it, have to follow the same
 * conditions.
 */
import type { Label, Node } from '#engine'
import type { HeroData } from '#game/base/data/bag/HeroData'
import { MsgCliHero, MsgCliNotice, MsgSrvHero } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import { GRADE_UP_PROP, payableLevels } from '#game/base/rules/growth'
import { TplType } from '#game/base/tpl/TplType'
import type { FullList } from '#game/base/ui/comp/FullList'
import type { HCUIAniScaleBig } from '#game/base/ui/comp/HCUIAniScaleBig'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'
import type { ScaleBtn } from '#game/base/ui/comp/ScaleBtn'
import { TabPanelView } from '#game/base/ui/comp/TabPanel'
import type { ClickActions } from '#game/base/ui/UIView'
import type { Cost } from '#game/base/util/cell/costs'
import { ItemType, JobType, WealthType } from '#game/base/util/def/Type'
import { AttrTool } from '#game/base/util/tool/AttrTool'
import { HeroTool } from '#game/base/util/tool/HeroTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { StrTool } from '#game/base/util/tool/StrTool'
import { Game } from '#game/Game'
import { SeeRebornMan } from '#game/play/timeHouse/SeeRebornMan'
import { bonusesOf } from '../attr/bonuses'
import { HeroAttrMan } from '../attr/HeroAttrMan'
import { gearHandlers } from '../gearHandlers'
import { BASE_ATTRS, levelCap } from '../growth'
import { HeroDevelopMan } from '../HeroDevelopMan'
import type { HeroMiniRadarChart } from '../radarChart/HeroMiniRadarChart'
import { HeroRadarChartMan } from '../radarChart/HeroRadarChartMan'
import type { SkillCell } from '../skill/SkillCell'
import { HeroUpGradeMan } from '../upGrade/HeroUpGradeMan'
import { betterEquips, EQUIP_SLOTS } from './equips'
import { HeroShareMan } from './HeroShareMan'
import { HeroTransferMan } from './HeroTransferMan'
import type { HeroBadgeCell, HeroSpiritCell, HeroTreasureCell, HeroUpLevelEquipCell } from './slots'

/**
 * The tab of the develop window that levelUp switches to when only a new star leads further.
 */
const STAR_TAB = 1
/** Levels from which a hero may hand its level over, and be born again. */
const Param = { transfer: 200, reborn: 1002 } as const
/**
 * Takes an id from Param, not a level; the level itself is looked up in the global table.
 */
const param = (id: number) => Number(Game.tpl.getGlobal(id))

/** A hero's level, its skills and what it wears. */
export class HeroUpLevelView extends TabPanelView {
  equipCells!: HeroUpLevelEquipCell[]
  badgeCells!: HeroBadgeCell[]
  spiritCell!: HeroSpiritCell
  treasureCell!: HeroTreasureCell
  lvUp!: ScaleBtn
  dotLv!: Node
  gradeUp!: Node
  dotGrade!: Node
  onAll!: Node
  dotOnAll!: Node
  offAll!: Node
  attrValues!: Label[]
  attrDetail!: Node
  skillCells!: SkillCell[]
  /** Woken by worn spices. */
  skillCellx!: SkillCell
  cost!: FullList<Cost>
  btnTransfer!: Node
  ResBtn!: Node
  btnShare!: Node
  btnLock!: Node
  imgLock!: NativeImg
  labLock!: Label
  btnComment!: Node
  heroType!: Label
  heroGrade!: Label
  labLevel!: Label
  labMaxLevel!: Label
  labJob!: Label
  miniChart!: HeroMiniRadarChart
  chart!: Node
  /** Come in with the screen. */
  entrances!: HCUIAniScaleBig[]
  /**
   * Unset until setData is called, which is why the handlers and refresh allow for it being
   * missing.
   */
  private hero!: HeroData

  override getHandlers(): MsgHandlers {
    // With neither a uid nor a hero the two compare as equal, but refresh then returns at once.
    const own = (uid?: string) => {
      if (uid === this.hero?.uid) this.refresh()
    }
    return {
      ...gearHandlers(own),
      [MsgCliHero.BaseChange]: ({ uid }) => own(uid),
      [MsgCliHero.LockChange]: ({ heroUid }) => own(heroUid),
      // This change concerns a whole camp, so the camp is compared instead of a uid.
      [MsgCliHero.FamilyCrestChange]: ({ camp }) => {
        if (camp === this.hero?.tpl.camp) this.refresh()
      },
      // A transfer involves two heroes and the shown one may be either, so no uid is compared.
      [MsgCliHero.Transfer]: () => this.refresh(),
    }
  }

  override getActions(): ClickActions {
    return [
      [this.lvUp, () => this.levelUp()],
      [this.gradeUp, () => HeroUpGradeMan.getIns().open(this.hero)],
      [this.onAll, () => this.onAllClick()],
      [this.offAll, () => this.offAllClick()],
      [this.attrDetail, () => HeroAttrMan.getIns().open({ heroData: this.hero, addArr: bonusesOf(this.hero) })],
      [this.btnTransfer, () => HeroTransferMan.getIns().open({ heroData: this.hero })],
      [this.ResBtn, () => this.reborn()],
      [this.btnShare, () => HeroShareMan.getIns().open({ uid: this.hero.uid! })],
      [this.btnLock, () => Game.msg.sendSrv(MsgSrvHero.LockChangeReq, { uid: this.hero.uid! })],
      [this.btnComment, () => {}],
      [this.chart, () => HeroRadarChartMan.getIns().open({ protoId: this.hero.tpl.protoId })],
    ]
  }

  override onInit(): void {
    // Both kinds are numbered separately from 1: the first equipment cell and the first badge cell
    // both get type 1.
    for (const cells of [this.equipCells, this.badgeCells]) cells.forEach((cell, index) => void (cell.type = index + 1))
  }

  onEnable(): void {
    // The entrances run only while the develop window counts as first opened. Without a window
    // they stay off as well.
    const opening = !!HeroDevelopMan.getIns().ui?.firstOpen
    for (const entrance of this.entrances) entrance.enabled = opening
  }

  /**
   * May be called while the tab is hidden: the hero is kept, refresh does nothing, and onOpen
   * draws it later.
   */
  setData(hero: HeroData): void {
    this.hero = hero
    this.refresh()
  }

  override onOpen(): void {
    this.refresh()
  }

  // ---- how it looks --------------------------------------------------------------------------------

  refresh(): void {
    // Hidden or without a hero there is nothing to draw; messages can arrive in either state.
    if (!this.node.active || !this.hero) return
    const { hero } = this
    const { tpl, level, shareLevel } = hero
    this.miniChart.updateHero(tpl.protoId)
    const locked = !!hero.lock?.manual
    this.imgLock.url = `img/hero/develop/atlas/peiyang/suoding${locked ? '2' : ''}`
    this.labLock.node.color = locked ? '#828591' : '#ffffff'
    // A hero with a shared level gets neither this button nor the transfer button. The thresholds
    // are inclusive: a hero exactly at the level sees the button.
    this.ResBtn.active = !shareLevel && level >= param(Param.reborn)
    this.btnTransfer.active = !shareLevel && level >= param(Param.transfer)
    for (const slot of [...this.equipCells, ...this.badgeCells, this.spiritCell, this.treasureCell]) slot.data = hero
    const { attr } = HeroTool.getAttrCP(hero)
    // Labels are paired with BASE_ATTRS by position, so there must not be more labels than
    // entries. An attribute that the hero lacks reads as 0.
    this.attrValues.forEach((label, index) => {
      const type = BASE_ATTRS[index]!
      label.string = AttrTool.getValueStr(type, attr[type] ?? 0)
    })
    this.showSkills()
    this.heroType.string = LangTool.getStr(tpl.type)
    this.labJob.string = `(${LangTool.getStr(JobType.getTip(tpl.job))})`
    this.heroGrade.string = LangTool.getStr('{s0}阶', [StrTool.getChineseNum(hero.showGrade)])
    this.labLevel.string = `Lv.${hero.showLevel}`
    // The cap goes by the shown grade, as it does in showGrowth and levelUp, so that label and
    // button agree.
    this.labMaxLevel.string = LangTool.getStr('/{s0}级', [levelCap(hero, hero.showGrade)])
    this.showGrowth()
    this.dotOnAll.active = HeroTool.canEquipBetter(hero)
  }

  private showSkills(): void {
    const skills = HeroTool.getHeroAllBaseSkills(this.hero)
    // Cells without a skill are hidden, and skills beyond the last cell are not shown.
    this.skillCells.forEach((cell, index) => {
      const skill = skills[index]
      cell.node.active = !!skill
      if (skill) cell.data = skill
    })
    const spiceSkill = HeroTool.getHeroXLSkillTpl(this.hero)
    this.skillCellx.node.active = !!spiceSkill
    if (spiceSkill) this.skillCellx.data = spiceSkill
  }

  /** The way on: levels, then a grade, then a star, or the tree that lends the level. */
  private showGrowth(): void {
    const { hero } = this
    const { maxGrade, nextId, protoId } = hero.tpl
    // Take a cap of 100. At level 80 the hero is levelling; at 100 it is grading while its grade
    // is below maxGrade. At the highest grade a nextId leads on to a star, and without one the
    // hero has ended. A shared level rules all of these out.
    const cap = levelCap(hero, hero.showGrade)
    const levelling = !hero.shareLevel && hero.level < cap
    const grading = !hero.shareLevel && !levelling && hero.grade < maxGrade
    const ended = !hero.shareLevel && !levelling && !grading && !nextId
    // Both dots are cleared first, because only the levelling and grading branches set one;
    // otherwise a dot from the last hero could remain.
    this.dotLv.active = this.dotGrade.active = false
    this.gradeUp.active = grading
    // The two buttons take turns: one shows exactly when the other does not.
    this.lvUp.node.active = !grading
    // Only levels have their price here; that of a grade stands in its own window.
    this.cost.node.active = levelling
    this.lvUp.gray = ended
    if (hero.shareLevel) this.lvUp.label = '前往世界之树'
    else if (levelling) this.showLevelPrice(cap)
    else if (grading) {
      const next = HeroTool.getHeroGradeTpl(protoId, hero.grade + 1)
      const { wealth, prop } = Game.data.bag
      // The dot needs both the money and the items for the next grade. A missing row leaves it
      // off.
      this.dotGrade.active = !!next && next.costM0 <= wealth.w0 && next.costItem <= prop.getNum(GRADE_UP_PROP)
    } else this.lvUp.label = ended ? '已满级' : '前往升星'
  }

  private showLevelPrice(cap: number): void {
    const { level } = this.hero
    const { wealth } = Game.data.bag
    const purse = { money: wealth.w0, heroExp: wealth.getNum(WealthType.W4) }
    // The price covers as many levels as the purse is found to pay for, and `levels` may be 0.
    const price = payableLevels(Game.tpl, { level, cap }, purse, Game.data.resonateTreeData.getTreeLv())
    const next = Game.tpl.getInfo(TplType.HeroLevel, level + 1)
    // If not even one level can be paid, the price of the next one is shown, so the player sees
    // what is needed: at level 20 that is row 21. Without such a row the computed price stays.
    const { money, heroExp } = price.levels || !next ? price : { money: next.m0, heroExp: next.heroExp }
    this.cost.datas = [
      { type: ItemType.Wealth, tid: WealthType.W4, num: heroExp },
      { type: ItemType.Wealth, tid: WealthType.W0, num: money },
    ]
    this.dotLv.active = price.levels > 0
    // Three payable levels read '升3级'; one or none keeps the plain label.
    this.lvUp.label = price.levels > 1 ? LangTool.getStr('升{s0}级', [price.levels]) : '升级'
  }

  // ---- buttons -------------------------------------------------------------------------------------

  private levelUp(): void {
    // Follows the order of showGrowth: a shared level leads to the tree, a level below the cap
    // sends the request, and a hero at its highest grade with a nextId goes to the star tab. An
    // ended hero matches none of these, so the click does nothing.
    const { uid, level, grade, showGrade, shareLevel, tpl } = this.hero
    if (shareLevel) Game.play.resonateTree.open()
    else if (level < levelCap(this.hero, showGrade)) Game.msg.sendSrv(MsgSrvHero.LevelUpReq, { uid: uid! })
    else if (grade >= tpl.maxGrade && tpl.nextId) HeroDevelopMan.getIns().ui!.tab.selectIndex = STAR_TAB
  }

  private onAllClick(): void {
    const equipUidList = betterEquips(this.hero).map(({ uid }) => uid!)
    // With nothing better to wear no request is sent.
    if (equipUidList.length) Game.msg.sendSrv(MsgSrvHero.EquipOnReq, { heroUid: this.hero.uid!, equipUidList })
  }

  private offAllClick(): void {
    // Only filled slots are named in the request: with items in slots 1 and 3 the list is [1, 3].
    const posList = EQUIP_SLOTS.filter(slot => this.hero.equipDic[slot])
    Game.msg.sendSrv(MsgSrvHero.EquipOffReq, { heroUid: this.hero.uid!, posList })
  }

  private reborn(): void {
    // The same threshold decides in refresh whether the button shows.
    if (this.hero.level >= param(Param.reborn)) SeeRebornMan.getIns().open({ it: this.hero })
    else Game.msg.sendCli(MsgCliNotice.Toast, { text: '该食灵未达到重生条件!' })
  }
}
