import { Component, type Label, type Node, TouchType } from '#engine'
import { FurnitureData } from '#game/base/data/bag/items'
import type { FurnitureRecord } from '#game/base/data/bag/records'
import type { List } from '#game/base/ui/comp/List'
import type { Tab } from '#game/base/ui/comp/Tab'
import { GridTool } from '#game/base/util/grid/GridTool'
import { Game } from '#game/Game'
import { FurStrengthenMan } from '../FurStrengthen/FurStrengthenMan'
import { regionOf } from '../rooms'
import type { FurFilter } from '../roomTool/FurFilter'
import type { FreePiece } from './FurCell'

/** What can stand in a place of the chosen room, beside what stands there now. */
export class FurnitureShelf extends Component {
  /** Rises when the shelf is opened. */
  sliding!: Node
  bagTab!: Tab
  furFilter!: FurFilter
  FurList!: List<FreePiece>
  /** Nothing fits. */
  none!: Node
  /** What stands in the place. */
  placed!: Node
  ctn!: Node
  /** What to do while nothing stands there. */
  labVacant!: Label
  btnTake!: Node
  btnUp!: Node
  /** Run with the place and what comes there; without a piece the place is cleared. */
  putHandler: ((place: number, uid?: string) => void) | null = null
  private piece: FurnitureData | null = null

  onLoad(): void {
    this.btnTake.on(TouchType.End, () => this.piece && this.putHandler?.(this.piece.tpl.posId!))
    this.btnUp.on(TouchType.End, () => this.piece && FurStrengthenMan.getIns().open({ furData: this.piece }))
  }

  /** Marks a place and its region; place 0 is all of the region that is shown. */
  choose(place: number): void {
    if (place) this.bagTab.superSelect(regionOf(place))
    this.furFilter.resetType(this.bagTab.selectIndex + 1)
    this.furFilter.tabType.superSelect(place)
  }

  list(place: number, chosen: boolean, piece?: FurnitureRecord): void {
    const region = this.bagTab.selectIndex
    const fits = ({ posId }: FurnitureData['tpl']) => (place ? posId === place : regionOf(posId ?? 0) === region)
    const put = (fur: FurnitureData) => this.putHandler?.(fur.tpl.posId!, fur.uid)
    const free = Game.data.bag.furniture.list.filter(fur => fits(fur.tpl) && this.furFilter.passes(fur))
    this.FurList.datas = free.map(fur => ({ fur, put }))
    this.none.active = !free.length
    this.piece = piece ? new FurnitureData(piece) : null
    this.placed.active = !!piece
    this.labVacant.string = piece ? '' : chosen && place ? '这里还空着' : '点房间里的虚线框选个位置'
    if (this.piece) GridTool.addItemGrid(this.piece, this.ctn)
  }
}
