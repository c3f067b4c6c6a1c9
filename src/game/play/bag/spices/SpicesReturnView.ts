/*
 * Asks the player to agree to a feeding that overshoots the top level, and shows beforehand what
 * comes back. Agreeing runs the action handed in with the arguments; refusing just closes the
 * window, and nothing is sent.
 */
import type { Node } from '#engine'
import { SpicesData } from '#game/base/data/bag/SpicesData'
import { surplusReturns, washReturns } from '#game/base/rules/spices'
import type { FullList } from '#game/base/ui/comp/FullList'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import type { CellItem } from '#game/base/util/grid/ItemGridCell'
import { Game } from '#game/Game'
import type { Material } from '../materials'

export interface SpicesReturnArgs {
  /** Experience beyond the top level. */
  exp: number
  /** Who is fed, and with what. */
  spicesData: SpicesData
  data: readonly Material[]
  /** Does it. */
  cell(): void
}

export class SpicesReturnView extends UIView<SpicesReturnArgs> {
  lay!: FullList<CellItem | null>
  yes!: Node
  no!: Node
  private args!: SpicesReturnArgs

  override getActions(): ClickActions {
    return [
      [
        this.yes,
        () => {
          // The action runs before the window closes.
          this.args.cell()
          this.emitClose()
        },
      ],
      [this.no, () => this.emitClose()],
    ]
  }

  override onOpen(args: SpicesReturnArgs): void {
    this.args = args
    // Props drop out here, since washReturns is given spices alone; the surplus experience is
    // turned into returns separately.
    const eaten = args.data.flatMap(({ itemData }) => (itemData instanceof SpicesData ? itemData : []))
    this.lay.datas = [...washReturns(Game.tpl, eaten), ...surplusReturns(Game.tpl, args.exp)]
  }
}
