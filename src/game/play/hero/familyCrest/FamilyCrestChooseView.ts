/*
 * Lists the heroes and props that can pay for a crest's next level and lets the player tick them
 * singly or fill up at once. Each tick is kept twice: as `isMask` on the row, for the display, and
 * in `selectedData` of the shared crest data, which the crest view reads for its count and its
 * request. Both have to change together. Closing therefore confirms nothing; it only leaves the
 * picks where they are.
 */
import type { Label, Node } from '#engine'
import type { ItemRecord } from '#game/base/data/bag/records'
import type { List } from '#game/base/ui/comp/List'
import { ListCell } from '#game/base/ui/comp/ListCell'
import { UIEventType } from '#game/base/ui/UIDef'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import { MusicTool, soundType } from '#game/base/util/MusicTool'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { Game } from '#game/Game'
import { GetWayMan } from '#game/play/bag/getWay/GetWayMan'
import { byWorth, type Payer, showPayer } from '../upStar/candidates'

export interface CrestChooseArgs {
  /** A prop stands here once for each piece. */
  data: readonly Payer[]
  /** Its `num` is how many are needed. */
  costItem: ItemRecord
}

interface Candidate {
  heroData: Payer
  getWay: false
  /** Picked. */
  isMask: boolean
}

/** The last one only leads to where more can be found. */
export type CrestChoice = Candidate | { costItem: ItemRecord; getWay: true }

/** Who helps a crest to its next level. What is picked here counts at once. */
export class FamilyCrestChooseView extends UIView<CrestChooseArgs> {
  List!: List<CrestChoice>
  labNum!: Label
  /** Nobody fits. */
  none!: Node
  yes!: Node
  all!: Node
  private args!: CrestChooseArgs
  private candidates: Candidate[] = []

  override getActions(): ClickActions {
    return [
      [this.yes, () => this.emitClose()],
      [this.all, () => this.putIn()],
    ]
  }

  override onInit(): void {
    this.List.node.on(UIEventType.UICellClick, this.touch, this)
  }

  override onOpen(args: CrestChooseArgs): void {
    this.args = args
    // A fresh array, so taking entries out of it below leaves the shared selection alone.
    const picked = this.selected.map(({ heroData }) => heroData)
    const candidates = args.data.map((heroData): Candidate => {
      const index = picked.indexOf(heroData)
      // Each pick marks one row only. If the same prop stands here three times and was picked
      // twice, the first two rows use up both picks and the third stays unmarked.
      if (index >= 0) picked.splice(index, 1)
      return { heroData, getWay: false, isMask: index >= 0 }
    })
    const order = byWorth(args.costItem)
    this.candidates = candidates.sort((a, b) => order(a.heroData, b.heroData))
    // The rows are the same objects as in `candidates`, so a tick set through the list is also
    // counted by `getNum`. The extra row comes last and has no `isMask`.
    this.List.datas = [...this.candidates, { costItem: args.costItem, getWay: true }]
    this.none.active = !candidates.length
    this.showNum()
  }

  /**
   * Read anew each time, because `putIn` replaces the whole array.
   */
  private get selected() {
    return Game.data.familyCrestData.selectedData
  }

  private get needed(): number {
    return this.args.costItem.num ?? 0
  }

  private getNum(): number {
    return this.candidates.filter(({ isMask }) => isMask).length
  }

  private showNum(): void {
    this.labNum.string = `${this.getNum()}/${this.needed}`
  }

  private findMore(): void {
    GetWayMan.getIns().open(ItemTool.getData(this.args.costItem))
  }

  private touch(index: number): void {
    MusicTool.playSound(soundType.btn_base)
    const choice = this.List.datas[index]
    if (!choice) return
    if (choice.getWay) {
      this.findMore()
      return
    }
    // The limit stops only new picks; a picked row can still be released when the number is full.
    if (!choice.isMask && this.getNum() >= this.needed) {
      Game.play.notice.showToast({ text: '选择数量已满' })
      return
    }
    choice.isMask = !choice.isMask
    if (choice.isMask) this.selected.push({ heroData: choice.heroData })
    else {
      // Pieces of one prop may be the same object, so the first match is removed; which of them
      // goes makes no difference to the count.
      const place = this.selected.findIndex(({ heroData }) => heroData === choice.heroData)
      if (place >= 0) this.selected.splice(place, 1)
    }
    this.List.getCell(index)?.updateData()
    this.showNum()
  }

  /** Fills up from the top of the list. */
  private putIn(): void {
    const { candidates, needed } = this
    // Too few to fill the need: the earlier picks stay as they are and the player is led to where
    // more can be found.
    if (candidates.length < needed) {
      this.findMore()
      return
    }
    // Overwrites picks made by hand. With 2 needed and 5 candidates, rows 0 and 1 end up ticked
    // and a tick on row 4 is lost; the selection below takes the same first 2.
    candidates.forEach((candidate, index) => void (candidate.isMask = index < needed))
    Game.data.familyCrestData.selectedData = candidates.slice(0, needed).map(({ heroData }) => ({ heroData }))
    this.List.map(cell => cell.updateData())
    this.showNum()
  }
}

export class FamilyCrestChooseCell extends ListCell<CrestChoice> {
  ctn!: Node
  /** Ticks who is picked. */
  mask!: Node

  /**
   * The row that leads elsewhere shows neither hero nor tick. `isMask` may be read only after
   * `getWay` has ruled that row out.
   */
  override updateData(): void {
    const choice = this.data
    this.ctn.active = !choice.getWay
    this.mask.active = !choice.getWay && choice.isMask
    if (!choice.getWay) showPayer(choice.heroData, this.ctn)
  }
}
