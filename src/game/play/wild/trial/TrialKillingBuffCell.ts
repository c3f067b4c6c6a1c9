/*
 * Writes one line of the chosen buffs: the id leads to the template row, which gives the name and
 * a sentence about the effect.
 */
import type { Label } from '#engine'
import { TplType } from '#game/base/tpl/TplType'
import { riseIn } from '#game/base/ui/comp/entrance'
import { ListCell } from '#game/base/ui/comp/ListCell'
import { AttrTool } from '#game/base/util/tool/AttrTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'

/** A buff by its id. */
export class TrialKillingBuffCell extends ListCell<number> {
  name1!: Label
  tip!: Label

  override updateData(): void {
    const row = Game.tpl.getInfo(TplType.TrialBuffSet, this.data)
    // Only the first attribute goes into the sentence, while the cell of the buff choice has a
    // label for each. A missing row or a buff without attributes leaves both texts harmlessly
    // short, the tip being empty.
    const [attr] = AttrTool.splitStr2Arr(row?.att)
    this.name1.string = LangTool.getStr(row?.name ?? '')
    this.tip.string = attr
      ? LangTool.getStr('全体食灵{s0}增加{s1}', [
          AttrTool.getTypeStr(attr.type),
          AttrTool.getValueStr(attr.type, attr.value),
        ])
      : ''
  }

  override appear(delay: number): void {
    riseIn(this, delay)
  }
}
