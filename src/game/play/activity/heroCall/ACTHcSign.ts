import { Component, type Label, type Node } from '#engine'
import type { MissionEntry } from '#game/base/data/activity/ACTTaskData'

/** A step of the ladder on the strip below it. */
export class ACTHcSign extends Component {
  labLevel!: Label
  got!: Node
  open!: Node
  /** Its page is shown. */
  light!: Node
  /** The way to the next step, and its fill. */
  progress!: Node
  mask!: Node

  show({ data, value, rewardGot }: MissionEntry, isLast: boolean): void {
    this.labLevel.string = String(data.level)
    this.got.active = rewardGot
    this.open.active = !rewardGot
    this.progress.active = !isLast
    this.mask.active = value >= data.target
  }
}
