/*
 * Lists prizes that the caller hands over as a name and a reward string, under a title of the
 * caller's choice. placePrizes turns rows of places into such prizes: begin 1 and end 1 name the
 * single place 1, begin 2 and end 3 the span 2-3, and begin 4 without an end everything from place
 * 4 on.
 */
import type { Label, Node } from '#engine'
import type { ItemRecord } from '#game/base/data/bag/records'
import type { PlaceRow } from '#game/base/data/rows/places'
import { riseIn } from '#game/base/ui/comp/entrance'
import type { FullList } from '#game/base/ui/comp/FullList'
import type { List } from '#game/base/ui/comp/List'
import { ListCell } from '#game/base/ui/comp/ListCell'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { LangTool } from '#game/base/util/tool/LangTool'

export interface Prize {
  name: string
  reward: string
}

export class SportsPrizeCell extends ListCell<Prize> {
  labName!: Label
  items!: FullList<ItemRecord>

  override updateData(): void {
    this.labName.string = this.data.name
    // The reward stays a string until a cell shows it; here it becomes the records that the inner
    // list takes.
    this.items.datas = ItemTool.splitStr2Arr(this.data.reward)
  }

  override appear(delay: number): void {
    riseIn(this, delay)
  }
}

export class SportsPrizeView extends UIView<{ title: string; prizes: readonly Prize[] }> {
  labTitle!: Label
  list!: List<Prize>
  btnClose!: Node

  override getActions(): ClickActions {
    return [[this.btnClose, () => this.emitClose()]]
  }

  override onOpen({ title, prizes }: { title: string; prizes: readonly Prize[] }): void {
    this.labTitle.string = title
    // A copy, since the caller's array is readonly and the list is given one of its own.
    this.list.datas = [...prizes]
    this.list.scrollTo(0)
    this.list.appearCell(0.03)
  }
}

/** Rewards by place, as prizes. */
export const placePrizes = (rows: readonly PlaceRow[]): Prize[] =>
  rows.map(({ begin, end, reward }) => ({
    name: LangTool.getStr(!end ? '第{s0}名起' : end === begin ? '第{s0}名' : '第{s0}-{s1}名', [begin, end ?? '']),
    reward,
  }))
