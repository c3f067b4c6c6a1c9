import Samples from '../../assets/res/kit/samples/Lists'
import { clock, director, input, live, Node, ScrollView } from '../../src/engine/index'

const frameMs = 1000 / 60

/** Swipes through a list of 10,000 items: milliseconds of script a frame, the median, and nodes made on the way. */
export function benchList(): { frame: number; newNodes: number } {
  let now = 1000
  clock.now = () => now
  const frame = () => {
    now += frameMs
    const start = performance.now()
    director.tick()
    return performance.now() - start
  }
  director.runScene(new Node('Scene'))
  director.scene.setSize(1080, 1920)
  const node = Samples.create()
  node.setPosition(540, 960)
  director.scene.addChild(node)
  const { list } = Samples.viewOf(node)!
  for (let i = 0; i < 60; i++) frame()
  const { x, y } = list.node.worldPosition
  const scroll = list.getComponent(ScrollView)!
  const times: number[] = []
  const timed = () => {
    const before = scroll.offset.y
    const spent = frame()
    if (scroll.offset.y !== before) times.push(spent)
  }
  const swipe = () => {
    input.down(0, { x, y: y - 300 })
    for (let step = 1; step <= 6; step++) {
      input.move(0, { x, y: y - 300 + step * 100 })
      frame()
    }
    input.up(0, { x, y: y + 300 })
    for (let i = 0; i < 30; i++) timed()
  }
  // The first swipe shows half a row at both ends, one more than the list at rest.
  swipe()
  const { nodes } = live
  times.length = 0
  for (let i = 0; i < 40; i++) swipe()
  const newNodes = live.nodes - nodes
  node.destroy()
  times.sort((a, b) => a - b)
  return { frame: times[times.length >> 1]!, newNodes }
}
