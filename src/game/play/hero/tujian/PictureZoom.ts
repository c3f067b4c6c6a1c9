import { Component, type Node, type Slider, type TouchEvent, TouchType } from '#engine'
import { placeOf } from './place'

const STEP = 0.1

/** Lets the player turn a large picture this way and that: fingers drag and pinch it, a slider and two buttons size it. */
export class PictureZoom extends Component {
  minScale = 0.6
  maxScale = 1.2
  roleImg!: Node
  /** Feels the fingers, and stays over the picture. */
  roleClick!: Node
  slider!: Slider
  btnAdd!: Node
  btnRemove!: Node
  /** Run when a finger leaves the picture. */
  tapped?: () => void
  private curScale = 1
  /** Distance of the fingers when the pinch began; -1: none. */
  private pinchFrom = -1
  private pinchScale = 0.8
  /** One finger drags again once all have left. */
  private scaling = false
  private rawX = 0
  private rawY = 0
  private clickRawX = 0
  private clickRawY = 0

  onLoad(): void {
    const { roleClick, slider } = this
    roleClick.on(TouchType.Move, this.moved, this)
    roleClick.on(TouchType.End, this.released, this)
    roleClick.on(TouchType.Cancel, this.rest, this)
    slider.node.on('slide', () => this.resize(this.minScale + (this.maxScale - this.minScale) * slider.progress))
    this.btnAdd.on(TouchType.End, () => this.resize(this.curScale + STEP))
    this.btnRemove.on(TouchType.End, () => this.resize(this.curScale - STEP))
  }

  /** Puts a new picture where its row says. */
  placeAt(offset: string | null | undefined): void {
    const { x, y } = placeOf(offset)
    this.roleImg.setPosition(x, y)
    this.roleClick.setPosition(0, 0)
    this.rest()
  }

  resize(scale: number): void {
    this.curScale = Math.min(this.maxScale, Math.max(this.minScale, scale))
    this.roleImg.scale = this.curScale
    this.slider.progress = (this.curScale - this.minScale) / (this.maxScale - this.minScale)
  }

  private moved({ touches, location, startLocation }: TouchEvent): void {
    const [a, b] = touches
    if (a && b) {
      const apart = Math.hypot(a.x - b.x, a.y - b.y)
      if (this.pinchFrom < 0) {
        this.pinchFrom = Math.max(1, apart)
        this.pinchScale = this.curScale
      }
      this.scaling = true
      this.resize((this.pinchScale * apart) / this.pinchFrom)
      return
    }
    if (this.scaling) return
    const [dx, dy] = [location.x - startLocation.x, location.y - startLocation.y]
    this.roleImg.setPosition(this.rawX + dx, this.rawY + dy)
    this.roleClick.setPosition(this.clickRawX + dx, this.clickRawY + dy)
  }

  private released(): void {
    this.rest()
    this.tapped?.()
  }

  /** The next drag begins where things are now. */
  private rest(): void {
    this.pinchFrom = -1
    this.scaling = false
    this.rawX = this.roleImg.x
    this.rawY = this.roleImg.y
    this.clickRawX = this.roleClick.x
    this.clickRawY = this.roleClick.y
  }
}
