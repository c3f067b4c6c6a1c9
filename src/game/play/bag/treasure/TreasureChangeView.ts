/*
 * Lets the player pick a hero for a treasure and gives it on confirmation. Cells report taps to
 * the open view through its static `instance`; the view keeps the one choice both in `chosen` and
 * in the candidates' `select` flags, and redraws the cells. A hero that already holds another
 * treasure leads to the replace window instead.
 */
import { type Node, TouchType } from '#engine'
import type { HeroData } from '#game/base/data/bag/HeroData'
import type { TreasureData } from '#game/base/data/bag/items'
import type { List } from '#game/base/ui/comp/List'
import { ListCell } from '#game/base/ui/comp/ListCell'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import { GridTool } from '#game/base/util/grid/GridTool'
import { MusicTool } from '#game/base/util/MusicTool'
import { Game } from '#game/Game'
import { TreasureReplaceMan } from './TreasureReplaceMan'
import { giveTo, heldBy, mayHold, suits, treasureIcon } from './treasures'

interface Candidate {
  heroData: HeroData
  select: boolean
}

export class TreasureChangeCell extends ListCell<Candidate> {
  bornPos!: Node
  yesmask!: Node
  /** Over a hero that holds a treasure, with its picture. */
  mask!: Node
  treasureIcon!: NativeImg

  onLoad(): void {
    this.bornPos.on(TouchType.End, () => {
      MusicTool.playSound('btn_base')
      // The `?.` drops a tap that comes when no view is open.
      TreasureChangeView.instance?.touch(this.data)
    })
  }

  override updateData(): void {
    const { heroData, select } = this.data
    const held = heldBy(heroData)
    // The grid lies in `bornPos` and takes no touches itself, leaving the tap to the listener
    // there.
    GridTool.addItemGrid(heroData, this.bornPos).touchEnabled = false
    this.yesmask.active = select
    this.mask.active = !!held
    this.treasureIcon.node.active = !!held
    if (held) this.treasureIcon.url = treasureIcon(held)
  }
}

export class TreasureChangeView extends UIView<{ treasureData: TreasureData }> {
  /** While it is open. */
  static instance: TreasureChangeView | null = null
  list!: List<Candidate>
  none!: Node
  cancel!: Node
  determine!: Node
  private treasure!: TreasureData
  private chosen: HeroData | null = null

  override getActions(): ClickActions {
    return [
      [this.cancel, () => this.emitClose()],
      [this.determine, () => this.confirm()],
    ]
  }

  override onOpen({ treasureData }: { treasureData: TreasureData }): void {
    TreasureChangeView.instance = this
    this.treasure = treasureData
    // A choice from an earlier opening must not be confirmed for this treasure.
    this.chosen = null
    // Heroes that hold a treasure come first, and within both groups the higher template id. A
    // holder with id 5 thus stands before a hero with id 9 and empty hands.
    const heroes = Game.data.bag.hero.list
      .filter(hero => suits(treasureData, hero) && mayHold(hero))
      .sort((a, b) => Number(!!heldBy(b)) - Number(!!heldBy(a)) || b.tid - a.tid)
    this.list.datas = heroes.map(heroData => ({ heroData, select: false }))
    this.list.scrollTo(0)
    this.none.active = !heroes.length
  }

  override onClose(): void {
    TreasureChangeView.instance = null
  }

  /** Chooses a hero, or no longer; one that holds another treasure has to give it up first. */
  touch(touched: Candidate): void {
    const { heroData, select } = touched
    const oldTreasureData = heldBy(heroData)
    if (oldTreasureData) {
      // A hero that holds this very treasure is not asked, and the tap does nothing.
      if (oldTreasureData.uid !== this.treasure.uid)
        TreasureReplaceMan.getIns().open({ heroData, oldTreasureData, newTreasureData: this.treasure })
      return
    }
    // Leaves at most one candidate selected; a second tap on the same one clears it.
    for (const candidate of this.list.datas) candidate.select = candidate === touched && !select
    // `select` is the value from before the loop changed the flags, so true here means the hero
    // was just deselected.
    this.chosen = select ? null : heroData
    this.list.map(cell => cell.updateData())
  }

  private confirm(): void {
    // Without a choice the window stays open.
    if (!this.chosen) return
    giveTo(this.chosen, this.treasure)
    this.emitClose()
  }
}
