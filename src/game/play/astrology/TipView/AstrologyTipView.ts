/*
 * Fills a window with a board's rules and the chance of each prize group. The wish on the last
 * board decides which weight column counts, and the chances are worked out from that column's sum.
 */
import type { Label, Node, RichText } from '#engine'
import { TplType } from '#game/base/tpl/TplType'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'

/** By board: its rules, and what the chances are headed with. */
const boards = [
  { rules: 750128, title: '【占星概率】' },
  { rules: 750129, title: '【高级占星概率】' },
] as const
/** The numbers of the slots that hold the wishes. */
const wishSlots: Readonly<Record<number, number>> = { 1: 8, 2: 18 }
const FOUR_CAMPS = 4

/** The rules of a board, and how likely its prizes are. */
export class AstrologyTipView extends UIView<number> {
  label1!: RichText
  label2!: Label
  label3!: Label
  type!: Label
  btnClose!: Node

  override getActions(): ClickActions {
    return [[this.btnClose, () => this.emitClose()]]
  }

  override onOpen(index: number): void {
    const board = Game.play.astrology.lastBoard
    const wish = board?.rewards[wishSlots[board.mallId]!]?.reward.items[0]
    // The weight column hangs on the wish, so without one no text is set.
    if (!wish) return
    const { rules, title } = boards[index]!
    const { camp } = ItemTool.getData(wish).tpl as { camp?: number | null }
    // A wish without a camp counts as 0 and takes weight1, as camp 4 does; camp 5 takes weight2.
    const column = (camp ?? 0) <= FOUR_CAMPS ? 'weight1' : 'weight2'
    // The index starts at 0 and shopid at 1.
    const rows = Game.tpl.getInfo(TplType.AstrologyGrouping, null, { shopid: index + 1 })
    const total = rows.reduce((sum, row) => sum + row[column], 0)
    this.label1.string = LangTool.getStr(rules)
    this.type.string = title
    this.label2.string = rows.map(row => `${LangTool.getStr(row.type)}\n`).join('')
    // Weights 1 and 3 give 25.00% and 75.00%. Each row is rounded alone, so three equal weights
    // show 33.33% each.
    this.label3.string = rows.map(row => `${((row[column] / total) * 100).toFixed(2)}%\n`).join('')
  }
}
