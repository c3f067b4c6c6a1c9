/*
 * Keeps its six distances in one object behind accessors. Single assignments, `setSpace` and
 * `setPadding` all pass through `setDistances`, which starts a new layout only if a value really
 * differs. A change of the node's size leads to the same layout.
 */
import { NodeEvent } from '#engine'
import type { AppearCell } from './AppearCell'
import { CellList } from './CellList'

const DISTANCES = { spaceX: 0, spaceY: 0, paddingLeft: 0, paddingRight: 0, paddingTop: 0, paddingBottom: 0 }
type Distances = typeof DISTANCES

/** A list that places its cells itself. */
export abstract class SpacedList<Cell extends AppearCell> extends CellList<Cell> {
  /** Between neighbouring cells. */
  declare spaceX: number
  declare spaceY: number
  declare paddingLeft: number
  declare paddingRight: number
  declare paddingTop: number
  declare paddingBottom: number
  /**
   * A copy for each list; with the shared object, spacing one list would change the others.
   */
  private distances = { ...DISTANCES }

  /**
   * The fields above are only declared, because real ones would be created on each instance and
   * hide these accessors.
   */
  static {
    for (const key of Object.keys(DISTANCES) as (keyof Distances)[])
      Object.defineProperty(SpacedList.prototype, key, {
        get(this: SpacedList<AppearCell>) {
          return this.distances[key]
        },
        set(this: SpacedList<AppearCell>, value: number) {
          this.setDistances({ [key]: value })
        },
      })
  }

  onLoad(): void {
    super.onLoad()
    this.node.on(NodeEvent.SizeChanged, this.onListSizeChanged, this)
  }

  setSpace(spaceX: number, spaceY: number): void {
    this.setDistances({ spaceX, spaceY })
  }

  /**
   * The four values go in as one change, so the layout runs once and not up to four times.
   */
  setPadding(paddingLeft: number, paddingRight: number, paddingTop: number, paddingBottom: number): void {
    this.setDistances({ paddingLeft, paddingRight, paddingTop, paddingBottom })
  }

  private setDistances(change: Partial<Distances>): void {
    const { distances } = this
    const keys = Object.keys(change) as (keyof Distances)[]
    if (keys.every(key => distances[key] === change[key])) return
    Object.assign(distances, change)
    this.respaced()
  }

  protected respaced(): void {
    this.updateLayout()
  }

  protected onListSizeChanged(): void {
    this.updateLayout()
  }

  /** Works out the places of all items; does nothing before the list has loaded and has items. */
  protected abstract updateLayout(): void
}
