import type { FullList } from '#game/base/ui/comp/FullList'
import { UIView } from '#game/base/ui/UIView'
import { UITool } from '#game/base/util/tool/UITool'
import type { BuffGroup } from '../fighters'

export class BattleBuffOneView extends UIView<{ arr: BuffGroup[] }> {
  list!: FullList<BuffGroup>

  override onOpen({ arr }: { arr: BuffGroup[] }): void {
    this.list.datas = arr
    UITool.updateLayout(this.node)
  }
}
