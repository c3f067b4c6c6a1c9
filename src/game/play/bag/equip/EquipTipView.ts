/*
 * Shows one piece of equipment in full and offers the actions that fit its state. onOpen stores
 * the arguments and then fills the window section by section; the suit, camp and grade sections
 * hide themselves when the piece has nothing for them. A wearer is optional, and without one the
 * sections that compare with a hero show their inactive form. Most buttons hand the piece and its
 * wearer to another window and close this one, while taking off goes straight to the server.
 */
import type { Label, Node } from '#engine'
import type { EquipData } from '#game/base/data/bag/items'
import { MsgSrvHero } from '#game/base/msg/MsgDef'
import { isSet } from '#game/base/tpl/cells'
import { rowsBy } from '#game/base/tpl/groups'
import { TplType } from '#game/base/tpl/TplType'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'
import type { ScaleBtn } from '#game/base/ui/comp/ScaleBtn'
import type { ClickActions } from '#game/base/ui/UIView'
import { CampType, EquipType, JobType } from '#game/base/util/def/Type'
import { AttrTool } from '#game/base/util/tool/AttrTool'
import { HeroTool } from '#game/base/util/tool/HeroTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { StrTool } from '#game/base/util/tool/StrTool'
import { Game } from '#game/Game'
import { HeroEquipOnMan } from '#game/play/hero/upLevel/HeroEquipOnMan'
import { ItemTipView } from '../ItemTipView'
import { writeLines } from '../writeLines'
import type { EquipArgs } from './args'
import { attrText, baseAttrs } from './attributes'
import { EquipGradeMan } from './EquipGradeMan'
import { EquipLevelMan } from './EquipLevelMan'
import { EquipMarkMan } from './EquipMarkMan'
import { EquipRemarkMan } from './EquipRemarkMan'

export interface EquipTipArgs extends EquipArgs {
  /** 1: the bag. 2: its wearer. Without it the tip only shows. */
  from?: number
}

const FROM_BAG = 1
const FROM_HERO = 2
const WORTH = 900209
/** Lower values of the bound hero are none. */
const FIRST_HERO = 3

const Colour = { name: '#62646E', count: '#008074', off: '#9A9A9A' } as const
/** Of the row of buttons, with one and with more. */
const ROW_WIDTH = { one: 286, more: 634 }

const suitRows = rowsBy(TplType.EquipSuit, 'suitType')

export class EquipTipView extends ItemTipView<EquipTipArgs> {
  /**
   * Narrows the type of the field that the base class already has; declare emits no field, so the
   * inherited value is not reset.
   */
  declare protected item: EquipData
  labSlot!: Label
  labJob!: Label
  labOnLevel!: Label
  labScore!: Label
  labExp!: Label
  attrs!: Label[]
  /** What the camp's mark adds to each. */
  campAttrs!: Label[]
  suit!: Node
  suitAttrs!: Label[]
  suitNums!: Label[]
  camp!: Node
  labCamp!: Label
  grade!: Node
  gradeAttrs!: Label[]
  hero!: Node
  imgHero!: NativeImg
  labHero!: Label
  actions!: Node
  btnOn!: ScaleBtn
  btnOff!: ScaleBtn
  btnChange!: ScaleBtn
  btnLevel!: ScaleBtn
  btnGrade!: ScaleBtn
  btnMark!: ScaleBtn
  btnRemark!: ScaleBtn
  private args!: EquipTipArgs

  override getActions(): ClickActions {
    // Wraps an action so that the tip closes after it. The arguments are read at the click, not
    // when the list is built, and from is left out because the other windows have no use for it.
    const leave = (action: (args: EquipArgs) => void) => () => {
      const { equipData, heroData } = this.args
      action({ equipData, heroData })
      this.emitClose()
    }
    return [
      ...super.getActions(),
      // The heroes' window closes the tip by itself, and the bag below it.
      [this.btnOn, () => Game.play.hero.open()],
      [this.btnOff, leave(args => this.takeOff(args))],
      [
        this.btnChange,
        leave(({ equipData, heroData }) =>
          HeroEquipOnMan.getIns().open({ heroData: heroData!, type: equipData.tpl.type }),
        ),
      ],
      [this.btnLevel, leave(args => EquipLevelMan.getIns().open(args))],
      [this.btnGrade, leave(args => EquipGradeMan.getIns().open(args))],
      [this.btnMark, leave(args => EquipMarkMan.getIns().open(args))],
      [this.btnRemark, leave(args => EquipRemarkMan.getIns().open(args))],
    ]
  }

  /**
   * Needs a wearer. Its button shows only with FROM_HERO, so whoever opens the tip with that value
   * must pass heroData too. The slot to empty is the type of the piece.
   */
  private takeOff({ equipData, heroData }: EquipArgs): void {
    Game.msg.sendSrv(MsgSrvHero.EquipOffReq, { heroUid: heroData!.uid!, posList: [equipData.tpl.type] })
  }

  override onOpen(args: EquipTipArgs): void {
    this.args = args
    this.showItem(args.equipData)
    this.showHead(args)
    this.showAttrs(args)
    this.showSuit(args)
    this.showCamp(args)
    this.showGrade(args)
    this.showActions(args)
  }

  private showHead({ equipData, heroData }: EquipArgs): void {
    const { type, job, onLevel, exp } = equipData.tpl
    this.labSlot.string = EquipType.getName(type) ?? ''
    this.labJob.string = LangTool.getStr('职业:{s0}', [JobType.getName(job)])
    this.labOnLevel.string = LangTool.getStr('穿戴等级:{s0}', [onLevel])
    this.labScore.string = StrTool.num2Str(Math.floor(HeroTool.getEquipCP(equipData, heroData)))
    this.labExp.string = LangTool.getStr(WORTH, [exp])
  }

  /**
   * The camp's share is worked out per attribute from the base value: 200 at a campBaseRate of 0.1
   * adds 20. An empty list is written when the mark does not serve the wearer, so that no bonus
   * lines are passed on.
   */
  private showAttrs({ equipData, heroData }: EquipArgs): void {
    const attrs = baseAttrs(equipData)
    const rate = equipData.tpl.campBaseRate ?? 0
    // The first test matters: without it, an unmarked piece that nobody wears would compare
    // undefined with undefined and count as marked.
    const marked = !!equipData.camp && heroData?.tpl.camp === equipData.camp
    writeLines(this.attrs, attrs.map(attrText))
    writeLines(
      this.campAttrs,
      marked
        ? attrs.map(({ type, value }) => LangTool.getStr('+{s0}(阵营加成)', [AttrTool.getValueStr(type, value * rate)]))
        : [],
    )
  }

  /**
   * Lists each step of the suit and greys those not reached. Row number index supplies attribute
   * number index, so the third row must hold at least three attributes.
   */
  private showSuit({ equipData, heroData }: EquipArgs): void {
    const { suit } = equipData.tpl
    this.suit.active = !!suit
    if (!suit) return
    // Counts the wearer's pieces of the same suit. Without a wearer the count is 0, and steps that
    // need a piece stay grey.
    const worn = Object.values(heroData?.equipDic ?? {}).filter(({ tpl }) => tpl.suit === suit).length
    const rows = suitRows(suit)
    // Each row holds what the rows before it hold, and one attribute more.
    writeLines(
      this.suitAttrs,
      rows.map(({ attr }, index) => attrText(AttrTool.splitStr2Arr(attr)[index]!)),
    )
    writeLines(
      this.suitNums,
      rows.map(({ num }) => LangTool.getStr('({s0}件激活)', [num])),
    )
    // With three pieces worn, a step that needs 2 is coloured and one that needs 4 is grey. The
    // prefab must have a label in both arrays for each row, or the access to node throws.
    for (const [index, { num }] of rows.entries()) {
      const on = worn >= num
      this.suitAttrs[index]!.node.color = on ? Colour.name : Colour.off
      this.suitNums[index]!.node.color = on ? Colour.count : Colour.off
    }
  }

  private showCamp({ equipData, heroData }: EquipArgs): void {
    const { camp, tpl } = equipData
    this.camp.active = !!camp
    if (!camp) return
    // Rounding hides floating-point remainders: 100 * 0.29 gives 28.999999999999996, which is
    // shown as 29.
    const rate = Math.round(100 * (tpl.campBaseRate ?? 0))
    this.labCamp.string = LangTool.getStr('{s0}系食灵穿戴后，装备基础属性提升{s1}%', [CampType.getName(camp), rate])
    this.labCamp.node.color = heroData?.tpl.camp === camp ? Colour.name : Colour.off
  }

  /**
   * The grade's attributes and the bound hero are shown independently, so a piece without a grade
   * still goes through the hero part.
   */
  private showGrade({ equipData }: EquipArgs): void {
    const { tid, grade, gradeHeroTid } = equipData
    this.grade.active = !!grade
    if (grade)
      writeLines(this.gradeAttrs, AttrTool.splitStr2Arr(HeroTool.getEquipGradeTpl(tid, grade)?.attr).map(attrText))
    // A missing hero id, one below FIRST_HERO or one without a template row gives a falsy value,
    // which hides the hero block.
    const hero = gradeHeroTid && gradeHeroTid >= FIRST_HERO ? Game.tpl.getInfo(TplType.Hero, gradeHeroTid) : null
    this.hero.active = !!hero
    if (!hero) return
    this.imgHero.url = `img/icon/${hero.icon}`
    const [attr] = AttrTool.splitStr2Arr(Game.tpl.getInfo(TplType.EquipGradeHeroAttr, hero.protoId)?.attr)
    this.labHero.string = attr ? attrText(attr) : ''
  }

  /**
   * Picks the buttons from the state of the piece. Levelling and grading are offered while a row
   * for the next step exists: a piece at level 4 needs a row for level 5, and at the top there is
   * none.
   */
  private showActions({ equipData, from }: EquipTipArgs): void {
    const { tid, level = 0, grade = 0, gradeHeroTid, camp, tpl } = equipData
    // Marking needs a price in the template and no bound hero. The camp then decides between a
    // first mark and a new one, so those two buttons never show together.
    const markable = isSet(tpl.markCost) && !gradeHeroTid
    const buttons = [
      [this.btnOn, from === FROM_BAG],
      [this.btnChange, from === FROM_HERO],
      [this.btnOff, from === FROM_HERO],
      [this.btnLevel, !!HeroTool.getEquipLevelTpl(tid, level + 1)],
      [this.btnGrade, !!HeroTool.getEquipGradeTpl(tid, grade + 1)],
      [this.btnMark, markable && !camp],
      [this.btnRemark, markable && !!camp],
    ] as const
    this.showButtons(this.actions, buttons, ROW_WIDTH)
    // Comes after showButtons so that a tip opened without from hides the whole row, whatever
    // buttons were picked.
    if (!from) this.actions.active = false
  }
}
