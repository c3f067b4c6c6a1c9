/*
 * Compares a spirit with its next row and sends the request to level it up. Everything drawn comes
 * from `refresh`, which runs on opening and again when the level-up message names this spirit. It
 * reads `tpl` anew from the same spirit object, so that object has to carry its new row by the
 * time the message is handled.
 */
import type { Node } from '#engine'
import type { SpiritRow } from '#game/base/data/rows/items'
import { MsgCliHero, MsgSrvHero } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import { isSet } from '#game/base/tpl/cells'
import { TplType } from '#game/base/tpl/TplType'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import type { AttrCell } from '#game/base/util/cell/AttrCell'
import type { CostGridCell } from '#game/base/util/cell/CostGridCell'
import { AttrTool } from '#game/base/util/tool/AttrTool'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { Game } from '#game/Game'
import { showIcon } from '../ItemTipView'
import type { SpiritSkillCell } from './SpiritSkillCell'
import { nextSkillRow, refTo, type SpiritArgs } from './spirits'

export class SpiritStrengthenedView extends UIView<SpiritArgs> {
  /** The spirit as it is, and as it will be. */
  left!: Node
  right!: Node
  old!: AttrCell[]
  new!: AttrCell[]
  skillOld!: SpiritSkillCell
  skillNew!: SpiritSkillCell
  copies!: CostGridCell
  price!: CostGridCell
  /** Prices and button. */
  growing!: Node
  grown!: Node
  btnUp!: Node
  private args!: SpiritArgs

  override getHandlers(): MsgHandlers {
    return {
      [MsgCliHero.SpiritLevelUp]: ({ spiritUid }) => {
        // Level-ups of other spirits are ignored. `args` is unset until `onOpen` has run, hence
        // the `?.`.
        if (spiritUid !== this.args?.spiritData.uid) return
        // At the end of the chain there is nothing left to compare, so the window closes.
        if (this.args.spiritData.tpl.nextID) this.refresh()
        else this.emitClose()
      },
    }
  }

  override getActions(): ClickActions {
    return [[this.btnUp, () => this.levelUp()]]
  }

  override onOpen(args: SpiritArgs): void {
    this.args = args
    this.refresh()
  }

  private refresh(): void {
    const { spiritData } = this.args
    const { tpl, type, num } = spiritData
    const next = tpl.nextID ? Game.tpl.getInfo(TplType.Spirit, tpl.nextID) : null
    const skillRow = nextSkillRow(tpl)
    showIcon(spiritData, this.left)
    // The right side takes the next row's id only while a further skill is to come; otherwise both
    // sides show the same spirit.
    showIcon(skillRow && next ? { type, num, tid: next.id } : spiritData, this.right)
    this.showAttrs(this.old, tpl)
    this.showAttrs(this.new, next)
    this.skillOld.data = { row: tpl.skill ? tpl : null, active: true }
    // The next skill may lie several rows ahead, unlike the new attributes, which come from the
    // very next row.
    this.skillNew.data = { row: skillRow ?? null, active: false }
    this.growing.active = !!skillRow
    this.grown.active = !skillRow
    this.copies.node.active = isSet(tpl.upCp)
    if (isSet(tpl.upCp)) this.showCopies()
    this.price.node.active = isSet(tpl.cp)
    if (isSet(tpl.cp)) this.price.data = String(tpl.cp)
  }

  private showAttrs(cells: readonly AttrCell[], row: SpiritRow | null): void {
    const attrs = AttrTool.splitStr2Arr(row?.att)
    // Cells beyond the attributes are hidden: with three cells and two attributes the third goes
    // dark.
    cells.forEach((cell, index) => {
      cell.node.active = index < attrs.length
      if (attrs[index]) cell.data = attrs[index]
    })
  }

  /** The player's spirits that this one can take in: itself it can't. */
  private copiesOf(tid: number): string[] {
    return Game.data.bag.spirit.list
      .filter(spirit => spirit.tid === tid && spirit.uid !== this.args.spiritData.uid)
      .map(({ uid }) => uid!)
  }

  private showCopies(): void {
    const need = ItemTool.parseItemStr(String(this.args.spiritData.tpl.upCp))
    this.copies.data = need
    // Counts the spirits at hand, not those needed; it follows `data` so that the cell already
    // knows its item.
    this.copies.changeLabNum(this.copiesOf(need.tid).length)
  }

  private levelUp(): void {
    const { upCp } = this.args.spiritData.tpl
    const need = isSet(upCp) ? ItemTool.parseItemStr(String(upCp)) : null
    // If two copies are needed and three are there, the first two uids go out. A row without
    // `upCp` sends one option with zeros and no uids.
    const option = need
      ? { type: need.type, limit: need.tid, uidList: this.copiesOf(need.tid).slice(0, need.num) }
      : { type: 0, limit: 0, uidList: [] }
    Game.msg.sendSrv(MsgSrvHero.SpiritLevelUpReq, { cs: { options: [option] }, ...refTo(this.args) })
  }
}
