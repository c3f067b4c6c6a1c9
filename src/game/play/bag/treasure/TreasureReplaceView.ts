/*
 * Puts a hero, the treasure it would give up and the one it would get into three grids, and waits
 * for a choice. Cancelling just closes the window. Confirming closes the window of
 * TreasureChangeMan, sends the request through giveTo, and then closes this one.
 */
import type { Node } from '#engine'
import type { HeroData } from '#game/base/data/bag/HeroData'
import type { TreasureData } from '#game/base/data/bag/items'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import { GridTool } from '#game/base/util/grid/GridTool'
import { TreasureChangeMan } from './TreasureChangeMan'
import { giveTo } from './treasures'

interface Replacement {
  heroData: HeroData
  oldTreasureData: TreasureData
  newTreasureData: TreasureData
}

export class TreasureReplaceView extends UIView<Replacement> {
  hero!: Node
  treaLeft!: Node
  treaRight!: Node
  cancel!: Node
  determine!: Node
  private args!: Replacement

  override getActions(): ClickActions {
    return [
      [this.cancel, () => this.emitClose()],
      [this.determine, () => this.confirm()],
    ]
  }

  override onOpen(args: Replacement): void {
    this.args = args
    GridTool.addItemGrid(args.heroData, this.hero)
    GridTool.addItemGrid(args.oldTreasureData, this.treaLeft)
    GridTool.addItemGrid(args.newTreasureData, this.treaRight)
  }

  /**
   * The old treasure isn't mentioned in the request; it serves the display alone.
   */
  private confirm(): void {
    const { heroData, newTreasureData } = this.args
    TreasureChangeMan.getIns().close()
    giveTo(heroData, newTreasureData)
    this.emitClose()
  }
}
