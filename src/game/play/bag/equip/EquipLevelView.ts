/*
 * Lets the player pick props and other equipment to raise the level of one piece, and previews the
 * level, exp, gold and attributes. refresh fills the view and the food list; updateLvUp then turns
 * the exp of the picks into tempLevel and tempExp, on which the attributes and the exp still
 * missing depend. Confirming sends the chosen food through feed, and the server's message for this
 * piece starts the round again with a refresh.
 */
import type { Label, Node, Toggle } from '#engine'
import type { ItemData } from '#game/base/data/bag/ItemData'
import { EquipData } from '#game/base/data/bag/items'
import { MsgCliHero, MsgSrvHero } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import { equipWorth, feedEquip } from '#game/base/rules/strengthen'
import { TplType } from '#game/base/tpl/TplType'
import type { ProgressBar } from '#game/base/ui/comp/ProgressBar'
import type { ScaleBtn } from '#game/base/ui/comp/ScaleBtn'
import type { SweepLight } from '#game/base/ui/comp/SweepLight'
import type { ClickActions } from '#game/base/ui/UIView'
import type { AttrCell } from '#game/base/util/cell/AttrCell'
import type { CostCell } from '#game/base/util/cell/CostCell'
import { ItemType, QualityType, WealthType } from '#game/base/util/def/Type'
import { AttrTool } from '#game/base/util/tool/AttrTool'
import { HeroTool } from '#game/base/util/tool/HeroTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'
import { FeedCell, FeedView, type Food, type Meal } from '../FeedView'
import { showIcon } from '../ItemTipView'
import { leftOf } from '../materials'
import { type EquipArgs, refTo } from './args'

/**
 * Applies to equipment from Q6 upwards; a prop of the same quality does not count.
 */
const isEternal = ({ itemData }: Food): boolean =>
  itemData instanceof EquipData && itemData.tpl.quality >= QualityType.Q6

export class EquipLevelCell extends FeedCell {}

export class EquipLevelView extends FeedView<EquipArgs> {
  close!: Node
  labName!: Label
  ctn!: Node
  labLevel!: SweepLight
  /** The level to come, with its arrow. */
  next!: Node
  labNext!: Label
  attrs!: AttrCell[]
  progress!: ProgressBar
  labProgress!: Label
  nodeMax!: Node
  nodeUnMax!: Node
  check!: Toggle
  cost!: CostCell
  quickSelect!: ScaleBtn
  quickCancel!: ScaleBtn
  sure!: ScaleBtn
  /** Where the picked materials lead. */
  tempLevel = 0
  tempExp = 0
  protected readonly words = {
    full: '已达到最高等级',
    nothing: '请先选择强化材料',
    precious: { text: '当前选中材料有神话装备，是否确认？', notAgain: '装备强化-[神话]材料提醒' },
  }

  override getHandlers(): MsgHandlers {
    return {
      [MsgCliHero.EquipLevelUp]: ({ equipUid }) => {
        if (equipUid === this.args?.equipData.uid) this.refresh()
      },
    }
  }

  override getActions(): ClickActions {
    return [
      [this.close, () => this.emitClose()],
      [this.quickSelect, () => this.selectLevel()],
      [this.quickCancel, () => this.clear()],
      [this.sure, () => this.confirm()],
    ]
  }

  override onOpen(args: EquipArgs): void {
    this.args = args
    this.labName.string = `【${LangTool.getStr(args.equipData.tpl.name)}】`
    // Sparing is switched on again at each opening, whatever was chosen the time before.
    this.check.isChecked = true
    this.refresh()
    this.list.appearCell()
  }

  private refresh(): void {
    const { equipData } = this.args
    showIcon(equipData, this.ctn)
    this.labLevel.string = String(equipData.level ?? 0)
    // A piece is at its top when the table has no row for the level above; it then shows the other
    // panel.
    const isMax = !HeroTool.getEquipLevelTpl(equipData.tid, (equipData.level ?? 0) + 1)
    this.nodeMax.active = isMax
    this.nodeUnMax.active = !isMax
    this.refill()
    this.list.scrollTo(0)
  }

  /** Props, then equipment of other kinds, the plainest first. */
  protected getFood(): Food[] {
    const { tid } = this.args.equipData
    // The filter goes by tid, so the piece itself and others of its kind are both left out. Within
    // one quality the higher level comes first, then the lower camp number.
    const equips = Game.data.bag.equip.list
      .filter(equip => equip.tid !== tid)
      .sort((a, b) => a.tpl.quality - b.tpl.quality || (b.level ?? 0) - (a.level ?? 0) || (a.camp ?? 0) - (b.camp ?? 0))
    const props = this.propsIn(TplType.EquipLevelProp).reverse()
    return [...props, ...equips.map(equip => this.food(equip, equipWorth(Game.tpl, equip)))]
  }

  // ---- what the picked materials do ----------------------------------------------------------------

  protected updateLvUp(): void {
    const { added } = this
    const { equipData } = this.args
    // Unlike a count of gained levels, level here is the one reached, and exp is what remains
    // within it.
    const { level, exp, gold } = feedEquip(Game.tpl, equipData, added)
    this.tempLevel = level
    this.tempExp = exp
    // The goal stands in the row of the level above. At level 4 with 30 exp, row 5 asking 120
    // gives 30/120 and a bar at 0.25; with no such row the bar is full.
    const needed = HeroTool.getEquipLevelTpl(equipData.tid, level + 1)?.exp
    this.progress.progress = needed ? exp / needed : 1
    this.labProgress.string = needed ? `${exp}/${needed}` : 'max'
    // Picks that cost no gold hide the price instead of showing a zero.
    this.cost.node.active = gold !== 0
    if (gold) this.cost.data = { type: ItemType.Wealth, tid: WealthType.W0, num: gold }
    // The cancel button and the level to come make sense only with something picked, so they share
    // one condition.
    this.quickCancel.node.active = this.next.active = added > 0
    this.labNext.string = `+${level}`
    this.showAttrs()
  }

  private showAttrs(): void {
    const { tid, level = 0, tpl } = this.args.equipData
    // Level 0 looks up no row, so a piece that was never raised adds nothing to its base values.
    const [now, then] = [level, this.tempLevel].map(step =>
      AttrTool.splitStr2Dic(step ? HeroTool.getEquipLevelTpl(tid, step)?.attr : null),
    )
    const attrs = AttrTool.splitStr2Arr(tpl.attr)
    this.attrs.forEach((cell, index) => {
      const attr = attrs[index]
      cell.node.active = !!attr
      if (!attr) return
      const { type, value } = attr
      // A level's bonus replaces that of the level before and is added to the base: base 100 with
      // 20 now and 35 then shows 120 going to 135. Null means nothing is picked, so there is no
      // value to compare.
      const next = this.added > 0 ? value + (then![type] ?? 0) : null
      cell.data = { type, value: value + (now![type] ?? 0), next }
    })
  }

  // ---- picking -------------------------------------------------------------------------------------

  protected override plus(cell: FeedCell): void {
    // The spared piece is tested first so that the player learns the reason; a material with none
    // left is passed over silently.
    if (this.isSpared(cell.data)) Game.play.notice.showToast({ text: '[永恒]装备无法被选中消耗' })
    else if (leftOf(cell.data)) super.plus(cell)
  }

  protected override isSpared(food: Food): boolean {
    // Unticking the box lifts the protection, and such pieces can then be picked by hand.
    return this.check.isChecked && isEternal(food)
  }

  /**
   * Worked out anew at each read from what updateLvUp stored, so it is right only after that has
   * run. A goal of 120 with 30 exp gives 90; null means no level is left.
   */
  protected get missing(): number | null {
    const next = HeroTool.getEquipLevelTpl(this.args.equipData.tid, this.tempLevel + 1)
    return next ? (next.exp ?? 0) - this.tempExp : null
  }

  protected isPrecious({ tpl }: ItemData): boolean {
    // The limit is one quality below that of isEternal: a Q5 piece is precious but not spared.
    return tpl.quality >= QualityType.Q5
  }

  protected feed({ uids, items }: Meal): void {
    // Empty lists leave their field out of the request, since spreading the 0 from an empty length
    // adds nothing.
    Game.msg.sendSrv(MsgSrvHero.EquipLevelUpReq, {
      ...refTo(this.args),
      ...(uids.length && { equipCost: uids }),
      ...(items.length && { dogCost: { items } }),
    })
  }
}
