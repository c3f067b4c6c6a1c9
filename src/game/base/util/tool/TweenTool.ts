import { type Component, type Node, setTimer, stopTweens, tween } from '#engine'

/** The usual ways in which buttons and panels come in. Times are seconds. */
export class TweenTool {
  /** From the nearer side. */
  static TweenBtn(node: Node): void {
    const side = node.x < 0 ? -1 : 1
    comeIn(node, { x: side * 40, y: 0 }, { x: side * -10 })
  }

  /** From below (1), or from above. */
  static TweenBtn2(node: Node, from = 1): void {
    const side = from === 1 ? -1 : 1
    comeIn(node, { x: 0, y: side * 50 }, { y: side * -10 })
  }

  static playTween(
    sideNodes: readonly Node[] = [],
    lowerNodes: readonly Node[] = [],
    upperNodes: readonly Node[] = [],
  ): void {
    for (const node of sideNodes) TweenTool.TweenBtn(node)
    for (const node of lowerNodes) TweenTool.TweenBtn2(node)
    for (const node of upperNodes) TweenTool.TweenBtn2(node, 2)
  }

  static ToRight(
    node: Node,
    fromX: number,
    callback?: (() => void) | null,
    caller?: object | null,
    toX = 0,
    duration = 0.2,
  ): void {
    node.x = fromX
    tween(node)
      .to(duration, { x: toX + 10 })
      .to(0.02, { x: toX })
      .call(() => {
        if (callback && caller) callback.call(caller)
      })
      .start()
  }

  static ToUp(node: Node, fromY: number, toY = 0, duration = 0.25): void {
    node.y = fromY
    tween(node)
      .to(duration, { y: toY + 100 })
      .to(0.15, { y: toY })
      .start()
  }

  static TweenOpacity(node: Node): void {
    stopTweens(node)
    node.opacity = 0
    tween(node).to(0.3, { opacity: 120 }).to(0.15, { opacity: 255 }).start()
  }

  static TweenOpacity2(node: Node, duration = 0.25): void {
    stopTweens(node)
    node.opacity = 0
    tween(node).to(duration, { opacity: 255 }).start()
  }

  static Shake(component: Component, durationMs = 500, amplitude = 2): void {
    const { node } = component
    const { x, y } = node
    const a = amplitude
    const offsets = [
      [5 + a, a + 3],
      [-3 - a, a + 1],
      [-2 - a, a + 5],
      [4 + a, -2 - a],
      [-5 - a, a + 1],
      [2 + a, -4 - a],
      [-4 - a, -3 - a],
      [3 + a, a + 3],
      [a, a],
    ]
    const shaking = tween(node)
    for (const [dx, dy] of offsets) shaking.to(0.018, { x: x + dx!, y: y + dy! })
    shaking.repeat().start()
    setTimer(() => {
      shaking.stop()
      if (node.isValid) node.setPosition(x, y)
    }, durationMs)
  }
}

function comeIn(node: Node, from: { x: number; y: number }, past: { x?: number; y?: number }): void {
  const appear = node.getChildByName('appear')
  if (!appear) return
  appear.opacity = 0
  appear.setPosition(from.x, from.y)
  tween(appear)
    .to(0.15, { ...past, opacity: 200 })
    .to(0.1, { x: 0, y: 0, opacity: 255 })
    .start()
}
