import type { Label } from '#engine'
import type { DailyCopyFunRow } from '#game/base/data/dailyCopy/rows'
import { TabCell1 } from '#game/base/ui/comp/TabCell'
import { LangTool } from '#game/base/util/tool/LangTool'

/** The tab of a dungeon. */
export class DailyCopyTabCell extends TabCell1<DailyCopyFunRow> {
  /** One on each of the tab's two looks. */
  names!: Label[]

  override updateData(): void {
    for (const label of this.names) label.string = LangTool.getStr(this.data.name)
  }
}
