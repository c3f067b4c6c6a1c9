/*
 * Lists the attributes of the level group, one line of text each. Opening reads the rows and hands
 * them to the list, and each cell turns its raw string into a name with a value.
 */
import type { Label } from '#engine'
import { LEVEL_ATTRS } from '#game/base/rules/badge'
import { TplType } from '#game/base/tpl/TplType'
import type { FullList } from '#game/base/ui/comp/FullList'
import { ListCell } from '#game/base/ui/comp/ListCell'
import { UIView } from '#game/base/ui/UIView'
import { AttrTool } from '#game/base/util/tool/AttrTool'
import { Game } from '#game/Game'

export class BadgeAttrPreviewView extends UIView {
  con!: FullList<{ attr: string }>

  override onOpen(): void {
    const rows = Game.tpl.getInfo(TplType.BadgeAtt, null, { group: LEVEL_ATTRS })
    // A row without an attribute becomes an empty string, so the cell has a string to split.
    this.con.datas = rows.map(({ attr }) => ({ attr: attr ?? '' }))
  }
}

export class BadgeAttrPreviewCell extends ListCell<{ attr: string }> {
  st!: Label

  override updateData(): void {
    this.st.string = AttrTool.toNameValueStr(AttrTool.splitStr(this.data.attr))
  }
}
