import { type Component, type Node, stopTweens, tween } from '#engine'

/** The part of a cell that moves and fades when the cell comes in. It rests at y 0. */
export function bodyOf(cell: Component): Node | null {
  return cell.node.getChildByName('appear')
}

/** Runs `enter` after `delay` seconds, in place of whatever the cell's body did or waited for. */
export function enterAfter(cell: Component, delay: number, enter: (body: Node) => void): void {
  const body = bodyOf(cell)
  if (!body) return
  stopTweens(body)
  tween(body)
    .delay(delay)
    .call(() => enter(body))
    .start()
}

/** The usual entrance of cells: hidden for the delay, then up from below, a little too far, and into place. */
export function riseIn(cell: Component, delay: number, from = -40, past = 5): void {
  const body = bodyOf(cell)
  if (!body) return
  stopTweens(body)
  body.opacity = 0
  tween(body).delay(delay).set({ y: from }).to(0.15, { y: past, opacity: 255 }).to(0.05, { y: 0 }).start()
}

/** The entrance of icons and cards: they grow out of nothing, a little too large at first. */
export function popIn(cell: Component, delay: number): void {
  const body = bodyOf(cell)
  if (!body) return
  stopTweens(body)
  body.scale = 0
  tween(body).delay(delay).to(0.15, { scale: 1.1 }).to(0.1, { scale: 1 }).start()
}

/** The entrance of wide rows: in from the left, a little too far, and into place. */
export function slideIn(cell: Component, delay: number, from = -200, past = 10): void {
  const body = bodyOf(cell)
  if (!body) return
  stopTweens(body)
  body.opacity = 0
  tween(body).delay(delay).set({ x: from }).to(0.15, { x: past, opacity: 255 }).to(0.05, { x: 0 }).start()
}
