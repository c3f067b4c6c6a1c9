/*
 * Previews the step from a hero's present grade to the next: level cap, `cp`, attributes, a skill
 * if one opens, and the price. Everything is worked out once at opening. The button sends the
 * request, and the change of base data that follows closes the window.
 */
import type { Label, Node } from '#engine'
import type { HeroData } from '#game/base/data/bag/HeroData'
import { MsgCliHero, MsgSrvHero } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import { GRADE_UP_PROP } from '#game/base/rules/growth'
import type { FullList } from '#game/base/ui/comp/FullList'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import type { AttrCell } from '#game/base/util/cell/AttrCell'
import type { Cost } from '#game/base/util/cell/costs'
import { ItemType, WealthType } from '#game/base/util/def/Type'
import { GridTool } from '#game/base/util/grid/GridTool'
import { HeroTool } from '#game/base/util/tool/HeroTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { StrTool } from '#game/base/util/tool/StrTool'
import { Game } from '#game/Game'
import type { SkillCell } from '../skill/SkillCell'
import { gradeStep } from './gradeStep'

/** What the next grade brings and costs. */
export class HeroUpGradeView extends UIView<HeroData> {
  ctn!: Node
  labCurGrade!: Label
  labNextGrade!: Label
  labCurLevel!: Label
  labNextLevel!: Label
  labCurCP!: Label
  labNextCP!: Label
  attrs!: AttrCell[]
  skillNode!: Node
  skillCell!: SkillCell
  skillDesc!: Label
  cost!: FullList<Cost>
  btnUp!: Node
  private hero!: HeroData

  override getHandlers(): MsgHandlers {
    // After a change the shown step is out of date, so the window closes instead of redrawing.
    return { [MsgCliHero.BaseChange]: () => this.emitClose() }
  }

  override getActions(): ClickActions {
    return [[this.btnUp, () => Game.msg.sendSrv(MsgSrvHero.GradeUpReq, { uid: this.hero.uid! })]]
  }

  override onOpen(hero: HeroData): void {
    this.hero = hero
    const { grade, tpl } = hero
    // A row must exist for the next grade too, since `next` is read without a check. The window
    // may therefore only be opened for a hero below its highest grade. At grade 3 this reads rows
    // 3 and 4.
    const [cur, next] = [grade, grade + 1].map(step => HeroTool.getHeroGradeTpl(tpl.protoId, step)!)
    GridTool.addItemGrid(hero, this.ctn).touchEnabled = false
    this.labCurGrade.string = LangTool.getStr('{s0}阶', [StrTool.getChineseNum(grade)])
    this.labNextGrade.string = LangTool.getStr('{s0}阶', [StrTool.getChineseNum(grade + 1)])
    this.labCurLevel.string = String(cur!.maxLevel)
    this.labNextLevel.string = String(next!.maxLevel)
    const { cp, attrs, skill } = gradeStep(hero, grade, grade + 1)
    this.labCurCP.string = String(cp[0])
    this.labNextCP.string = String(cp[1])
    this.attrs.forEach((cell, index) => void (cell.data = attrs[index]!))
    // Not each grade opens a skill; without one the whole block is hidden and its old content
    // stays unseen.
    this.skillNode.active = !!skill
    if (skill) {
      this.skillCell.data = skill
      this.skillDesc.string = LangTool.getStr(skill.tpl.name)
    }
    // The price stands in the row of the grade to be reached: going from 3 to 4 costs what row 4
    // says.
    this.cost.datas = [
      { type: ItemType.Prop, tid: GRADE_UP_PROP, num: next!.costItem },
      { type: ItemType.Wealth, tid: WealthType.W0, num: next!.costM0 },
    ]
  }
}
