/*
 * Shows a spice's position, its base and random attributes, and the buttons for what can be done
 * with it. The arguments are stored on opening; they fill the window, and the buttons read them
 * again when tapped. Where the tip was opened from decides which buttons are offered: the bag
 * leads to the heroes, a wearer to changing and taking off. Most actions hand the spice, hero and
 * position on and then close the tip.
 */
import type { Label, Node } from '#engine'
import type { SpicesData } from '#game/base/data/bag/SpicesData'
import { MsgSrvHero } from '#game/base/msg/MsgDef'
import { spiceStep } from '#game/base/rules/spices'
import { TplType } from '#game/base/tpl/TplType'
import type { ScaleBtn } from '#game/base/ui/comp/ScaleBtn'
import type { ClickActions } from '#game/base/ui/UIView'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'
import { ItemTipView } from '../ItemTipView'
import { writeLines } from '../writeLines'
import type { SpiceArgs } from './args'
import { attrLine, baseAttrs, randomAttr } from './attributes'
import { SpicesAttrTypePreviewMan } from './SpicesAttrTypePreviewMan'
import { SpicesStrengthenMan } from './SpicesStrengthenMan'
import { SpicesSwitchMan } from './SpicesSwitchMan'
import { SpicesWashsMan } from './SpicesWashsMan'

export interface SpicesTipArgs extends SpiceArgs {
  /** 1: the bag. 2: its wearer. Without it the tip only shows. */
  from?: number
}

const FROM_BAG = 1
const FROM_HERO = 2
const Colour = { on: '#615F59', off: '#A0A0A0' } as const
/** Of the row of buttons, with one and with more. */
const ROW_WIDTH = { one: 200, more: 736 }

export class SpicesTipView extends ItemTipView<SpicesTipArgs> {
  /**
   * Narrows the base's type and creates no field of its own, which could otherwise overwrite the
   * value the base holds.
   */
  declare protected item: SpicesData
  labPos!: Label
  base!: Node
  labBase!: Label[]
  random!: Node
  labRandom!: Label[]
  attPrevies!: Node
  actions!: Node
  btnWashs!: ScaleBtn
  btnGrade!: ScaleBtn
  btnOn!: ScaleBtn
  btnOff!: ScaleBtn
  btnChange!: ScaleBtn
  private args!: SpicesTipArgs

  override getActions(): ClickActions {
    // Wraps an action so that it gets the arguments current at the tap, and the tip closes after
    // it. The origin is left out, as the next windows don't take it.
    const leave = (action: (args: SpiceArgs) => void) => () => {
      const { spicesData, heroData, pos } = this.args
      action({ heroData, pos, spicesData })
      this.emitClose()
    }
    return [
      ...super.getActions(),
      [this.attPrevies, () => SpicesAttrTypePreviewMan.getIns().open(this.item)],
      // The heroes' window closes the tip by itself, and the bag below it.
      [this.btnOn, () => Game.play.hero.open()],
      [this.btnWashs, leave(args => SpicesWashsMan.getIns().open(args))],
      [this.btnGrade, leave(args => SpicesStrengthenMan.getIns().open(args))],
      [this.btnChange, leave(({ heroData, pos }) => SpicesSwitchMan.getIns().open({ heroData: heroData!, pos: pos! }))],
      [
        this.btnOff,
        leave(({ heroData, pos }) =>
          Game.msg.sendSrv(MsgSrvHero.SpicesOffReq, { heroUid: heroData!.uid!, posList: [pos!] }),
        ),
      ],
    ]
  }

  override onOpen(args: SpicesTipArgs): void {
    const { spicesData } = (this.args = args)
    this.showItem(spicesData)
    const place = Game.tpl.getInfo(TplType.SpicesField, spicesData.tpl.pos)
    // The name belongs to the second placeholder, s1, so an empty text fills the first. An unknown
    // position leaves the label blank.
    this.labPos.string = place ? LangTool.getStr('{s1}香型', ['', LangTool.getStr(place.pos)]) : ''
    this.showBase(spicesData)
    this.showRandom(spicesData)
    this.showActions(args)
  }

  private showBase({ tid, level }: SpicesData): void {
    const attrs = baseAttrs(tid, level)
    this.base.active = attrs.length > 0
    // Goes through the labels and not the attributes, so that spare labels are hidden.
    this.labBase.forEach((label, index) => {
      const attr = attrs[index]
      label.node.active = !!attr
      if (!attr) return
      // An attribute with a from level is still asleep: it is greyed, and the level that wakes it
      // stands behind it.
      label.string = attrLine(attr) + (attr.from ? `  (${attr.from}级激活)` : '')
      label.node.color = attr.from ? Colour.off : Colour.on
    })
  }

  /** A spice that nobody owns yet tells how many it will have. */
  private showRandom({ uid, tpl, randomAttrs = [] }: SpicesData): void {
    // The uid tells an owned spice from a mere sample. An owned one lists its real attributes, or
    // hides the block if it has none.
    const lines = uid ? randomAttrs.map(attr => attrLine(randomAttr(attr))) : this.promise(tpl)
    this.random.active = lines.length > 0
    writeLines(this.labRandom, lines)
  }

  private promise({ type, quality, proID }: SpicesData['tpl']): string[] {
    const { randomNum } = Game.tpl.getInfo(TplType.SpicesQuality, quality)!
    // Materials, of type 0, and qualities without random attributes promise nothing. With a range
    // of 6 entries and a randomNum of 2, the line tells of 2 attributes out of 6.
    const range = type && randomNum ? Game.tpl.getInfo(TplType.SpicesRandomAttRange, proID!) : null
    if (!range) return []
    return [LangTool.getStr('从{s0}种属性中随机获得{s1}种属性', [range.attRand.split('#').length, randomNum])]
  }

  private showActions({ spicesData, from }: SpicesTipArgs): void {
    const { uid, level = 0, tpl } = spicesData
    // Buttons need an owned spice that isn't a material, and a known origin; a tip opened without
    // one just informs.
    const offered = !!uid && !!tpl.type && (from === FROM_BAG || from === FROM_HERO)
    // Pairs each button with its condition. Washing starts at quality 2, and feeding goes away
    // once the table has no step for the next level.
    const buttons = [
      [this.btnOff, from === FROM_HERO],
      [this.btnChange, from === FROM_HERO],
      [this.btnWashs, tpl.quality > 1],
      [this.btnGrade, spiceStep(Game.tpl, tpl.quality, level + 1) !== undefined],
      [this.btnOn, from === FROM_BAG],
    ] as const
    this.showButtons(this.actions, buttons, ROW_WIDTH)
    // Comes after showButtons, so that nothing done to the row there can bring it back.
    if (!offered) this.actions.active = false
  }
}
