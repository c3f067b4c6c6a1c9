/*
 * Keeps a chosen number and shows it on a slider, a progress bar and a text. DataInit sets the
 * limits and the listener; after that a slide or a button touch works out a new number from the
 * current state. Each of these ways ends in pick, which stores the number, shows it and reports
 * it.
 */
import { Component, type Label, type Node, type Slider, TouchType } from '#engine'

type Changed = (now: number, max: number) => void

export interface Quantity {
  callBack?: Changed | null
  caller?: object | null
  /** 1 when absent. */
  minNum?: number | null
  nowNum: number
  maxNum: number
}

/** Picks a quantity by a slider and by buttons for less, more and all. */
export class SubAndAdd extends Component {
  slider!: Slider
  num!: Label
  addbtn!: Node
  reducebtn!: Node
  maxbtn!: Node
  progress!: Component & { progress: number }
  private min = 1
  private now = 1
  private max = 1
  private callBack: Changed | null = null
  private caller: object | null = null

  get nowNum(): number {
    return this.now
  }
  get maxNum(): number {
    return this.max
  }

  start(): void {
    this.slider.node.on('slide', this.onSlide, this)
    this.addbtn.on(TouchType.End, this.onAdd, this)
    this.reducebtn.on(TouchType.End, this.onReduce, this)
    this.maxbtn.on(TouchType.End, this.onMax, this)
  }

  /** The callback hears every change, this one too. */
  DataInit({ callBack = null, caller = null, minNum, nowNum, maxNum }: Quantity): void {
    // The listener and the limits come before pick, which calls the one and divides by the other.
    this.callBack = callBack
    this.caller = caller
    this.min = minNum ?? 1
    this.max = maxNum
    this.pick(nowNum)
  }

  private onSlide(): void {
    // The share is taken of max, not of the span above min: with min 1 and max 20, a slider at
    // 0.52 gives 10.4 and so 10, while one at 0 gives 0 and is raised to 1.
    this.pick(Math.max(this.min, Math.round(this.slider.progress * this.max)))
  }

  private onAdd(): void {
    if (this.now < this.max) this.pick(this.now + 1)
  }

  private onReduce(): void {
    if (this.now > this.min) this.pick(this.now - 1)
  }

  private onMax(): void {
    if (this.max > 0) this.pick(this.max)
  }

  private pick(num: number): void {
    this.now = num
    // Writing the share back moves the slider to the place of the whole number, 0.5 for 10 of 20.
    // A max of 0 has no share to work out, so it counts as 0.
    this.slider.progress = this.max > 0 ? num / this.max : 0
    this.progress.progress = this.slider.progress
    this.num.string = `${num}/${this.max}`
    this.callBack?.call(this.caller, num, this.max)
  }
}
