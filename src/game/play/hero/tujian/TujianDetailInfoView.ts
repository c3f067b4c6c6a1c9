/*
 * Shows the card's character at its highest level and grade, whatever the player owns. A refresh
 * builds a temporary HeroData from the infoId of the card that TujianDetailMan holds and draws
 * level, job, attributes and skills from it; the chart button builds another just to learn the
 * protoId. onOpen adds the entrance, while the detail window calls refresh alone when the player
 * steps to another card.
 */
import { type Label, type Node, stopTweens, tween } from '#engine'
import { HeroData } from '#game/base/data/bag/HeroData'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'
import { TabPanelView } from '#game/base/ui/comp/TabPanel'
import type { ClickActions } from '#game/base/ui/UIView'
import type { AttrCell } from '#game/base/util/cell/AttrCell'
import { ItemType, JobType } from '#game/base/util/def/Type'
import { AttrTool } from '#game/base/util/tool/AttrTool'
import { HeroTool } from '#game/base/util/tool/HeroTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { BASE_ATTRS } from '../growth'
import { HeroRadarChartMan } from '../radarChart/HeroRadarChartMan'
import type { SkillCell } from '../skill/SkillCell'
import type { SkillRef } from '../skill/skillRef'
import { TujianDetailMan } from './TujianDetailMan'

/** The level of the spice skill at its best. */
const XL_TOP = 6

/** What a character can do once it is grown up. */
export class TujianDetailInfoView extends TabPanelView {
  content!: Node
  labLevel!: Label
  labJob!: Label
  labType!: Label
  icon!: NativeImg
  attrs!: AttrCell[]
  skills!: SkillCell[]
  btnChart!: Node

  override getActions(): ClickActions {
    return [[this.btnChart, () => this.showChart()]]
  }

  override onOpen(): void {
    this.refresh()
    // A tween left from an earlier opening would go on moving content away from the start values
    // set below.
    stopTweens(this.content)
    this.content.y = -260
    this.content.opacity = 0
    tween(this.content).to(0.3, { y: 0, opacity: 255 }, 'quadInOut').start()
  }

  /**
   * Gives null when there is no card or its infoId is missing or 0. Level and grade are set after
   * construction because their maxima come from the new hero's own tpl.
   */
  private grownUp(): HeroData | null {
    const tid = TujianDetailMan.getIns().card?.tujian.infoId
    if (!tid) return null
    const hero = new HeroData({ type: ItemType.Hero, tid })
    hero.level = hero.tpl.maxLevel
    hero.grade = hero.tpl.maxGrade
    return hero
  }

  refresh(): void {
    // This is also called while the panel is hidden; no hero is built then, and the next onOpen
    // draws the current card.
    const hero = this.node.activeInHierarchy ? this.grownUp() : null
    if (!hero) return
    const { maxLevel, job, type, icon } = hero.tpl
    this.labLevel.string = `${maxLevel}/${maxLevel}`
    this.labJob.string = JobType.getName(job) ?? ''
    this.labType.string = LangTool.getStr(type)
    this.icon.url = `img/icon/${icon}`
    const attrs = AttrTool.filterByType(BASE_ATTRS, HeroTool.getTujianAttr(hero))
    // Attributes go to cells by index, so filterByType has to yield at least as many as there are
    // cells.
    this.attrs.forEach((cell, index) => void (cell.data = attrs[index]!))
    this.showSkills(hero)
  }

  /** Places beyond the skills show what spices wake. */
  private showSkills(hero: HeroData): void {
    const skills: SkillRef[] = HeroTool.getHeroAllBaseSkills(hero)
    const { xlSkill } = hero.tpl
    const tpl = xlSkill ? HeroTool.getSkillTplByLevel(xlSkill, XL_TOP) : null
    const woken: SkillRef | null = tpl && { tid: tpl.id, tpl, active: true }
    this.skills.forEach((cell, index) => {
      // With three base skills and four cells, cells 0 to 2 take the skills and cell 3 takes the
      // woken one; if the character has no xlSkill, cell 3 is hidden.
      const skill = skills[index] ?? woken
      cell.node.active = !!skill
      if (skill) cell.data = skill
    })
  }

  private showChart(): void {
    const protoId = this.grownUp()?.tpl.protoId
    if (protoId) HeroRadarChartMan.getIns().open({ protoId })
  }
}
