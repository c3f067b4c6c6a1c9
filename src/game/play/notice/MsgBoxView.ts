/*
 * Shows one question with its text, optional rewards and one or two buttons, and passes the answer
 * to the asker's callback. onOpen keeps the request and fills the box from it. Text and layout are
 * done again when the item pictures arrive, since these can change the height. Both buttons end in
 * answer, and onClose drops the request, so a late redraw finds nothing to do.
 */
import type { Label, Node, RichText, Toggle } from '#engine'
import type { FullList } from '#game/base/ui/comp/FullList'
import type { LabelCountDown } from '#game/base/ui/comp/LabelCountDown'
import type { ScaleBtn } from '#game/base/ui/comp/ScaleBtn'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import type { CostCell } from '#game/base/util/cell/CostCell'
import { type Cost, costRecord } from '#game/base/util/cell/costs'
import type { CellItem } from '#game/base/util/grid/ItemGridCell'
import { Handler } from '#game/base/util/Handler'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import type { ItemText } from './ItemText'
import { MsgBoxMan } from './MsgBoxMan'
import type { MsgBoxRequest } from './messages'

const YES = '确定'
const MARGIN = 30
const MIN_HEIGHT = 268

export class MsgBoxView extends UIView<MsgBoxRequest> {
  title!: Label
  /** Holds the text and the toggle, and is as high as they need. */
  panel!: Node
  text!: RichText
  items!: ItemText
  checkRow!: Node
  check!: Toggle
  splitLine!: Node
  fullList!: FullList<CellItem | null>
  yes!: ScaleBtn
  no!: ScaleBtn
  labYes!: Label
  /** Counts on the caption of yes. */
  labCD!: LabelCountDown
  yesCostCell!: CostCell
  bgCloseNode!: Node
  private request: MsgBoxRequest | null = null

  override getActions(): ClickActions {
    return [
      [this.yes, () => this.yesClick()],
      [this.no, () => this.answer('noCallback')],
    ]
  }

  override onInit(): void {
    // On a button, the usual colours of costs could not be read.
    Object.assign(this.yesCostCell, { enoughColor: '#ffffff', lackColor: '#ffc9b8' })
    this.items.redrawn = () => this.showText()
  }

  override onOpen(request: MsgBoxRequest): void {
    this.request = request
    const { title, type = 1, noText, rewards, notAgain, bgClose } = request
    // Otherwise a tick from an earlier question would count for this one.
    this.check.isChecked = false
    // Must be set before showText, because placeText adds room for this row only while it is
    // active.
    this.checkRow.active = !!notAgain
    // Type 1, the default, has both buttons; other types leave only yes.
    this.no.node.active = type === 1
    this.no.label = noText ?? '取消'
    this.title.string = title ?? '提示'
    this.showText()
    this.showYes(request)
    this.fullList.node.active = this.splitLine.active = !!rewards
    this.fullList.datas = typeof rewards === 'string' ? ItemTool.splitStr2Arr(rewards) : rewards
    this.bgCloseNode.active = !!bgClose
  }

  override onClose(): void {
    this.request = null
  }

  private showText(): void {
    if (!this.request) return
    const { text } = this
    // The text has to be written before its lines are counted and its height is measured.
    this.items.write(this.request.text, this.request.params)
    text.align = text.lineCount > 2 ? 'left' : 'center'
    this.placeText()
  }

  private placeText(): void {
    const { panel, checkRow, text } = this
    const row = checkRow.active ? checkRow.height + MARGIN : 0
    const needed = MARGIN + text.node.height + MARGIN + row
    // A text 100 high without the toggle needs 160, so the panel stays at 268 and the text moves
    // down by half of the spare 108, to -84. A text 300 high needs 360, and the panel grows to
    // that.
    panel.height = Math.max(MIN_HEIGHT, needed)
    // A short text stands in the middle of its room.
    text.node.y = -MARGIN - (panel.height - needed) / 2
    checkRow.y = -(panel.height - MARGIN - checkRow.height)
  }

  private showYes({ yesText = YES, yesCost, yesDelay }: MsgBoxRequest): void {
    // A count left from an earlier question would otherwise go on over the new caption and enable
    // the button at its end.
    this.labCD.stop()
    this.yes.disabled = !!yesDelay
    if (!yesDelay) {
      this.captionYes(yesText, yesCost)
      return
    }
    // The count runs on the caption; a cost takes its place afterwards.
    this.captionYes(`${YES}(${Math.ceil(yesDelay)})`)
    // yesDelay is in seconds and the count takes milliseconds. The caption above rounds up, so 2.5
    // starts at 3.
    this.labCD.updateLeftTime(`${YES}([s])`, yesDelay * 1000)
    this.labCD.endCallback = new Handler(() => {
      this.yes.disabled = false
      this.captionYes(yesText, yesCost)
    })
  }

  private captionYes(text: string, cost?: Cost): void {
    const { labYes, yesCostCell } = this
    labYes.node.active = !cost
    yesCostCell.node.active = !!cost
    labYes.string = text
    if (!cost) return
    yesCostCell.data = cost
    // The number stands right before the text; a cost without a number leaves the text alone.
    yesCostCell.labNum.string = `${costRecord(cost).num ?? ''}${text}`
  }

  private yesClick(): void {
    const notAgain = this.request?.notAgain
    if (this.yes.disabled) return
    // Stored only on yes: a tick followed by no is forgotten. From then on, MsgBoxMan.open runs
    // the yes callback of this key without showing the box.
    if (notAgain && this.check.isChecked) MsgBoxMan.getIns().notAgainDic[notAgain] = true
    this.answer('yesCallback')
  }

  /** The box is gone when the callback runs, so that this may ask the next question. */
  private answer(callback: 'yesCallback' | 'noCallback'): void {
    // Taken before emitClose, because onClose sets the field to null and the callback would be
    // lost.
    const { request } = this
    this.emitClose()
    request?.[callback]?.call(request.caller, request.args as never)
  }
}
