/*
 * Shows what the tree yields at each level, one cell per row of the hang-up table. Each cell
 * splits its row's reward text into items and fills an inner list with them.
 */
import type { Label } from '#engine'
import type { ItemRecord } from '#game/base/data/bag/records'
import type { TplRow } from '#game/base/tpl/rows'
import { TplType } from '#game/base/tpl/TplType'
import type { List } from '#game/base/ui/comp/List'
import type { ListAutoCenter } from '#game/base/ui/comp/ListAutoCenter'
import { ListCell } from '#game/base/ui/comp/ListCell'
import { UIView } from '#game/base/ui/UIView'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'

type Row = TplRow<typeof TplType.TreeHangUp>

export class DropPreviewView extends UIView {
  list!: List<Row>

  override onOpen(): void {
    // Levels without a reward have nothing to preview and are left out.
    this.list.datas = Game.tpl.getInfo(TplType.TreeHangUp).filter(({ rewardID }) => rewardID)
    this.list.scrollTo(0)
  }
}

export class DropPreviewCell extends ListCell<Row> {
  title!: Label
  list!: List<ItemRecord>
  center!: ListAutoCenter

  override updateData(): void {
    const { id, rewardID } = this.data
    // At tree level 3 the row with id 3 is titled as the current drop, while row 4 is titled with
    // its level.
    const current = id === Game.data.resonateTreeData.getTreeLv()
    this.title.string = current ? '【当前掉落】' : LangTool.getStr('【世界之树{s0}级】', [id])
    const items = ItemTool.splitStr2Arr(rewardID)
    this.center.updateLength(items.length)
    this.list.datas = items
    this.list.scrollTo(0)
  }
}
