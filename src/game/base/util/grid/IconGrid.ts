import { Node, TouchType } from '#engine'
import type { ItemData } from '#game/base/data/bag/ItemData'
import { scaleTo } from '#game/base/ui/comp/buttonLook'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'

/**
 * The square picture of one item. It is drawn at a fixed design size and scaled as a whole. The constructor draws
 * already, so subclasses `declare` their fields: an initialiser would wipe what was drawn.
 */
export abstract class IconGrid<Item extends ItemData = ItemData> extends Node {
  data!: Item
  /** Without it a tap is felt, but opens nothing. */
  clickEnabled = true
  gridWidth = 0
  gridHeight = 0
  /** Holds everything that is drawn; a press scales it. */
  readonly ctn = new Node('ctn')
  icon: NativeImg | null = null
  private touchOn = true
  private scaleOn = true

  constructor(data: Item, width?: number, height?: number) {
    super('grid')
    this.initGrid(width, height)
    this.setData(data)
  }

  /** Sets the design size. */
  initSize(): void {
    this.gridWidth = this.gridHeight = 164
  }

  initGrid(width?: number, height?: number): void {
    this.initSize()
    const { gridWidth, gridHeight, ctn } = this
    this.setSize(gridWidth, gridHeight)
    this.scaleX = (width || gridWidth) / gridWidth
    this.scaleY = (height || gridHeight) / gridHeight
    ctn.setSize(gridWidth, gridHeight)
    this.addChild(ctn)
    this.on(TouchType.End, this.onTouchEnd, this)
    ctn.on(TouchType.Start, this.touchStart, this)
  }

  setData(data: Item): void {
    this.data = data
    this.update()
  }

  /** Draws `data` anew. */
  update(): void {
    this.updateIcon()
  }

  updateIcon(): void {}

  getIcon(): NativeImg | null {
    return this.icon
  }

  onTouchEnd(): void {
    this.clickSound()
    if (this.clickEnabled) this.clickHandle()
  }

  clickSound(): void {}

  /** What a tap does; owners may put something else in its place. */
  clickHandle(): void {}

  /** Without it touches reach what lies below. */
  get touchEnabled(): boolean {
    return this.touchOn
  }
  set touchEnabled(on: boolean) {
    if (on === this.touchOn) return
    this.touchOn = on
    if (on) this.on(TouchType.End, this.onTouchEnd, this)
    else this.off(TouchType.End, this.onTouchEnd, this)
    this.touchScale = on
  }

  /** Whether a press is seen. */
  get touchScale(): boolean {
    return this.scaleOn
  }
  set touchScale(on: boolean) {
    if (on === this.scaleOn) return
    this.scaleOn = on
    if (on) this.ctn.on(TouchType.Start, this.touchStart, this)
    else this.ctn.off(TouchType.Start, this.touchStart, this)
  }

  touchStart(): void {
    this.scaleIn()
    this.ctn.on(TouchType.End, this.touchEnd, this)
    this.ctn.on(TouchType.Cancel, this.touchCancel, this)
  }

  touchEnd(): void {
    this.scaleOut()
    this.ctn.off(TouchType.End, this.touchEnd, this)
    this.ctn.off(TouchType.Cancel, this.touchCancel, this)
  }

  touchCancel(): void {
    this.touchEnd()
  }

  scaleIn(): void {
    scaleTo(this.ctn, 0.9)
  }

  scaleOut(): void {
    scaleTo(this.ctn, 1.1, 1)
  }
}
