/*
 * Lists the buff groups it is opened with, or shows the `none` node instead when the array is
 * empty.
 */
import type { Node } from '#engine'
import type { FullList } from '#game/base/ui/comp/FullList'
import { UIView } from '#game/base/ui/UIView'
import { UITool } from '#game/base/util/tool/UITool'
import type { BuffGroup } from '../fighters'

export class BattleBuffOneView extends UIView<{ arr: BuffGroup[] }> {
  list!: FullList<BuffGroup>
  none!: Node

  override onOpen({ arr }: { arr: BuffGroup[] }): void {
    this.list.datas = arr
    this.none.active = !arr.length
    // Comes last, after `none` has been switched.
    UITool.updateLayout(this.node)
  }
}
