/*
 * Shows the icon and name of the honour it is opened with, looked up in the table by tid.
 */
import type { Label } from '#engine'
import type { OwnedDecoration } from '#game/base/data/decorate/records'
import { TplType } from '#game/base/tpl/TplType'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'
import { UIView } from '#game/base/ui/UIView'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'

export class HonourGetView extends UIView<OwnedDecoration> {
  icon!: NativeImg
  labName!: Label

  override onOpen({ tid }: OwnedDecoration): void {
    const row = Game.tpl.getInfo(TplType.Honor, tid)
    // A tid without a row hides the icon and empties the name, rather than failing on the missing
    // row.
    this.icon.node.active = !!row
    this.labName.string = row ? LangTool.getStr(row.name) : ''
    if (row) this.icon.url = `img/icon/${row.icon}`
  }
}
