/*
 * Lists the player's own draws and those of everybody, each with a node that shows when its list
 * is empty. Both lists are read once, in onOpen, so records stored later show at the next opening.
 * The cells take their finished text from SpicesMakingData.
 */
import type { Node, RichText } from '#engine'
import type { WorkshopNews } from '#game/base/data/spices/SpicesMakingData'
import type { List } from '#game/base/ui/comp/List'
import { ListCell } from '#game/base/ui/comp/ListCell'
import { UIView } from '#game/base/ui/UIView'
import { Game } from '#game/Game'

export class SpicesMakingRecordMyCell extends ListCell<number> {
  st!: RichText

  override updateData(): void {
    this.st.string = Game.data.SpicesMaking.getMyLogSt(this.data)
  }
}

export class SpicesMakingRecordAllCell extends ListCell<WorkshopNews> {
  st!: RichText

  override updateData(): void {
    this.st.string = Game.data.SpicesMaking.getAllLogSt(this.data)
  }
}

/** What the player drew, and what everybody drew. */
export class SpicesMakingRecordView extends UIView {
  myList!: List<number>
  allList!: List<WorkshopNews>
  noneMine!: Node
  noneAll!: Node

  override onOpen(): void {
    const { data, logs } = Game.data.SpicesMaking
    // The player's logs may be missing from the server's data; that counts as no draws.
    const mine = data.logs ?? []
    this.myList.datas = mine
    this.allList.datas = logs
    this.noneMine.active = !mine.length
    this.noneAll.active = !logs.length
  }
}
