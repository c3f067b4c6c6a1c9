/*
 * Compares a piece's present grade with the next one and sends the request to raise it. Opening
 * stores the arguments and refresh fills the whole view from them: price, attributes, conditions
 * and the wearer's bonus. When the server reports the rise, the view either refreshes for the
 * following grade or closes at the last one.
 */
import type { Label, Node } from '#engine'
import { MsgCliHero, MsgSrvHero } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import { TplType } from '#game/base/tpl/TplType'
import type { FullList } from '#game/base/ui/comp/FullList'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import type { AttrCell, AttrStep } from '#game/base/util/cell/AttrCell'
import type { Cost } from '#game/base/util/cell/costs'
import { AttrTool } from '#game/base/util/tool/AttrTool'
import { HeroTool } from '#game/base/util/tool/HeroTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'
import { showIcon } from '../ItemTipView'
import { type EquipArgs, refTo } from './args'
import type { ConditionCell } from './ConditionCell'

/** The last one binds the piece to its wearer. */
const LAST_GRADE = 3

/**
 * Cells without a step are hidden, and steps beyond the last cell are not shown.
 */
function showSteps(cells: readonly AttrCell[], steps: readonly AttrStep[]): void {
  cells.forEach((cell, index) => {
    const step = steps[index]
    cell.node.active = !!step
    if (step) cell.data = step
  })
}

export class EquipGradeView extends UIView<EquipArgs> {
  close!: Node
  sure!: Node
  ctn!: Node
  labName!: Label
  attrs!: AttrCell[]
  level!: ConditionCell
  worn!: ConditionCell
  camp!: ConditionCell
  cost!: FullList<Cost>
  /** What the last grade does for its wearer. */
  bonus!: Node
  labHero!: Label
  bonusAttrs!: AttrCell[]
  private args!: EquipArgs

  override getHandlers(): MsgHandlers {
    return {
      [MsgCliHero.EquipGradeUp]: ({ equipUid }) => {
        const equip = this.args?.equipData
        if (equipUid !== equip?.uid) return
        // Reads the grade from the piece itself, so its data must be updated before this handler
        // runs. Grade 3 closes the view, while 1 or 2 shows the next step.
        if ((equip.grade ?? 0) >= LAST_GRADE) this.emitClose()
        else this.refresh()
      },
    }
  }

  override getActions(): ClickActions {
    return [
      [this.close, () => this.emitClose()],
      [this.sure, () => Game.msg.sendSrv(MsgSrvHero.EquipGradeUpReq, refTo(this.args))],
    ]
  }

  override onOpen(args: EquipArgs): void {
    this.args = args
    this.refresh()
  }

  private refresh(): void {
    const { tid, grade = 0, tpl } = this.args.equipData
    // A missing grade counts as 0, so such a piece compares rows 0 and 1. If there is no next row,
    // the cost list is empty.
    const [now, next] = [grade, grade + 1].map(step => HeroTool.getEquipGradeTpl(tid, step))
    showIcon(this.args.equipData, this.ctn)
    this.labName.string = LangTool.getStr(tpl.name)
    this.cost.datas = next?.cost ? [String(next.cost)] : []
    const [given, coming] = [now, next].map(row => AttrTool.splitStr2Arr(row?.attr))
    // The longer list decides, so an attribute that first appears with the next grade gets a line
    // too.
    const count = Math.max(given!.length, coming!.length)
    showSteps(
      this.attrs,
      Array.from({ length: count }, (_, index) => {
        const then = coming![index]
        // Lines are paired by position, not by type. With 10 now and 20 and 50 to come, the steps
        // are 10 to 20 and 0 to 50.
        return { type: (then ?? given![index]!).type, value: given![index]?.value ?? 0, next: then?.value }
      }),
    )
    this.showConditions(grade + 1)
    this.showBonus(grade + 1)
  }

  private showConditions(grade: number): void {
    const { equipData, heroData } = this.args
    const rule = Game.tpl.getInfo(TplType.EquipGradeCondition, grade)
    const hero = heroData?.tpl
    // A rule without a level asks for 0, which counts as met even for a piece without a level.
    this.level.data = { met: (equipData.level ?? 0) >= (rule?.needLevel ?? 0), text: String(rule?.needLevel ?? 0) }
    this.worn.node.active = !!rule?.needHero
    // Without a wearer this is unmet and has no picture, so the cell falls back to its text for
    // "none".
    this.worn.data = { met: !!hero, image: hero && `img/icon/${hero.icon}` }
    this.camp.node.active = !!rule?.needCamp
    // The wearer's camp must equal the one marked on the piece; the picture shows the wearer's
    // camp, not the piece's.
    this.camp.data = {
      met: !!hero && hero.camp === equipData.camp,
      image: hero && `img/base/atlas/hero/camp${hero.camp}`,
    }
  }

  private showBonus(grade: number): void {
    const { heroData } = this.args
    // Takes the coming grade, so the bonus appears while a worn piece stands at grade 2.
    this.bonus.active = !!heroData && grade === LAST_GRADE
    if (!this.bonus.active) return
    this.labHero.string = LangTool.getStr(heroData!.tpl.name)
    const row = Game.tpl.getInfo(TplType.EquipGradeHeroAttr, heroData!.tpl.protoId)
    showSteps(
      this.bonusAttrs,
      AttrTool.splitStr2Arr(row?.attr).map(({ type, value }) => ({ type, value: 0, next: value })),
    )
  }
}
