/*
 * Shows a crest's name, its old and new level, and how far each attribute rose. The old values are
 * not sent: they are worked back from the current sums, so the crest data must already hold the
 * step when this opens.
 */
import type { Label } from '#engine'
import { chargesOf, crestStep } from '#game/base/rules/crest'
import type { FullList } from '#game/base/ui/comp/FullList'
import { UIView } from '#game/base/ui/UIView'
import type { AttrStep } from '#game/base/util/cell/AttrCell'
import { AttrTool } from '#game/base/util/tool/AttrTool'
import { Game } from '#game/Game'
import { getNameAndColor } from './crestLook'
import type { CrestStep } from './messages'

/** A crest passed a level with a hero's help. */
export class FamilyCrestUpLvView extends UIView<CrestStep> {
  labName!: Label
  oldLevel!: Label
  newLevel!: Label
  attrs!: FullList<AttrStep>

  override onOpen({ type, oldLevel, newLevel }: CrestStep): void {
    const { name, color } = getNameAndColor(type)
    this.labName.string = name
    this.labName.node.color = color
    this.oldLevel.string = String(oldLevel)
    this.newLevel.string = String(newLevel)
    // Looked up by the old level, as that row describes the step just passed.
    const row = crestStep(Game.tpl, { type, level: oldLevel })
    if (!row) return
    const sum = AttrTool.attrArr2Dic(Game.data.familyCrestData.getFamilyCrestAllAtt(type))
    this.attrs.datas = AttrTool.splitStr2Arr(row.upAtt as string).map(attr => {
      const next = sum[attr.type] ?? 0
      // The sum now, less what the passed row gave over its charges. With a sum of 120, 5 for each
      // charge and 10 charges, it shows 70 rising to 120.
      return { type: attr.type, value: next - attr.value * chargesOf(row), next }
    })
  }
}
