/*
 * Fills one list row from an item record, taking the icon from the Wealth table by tid and the
 * amount from num.
 */
import type { Label } from '#engine'
import type { ItemRecord } from '#game/base/data/bag/records'
import { TplType } from '#game/base/tpl/TplType'
import { ListCell } from '#game/base/ui/comp/ListCell'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { Game } from '#game/Game'

/** What waiting brings in a minute of one currency. */
export class ZhuXianHangCell extends ListCell<ItemRecord> {
  icon!: NativeImg
  labNum!: Label

  override updateData(): void {
    const { tid, num } = this.data
    const icon = Game.tpl.getInfo(TplType.Wealth, tid)?.icon
    // No Wealth row, or a row without an icon, empties the url, so an earlier picture doesn't
    // stay.
    this.icon.url = icon ? ItemTool.autoSmallItemIcon(`img/icon/item${icon}`) : ''
    this.labNum.string = `${num}/min`
  }
}
