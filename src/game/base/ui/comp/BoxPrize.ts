import { Component, type Node, stopTweens, tween } from '#engine'
import { UITool } from '#game/base/util/tool/UITool'

/** A chest that waits (0), can be opened (1) or was opened (2). */
export class BoxPrize extends Component {
  /** The closed chest; it jumps while it can be opened. */
  imgClose!: Node
  /** Lies over the closed chest while it can be opened. */
  imgReady: Node | null = null
  imgOpen: Node | null = null
  /** Marks an opened chest in place of another picture. */
  imggot: Node | null = null
  select: Node | null = null
  private current = 0

  get state(): number {
    return this.current
  }
  set state(state: number) {
    this.current = state
    const { imgClose, imgReady, imgOpen, imggot } = this
    const opened = state !== 0 && state !== 1
    stopTweens(imgClose)
    imgClose.y = 0
    imgClose.scaleY = 1
    if (imgReady) imgReady.active = state === 1
    if (imggot) {
      UITool.setNodeGray(imgClose, opened)
      imggot.active = opened
    } else if (imgOpen) {
      imgClose.active = !opened
      imgOpen.active = opened
    } else UITool.setNodeGray(imgClose, state !== 1)
    if (state === 1) this.bounce()
  }

  set selected(value: boolean) {
    if (this.select) this.select.active = value
  }

  private bounce(): void {
    const { imgClose } = this
    tween(imgClose)
      .to(0.25, { y: 12, scaleY: 1.15 })
      .parallel(tween(imgClose).to(0.15, { y: 0 }), tween(imgClose).to(0.25, { scaleY: 0.85 }))
      .to(0.2, { scaleY: 1.1 })
      .to(0.15, { scaleY: 0.95 })
      .repeat()
      .start()
  }
}
