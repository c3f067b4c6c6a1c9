import { clock, director, input, Node } from '#engine'

let now = 1000

/** One frame, `ms` after the last one. */
export function frame(ms = 16): void {
  now += ms
  director.tick()
}

/** Time goes by without a frame. */
export function wait(ms: number): void {
  now += ms
}

/** A fresh scene on a clock that `frame` moves. */
export function newScene(): Node {
  clock.now = () => now
  director.runScene(new Node('Scene'))
  director.scene.setSize(1080, 1920)
  frame()
  return director.scene
}

export function box(parent: Node, name: string, x = 0, y = 0, width = 100, height = 100): Node {
  const node = new Node(name)
  node.setSize(width, height)
  node.setPosition(x, y)
  return parent.addChild(node)
}

/** Moves a finger in steps of a frame each and leaves it down. */
export function drag(id: number, from: [number, number], to: [number, number], steps = 5): void {
  input.down(id, { x: from[0], y: from[1] })
  for (let i = 1; i <= steps; i++) {
    frame()
    input.move(id, { x: from[0] + ((to[0] - from[0]) * i) / steps, y: from[1] + ((to[1] - from[1]) * i) / steps })
  }
}
