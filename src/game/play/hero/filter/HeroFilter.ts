import { Component, type Layout, type Node, TouchType } from '#engine'
import type { Tab } from '#game/base/ui/comp/Tab'
import { UIEventType } from '#game/base/ui/UIDef'
import type { Handler } from '#game/base/util/Handler'
import { MusicTool, soundType } from '#game/base/util/MusicTool'

/**
 * Lets the player choose heroes by job, kind of damage and camp; 0 is all of them. It only keeps the choice: its owner
 * filters. Owners call `reset` to begin anew with each opening.
 */
export class HeroFilter extends Component {
  /** Run with job, damage and camp. */
  selectHandler: Handler<[job: number, damage: number, camp: number]> | null = null
  /** Run when the filter unfolded or folded. */
  foldHandler: Handler | null = null
  /** Unfolds upwards. */
  direct = true
  /** Behind the rows while they are unfolded. */
  fold!: Node
  bg!: Node
  filterBar!: Node
  up: Node | null = null
  down!: Node
  tabJob!: Tab
  tabDamage!: Tab
  tabCamp!: Tab
  filterContainer!: Node
  tabContainer!: Layout
  private unfolded = false

  get job(): number {
    return this.tabJob.selectIndex
  }

  get damage(): number {
    return this.tabDamage.selectIndex
  }

  get camp(): number {
    return this.tabCamp.selectIndex
  }

  get showAll(): boolean {
    return this.unfolded
  }
  set showAll(unfolded: boolean) {
    if (unfolded === this.unfolded) return
    this.unfolded = unfolded
    this.updateFold()
  }

  onLoad(): void {
    for (const row of this.rows) {
      if (!row.isSelectValid()) row.superSelect(0)
      row.node.on(UIEventType.UISelectChange, this.onSelect, this)
    }
    this.up?.on(TouchType.End, () => this.turn(true))
    for (const node of [this.down, this.filterBar, this.bg]) node.on(TouchType.End, () => this.turn(false))
    this.showFold()
  }

  /** The background mirrors; the rows turn their order, so that the camps always stand at the place of the filter. */
  onEnable(): void {
    const { filterContainer, tabContainer, node, direct } = this
    const edge = ((direct ? -1 : 1) * node.height) / 2
    filterContainer.scaleY = direct ? 1 : -1
    filterContainer.y = edge
    tabContainer.direction = direct ? 'reverse' : 'forward'
    tabContainer.node.anchorY = direct ? 0 : 1
    tabContainer.node.y = edge
  }

  /** Folds, and chooses everything. */
  reset(): void {
    this.unfolded = false
    this.updateFold()
    for (const row of this.rows) row.superSelect(0)
    this.onSelect()
  }

  /** Offers only those camps; a list that begins with 0 offers all. */
  setCampFilter(camps: readonly number[]): void {
    for (let camp = 1; camp < this.tabCamp.length; camp++)
      this.tabCamp.activeCell(camp, camps[0] === 0 || camps.includes(camp))
  }

  private get rows(): Tab[] {
    return [this.tabJob, this.tabDamage, this.tabCamp]
  }

  private onSelect(): void {
    this.selectHandler?.run(this.job, this.damage, this.camp)
  }

  private turn(unfolded: boolean): void {
    MusicTool.playSound(soundType.btn_base)
    this.showAll = unfolded
  }

  private updateFold(): void {
    this.showFold()
    this.foldHandler?.run()
  }

  private showFold(): void {
    const { fold, tabJob, tabDamage, filterBar, up, unfolded } = this
    for (const node of [fold, tabJob.node, tabDamage.node, filterBar]) node.active = unfolded
    if (up) up.active = !unfolded
  }
}

/** Stands at the upper edge of a list. */
export class HeroFilterDown extends HeroFilter {
  override direct = false
}
