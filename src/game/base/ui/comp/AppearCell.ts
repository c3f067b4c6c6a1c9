import { tween } from '#engine'
import { Cell } from './Cell'
import { bodyOf, enterAfter } from './entrance'

/**
 * What the cells of all lists have in common: an item to draw, and an entrance that the list calls in turn. Cells are
 * reused: `updateData` draws every part anew.
 */
export class AppearCell<Item = unknown> extends Cell<Item> {
  /** Comes in after `delay` seconds. Cells choose how here: `riseIn(this, delay)`, `popIn(this, delay)`, … */
  appear(delay: number): void {
    enterAfter(this, delay, () => this.doAppear())
  }

  /** The entrance itself, once the delay has passed. */
  doAppear(): void {}

  /** As `appear`, and hidden until then. */
  appearHeng(delay: number): void {
    const body = bodyOf(this)
    if (body) body.opacity = 0
    enterAfter(this, delay, () => this.doAppear())
  }

  doAppearHeng(): void {
    const body = bodyOf(this)
    if (!body) return
    body.opacity = 0
    body.y = -100
    body.scale = 0.9
    tween(body).to(0.2, { scale: 1, opacity: 200, y: 5 }).to(0.05, { opacity: 255, y: 0 }).start()
  }
}
