/*
 * Shows a spice's random attributes beside the temporary ones of a wash, and sends the requests to
 * wash, save and reset. onOpen keeps the opening arguments, and refresh draws both columns from
 * the spice in them. The buttons send requests without touching the rows; those are redrawn when
 * the SpicesWashs message names the same uid. The toggles choose the rows to lock, which decide
 * both the extra price shown and the lockPos of the next wash.
 */
import type { Label, Node, Toggle } from '#engine'
import type { SpicesAttr } from '#game/base/data/bag/records'
import { MsgCliHero, MsgSrvHero } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import { entriesOf } from '#game/base/rules/prices'
import { TplType } from '#game/base/tpl/TplType'
import type { FullList } from '#game/base/ui/comp/FullList'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import type { CostCell1 } from '#game/base/util/cell/CostCell1'
import type { Cost } from '#game/base/util/cell/costs'
import { MusicTool } from '#game/base/util/MusicTool'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'
import { showIcon } from '../ItemTipView'
import { refTo, type SpiceArgs } from './args'
import type { SpicesWashsAfterCell, SpicesWashsBeforeCell, WashedRow } from './washCells'

const HELP = 750124
/** Extra prices of a wash with one row locked, and with two. */
const LOCKS = 801

export class SpicesWashsView extends UIView<SpiceArgs> {
  close!: Node
  tip!: Node
  ctn!: Node
  labName!: Label
  number!: Label
  before!: SpicesWashsBeforeCell[]
  after!: SpicesWashsAfterCell[]
  toggles!: Toggle[]
  lockPrice!: Node
  cost0!: CostCell1
  costs!: FullList<Cost>
  btnReset!: Node
  btnSave!: Node
  btnWashing!: Node
  private args!: SpiceArgs

  override getHandlers(): MsgHandlers {
    return {
      [MsgCliHero.SpicesWashs]: ({ spicesData }) => {
        // refresh reads the spice from args, not from the message, so it relies on that object
        // being updated in place. args is unset until the first onOpen, hence the optional
        // chaining.
        if (spicesData.uid === this.args?.spicesData.uid) this.refresh()
      },
    }
  }

  override getActions(): ClickActions {
    return [
      [this.close, () => this.emitClose()],
      [this.tip, event => Game.play.notice.showTip({ text: HELP, event })],
      [this.btnReset, () => this.askReset()],
      [this.btnSave, () => this.send(MsgSrvHero.SpicesWashSaveReq)],
      [this.btnWashing, () => this.send(MsgSrvHero.SpicesWashReq, this.locked)],
    ]
  }

  override onInit(): void {
    for (const toggle of this.toggles)
      toggle.node.on('toggle', () => {
        MusicTool.playSound('btn_base')
        this.showLockPrice()
      })
  }

  override onOpen(args: SpiceArgs): void {
    this.args = args
    // Locks don't carry over from the last opening: with every toggle cleared first, showLockPrice
    // finds no locked row and hides the extra price.
    for (const toggle of this.toggles) toggle.isChecked = false
    this.showLockPrice()
    showIcon(args.spicesData, this.ctn)
    this.labName.string = LangTool.getStr(args.spicesData.name)
    this.refresh()
  }

  private get quality() {
    return Game.tpl.getInfo(TplType.SpicesQuality, this.args.spicesData.tpl.quality)!
  }

  // ---- how it looks --------------------------------------------------------------------------------

  private refresh(): void {
    // This randomNum counts the washes of the spice, while quality.randomNum in showRows is the
    // number of rows it may have.
    const { randomNum = 0, randomAttrs, randomAttrsTemp } = this.args.spicesData
    this.number.string = `该装备已洗练${randomNum}次`
    this.showRows(this.before, randomAttrs)
    this.showRows(this.after, randomAttrsTemp)
    // Reads what showRows has just set on the before cells, so it must come after that call. There
    // must be a before cell for each toggle.
    for (const [index, { node }] of this.toggles.entries()) node.active = this.before[index]!.node.active
    this.costs.datas = entriesOf(this.quality.cost)
  }

  private showRows(cells: readonly { node: Node; data: WashedRow }[], attrs: readonly SpicesAttr[] = []): void {
    const { spicesData } = this.args
    for (const [index, cell] of cells.entries()) {
      // With quality.randomNum at 2, cells 0 and 1 show and the others hide. A row that is open
      // but has no attribute yet still gets data, with randomAtt undefined.
      cell.node.active = index < this.quality.randomNum
      if (cell.node.active) cell.data = { spicesData, randomAtt: attrs[index] }
    }
  }

  /** Rows from 1. */
  private get locked(): number[] {
    return this.toggles.flatMap(({ isChecked }, index) => (isChecked ? index + 1 : []))
  }

  private showLockPrice(): void {
    // One locked row takes entry 0 and two take entry 1. With none the index is -1, which gives
    // undefined and hides the price.
    const price = entriesOf(Game.tpl.getGlobal(LOCKS))[this.locked.length - 1]
    this.lockPrice.active = !!price
    if (price) this.cost0.data = price
  }

  // ---- buttons -------------------------------------------------------------------------------------

  private send(
    message:
      | typeof MsgSrvHero.SpicesWashReq
      | typeof MsgSrvHero.SpicesWashSaveReq
      | typeof MsgSrvHero.SpicesAttResetReq,
    lockPos: number[] = [],
  ): void {
    Game.msg.sendSrv(message, { lockPos, ...refTo(this.args) })
  }

  private askReset(): void {
    const { cost, attCost } = this.quality
    // The text counts on two items in cost: with the reset price added last, names fills {s1} to
    // {s3}. {s0} gets the mark 'param0', which goes with the one entry in params.
    const price = ItemTool.parseItemStr(String(attCost))
    const names = [...ItemTool.splitStr2Arr(cost), price].map(item => LangTool.getStr(ItemTool.getItemName(item)))
    Game.play.notice.showMsgBox({
      title: '洗练重置',
      yesText: '重置',
      text: LangTool.getStr('是否花费{s0}重置洗练属性，重置返还所有消耗{s1}和{s2}, 洗练保存消耗的{s3}不予返还', [
        'param0',
        ...names,
      ]),
      params: [{ type: 0, data: price }],
      yesCallback: () => this.send(MsgSrvHero.SpicesAttResetReq),
    })
  }
}
