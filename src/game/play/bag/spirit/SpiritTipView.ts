/*
 * Describes one spirit and offers the actions that suit the place it was opened from. `onOpen`
 * writes the texts, lets `showSkill` draw the skill and then picks the buttons by `from`. Most
 * buttons hand the spirit and its wearer on to another window and close the tip.
 */
import type { Label, Node, RichText } from '#engine'
import type { SpiritData } from '#game/base/data/bag/items'
import type { SpiritRow } from '#game/base/data/rows/items'
import { MsgSrvHero } from '#game/base/msg/MsgDef'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'
import type { ScaleBtn } from '#game/base/ui/comp/ScaleBtn'
import type { ClickActions } from '#game/base/ui/UIView'
import { AttrTool } from '#game/base/util/tool/AttrTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { UITool } from '#game/base/util/tool/UITool'
import { Game } from '#game/Game'
import { SkillTipMan } from '#game/play/hero/skill/SkillTipMan'
import { skillIcon } from '#game/play/hero/skill/skillRef'
import { ItemTipView } from '../ItemTipView'
import { writeLines } from '../writeLines'
import { SpiritDecomposedMan } from './SpiritDecomposedMan'
import { SpiritResetMan } from './SpiritResetMan'
import { SpiritStrengthenedMan } from './SpiritStrengthenedMan'
import { SpiritSwitchMan } from './SpiritSwitchMan'
import { nextSkillRow, SLOT, type SpiritArgs, skillOf } from './spirits'

export interface SpiritTipArgs extends SpiritArgs {
  /** 1: the bag. 2: its wearer. Without it the tip only shows. */
  from?: number
}

const FROM_BAG = 1
const FROM_HERO = 2
/**
 * By the skill row's `type`; other types fall back to a text for unknown ones.
 */
const skillTypes: Readonly<Record<number, string>> = { 1: '技能类型：主动', 2: '技能类型：被动' }
/** Of the row of buttons, with one and with more. */
const ROW_WIDTH = { one: 172, more: 736 }

export class SpiritTipView extends ItemTipView<SpiritTipArgs> {
  /**
   * `declare` only narrows the inherited field's type. A plain field here could reset what the
   * base class has stored.
   */
  declare protected item: SpiritData
  /** Whose it is. */
  labOwner!: Label
  labScore!: Label
  attrs!: Label[]
  skill!: Node
  imgSkill!: NativeImg
  labSkill!: Label
  labSkillType!: Label
  /** Until its level is reached. */
  labActive!: Label
  skillDesc!: RichText
  labNeeds!: Label
  actions!: Node
  btnReset!: ScaleBtn
  btnDecompose!: ScaleBtn
  btnOff!: ScaleBtn
  btnChange!: ScaleBtn
  btnUp!: ScaleBtn
  btnOn!: ScaleBtn
  private args!: SpiritTipArgs

  override getActions(): ClickActions {
    // Wraps an action so that the tip closes after it. `args` is read at the tap, not when the
    // actions are built, and `from` is left behind, as the other windows have no use for it.
    const leave = (action: (args: SpiritArgs) => void) => () => {
      const { spiritData, heroData } = this.args
      action({ spiritData, heroData })
      this.emitClose()
    }
    return [
      ...super.getActions(),
      [this.imgSkill, () => this.explainSkill()],
      // The heroes' window closes the tip by itself, and the bag below it.
      [this.btnOn, () => Game.play.hero.open()],
      [this.btnUp, leave(args => SpiritStrengthenedMan.getIns().open(args))],
      [this.btnReset, leave(args => SpiritResetMan.getIns().open(args))],
      [this.btnDecompose, leave(({ spiritData }) => SpiritDecomposedMan.getIns().open({ spiritData }))],
      [this.btnChange, leave(({ heroData }) => SpiritSwitchMan.getIns().open({ heroData: heroData! }))],
      [
        this.btnOff,
        leave(({ heroData }) => Game.msg.sendSrv(MsgSrvHero.SpiritOffReq, { heroUid: heroData!.uid!, pos: SLOT })),
      ],
    ]
  }

  /** The row whose skill is shown: the spirit's own, or the first to come. */
  private get skillRow(): SpiritRow | undefined {
    const { tpl } = this.item
    // Returns `item.tpl` itself when it has a skill; `showSkill` relies on that identity.
    return tpl.skill ? tpl : nextSkillRow(tpl)
  }

  private explainSkill(): void {
    // Both `!` hold only while there is a skill to show; `showSkill` hides the `skill` node
    // otherwise.
    const tpl = skillOf(this.skillRow!)!
    SkillTipMan.getIns().open({ tid: tpl.id, tpl, active: true })
  }

  override onOpen(args: SpiritTipArgs): void {
    this.args = args
    this.showItem(args.spiritData)
    const { yid, nameYid, valuation, att, lv } = args.spiritData.tpl
    this.labName.string = LangTool.getStr(yid)
    this.labOwner.string = `专属:${LangTool.getStr(nameYid)}`
    this.labScore.string = `评分:${Math.round(valuation ?? 0)}`
    writeLines(
      this.attrs,
      AttrTool.splitStr2Arr(att).map(attr => AttrTool.toNameValueStr(attr, ':', 2)),
    )
    // Works from `this.item` rather than `args`, so it has to come after `showItem`.
    this.showSkill()
    const { from } = args
    // From the bag, a spirit at level 0 gets decompose, level up and put on. On a hero at level 5
    // it gets reset, take off, change and level up. Taking off and changing need `heroData`, so
    // whoever passes 2 must pass the hero too.
    const buttons = [
      [this.btnReset, (lv ?? 0) > 0],
      [this.btnDecompose, from === FROM_BAG],
      [this.btnOff, from === FROM_HERO],
      [this.btnChange, from === FROM_HERO],
      [this.btnUp, true],
      [this.btnOn, from === FROM_BAG],
    ] as const
    this.showButtons(this.actions, buttons, ROW_WIDTH)
    // Levelling up is offered unconditionally above, so a tip that only shows has to hide the
    // whole row.
    if (from !== FROM_BAG && from !== FROM_HERO) this.actions.active = false
  }

  private showSkill(): void {
    const row = this.skillRow
    const tpl = row && skillOf(row)
    this.skill.active = !!tpl
    if (!tpl) return
    // Another row than the spirit's own means the skill is still to come. A spirit at level 3
    // without a skill, whose chain brings one at 10, gets a grey icon and a label asking for level
    // 10.
    const asleep = row !== this.item.tpl
    this.imgSkill.url = skillIcon(tpl)
    UITool.setNodeGray(this.imgSkill.node, asleep)
    this.labActive.node.active = asleep
    this.labActive.string = LangTool.getStr('灵器{s0}级可激活', [row.lv])
    this.labSkill.string = `${LangTool.getStr(tpl.name)}Lv.${tpl.level}`
    this.labSkillType.string = skillTypes[tpl.type ?? 0] ?? '技能类型：未知'
    this.skillDesc.string = LangTool.getStr(tpl.desc)
    this.labNeeds.string = LangTool.getStr(row.decYid, [LangTool.getStr(row.nameYid)])
  }
}
