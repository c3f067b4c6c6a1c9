import { Component, type Node, TouchType } from '#engine'
import { TplType } from '#game/base/tpl/TplType'
import type { Tab } from '#game/base/ui/comp/Tab'
import { UIEventType } from '#game/base/ui/UIDef'
import type { Handler } from '#game/base/util/Handler'
import { Game } from '#game/Game'
import type { FurTab } from './FurTab'

/** Lets the player choose furniture by the job and the camp that it serves, and by its place; 0 is all. */
export class FurFilter extends Component {
  /** Run with job and camp. */
  selectHandler: Handler<[job: number, camp: number]> | null = null
  /** Run when the filter unfolded or folded. */
  foldHandler: Handler | null = null
  tabJob!: Tab
  tabCamp!: Tab
  tabType!: FurTab
  fold!: Node
  up!: Node
  down!: Node
  private unfolded = false

  get job(): number {
    return this.tabJob.selectIndex
  }

  get camp(): number {
    return this.tabCamp.selectIndex
  }

  get posType(): number {
    return this.tabType.selectIndex
  }

  get showAll(): boolean {
    return this.unfolded
  }
  set showAll(unfolded: boolean) {
    if (unfolded === this.unfolded) return
    this.unfolded = unfolded
    this.showFold()
    this.foldHandler?.run()
  }

  onLoad(): void {
    for (const { node } of [this.tabJob, this.tabCamp, this.tabType])
      node.on(UIEventType.UISelectChange, this.report, this)
    this.up.on(TouchType.End, () => void (this.showAll = true))
    this.down.on(TouchType.End, () => void (this.showAll = false))
    this.showFold()
  }

  reset(): void {
    this.showAll = false
    this.superReset()
    this.tabType.superSelect(0)
    this.report()
  }

  /** Any job and camp, without telling anybody. */
  superReset(): void {
    this.tabJob.superSelect(0)
    this.tabCamp.superSelect(0)
  }

  /** Offers the places of one region. */
  resetType(region: number): void {
    const places = Game.tpl.getInfo(TplType.FurFilter, null, { region }).map(({ id }) => id)
    for (let place = 1; place < this.tabType.length; place++) this.tabType.activeCell(place, places.includes(place))
  }

  /** Whether a piece passes by job and camp. */
  passes({ job, camp }: { job?: number; camp?: number }): boolean {
    return (!this.job || job === this.job) && (!this.camp || camp === this.camp)
  }

  private report(): void {
    this.selectHandler?.run(this.job, this.camp)
  }

  private showFold(): void {
    this.fold.active = this.unfolded
    this.up.active = !this.unfolded
  }
}
