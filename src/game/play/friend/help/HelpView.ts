import type { List } from '#game/base/ui/comp/List'
import { ListCell } from '#game/base/ui/comp/ListCell'
import { TabPanelView } from '#game/base/ui/comp/TabPanel'

const SAMPLES = 8

/** A hero that could be borrowed; it shows what its layout holds. */
export class HelpCell extends ListCell<number> {}

/** The heroes of friends that can be borrowed. Nobody lends any yet: samples hold their places. */
export class HelpView extends TabPanelView {
  list!: List<number>

  override onInit(): void {
    this.list.datas = Array.from({ length: SAMPLES }, (_, index) => index)
  }
}
