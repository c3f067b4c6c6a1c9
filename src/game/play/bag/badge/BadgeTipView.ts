/*
 * Shows one badge in one of three forms: with its own attributes, as a template of what may come,
 * or as a material with its use. `onOpen` keeps the arguments, picks the form by `attrIds` and
 * `from`, and then chooses the buttons by the badge's id and `from`. Most buttons hand the badge,
 * hero and place to another window and close the tip. Locking sends a request, and the title is
 * drawn again when the change is announced.
 */
import type { Label, Node, RichText } from '#engine'
import type { BadgeData } from '#game/base/data/bag/BadgeData'
import { MsgCliHero, MsgSrvHero } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import { LAST_BASIC } from '#game/base/rules/badge'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'
import type { ScaleBtn } from '#game/base/ui/comp/ScaleBtn'
import type { ClickActions } from '#game/base/ui/UIView'
import { ItemType } from '#game/base/util/def/Type'
import { GridTool } from '#game/base/util/grid/GridTool'
import type { BadgeGrid } from '#game/base/util/grid/gearGrids'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'
import { ItemTipView } from '../ItemTipView'
import type { BadgeArgs } from './args'
import type { BadgeSkillCell } from './BadgeSkillCell'
import { BadgeSwitchMan } from './BadgeSwitchMan'
import { BadgeBreakthroughMan } from './breakthrough/BadgeBreakthroughMan'
import { BadgeAttrPreviewMan } from './preView/BadgeAttrPreviewMan'
import { BadgeSkillPreviewMan } from './preView/BadgeSkillPreviewMan'
import { BadgeAttrRecastingMan } from './recasting/BadgeAttrRecastingMan'
import { BadgeRecastingMan } from './recasting/BadgeRecastingMan'
import { BadgeSkillRecastingMan } from './recasting/BadgeSkillRecastingMan'
import { BadgeStrengtheningMan } from './strengthening/BadgeStrengtheningMan'
import { attrWords } from './words'

export interface BadgeTipArgs extends BadgeArgs {
  /** 1: the bag. 2: its wearer. 3: a badge to come. Without it the tip only shows. */
  from?: number
}

const From = { Bag: 1, Hero: 2, Template: 3 } as const
/** Levels between two gifts. */
const GIFT_EVERY = 5
/**
 * Below this quality the block of level attributes is hidden.
 */
const GIFTS_FROM_QUALITY = 6
const ROW_WIDTH = { one: 286, more: 634 }

export class BadgeTipView extends ItemTipView<BadgeTipArgs> {
  /**
   * Narrows the inherited type alone; `declare` creates no second field, and `showItem` still sets
   * the value.
   */
  declare protected item: BadgeData
  score!: Node
  labScore!: Label
  lock!: ScaleBtn
  imgLock!: NativeImg
  /** For a badge with attributes of its own. */
  made!: Node
  attrs!: Label[]
  level!: Node
  levelAttrs!: Label[]
  attPrevies!: ScaleBtn
  skills!: Node
  skillCells!: BadgeSkillCell[]
  skillPrevies!: ScaleBtn
  /** What a badge to come may bring. */
  template!: Node
  labTemplateAttr!: Label
  labTemplateSkill!: Label
  /** What a badge without attributes is for. */
  work!: Node
  labWork!: Label
  labDesc!: RichText
  actions!: Node
  btnOn!: ScaleBtn
  btnOff!: ScaleBtn
  btnChange!: ScaleBtn
  btnCompose!: ScaleBtn
  btnThrough!: ScaleBtn
  btnGrade!: ScaleBtn
  btnReset!: ScaleBtn
  btnSkillReset!: ScaleBtn
  btnAttrReset!: ScaleBtn
  btnDec!: ScaleBtn
  private args!: BadgeTipArgs

  override getHandlers(): MsgHandlers {
    return {
      [MsgCliHero.BadgeLockChange]: () => {
        // The message can come before the tip was ever opened, when there is nothing to draw.
        if (this.args) this.showTitle()
      },
    }
  }

  override getActions(): ClickActions {
    // Wraps an action so that the tip closes after it. The arguments are read at the tap, and
    // `from` is left out because the other windows don't take it.
    const leave = (action: (args: BadgeArgs) => void) => () => {
      const { badgeData, heroData, type } = this.args
      action({ badgeData, heroData, type })
      this.emitClose()
    }
    return [
      ...super.getActions(),
      // The heroes' window closes the tip by itself, and the bag below it.
      [this.btnOn, () => Game.play.hero.open()],
      [this.btnOff, leave(args => this.takeOff(args))],
      [
        this.btnChange,
        leave(({ heroData, type }) => BadgeSwitchMan.getIns().open({ heroData: heroData!, type: type! })),
      ],
      [this.btnCompose, leave(() => this.compose())],
      [this.btnThrough, () => this.unlocked(leave(args => BadgeBreakthroughMan.getIns().open(args)))],
      [this.btnGrade, leave(args => BadgeStrengtheningMan.getIns().open(args))],
      [this.btnReset, leave(args => BadgeRecastingMan.getIns().open(args))],
      [this.btnSkillReset, leave(args => BadgeSkillRecastingMan.getIns().open(args))],
      [this.btnAttrReset, leave(args => BadgeAttrRecastingMan.getIns().open(args))],
      [this.btnDec, () => this.unlocked(() => this.decompose())],
      [this.attPrevies, () => BadgeAttrPreviewMan.getIns().open(this.item.tpl)],
      [this.skillPrevies, () => BadgeSkillPreviewMan.getIns().open()],
      [this.lock, () => this.turnLock()],
    ]
  }

  // ---- what buttons do -----------------------------------------------------------------------------

  private unlocked(action: () => void): void {
    // The check comes before the action, so a locked badge leaves the tip open with a toast. For
    // the breakthrough, the whole `leave` wrapper is the action, its closing included.
    if (this.item.lock) Game.play.notice.showToast({ text: '请先解锁食灵徽章' })
    else action()
  }

  /**
   * Relies on `heroData` and `type` being set: the button shows only when `from` is 2, so whoever
   * opens the tip that way must pass both.
   */
  private takeOff({ heroData, type }: BadgeArgs): void {
    Game.msg.sendSrv(MsgSrvHero.BadgeOffReq, { heroUid: heroData!.uid!, pos: type! })
  }

  private compose(): void {
    Game.play.manorInstituteMan.open(ItemType.Badge)
    Game.play.bag.close()
  }

  private turnLock(): void {
    const { badgeData, heroData, type } = this.args
    // Without a hero this is undefined, and spreading it below adds nothing: the request then
    // names the badge alone.
    const wearer = heroData && { heroUid: heroData.uid!, pos: type }
    Game.msg.sendSrv(MsgSrvHero.BadgeLockReq, { lock: !badgeData.lock, uid: badgeData.uid!, ...wearer })
  }

  /**
   * The uid is taken before the question is shown, so the answer concerns the badge asked about.
   * Unless the player agrees, nothing is sent and the tip stays.
   */
  private decompose(): void {
    const { uid, tpl } = this.item
    Game.play.notice.showMsgBox({
      text: LangTool.getStr('分解此徽章可以获得{s0}是否继续？', ['param0']),
      params: ItemTool.splitStr2Arr(tpl.sell).map(data => ({ type: 0, data })),
      yesText: '继续',
      yesCallback: () => {
        Game.msg.sendSrv(MsgSrvHero.BadgeDecompositionReq, { runeUids: [uid!] })
        this.emitClose()
      },
    })
  }

  // ---- what it shows -------------------------------------------------------------------------------

  override onOpen(args: BadgeTipArgs): void {
    const { badgeData, from } = args
    // Must be set before `showTitle`, which reads the badge from here and not from a parameter.
    this.args = args
    // Tests for presence, not length: an empty `attrIds` still counts as made.
    const made = !!badgeData.attrIds
    this.made.active = this.score.active = this.lock.node.active = made
    this.template.active = !made && from === From.Template
    this.work.active = !made && from !== From.Template
    this.showTitle()
    if (made) this.showMade(badgeData)
    else this.showTemplate(badgeData)
    this.showActions(args)
  }

  private showTitle(): void {
    const { badgeData } = this.args
    // Goes first, because it fills the icon and the kind label; the lines below hide the lock on
    // that icon and word the kind again.
    this.showItem(badgeData)
    ;(GridTool.getChildGrid(this.ctn) as BadgeGrid).hideLock()
    const kind = LangTool.getStr(badgeData.tpl.typeDesc)
    this.labType!.string = badgeData.attrIds ? LangTool.getStr('类型:{s0}', [kind]) : kind
    this.imgLock.url = `img/hero/badge/atlas/${badgeData.lock ? 'suoding' : 'jiesuo'}`
    this.labScore.string = String(badgeData.scoreNum ?? '')
  }

  private showMade({ attrIds = [], levelAttrIds = [], skillIds = [], tpl }: BadgeData): void {
    this.attrs.forEach((label, index) => {
      const id = attrIds[index]
      label.node.active = !!id
      if (id) label.string = attrWords(id)
    })
    // Hides the block only; the labels in it are filled below at any quality.
    this.level.active = tpl.quality >= GIFTS_FROM_QUALITY
    // A place without an id names the level that opens it: 5 × (0 + 1) = 5 for the first label, 10
    // for the second.
    this.levelAttrs.forEach((label, index) => {
      const id = levelAttrIds[index]
      label.string = id ? attrWords(id) : `(???)${GIFT_EVERY * (index + 1)}级激活`
    })
    this.skills.active = skillIds.length > 0
    // Cells beyond the last skill get undefined, which makes `BadgeSkillCell` hide itself.
    this.skillCells.forEach((cell, index) => void (cell.data = skillIds[index]))
  }

  private showTemplate({ tpl }: BadgeData): void {
    this.labTemplateAttr.string = LangTool.getStr(tpl.templateAttrDesc)
    this.labTemplateSkill.string = LangTool.getStr(tpl.templateSkillDesc)
    this.labWork.string = LangTool.getStr(tpl.workDesc)
    this.labDesc.string = LangTool.getStr(tpl.desc)
  }

  private showActions({ badgeData, from }: BadgeTipArgs): void {
    const { id, nextid } = badgeData.tpl
    // From the bag, a badge whose id equals `LAST_BASIC` gets `btnOn`, `btnThrough`, `btnReset`
    // and `btnDec`. A higher id loses the last three and gets the two separate resets, plus
    // `btnGrade` if there is a `nextid`.
    const [bag, worn, basic] = [from === From.Bag, from === From.Hero, id <= LAST_BASIC]
    const buttons = [
      [this.btnOn, bag],
      [this.btnChange, worn],
      [this.btnOff, worn],
      [this.btnThrough, id === LAST_BASIC],
      [this.btnCompose, id < LAST_BASIC],
      [this.btnReset, basic],
      [this.btnDec, basic && bag],
      [this.btnGrade, !basic && !!nextid],
      [this.btnSkillReset, !basic],
      [this.btnAttrReset, !basic],
    ] as const
    this.showButtons(this.actions, buttons, ROW_WIDTH)
    // Must follow `showButtons`, which turns the row on as soon as one button is on. A badge to
    // come, or a tip opened without `from`, shows no row at all.
    if (!badgeData.attrIds || !(bag || worn)) this.actions.active = false
  }
}
