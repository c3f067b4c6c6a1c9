/*
 * Previews the results named in a fragment's showItem. A fragment with a uid can go on from here
 * to the window for choosing a result; for one without, the button only closes the preview.
 */
import type { Label } from '#engine'
import type { FragData } from '#game/base/data/bag/items'
import type { List } from '#game/base/ui/comp/List'
import type { ListAutoCenter } from '#game/base/ui/comp/ListAutoCenter'
import type { ScaleBtn } from '#game/base/ui/comp/ScaleBtn'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import type { Shown } from '#game/base/util/grid/GridTool'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { FragGiftZxMan } from './FragGiftZxMan'

export class FragGiftViewView extends UIView<FragData> {
  labTitle!: Label
  list!: List<Shown>
  autoCenter!: ListAutoCenter
  btnSure!: ScaleBtn
  btnMerge!: ScaleBtn
  private frag!: FragData

  override getActions(): ClickActions {
    return [
      [this.btnSure, () => this.emitClose()],
      [this.btnMerge, () => this.goMerge()],
    ]
  }

  override onOpen(frag: FragData): void {
    this.frag = frag
    this.labTitle.string = LangTool.getStr(frag.name)
    const results = ItemTool.splitStr2Arr(frag.tpl.showItem)
    // The centring gets the number of results before the list gets its data.
    this.autoCenter.updateLength(results.length)
    this.list.datas = results
    this.list.scrollTo(0)
    // The two conditions are opposites, so exactly one button shows.
    this.btnMerge.node.active = !!frag.uid
    this.btnSure.node.active = !frag.uid
  }

  /**
   * Hands over the fragment that onOpen stored, then closes the preview.
   */
  private goMerge(): void {
    FragGiftZxMan.getIns().open({ fragData: this.frag })
    this.emitClose()
  }
}
